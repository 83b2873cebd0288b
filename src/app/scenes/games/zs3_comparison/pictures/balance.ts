import type { Shape } from '#workshop/drawing/paint';
import { box, ellipse, join, sym } from '#workshop/drawing/path';
import { type Clip, clip, type Key, move, show } from '#workshop/figures/motion';
import { placed, shadowOf } from '#workshop/figures/pose';
import type { Part, Prop } from '#workshop/figures/prop';
import { along } from '#workshop/scenery/cookies';
import { flat, groundShadow } from '#workshop/scenery/plain';
import { patch, rod, stroke } from '#workshop/scenery/setting';
import { FLOORS, GROUND, PANS, WEIGHT } from '../measures.ts';

export const INK = '#4b2a3f';
export const RED = '#ff6b5e';
export const GOLD = '#ffcf4d';
export const BLUE = '#45a5ee';
const VIOLET = '#a584ea';
const ROPE_COLOR = '#f0c285';

/** Distance of the ropes from the mast. It leaves room for a cabin on either side. */
const R = 222;
/** The y of the beam with the three boards, and the distance at which the rope runs above it. */
const BEAM = 84;
const OVER = 40;
/** Distance from the ring on a cabin's roof to the cabin's floor. */
const HEIGHT = 250;
const RING = FLOORS[1] - HEIGHT;
const ROPE = RING - BEAM;
/** The y of the ledge that holds the characters' cabin on the middle floor. */
const LEDGE = FLOORS[1] + 36;

const ROOF = sym('0 -2, 96 2, 176 14, 206 32!, 0 32');
const WALL = box(0, HEIGHT / 2 + 16, 388, HEIGHT - 28, 6);
const FLOOR = sym(`0 ${HEIGHT - 2}, 206 ${HEIGHT - 2}!, 196 ${HEIGHT + 24}, 160 ${HEIGHT + 36}!, 0 ${HEIGHT + 36}`);

/** Returns a cabin with a striped roof. The origin is the top of the roof, where the rope is attached. */
export const cabin = (color: string, wall: string): Shape[] => [
  {
    d: WALL,
    fill: wall,
    line: 0,
    shade: 0.1,
    gloss: 0,
  },
  ...[-194, 194].map((x): Shape => ({ d: box(x, HEIGHT / 2 + 16, 14, HEIGHT - 28, 4), fill: color, line: 5, shade: 0.3 })),
  {
    d: ROOF,
    fill: color,
    line: 6,
    shade: 0.4,
    inside: [-160, -80, 0, 80, 160].map((x) => patch(`M${x * 0.7 - 14} -8h28L${x + 22} 40h-44Z`, '#ffffff')),
  },
  { d: ellipse(0, -2, 14), fill: GOLD, line: 6 },
  {
    d: FLOOR,
    fill: color,
    line: 6,
    shine: 0.5,
    inside: [-150, -100, -50, 0, 50, 100, 150].map((x) => patch(ellipse(x, HEIGHT + 17, 8), '#fff3b8')),
  },
];

const BLUE_CABIN = cabin(BLUE, '#eaf6ff');
const RED_CABIN = cabin(RED, '#fff3dc');

/** Returns the dashes of a dashed line along a path. Each dash and each gap is `length` long. */
const dashed = (d: string, length: number): string =>
  along(d, length)
    .map(([x, y], i) => `${i % 2 ? 'L' : 'M'}${x} ${y}`)
    .join('');

const OUTLINE = join(ROOF, box(0, HEIGHT / 2 + 16, 402, HEIGHT - 28, 6), FLOOR);
/** A pale, dashed outline of the characters' cabin at the floor of the bus, where the child has to bring the cabin. */
const goal: Shape[] = placed(
  [
    { ...stroke(OUTLINE, 30, '#ffe27a'), alpha: 0.9, blur: 8 },
    patch(OUTLINE, '#fffbe8', 0.7),
    ...[ROOF, FLOOR].map((d) => patch(d, RED, 0.35)),
    stroke(OUTLINE, 12, '#ffffff'),
    stroke(dashed(OUTLINE, 20), 9, RED),
  ],
  { x: R, y: RING },
);

const face = (color: string): Shape[] => [stroke('M-16 -35q5.5 7 11 0M5 -35q5.5 7 11 0M-6 -23q6 7 12 0', 4, color)];

