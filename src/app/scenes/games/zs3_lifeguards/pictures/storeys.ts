/**
 * Objects on which the back row of a group of characters stands. They are so high that the front row hides no face. The feet of the front row are at
 * (0, 0).
 */
import type { Shape } from '#workshop/drawing/paint';
import { box, ellipse, join, leaf, polygon, puffs, smooth, sym, thick } from '#workshop/drawing/path';
import { placed } from '#workshop/figures/pose';
import { flower } from '#workshop/scenery/land';
import { strewn } from '#workshop/scenery/plain';
import { patch } from '#workshop/scenery/setting';
import { ROWS, type Storey } from '../measures.ts';
import { BARK, CREAM, foliage, GLASS, line, RED, solid, timber, WOOD } from './parts.ts';
import { FOAM, rock, turf } from './rocks.ts';

/**
 * Height of the back row's feet; it is negative because y grows downwards. Some boxes have a fixed
 * height around half of TOP, and these fit only a certain rise: the top of a crate, at TOP / 2 -
 * 58, meets TOP when the rise is 116. After a change of the rise, check such heights too.
 */
const TOP = -ROWS.rise;
/**
 * Centres from -208 to 208 for five equal things side by side. Crates and barrels are 102 wide,
 * which leaves a gap of 2. Windows and logs multiply the centres by 0.82 to 0.92 to stand closer
 * together.
 */
const FIVE = [-2, -1, 0, 1, 2].map((i) => i * 104);

/**
 * The brace is given to `timber` as an inner shape, while the two crosswise lines are painted on
 * top of the finished box.
 */
const crate = (x: number): Shape[] => [
  timber(box(x, TOP / 2 + 4, 102, 124, 8), '#e9bd82', line(`M${x - 34} ${TOP + 34}L${x + 34} -26`, 16, '#d9a066')),
  line(`M${x - 48} ${TOP + 24}h96M${x - 48} -14h96`, 5, '#b9824d'),
];

/**
 * Drawn around x = 0 and then moved as a whole, because `sym` takes the outline of one half and
 * mirrors it at x = 0.
 */
const barrel = (x: number): Shape[] =>
  placed(
    [
      timber(sym(`0 ${TOP}, 40 ${TOP}!, 51 ${TOP / 2}, 40 4!, 0 4`), WOOD, line(`M-18 ${TOP}v140M18 ${TOP}v140`, 4, '#b9824d')),
      line(`M-46 ${TOP + 30}q46 12 92 0M-46 -26q46 12 92 0`, 11, '#8d9bc4'),
    ],
    { x },
  );

const TWIGS = ['#e8c07c', '#a9733f', '#f3d79b', '#c8924f'];
/**
 * Strews twigs over 460 by 60 units and squeezes them into the shape of the nest, which is deep in
 * the middle and shallow at the sides. The factor for y is 1 at the centre and about 0.37 at x =
 * -230 or 230, so a twig strewn at y = 60 ends up 60 or only 22 deep. Each twig is painted twice,
 * and the wider dark line under the narrow one leaves an outline of 3.5 on both sides.
 */
const twigs = strewn(34, 460, 60).flatMap(({ x, y, size }, i) =>
  placed([line('M-46 0q46 14 92 0', 14, '#7d5236'), line('M-46 0q46 14 92 0', 7, TWIGS[i % 4])], {
    x: x - 230,
    y: TOP + 20 + y * (1 - ((x - 230) / 290) ** 2),
    turn: (size - 0.5) * 40,
  }),
);

/**
 * Grows from (0, 0) to the right, with its tip at (330, 70), so that `frond` can turn and mirror
 * it about its root.
 */
const FROND = smooth('0 0!, 110 -34, 240 -22, 330 70!, 268 40!, 258 68!, 200 28!, 186 58!, 130 22!, 110 48!, 0 26');
/**
 * Returns a pair, one leaf for each side. The turn changes its sign together with the mirroring,
 * so that both leaves droop equally: 11 becomes 11 on the right and -11 on the left. At a scale of
 * 0.86 a leaf reaches about 284 units from the trunk.
 */
const frond = (turn: number, scale: number, fill: string): Shape[] =>
  [1, -1].flatMap((side) => placed([foliage(FROND, fill)], { y: TOP + 22, turn: side * turn, scale, mirrored: side < 0 }));

