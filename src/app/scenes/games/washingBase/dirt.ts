import { ColorMatrixFilter, Container, Rectangle, Sprite } from 'pixi.js';
import { PersHairSlots } from '#components/pers/baseConfig';
import type { Pers } from '#components/pers/pers';
import { Game } from '#engine/game';
import { ImageUtils } from '#engine/utils/imageUtils';
import type { DirtSettings } from './variant.ts';

const BODY = 'GOLOVA_child';
const LEAVES = 'HAIR';

/** Returns a filter that paints a picture in light and dark clay. With a higher `green`, green areas keep more of their colour. */
function clay(green = 0): ColorMatrixFilter {
  const filter = new ColorMatrixFilter();
  const [r, g, b] = [0.26, 0.21, 0.16];
  filter.matrix = [r, r, r, 0, 0.28, g - green / 2, g + green, g - green / 2, 0, 0.19, b, b, b, 0, 0.11, 0, 0, 0, 1, 0];
  return filter;
}
const mud = clay();
/** Leaves stay greenish. This helps to recognise the character, and does not reveal its colour. */
const mudOnLeaves = clay(0.6);

/** A coat of mud that fits one character. It hides the colour, but the character can still be recognised. */
export class Dirt {
  private readonly coats: readonly Sprite[];

  constructor(pers: Pers, settings: DirtSettings) {
    const figure = pers.getAnimation();
    const slots = PersHairSlots.filter((name) => figure.hasSlot(name));
    this.coats = slots.flatMap((name) => {
      const slot = figure.getSlot(name);
      const [picture] = slot.children;
      if (!(picture instanceof Sprite)) return [];
      const coat =
        name === BODY ? paintCoat(picture, mud, splashesOf(pers, settings)) : paintCoat(picture, name === LEAVES ? mudOnLeaves : mud);
      slot.addChild(coat);
      return [coat];
    });
    this.amount = 1;
  }

  /** Opacity of the dirt. It is 1 at first, and 0 when the character is clean. */
  get amount(): number {
    return this.coats[0]!.alpha;
  }
  set amount(amount: number) {
    for (const coat of this.coats) coat.alpha = amount;
  }
}

/** Returns the splashes for this character, in the units of its figure and relative to the centre of its body. */
function splashesOf(pers: Pers, { persDirtTypes, persDirtExceptions, reportedBy, ...usual }: DirtSettings): Sprite {
  const kind = pers.getType();
  const key = Object.keys(persDirtTypes).find((picture) => persDirtTypes[picture]!.includes(kind))!;
  const exception = persDirtExceptions[kind.name];
  if (!exception && reportedBy) console.warn(`[${reportedBy}]: Can't find settings for ${key} texture`);
  const { x = 0, y = 0, scale } = exception ?? {};
  return new Sprite({
    texture: Game.cache.getTexture(key),
    anchor: 0.5,
    x,
    y: -y,
    scale: scale ? scale * usual.exceptionScale : usual.scale,
  });
}

/** Returns a copy of the picture in the colours of clay. The splashes do not go beyond its outline. */
function paintCoat({ texture, position, scale }: Sprite, filter: ColorMatrixFilter, splashes?: Sprite): Sprite {
  const { width, height } = texture;
  const layers = new Container<Container>({ children: [new Sprite({ texture, anchor: 0.5, filters: [filter] })] });
  const splashed = new Container({ scale: 1 / scale.x });
  if (splashes) {
    const outline = new Sprite({ texture, anchor: 0.5, scale: 0.96 });
    splashed.addChild(splashes);
    splashed.setMask({ mask: outline, channel: 'alpha' });
    layers.addChild(splashed, outline);
  }
  const coat = ImageUtils.bakeTextureToSprite(layers, new Rectangle(-width / 2, -height / 2, width, height));
  splashed.mask = null;
  layers.destroy({ children: true });
  return Object.assign(coat, { anchor: 0.5, position, scale });
}
