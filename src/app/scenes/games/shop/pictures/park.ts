/*
 * Builds the background as a set of parts, listed from the sky at the back to the unicorns in
 * front. Most parts stay still, but the clouds and unicorns are moved by clips that find them by
 * name. `Shop` loops `clouds`, and `wakePark` plays the unicorns' clips on a tap. The last part
 * has no picture and only marks the seat into which the cat is put.
 */
import { ellipse } from '#workshop/drawing/path';
import { type Clip, clip, hop, move, swing } from '#workshop/figures/motion';
import { placed } from '#workshop/figures/pose';
import type { Part, Prop } from '#workshop/figures/prop';
import { bush, flower, hills, tree } from '#workshop/scenery/land';
import { area, groundShadow, soft } from '#workshop/scenery/plain';
import { tiles } from '#workshop/scenery/room';
import { cloud } from '#workshop/scenery/sky';
import { rockingUnicorn } from './rockingUnicorn.ts';

/**
 * The x of the park's left and right edge. On the right, the park extends beyond the widest screen, because the close-up at the end shows this area.
 */
const [LEFT, RIGHT] = [-1340, 1540];
/**
 * 2880, which is exactly eight paving slabs of 360. If the edges change, the width should stay a
 * multiple of `PAVING`, because a fraction of a slab is dropped and would leave a gap on the
 * right.
 */
const WIDTH = RIGHT - LEFT;

/** Returns a part whose picture is drawn `scale` times smaller and then enlarged by the game. This saves memory for shapes without sharp edges. */
const coarse = (name: string, scale: number, shapes: Part['shapes'] = []): Part => ({
  name,
  at: [0, 0],
  scale,
  shapes: placed(shapes, { scale: 1 / scale }),
});

/**
 * Takes shapes drawn around (0, 0) and moves them to the part's own position. The part therefore
 * turns around that point, which for a unicorn is the ground under its rocker.
 */
const still = (name: string, x: number, y: number, shapes: Part['shapes'] = []): Part => ({
  name,
  at: [x, y],
  shapes: placed(shapes, { x, y }),
});

const PAVING = 360;
/**
 * One slab of 3 by 3 tiles, each 120 wide, which add up to 360. The ground colour and the light
 * edge stick out by 2 on both sides, so that no seam shows between neighbours. Every third tile on
 * a diagonal count is lighter, and as a slab has three columns, the pattern continues into the
 * next one.
 */
const paving = [
  area(-2, 0, PAVING + 2, 200, '#efd3bd'),
  ...tiles(3, 3, { w: 120, h: 62, round: 18, color: (column, row) => ((column + row) % 3 ? '#fbe7d3' : '#fdf0e0') }),
  area(-2, -10, PAVING + 2, 4, '#fff8ec'),
];

/**
 * Large and small clouds alternate every 700. The `clouds` clip moves them all by 1400, which is
 * two places, so at the end each one stands where a cloud of the same size and height began, and
 * the loop restarts without a visible jump. The first cloud, for example, goes from -2500 to
 * -1100, the start of the third.
 */
const CLOUDS = [-2, -1, 0, 1, 2, 3].map((i) => ({ name: `cloud_${i + 2}`, x: i * 700 - 1100, isLarge: i % 2 === 0 }));

/**
 * `jump` holds the spelling used in the clip names, which differs for the second unicorn and must
 * match the animations in `config.ts`. The tap areas there are separate numbers, so a unicorn that
 * is moved here needs its area moved too.
 */
const HORSES = [
  { name: 'Horse1', jump: 'Jump', x: -1088, y: 453, scale: 0.74, mane: '#ff9cc4', saddle: '#6cc5f4' },
  { name: 'Horse2', jump: 'jump', x: -815, y: -48, scale: 0.5, mane: '#b79bf2', saddle: '#ffb347' },
  { name: 'Horse3', jump: 'Jump', x: 1125, y: 303, scale: 0.5, mane: '#7fd6e8', saddle: '#ff8fb0', mirrored: true },
];

/**
 * Returns pairs of clip name and clip for one unicorn. Distances are multiplied by its scale, so
 * that small ones do not jump too far: the big hop is 190 * 0.74 = 140.6 for the first and 95 for
 * the others. The shadow is a separate part and stays on the ground.
 */
const horseClips = ({ name, jump, scale }: (typeof HORSES)[number]): [string, Clip][] => [
  [`${name}_${jump}_big`, clip(1.3, hop(name, name, 0, 1.3, 190 * scale), swing(`${name}.turn`, 0.2, 1.1, 1, 16))],
  [`${name}_${jump}_simple`, clip(0.8, hop(name, name, 0, 0.8, 80 * scale))],
  [`${name}_swing`, clip(2, swing(`${name}.turn`, 0, 2, 3, 18), swing(`${name}.x`, 0, 2, 3, 20 * scale))],
  [`${name}_swing_soft`, clip(2, swing(`${name}.turn`, 0, 2, 2, 9), swing(`${name}.x`, 0, 2, 2, 10 * scale))],
];

/** A park in blossom, centred on the screen, with three rocking unicorns and a seat for the cat. */
export const park: Prop = {
  name: 'shop_bg_anims',
  scale: 1,
  parts: [
    coarse('sky', 12, [area(LEFT, -600, RIGHT, 300, '#8fd8f4', '#d6f3fb', '#fff3d9')]),
    ...CLOUDS.map(({ name, x, isLarge }) => still(name, x, isLarge ? -380 : -450, [cloud(0, 0, isLarge ? 0.9 : 0.55)])),
    coarse('hills', 2, [
      ...placed([hills(WIDTH, 500, 150, 110, 4, '#cdeebf')], { x: LEFT, y: -100 }),
      soft(`M${LEFT} 400V90Q-815 -360 -315 120V400Z`, '#a9e08f', 0.3),
      soft(ellipse(-815, -36, 150, 34), '#fbe7d3', 0.1),
      ...[-985, -920, -695, -625].flatMap((x, i) => flower(x, 20 + (i % 2) * 40, 13, i % 2 ? '#ffffff' : '#ffd9e6')),
      ...placed([hills(WIDTH, 250, 70, 40, 3, '#a9df94')], { x: LEFT, y: 150 }),
    ]),
    ...[-1230, 860, 1330].map((x, i) => still(`tree_${i}`, x, 200, tree(0, 0, 0.9, '#ffcfe0'))),
    ...[-800, 900].map((x, i) =>
      still(`bush_${i}`, x, 340, [bush(0, 0, 0.6, '#8fd184'), ...flower(-30, -44, 12, '#ffffff'), ...flower(40, -30, 12, '#ffd9e6')]),
    ),
    ...Array.from({ length: WIDTH / PAVING }, (_, i) => still(`paving_${i}`, LEFT + i * PAVING, 370, paving)),
    ...HORSES.flatMap(({ name, x, y, scale, mirrored, mane, saddle }): Part[] => [
      still(`${name}_shadow`, x, y, [{ ...groundShadow(0, 0, 220 * scale), d: ellipse(0, -2, 110 * scale, 14 * scale) }]),
      still(name, x, y, placed(rockingUnicorn(mane, saddle), { scale, mirrored })),
    ]),
    { name: 'T_Shop_Cat', at: [-230, 330] },
  ],
  clips: {
    clouds: clip(110, ...CLOUDS.map(({ name }) => move({ [`${name}.x`]: '0 0 line, 110 1400 line' }))),
    ...Object.fromEntries(HORSES.flatMap(horseClips)),
  },
};
