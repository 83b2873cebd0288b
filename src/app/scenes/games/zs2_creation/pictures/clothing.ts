/** All clothes. They are drawn for a face whose eyes are 74 px to the left and right of its centre. */

import type { Shape } from '#workshop/drawing/paint';
import { box, ellipse, join, smooth, star, sym, thick } from '#workshop/drawing/path';
import type { Sheet } from '#workshop/drawing/sheet';
import { bothSides } from '#workshop/figures/arranged';
import { placed } from '#workshop/figures/pose';
import { patch, stroke } from '#workshop/scenery/setting';
import { clothing, type Kind } from '../config.ts';
import { hats } from './hats.ts';

/**
 * Takes the outline of one eyebrow, at positive x, and adds its mirror image.
 */
const hair = (d: string, fill: string, inside?: Shape[]): Shape[] => bothSides([{ d, fill, line: 8, inside }]);

/**
 * The place in a list gives the item its number, so a new drawing belongs at the end, and `count`
 * in the config has to match. In the third pair, `i % 3` is 0 for the first and the last ellipse,
 * which puts these lower and forms an arch.
 */
const eyebrows = [
  hair(smooth('16 8, 24 -26, 84 -40, 146 -20, 156 12, 88 4'), '#7a4a30'),
  hair(smooth('14 26!, 22 -10!, 132 -48!, 160 -12!'), '#3fbfae'),
  hair(join(...[36, 68, 100, 132].map((x, i) => ellipse(x, i % 3 ? -22 : -6, 26))), '#ff9fd0'),
  hair(
    thick('M30 6Q84 -58 144 4', 38),
    '#ff6b6b',
    ['#ffd83f', '#5fd08a', '#5fb0f5'].map((fill, i) => patch(box(72 + i * 38, -10, 38, 100, 0), fill)),
  ),
];

/** Returns glasses with translucent lenses, so that the eyes remain visible. */
const spectacles = (lens: string, rim: string, tint: string, alpha: number): Shape[] => {
  // Adds half of the bridge and one temple to the lens. The bridge starts at x = 0, so the
  // mirrored halves meet there. The frame is stroked twice, 26 wide and then 14 wide, which leaves
  // a dark edge of 6 on both sides of the rim.
  const frame = `${lens}M0 -18L12 -16M150 -22L184 -32`;
  return bothSides([
    patch(lens, tint, alpha),
    stroke(frame, 26, '#4b2a3f'),
    stroke(frame, 14, rim),
    { ...stroke('M98 -44l22 20', 9, '#ffffff'), alpha: 0.8 },
  ]);
};

/**
 * The wardrobe's sign and the game's icon both use the star glasses at index 3, so a new order
 * would change them too.
 */
export const glasses = [
  spectacles(ellipse(82, 0, 70, 76), '#f0505a', '#cfefff', 0.25),
  spectacles(smooth('14 -62!, 156 -66!, 148 34, 88 74, 26 40'), '#5a5278', '#2b2548', 0.72),
  spectacles(smooth('86 -44!, 126 -76, 164 -30, 86 84!, 10 -30, 46 -76'), '#ff7eb3', '#ff9dc0', 0.35),
  spectacles(star(88, 4, 98, 5, 0.74), '#ff5fae', '#ffd6ec', 0.3),
  spectacles(box(84, 0, 140, 140, 24), '#45b5f5', '#bff5e0', 0.25),
];

/** Returns a moustache in one piece. No eyebrows have its colour, so that a child can tell them apart on the shelves. */
const mustache = (fill: string, d: string): Shape[] => [{ d, fill, line: 8 }];

/**
 * The paths in `sym` describe one half, beginning and ending at x = 0. In the white moustache, the
 * inner ellipses reach from -16 to 96 and from -96 to 16, so they overlap in the middle and leave
 * no gap.
 */
const mustaches = [
  mustache('#4c4466', sym('0 -12!, 46 -36, 108 -8, 158 -22, 164 -58!, 196 -14, 150 36, 66 40, 0 20!')),
  mustache('#f0913f', sym('0 -36, 90 -34, 156 4, 172 60!, 130 40!, 112 62!, 80 34!, 56 58!, 28 32!, 0 50!')),
  mustache(
    '#ffffff',
    join(...[-1, 1].flatMap((s) => [ellipse(s * 40, -12, 56, 38), ellipse(s * 104, 10, 46, 36), ellipse(s * 152, 36, 32, 26)])),
  ),
  mustache('#5b9cf0', sym('0 -20!, 60 -44, 130 -14, 194 44!, 120 42, 60 30, 0 16!')),
  mustache(
    '#a56be8',
    join(...[-1, 1].map((s) => thick(`M0 0Q${s * 60} -34 ${s * 104} 8T${s * 170} -4Q${s * 176} -44 ${s * 140} -36`, 34))),
  ),
];

