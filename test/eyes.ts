/** What a child who cannot read sees on a sign, and on the thing that it asks for, whatever the game has in mind with them. */
import type { Container, Mesh, Sprite, Text, Texture } from 'pixi.js';
import type { SkeletonView, SlotContainer } from '../src/engine/animations/skeletonView.ts';
import type { Point } from '../src/engine/utils/busEvents.ts';

/** Where a game shows what it wants. */
export interface Sign {
  /** The name of what shows it. If there are several, a thing that is carried is for the nearest to its goal, and one that is tapped for any. */
  on: string | RegExp;
  /**
   * What the sign has in common with the right thing:
   * - `number`: written, or to be counted. Of a row of numbers each thing takes the next.
   * - `picture`, or in whatever colour its `shape`.
   * - `amount`: the picture, and the child takes as many as the number beside it says.
   * - `places`: each sign is a place for one figure, and there are as many figures as free places.
   * - `shadow`: the outline and the size. `on` names what holds the shadows; that at the goal counts.
   */
  tells: 'number' | 'picture' | 'shape' | 'amount' | 'places' | 'shadow';
  /** The names or pictures of the things that it asks for, when the child also takes others. */
  wants?: RegExp;
}

interface Look {
  /** The numbers that are written there, in their order. */
  numbers: number[];
  /** The kinds of the figures. */
  figures: string[];
  /** The names of other pictures, with their tints. */
  pictures: string[];
}

declare global {
  /** What is to be seen on a thing; nothing when it is not in view itself. */
  var lookAt: (thing: Container) => Look | undefined;
  /** Whether the screen looks the same without the sign. */
  var isCovered: (sign: Container) => boolean;
  /** Whether the shadow has the outline and the size of the figure in the thing. */
  var isShadowOf: (shadow: Sprite, thing: Container) => boolean;
  /** What the signs have shown last, for a child remembers it when they are gone, and how many things it has taken since then. */
  var memory: { play: object; looks: Look[]; taken: number } | undefined;
}

/** In the page. */
export function openEyes(): void {
  const nameOf = (kind: 'texture' | 'spine', asset: object): string => {
    const assets: Map<string, object> = window.game.sceneManager.active!.cache['storage'][kind];
    for (const [name, other] of assets) if (other === asset) return name;
    return `baked picture ${Reflect.get(asset, 'uid')}`;
  };
  const nameOfPicture = (thing: Container): string => {
    const { text, texture, tint, geometry } = thing as Container & Partial<Text & Sprite & Mesh>;
    if (text !== undefined) return text;
    if (typeof texture !== 'object') return '';
    const name = nameOf('texture', texture) + (tint === 0xffffff ? '' : ` in ${tint!.toString(16)}`);
    // Slices of one picture differ by the place from which they were cut.
    const [x0, y0, x1, y1] = geometry?.uvs ?? [];
    return x0 === undefined ? name : `${name}, cut towards ${Math.round(100 * (x1! - x0))} ${Math.round(100 * (y1! - y0!))}`;
  };

  const isSeen = ({ visible, renderable, alpha, scale }: Container) => visible && renderable && alpha > 0.1 && Math.abs(scale.x) > 0.01;
  const isInView = (thing: Container | null): boolean => !thing || (isSeen(thing) && isInView(thing.parent));
  const addTo = (look: Look, thing: Container): Look => {
    if (!isSeen(thing)) return look;
    const { spineData, skeleton, slot } = thing as Container & Partial<SkeletonView & SlotContainer>;
    if (spineData) look.figures.push([nameOf('spine', spineData), skeleton!.skin?.name].filter(Boolean).join(' '));
    // A slot's own picture belongs to the figure, unless it is a number.
    const name = slot?.attachment ? thing.label : nameOfPicture(thing);
    const [, number] = /^(?:Number_|nc_)?(\d+)(?:_[A-Z]+)?(?: in|$)/.exec(name) ?? [];
    if (number) look.numbers.push(Number(number));
    else if (name && !slot) look.pictures.push(name);
    for (const child of thing.children) if (!slot || child !== (thing as SlotContainer)['picture']) addTo(look, child);
    return look;
  };
  globalThis.lookAt = (thing) => (isInView(thing) ? addTo({ numbers: [], figures: [], pictures: [] }, thing) : undefined);

  globalThis.isCovered = (sign) => {
    const { stage, renderer } = window.game;
    const { extract, screen } = renderer.renderer;
    const frame = sign.getBounds().rectangle.fit(screen);
    const [seen, without] = [true, false].map((visible) => {
      sign.visible = visible;
      return extract.pixels({ target: stage, frame, resolution: 0.5 }).pixels;
    });
    sign.visible = true;
    return seen!.every((value, i) => Math.abs(value - without![i]!) < 8);
  };

  const figureIn = (thing: Container): SkeletonView =>
    'spineData' in thing ? (thing as SkeletonView) : thing.children.map(figureIn).find(Boolean)!;
  /** Tells which points the picture covers when it is shown like the thing. They are seen from its middle. */
  const outlineOf = (picture: Container | Texture, thing: Container) => {
    const { pixels, width, height } = window.game.renderer.renderer.extract.pixels(picture);
    const { a, b } = thing.getGlobalTransform();
    const scale = Math.hypot(a, b);
    return (x: number, y: number): boolean => {
      const [column, row] = [Math.floor(width / 2 + x / scale), Math.floor(height / 2 + y / scale)];
      return column >= 0 && column < width && pixels[4 * (row * width + column) + 3]! > 127;
    };
  };
  globalThis.isShadowOf = (shadow, thing) => {
    const figure = figureIn(thing);
    // Whoever moves is compared as it stands at rest.
    const resting: SkeletonView = Reflect.construct(figure.constructor, [figure.spineData]);
    const outlines = [outlineOf(shadow.texture, shadow), outlineOf(resting, figure)];
    resting.destroy({ children: true });
    const steps = Array.from({ length: 61 }, (_, i) => 5 * (i - 30));
    const covered = steps.flatMap((x) => steps.map((y) => outlines.filter((covers) => covers(x, y)).length));
    // Of the same figure in the next size it is two thirds, and of another one hardly ever more than four fifths.
    return covered.filter((by) => by === 2).length > 0.87 * covered.filter(Boolean).length;
  };
}