const TURQUOISE = '#3fc4ba';
/** A heavy block with a ring and a sleepy face. No food is turquoise. The origin is the middle of its lower edge. */
export const weight: Shape[] = [
  ...rod(ellipse(0, 17 - WEIGHT.h, 10), 6, GOLD, 4.5, INK),
  { d: box(0, -60, 22, 12, 4), fill: '#2b9d97', line: 4.5, lineColor: INK },
  {
    d: 'M-16 -57H16Q22 -57 23 -51L30 -11Q31 -3 24 -3H-24Q-31 -3 -30 -11L-23 -51Q-22 -57 -16 -57Z',
    fill: TURQUOISE,
    line: 5,
    lineColor: INK,
    shine: 1,
    inside: [flat(0, -6, 70, 14, '#2b9d97')],
  },
  ...[-17, 17].map((x) => patch(ellipse(x, -26, 5, 3.5), '#ffa9b4')),
  ...face(INK),
];

/** The silhouette of a weight. It appears in the empty cabin to ask the child for weights. */
const wish: Part = {
  name: 'wish',
  at: [-R, FLOORS[1]],
  on: 'pan_L',
  shapes: placed([...shadowOf(weight, '#a6dfdc'), patch(ellipse(0, 17 - WEIGHT.h, 7), '#e9f4fe'), ...face('#e9f4fe')], {
    x: -R,
    y: FLOORS[1] - 12,
    scale: 1.9,
  }),
  hidden: true,
};

const side = (name: string, x: number, socket: string, shapes: Shape[], inside: Part[] = []): Part[] => [
  {
    name: `rope_${name}`,
    at: [x, BEAM],
    shapes: [...rod(`M${x} ${BEAM}V${RING - 6}`, 8, ROPE_COLOR, 4), stroke(`M${x} ${BEAM - 12}V${BEAM}`, 8, ROPE_COLOR)],
  },
  { name: `hook_${name}`, at: [x, RING] },
  { name: `pan_${name}`, at: [x, RING], on: `hook_${name}`, shapes: placed(shapes, { x, y: RING }) },
  ...inside,
  { name: socket, at: [x, FLOORS[1]], on: `pan_${name}` },
];

const board = (x: number, r: number, fill: string): Shape[] => [
  { d: ellipse(x, BEAM, r), fill, line: 7, shine: 0.5 },
  { d: ellipse(x, BEAM, r - 13), fill: '#ffffff', line: 4, shade: 0.15, gloss: 0 },
];
const lamp = (fill: string) => board(0, 72, fill);

/** Returns a board that shows the number of things in the cabin below it. */
const counter = (name: string, x: number, fill: string): Part[] => [
  { name: `board_${name}`, at: [x, BEAM], shapes: board(x, 66, fill) },
  { name: `${name}_TABLO_NUMHOLDER`, at: [x, BEAM] },
];

/**
 * Returns the movement of the cabins from one pose to another. They go a little too far, and swing back. The rope pulls one cabin up as far as the
 * other one goes down.
 */
function travel(from: number, to: number): Clip {
  const [start, end] = [from, to].map((pose) => FLOORS[pose]! - FLOORS[1]) as [number, number];
  const beyond = from === to ? 10 : Math.sign(end - start) * 12;
  const drops: Key[] =
    from === to
      ? [
          [0, end],
          [0.25, end + beyond],
          [0.55, end - beyond / 2],
          [0.8, end],
        ]
      : [
          [0, start],
          [1, end + beyond],
          [1.3, end - beyond / 3],
          [1.5, end],
        ];
  const sway: Key[] = [0, 2, -2, 1.2, 0].map((angle, i, { length }) => [(drops.at(-1)![0] * i) / (length - 1), angle]);
  const follow = (change: (drop: number) => number) => drops.map(([time, drop]): Key => [time, change(drop)]);
  return clip(drops.at(-1)![0], {
    move: {
      'pan_R.turn': from === to ? [[0, 0]] : sway,
      'pan_L.turn': from === to ? [[0, 0]] : sway,
      'hook_R.y': follow((drop) => drop),
      'hook_L.y': follow((drop) => -drop),
      'rope_R.high': follow((drop) => 1 + drop / ROPE),
      'rope_L.high': follow((drop) => 1 - drop / ROPE),
    },
  });
}

