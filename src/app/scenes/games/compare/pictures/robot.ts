/** A robot that holds the two pans of the balance in its hands. The game shows it at a scale of 0.6. */

import type { Shape } from '#workshop/drawing/paint';
import { box, ellipse, smooth, sym, thick } from '#workshop/drawing/path';
import { bothSides } from '#workshop/figures/arranged';
import { clip, type Moves, move } from '#workshop/figures/motion';
import { placed } from '#workshop/figures/pose';
import type { Part, Prop } from '#workshop/figures/prop';
import { shinyStar } from '#workshop/scenery/emblems';
import { ovalShadow } from '#workshop/scenery/plain';
import { eye, patch, stroke } from '#workshop/scenery/setting';
import { ARM, balanceClips, SHOWN } from '../../comparingBase/pictures/acting.ts';

/**
 * Outline colour of the robot and its stand. The duck and the games map icon use it too, so a
 * change here recolours them as well.
 */
export const INK = '#33305e';
const PAINT = '#35c4c6';
const GOLD = '#ffc93d';
const CREAM = '#fffaf0';

/** The y of the bar in the robot's hands. */
const PIVOT = -490;
/** The y of the pans when they are level. */
const PAN = -80;
/**
 * The y of the star on the chest. The painted star and the larger hidden one share it, so that
 * they lie on the same spot.
 */
const CHEST = -320;
/**
 * The y of the centre of the head. icon.ts repeats this number as 690 when it shrinks the head, so
 * a change has to be made there too.
 */
const HEAD = -690;

/**
 * Returns a rod and the dish at its lower end. The rod is -80 - (-490) = 410 long and centred at y
 * = -285, so it spans from the bar to the pan. The dish is attached to the rod and goes where the
 * rod goes.
 */
const pan = (side: 'left' | 'right', x: number): Part[] => [
  { name: side, at: [x, PIVOT], shapes: [{ d: box(x, (PIVOT + PAN) / 2, 22, PAN - PIVOT, 10), fill: CREAM, line: 8 }] },
  {
    name: `${side}_pan`,
    at: [x, PAN],
    on: side,
    shapes: placed(
      [
        { d: smooth('-300 0!, 300 0!, 280 46, 200 74, -200 74, -280 46'), fill: GOLD, shine: 1 },
        { d: ellipse(0, 0, 300, 34), fill: '#fff0bd', shade: 0.5, gloss: 0 },
      ],
      { x, y: PAN },
    ),
  },
];

const cheeks = bothSides([patch(ellipse(112, 34, 28, 18), '#ff9db0', 0.8)]);
/**
 * Both eyes are written out instead of mirrored, because `aside` has to turn them the same way.
 * With 0 the robot looks straight ahead, with 1 fully to the side.
 */
const eyes = (aside: number) => [...eye(-62, -12, 40, aside), ...eye(62, -12, 40, aside)];
const smile: Shape = { d: smooth('-36 44!, 36 44!, 22 76, 0 84, -22 76'), fill: '#c8405c', line: 8, shade: 0 };

/**
 * The faces are drawn around (0, 0). `face` is the normal one, and the other keys are the names by
 * which the clips switch to a mood.
 */
const faces = {
  face: [...cheeks, ...eyes(0), stroke('M-28 50Q0 76 28 50', 10, INK)],
  /** The robot looks at the empty pan, and asks for something to put on it. */
  wish: [...cheeks, ...eyes(1), { d: ellipse(6, 60, 15, 17), fill: '#c8405c', line: 8, shade: 0 }],
  joy: [...cheeks, ...bothSides([stroke('M26 0Q62 -56 98 0', 13, INK)]), smile],
  oops: [...cheeks, ...eyes(0.4), stroke('M-40 66q14 -22 27 0t27 0t27 0', 10, INK)],
};
/**
 * Lets the compiler reject a clip that names a face which isn't drawn here.
 */
type Face = keyof typeof faces;

/** Returns the movement of the head, and the faces with their start times. */
const acting = (lean: string, ...looks: [time: number, face: Face][]): Moves => ({ ...move({ 'head.turn': lean }), show: { face: looks } });

/**
 * Moves a face from the origin onto the head: eyes at y = -12 end up at -690 - 12 = -702.
 */
const faceAt = (face: Shape[]) => placed(face, { y: HEAD });
/**
 * The normal face becomes the shapes of the part, and the moods become its alternatives in `more`.
 * icon.ts takes `joy` from there.
 */
const { face, ...moods } = faces;

/**
 * The order of the parts is the order of painting: the beam comes after the pans, so its end rings
 * and the hands cover the tops of the rods. The bar reaches 45 pixels past each ring's centre, 5
 * more than the ring's radius. The scale 1 / SHOWN cancels a shrink by SHOWN for whatever is put
 * on the two position parts. Each clip joins the shared balance movement of the same name with the
 * robot's acting. VESI_GIRYA leaves the head at -5 and the other clips start there, so the head
 * doesn't jump; the two clips for an uneven balance also return to -5, ready for another try.
 */
