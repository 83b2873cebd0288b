/** Animated things on the island and above it. */

import type { Shape } from '#workshop/drawing/paint';
import { box, ellipse, leaf, polygon, puffs, smooth, sym, thick } from '#workshop/drawing/path';
import { clip, hop, move, swing } from '#workshop/figures/motion';
import { placed } from '#workshop/figures/pose';
import type { Part, Prop } from '#workshop/figures/prop';
import { flower } from '#workshop/scenery/land';
import { groundShadow, soft, strewn } from '#workshop/scenery/plain';
import { eye, patch } from '#workshop/scenery/setting';
import type { Carrier } from '../measures.ts';
import { BARK, CREAM, figure, floating, foliage, GLASS, INK, line, onBody, perch, RED, solid, timber, WOOD, YELLOW } from './parts.ts';

/**
 * Shapes keep the coordinates of the whole figure; `at` sets just the point about which the part
 * turns and scales.
 */
const body = (shapes: Shape[], at: Part['at'] = [0, 0]): Part => ({ name: 'body', at, shapes });

/**
 * Grows from the stem at x = 0 to the right, so that `pair` can turn and mirror it about the
 * crown.
 */
const FROND = smooth('0 0!, 110 -34, 240 -22, 340 64!, 274 38!, 268 66!, 206 26!, 192 58!, 132 20!, 112 48!, 0 26');

/** Returns a palm tree. Its origin is at the crown, on which a group of characters stands. The foot of the trunk is at (`bend`, `foot`). */
export function palm(carrier: Carrier, foot: number, bend: number, animation?: string): Prop {
  // The rings are 240 wide, far more than the trunk's 62, so that they cross it wherever it bends.
  // Their number is fixed: they lie from y = 110 to y = 650, whatever `foot` is.
  const rings = Array.from({ length: 10 }, (_, i) => line(`M-120 ${110 + 60 * i}q120 40 240 0`, 5, '#b98552'));
  const frond = (fill: string): Shape[] => [foliage(FROND, fill), line('M10 8Q190 -36 310 38', 4, '#4f9a58')];
  // The turn changes its sign together with the mirroring, so both sides droop equally: 50 gives
  // one frond at 50 and its mirror image at -50.
  const pair = (turn: number, scale: number, fill: string) =>
    [1, -1].flatMap((side) => placed(frond(fill), { y: 26, turn: side * turn, scale, mirrored: side < 0 }));
  // The trunk has its pivot at the foot, so that swaying moves the crown and leaves the foot in
  // place. The shadow is a part of its own and does not sway. Fronds go from dark to light, with
  // the lightest pair in front.
  const parts = [
    { name: 'shadow', at: [0, 0] as const, shapes: [groundShadow(bend, foot, 190)] },
    body([timber(thick(`M0 50Q${-bend} ${foot / 2} ${bend} ${foot - 26}`, 62), '#e2ae72', ...rings)], [bend, foot]),
    onBody(
      'crown',
      [0, 0],
      [
        ...pair(50, 0.75, '#55b56c'),
        ...pair(24, 0.9, '#66c472'),
        ...[-32, 32].map((x) => timber(ellipse(x, 96, 32), '#a87448')),
        ...pair(-2, 1, '#86d97c'),
        foliage(puffs(0, 26, 1, [-60, 0, 32], [0, 6, 40], [60, 0, 32]), '#9be287'),
      ],
    ),
    perch(6),
  ];
  // Without a name for the animation, the palm has none and stands still.
  return figure(carrier, parts, animation ? { [animation]: clip(1, swing('body.turn', 0, 1, 1, 1.6)) } : {});
}

/**
 * The bands cover y from 90 to 210 and from 340 to 460. At 400, they are wider than the tower,
 * which measures 292 at its foot.
 */
const stripes = [150, 400].map((y) => patch(box(0, y, 400, 120, 0), RED));
/** A ray of light from the lighthouse. It consists of cones of different lengths, so that it fades out. */
const beam = (side: number): Shape[] =>
  [200, 250, 300, 350].map((reach) => ({
    ...patch(
      smooth(`0 -290!, ${side * reach} ${-290 - reach * 0.17}!, ${side * (reach + 22)} -290, ${side * reach} ${-290 + reach * 0.17}!`),
      '#fff6b8',
    ),
    alpha: 0.2,
    blur: 8,
  }));

