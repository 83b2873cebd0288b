/** Landmarks along a long map. Each stands on the ground at (0, 0). */

import { darker, type Shape } from '#workshop/drawing/paint';
import { box, ellipse, polygon, puffs, smooth, star } from '#workshop/drawing/path';
import type { Frame, Sheet } from '#workshop/drawing/sheet';
import { placed } from '#workshop/figures/pose';
import { hotAirBalloon } from '#workshop/scenery/fair';
import { bush, fir, tree } from '#workshop/scenery/land';
import { flat, groundShadow, soft } from '#workshop/scenery/plain';
import { lighthouse } from '#workshop/scenery/seaside';
import { stroke } from '#workshop/scenery/setting';
import type { SIGHTS } from '../mapLayout.ts';

const RED = '#ef7268';
const CREAM = '#fff6e4';
const BLUE = '#6ab8ea';
const GOLD = '#ffd45e';

const shadow = (width: number): Shape => groundShadow(0, 0, width, '#3f7f3a');
/**
 * Gives three stripes, each `step` wide with gaps of the same width, through which the ground
 * colour shows. `spread` scales the x values of the upper edge only: 1 makes upright bands, 0
 * draws the tops together at x = 0. With `step` 40 and `spread` 1 the bands cover -100 to -60, -20
 * to 20 and 60 to 100, just the width of the 200 wide tent wall.
 */
const fan = (top: number, bottom: number, step: number, spread: number): Shape[] =>
  [-2, 0, 2].map((i) => ({
    d: polygon([(i - 0.5) * step * spread, top], [(i + 0.5) * step * spread, top], [(i + 0.5) * step, bottom], [(i - 0.5) * step, bottom]),
    fill: RED,
    line: 0,
  }));

/**
 * Later shapes lie over earlier ones. The pole reaches down to -160 and is drawn before the roof,
 * whose tip at -170 hides its foot.
 */
const circus: Shape[] = [
  shadow(270),
  stroke('M0 -160V-206', 5, '#c79a6a'),
  soft(polygon([2, -208], [46, -194], [2, -180]), GOLD),
  { ...soft(box(0, -40, 200, 84, 8), CREAM), inside: fan(-84, 4, 40, 1) },
  { ...soft(smooth('-120 -72!, -52 -112, 0 -170!, 52 -112, 120 -72!, 0 -66'), CREAM), inside: fan(-170, -60, 50, 0) },
  soft(smooth('-30 2!, -20 -36, 0 -58!, 20 -36, 30 2!'), '#8b5aa8'),
  soft(star(0, -108, 16), GOLD),
];

/**
 * `x` moves the whole animal. The legs come first, so that the wool covers their upper ends.
 */
const sheep = (x: number): Shape[] => [
  stroke(`M${x - 10} -8v14M${x + 10} -8v14`, 5, '#6d5a6b'),
  soft(puffs(x, -20, 1, [-13, 0, 13], [0, -6, 14], [13, 0, 13], [0, 5, 13]), '#ffffff'),
  soft(ellipse(x - 26, -24, 11, 9), '#6d5a6b'),
];

const farm: Shape[] = [
  shadow(260),
  soft(box(76, -70, 56, 140, 6), '#dfe6f2'),
  soft(smooth('46 -136!, 56 -162, 76 -170, 96 -162, 106 -136!'), BLUE),
  soft(polygon([-84, 0], [-84, -88], [-56, -138], [-12, -160], [32, -138], [60, -88], [60, 0]), RED),
  stroke('M-92 -82L-60 -142L-12 -166L36 -142L68 -82', 13, CREAM),
  stroke('M-44 -4V-70H20V-4ZM-44 -4L20 -70M-44 -70L20 -4', 6, CREAM),
  soft(ellipse(-12, -110, 15), CREAM),
  ...sheep(-104),
];

/**
 * The fins are one outline, mirrored by multiplying its x values by `side`. They come before the
 * hull, which covers their inner edges.
 */
const rocket: Shape[] = [
  shadow(220),
  stroke('M62 0V-150H88V0M62 -150L88 -112L62 -76L88 -38L62 0M62 -120H30', 6, '#a9b4cc'),
  soft(box(10, -4, 190, 16, 8), '#b9c3d8'),
  ...[-1, 1].map((side) => soft(smooth(`${22 * side} -84!, ${54 * side} -52, ${58 * side} -12!, ${20 * side} -32!`), RED)),
  {
    ...soft(smooth('0 -206!, 30 -160, 38 -96, 24 -24!, -24 -24!, -38 -96, -30 -160'), '#ffffff'),
    inside: [flat(0, -190, 90, 56, RED), flat(0, -34, 90, 20, GOLD)],
  },
  { ...soft(ellipse(0, -120, 18), '#8ed4ee'), line: 7, lineColor: GOLD },
];