/** Returns the sole of a shoe that points to the right, with the leg at x = -50. The game mirrors the picture for the other shoe. */
const sole = (fill: string): Shape => ({ d: box(0, 48, 224, 28, 13), fill, line: 9 });
/**
 * Only the height of the shaft varies: -70 gives a low shoe and -140 a boot. The lower edge at 44
 * lies behind the sole, which begins at 34.
 */
const upper = (top: number) => smooth(`-104 44!, -104 ${top}!, -4 ${top}!, 6 -34, 76 -20, 108 44!`);

/**
 * All shoes end at about the same depth, so that they stand equally on the shelf. The roller skate
 * is therefore raised by 38: its wheels reach down to 34 + 28 = 62, just like the other soles.
 */
export const footwear: Shape[][] = [
  [
    { d: upper(-70), fill: '#f0505a', inside: [patch(ellipse(104, 34, 56), '#ffffff'), patch(star(-56, -12, 28), '#ffffff')] },
    stroke('M-14 -40l26 -14M6 -18l22 -22', 10, '#ffffff'),
    sole('#ffffff'),
  ],
  [{ d: upper(-140), fill: '#ffd23a', shine: 1, inside: [patch(box(-54, -124, 120, 34, 0), '#45a5ee')] }, sole('#45a5ee')],
  [
    { d: box(-74, 42, 56, 36, 6), fill: '#6b4232', line: 9 },
    {
      d: smooth('-102 30!, -110 -146!, -54 -124!, 2 -146!, 0 -34, 60 -4, 114 14!, 84 56!, 0 56, -40 30!'),
      fill: '#c98745',
      inside: [patch(star(-52, -66, 32), '#ffe9a0')],
    },
  ],
  [
    {
      d: smooth('-104 44!, -100 -50!, -24 -50!, 0 -24, 56 -66, 112 -20, 104 44!'),
      fill: '#5fd08a',
      shine: 1,
      inside: [ellipse(60, -18, 17), ellipse(-60, 6, 15), ellipse(4, 18, 11)].map((d) => patch(d, '#ffe14f')),
    },
    { d: ellipse(-6, -54, 26), fill: '#f0505a', line: 8 },
    sole('#ff9d3a'),
  ],
  [
    ...[26, 62].map((x): Shape => ({ d: ellipse(x, -72, 17, 50), fill: '#ffd9e6', line: 8 })),
    { d: smooth('-104 50, -102 -58, -44 -60, -4 -38, 46 -48, 108 0, 90 58, -20 60'), fill: '#8fd0f5' },
    ...[ellipse(42, -4, 8, 10), ellipse(80, -6, 8, 10)].map((d) => patch(d, '#4b2a3f')),
    patch(ellipse(66, 20, 12, 9), '#f0507e'),
  ],
  [
    ...placed([{ d: upper(-110), fill: '#a56be8', inside: [stroke('M-110 -70H0', 18, '#ffffff')] }, sole('#ffffff')], { y: -38 }),
    ...[-62, 62].flatMap((x): Shape[] => [{ d: ellipse(x, 34, 28), fill: '#ff9d3a', line: 9 }, patch(ellipse(x, 34, 9), '#ffffff')]),
  ],
];

/**
 * The type demands an entry for each kind in the config. `size` has to hold the largest drawing of
 * its kind: the widest moustache reaches 196 * 1.4, about 274, to each side, and its picture has
 * 288.
 */
const drawings: Record<Kind, { size: [number, number]; all: Shape[][] }> = {
  Eyebrows: { size: [340, 116], all: eyebrows },
  Footwear: { size: [244, 232], all: footwear },
  Glasses: { size: [404, 210], all: glasses },
  Hat: { size: [524, 392], all: hats },
  // Moustaches are drawn larger than they are worn, so that they can be seen well on their shelves.
  Mustache: { size: [576, 202], all: mustaches.map((shapes) => placed(shapes, { scale: 1.4 })) },
};

/**
 * Numbers start at 1, so the first hat is `Hat_1`.
 */
export const clothes: Sheet = Object.fromEntries(
  Object.entries(drawings).flatMap(([kind, { size, all }]) =>
    all.map((shapes, i) => {
      // The drawings have y = 0 at the point that touches the body, while a picture is centred on
      // its middle. The shift moves that point to the anchor: a hat goes down by 0.3 * 392, about
      // 118, and glasses with the anchor 0.5 stay where they are. Changing an anchor in the config
      // therefore moves the drawing along with it.
      const y = (clothing[kind as Kind].anchor - 0.5) * size[1];
      return [`${kind}_${i + 1}`, { size, scale: 0.8, shapes: placed(shapes, { y }) }];
    }),
  ),
);
