/** Writes a rig (bones, slots with drawn pictures, clips) as a Spine 4.0 skeleton: .json, .atlas and .png. */
import { type Canvas, createCanvas } from '@napi-rs/canvas';
import { type Place, pack } from '../drawing/atlasPage.ts';
import { encode } from '../drawing/imageFile.ts';
import { type Box, extent, render, type Shape } from '../drawing/paint.ts';
import type { Clip, Key } from './motion.ts';

/** A bone at rest, in skeleton units with y pointing down. A bone with children must have no `scale` or `turn`, which would misplace them. */
export interface Bone {
  name: string;
  parent?: string;
  x: number;
  y: number;
  scale?: number;
  turn?: number;
}

/** A slot and its pictures, drawn in skeleton units. An empty picture makes the slot a socket that games can fill. */
export interface Slot {
  name: string;
  bone: string;
  pictures: Record<string, Shape[]>;
  /** Picture at rest, by default the first one. With null, the slot is hidden. */
  show?: string | null;
}

/** Makes an eye follow a bone: `bone` turns towards `target`, and the pupil on it moves by up to `reach` units. */
export interface Aim {
  bone: string;
  target: string;
  reach: number;
}

export interface Rig {
  bones: Bone[];
  slots: Slot[];
  clips: Record<string, Clip>;
  aims?: Aim[];
  /** Outline colour. By default, it is a dark tone of each shape's fill. */
  ink?: string;
  /**
   * Colours by skin. A picture with a fill such as "@body" is drawn once for each skin, with the colour "body" of the skin. If this colour is "", the
   * shape is left out. If the game sets no skin, the colours of the first one are used.
   */
  skins?: Record<string, Record<string, string>>;
  /** Number of pixels per unit. */
  scale: number;
}

export interface Skeleton {
  json: string;
  atlas: string;
  page: Canvas;
}

const round = (v: number, digits = 2) => +v.toFixed(digits) || 0;

function atlasText(file: string, page: Canvas, places: Map<string, Place>): string {
  const head = [`${file}.png`, `size: ${page.width}, ${page.height}`, 'format: RGBA8888', 'filter: Linear, Linear', 'repeat: none'];
  return `${[...head, ...[...places].flatMap(([name, p]) => [name, `bounds: ${p.x}, ${p.y}, ${p.w}, ${p.h}`])].join('\n')}\n`;
}

const uses = (shapes: Shape[]): boolean => shapes.some((s) => s.fill?.startsWith('@') || uses(s.inside ?? []));

function paintWith(shapes: Shape[], colors: Record<string, string>): Shape[] {
  const worn = shapes.filter((s) => !s.fill?.startsWith('@') || colors[s.fill.slice(1)] !== '');
  return worn.map((s) => ({
    ...s,
    ...(s.fill?.startsWith('@') && { fill: colors[s.fill.slice(1)] ?? fail(`no colour ${s.fill}`) }),
    ...(s.inside && { inside: paintWith(s.inside, colors) }),
  }));
}

function fail(message: string): never {
  throw new Error(message);
}

/** Returns the JSON of a skeleton, and adds its pictures to `pictures`, with names that begin with `prefix`. */
function skeletonJson(file: string, rig: Rig, pictures: Map<string, Canvas>, prefix = ''): string {
  const place = new Map(rig.bones.map((b) => [b.name, b]));
  const boneOf = (name: string) => place.get(name) ?? fail(`${file}: no bone ${name}`);

  const bones = rig.bones.map((b) => {
    const parent = b.parent === undefined ? { x: 0, y: 0 } : boneOf(b.parent);
    const aim = rig.aims?.find((a) => a.bone === b.name);
    return {
      name: b.name,
      parent: b.parent,
      length: aim?.reach,
      x: round(b.x - parent.x),
      y: round(parent.y - b.y),
      scaleX: b.scale,
      scaleY: b.scale,
      rotation: b.turn && -b.turn,
      transform: rig.aims?.some((a) => a.bone === b.parent) ? 'onlyTranslation' : undefined,
    };
  });

  const picture = (slot: Slot, name: string, shapes: Shape[], skin: string) => {
    const { canvas, box } = shapes.length
      ? render(shapes, rig.scale, rig.ink)
      : { canvas: createCanvas(1, 1), box: { x: boneOf(slot.bone).x - 0.5, y: boneOf(slot.bone).y - 0.5, w: 1, h: 1 } as Box };
    const path = prefix + [...(skin === 'default' ? [] : [skin]), ...(name === slot.name ? [] : [slot.name]), name].join('/');
    pictures.set(path, canvas);
    return {
      ...(path !== name && { path }),
      x: round(box.x + box.w / 2 - boneOf(slot.bone).x),
      y: round(boneOf(slot.bone).y - box.y - box.h / 2),
      width: round(box.w),
      height: round(box.h),
    };
  };
  const skins = new Map<string, Record<string, Record<string, object>>>([['default', {}]]);
  for (const slot of rig.slots) {
    for (const [name, shapes] of Object.entries(slot.pictures)) {
      const colored = uses(shapes) ? Object.entries(rig.skins ?? {}) : [];
      const [first] = colored;
      for (const [skin, colors] of [['default', first?.[1] ?? {}] as const, ...colored]) {
        if (!skins.has(skin)) skins.set(skin, {});
        (skins.get(skin)![slot.name] ??= {})[name] = picture(slot, name, paintWith(shapes, colors), skin);
      }
    }
  }

  const events = new Set(Object.values(rig.clips).flatMap((c) => (c.events ?? []).map(([, name]) => name)));
  const json = {
    skeleton: { spine: '4.0.64', ...restBounds(rig) },
    bones,
    slots: rig.slots.map((s) => ({
      name: s.name,
      bone: s.bone,
      attachment: s.show === null ? undefined : (s.show ?? Object.keys(s.pictures)[0]),
    })),
    ik: rig.aims?.map((a, order) => ({ name: a.bone, order, bones: [a.bone], target: a.target, compress: true })),
    skins: [...skins].map(([name, attachments]) => ({ name, attachments })),
    events: Object.fromEntries([...events].map((name) => [name, {}])),
    animations: Object.fromEntries(Object.entries(rig.clips).map(([name, clip]) => [name, animation(clip, `${file}, ${name}`, rig)])),
  };
  return JSON.stringify(json);
}

