/** The garden with its plants, and the conveyor with its baskets. */

import { lighter, type Shape } from '#workshop/drawing/paint';
import { box, ellipse, smooth } from '#workshop/drawing/path';
import type { Frame, Sheet } from '#workshop/drawing/sheet';
import { clip } from '#workshop/figures/motion';
import { placed } from '#workshop/figures/pose';
import { type Part, type Prop, pop } from '#workshop/figures/prop';
import { basket } from '#workshop/scenery/furniture';
import { sunflower } from '#workshop/scenery/garden';
import { bush, fence, flower, tree, tuft } from '#workshop/scenery/land';
import { area, cutOut, flat, groundShadow, soft, strewn } from '#workshop/scenery/plain';
import { stroke, thing } from '#workshop/scenery/setting';
import { cloudFrame } from '#workshop/scenery/sky';
import { roll } from '#workshop/scenery/vehicle';
import { type Leaves, leaves } from '../../tracing/pictures/leaves.ts';
import type { PlantRow } from '../config.ts';
import { bed, greenhouse, shed } from './houses.ts';

/**
 * `side` is -1 or 1 and mirrors the places of tree and bushes: the tree stands at -60 or 60. The
 * fruits are shifted by the same amount, less half of their 220 wide area, so that they stay
 * centred on the crown. The second bush comes last and covers the foot of the scenery.
 */
const orchard = (side: number, fruit: string): Frame => ({
  size: [560, 500],
  scale: 0.8,
  shapes: [
    bush(side * -130, 230, 0.8, '#a8e0ae'),
    ...tree(side * 60, 250, 1, '#8fd5a4'),
    ...strewn(9, 220, 190).map(({ x, y }) => soft(ellipse(side * 60 - 110 + x, y - 140, 13), fruit)),
    bush(side * 160, 240, 0.62, '#9fdcb0'),
  ],
});

/**
 * Back and front are separate pictures, so that a character can sit between them. `basketHalf`
 * shifts them by 38 - y, which is 63 for the back and 38 for the front. With the back's picture
 * centred 25 higher, both halves meet again.
 */
const wicker = basket({ w: 300, h: 112, handle: false });
/** Returns the back or the front of a basket. `y` is the centre of the picture, relative to the feet of the character that sits in the basket. */
const basketHalf = (shapes: Shape[], y: number): Frame => ({
  size: [170, 110],
  scale: 1.3,
  shapes: placed(shapes, { y: 38 - y, scale: 0.48 }),
});

/**
 * The keys are the names by which the draft and the game's classes ask for the pictures. Frames
 * and anchors belong together: the frame of `Flower` reaches 10 below the foot of its stems, and
 * the draft puts the frame's lower edge at y 275, so the stems stand at 265.
 */
export const garden: Sheet = {
  OBLAKO4: cloudFrame(380, 210, 1),
  Shed: shed,
  Greenhouse: greenhouse,
  Bushes_1: orchard(-1, '#ff9d8f'),
  Bushes_2: orchard(1, '#ffd98a'),
  Bush_1: {
    size: [220, 150],
    shapes: [bush(0, 50, 0.58, '#7fcb8c'), ...strewn(6, 130, 60).flatMap(({ x, y }) => flower(x - 62, y - 16, 13, '#ffd1df'))],
  },
  Flower: cutOut(-105, -300, 210, 310, [...sunflower(-46, 170), ...sunflower(8, 246), ...sunflower(54, 140), ...tuft(0, 6, '#62b872')]),
  Klumba: { size: [780, 190], shapes: bed },
  Bunch: cutOut(0, 0, 170, 40, [soft(smooth('5 30, 36 10, 85 2, 134 10, 165 30, 85 37'), '#a87656', 0.7)]),
  Box_Back: basketHalf(wicker.back, -25),
  Box_Front: basketHalf(wicker.front, 0),
};

const BARK = '#8a5a36';
const ROLLERS = ['#ff8f7a', '#ffd24a', '#7fcf8a', '#7cc0f0'];

/**
 * Pictures for the bands in the draft. The heights of `Grass_Up`, `Conveyer_Down_Tile` and
 * `Conveyer_Tile` (130, 140, 53) equal those given there, so they repeat only sideways; a lower
 * picture would start a second row. The coloured areas reach 4 beyond the frame, which keeps their
 * edges out of the seams.
 */
