/** Leaves of the plants in a vegetable bed. The fruit sits between the leaves. Each drawing grows up from (0, 0) and is about 400 wide. */
import { lighter, type Shape } from '#workshop/drawing/paint';
import { leaf, puffs } from '#workshop/drawing/path';
import { placed } from '#workshop/figures/pose';
import { flower } from '#workshop/scenery/land';

const [DARK, MID] = ['#237a4b', '#35a04f'];

/**
 * The vein takes its colour from the leaf's own fill, so it stays visible on both greens without a
 * second colour to keep in step.
 */
const vein = (d: string, fill: string): Shape => ({ d, line: 5, lineColor: lighter(fill, 0.45) });
const pointed = (length: number, fat: number, fill: string): Shape[] => [
  { d: leaf([0, 0], [0, -length], fat), fill, line: 6, inside: [vein(`M0 0V${-length * 0.8}`, fill)] },
];
/**
 * The stalk comes first, so the blade covers its upper end. For a length of 200, the stalk ends at
 * y = -140 and the blade is centred at -148. The topmost puff, 34 in radius and 18 above that
 * centre, then ends at -200, the full length.
 */
const lobed = (length: number, fill: string): Shape[] => [
  { d: `M0 0V${60 - length}`, line: 13, lineColor: DARK },
  {
    d: puffs(0, 52 - length, 1, [0, -18, 34], [-28, 8, 30], [28, 8, 30], [0, 16, 30]),
    fill,
    line: 6,
    inside: placed([vein('M0 40V-30M0 28L-32 2M0 28L32 2', fill)], { y: 52 - length }),
  },
];
/**
 * Each angle, in degrees from upright, gives a mirrored pair. Colours alternate by pair, starting
 * with the dark one in each call, and later pairs lie over earlier ones: 38 and 74 give a dark
 * pair behind and a lighter, flatter pair in front.
 */
const fan = (one: (fill: string) => Shape[], ...turns: number[]): Shape[] =>
  turns.flatMap((turn, i) => [-turn, turn].flatMap((to) => placed(one(i % 2 ? MID : DARK), { turn: to })));
const blossoms = (petals: string): Shape[] => [...flower(-158, -70, 27, petals), ...flower(164, -44, 22, petals)];

export const leaves = {
  vine: [...fan((fill) => lobed(200, fill), 38, 74), ...blossoms('#ffe566')],
  blades: [...fan((fill) => pointed(290, 30, fill), 22, 38), ...fan((fill) => pointed(205, 26, fill), 58, 78)],
  bush: [...fan((fill) => pointed(205, 42, fill), 32, 56, 80), ...blossoms('#ffffff')],
} satisfies Record<string, Shape[]>;

export type Leaves = keyof typeof leaves;

/** Two small leaves around the foot of the fruit. */
export const nest: Shape[] = fan(() => pointed(105, 24, '#55bd55'), 74);
