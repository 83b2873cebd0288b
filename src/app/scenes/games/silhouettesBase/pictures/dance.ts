import type { Point } from '#workshop/drawing/path';
import { bounce, danceStage, repeat, type Step, sway } from '#workshop/figures/choreography';
import type { Prop } from '#workshop/figures/prop';

/** Half the height of a character of each size. */
const MIDDLES = [57, 75, 90];

// The nine dancers are numbered shelf by shelf, from small to big.
const shelfOf = (dancer: number) => Math.floor(dancer / 3);
const sizeOf = (dancer: number) => dancer % 3;

/** Returns the last steps of each dance: a jump at the end of the tune, and then a bow. */
const finale = (dancer: number): Step[] => [
  { beats: 2, jump: 90, whirl: true },
  { beats: 2, lean: [-20, dancer % 2 ? 16 : -16, 20][sizeOf(dancer)] },
];

/** Dance steps: on every shelf, the small and the big dancer hop by turns while the medium one whirls. */
const hops = (i: number): Step[] => [
  ...sway(4),
  ...repeat(3, (beat) => ({ beats: 1, jump: beat === sizeOf(i) ? 80 : 0 })),
  bounce(1),
  ...(sizeOf(i) === 1
    ? repeat(4, () => ({ beats: 2, jump: 50, whirl: true }))
    : repeat(8, (beat) => ({ beats: 1, jump: beat % 2 === sizeOf(i) / 2 ? 70 : 0 }))),
  ...sway(4, -1),
  ...finale(i),
];

/** Dance steps: on every shelf, the small and the big dancer turn somersaults towards each other while the medium one whirls. */
const somersaults = (i: number): Step[] => {
  const side = sizeOf(i) === 2 ? -1 : 1;
  const tumble: Step = sizeOf(i) === 1 ? { beats: 2, whirl: true } : { beats: 2, jump: 100, roll: side };
  return [
    ...sway(4, side),
    tumble,
    ...sway(2),
    ...repeat(3, (beat) => ({ beats: 1, jump: beat === shelfOf(i) ? 70 : 0 })),
    bounce(1),
    tumble,
    ...sway(2),
    ...repeat(2, () => ({ beats: 2, jump: 60, whirl: true })),
    ...finale(i),
  ];
};

/** Dance steps: one shelf after the other jumps and whirls, from top to bottom. */
const cascade = (i: number): Step[] => [
  ...sway(4),
  ...[0, 1, 2].flatMap((shelf): Step[] => [
    shelf === shelfOf(i) ? { beats: 2, jump: 80, whirl: true } : bounce(2),
    ...sway(2, shelf % 2 ? -1 : 1),
  ]),
  ...repeat(4, (beat) => ({ beats: 1, jump: beat % 2 ? 70 : 0 })),
  ...finale(i),
];

/** Dance steps: a wave runs from corner to corner and back, first as jumps, then as somersaults. */
const wave = (i: number): Step[] => {
  const turn = shelfOf(i) + sizeOf(i);
  const ripple = (at: number, step: Partial<Step>): Step[] =>
    repeat(6, (beat) => (beat === at ? { beats: 1, jump: 80, ...step } : { beats: 1 }));
  return [
    ...sway(4),
    ...ripple(turn, {}),
    ...ripple(4 - turn, { whirl: true }),
    ...repeat(2, (half) => ({ beats: 2, jump: (i + half) % 2 ? 100 : 0, roll: (i + half) % 2 ? 1 : undefined })),
    ...finale(i),
  ];
};

/** Keeps the dancers on the top shelf from jumping through the roof. */
const underRoof = (steps: readonly Step[], dancer: number): Step[] =>
  steps.map((step) => (step.jump && !shelfOf(dancer) ? { ...step, jump: step.jump * 0.35 } : step));

/**
 * Returns the skeleton with the four dances. Everybody stays in the place to which the child has brought them, so the sizes remain in order. `columns`
 * and `shelves` are the x and y of these places, relative to its origin.
 */
export function shopDance(columns: readonly number[], shelves: readonly number[]): Prop {
  const places = shelves.flatMap((y) => columns.map((x): Point => [x, y]));
  return danceStage(
    'shop_dance',
    places.map((at, i) => ({ name: `SP_${shelfOf(i)}_${sizeOf(i)}`, at, middle: MIDDLES[sizeOf(i)]! })),
    {
      dance_0: (i) => underRoof(hops(i), i),
      dance_1: (i) => underRoof(somersaults(i), i),
      dance_2: (i) => underRoof(cascade(i), i),
      dance_3: (i) => underRoof(wave(i), i),
    },
  );
}