const showGoal = (floor: number): Clip =>
  clip(0.1, move({ 'goal.y': `0 ${FLOORS[floor]! - FLOORS[1]}` }), show('goal', 0, 0.1, 'goal', 'goal'));

/** Pushes a ledge out of the mast, below the characters' cabin on this floor. */
const pushOutLedge = (floor: number): Clip =>
  clip(
    0.3,
    show('ledge', 0, 0.3, 'ledge', 'ledge'),
    move({ 'ledge.y': `0 ${FLOORS[floor]! - FLOORS[1]}`, 'ledge.wide': '0 0, 0.2 1.06, 0.3 1' }),
  );

const flash = (color: string) =>
  clip(2.8, show('CHARHOLDER', 0, 1.1, color, 'CHARHOLDER'), show('CHARHOLDER', 1.4, 2.7, color, 'CHARHOLDER'));

/** A lift with two cabins on one rope, which runs over a beam. The heavier cabin sinks, and pulls up the other one. */
export const balance: Prop = {
  name: 'balance',
  ink: INK,
  scale: 1,
  parts: [
    {
      name: 'mast',
      at: [0, GROUND],
      shapes: [
        {
          d: box(0, (BEAM + GROUND) / 2, 28, GROUND - BEAM, 8),
          fill: VIOLET,
          line: 6,
        },
      ],
    },
    {
      name: 'foot',
      at: [0, GROUND],
      shapes: [
        groundShadow(0, GROUND + 8, 260),
        {
          d: sym(`0 ${GROUND - 26}, 30 ${GROUND - 26}!, 50 ${GROUND - 12}, 110 ${GROUND - 6}, 120 ${GROUND + 14}!, 0 ${GROUND + 16}`),
          fill: VIOLET,
          line: 6,
        },
      ],
    },
    {
      name: 'rope',
      at: [0, BEAM],
      shapes: rod(
        `M${-R} ${BEAM}a${OVER} ${OVER} 0 0 1 ${OVER} ${-OVER}H${R - OVER}a${OVER} ${OVER} 0 0 1 ${OVER} ${OVER}`,
        8,
        ROPE_COLOR,
        4,
      ),
    },
    { name: 'goal', at: [R, RING + HEIGHT / 2], shapes: goal, hidden: true },
    {
      name: 'ledge',
      at: [14, LEDGE],
      shapes: [...rod(`M10 ${LEDGE + 104}L150 ${LEDGE + 12}`, 12, VIOLET, 6), { d: box(100, LEDGE + 11, 190, 22, 8), fill: GOLD, line: 6 }],
      hidden: true,
    },
    ...side('L', -R, PANS.weights, BLUE_CABIN, [wish]),
    ...side('R', R, PANS.characters, RED_CABIN),
    { name: 'beam', at: [0, BEAM], shapes: [{ d: box(0, BEAM, 2 * R, 44, 10), fill: GOLD, line: 7 }] },
    ...counter('L', -R, BLUE),
    ...counter('R', R, RED),
    { name: 'CHARHOLDER', at: [0, BEAM], shapes: lamp(GOLD), more: { green: lamp('#4fd65c'), red: lamp('#f0323c') } },
    { name: 'M_TABLO_NUMHOLDER', at: [0, BEAM - 8], on: 'CHARHOLDER' },
  ],
  clips: {
    ...Object.fromEntries([0, 1, 2].flatMap((from) => [0, 1, 2].map((to) => [`Vesi_${from}${to}`, travel(from, to)]))),
    ...Object.fromEntries([0, 1, 2].map((floor) => [`Goal_${floor}`, showGoal(floor)])),
    Goal_Out: clip(0.1, show('goal', 0, 0.1, null, null)),
    Wish: clip(1.2, show('wish', 0, 1.2, 'wish', 'wish'), move({ 'wish.wide': '0 1, 0.6 1.1, 1.2 1', 'wish.high': '0 1, 0.6 1.1, 1.2 1' })),
    Wish_Out: clip(0.1, show('wish', 0, 0.1, null, null)),
    Ledge_1: pushOutLedge(1),
    Ledge_2: pushOutLedge(2),
    Weights_Jump: clip(0.5, move({ 'pan_L.high': '0 1, 0.12 1.06, 0.3 0.98, 0.5 1' })),
    LightGreen: flash('green'),
    LightRed: flash('red'),
  },
};
