/*
 * Draws the reindeer that brings the sack, and her sister that pulls the sleigh, from the same
 * fur, hooves, scarf and head. The sack has x = 0 and the reindeer stands beside it, so the sack
 * is at the origin of the prop, as it is on the sleigh. Both hang on `robot`, which the clips move
 * in and out, but the sack has its own part `load` so that it can be lifted alone. The shadows are
 * not attached to `robot`: they stay on the ground and change only their width. `robot_close_bag`
 * ends with the sack at `LIFT`, where the sleigh takes it over.
 */
import type { Shape } from '#workshop/drawing/paint';
import { box, ellipse, leaf, smooth, thick } from '#workshop/drawing/path';
import { bothSides } from '#workshop/figures/arranged';
import { clip, move, swing } from '#workshop/figures/motion';
import { placed } from '#workshop/figures/pose';
import type { Part, Prop } from '#workshop/figures/prop';
import { ovalShadow } from '#workshop/scenery/plain';
import { eye, patch, stroke } from '#workshop/scenery/setting';
import { bag } from '../../aquariumBase/pictures/bag.ts';
import { blink, handedOver, tiesBag } from '../../aquariumBase/pictures/robot.ts';
import { sack } from './sack.ts';

const INK = '#4b2a3f';
const FUR = { fill: '#d9955a', line: 7, shade: 0.55 };
const HOOF = { fill: '#7a5048', line: 7, shade: 0.4 };
const CREAM = '#ffe9c8';

/** Distance between the reindeer and the sack. */
const BESIDE = 296;
/** Height to which the reindeer lifts the sack to put it on the sleigh. */
export const LIFT = 112;
/** The y at which the reindeer is hidden above the screen. */
const AWAY = -540;

/**
 * Makes a part from shapes that are drawn around x = 0, and moves the shapes and the joint to the
 * reindeer's place together. The joint of the scarf, for example, goes from (0, -190) to (296,
 * -190). Moving only one of them would make the part turn about a point beside it.
 */
const part = (name: string, [x, y]: Part['at'], on: string, shapes: Shape[]): Part => ({
  name,
  at: [BESIDE + x, y],
  on,
  shapes: placed(shapes, { x: BESIDE }),
});

/**
 * Drawn around x = 0 because `bothSides` takes one leg and adds its mirror image. The hooves are
 * 28 high with their centre at y = -14, so they end at y = 0, the ground.
 */
const body: Shape[] = [
  ...bothSides([
    { d: box(32, -44, 42, 76, 18), ...FUR },
    { d: box(34, -14, 52, 28, 12), ...HOOF },
  ]),
  { d: ellipse(0, -124, 68, 80), ...FUR, inside: [patch(ellipse(0, -108, 42, 52), CREAM)] },
];

/**
 * A function, because the sister wears the same scarf in pink.
 */
const scarf = (fill = '#4fbf6a'): Shape[] => [
  { d: box(0, -190, 124, 34, 17), fill, line: 6, shade: 0.5 },
  { d: ellipse(0, -164, 18), fill: '#ffcf4a', line: 5, shine: 1 },
  stroke('M-9 -162H9M0 -162V-151', 4, '#a8703c'),
];

/**
 * Has no eyes, because the reindeer's eyes are a separate part that can be swapped for the shut
 * ones when she blinks. The sister never blinks, so hers are simply drawn on top. The antlers come
 * before the face, which covers their lower ends.
 */
const head: Shape[] = [
  ...bothSides([
    { d: thick('M34 -330Q44 -388 92 -412M47 -372L36 -414M62 -390Q92 -378 112 -384', 18), fill: '#ffe3b0', line: 6, shade: 0.4 },
    { d: leaf([62, -306], [134, -336], 24), ...FUR, inside: [patch(leaf([74, -311], [120, -0.23], 11), '#ffb9b0')] },
  ]),
  { d: smooth('0 -350, 58 -336, 84 -290, 90 -244, 62 -204, 0 -194, -62 -204, -90 -244, -84 -290, -58 -336'), ...FUR },
  { d: ellipse(0, -232, 54, 34), fill: CREAM, line: 0, shade: 0.2 },
  ...bothSides([patch(ellipse(68, -252, 14, 10), '#ff8f8f', 0.7)]),
  { d: 'M-22 -226Q0 -220 22 -226Q16 -204 0 -204Q-16 -204 -22 -226Z', fill: '#b8384f', line: 4, shade: 0 },
  { d: ellipse(0, -252, 24, 20), fill: '#f2403d', line: 5, shine: 1 },
];

/**
 * `x` and `y` are the centre of the hoof and must lie near the end of the path `d`. The path has
 * to start at the `at` of its part, such as (46, -162), so that the shoulder stays in place when
 * the leg turns.
 */
const foreleg = (d: string, x: number, y: number): Shape[] => [
  { d: thick(d, 34), ...FUR },
  { d: ellipse(x, y, 21), ...HOOF },
];

