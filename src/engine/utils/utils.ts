import { type Container, Matrix } from 'pixi.js';
import { Game } from '../game/index.ts';
import { Ticker } from '../ticker.ts';
import { destroyChildren } from './bakedTextures.ts';
import type { Point } from './busEvents.ts';
import { Logger } from './logger.ts';
import { vec2 } from './vec2.ts';

type Values = Record<string, unknown>;
type Box = Point & { width: number; height: number; anchor?: Point };

function* descendants(root: Container): Generator<Container> {
  for (const child of root.children) {
    yield child;
    yield* descendants(child);
  }
}

function* withAncestors(object: Container): Generator<Container> {
  for (let node: Container | null = object; node; node = node.parent) yield node;
}

const sceneRoot = (): Container => Game.sceneManager.active!.root;

const isObject = (value: unknown): value is Values => typeof value === 'object' && value !== null;

function isEqual(a: unknown, b: unknown): boolean {
  if (!isObject(a) || !isObject(b)) return Object.is(a, b);
  const keys = Object.keys(a);
  return keys.length === Object.keys(b).length && keys.every((key) => key in b && isEqual(a[key], b[key]));
}

/** Finds, measures and moves things in display trees, and does small sums with points and colours. */
export const Utils = {
  vec2,

  getByName(name: string, root: Container = Game.stage): Container | null {
    for (const node of descendants(root)) if (node.label === name) return node;
    return null;
  },

  getAllByName: (name: string, root: Container = Game.stage): Container[] => [...descendants(root)].filter((node) => node.label === name),

  /** A layer of the stage, or the stage itself when it has no such layer. */
  getInStage(name: string): Container {
    const layer = Game.stage.children.find((child) => child.label === name);
    if (!layer) Logger.error(`No container with name: ${name} found in stage`);
    return layer ?? Game.stage;
  },

  getType: (object: object | null | undefined): string => object?.constructor.name ?? '',

  /** Where the object's origin is on the stage or, with `global` off, in the running scene. */
  getWorldPosition(object: Container, global = true): Point {
    const { x, y } = object.getGlobalPosition();
    if (global) return { x, y };
    const root = sceneRoot();
    return { x: (x - root.x) / root.scale.x, y: (y - root.y) / root.scale.y };
  },

  getScenePosition: (object: Container): Point => Utils.getWorldPosition(object),

  /** The way from the object's origin to a point of the stage. */
  getLocalPosition: (object: Container, point: Point): Point => vec2.subtract(point, Utils.getWorldPosition(object)),

  /** The position at which the object's origin lies on the other's. */
  getRelativePosition(object: Container, other: Container): Point {
    return vec2.add(object, vec2.subtract(Utils.getWorldPosition(other), Utils.getWorldPosition(object)));
  },

  /** Positions added up from the object to below the ancestor; scales and rotations do not count. */
  getPositionToParent(object: Container, ancestor: Container): Point {
    let sum = { x: 0, y: 0 };
    for (const node of withAncestors(object)) {
      if (node === ancestor) break;
      sum = vec2.add(sum, node);
    }
    return sum;
  },

  /** A pointer's position in the running scene. */
  convertCursorToRoot(point: Point): Point {
    const root = sceneRoot();
    return { x: (point.x + root.x) / root.scale.x, y: (point.y + root.y) / root.scale.y };
  },

  getWorldScale(object: Container): Point {
    const scale = { x: 1, y: 1 };
    for (const node of withAncestors(object)) {
      scale.x *= node.scale.x;
      scale.y *= node.scale.y;
    }
    return scale;
  },

  /** The object's anchor times those of its ancestors that are not 0. */
  getWorldAnchor(object: Container & { anchor?: Point }): Point {
    const above = object.parent ? Utils.getWorldAnchor(object.parent) : { x: 0, y: 0 };
    return { x: (object.anchor?.x ?? 0) * (above.x || 1), y: (object.anchor?.y ?? 0) * (above.y || 1) };
  },

  getWorldPivot: (object: Container): Point =>
    [...withAncestors(object)].reduce<Point>((sum, { pivot }) => vec2.add(sum, pivot), { x: 0, y: 0 }),

  /** The nearest mask that cuts the object: its own or an ancestor's. */
  getWorldMask(object: Container): Container['mask'] {
    for (const node of withAncestors(object)) if (node.mask) return node.mask;
    return null;
  },

  /** Moves the object on top of another parent; on the screen it stays where and as it is. */
  changeParent(object: Container, newParent: Container): void {
    const onStage = object.getGlobalTransform(new Matrix());
    const parentOnStage = newParent.getGlobalTransform(new Matrix());
    const { a, b, c, d } = parentOnStage;
    const isFlat = a * d - b * c === 0;
    newParent.addChild(object);
    object.setFromMatrix(isFlat ? onStage : parentOnStage.invert().append(onStage));
  },

  /** From now on the object turns and grows about that point of its own; it stays where it is. */
  changePivot(object: Container, pivot: Point): void {
    const place = object.parent!.toLocal(pivot, object);
    object.pivot.copyFrom(pivot);
    object.position.copyFrom(place);
  },

  /** Is the point inside the object's rectangle, both seen from the object's parent? */
  hitTestPoint(point: Point, object: Box): boolean {
    const left = object.x - (object.anchor?.x ?? 0) * object.width;
    const top = object.y - (object.anchor?.y ?? 0) * object.height;
    return point.x > left && point.x < left + object.width && point.y > top && point.y < top + object.height;
  },

  /** Scales the object evenly by what its present size lacks to the given one. */
  resize(object: Container | null | undefined, width = 0, height = 0): void {
    if (!object) return;
    const shares = [width && width / object.width, height && height / object.height].filter((share) => share !== 0);
    object.scale.set(shares.length ? Math.min(...shares) : 1);
  },

  /** Destroys all that the container holds; false when there is no container. */
  cleanup(container: Container | null | undefined): boolean {
    if (!container?.children) return false;
    destroyChildren(container);
    return true;
  },

  /** A point of the curve from p0 to p2 that is drawn towards p1. */
  bezier(p0: Point, p1: Point, p2: Point, t: number): Point {
    const at = (a: number, b: number, c: number): number => (1 - t) ** 2 * a + 2 * (1 - t) * t * b + t ** 2 * c;
    return { x: at(p0.x, p1.x, p2.x), y: at(p0.y, p1.y, p2.y) };
  },

  lerpColor0x(a: number, b: number, t: number): number {
    const channel = (shift: number): number => {
      const from = (a >> shift) & 0xff;
      const to = (b >> shift) & 0xff;
      return Math.trunc(from + t * (to - from)) << shift;
    };
    return channel(16) | channel(8) | channel(0);
  },

  /** Sweeps from one colour to the other and back until the returned timer is stopped, which brings the first colour back. */
  colorYoyo(colorA: number, colorB: number, intervalMs: number, apply: (color: number) => void): Ticker {
    let [from, to] = [colorA, colorB];
    let isTurning = false;
    return new Ticker()
      .on('update', ({ perc }) => {
        apply(Utils.lerpColor0x(from, to, perc));
        // The frame that ends an interval still brings the last of its way.
        if (isTurning) [from, to] = [to, from];
        isTurning = false;
      })
      .on('interval', () => (isTurning = true))
      .on('stop', () => apply(colorA))
      .startInterval(Ticker.ENDLESS, intervalMs);
  },

  /** `count` times the value; without a value the numbers from 0. */
  fillArray: <T = number>(count: number, value?: T): T[] => Array.from({ length: count }, (_, i) => value ?? (i as T)),

  /** What `a` holds otherwise than `b`. */
  diff(a: Values, b: Values): Values {
    const isRecord = (value: unknown): value is Values => isObject(value) && !Array.isArray(value);
    const changed = Object.entries(a).filter(([key, value]) => !isEqual(value, b[key]));
    return Object.fromEntries(
      changed.map(([key, value]) => {
        const other = b[key];
        return [key, isRecord(value) && isRecord(other) ? Utils.diff(value, other) : value];
      }),
    );
  },

  uuidv4(): string {
    const digit = (from: number, count: number) => (from + Math.floor(Math.random() * count)).toString(16);
    return 'xxxxxxxx-xxxx-4xxx-yxxx-xxxxxxxxxxxx'.replace(/[xy]/g, (mark) => (mark === 'x' ? digit(0, 16) : digit(8, 4)));
  },

  /** The first thing in the text that looks like the name of a host. */
  getDomainName(text: string): string {
    const [name = ''] = /(?:[\w-]+\.)*[a-zA-Z\d-]+\.[a-z]{2,}/.exec(text) ?? [];
    if (!name) console.warn('No match found');
    return name;
  },

  randomBool: (): boolean => Math.random() <= 0.5,
};