/**
 * Position and radius of six puffs, with centres from -210 to 210. They are 84 apart and 104 wide,
 * so they overlap without gaps. The upper row, the lower row and the flowers all use this list and
 * stay aligned. The tuple type is needed to spread the entries into `puffs`.
 */
const HEDGE = [-2.5, -1.5, -0.5, 0.5, 1.5, 2.5].map((i): [number, number, number] => [i * 84, 0, 52]);

/**
 * The type demands an entry for each storey, and `island` turns the keys into frame names. All
 * entries are cut out with the same rectangle, so a new object must fit into it. Shapes are listed
 * from back to front, which is why the boards on which the row stands come after the walls below
 * them. Such a board starts slightly above TOP, as in `Bench`, where a height of 24 around TOP + 8
 * puts its upper edge at TOP - 4, so the feet overlap it and do not float.
 */
export const storeys: Record<Storey, Shape[]> = {
  Bench: [
    solid(box(0, TOP / 2 + 8, 500, 130, 34), '#cdbaf8', line(`M-210 ${TOP + 50}H210`, 9, '#b79cf5')),
    solid(box(0, TOP + 8, 520, 24, 12), '#e6dbff'),
  ],
  Wicker: [
    solid(
      box(0, TOP / 2 + 6, 470, 130, 10),
      '#e3b27a',
      line([0, 1, 2, 3].map((i) => `M-240 ${TOP + 34 + 28 * i}h480`).join(''), 5, '#c48f57'),
    ),
    solid(box(0, TOP + 10, 520, 24, 12), '#b9824d'),
  ],
  Crates: FIVE.flatMap(crate),
  Barrels: FIVE.flatMap(barrel),
  Fountain: [
    {
      d: smooth(`-250 ${TOP + 20}!, 250 ${TOP + 20}!, 150 -60, 128 -2, 0 8, -128 -2, -150 -60`),
      fade: ['#e2f8ff', '#a5e3f8'],
      shade: 0,
      line: 4,
      lineColor: '#6cc3e8',
    },
    line(`M-130 ${TOP + 50}q40 30 44 64M130 ${TOP + 50}q-40 30 -44 64M-40 ${TOP + 50}v64M40 ${TOP + 50}v64`, 10, '#ffffff'),
    {
      d: puffs(
        0,
        TOP + 24,
        1,
        [-230, 6, 26],
        [-180, 4, 30],
        [-120, 2, 32],
        [-60, 2, 33],
        [0, 2, 34],
        [60, 2, 33],
        [120, 2, 32],
        [180, 4, 30],
        [230, 6, 26],
      ),
      fill: FOAM,
      line: 4,
      lineColor: '#6cc3e8',
      shade: 0.2,
    },
  ],
  Hut: [
    timber(box(0, -34, 420, 80, 6), '#f0c98e', line([-150, -100, -50, 0, 50, 100, 150].map((x) => `M${x} -80V10`).join(''), 5, WOOD)),
    timber(
      join(
        polygon([-250, TOP], [250, TOP], [290, -62], [-290, -62]),
        ...[-5, -4, -3, -2, -1, 0, 1, 2, 3, 4, 5].map((i) => ellipse(i * 52, -62, 29, 15)),
      ),
      '#ffdf8a',
      line([-4, -3, -2, -1, 0, 1, 2, 3, 4].map((i) => `M${i * 50} ${TOP + 26}l${i * 3} 34`).join(''), 5, '#e3b552'),
    ),
    timber(box(0, TOP + 8, 516, 20, 10), '#e0a95e'),
  ],
  Tower: [
    solid(sym(`0 ${TOP}, 236 ${TOP}!, 256 10!, 0 10`), '#ffe07a', ...FIVE.map((x) => patch(ellipse(x * 0.9, -58, 22), GLASS))),
    solid(box(0, TOP + 10, 510, 24, 12), RED),
  ],
  Crown: [
    timber(thick(`M0 -10V${TOP + 30}`, 56), '#e2ae72', line('M-30 -30q30 12 60 0M-30 -66q30 12 60 0', 5, '#b98552')),
    foliage(puffs(0, 0, 1, [-32, 2, 17], [0, -2, 22], [32, 2, 17]), '#9be287'),
    ...frond(11, 0.72, '#55b56c'),
    ...frond(2, 0.86, '#7fd07a'),
    foliage(
      puffs(0, TOP + 26, 1, [-186, 4, 30], [-136, 2, 37], [-68, 0, 40], [0, 0, 40], [68, 0, 40], [136, 2, 37], [186, 4, 30]),
      '#9be287',
    ),
  ],
  Gallery: [
    line([-230, -115, 115, 230].map((x) => `M${x} ${TOP}V4`).join(''), 16, '#4b2a3f'),
    line([-230, -115, 115, 230].map((x) => `M${x} ${TOP}V4`).join(''), 7, '#b79bc9'),
    solid(sym(`0 ${TOP}, 262 ${TOP}!, 262 ${TOP + 24}!, 130 ${TOP + 40}!, 0 ${TOP + 40}`), '#8a6a9c'),
  ],
  Nest: [
    line('M-190 10L-150 -80M190 10L150 -80M-70 10L-40 -80M70 10L40 -80', 24, '#7d5236'),
    line('M-190 10L-150 -80M190 10L150 -80M-70 10L-40 -80M70 10L40 -80', 13, BARK),
    timber(sym(`0 ${TOP}, 180 ${TOP}, 262 ${TOP - 4}!, 210 ${TOP + 50}, 100 ${TOP + 74}, 0 ${TOP + 78}`), BARK),
    ...twigs,
  ],
  Branch: [
    timber(
      join(
        thick(`M0 -18V${TOP + 30}`, 46),
        thick(`M-256 ${TOP + 16}Q-120 ${TOP + 20} 0 ${TOP + 18}T256 ${TOP + 16}`, 32),
        thick('M0 -30Q70 -60 110 -100', 24),
      ),
      BARK,
      line(`M-8 0v-70M-200 ${TOP + 18}h70M60 ${TOP + 20}h90`, 5, '#96643f'),
    ),
    ...[-1, 1].flatMap((side) =>
      placed([foliage(puffs(250, TOP + 26, 1, [-20, 4, 26], [14, -4, 30], [36, 12, 22]), '#8fd67c')], { mirrored: side < 0 }),
    ),
  ],
  Ropes: [
    line(
      `M-312 ${TOP + 20}L-270 ${TOP + 14}M312 ${TOP + 20}L270 ${TOP + 14}${[-260, -130, 0, 130, 260].map((x) => `M${x} ${TOP}V10`).join('')}`,
      7,
      '#c99a62',
    ),
    ...Array.from({ length: 10 }, (_, i) => timber(box(54 * (i - 4.5), TOP + 13, 52, 28, 9), i % 2 ? '#f0c98e' : '#e5b574')),
  ],
  Ledge: [
    ...rock(`-272 ${TOP + 20}, -240 ${TOP}!, 240 ${TOP}!, 272 ${TOP + 20}, 262 -70, 276 -8!, 0 0, -276 -8!, -258 -60`),
    // Without the flowers, which would look out from behind the heads of the front row
    turf(-250, 250, TOP)[0]!,
  ],
  Cabin: [
    solid(box(0, -50, 460, 120, 14), CREAM, line('M-240 -2H240', 20, '#4a9be0')),
    ...FIVE.map((x) => solid(box(x * 0.82, -66, 54, 44, 12), GLASS)),
    solid(box(0, TOP + 13, 516, 28, 13), RED),
  ],
  Hedge: [
    foliage(join(puffs(0, TOP + 46, 1, ...HEDGE), puffs(0, -34, 1, ...HEDGE)), '#74cb7c'),
    ...HEDGE.flatMap(([x], i) => flower(x, TOP + 34 + (i % 2) * 20, 13, i % 2 ? '#ffffff' : '#ffc2dc')),
  ],
  Logs: [
    ...FIVE.map((x) =>
      timber(ellipse(x * 0.92, -38, 46), '#f6d9a6', line(`${ellipse(x * 0.92, -38, 28)}${ellipse(x * 0.92, -38, 12)}`, 4, WOOD)),
    ),
    timber(box(0, TOP + 26, 500, 52, 24), '#b9824d', line(`M-180 ${TOP + 18}h110m40 18h130m-30 -20h70`, 5, '#96643f')),
    timber(ellipse(240, TOP + 26, 17, 26), '#f6d9a6'),
    foliage(leaf([-214, TOP + 20], [-296, TOP + 4], 13), '#86d97c'),
  ],
};
