/** Drawings of things that children like, each on a tile. */

import { friendPortrait } from '#components/friend/portrait';
import { inkOf, type Shape } from '#workshop/drawing/paint';
import { box, ellipse, join, polygon, smooth, thick } from '#workshop/drawing/path';
import type { Frame } from '#workshop/drawing/sheet';
import { placed } from '#workshop/figures/pose';
import { flower, tree } from '#workshop/scenery/land';
import { eye } from '#workshop/scenery/setting';
import { sun } from '#workshop/scenery/sky';
import { seaweed } from '#workshop/scenery/water';
import { face, princess } from './people.ts';

/**
 * Used for outlines and details, and as the default fill of dot.
 */
const INK = '#4b2a3f';
const dot = (x: number, y: number, r: number, fill = INK): Shape => ({ d: ellipse(x, y, r), fill, line: 0 });
/**
 * Reaches from y = 58 to 182, while a tile ends at y = 99. Only the upper curve is meant to be
 * seen, so it belongs inside a tile and before the figure that stands on it.
 */
const ground = (fill: string): Shape => ({ d: ellipse(0, 120, 190, 62), fill, line: 0 });

/** A toy car, centred on (0, 0) and 440 long. */
export const car: Shape[] = [
  { d: join(box(0, 30, 430, 130, 56), box(-20, -50, 270, 170, 76)), fill: '#ee4a48', shine: 1 },
  ...[-76, 36].map((x): Shape => ({ d: box(x, -66, 92, 74, 26), fill: '#cfeeff', line: 8 })),
  { d: ellipse(196, 12, 16, 22), fill: '#ffe14a', line: 7 },
  ...[-118, 118].flatMap((x): Shape[] => [
    { d: ellipse(x, 96, 54), fill: '#5b5470' },
    { d: ellipse(x, 96, 24), fill: '#fff0cf', line: 6 },
  ]),
];

/**
 * The order hides the joints. The antenna starts at y = -50, just below the upper edge of the head
 * at -54, so the head covers its foot. The bar behind the head is 160 wide and the head 128, which
 * leaves an ear of 16 on each side. The lines in the mouth run from y = 10 to 40, longer than the
 * mouth itself, and are cut off because they are drawn inside it.
 */
const robot: Shape[] = [
  { d: 'M0 -50v-26', line: 6, lineColor: INK },
  { d: ellipse(0, -80, 10), fill: '#ee4a48', line: 4 },
  { d: box(0, 90, 110, 80, 16), fill: '#8fa3c9', line: 5 },
  { d: box(0, -2, 160, 36, 10), fill: '#ff9a3c', line: 5 },
  { d: box(0, -2, 128, 104, 22), fill: '#c3d2ec', line: 5 },
  ...eye(-28, -16, 16),
  ...eye(28, -16, 16),
  {
    d: box(0, 26, 64, 18, 6),
    fill: '#ffffff',
    line: 4,
    lineColor: INK,
    inside: [{ d: 'M-16 10v30M0 10v30M16 10v30', line: 3, lineColor: INK }],
  },
];

/**
 * The spikes come first so that the body covers their bases at y = 18. The one with index 1 is
 * higher, with its tip at -22 instead of -14. Body, neck, head, tail and legs are joined into one
 * path, so a single outline runs around the whole animal and no lines cross it.
 */
const dinosaur: Shape[] = [
  ...[-46, -18, 10].map(
    (x, i): Shape => ({ d: polygon([x - 16, 18], [x - 2, i === 1 ? -22 : -14], [x + 16, 18]), fill: '#ff9a3c', line: 4 }),
  ),
  {
    d: join(
      ellipse(-14, 32, 56, 36),
      thick('M20 24Q48 4 46 -50', 32),
      ellipse(58, -58, 34, 22),
      smooth('-56 14!, -102 6!, -80 42, -46 58!'),
      box(-38, 66, 24, 40, 9),
      box(12, 66, 24, 40, 9),
    ),
    fill: '#5cc84c',
    line: 5,
  },
  ...eye(54, -64, 8),
  { d: 'M66 -48q10 3 20 -4', line: 3, lineColor: INK },
];

/**
 * The factor side mirrors the horns: the corner at 24 becomes -24 on the left. The body follows
 * and covers their inner ends. The teeth start at y = 22, above the mouth's edge at 30, so that
 * drawing them inside the mouth gives them a straight top.
 */
