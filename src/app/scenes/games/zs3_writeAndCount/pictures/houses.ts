/** The shed with the number on its wall, and the greenhouse next to it. Both are drawn at their positions in the scene. */

import type { Shape } from '#workshop/drawing/paint';
import { box, ellipse, leaf, polygon, smooth, thick } from '#workshop/drawing/path';
import type { Frame } from '#workshop/drawing/sheet';
import { placed } from '#workshop/figures/pose';
import { pottedPlant } from '#workshop/scenery/kitchenware';
import { bush, flower } from '#workshop/scenery/land';
import { area, cutOut, flat, ovalShadow, soft } from '#workshop/scenery/plain';
import { chequered, tiles } from '#workshop/scenery/room';
import { patch, stroke, thing } from '#workshop/scenery/setting';
import { houses } from '../config.ts';

/**
 * Both houses end at this y, 16 above the upper edge of the `Ground` band in the draft.
 */
const GROUND = 284;
const SHADE = '#3f7f3a';

/**
 * Cuts the picture out at the same x and y at which the draft places its top left corner. This is
 * why the shapes can use scene coordinates: with a frame that starts at -800, a wall at -756 is 44
 * into the picture and lands at -756 again.
 */
const framed = ({ x, y, w, h }: typeof houses.shed, scale: number, shapes: Shape[]): Frame => ({ ...cutOut(x, y, w, h, shapes), scale });

/**
 * Used twice, for the blurred shadow on the wall and for the roof itself, so both move together.
 * The ends overhang the walls by 16 on the left and 10 on the right.
 */
const EAVES = 'M-772 -384L-400 -500L-34 -384';

/**
 * Eight planks of 89 fill the wall exactly, from -756 to -44, with seven joints between them. The
 * 19 scallops are 39 apart with the tenth at the ridge, x -400. They drop by 12.2 per step, which
 * follows the roof's slope, and the roof is drawn last to cover their upper edge.
 */
export const shed = framed(houses.shed, 1.25, [
  ovalShadow(-400, GROUND, 385, 18, SHADE),
  {
    d: polygon([-756, GROUND], [-756, -385], [-400, -495], [-44, -385], [-44, GROUND]),
    fill: '#fae3bb',
    line: 4,
    lineColor: '#cf9f6a',
    shade: 0,
    inside: [
      ...Array.from({ length: 8 }, (_, i) => area(-756 + i * 89, -500, -667 + i * 89, GROUND, i % 2 ? '#fbe6c2' : '#f8dfb4', '#f5d7a6')),
      ...Array.from({ length: 7 }, (_, i) => flat(-667 + i * 89, -100, 3, 800, '#edcb98')),
      { ...stroke(EAVES, 84, '#b9763f'), alpha: 0.2, blur: 6 },
      area(-760, GROUND - 16, -40, GROUND + 4, '#dcb47e', '#d3a670'),
    ],
  },
  thing(ellipse(-400, -422, 33), '#fffaf0', { line: 4, lineColor: '#cf9f6a' }),
  soft(ellipse(-400, -422, 24), '#a9def5'),
  stroke('M-426 -422h52M-400 -448v52', 5, '#fffaf0'),
  ...Array.from({ length: 19 }, (_, i) =>
    thing(ellipse(-751 + i * 39, -482 + Math.abs(i - 9) * 12.2, 21, 19), '#fffaf0', { line: 3, lineColor: '#d9a88c', shade: 0.3 }),
  ),
  thing(thick(EAVES, 36), '#f4806c', { lineColor: '#a8483f', shade: 0.3 }),
]);

/**
 * The left wall stands where the shed's right wall ends, and the ridge is halfway between the
 * walls. The beds in numbers.ts are centred on the same 356, so the greenhouse cannot move without
 * them. `BACK` is the y where the rear wall meets the floor.
 */
const [LEFT, RIGHT, RIDGE, BACK] = [-44, 756, 356, -66];
/**
 * The heights -410 and -506 are written again in the white frame below, so a change must be made
 * in both places.
 */
const GLASS = polygon([LEFT, GROUND], [LEFT, -410], [RIDGE, -506], [RIGHT, -410], [RIGHT, GROUND]);
/**
 * The darker stroke is 7 wider and lies underneath, which leaves an edge of 3.5 on both sides of
 * the white bar.
 */
const bar = (d: string, width: number): Shape[] => [stroke(d, width + 7, '#7fb9ad'), stroke(d, width, '#ffffff')];

