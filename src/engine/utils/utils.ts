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

/** Helpers for display objects, points and colours. */
export const Utils = {
  vec2,

  getByName(name: string, root: Container = Game.stage): Container | null {
    for (const node of descendants(root)) if (node.label === name) return node;
    return null;
  },

  getAllByName: (name: string, root: Container = Game.stage): Container[] => [...descendants(root)].filter((node) => node.label === name),

  /** Returns the layer with this name, or the stage itself if there is none. */
  getInStage(name: string): Container {
    const layer = Game.stage.children.find((child) => child.label === name);
    if (!layer) Logger.error(`No container with name: ${name} found in stage`);
    return layer ?? Game.stage;
  },

  getType: (object: object | null | undefined): string => object?.constructor.name ?? '',

  /** Returns the position of the object's origin on the stage or, if `global` is false, in the current scene. */
  getWorldPosition(object: Container, global = true): Point {
    const { x, y } = object.getGlobalPosition();
    if (global) return { x, y };
    const root = sceneRoot();
    return { x: (x - root.x) / root.scale.x, y: (y - root.y) / root.scale.y };
  },

  getScenePosition: (object: Container): Point => Utils.getWorldPosition(object),

  /** Returns the offset from the object's origin to a point on the stage. */
  getLocalPosition: (object: Container, point: Point): Point => vec2.subtract(point, Utils.getWorldPosition(object)),

  /** Returns the position to which the object must be moved so that its origin is at the origin of the other object. */
  getRelativePosition(object: Container, other: Container): Point {
    return vec2.add(object, vec2.subtract(Utils.getWorldPosition(other), Utils.getWorldPosition(object)));
  },

  /** Returns the sum of the positions of the object and its ancestors, up to but excluding `ancestor`. Ignores scales and rotations. */
  getPositionToParent(object: Container, ancestor: Container): Point {
    let sum = { x: 0, y: 0 };
    for (const node of withAncestors(object)) {
      if (node === ancestor) break;
      sum = vec2.add(sum, node);
    }
    return sum;
  },

  /** Converts a pointer's position to coordinates of the current scene, whose root must be at (0, 0). */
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

  /** Returns the product of the object's anchor and those of its ancestors, ignoring ancestors whose anchor is 0. */
  getWorldAnchor(object: Container & { anchor?: Point }): Point {
    const above = object.parent ? Utils.getWorldAnchor(object.parent) : { x: 0, y: 0 };
    return { x: (object.anchor?.x ?? 0) * (above.x || 1), y: (object.anchor?.y ?? 0) * (above.y || 1) };
  },

  getWorldPivot: (object: Container): Point =>
    [...withAncestors(object)].reduce<Point>((sum, { pivot }) => vec2.add(sum, pivot), { x: 0, y: 0 }),

  /** Returns the nearest mask that clips the object: its own or an ancestor's. */
  getWorldMask(object: Container): Container['mask'] {
    for (const node of withAncestors(object)) if (node.mask) return node.mask;
    return null;
  },

  /** Moves the object to another parent, in front of that parent's other children. On the screen, the object looks the same as before. */
  changeParent(object: Container, newParent: Container): void {
    const onStage = object.getGlobalTransform(new Matrix());
    const parentOnStage = newParent.getGlobalTransform(new Matrix());
    const { a, b, c, d } = parentOnStage;
    const isFlat = a * d - b * c === 0;
    newParent.addChild(object);
    object.setFromMatrix(isFlat ? onStage : parentOnStage.invert().append(onStage));
  },

  /** Changes the pivot without moving the object. */
  changePivot(object: Container, pivot: Point): void {
    const place = object.parent!.toLocal(pivot, object);
    object.pivot.copyFrom(pivot);
    object.position.copyFrom(place);
  },

  /** Returns whether the point is inside the object's rectangle. Both are in coordinates of the object's parent. */
  hitTestPoint(point: Point, object: Box): boolean {
    const left = object.x - (object.anchor?.x ?? 0) * object.width;
    const top = object.y - (object.anchor?.y ?? 0) * object.height;
    return point.x > left && point.x < left + object.width && point.y > top && point.y < top + object.height;
  },

  /** Scales the object to fit the given size. A width or height of 0 sets no limit. Before the call, the scale of the object must be 1. */
  resize(object: Container | null | undefined, width = 0, height = 0): void {
    if (!object) return;
    const shares = [width && width / object.width, height && height / object.height].filter((share) => share !== 0);
    object.scale.set(shares.length ? Math.min(...shares) : 1);
  },

  /** Destroys the container's children. Returns false if there is no container. */
  cleanup(container: Container | null | undefined): boolean {
    if (!container?.children) return false;
    destroyChildren(container);
    return true;
  },

  /** Returns the point at `t` on the quadratic Bézier curve from p0 to p2 with the control point p1. */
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

  /** Fades back and forth between two colours until the returned timer is stopped. The first colour is then restored. */
  colorYoyo(colorA: number, colorB: number, intervalMs: number, apply: (color: number) => void): Ticker {
    let [from, to] = [colorA, colorB];
    let isTurning = false;
    return new Ticker()
      .on('update', ({ perc }) => {
        apply(Utils.lerpColor0x(from, to, perc));
        // The timer emits "interval" before the last "update" of the interval, so the colours are swapped one update later.
        if (isTurning) [from, to] = [to, from];
        isTurning = false;
      })
      .on('interval', () => (isTurning = true))
      .on('stop', () => apply(colorA))
      .startInterval(Ticker.ENDLESS, intervalMs);
  },

  /** Returns a list that contains the value `count` times. If there is no value, the list contains the numbers from 0 to `count` - 1. */
  fillArray: <T = number>(count: number, value?: T): T[] => Array.from({ length: count }, (_, i) => value ?? (i as T)),

  /** Returns the entries of `a` that differ from those of `b`. */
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

  /** Returns the first host name in the text, or "" if there is none. */
  getDomainName(text: string): string {
    const [name = ''] = /(?:[\w-]+\.)*[a-zA-Z\d-]+\.[a-z]{2,}/.exec(text) ?? [];
    if (!name) console.warn('No match found');
    return name;
  },

  randomBool: (): boolean => Math.random() <= 0.5,
};
