/** Dances for the end of a game: each dancer's way, step by step, becomes the movement of an unseen stage that carries it. */

import type { Point } from '../drawing/path.ts';
import { type Clip, clip, type Key, type Moves } from './motion.ts';
import type { Part, Prop } from './prop.ts';

/** The tunes have 24 beats in 12 seconds. */
const BEAT = 0.5;
const BEATS = 24;

export interface Dancer {
  /** The socket into which the game puts it. */
  name: string;
  /** Where it stands at first. */
  at: Point;
  /** How far above its feet it turns when it rolls. */
  middle: number;
}

/** What a dancer does for some beats; it lands on the last one. */
export interface Step {
  beats: number;
  /** Where it goes. */
  to?: Point;
  /** How high it jumps, seen from the higher end of its way. */
  jump?: number;
  /** How far to the right it swerves on its way, to let others pass. */
  swerve?: number;
  /** How far it bends to the right, in degrees. */
  lean?: number;
  /** Whirls about its own axis. */
  whirl?: boolean;
  /** Turns head over heels: 1 forwards to the right, -1 to the left. */
  roll?: 1 | -1;
  /** Glides evenly, without a start and an end. */
  glide?: boolean;
}

export const repeat = (count: number, step: (i: number) => Step): Step[] => Array.from({ length: count }, (_, i) => step(i));
export const bounce = (beats: number): Step => ({ beats });
export const sway = (beats: number, first = 1): Step[] =>
  repeat(beats, (i) => ({ beats: 1, lean: i % 2 ? -13 * first : 13 * first, jump: 18 }));

/** A stage that cannot be seen, with its dances by name: what each dancer does, by its number. */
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

/** The way of one dancer through a dance, as movements of its two bones: the middle travels and turns, the feet bend and squash. */
function perform({ name: feet, at: home }: Dancer, steps: Step[]): Moves {
  const middle = middleOf(feet);
  const move: Record<string, Key[]> = {};
  const key = (channel: string, ...keys: Key[]) => (move[channel] ??= []).push(...keys);
  let [x, y, turned, beat] = [0, 0, 0, 0];

  for (const { beats, to, jump = 0, swerve = 0, lean, whirl, roll, glide } of steps) {
    const at = (share: number) => (beat + beats * share) * BEAT;
    const [nextX, nextY] = to ? [to[0] - home[0], to[1] - home[1]] : [x, y];
    if (glide) {
      key(`${middle}.x`, [at(0), x, 'line'], [at(1), nextX, 'line']);
      key(`${middle}.y`, [at(0), y, 'line'], [at(1), nextY, 'line']);
    } else {
      if (nextX !== x) key(`${middle}.x`, [at(0.1), x], [at(0.95), nextX]);
      if (swerve) key(`${middle}.x`, [at(0.1), x], [at(0.45), x + swerve], [at(0.95), x]);
      if (jump || nextY !== y) key(`${middle}.y`, [at(0.1), y, 'rise'], [at(0.5), Math.min(y, nextY) - jump, 'fall'], [at(0.95), nextY]);
    }
    if (lean) key(`${feet}.turn`, [at(0), 0], [at(0.5), lean], [at(1), 0]);
    if (whirl) key(`${middle}.wide`, [at(0.1), 1], [at(0.5), -1], [at(0.9), 1]);
    if (roll) {
      key(`${middle}.turn`, [at(0.15), turned], [at(0.9), turned + 360 * roll]);
      turned += 360 * roll;
    }
    [x, y] = [nextX, nextY];
    beat += beats;
  }
  if (beat !== BEATS) throw new Error(`${feet} dances ${beat} beats`);
  return { move };
}

/** All knees bend on every beat. */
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
