/** Decorations for a cake, seen from above. Each has a radius of about 100 and its centre at (0, 0). */

import { darker, lighter, type Shape } from '#workshop/drawing/paint';
import { ellipse, leaf, pointsOf, smooth, softStar } from '#workshop/drawing/path';
import { around } from '#workshop/figures/arranged';

/**
 * The index passed to `cream` picks the colour here and, through `index % 3`, the finish.
 * Inserting or moving an entry therefore changes both for those after it. An index has to stay
 * within 0 to 13.
 */
const FLAVOURS = [
  '#ff5a5f',
  '#ffd83d',
  '#4aa8f5',
  '#7bd348',
  '#b9784a',
  '#a970e8',
  '#ff9a2e',
  '#39d0c0',
  '#ff6fb7',
  '#6470e6',
  '#d4ec54',
  '#a5e3ff',
  '#c93a78',
  '#2fae6a',
];
/**
 * `cream` picks from these with `i % 4`, so the list needs at least four entries; the sprinkles on
 * the cake follow its length.
 */
export const SPRINKLES = ['#ffffff', '#ffe566', '#ff8fc0', '#8fe0ff'];

/**
 * A rosette of whipped cream whose folds wind up to a tip. Depending on `index`, it also has sprinkles or a pearl. Its light is the same on all sides,
 * because the rosettes of a number are turned at random.
 */
export function cream(index: number): Shape[] {
  const fill = lighter(FLAVOURS[index]!, 0.1);
  const [light, shadow] = [lighter(fill, 0.55), darker(fill, 0.2)];
  const edge = softStar(8, 97, 86);
  // Eight turns match the eight points of `edge`. Each has a dark stroke with a light one beside
  // it, so no side looks brighter.
  const folds = around(8, () => [
    { d: 'M-30 -98Q6 -66 -4 -20', line: 11, lineColor: shadow, alpha: 0.6, blur: 4 },
    { d: 'M-12 -84Q18 -58 8 -26', line: 15, lineColor: light, alpha: 0.9, blur: 5 },
  ]);
  // Index 3 gives 0 and stays plain, 4 gives 1 and gets sprinkles, 5 gives 2 and gets the pearl.
  // Odd sprinkles lie at 64 from the centre, even ones at 40.
  const finishes: Shape[][] = [
    [],
    around(7, (i) => [{ d: `M-8 ${i % 2 ? -64 : -40}l16 -7`, line: 11, lineColor: SPRINKLES[i % 4] }]),
    [{ d: ellipse(0, 0, 20), fill: '#fffdf4', line: 0, shade: 0.6, shine: 0.8 }],
  ];
  return [
    { d: softStar(8, 100, 91), fill: darker(fill, 0.45), line: 0, alpha: 0.45, blur: 4 },
    { d: edge, fill, line: 0, shade: 0, inside: [{ d: edge, line: 22, lineColor: shadow, alpha: 0.6, blur: 7 }, ...folds] },
    { d: softStar(6, 34, 27), fill: light, line: 0, shade: 0.5 },
    { d: 'M2 -2a7 7 0 0 1 10 6a14 14 0 0 1 -27 -4', line: 6, lineColor: shadow, alpha: 0.7, blur: 1 },
    ...finishes[index % 3]!,
  ];
}

const seeds = pointsOf('-44 -8, 0 -8, 44 -8, -24 26, 24 26, 0 62').map(
  ([x, y]): Shape => ({ d: ellipse(x, y, 5, 8), fill: '#ffe98a', line: 0 }),
);

/**
 * The outer leaves end at -62 and spread sideways, while the inner ones end at -34 and hang over
 * the fruit.
 */
export const strawberry: Shape[] = [
  { d: smooth('0 -66, 56 -70, 84 -24, 52 52, 0 96, -52 52, -84 -24, -56 -70'), fill: '#f03a4b', line: 7, shine: 1, inside: seeds },
  ...[-60, -26, 26, 60].map((x): Shape => ({ d: leaf([0, -74], [x, Math.abs(x) > 40 ? -62 : -34], 12), fill: '#55bd55', line: 5 })),
  { d: 'M0 -74V-94', line: 12, lineColor: '#2f8a45' },
];

/**
 * A segment is about 44 wide at radius 62, where an eighth of the circle is about 49, so the pale
 * disc shows through as thin gaps.
 */
export const orangeSlice: Shape[] = [
  { d: ellipse(0, 0, 94), fill: '#ff9224', line: 7 },
  { d: ellipse(0, 0, 79), fill: '#fff3d0', line: 0 },
  ...around(8, () => [{ d: smooth('0 -12!, -22 -62, 0 -72, 22 -62'), fill: '#ffae34', line: 0, shade: 0.3 }]),
];

export const kiwiSlice: Shape[] = [
  { d: ellipse(0, 0, 94), fill: '#8bd442', line: 9, lineColor: '#5d4023', shine: 0.7 },
  ...around(14, () => [{ d: 'M0 -30V-70', line: 4, lineColor: '#c5ee8a' }]),
  { d: ellipse(0, 0, 28), fill: '#f8fbd8', line: 0, blur: 2 },
  ...around(11, () => [{ d: ellipse(0, -45, 4, 7), fill: '#33261f', line: 0 }]),
];

/**
 * The stems come first so that the cherries cover their ends.
 */
export const cherries: Shape[] = [
  { d: 'M-46 10Q-30 -50 6 -84Q36 -40 46 20', line: 11, lineColor: '#4fae48' },
  { d: leaf([6, -84], [82, -60], 17), fill: '#6fca4e', line: 5 },
  ...[-1, 1].map((side): Shape => ({ d: ellipse(48 * side, 40 + 6 * side, 47), fill: '#f0304e', line: 7, shine: 1 })),
];

/** A flower made of sugar, with round petals. */
function sugarFlower(petal: string, middle: string, petals: number): Shape[] {
  // Half the width of a petal: 50 for five petals, about 42 for six. More petals are thus
  // narrower, but neighbours still overlap.
  const width = 250 / petals;
  const edge = smooth(`0 0, ${-width} -44, ${-0.7 * width} -88, 0 -97, ${0.7 * width} -88, ${width} -44`);
  // The lines follow after all petals, because otherwise a petal would hide the line of its
  // neighbour.
  return [
    ...around(petals, () => [
      { d: edge, fill: petal, line: 5, shade: 0, inside: [{ d: ellipse(0, -84, 26, 20), fill: lighter(petal, 0.6), line: 0, blur: 8 }] },
    ]),
    ...around(petals, () => [{ d: 'M0 -34V-58', line: 6, lineColor: darker(petal, 0.2), alpha: 0.8 }]),
    { d: ellipse(0, 0, 31), fill: middle, line: 7, shade: 0.6 },
    ...around(6, () => [{ d: ellipse(0, -14, 4), fill: lighter(middle, 0.7), line: 0 }]),
  ];
}

/**
 * `cakeSheet` numbers these after the two fruits, so they become `nc_piece_2` to `nc_piece_5` in
 * this order.
 */
export const sugarFlowers: Shape[][] = [
  sugarFlower('#4aa8f5', '#ffd83d', 5),
  sugarFlower('#a970e8', '#ffd83d', 6),
  sugarFlower('#ff5a5f', '#fff0c0', 5),
  sugarFlower('#ff9a2e', '#fff0c0', 6),
];