/**
 * These already include `BESIDE`, giving 261 and 331, because the part `eyes` is not made with
 * `part` and nothing moves its shapes afterwards.
 */
const EYES = [BESIDE - 35, BESIDE + 35];

/**
 * Draws a leg of the sister from the hip at `from` to the foot at `to`. The difference makes it
 * slant as in a run: `leg(54, 34)` leans 20 to the left on its way down. Legs listed before the
 * belly are partly covered by it and look farther away.
 */
const leg = (from: number, to: number): Shape[] => [
  { d: thick(`M${from} -96L${to} -20`, 36), ...FUR },
  { d: box(to - 4, -14, 48, 28, 12), ...HOOF },
];

/** The reindeer's sister, who runs to the left and pulls the sleigh. Her forelegs stand on (0, 0). */
export const sister: Shape[] = [
  { d: leaf([188, -140], [246, -178], 18), ...FUR },
  ...leg(54, 34),
  ...leg(146, 134),
  { d: ellipse(96, -122, 116, 62), ...FUR, inside: [patch(ellipse(90, -58, 90, 26), CREAM), patch(box(74, -120, 30, 140), '#f2504d')] },
  ...leg(10, -14),
  ...leg(180, 190),
  ...placed([...scarf('#ff7fb0'), ...head, ...[-35, 35].flatMap((x) => eye(x, -292, 20, -3))], { x: -8, y: 24 }),
];

/** A reindeer that jumps down from the sky with a sack. Both stand on y = 0. */
export const reindeer: Prop = {
  name: 'aquarium_robot',
  ink: INK,
  scale: 1,
  parts: [
    {
      name: 'shadow',
      at: [BESIDE, 0],
      shapes: [ovalShadow(BESIDE, -2, 90, 13, '#4f6fb4')],
    },
    { name: 'sack_shadow', at: [-120, 0], shapes: [ovalShadow(-120, -2, 320, 13, '#4f6fb4')] },
    { name: 'robot', at: [BESIDE, 0] },
    { name: 'load', at: [0, 0], on: 'robot' },
    ...bag('robot', 0, 0, 'load', sack),
    part('PLECHO_2', [-46, -162], 'KREPEZH', foreleg('M-46 -162Q-100 -156 -132 -196', -136, -202)),
    part('PLECHO', [46, -162], 'KREPEZH', foreleg('M46 -162Q88 -150 102 -116', 104, -110)),
    part('KREPEZH', [0, 0], 'robot', body),
    part('scarf', [0, -190], 'KREPEZH', scarf()),
    part('PLANKA_PERED', [0, -200], 'KREPEZH', head),
    {
      name: 'eyes',
      at: [BESIDE, -290],
      on: 'PLANKA_PERED',
      shapes: EYES.flatMap((x) => eye(x, -292, 20, -3)),
      more: { shut: EYES.map((x) => stroke(`M${x - 17} -286q17 -20 34 0`, 6, INK)) },
    },
    { name: 'FLY_FIRST_POSITION', at: [0, -300] },
  ],
  clips: {
    robot_show: clip(
      1,
      move({
        'robot.y': `0 ${AWAY}, 0.55 0 fall, 0.75 -26, 0.95 0`,
        'shadow.wide': '0 0, 0.55 1',
        'sack_shadow.wide': '0 0, 0.55 1',
        'PLECHO.turn': '0 -80, 0.6 -80, 1 0',
      }),
    ),
    robot_idle: clip(6, swing('PLANKA_PERED.turn', 0.5, 5, 2, 6), swing('PLECHO.turn', 0, 2, 3, -70, 0), blink(1, 2.6, 2.9, 5)),
    robot_action: clip(0.9, swing('PLANKA_PERED.turn', 0, 0.9, 2, 9), swing('PLECHO.turn', 0, 0.9, 2, -80, 0), blink(0.1, 0.4)),
    robot_add_pers: clip(
      1.4,
      move({ 'load.high': '0 1, 0.1 0.93, 0.25 1.03, 0.4 1', 'PLECHO.turn': '0 0, 0.25 -80, 0.8 -70, 1.2 0' }),
      swing('PLANKA_PERED.turn', 0, 1.4, 2, 5),
      blink(0.05),
    ),
    robot_close_bag: clip(
      1.3,
      move({ 'load.y': `0 0, 0.35 0, 0.9 ${-LIFT - 30}, 1.2 ${-LIFT}, 1.3 ${-LIFT}`, 'PLECHO_2.turn': '0 0, 0.35 0, 0.9 14, 1.3 10' }),
      move({ 'sack_shadow.wide': '0 1, 0.35 1, 0.9 0, 1.3 0' }),
      tiesBag(0.25),
    ),
    robot_hide: clip(
      1,
      move({ 'robot.y': `0 0, 0.25 0 rise, 1 ${AWAY}`, 'shadow.wide': '0 1, 0.25 1, 0.8 0, 1 0', 'PLECHO.turn': '0 0, 0.3 -80, 1 -80' }),
      { show: { sack_shadow: [[0, null]] } },
      handedOver,
    ),
  },
};
