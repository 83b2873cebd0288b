/** Dances for the end of a game. They are animations of an invisible prop that carries the dancers. */

import type { Point } from '../drawing/path.ts';
import { type Clip, clip, type Key, type Moves } from './motion.ts';
import type { Part, Prop } from './prop.ts';

/** Duration of a beat, in seconds. */
const BEAT = 0.5;
/** Number of beats in the music of a dance. */
const BEATS = 24;

export interface Dancer {
  /** Name of the socket, an empty slot of the prop, into which the game puts the dancer. */
  name: string;
  /** Start position of the feet. */
  at: Point;
  /** Distance from the feet up to the point about which the dancer rolls. */
  middle: number;
}

/** A movement of a dancer. It lasts for `beats` beats. */
export interface Step {
  beats: number;
  /** Target position of the feet, to which the dancer moves at constant speed. By default, it stays where it is. */
  to?: Point;
  /** Height of the jump. Without effect if the dancer moves to another place. */
  jump?: number;
  /** Angle by which the dancer leans to the right, in degrees. */
  lean?: number;
  /** Whether the dancer spins about its vertical axis. */
  whirl?: boolean;
  /** Direction of a somersault: 1 for the right, -1 for the left. */
  roll?: 1 | -1;
}

export const repeat = (count: number, step: (i: number) => Step): Step[] => Array.from({ length: count }, (_, i) => step(i));
export const bounce = (beats: number): Step => ({ beats });
export const sway = (beats: number, first = 1): Step[] =>
  repeat(beats, (i) => ({ beats: 1, lean: i % 2 ? -13 * first : 13 * first, jump: 18 }));

/**
 * Creates the invisible prop that carries the dancers. `dances` has a function for each dance, which returns the steps of the dancer with the given
 * index.
 */
export const danceStage = (name: string, dancers: readonly Dancer[], dances: Record<string, (dancer: number) => Step[]>): Prop => ({
  name,
  parts: dancers.flatMap(({ name, at: [x, y], middle }): Part[] => [
    { name: middleOf(name), at: [x, y - middle] },
    { name, at: [x, y], on: middleOf(name) },
  ]),
  clips: Object.fromEntries(
    Object.entries(dances).map(([dance, steps]): [string, Clip] => [
      dance,
      clip(BEATS * BEAT, ...dancers.flatMap((dancer, i) => [groove(dancer), perform(dancer, steps(i))])),
    ]),
  ),
});

const middleOf = (name: string): string => `middle_${name}`;

/** Converts the steps of a dancer to movements of its two bones. The bone in the middle moves, spins and rolls, and the bone at the feet leans. */
function perform({ name: feet, at: home }: Dancer, steps: Step[]): Moves {
  const middle = middleOf(feet);
  const move: Record<string, Key[]> = {};
  const key = (channel: string, ...keys: Key[]) => (move[channel] ??= []).push(...keys);
  let [x, y, turned, beat] = [0, 0, 0, 0];

  for (const { beats, to, jump = 0, lean, whirl, roll } of steps) {
    const at = (share: number) => (beat + beats * share) * BEAT;
    if (to) {
      const [nextX, nextY] = [to[0] - home[0], to[1] - home[1]];
      key(`${middle}.x`, [at(0), x, 'line'], [at(1), nextX, 'line']);
      key(`${middle}.y`, [at(0), y, 'line'], [at(1), nextY, 'line']);
      [x, y] = [nextX, nextY];
    } else if (jump) key(`${middle}.y`, [at(0.1), y, 'rise'], [at(0.5), y - jump, 'fall'], [at(0.95), y]);
    if (lean) key(`${feet}.turn`, [at(0), 0], [at(0.5), lean], [at(1), 0]);
    if (whirl) key(`${middle}.wide`, [at(0.1), 1], [at(0.5), -1], [at(0.9), 1]);
    if (roll) {
      key(`${middle}.turn`, [at(0.15), turned], [at(0.9), turned + 360 * roll]);
      turned += 360 * roll;
    }
    beat += beats;
  }
  if (beat !== BEATS) throw new Error(`The steps of "${feet}" last ${beat} beats instead of ${BEATS}`);
  return { move };
}

/** Squashes and stretches the dancer on every beat, as if it bent its knees. */
function groove({ name }: Dancer): Moves {
  const pulse = (low: number, high: number): Key[] => [
    [0, 1],
    ...Array.from({ length: BEATS - 1 }, (_, beat): Key[] => [
      [(beat + 0.45) * BEAT, high],
      [(beat + 1) * BEAT, low],
    ]).flat(),
    [BEATS * BEAT, 1],
  ];
  return { move: { [`${name}.high`]: pulse(0.86, 1.05), [`${name}.wide`]: pulse(1.08, 0.97) } };
}