/**
 * Beam and vane have their pivots on the axis of the tower, so changing their width keeps them
 * centred on it. The vane goes from 1 to -1 and back, which flips it to the other side of its
 * pole. The two animations have different lengths, 2 s and 1.2 s, and are therefore separate
 * clips.
 */
export const lighthouse = figure(
  'lighthouse',
  [
    { name: 'beam', at: [0, -290], shapes: [...beam(-1), ...beam(1)] },
    body([
      groundShadow(0, 596, 360),
      solid(polygon([-92, -230], [92, -230], [146, 596], [-146, 596]), CREAM, ...stripes),
      solid(box(0, 540, 84, 112, 30), '#8a6a9c'),
      solid(ellipse(0, 274, 30), GLASS),
      solid(box(0, -286, 140, 110, 14), '#fff3a8', patch(ellipse(0, -286, 32), '#ffc93d')),
      solid(box(0, -228, 220, 26, 12), '#8a6a9c'),
      line('M0 -400V-470', 7),
      solid(sym('0 -420!, 106 -338!, 0 -338'), RED),
      solid(sym('0 0, 226 0!, 226 30!, 110 76!, 0 76'), '#8a6a9c'),
    ]),
    { name: 'vane', at: [0, -456], shapes: [solid(polygon([0, -480], [76, -458], [0, -436]), YELLOW)] },
    perch(4),
  ],
  { Fluger: clip(2, move({ 'vane.wide': '0 1, 1 -1, 2 1' })), Mayak: clip(1.2, move({ 'beam.wide': '0 1, 0.6 0.1, 1.2 1' })) },
);

/**
 * The lamps follow the curve of the hull: the middle one is at y = 104, and the outer ones, at x =
 * 220, are about 16 higher. The light is listed first, so the hull covers its upper edge.
 */
export const ufo = figure(
  'ufo',
  [
    onBody('light', [0, 130], [{ d: polygon([-60, 130], [60, 130], [100, 260], [-100, 260]), fade: ['#fff6b8c0', '#fff6b800'], line: 0 }]),
    body([
      { d: sym('0 -220, 170 -176, 246 -50, 250 60!, 0 60'), fill: '#e2f6ff', line: 5, alpha: 0.8, shade: 0.2, shine: 0.7 },
      solid(ellipse(0, 126, 130, 42), '#8d9bc4'),
      solid(sym('0 46, 240 46, 330 86, 250 128, 0 146'), '#b79cf5'),
      ...[-220, -110, 0, 110, 220].map((x) => solid(ellipse(x, 104 - Math.abs(x) / 14, 15), YELLOW)),
    ]),
    perch(54),
  ],
  { Tarelka: floating(1.6, swing('light.wide', 0, 1.6, 2, 1.2, 0.8, 1)) },
);

/**
 * Wider than the basket, which measures 440 at its top, so the line reaches both sides at any
 * height.
 */
const weave = (y: number) => line(`M-260 ${y}h520`, 5, '#b9824d');

/**
 * The ropes come first, so that the envelope covers their upper ends and the basket their lower
 * ones. The perch at 334 lies within the rim, which spans 329 to 355.
 */
export const balloon = figure(
  'balloon',
  [
    body([
      line('M-214 340L-190 -10M214 340L190 -10', 6, '#96643f'),
      solid(sym('0 -240, 196 -204, 290 -92, 232 16, 90 76!, 0 76'), RED, {
        ...patch(ellipse(0, -84, 186, 190), CREAM),
        inside: [patch(ellipse(0, -84, 68, 190), '#5fc4f0')],
      }),
      solid(box(0, 88, 180, 34, 12), YELLOW),
      solid(sym('0 340, 220 340!, 190 430!, 0 434'), WOOD, weave(378), weave(406)),
      solid(box(0, 342, 464, 26, 13), '#b9824d'),
    ]),
    perch(334),
  ],
  { VozdShar: floating(2) },
);

