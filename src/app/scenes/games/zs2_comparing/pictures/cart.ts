import type { Shape } from '#workshop/drawing/paint';
import { box, polygon, smooth } from '#workshop/drawing/path';
import { clip, move } from '#workshop/figures/motion';
import { type Part, type Prop, reveal } from '#workshop/figures/prop';
import { rod } from '#workshop/scenery/setting';
import { roll, wheel } from '#workshop/scenery/vehicle';

const INK = '#3d3a63';
const PAINT = '#3fbfa4';
const WOOD = '#f0b870';

/**
 * Dimensions of the cart's inside: the y of its floor and of its upper edge, and the x of its sides. They match the invisible walls that hold the
 * characters.
 */
const FLOOR = 88;
const RIM = -34;
const [LEFT, RIGHT] = [-156, 184];
const [RIM_LEFT, RIM_RIGHT] = [-180, 208];
const MIDDLE = (LEFT + RIGHT) / 2;

/** Points in the cart to which the characters jump. There is room for three on the floor, and for two on top of them. */
const SEATS = [
  [MIDDLE - 108, 14],
  [MIDDLE, 14],
  [MIDDLE + 108, 14],
  [MIDDLE - 56, -96],
  [MIDDLE + 56, -96],
] as const;

const back: Part[] = [
  {
    name: 'handle',
    at: [-176, 20],
    on: 'cart',
    hidden: true,
    shapes: [...rod('M-176 20L-320 -14L-450 -22', 12, '#d8dde8'), ...rod('M-440 -21L-500 -25', 18, '#ff7a8c')],
  },
  {
    name: 'inside',
    at: [MIDDLE, FLOOR],
    on: 'cart',
    hidden: true,
    shapes: [
      {
        d: polygon([RIM_LEFT, RIM], [RIM_RIGHT, RIM], [RIGHT, FLOOR], [LEFT, FLOOR]),
        fill: '#d99b62',
        line: 7,
        gloss: 0,
        inside: [-20, 20, 58].map((y) => ({ d: `M-260 ${y}H260`, line: 4, lineColor: '#b77a48' })),
      },
      { d: box(MIDDLE, RIM, RIM_RIGHT - RIM_LEFT + 34, 26, 13), fill: PAINT, line: 7, gloss: 0.3, shade: 0.3 },
    ],
  },
];

const front: Part[] = [
  {
    name: 'board',
    at: [MIDDLE, FLOOR],
    on: 'cart',
    hidden: true,
    shapes: [
      ...[
        [RIM_LEFT, LEFT],
        [RIM_RIGHT, RIGHT],
      ].map(
        ([top, foot]): Shape => ({
          d: smooth(`${top! - 11} ${RIM}!, ${top! + 11} ${RIM}!, ${foot! + 13} 96!, ${foot! - 13} 96!`),
          fill: WOOD,
          line: 7,
        }),
      ),
      { d: box(MIDDLE, 96, RIGHT - LEFT + 64, 28, 13), fill: PAINT, line: 7, gloss: 0.3, shade: 0.3 },
    ],
  },
  { ...wheel('wheel_back', [-164, 76], 38, '#ffe08a', INK), hidden: true },
  { ...wheel('wheel_front', [192, 76], 38, '#ffe08a', INK), hidden: true },
];

const bob = move({ 'cart.y': '0 0, 0.12 -4, 0.25 0, 0.38 -4, 0.5 0', 'cart.turn': '0 0, 0.12 0.7, 0.38 -0.7, 0.5 0' });

/** A handcart. The game shows it twice: its back parts behind the characters, and its front parts in front of them. */
export const cart: Prop = {
  name: 'zs2_comparing_cart',
  ink: INK,
  scale: 1,
  parts: [
    { name: 'cart', at: [MIDDLE, FLOOR] },
    ...back,
    ...SEATS.map(([x, y], i): Part => ({ name: `pers_position_${i}`, at: [x, y], on: 'cart' })),
    ...front,
  ],
  clips: {
    wheelbarrow_movement_back: clip(0.5, reveal(back), bob, move({ 'handle.turn': '0 0' })),
    wheelbarrow_movement_front: clip(0.5, reveal(front), bob, roll(0, 0.5, 1, 'wheel_back', 'wheel_front')),
    // The friend has let go of the handle, and has folded it up.
    wheelbarrow_idle_back: clip(0.5, reveal(back), move({ 'handle.turn': '0 62' })),
    wheelbarrow_idle_front: clip(0.5, reveal(front)),
  },
};
