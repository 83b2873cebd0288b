/** Transforms shapes, and converts poses of a figure to shapes, so that pictures can contain characters. */
import { Path2D } from '@napi-rs/canvas';
import { LINE, type Shape } from '../drawing/paint.ts';
import type { Clip, Key } from './motion.ts';
import type { Bone, Rig } from './rig.ts';

/** Position of a drawing. Its origin is moved to (x, y), and it is scaled and turned about this point. `turn` is in degrees clockwise. */
export interface Spot {
  x?: number;
  y?: number;
  scale?: number;
  turn?: number;
  mirrored?: boolean;
}

type Matrix = readonly [a: number, b: number, c: number, d: number, e: number, f: number];

const times = ([a, b, c, d, e, f]: Matrix, [g, h, i, j, k, l]: Matrix): Matrix => [
  a * g + c * h,
  b * g + d * h,
  a * i + c * j,
  b * i + d * j,
  a * k + c * l + e,
  b * k + d * l + f,
];

function matrix(x: number, y: number, turn: number, wide: number, high: number): Matrix {
  const angle = (turn * Math.PI) / 180,
    cos = Math.cos(angle),
    sin = Math.sin(angle);
  return [cos * wide, sin * wide, -sin * high, cos * high, x, y];
}

const tenths = (v: number) => Math.round(v * 10);

const NUMBER = /(-?[\d.]+(?:e-?\d+)?)/.source;
const POINT = new RegExp(`${NUMBER}[\\s,]*${NUMBER}`, 'g');
/** Commands of an SVG path with numbers that are not points, such as arcs and relative steps. */
const OTHER_COMMAND = /[a-df-zAHSTV]/;

/**
 * Transforms an outline and rounds its points to tenths. The distance by which it moves is rounded separately, so that a drawing has exactly the same
 * picture at every position and is stored only once.
 */
function transformedOutline(outline: string, [a, b, c, d, e, f]: Matrix): string {
  const [right, down] = [tenths(e), tenths(f)];
  // The library writes every command as lines and curves, but is slow.
  const points = OTHER_COMMAND.test(outline) ? new Path2D(outline).toSVGString() : outline;
  return points.replace(POINT, (_, x, y) => `${(tenths(a * x + c * y) + right) / 10} ${(tenths(b * x + d * y) + down) / 10}`);
}

function transformed(shapes: readonly Shape[], m: Matrix): Shape[] {
  const [a, b, c, d] = m,
    size = Math.sqrt(Math.abs(a * d - b * c));
  return shapes.map((s) => ({
    ...s,
    d: transformedOutline(s.d, m),
    line: +((s.line ?? LINE) * size).toFixed(2),
    ...(s.blur && { blur: +(s.blur * size).toFixed(2) }),
    ...(s.inside && { inside: transformed(s.inside, m) }),
  }));
}

/** Mirrors, scales, turns and moves shapes. */
export const placed = (shapes: readonly Shape[], { x = 0, y = 0, scale = 1, turn = 0, mirrored = false }: Spot): Shape[] =>
  transformed(shapes, matrix(x, y, turn, mirrored ? -scale : scale, scale));

/** Returns a silhouette of the shapes. */
export const shadowOf = (shapes: readonly Shape[], color: string): Shape[] =>
  shapes.map(({ d, line, fill }) => ({ d, line, lineColor: color, fill: fill && color, shade: 0 }));

/** Returns the shapes of a figure at `time` seconds of an animation, or at rest if there is none. `drawn` returns whether a slot is included. */
export function posed(rig: Rig, animation?: string, time = 0, drawn = (_slot: string) => true): Shape[] {
  const clip = animation === undefined ? undefined : rig.clips[animation];
  if (animation && !clip) throw new Error(`There is no animation "${animation}"`);
  const stands = new Map<string, Matrix>();
  for (const bone of rig.bones) {
    const carried = bone.parent === undefined ? matrix(0, 0, 0, 1, 1) : stands.get(bone.parent)!;
    stands.set(bone.name, times(carried, moved(bone, rig, clip, time)));
  }
  return rig.slots
    .filter((slot) => drawn(slot.name))
    .flatMap((slot) => {
      const rest = slot.show === undefined ? Object.keys(slot.pictures)[0]! : slot.show,
        change = clip?.show?.[slot.name]?.findLast(([at]) => at <= time),
        shown = change ? change[1] : rest;
      const shapes = shown === null ? [] : slot.pictures[shown]!;
      return transformed(rig.ink ? inked(shapes, rig.ink) : shapes, stands.get(slot.bone)!);
    });
}

/** Returns the transformation that moves a bone from its resting position to its position at `time`, relative to its parent. */
function moved(bone: Bone, rig: Rig, clip: Clip | undefined, time: number): Matrix {
  const at = (channel: string, rest: number) => valueAt(clip?.move?.[`${bone.name}.${channel}`], time, rest);
  const [dx, dy] = aimed(bone, rig);
  const there = matrix(bone.x + dx + at('x', 0), bone.y + dy + at('y', 0), at('turn', 0), at('wide', 1), at('high', 1));
  return times(there, matrix(-bone.x, -bone.y, 0, 1, 1));
}

/** Returns the offset of a pupil whose eye looks at a target. It is 0 for all other bones. */
function aimed(bone: Bone, rig: Rig): [number, number] {
  const aim = rig.aims?.find((it) => it.bone === bone.parent);
  if (!aim) return [0, 0];
  const find = (name: string) => rig.bones.find((it) => it.name === name)!,
    eye = find(aim.bone),
    target = find(aim.target);
  const dx = target.x - eye.x,
    dy = target.y - eye.y,
    k = Math.min(1, aim.reach / Math.hypot(dx, dy));
  return [eye.x + dx * k - bone.x, eye.y + dy * k - bone.y];
}

const inked = (shapes: readonly Shape[], ink: string): Shape[] =>
  shapes.map((s) => ({ ...s, lineColor: s.lineColor ?? ink, ...(s.inside && { inside: inked(s.inside, ink) }) }));

function valueAt(keys: readonly Key[] | undefined, time: number, rest: number): number {
  if (!keys?.length) return rest;
  const next = keys.findIndex(([at]) => at > time);
  // Before its first key and after its last one, the value does not change.
  if (next < 1) return keys.at(next)![1];
  const [t0, from] = keys[next - 1]!,
    [t1, to] = keys[next]!,
    k = (time - t0) / (t1 - t0);
  return from + (to - from) * k * k * (3 - 2 * k);
}

/** Shapes of a character for small pictures: its body, its face at rest, and its happy face. */
export interface Portrait {
  body: Shape[];
  face: Shape[];
  joy: Shape[];
}

/**
 * `joy` is an animation, and the time in seconds at which it shows the happy face. Only the pictures of this moment are used, and the bones remain at
 * rest.
 */
export function portrait(rig: Rig, face: RegExp, joy: [animation: string, time: number]): Portrait {
  const inFace = (slot: string) => face.test(slot),
    still = Object.fromEntries(Object.entries(rig.clips).map(([name, { length, show }]) => [name, { length, show }]));
  return {
    body: posed(rig, undefined, 0, (slot) => !inFace(slot)),
    face: posed(rig, undefined, 0, inFace),
    joy: posed({ ...rig, clips: still }, ...joy, inFace),
  };
}
