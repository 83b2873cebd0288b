/** A crab seen from the front, which walks sideways, and its path in the lower right corner of the screen. */
import type { Shape } from '#workshop/drawing/paint';
import { box, ellipse, smooth, thick } from '#workshop/drawing/path';
import { clip, event, hop, type Moves, move, swing, together } from '#workshop/figures/motion';
import { placed } from '#workshop/figures/pose';
import type { Part, Prop } from '#workshop/figures/prop';
import { groundShadow } from '#workshop/scenery/plain';

/**
 * Shapes spread these values first and then override single ones, as the legs do with a thinner
 * line and a darker fill, so a change here reaches the legs, arms, claws, eyes and body together.
 */
const SHELL = { fill: '#ff6f52', line: 7, lineColor: '#7e2430' };
const STRAW = { line: 6, lineColor: '#8a5a1c', shade: 0.5 };
/**
 * The sign turns x values and angles for a side. The order matters too, because `snap` picks index
 * 0, the left claw, for even numbers.
 */
const SIDES = [
  ['l', -1],
  ['r', 1],
] as const;

/**
 * All shapes are drawn for the right side, and `put` mirrors them when `way` is -1. `at` does not
 * pass through `put`, so it needs the factor itself: the arms get x = -64 and 64. The legs hang on
 * the walker and not on the body, so they stay down when the body hops, while thumb and claw
 * follow their arm.
 */
const side = ([name, way]: (typeof SIDES)[number]): Part[] => {
  const put = (...shapes: Shape[]) => placed(shapes, { mirrored: way < 0 });
  const legs = ['M50 -50q56 -14 68 36', 'M44 -40q40 -2 46 36', 'M30 -34q26 6 28 32'];
  return [
    {
      name: `legs_${name}`,
      at: [way * 40, -44],
      on: 'walker',
      shapes: put(...legs.map((d) => ({ d: thick(d, 15), ...SHELL, line: 6, fill: '#f2573f' }))),
    },
    { name: `arm_${name}`, at: [way * 64, -72], on: 'body', shapes: put({ d: thick('M60 -70q50 -2 56 -46', 19), ...SHELL }) },
    {
      name: `thumb_${name}`,
      at: [way * 112, -126],
      on: `arm_${name}`,
      shapes: put({ d: smooth('116 -118, 90 -132, 82 -160, 94 -186!, 108 -154'), ...SHELL }),
    },
    {
      name: `claw_${name}`,
      at: [way * 116, -116],
      on: `arm_${name}`,
      shapes: put({ d: smooth('102 -116, 134 -108, 160 -140, 154 -180, 126 -204!, 124 -164, 104 -142'), ...SHELL, shine: 1 }),
    },
  ];
};

/**
 * The stalk starts at 0.8 of `x`, so it leans outwards: from 23.2 to 29 on the right. Its lower
 * end at -96 lies below the top of the body at -112, which is painted afterwards and covers it.
 */
const eye = (x: number): Shape[] => [
  { d: thick(`M${x * 0.8} -96L${x} -136`, 14), ...SHELL, line: 6 },
  { d: ellipse(x, -146, 23, 26), ...SHELL, fill: '#ffffff', line: 6, shade: 0.2 },
];
/**
 * The highlight sits 4 to the left in both eyes, not mirrored. The pupils may slide by 7, which
 * keeps them inside the white: 7 + 12 is less than 23.
 */
const pupil = (x: number): Shape[] => [
  { d: ellipse(x, -144, 12, 15), fill: '#3a1a3c', line: 0 },
  { d: ellipse(x - 4, -150, 5), fill: '#ffffff', line: 0 },
];

/** A straw hat, which rests on both eyes. */
const hat: Shape[] = placed(
  [
    {
      d: smooth('-38 0!, -34 -36, -14 -48, 14 -48, 34 -36, 38 0!'),
      fill: '#ffd766',
      ...STRAW,
      inside: [{ d: box(0, -10, 90, 16, 0), fill: '#3fb4e8', line: 0 }],
    },
    { d: ellipse(0, 2, 70, 11), fill: '#ffe08a', ...STRAW },
  ],
  { y: -175, turn: -5 },
);

/**
 * The clip addresses these parts by name in strings such as `hat.y`, so a renamed part needs the
 * same change there.
 */