export const robot: Prop = {
  name: 'compare_libra',
  ink: INK,
  parts: [
    {
      name: 'torso',
      at: [0, PIVOT],
      shapes: [
        { d: box(0, -500, 90, 120, 20), fill: '#dfe6f5' },
        ...bothSides([{ d: thick(`M76 -400Q150 -390 150 ${PIVOT}`, 46), fill: '#dfe6f5' }]),
        { d: sym('0 -450, 84 -444, 112 -400, 108 -200, 92 70!, 0 70'), fill: PAINT, shine: 0.8 },
        { d: box(0, 72, 226, 50, 22), fill: GOLD },
        ...placed(shinyStar(0, 0, 62, { fill: '#1f9aa3', line: 0, shine: 0, shade: 0 }), { y: CHEST }),
      ],
    },
    {
      name: 'head',
      at: [0, -530],
      shapes: [
        ...placed(
          [
            { d: box(0, -176, 20, 70, 6), fill: '#dfe6f5', line: 8 },
            { d: ellipse(0, -222, 32), fill: '#ff6f7d', shine: 1 },
            ...bothSides([{ d: box(202, 0, 56, 120, 24), fill: GOLD }]),
            { d: box(0, 0, 390, 306, 118), fill: PAINT, shine: 1 },
            { d: box(0, 14, 316, 218, 92), fill: CREAM, line: 8, shade: 0.4 },
          ],
          { y: HEAD },
        ),
      ],
    },
    {
      name: 'face',
      at: [0, HEAD],
      on: 'head',
      shapes: faceAt(face),
      more: Object.fromEntries(Object.entries(moods).map(([k, v]) => [k, faceAt(v)])),
    },
    ...pan('left', -ARM),
    ...pan('right', ARM),
    {
      name: 'beam',
      at: [0, PIVOT],
      shapes: [
        { d: box(0, PIVOT, 2 * ARM + 90, 50, 25), fill: '#ff7f8c', shine: 1 },
        ...[-ARM, ARM].map((x): Shape => ({ d: ellipse(x, PIVOT, 40), fill: GOLD, shine: 1 })),
        ...bothSides([{ d: box(150, PIVOT, 84, 88, 36), fill: CREAM }, stroke(`M138 ${PIVOT - 18}v34M162 ${PIVOT - 18}v34`, 7, INK)]),
      ],
    },
    { name: 'star', at: [0, CHEST], shapes: shinyStar(0, CHEST, 100), hidden: true },
    { name: 'weight_position', at: [-ARM, PAN + 8], on: 'left_pan', scale: 1 / SHOWN },
    { name: 'pers_position', at: [ARM, PAN + 47], on: 'right_pan', scale: 1 / SHOWN },
  ],
  clips: {
    VESI_GIRYA: clip(0.9, balanceClips.VESI_GIRYA!, acting('0 0, 0.16 -9, 0.5 -3, 0.85 -5', [0, 'oops'], [0.6, 'wish'])),
    VESI_RAVNO_RAVNO: clip(
      1.9,
      balanceClips.VESI_RAVNO_RAVNO!,
      acting('0 -5, 0.35 4, 0.65 -2, 0.95 0, 1.15 -7, 1.4 7, 1.65 -4, 1.85 0', [0, 'face'], [0.7, 'joy']),
    ),
    VESI_MALO_MALO_3: clip(
      1.9,
      balanceClips.VESI_MALO_MALO_3!,
      acting('0 -5, 0.9 -8, 1.04 2, 1.3 -6, 1.8 -5', [0, 'face'], [0.4, 'oops'], [1.7, 'wish']),
    ),
    VESI_MNOGO_MNOGO: clip(
      2.3,
      balanceClips.VESI_MNOGO_MNOGO!,
      acting('0 -5, 0.35 8, 1.3 7, 1.75 -6, 2.2 -5', [0, 'face'], [0.3, 'oops'], [2.1, 'wish']),
    ),
  },
};

/**
 * The robot's stand, in the size that it has on the screen. It is a separate picture, because a cart passes between the stand and the robot's hands.
 */
export const stand: Shape[] = [
  ovalShadow(10, 112, 144, 16, INK),
  ...[-80, 0, 80].map((x): Shape => ({ d: ellipse(x, 90, 23), fill: '#4d465b', line: 6 })),
  { d: sym('0 -104, 62 -104!, 82 -50, 116 0, 124 74!, 0 80'), fill: PAINT, line: 7, shine: 0.6 },
  { d: box(0, 68, 262, 34, 16), fill: GOLD, line: 7 },
].map((shape) => ({ lineColor: INK, ...shape }));