/**
 * The foot of the mountain is 1.2 times as wide as `height`: `peak(56, 140, …)` runs from -28 to
 * 140 on the ground and has its top at -126. The snow sits at 66% of the height, but its puffs
 * have a fixed size, so it doesn't grow with the mountain.
 */
const peak = (x: number, height: number, fill: string): Shape => ({
  ...soft(smooth(`${x - height * 0.6} 0!, ${x - 16} ${14 - height}, ${x + 16} ${14 - height}, ${x + height * 0.6} 0!`), fill),
  inside: [{ d: puffs(x, -height * 0.66, 1, [-36, -6, 22], [0, 0, 22], [36, -6, 22], [0, -46, 50]), fill: '#ffffff', line: 0 }],
});

const mountain: Shape[] = [
  peak(56, 140, '#b3b9e2'),
  peak(-24, 196, '#a2aadb'),
  ...fir(-112, 8, 0.3, '#74bd74'),
  ...fir(100, 10, 0.26, '#74bd74'),
  bush(10, 10, 0.3, '#86d066'),
];

/**
 * Has another name than its key in `drawings` because `lighthouse` is the imported function. The
 * two beams are one polygon that passes twice through (0, -158), and the tower, drawn last, stands
 * in front of the place where they meet.
 */
const beacon: Shape[] = [
  { d: ellipse(0, -4, 136, 20), fade: ['#a6e2f7', '#6cc3ec'], line: 7, lineColor: '#f4e7b8' },
  {
    d: polygon([0, -158], [-130, -190], [-130, -130], [0, -158], [130, -190], [130, -130]),
    fill: '#fff6c4',
    line: 0,
    alpha: 0.75,
    blur: 5,
  },
  soft(ellipse(0, -10, 58, 16), '#b9c3d8'),
  ...placed(lighthouse(RED, GOLD, darker(BLUE, 0.1)), { y: -12, scale: 0.64 }),
];

/**
 * Eight points in steps of 45 degrees on a circle of radius 78 around the hub at (0, -122). For i
 * = 1 both offsets are 55.15, which gives (55, -67). Rounding also keeps tiny remainders such as
 * that of cos 90° out of the path text of the spokes.
 */
const cabins = [RED, GOLD, BLUE, '#c583d6', RED, GOLD, BLUE, '#c583d6'].map((fill, i) => ({
  fill,
  x: Math.round(78 * Math.cos((i * Math.PI) / 4)),
  y: Math.round(78 * Math.sin((i * Math.PI) / 4)) - 122,
}));

/**
 * Each spoke begins with its own move to the hub, so the pieces can be joined without a separator.
 * The cabins are shifted down from their points on the rim but not turned, so they hang upright.
 */
const wheel: Shape[] = [
  shadow(200),
  stroke(ellipse(0, -122, 78), 7, '#ffffff'),
  stroke(cabins.map(({ x, y }) => `M0 -122L${x} ${y}`).join(''), 4, '#ffffff'),
  stroke('M-52 -2L0 -122L52 -2', 10, '#ee8fb0'),
  soft(ellipse(0, -122, 13), GOLD),
  ...cabins.flatMap(({ x, y, fill }) => [soft(box(x, y + 10, 34, 32, 12), fill), flat(x, y + 5, 22, 10, CREAM, 4)]),
];

const volcano: Shape[] = [
  soft(puffs(8, -172, 1, [-22, 4, 18], [4, -8, 24], [30, 2, 17], [-2, 18, 16]), '#ffffff'),
  {
    ...soft(smooth('-126 0!, -66 -56, -32 -134!, 0 -128, 32 -134!, 66 -56, 126 0!'), '#c9a08e'),
    inside: [{ d: smooth('-50 -140!, -42 -92, -24 -104, -12 -66, 6 -100, 26 -80, 44 -106, 50 -140!'), fill: '#ff8f5a', line: 0 }],
  },
  ...tree(-104, 10, 0.2, '#7cc95c'),
  bush(84, 10, 0.3, '#86d066'),
];

/**
 * The record type makes the compiler demand a drawing for each name in `SIGHTS`. The keys become
 * part of the frame names below, as in `map_sight_circus`.
 */
const drawings: Record<(typeof SIGHTS)[number], Shape[]> = { circus, farm, rocket, mountain, lighthouse: beacon, wheel, volcano };
/** Returns the frame of a landmark. The ground is below the frame's top by nine tenths of the frame's height. */
const sight = (shapes: Shape[]): Frame => ({ size: [300, 240], shapes: placed(shapes, { y: 96 }) });

/**
 * The balloon doesn't go through `sight`, as it has a smaller frame of its own and is not set down
 * on the ground line.
 */
export const sights: Sheet = {
  ...Object.fromEntries(Object.entries(drawings).map(([name, shapes]) => [`map_sight_${name}`, sight(shapes)])),
  map_balloon: { size: [100, 130], shapes: placed(hotAirBalloon('#c583d6', GOLD, '#ee8fb0'), { scale: 0.207 }) },
};