const monster: Shape[] = [
  ...[-1, 1].map((side): Shape => ({ d: polygon([side * 24, -56], [side * 62, -88], [side * 56, -36]), fill: '#ffe9a8', line: 4 })),
  { d: box(0, 40, 148, 210, 70), fill: '#9a7bea', line: 5 },
  ...eye(0, -14, 27),
  {
    d: 'M-42 30h84q-8 42 -42 42t-42 -42Z',
    fill: '#5a2450',
    line: 4,
    lineColor: INK,
    inside: [-18, 18].map((x): Shape => ({ d: box(x, 34, 18, 24, 5), fill: '#ffffff', line: 0 })),
  },
];

/**
 * Swims to the left. The tip of the tail is at x = 36 and the body reaches to 54, so the body,
 * drawn later, hides the joint. The white stripe is longer than the body is high and is cut at its
 * edge.
 */
const fish: Shape[] = [
  { d: polygon([36, 0], [88, -36], [88, 36]), fill: '#ffd24a', line: 5 },
  { d: ellipse(-10, 0, 64, 44), fill: '#ff8a3c', line: 5, inside: [{ d: 'M4 -50q16 50 0 100', line: 16, lineColor: '#ffffff' }] },
  ...eye(-42, -10, 11),
  dot(-78, -52, 7, '#ffffff'),
  dot(-62, -76, 10, '#ffffff'),
];

/**
 * Kept in a constant because the tile below needs two parts of the same portrait.
 */
const lion = friendPortrait('lion');

/**
 * The box is 12 smaller than the frame in both directions. This leaves 6 on each side, enough for
 * the outer half of the outline, which is 3.5 wide. Shapes passed as inside may be larger than the
 * box.
 */
const tile = (color: string, inside: Shape[]): Frame => ({
  size: [230, 210],
  shapes: [{ d: box(0, 0, 218, 198, 40), fill: color, line: 7, lineColor: inkOf(color), shade: 0.15, gloss: 0, inside }],
});

/**
 * The keys must match the picture names that the themes page builds from its IDs: "Dinosaurus"
 * becomes onboarding_ico_dinosaurus. The scales fit large drawings to a tile 218 wide; the car,
 * 440 long, becomes about 189 at 0.43.
 */
export const themes = {
  onboarding_ico_animals: tile('#d4f2b8', placed([...lion.body, ...lion.face], { y: 44, scale: 0.26 })),
  onboarding_ico_transport: tile('#cfeeff', [ground('#c9c4d8'), ...placed(car, { y: 6, scale: 0.43 })]),
  onboarding_ico_robots: tile('#fff0b8', robot),
  onboarding_ico_princess: tile('#ffe0f0', placed(princess, { y: 14, scale: 0.34 })),
  onboarding_ico_dinosaurus: tile('#ffe6c4', [ground('#e8c88f'), ...dinosaur]),
  onboarding_ico_monsters: tile('#c8f3ea', monster),
  onboarding_ico_nature: tile('#cfeeff', [
    ...sun(68, -58, 22),
    ground('#8fd873'),
    ...tree(-24, 76, 0.55, '#4fb85a'),
    ...flower(62, 66, 18, '#ff8fc0'),
  ]),
  onboarding_ico_sea: tile('#7fd2fa', [...seaweed(66, 104, 70), ...fish]),
};

/**
 * The wings come first and lie behind the body, turned by opposite angles. The stripes are 160
 * wide, but the body is only 136, so its outline gives them their curved ends. The feelers begin
 * at y = -104, below the top of the head at -112, and the head covers their feet.
 */
export const bee: Shape[] = [
  ...[-1, 1].flatMap((side) => placed([{ d: ellipse(0, 0, 62, 38), fill: '#dff3ff', line: 7 }], { x: side * 66, y: 0, turn: side * -24 })),
  {
    d: ellipse(0, 62, 68, 94),
    fill: '#ffd53d',
    line: 9,
    inside: [50, 104].map((y): Shape => ({ d: box(0, y, 160, 26, 0), fill: INK, line: 0 })),
  },
  { d: 'M-20 -104q-6 -30 -28 -40M20 -104q6 -30 28 -40', line: 7, lineColor: INK },
  dot(-50, -146, 11),
  dot(50, -146, 11),
  { d: ellipse(0, -52, 66, 60), fill: '#ffd53d', line: 9 },
  ...placed(face, { y: -60, scale: 0.44 }),
];
