/**
 * The icon of a game on the map: a window with a small scene, and an animation that the map plays from time to time.
 * The window is 276 units wide. Only the part from y = -106 to 115 is visible, because the game's name covers the rest.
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
  /** Background that does not move. */
  ground?: Shape[];
  /** Movable parts, from back to front. */
  parts: Part[];
  play: Clip;
  /** Time at which the map plays the icon's sound, in seconds from the start of the animation `play`. */
  sound?: number;
}

const WINDOW = box(0, 27, 276, 268, 96);

export const icon = ({ sky, ground = [], parts, play, sound = 0.1 }: Icon): Prop => ({
  name: 'icon',
  scale: 0.6,
  parts: [{ name: 'window', at: [0, 0], shapes: [{ d: WINDOW, fade: sky, line: 0, inside: ground }] }, ...parts],
  clips: { play: clip(play.length, play, event(sound, 'sound')) },
});

/** Returns the shapes of some parts of a game's prop, with the colours of a skin. */
export function partsOf({ parts, ink, skins }: Prop, names: readonly string[], skin = ''): Shape[] {
  const painted = (shape: Shape): Shape => ({
    lineColor: ink,
    ...shape,
    fill: shape.fill?.startsWith('@') ? skins![skin]![shape.fill.slice(1)] : shape.fill,
    inside: shape.inside?.map(painted),
  });
  const missing = names.filter((name) => !parts.some((part) => part.name === name));
  if (missing.length) throw new Error(`The prop has no parts ${missing.join(', ')}`);
  return parts.flatMap(({ name, shapes = [] }) => (names.includes(name) ? shapes.map(painted) : []));
}

/** Scales a large drawing down, and keeps its outlines thick enough to be visible. */
export const miniature = (shapes: readonly Shape[], spot: Spot): Shape[] =>
  placed(shapes, spot).map((shape) => (shape.line ? { ...shape, line: shape.line + 1 } : shape));

/** A character in an icon. If it is a food, `spot` is the position of its feet. If it is an animal, `spot` is the position of its centre. */
export const actor = (name: string, spot: Spot, { body, face, joy }: Portrait, on?: string): Part[] => {
  const at: Point = [spot.x ?? 0, spot.y ?? 0];
  return [
    { name, at, on, shapes: placed(body, spot) },
    { name: `${name}_face`, at, on: name, shapes: placed(face, spot), more: { joy: placed(joy, spot) } },
  ];
};

/** Shows the happy face of an actor. */
export const laugh = (name: string, from: number, to: number): Moves => show(`${name}_face`, from, to, 'joy', `${name}_face`);

/** Makes an actor jump with a happy face. */
export const cheer = (name: string, from: number, to: number, height: number): Moves =>
  together(hop(name, name, from, to, height), laugh(name, from + (to - from) * 0.18, to));

/**
 * A character that is partly outside the window. Add its `body` to the icon's `ground`, which is clipped to the window. Add its `face` to the
 * icon's `parts`, which can be animated.
 */
export const bust = (name: string, spot: Spot, portrait: Portrait): { body: Shape[]; face: Part[] } => ({
  body: placed(portrait.body, spot),
  face: actor(name, spot, { ...portrait, body: [] }),
});

/** A pattern of semi-transparent crossing bands that fills the window. */
export const checkedCloth = (band: string): Shape[] =>
  [-120, -40, 40, 120].flatMap((at) => [flat(at, 20, 40, 300, band), flat(0, at, 300, 40, band)]);