/** A few leaves around a blossom. */
const sprig = (x: number, y: number, turn: number, petals: string): Shape[] =>
  placed([...[-1, 1].map((side) => soft(leaf([0, 0], [side * 42, side * 14], 13), '#74c67c')), ...flower(0, 0, 17, petals)], {
    x,
    y,
    turn,
  });

/**
 * Painted from back to front: bushes behind the glass, rear wall, floor, pots, sunbeam, then the
 * frame and the blossoms. The floor gets its depth from lines that spread from 104 apart at the
 * back to 150 at the front, and from cross lines whose gaps grow from 60 to 72 to 84. The blossoms
 * drop by 17.3 for each 72 sideways, like the roof, and leave out 0, where the golden ball sits.
 */
export const greenhouse = framed(houses.greenhouse, 1.1, [
  ovalShadow(RIDGE, GROUND, 415, 18, SHADE),
  {
    d: GLASS,
    fade: ['#9fdcf2', '#c8f0e6', '#c2ecb8', '#c2ecb8'],
    line: 0,
    inside: [
      ...[70, 356, 640].map((x, i) => ({ ...bush(x, -110, i % 2 ? 0.7 : 0.9, '#93d69a'), shade: 0.2 })),
      ...[1, 2, 3, 4].map((i) => flat(LEFT + i * 160, -300, 8, 440, '#ffffff')),
      flat(RIDGE, -250, 800, 8, '#ffffff'),
      area(LEFT, BACK - 54, RIGHT, BACK, '#fbd9bd'),
      ...placed(tiles(13, 2, { w: 64, h: 26, joint: 4, round: 5, color: chequered('#f0ab90', '#f7c6ac') }), { x: LEFT, y: BACK - 52 }),
      flat(RIDGE, BACK - 58, 800, 12, '#ffffff'),
      area(LEFT, BACK, RIGHT, GROUND, '#e9bd85', '#f6d7a6', '#f9deb2'),
      ...[-20, 40, 112, 196].map((y) => flat(RIDGE, y, 800, 3, '#dfb27c')),
      ...[-3, -2, -1, 0, 1, 2, 3].map((i) => stroke(`M${RIDGE + i * 104} ${BACK + 2}L${RIDGE + i * 150} ${GROUND}`, 3, '#dfb27c')),
      ...[50, 250, 462, 662].flatMap((x, i) =>
        placed(pottedPlant(i % 2 ? '#ff9f86' : '#7cc4ea', '#6cc06f'), { x, y: BACK - 62, scale: 0.9 }),
      ),
      // A broad sunbeam
      { ...patch(polygon([470, -520], [720, -520], [330, GROUND], [-40, GROUND]), '#fff3b0', 0.32), blur: 12 },
      area(LEFT, GROUND - 10, RIGHT, GROUND + 4, '#e2c79e'),
    ],
  },
  ...bar(`M${LEFT} -410H${RIGHT}`, 12),
  ...bar(`M${LEFT} ${GROUND - 8}V-410L${RIDGE} -506L${RIGHT} -410V${GROUND - 8}`, 18),
  thing(ellipse(RIDGE, -518, 13), '#ffd24a', { line: 4 }),
  ...[-5, -4, -3, -2, -1, 1, 2, 3, 4, 5].flatMap((i) =>
    sprig(RIDGE + i * 72, -506 + Math.abs(i) * 17.3 + (i % 2 ? 6 : -4), Math.sign(i) * 13 - 18, i % 2 ? '#ffa9c6' : '#ffd1df'),
  ),
]);

/** A raised bed. Plants stand on (0, 0). */
export const bed: Shape[] = [
  ovalShadow(4, 68, 376, 13),
  thing(smooth('-346 -44!, 346 -44!, 372 20!, -372 20!'), '#e7b273', { lineColor: '#7a4a2c', shade: 0.2 }),
  {
    d: smooth('-336 -34!, 336 -34!, 358 20!, -358 20!'),
    fade: ['#5f3d2e', '#8d5f48'],
    line: 0,
    inside: Array.from({ length: 26 }, (_, i) => patch(ellipse(-330 + i * 26.5, -22 + ((i * 17) % 34), 5, 2.5), '#a87a5c')),
  },
  thing(box(0, 43, 744, 50, 8), '#e7a863', { lineColor: '#7a4a2c', shade: 0.4, inside: [flat(0, 44, 750, 3, '#c4853f')] }),
  ...[-356, -119, 119, 356].flatMap((x) => [
    thing(box(x, 42, 30, 60, 7), '#f5c98c', { line: 4, lineColor: '#7a4a2c', shade: 0.4 }),
    ...[29, 56].map((y) => patch(ellipse(x, y, 3), '#9a6238')),
  ]),
];