const parts: Part[] = [
  { name: 'walker', at: [0, 0], shapes: [groundShadow(-12, -6, 250, '#8a5a2a')] },
  ...SIDES.flatMap(side),
  {
    name: 'body',
    at: [0, -24],
    on: 'walker',
    shapes: [
      ...eye(-29),
      ...eye(29),
      { d: smooth('0 -112, 58 -102, 88 -68, 62 -32, 0 -20, -62 -32, -88 -68, -58 -102'), ...SHELL, shine: 1 },
      { d: smooth('-26 -72!, 0 -68, 26 -72!, 16 -50, 0 -44, -16 -50'), fill: '#8e1c3e', line: 5, lineColor: SHELL.lineColor, shade: 0 },
      ...[-52, 52].map((x): Shape => ({ d: ellipse(x, -68, 14, 9), fill: '#ffc0b0', line: 0, blur: 2 })),
    ],
  },
  { name: 'pupils', at: [0, -144], on: 'body', shapes: [...pupil(-29), ...pupil(29)] },
  { name: 'hat', at: [0, -168], on: 'body', shapes: hat },
];

/**
 * The legs get four steps per unit of time and the body half as many: from 0.5 to 3 that is 10 and
 * 5. Choose durations that give an even number, or the body gets a fraction.
 */
const scuttle = (from: number, to: number): Moves => {
  const steps = Math.round((to - from) * 4);
  return together(
    swing('legs_l.turn', from, to, steps, 13),
    swing('legs_r.turn', from, to, steps, 13),
    swing('body.turn', from, to, steps / 2, 4),
  );
};

/**
 * `at` is the moment when the claw shuts, and the event fires then. The right thumb first turns to
 * -24, away from the claw, and then to 26, towards it; the left one does the opposite. Two snaps
 * of the same side need at least 0.5 between them, or their keyframes overlap.
 */
const snap = (at: number, i: number): Moves => {
  const [name, way] = SIDES[i % 2]!;
  return together(
    move({
      [`thumb_${name}.turn`]: `${at - 0.25} 0, ${at - 0.08} ${-way * 24}, ${at} ${way * 26}, ${at + 0.2} 0`,
      [`arm_${name}.turn`]: `${at - 0.25} 0, ${at} ${-way * 14}, ${at + 0.25} 0`,
    }),
    event(at, `click_crab_${i}`),
  );
};

/**
 * Each `scuttle` covers the same span as a stretch of `walker.x`, so change both together or the
 * crab slides with still legs. Position and pupils end at 22 with their values from 0, which lets
 * the clip repeat without a jump.
 */
export const crab: Prop = {
  name: 'crab',
  scale: 0.7,
  parts,
  clips: {
    main: clip(
      22,
      move({
        'walker.wide': '0 0.85, 22 0.85',
        'walker.high': '0 0.85, 22 0.85',
        'walker.x': '0 0, 0.5 0, 3 -345, 5.5 -345, 8.5 -450, 11.5 -450, 14 -345, 15 -345, 17 0',
        'walker.y': '0 40, 0.5 40, 3 -310, 5.5 -310, 8.5 -262, 11.5 -262, 14 -310, 15 -310, 17 40',
        'pupils.x': '0 -7, 3 -7, 3.3 0, 5.2 0, 5.5 -7, 8.5 -7, 9 0, 11.2 0, 11.5 7, 14 7, 14.3 -7, 14.7 -7, 15 7, 17 7, 22 -7',
      }),
      event(0.8, 'start_move'),
      scuttle(0.5, 3),
      ...[3.8, 4.5].map(snap),
      scuttle(5.5, 8.5),
      event(8.6, 'turn_l_crab_stop'),
      hop('body', 'body', 8.5, 9.2, 22),
      move({ 'hat.y': '8.5 0, 8.75 0 rise, 8.95 -34 fall, 9.25 0' }),
      ...[9.7, 10.3, 10.9].map((at, i) => snap(at, i + 2)),
      scuttle(11.5, 14),
      event(14.1, 'turn_lr_crab_stop'),
      hop('body', 'body', 14, 14.7, 22),
      event(15, 'start_away'),
      scuttle(15, 17),
    ),
  },
};