/**
 * In the page, before a finger goes the way that the hand has shown: tells what a sign shows in the place of what the finger takes for
 * it, if so.
 */
export function findMisleadingSign({ on, tells, wants = /./, way }: Sign & { way: readonly Point[] }): string | undefined {
  const { renderer, sceneManager } = window.game;
  const { root, scope } = sceneManager.active!;
  const [from, to] = [way[0]!, way.at(-1)!];

  const toGoal = (thing: Container) => {
    const { x, y } = thing.getGlobalPosition();
    return Math.hypot(x - to.x, y - to.y);
  };
  const signs = root.getChildrenByLabel(on as RegExp, true).sort((a, b) => toGoal(a) - toGoal(b));
  const shown = signs.flatMap((sign) => {
    const look = lookAt(sign);
    return look ? { sign, look } : [];
  });
  const telling = shown.filter(({ look: { numbers, figures, pictures } }) => numbers.length || figures.length || pictures.length);
  const meant = way.length > 1 ? telling.slice(0, 1) : telling;
  const looks = (tells === 'places' ? shown : meant).map(({ look }) => look);
  let seen = globalThis.memory;
  if (seen?.play !== scope || (looks.length && JSON.stringify(looks) !== JSON.stringify(seen.looks))) {
    seen = globalThis.memory = { play: scope, looks, taken: 0 };
    // Only a file's first test sends all pictures to the graphics card.
    if (!globalThis.unsentPictures && meant.length && meant.every(({ sign }) => isCovered(sign)))
      return `has its sign "${on}" behind something`;
  }

  window.drawStage();
  const thing: Container | null = robot.thing ?? renderer.renderer.events.rootBoundary.hitTest(from.x, from.y);
  const taken = thing && lookAt(thing);
  const isWanted = !!taken && [thing.label, ...taken.figures, ...taken.pictures].some((name) => wants.test(name));
  const misleading = (wanted: string, shown?: string) => `wants ${wanted}, but its sign "${on}" shows ${shown || 'nothing'}`;

  const amount = tells === 'amount' && seen.looks[0]?.numbers[0];
  if (amount && isWanted && seen.taken === amount) return misleading(`more than ${amount}`, `${amount}`);
  if (amount && !isWanted && seen.taken && seen.taken < amount) return misleading(`${seen.taken}`, `${amount}`);
  if (!isWanted) return undefined;

  if (tells === 'shadow') {
    const shadows = signs.flatMap(({ children }) => children as Sprite[]).filter((child) => child.texture && lookAt(child));
    const shadow = shadows.find((other) => other.getBounds().containsPoint(to.x, to.y));
    seen.taken++;
    return shadow && isShadowOf(shadow, thing!)
      ? undefined
      : misleading(taken.figures.join(), shadow && 'a shadow of another shape or size');
  }

  const describe = ({ numbers, figures, pictures }: Look): string[] => {
    const names = [...figures, ...pictures];
    if (tells === 'shape') return names.map((name) => name.replace(/(_HEAD|_MASK)?( in \w+)?$/, ''));
    if (tells === 'picture' || tells === 'amount') return names;
    const counted = figures.length ? figures : pictures;
    const count = Math.max(0, ...counted.map((name) => counted.filter((other) => other === name).length));
    return [`${numbers[seen.taken % numbers.length] ?? count}`];
  };
  const free = seen.looks.filter(({ figures }) => !figures.length).length;
  const told = tells === 'places' ? [[`${free}`]] : seen.looks.map(describe);
  const takes = describe(taken);
  seen.taken++;
  if (told.some((names) => names.length && names.every((name) => takes.includes(name)))) return undefined;
  return misleading(takes.join(' and '), told.map((names) => names.join(' and ')).join(', '));
}
