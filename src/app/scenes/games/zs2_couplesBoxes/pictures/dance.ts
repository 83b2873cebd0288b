import { type Clip, clip, type Key, type Moves, together } from '../../../../../../tools/assets/motion.ts';
import type { Point } from '../../../../../../tools/assets/path.ts';
import type { Part, Prop } from '../../../../../../tools/assets/prop.ts';

/** The tunes have 24 beats in 12 seconds. */
const BEAT = 0.5;
const BEATS = 24;

/** Where the dancers stand, seen from the stage's origin: each before its box, so that nobody jerks when the dance begins. */
const PLACES = [-213, 232].flatMap((y) => [-460, -140, 180, 500].map((x): Point => [x, y]));
const DANCERS = PLACES.map((_, i) => i);

/** Once around the boxes: the upper row to the right, the lower one back. */
const ROUND = [0, 1, 2, 3, 7, 6, 5, 4];
const nextTo = (place: number, steps: number) => ROUND[(ROUND.indexOf(place) + steps) % ROUND.length]!;

/** What a dancer does for some beats; it lands on the last one. */
interface Step {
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

const repeat = (count: number, step: (i: number) => Step): Step[] => Array.from({ length: count }, (_, i) => step(i));
const bounce = (beats: number): Step => ({ beats });
const sway = (beats: number, first = 1): Step[] => repeat(beats, (i) => ({ beats: 1, lean: i % 2 ? -13 * first : 13 * first, jump: 18 }));

/** The way of one dancer through a dance, as movements of its two bones: the middle travels and turns, the feet bend and squash. */
function perform(dancer: number, steps: Step[]): Moves {
  const home = PLACES[dancer]!;
  const [middle, feet] = [`middle_${dancer + 1}`, `Cube_${dancer + 1}`];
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
  if (beat !== BEATS) throw new Error(`dancer ${dancer + 1} dances ${beat} beats`);
  return { move };
}

/** All knees bend on every beat. */
const groove: Moves = together(
  ...DANCERS.map((i): Moves => {
    const pulse = (low: number, high: number): Key[] => [
      [0, 1],
      ...Array.from({ length: BEATS - 1 }, (_, beat): Key[] => [
        [(beat + 0.45) * BEAT, high],
        [(beat + 1) * BEAT, low],
      ]).flat(),
      [BEATS * BEAT, 1],
    ];
    return { move: { [`Cube_${i + 1}.high`]: pulse(0.86, 1.05), [`Cube_${i + 1}.wide`]: pulse(1.08, 0.97) } };
  }),
);

const dance = (steps: (dancer: number) => Step[]): Clip => clip(BEATS * BEAT, groove, ...DANCERS.map((i) => perform(i, steps(i))));

const isUpper = (dancer: number) => dancer < 4;
/** The tune ends with the last jump; then all take their bow. */
const finale = (dancer: number): Step[] => [
  { beats: 2, jump: 130, whirl: true },
  { beats: 2, lean: dancer % 4 < 2 ? -20 : 20 },
];

/** A wave runs through the columns, then all hop once around the cupboard. */
const wave = dance((i) => [
  ...sway(4),
  ...repeat(4, (beat) => ({ beats: 1, jump: beat === i % 4 ? 110 : 0 })),
  ...repeat(8, (beat) => ({ beats: 1, jump: 45, to: PLACES[nextTo(i, beat + 1)]! })),
  ...repeat(2, (half) => ({ beats: 2, jump: isUpper(i) === !half ? 90 : 0, whirl: isUpper(i) === !half })),
  ...finale(i),
]);

/** Neighbours change places, then the rows do. */
const partners = dance((i) => {
  const [beside, across] = [PLACES[i ^ 1]!, PLACES[(i + 4) % 8]!];
  const side = i % 2 ? -1 : 1;
  const pass = isUpper(i) ? 80 : -80;
  return [
    ...sway(4, side),
    { beats: 2, jump: i % 2 ? 20 : 130, to: beside },
    bounce(1),
    { beats: 1, jump: 60 },
    { beats: 2, jump: i % 2 ? 130 : 20, to: PLACES[i]! },
    ...sway(2, side),
    { beats: 2, jump: 40, to: across, roll: side, swerve: pass },
    ...sway(2, -side as 1 | -1),
    { beats: 2, jump: 40, to: PLACES[i]!, roll: -side as 1 | -1, swerve: pass },
    ...sway(2, side),
    ...finale(i),
  ];
});

/** A great wheel turns once around. */
const WHEEL = { x: 20, y: 60, wide: 410, high: 300 };
const onWheel = (dancer: number, turns: number): Point => {
  const angle = ((ROUND.indexOf(dancer) + 0.5) / 8 - 0.5 + turns) * 2 * Math.PI;
  return [WHEEL.x + Math.cos(angle) * WHEEL.wide, WHEEL.y + Math.sin(angle) * WHEEL.high];
};
const wheel = dance((i) => [
  ...sway(4),
  { beats: 2, jump: 40, to: onWheel(i, 0) },
  ...repeat(2, () => ({ beats: 1, jump: 40 })),
  ...repeat(32, (part) => ({ beats: 0.25, glide: true, to: onWheel(i, (part + 1) / 32) })),
  { beats: 2, jump: 40, to: PLACES[i]!, roll: i % 4 < 2 ? -1 : 1 },
  ...sway(2),
  ...finale(i),
]);

/** The stage itself cannot be seen: games put the dancers into its sockets. */
export const boxesDance: Prop = {
  name: 'dance',
  parts: DANCERS.flatMap((i): Part[] => {
    const [x, y] = PLACES[i]!;
    return [
      { name: `middle_${i + 1}`, at: [x, y - 105] },
      { name: `Cube_${i + 1}`, at: [x, y], on: `middle_${i + 1}` },
    ];
  }),
  clips: { Dance_1: wave, Dance_2: partners, Dance_3: wheel },
};