const TWIG_COLORS = ['#e8c07c', '#a9733f', '#f3d79b', '#c8924f'];
/** Twigs that lie criss-cross along the bowl of the nest and stick out of it. */
const twigs = strewn(46, 500, 100).flatMap(({ x, y, size }, i) => {
  // Runs from -1 at the left end of the bowl to 1 at the right, with 0 in the middle.
  const across = (x - 250) / 250;
  // The dark stroke under the light one leaves an edge of 3.5 on either side, which separates
  // twigs that cross.
  const twig = [line('M-52 0q52 16 104 0', 15, '#7d5236'), line('M-52 0q52 16 104 0', 8, TWIG_COLORS[i % 4])];
  // The spread in height shrinks towards the ends, which gives the bowl its shape: for y = 100, a
  // twig lies at 88 in the middle but at 25 at either end. The turn tilts twigs at the ends along
  // the rising rim.
  return placed(twig, { x: x - 250, y: 18 + y * 0.7 * (1 - across * across * 0.9), turn: (size - 0.5) * 36 - across * 16 });
});

/**
 * The perch stands between body and rim in the list, so the rim covers the feet of the characters.
 * The figure has no animation of its own, because `BackgroundController` rocks the whole nest.
 */
export const nest = figure('nest', [
  body(
    [
      timber(ellipse(0, -4, 270, 40), '#96643f', line('M-230 -14q100 -30 200 -12M-60 -28q120 -10 250 14', 7, '#d9a868')),
      line('M-260 0l-44 -50m18 20l-30 2M262 0l40 -56', 8, '#7d5236'),
      foliage(leaf([298, -50], [330, -110], 15), '#86d97c'),
    ],
    [0, 90],
  ),
  perch(0),
  onBody('rim', [0, 0], [timber(sym('0 14, 170 10, 274 -4!, 236 60, 130 96, 0 106'), BARK), ...twigs]),
]);

/**
 * Also rocked by `BackgroundController`. The perch is 6 below the upper edge at -32, so the
 * characters stand on the wood and not on its outline.
 */
export const log = figure('log', [
  body([
    solid(box(0, 4, 490, 72, 32), '#b9824d', line('M-190 -8h120m50 26h150m-40 -30h80', 6, '#96643f')),
    solid(ellipse(226, 4, 24, 36), '#f6d9a6', line(ellipse(226, 4, 10, 17), 4, WOOD)),
  ]),
  perch(-26),
]);

/**
 * The remainder of a negative odd number is -1, which still counts as true, so odd places on both
 * sides get 46. The puffs are 76 apart with a radius of 50, so neighbours overlap.
 */
const HEDGE = [-3, -2, -1, 0, 1, 2, 3].map((i): [number, number, number] => [i * 76, i % 2 ? 46 : 42, 50]);

/**
 * Two rows of the same puffs, the lighter one 48 higher and in front. Flowers use the index from 0
 * to 6, so their height and colour alternate along the hedge.
 */
export const bush = figure('bush', [
  body([
    groundShadow(0, 112, 560, '#3f7f3a'),
    foliage(puffs(0, 40, 0.9, ...HEDGE), '#5fbd7c'),
    foliage(puffs(0, -8, 1, ...HEDGE), '#86d97c'),
    ...HEDGE.flatMap(([x, y], i) => flower(x, y + (i % 2) * 16 - 8, 15, i % 2 ? '#ffffff' : '#ffc2dc')),
  ]),
  perch(2),
]);

/**
 * The pivot is at the hip, so the leg swings from there. Its top reaches up to -58, behind the
 * body, which hides the joint.
 */
const leg = (name: string, x: number): Part => onBody(name, [x, -50], [solid(box(x, -28, 22, 60, 10), '#b7a6bd')]);
/**
 * Shared by both jumps. It lifts the body and the legs on it, while the shadow stays on the
 * ground.
 */
const sheepsJump = clip(0.5, hop('body', 'body', 0, 0.5, 110));

/** A sheep that faces right. */
export const sheep: Prop = {
  ...figure(
    'sheep',
    [
      { name: 'shadow', at: [0, 0], shapes: [groundShadow(0, 0, 190)] },
      leg('hind', -44),
      leg('fore', 40),
      body([
        solid(puffs(0, -92, 1, [-92, -14, 20], [-52, -16, 42], [0, -30, 42], [46, -12, 42], [-36, 18, 38], [24, 20, 38]), '#ffffff'),
        solid(ellipse(92, -116, 42, 38), '#f7d2b8'),
        solid(leaf([66, -126], [30, -104], 12), '#f7d2b8'),
        solid(puffs(84, -150, 1, [-18, 2, 17], [4, -4, 19], [24, 4, 14]), '#ffffff'),
        ...eye(100, -120, 10),
        line('M102 -98q12 6 22 -4', 4),
      ]),
    ],
    {
      Sheep_Hod: clip(0.5, swing('hind.turn', 0, 0.5, 1, 24), swing('fore.turn', 0, 0.5, 1, -24), swing('body.y', 0, 0.5, 2, -4, 0)),
      Sheep_Raz1: sheepsJump,
      Sheep_Raz2: clip(0.5, sheepsJump, swing('body.turn', 0, 0.5, 1, -14)),
    },
  ),
  ink: '#9a8aa8',
  scale: 0.5,
};

