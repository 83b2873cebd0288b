import { ColorMatrixFilter, Container, Rectangle, Sprite } from 'pixi.js';
import { PersHairSlots } from '#components/pers/baseConfig';
import type { Pers } from '#components/pers/pers';
import { Game } from '#engine/game';
import { ImageUtils } from '#engine/utils/imageUtils';
import type { DirtSettings } from './edition';

const BODY = 'GOLOVA_child';
/** What the colours of hands, feet and leaves are multiplied by under a whole coat. */
const STAIN = [0.7, 0.48, 0.32];

/** Keeps of a picture only light and dark, as shades of brown. */
const mud = new ColorMatrixFilter();
mud.matrix = [0.15, 0.3, 0.06, 0, 0.24, 0.11, 0.22, 0.04, 0, 0.16, 0.08, 0.15, 0.03, 0, 0.1, 0, 0, 0, 1, 0];

/** A coat of mud that fits one character and hides its colour. */
export class Dirt {
  private readonly coat: Sprite;
  private readonly limbs: readonly Container[];

  constructor(pers: Pers, settings: DirtSettings) {
    const figure = pers.getAnimation();
    const slot = figure.getSlot(BODY);
    this.coat = slot.addChild(paintCoat(slot.children[0] as Sprite, splashesOf(pers, settings)));
    this.limbs = PersHairSlots.filter((name) => name !== BODY && figure.hasSlot(name)).map((name) => figure.getSlot(name));
    this.amount = 1;
  }

  /** From 1 for all of it to 0. */
  get amount(): number {
    return this.coat.alpha;
  }
  set amount(amount: number) {
    this.coat.alpha = amount;
    for (const limb of this.limbs) limb.tint = STAIN.map((stained) => 1 - (1 - stained) * amount);
  }
}

/** In the units of the figure, around the middle of its body. */
function splashesOf(pers: Pers, { persDirtTypes, persDirtExceptions, ...usual }: DirtSettings): Sprite {
  const kind = pers.getType();
  const key = Object.keys(persDirtTypes).find((picture) => persDirtTypes[picture]!.includes(kind))!;
  const { x = 0, y = 0, scale } = persDirtExceptions[kind.name] ?? {};
  return new Sprite({
    texture: Game.cache.getTexture(key),
    anchor: 0.5,
    x,
    y: -y,
    scale: scale ? scale * usual.exceptionScale : usual.scale,
  });
}

/** The body once more in brown, and on it as much of the splashes as it has room for. */
function paintCoat({ texture, position, scale }: Sprite, splashes: Sprite): Sprite {
  const { width, height } = texture;
  const outline = new Sprite({ texture, anchor: 0.5, scale: 0.96 });
  const splashed = new Container({ children: [splashes], scale: 1 / scale.x });
  splashed.setMask({ mask: outline, channel: 'alpha' });
  const layers = new Container({ children: [new Sprite({ texture, anchor: 0.5, filters: [mud] }), splashed, outline] });
  const coat = ImageUtils.bakeTextureToSprite(layers, new Rectangle(-width / 2, -height / 2, width, height));
  splashed.mask = null;
  layers.destroy({ children: true });
  return Object.assign(coat, { anchor: 0.5, position, scale });
}
