/**
 * The picture of a game on the map: a window with a small scene, in which something happens once when the icon's turn comes.
 * The window spans 276 units from left to right; from top to bottom -106 to 115 can be seen, below that stands the game's name.
 */

import type { Shape } from '../drawing/paint.ts';
import { box, type Point } from '../drawing/path.ts';
import { type Clip, clip, event, hop, type Moves, show, together } from '../figures/motion.ts';
import { type Portrait, placed, type Spot } from '../figures/pose.ts';
import type { Part, Prop } from '../figures/prop.ts';
import { flat } from './plain.ts';

export interface Icon {
  /** Colours of the window from top to bottom. */
  sky: string[];
  /** What stands still behind everything. */
  ground?: Shape[];
  /** What can move, from back to front. */
  parts: Part[];
  play: Clip;
  /** When its sound begins, in seconds of the play. */
  sound?: number;
}

const WINDOW = box(0, 27, 276, 268, 96);

export const icon = ({ sky, ground = [], parts, play, sound = 0.1 }: Icon): Prop => ({
  name: 'icon',
  scale: 0.6,
  parts: [{ name: 'window', at: [0, 0], shapes: [{ d: WINDOW, fade: sky, line: 0, inside: ground }] }, ...parts],
  clips: { play: clip(play.length, play, event(sound, 'sound')) },
});

/** These parts of a game's prop as one still drawing, in its ink and in one of its skins. */
export function partsOf({ parts, ink, skins }: Prop, names: readonly string[], skin = ''): Shape[] {
  const painted = (shape: Shape): Shape => ({
    lineColor: ink,
    ...shape,
    fill: shape.fill?.startsWith('@') ? skins![skin]![shape.fill.slice(1)] : shape.fill,
    inside: shape.inside?.map(painted),
  });
  const missing = names.filter((name) => !parts.some((part) => part.name === name));
  if (missing.length) throw new Error(`no part ${missing.join(', ')}`);
  return parts.flatMap(({ name, shapes = [] }) => (names.includes(name) ? shapes.map(painted) : []));
}

/** A large drawing made small, with outlines that can still be seen. */
export const miniature = (shapes: readonly Shape[], spot: Spot): Shape[] =>
  placed(shapes, spot).map((shape) => (shape.line ? { ...shape, line: shape.line + 1 } : shape));

/** Somebody in an icon, with the feet (a friend: the middle) at (x, y) of the spot: a part for the body and one for the face. */
export const actor = (name: string, spot: Spot, { body, face, joy }: Portrait, on?: string): Part[] => {
  const at: Point = [spot.x ?? 0, spot.y ?? 0];
  return [
    { name, at, on, shapes: placed(body, spot) },
    { name: `${name}_face`, at, on: name, shapes: placed(face, spot), more: { joy: placed(joy, spot) } },
  ];
};

/** An actor's face laughs for a while. */
export const laugh = (name: string, from: number, to: number): Moves => show(`${name}_face`, from, to, 'joy', `${name}_face`);

/** An actor jumps for joy. */
export const cheer = (name: string, from: number, to: number, height: number): Moves =>
  together(hop(name, name, from, to, height), laugh(name, from + (to - from) * 0.18, to));

/** Somebody whom the window's edge cuts: the body belongs to the ground, and only the face acts. */
export const bust = (name: string, spot: Spot, portrait: Portrait): { body: Shape[]; face: Part[] } => ({
  body: placed(portrait.body, spot),
  face: actor(name, spot, { ...portrait, body: [] }),
});

/** Sheer bands that cross all over the window. */
export const checkedCloth = (band: string): Shape[] =>
  [-120, -40, 40, 120].flatMap((at) => [flat(at, 20, 40, 300, band), flat(0, at, 300, 40, band)]);