const ANTS = [0, 1, 2, 3, 4];
/**
 * Length of the loop in seconds. The last ant starts at 4 s and needs 5.6 s, so it is gone at 9.6
 * s; a shorter loop would cut it off.
 */
const LAP = 10;

/** Moves an ant from the grass into the door of the anthill. The ants start one second apart. */
function march(i: number) {
  const [at, name] = [(i * LAP) / 10, `MURAH_${i + 1}`];
  // The ant has no size until its start, and the extra 0.01 keeps the second key apart from the
  // one at 0 for the first ant. It shrinks during the last 0.4 s, when it is about 21 from the
  // middle of the door and thus already within its half width of 28.
  const size = `0 0, ${at + 0.01} 0, ${at + 0.3} 1, ${at + 5.2} 1, ${at + 5.6} 0`;
  return move({ [`${name}.x`]: `0 -300, ${at + 0.01} -300 line, ${at + 5.6} 0`, [`${name}.wide`]: size, [`${name}.high`]: size });
}

/**
 * The `MURAH_` parts have no shapes. They are slots into which `BackgroundController` puts the
 * ants, so their names and number must match its loop from 1 to 5. The hill has its pivot at its
 * foot, so that it swells upwards and does not leave the ground.
 */
export const anthill = figure(
  'anthill',
  [
    body(
      [
        groundShadow(0, 60, 280),
        {
          ...soft(sym('0 -90, 60 -50, 120 60!, 0 66'), '#c99a68', 0.6),
          inside: [line('M-50 -20l26 -14M30 -40l20 20M56 20l26 8M-84 30l22 -6', 5, '#a87a4c')],
        },
        patch(sym('0 6, 24 20, 28 64!, 0 64'), '#6b4a3c'),
      ],
      [0, 60],
    ),
    ...ANTS.map((i): Part => ({ name: `MURAH_${i + 1}`, at: [0, 66] })),
  ],
  { Murahi: clip(LAP, ...ANTS.map(march)), Muraveynik: clip(3, swing('body.high', 0, 3, 1, 1.03, 0.98, 1)) },
);

/**
 * Looks to the right, the direction in which `march` moves it. The legs are scaled in width about
 * the middle of the body, which makes them spread and close.
 */
export const ant = figure(
  'ant',
  [
    onBody('legs', [0, -16], [line('M-4 -16L-18 0M0 -16V0M4 -16L18 0', 3, INK)]),
    body([
      line('M22 -32l2 -14M26 -32l12 -10', 3, INK),
      ...[ellipse(-19, -20, 14, 11), ellipse(0, -18, 8), ellipse(19, -25, 12)].map((d) => soft(d, '#a8483c')),
      patch(ellipse(23, -27, 4), '#ffffff'),
    ]),
  ],
  { Murah: clip(0.3, swing('legs.wide', 0, 0.3, 1, 0.4, 1.2, 1)) },
);

/**
 * The x of each glint; neighbours in the list lie far apart, so the fall does not seem to run in
 * one sweep. The index lowers the path by 14 each time: glint 3 runs from 42 to 132. The width is
 * 0 at both ends of the loop, which hides the jump back to the top.
 */
const GLINTS = [-80, 50, -20, 80, -60];

/** Glints that run down the waterfall. */
export const glare = figure(
  'glare',
  GLINTS.map((x, i) => ({
    name: `glint_${i}`,
    at: [x, 40],
    shapes: placed([{ ...line('M0 -26V26', 12, '#ffffff'), alpha: 0.8 }], { x, y: 40 }),
  })),
  {
    Blik: clip(
      0.14,
      ...GLINTS.map((_, i) =>
        move({ [`glint_${i}.y`]: `0 ${i * 14} line, 0.14 ${i * 14 + 90}`, [`glint_${i}.wide`]: '0 0, 0.07 1, 0.14 0' }),
      ),
    ),
  },
);
