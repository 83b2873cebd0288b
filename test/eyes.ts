/** What a child who cannot read sees on a sign, and on the thing that it asks for, whatever the game has in mind with them. */
import type { Container, Mesh, Sprite, Text } from 'pixi.js';
import type { SkeletonView, SlotContainer } from '../src/engine/animations/skeletonView';
import type { Point } from '../src/engine/utils/busEvents';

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
   */
  tells: 'number' | 'picture' | 'shape' | 'amount' | 'places';
  /** The names or pictures of the things that it asks for, when the child also takes others. */
  wants?: RegExp;
}

/** What a sign shows, and what the hand takes for it. */
export interface Reading {
  shows: string;
  takes: string;
  fits: boolean;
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
  /** What the signs have shown last, for a child remembers it when they are gone, and how many things it has taken since then. */
  var memory: { play: object; looks: Look[]; taken: number } | undefined;
}

/** In the page, before a finger does what the hand has shown. Gives nothing when it takes nothing that a sign asks for. */
export function readSign({ on, tells, wants = /./, path }: Sign & { path: readonly Point[] }): Reading | undefined {
  const { renderer, sceneManager } = window.game;
  const { root, cache, scope } = sceneManager.active!;
  const [from, to] = [path[0]!, path.at(-1)!];

  const nameOf = (kind: 'texture' | 'spine', asset: object): string => {
    const assets: Map<string, object> = Reflect.get(cache, 'storage')[kind];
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
  const lookAt = (thing: Container, look: Look = { numbers: [], figures: [], pictures: [] }): Look => {
    if (!isSeen(thing)) return look;
    const { spineData, skeleton, slot } = thing as Container & Partial<SkeletonView & SlotContainer>;
    // A slot's own picture belongs to the figure, unless it is a number.
    const name = slot?.attachment ? thing.label : nameOfPicture(thing);
    const [, number] = /^(?:Number_|nc_)?(\d+)(?:_[A-Z]+)?(?: in|$)/.exec(name) ?? [];
    if (number) look.numbers.push(Number(number));
    else if (name && !slot) look.pictures.push(name);
    if (spineData) look.figures.push([nameOf('spine', spineData), skeleton!.skin?.name].filter(Boolean).join(' '));
    for (const child of thing.children) if (!slot || child !== Reflect.get(thing, 'picture')) lookAt(child, look);
    return look;
  };

  const isEmpty = ({ numbers, figures, pictures }: Look) => !(numbers.length + figures.length + pictures.length);
  const distance = ({ x, y }: Point) => Math.hypot(x - to.x, y - to.y);
  const signs = root.getChildrenByLabel(on as RegExp, true).filter(isInView);
  let looks = signs
    .sort((a, b) => distance(a.getGlobalPosition()) - distance(b.getGlobalPosition()))
    .map((sign) => lookAt(sign))
    .filter((look) => tells === 'places' || !isEmpty(look));
  if (tells !== 'places' && path.length > 1) looks = looks.slice(0, 1);
  let seen = globalThis.memory;
  if (seen?.play !== scope || (looks.length && JSON.stringify(looks) !== JSON.stringify(seen.looks)))
    seen = globalThis.memory = { play: scope, looks, taken: 0 };

  const describe = ({ numbers, figures, pictures }: Look): string[] => {
    const names = figures.length ? figures : pictures;
    const count = Math.max(0, ...names.map((name) => names.filter((other) => other === name).length));
    if (tells === 'number' || tells === 'places') return [`${numbers[seen.taken % numbers.length] ?? count}`];
    const all = [...new Set([...figures, ...pictures])];
    return tells === 'shape' ? all.map((name) => name.replace(/(_HEAD|_MASK)?( in \w+)?$/, '')) : all;
  };
  window.drawStage();
  const thing = robot.thing ?? renderer.renderer.events.rootBoundary.hitTest(from.x, from.y);
  const taken = lookAt(thing);
  const isWanted = [thing.label, ...taken.figures, ...taken.pictures].some((name) => wants.test(name));
  const amount = tells === 'amount' ? seen.looks[0]?.numbers[0] : undefined;
  if (amount !== undefined && seen.taken && isWanted === seen.taken >= amount)
    return { shows: `${amount}`, takes: `${seen.taken}${isWanted ? ' and more' : ''}`, fits: false };
  if (!isWanted) return undefined;

  const free = seen.looks.filter(({ figures }) => !figures.length).length;
  const shown = tells === 'places' ? [[`${free}`]] : seen.looks.map(describe);
  const takes = describe(taken);
  seen.taken++;
  return {
    shows: shown.map((names) => names.join(' and ')).join(', ') || 'nothing',
    takes: takes.join(' and '),
    fits: shown.some((names) => names.length && names.every((name) => takes.includes(name))),
  };
}