export const tiles: Sheet = {
  Sky_Tile: cutOut(0, 0, 16, 128, [area(-4, -4, 20, 132, '#78cdf3', '#bfeaf8', '#f1fbf2')]),
  Grass_Tile: cutOut(0, 0, 16, 128, [area(-4, -4, 20, 132, '#bfeab0', '#a2df9c', '#93d692')]),
  Grass_Up: cutOut(-52, -65, 104, 130, placed(fence(640, { planks: '#fffdf4', rails: '#efe9d6' }), { scale: 0.325 })),
  Ground: cutOut(0, 0, 16, 130, [area(-4, -4, 20, 134, '#fbf0d9', '#f6e4c0'), flat(8, 1, 24, 8, '#84cb88')]),
  Conveyer_Down_Tile: cutOut(0, 0, 300, 140, [
    area(-4, 70, 304, 144, '#d9bf94', '#f1dcb6'),
    groundShadow(150, 118, 110),
    thing(box(150, 90, 36, 50, 4), '#d99a5e', { line: 4 }),
    thing(box(150, 113, 76, 14, 6), '#d99a5e', { line: 4 }),
    area(-4, -4, 304, 68, '#d99a5e', '#f3c88c'),
    flat(150, 69, 310, 14, BARK),
  ]),
  Conveyer_Tile: cutOut(0, 0, 53, 53, [
    area(-4, -4, 57, 57, '#f0c184', '#e2a968'),
    flat(0, 26, 5, 60, '#b87f4a'),
    flat(5, 26, 4, 60, '#f9dcae'),
    flat(26, 1, 60, 5, BARK),
    flat(26, 48, 60, 14, BARK),
  ]),
};

const rollers = Array.from({ length: 25 }, (_, i): Part => {
  // Roller 12 is in the middle, and the row runs from -1716 to 1716 before scaling.
  const x = (i - 12) * 143;
  const paint = ROLLERS[i % ROLLERS.length]!;
  // The lighter cross makes the turning visible. A plain disc would seem to stand still.
  const disc = thing(ellipse(0, 0, 38), paint, { lineColor: BARK, inside: [stroke('M-40 0H40M0 -40V40', 12, lighter(paint, 0.5))] });
  // The shapes are moved to x as well, because they are drawn in the prop's coordinates and `at`
  // is only the point around which the part turns.
  return {
    name: `roller_${i}`,
    at: [x, 0],
    shapes: placed([disc, thing(ellipse(0, 0, 11), '#fff6e0', { line: 4, lineColor: BARK })], { x }),
  };
});

/** The rollers under the belt. */
export const conveyor: Prop = {
  name: 'conveyer',
  scale: 0.7,
  parts: rollers,
  clips: { KONVEYER: clip(1, roll(0, 1, 3, ...rollers.map(({ name }) => name))) },
};

/**
 * Plants that are missing here get the leaves of a bush.
 */
const GREEN: Record<string, Leaves> = {
  watermelon: 'vine',
  melon: 'vine',
  cucumber: 'vine',
  grape: 'vine',
  banana: 'blades',
  corn: 'blades',
};
/** Scale of a character on its plant, and height of the character's origin above the plant's origin. */
const PERS = { scale: 0.31, above: 14 };

/**
 * `BOX` holds the character and cancels the row's `pos`, so that any character ends up 14 above
 * the plant's origin. With pos (100, -200), the box is at (-31, 48), the character's place in it
 * scales to (31, -62), and the sum is (0, -14). `fruit` has no shapes of its own: it carries the
 * box, so its pop makes the character grow.
 */
export const plant = ({ key, anim, pos: [x, y] }: PlantRow): Prop => ({
  name: key,
  scale: 1.1,
  parts: [
    { name: 'leaves', at: [0, 0], shapes: placed(leaves[GREEN[key] ?? 'bush'], { y: 4, scale: GREEN[key] === 'blades' ? 0.46 : 0.6 }) },
    { name: 'fruit', at: [0, 0] },
    { name: 'BOX', at: [-x * PERS.scale, -y * PERS.scale - PERS.above], on: 'fruit', scale: PERS.scale },
  ],
  clips: { [anim]: clip(0.7, pop('leaves', 0, 0.4), pop('fruit', 0, 0.7)) },
});
