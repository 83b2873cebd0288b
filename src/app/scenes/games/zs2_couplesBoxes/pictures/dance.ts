import type { Point } from '#workshop/drawing/path';
import { bounce, danceStage, repeat, type Step, sway } from '#workshop/figures/choreography';

/** Positions of the dancers at the start, relative to the stage's origin. The characters already stand there, because their open boxes are there. */
const PLACES = [-213, 232].flatMap((y) => [-460, -140, 180, 500].map((x): Point => [x, y]));

/** Indices of the places in the order of a walk around the cupboard: along the upper row to the right, and back along the lower row. */
const ROUND = [0, 1, 2, 3, 7, 6, 5, 4];
const nextTo = (place: number, steps: number) => ROUND[(ROUND.indexOf(place) + steps) % ROUND.length]!;

const isUpper = (dancer: number) => dancer < 4;
/** Returns the last steps, with which every dance ends: a jump at the end of the tune, and then a bow. */
const finale = (dancer: number): Step[] => [
  { beats: 2, jump: 130, whirl: true },
  { beats: 2, lean: dancer % 4 < 2 ? -20 : 20 },
];

/** Dance steps: a wave runs through the columns, and then all dancers hop once around the cupboard. */
const wave = (i: number): Step[] => [
  ...sway(4),
  ...repeat(4, (beat) => ({ beats: 1, jump: beat === i % 4 ? 110 : 0 })),
  ...repeat(8, (beat) => ({ beats: 1, jump: 45, to: PLACES[nextTo(i, beat + 1)]! })),
  ...repeat(2, (half) => ({ beats: 2, jump: isUpper(i) === !half ? 90 : 0, whirl: isUpper(i) === !half })),
  ...finale(i),
];

/** Height of a jump over another dancer. */
const OVERHEAD = 210;

/** Dance steps: neighbours change places, and then the rows do. */
const partners = (i: number): Step[] => {
  const [beside, across] = [PLACES[i ^ 1]!, PLACES[(i + 4) % 8]!];
  const side = i % 2 ? -1 : 1;
  /**
   * Returns the steps with which a dancer moves to the other row. Dancers on the way down arrive first, so that they do not meet those on the way up.
   */
  const pass = (to: Point, up: boolean, roll: 1 | -1): Step[] =>
    up
      ? [{ beats: 2, jump: 40, to, roll, swerve: -80 }]
      : [
          { beats: 1, to, swerve: 80 },
          { beats: 1, jump: 30 },
        ];
  return [
    ...sway(4, side),
    { beats: 2, jump: i % 2 ? 0 : OVERHEAD, to: beside },
    bounce(1),
    { beats: 1, jump: 60 },
    { beats: 2, jump: i % 2 ? OVERHEAD : 0, to: PLACES[i]! },
    ...sway(2, side),
    ...pass(across, !isUpper(i), side),
    ...sway(2, -side as 1 | -1),
    ...pass(PLACES[i]!, isUpper(i), side),
    ...sway(2, side),
    ...finale(i),
  ];
};

/** Centre and radii of the oval along which all dancers move once in the dance `wheel`. */
const WHEEL = { x: 20, y: 60, wide: 410, high: 300 };
const onWheel = (dancer: number, turns: number): Point => {
  const angle = ((ROUND.indexOf(dancer) + 0.5) / 8 - 0.5 + turns) * 2 * Math.PI;
  return [WHEEL.x + Math.cos(angle) * WHEEL.wide, WHEEL.y + Math.sin(angle) * WHEEL.high];
};
const wheel = (i: number): Step[] => [
  ...sway(4),
  { beats: 2, jump: 40, to: onWheel(i, 0) },
  ...repeat(2, () => ({ beats: 1, jump: 40 })),
  ...repeat(32, (part) => ({ beats: 0.25, glide: true, to: onWheel(i, (part + 1) / 32) })),
  { beats: 2, jump: 40, to: PLACES[i]!, roll: i % 4 < 2 ? -1 : 1 },
  ...sway(2),
  ...finale(i),
];

export const boxesDance = danceStage(
  'dance',
  PLACES.map((at, i) => ({ name: `Cube_${i + 1}`, at, middle: 105 })),
  { Dance_1: wave, Dance_2: partners, Dance_3: wheel },
);
