/** Compares what is visible on a game's sign with what is visible on the object that the child should take. */
import type { Container, Mesh, Sprite, Text, Texture } from 'pixi.js';
import type { SkeletonView, SlotContainer } from '../src/engine/animations/skeletonView.ts';
import type { Point } from '../src/engine/utils/busEvents.ts';

/** The place where a game shows what the child should take. */
export interface Sign {
  /**
   * Label of the sign. If there are several signs, a dragged object must match the one that is nearest to the object's target. A tapped object must
   * match one of them.
   */
  on: string | RegExp;
  /**
   * What the sign and the right object have in common:
   * - `number`: a number, in digits or as a group of pictures. If there are several numbers in digits, the child takes one object for each, in order.
   * - `picture`: the picture.
   * - `shape`: the picture, but not its colour.
   * - `amount`: the picture. The number next to it says how many objects to take.
   * - `places`: the number of free places. Each sign is a place for one figure, and the right object has as many figures as there are free places.
   * - `shadow`: the outline and the size. `on` is the parent of the shadows, and the shadow at the target of the drag is compared.
   */
  tells: 'number' | 'picture' | 'shape' | 'amount' | 'places' | 'shadow';
  /** Labels or pictures of the objects that the sign is about. Needed only if the child also takes other objects. */
  wants?: RegExp;
}

interface Look {
  /** Numbers that are visible in digits, in the order in which they are drawn. */
  numbers: number[];
  /** Names and skins of the skeletons. */
  figures: string[];
  /** Names of other pictures, with their tints. */
  pictures: string[];
}

declare global {
  /** Returns what is visible on an object, or undefined if the object itself is not visible. */
  var lookAt: (thing: Container) => Look | undefined;
  /** Whether something covers the sign, so that the screen looks the same without it. */
  var isCovered: (sign: Container) => boolean;
  /** Whether the shadow has the outline and the size of the skeleton in an object. */
  var isShadowOf: (shadow: Sprite, thing: Container) => boolean;
  /**
   * What the signs showed last. The child has to remember it while the signs are hidden. `taken` is the number of objects that the child has taken
   * since the signs last changed.
   */
  var memory: { play: object; looks: Look[]; taken: number } | undefined;
}

/** Defines `lookAt`, `isCovered` and `isShadowOf` in the page. */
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
    // Slices of the same picture are distinguished by their position in it.
    const [x0, y0, x1, y1] = geometry?.uvs ?? [];
    return x0 === undefined ? name : `${name}, cut towards ${Math.round(100 * (x1! - x0))} ${Math.round(100 * (y1! - y0!))}`;
  };

  const isSeen = ({ visible, renderable, alpha, scale }: Container) => visible && renderable && alpha > 0.1 && Math.abs(scale.x) > 0.01;
  const isInView = (thing: Container | null): boolean => !thing || (isSeen(thing) && isInView(thing.parent));
  const addTo = (look: Look, thing: Container): Look => {
    if (!isSeen(thing)) return look;
    const { spineData, skeleton, slot } = thing as Container & Partial<SkeletonView & SlotContainer>;
    if (spineData) look.figures.push([nameOf('spine', spineData), skeleton!.skin?.name].filter(Boolean).join(' '));
    // The picture of a slot is part of the skeleton and is skipped, unless it is a number.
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
  /** Returns a function that tells whether the picture, at the scale of `thing`, covers a point. Points are relative to the picture's centre. */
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
    // The skeleton may be moving, so a copy at rest is compared.
    const resting: SkeletonView = Reflect.construct(figure.constructor, [figure.spineData]);
    const outlines = [outlineOf(shadow.texture, shadow), outlineOf(resting, figure)];
    resting.destroy({ children: true });
    const steps = Array.from({ length: 61 }, (_, i) => 5 * (i - 30));
    const covered = steps.flatMap((x) => steps.map((y) => outlines.filter((covers) => covers(x, y)).length));
    // The right figure covers nearly the same points as the shadow. The same figure in the next size shares only two thirds of the points with it,
    // and a different figure rarely more than four fifths.
    return covered.filter((by) => by === 2).length > 0.87 * covered.filter(Boolean).length;
  };
}

/**
 * Runs in the page when the helper hand has shown a move, before the robot makes it. Returns an error text if the sign does not show the object that
 * the move takes.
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
    if (meant.length && meant.every(({ sign }) => isCovered(sign))) return `has covered its sign "${on}" with something`;
  }

  window.drawStage();
  const thing: Container | null = robot.thing ?? renderer.renderer.events.rootBoundary.hitTest(from.x, from.y);
  const taken = thing && lookAt(thing);
  const isWanted = !!taken && [thing.label, ...taken.figures, ...taken.pictures].some((name) => wants.test(name));
  const misleading = (wanted: string, shown?: string) => `expects ${wanted}, but its sign "${on}" shows ${shown || 'nothing'}`;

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