function packed(file: string, pictures: Map<string, Canvas>): Omit<Skeleton, 'json'> {
  const { page, places } = pack(pictures, file);
  return { atlas: atlasText(file, page, places), page };
}

export function buildSkeleton(file: string, rig: Rig): Skeleton {
  const pictures = new Map<string, Canvas>();
  const json = skeletonJson(file, rig, pictures);
  return { json, ...packed(file, pictures) };
}

/** Builds several skeletons whose pictures are in one shared .png file. Parts of different skeletons may have the same name. */
export function buildAtlas(file: string, rigs: [name: string, rig: Rig][]) {
  const pictures = new Map<string, Canvas>();
  const skeletons = rigs.map(([name, rig]) => [name, skeletonJson(name, rig, pictures, `${name}/`)] as const);
  return { skeletons, ...packed(file, pictures) };
}

/** Returns the three files of a skeleton by extension. */
export async function skeletonFiles(file: string, rig: Rig): Promise<Record<string, Buffer | string>> {
  const { json, atlas, page } = buildSkeleton(file, rig);
  return { json, atlas, png: await encode(page) };
}

function restBounds(rig: Rig): object {
  const boxes = rig.slots
    .filter((s) => s.show !== null)
    .map((s) => s.pictures[s.show ?? Object.keys(s.pictures)[0]!]!)
    .filter((p) => p.length);
  const all = boxes.flatMap((shapes) => shapes.map((s) => ({ ...s, inside: undefined })));
  if (!all.length) return { x: 0, y: 0, width: 0, height: 0 };
  const { x, y, w, h } = extent(all);
  return { x: round(x), y: round(-y - h), width: round(w), height: round(h) };
}

const TIMELINE = { x: 'translatex', y: 'translatey', turn: 'rotate', wide: 'scalex', high: 'scaley' } as const;
type Channel = keyof typeof TIMELINE;

/** Control points of the curve between two keys, as fractions of the time and of the change in value between them. */
const EASE = { smooth: [0.4, 0, 0.6, 1], rise: [0.2, 0.6, 0.6, 1], fall: [0.4, 0, 0.8, 0.4] } as const;

function animation(clip: Clip, where: string, rig: Rig): object {
  const bones: Record<string, Record<string, object[]>> = {};
  for (const [channel, keys] of Object.entries(clip.move ?? {})) {
    const dot = channel.lastIndexOf('.'),
      bone = channel.slice(0, dot),
      kind = channel.slice(dot + 1) as Channel;
    if (!rig.bones.some((b) => b.name === bone) || !TIMELINE[kind]) fail(`${where}: no channel ${channel}`);
    (bones[bone] ??= {})[TIMELINE[kind]] = timeline(keys, kind, clip.length, where);
  }
  const slots: Record<string, Record<string, object[]>> = {};
  for (const [slot, keys] of Object.entries(clip.show ?? {})) {
    const s = rig.slots.find((it) => it.name === slot) ?? fail(`${where}: no slot ${slot}`);
    const until = keys[keys.length - 1]!;
    (slots[slot] ??= {}).attachment = [...keys, ...(until[0] < clip.length ? [[clip.length, until[1]] as const] : [])].map(
      ([time, name]) => {
        if (name !== null && !s.pictures[name]) fail(`${where}: slot ${slot} has no picture ${name}`);
        return { time: round(time, 4), name };
      },
    );
  }
  for (const [slot, keys] of Object.entries(clip.tint ?? {})) {
    (slots[slot] ??= {}).rgba = keys.map(([time, color]) => ({ time: round(time, 4), color }));
  }
  const events = [...(clip.events ?? [])].sort((a, b) => a[0] - b[0]).map(([time, name]) => ({ time: round(time, 4), name }));
  return { ...(Object.keys(slots).length && { slots }), ...(Object.keys(bones).length && { bones }), ...(events.length && { events }) };
}

/** Returns the keys of a channel in Spine's format. Before the first key and after the last one, the value does not change. */
function timeline(keys: Key[], kind: Channel, length: number, where: string): object[] {
  const sorted = [...keys].sort((a, b) => a[0] - b[0]),
    last = sorted[sorted.length - 1]!;
  if (last[0] > length + 1e-6) fail(`${where}: the key at ${last[0]} s is after the end of the animation`);
  if (last[0] < length) sorted.push([length, last[1]]);
  const sign = kind === 'y' || kind === 'turn' ? -1 : 1;
  if (sorted[0]![0] > 0) sorted.unshift([0, sorted[0]![1]]);
  return sorted.map(([time, value, ease = 'smooth'], i) => {
    const next = sorted[i + 1],
      v = value * sign;
    const key: Record<string, unknown> = { time: round(time, 4), value: round(v, 3) };
    if (next && next[1] !== value) {
      const dt = next[0] - time,
        dv = next[1] * sign - v;
      const c = ease === 'line' ? undefined : EASE[ease];
      if (c) key.curve = [round(time + dt * c[0], 4), round(v + dv * c[1], 3), round(time + dt * c[2], 4), round(v + dv * c[3], 3)];
    }
    return key;
  });
}
