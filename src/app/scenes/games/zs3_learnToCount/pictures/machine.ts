/*
 * Draws the vending machine as a list of named parts and three clips that move them. The parts are
 * listed from back to front: the shaft and lift come first, then the compartment, the place for
 * fallen food and the glass over it, and last the sign, face and button panel. The measures of the
 * inside come from INSIDE, which the game shares, so that the picture and the falling food agree.
 * The class that runs the machine finds slots, bones and clips by their names, so a renamed part
 * or clip must be renamed there too.
 */
import type { Shape } from '#workshop/drawing/paint';
import { box, ellipse, polygon, smooth } from '#workshop/drawing/path';
import { clip, move, show } from '#workshop/figures/motion';
import type { Part, Prop } from '#workshop/figures/prop';
import { type Eyes, gladEyes, shiningEyes } from '#workshop/scenery/eyes';
import { area, flat, groundShadow } from '#workshop/scenery/plain';
import { patch, stroke } from '#workshop/scenery/setting';
import { INSIDE } from '../measures.ts';

export const INK = '#4b2a3f';
const RED = '#ff7467';
const { left, right, top, shelf, floor } = INSIDE;
/**
 * The window is off centre, because the buttons take up the right side: (-280 + 120) / 2 = -80,
 * and its width is 400.
 */
const MIDDLE = (left + right) / 2;
const WIDTH = right - left;
/** Distance from one shelf of the lift to the next. */
const PITCH = 220;

/**
 * The bone, the button's face and the food picture are separate parts, and the last two hang on
 * the bone. Scaling the bone therefore presses the whole button in. The first button sits at y =
 * 200 and the sixth at y = 890.
 */
const button = (n: number): Part[] => {
  const at = [212, 62 + 138 * n] as const;
  const on = `BUTTON_BLUE_${n}`;
  const shapes: Shape[] = [
    { d: ellipse(...at, 62), fill: '#4aa8ee', line: 6, shine: 0.5 },
    { d: ellipse(...at, 52), fill: '#eef9ff', line: 0, shade: 0.2 },
  ];
  // The face of the first button has a name without a number. The game's lookup makes the same
  // exception.
  return [
    { name: on, at },
    { name: n === 1 ? 'BUTTON_BLUE' : `${on}_2`, at, on, shapes },
    { name: `PERS_${n}`, at, on },
  ];
};

/** Returns one half of a shelf, and the place for the food on it. The halves of the lower shelf slide apart, so that the food falls down. */
const half = (level: number, side: number): Part[] => {
  // Level 2 rests at y = 462, and level 1 one pitch higher at 242, where the sign covers it.
  const y = shelf - (2 - level) * PITCH;
  // A plank is attached at its outer wall, so that it shrinks towards that wall when its width
  // goes to 0. Side 1 covers x from -280 to -80, and side 2 from -80 to 120.
  const [wall, sign] = side === 1 ? [left, -1] : [right, 1];
  return [
    {
      name: `plank_${level}_${side}`,
      at: [wall, y],
      on: 'lift',
      shapes: [{ d: box(MIDDLE + (sign * WIDTH) / 4, y + 7, WIDTH / 2, 14, 4), fill: '#ffcf4d', line: 4 }],
    },
    { name: `SHELF_${level}_${side}`, at: [MIDDLE + sign * 120, y], on: 'lift' },
  ];
};

/** The machine has a face, and is glad when somebody buys something. */
const EYES: Eyes = { x: MIDDLE, y: 164, gap: 62, r: 32 };
/**
 * Both clips that use this last 0.9 seconds, so the usual face is back shortly before they end.
 */
const glad = [show('eyes', 0, 0.85, 'glad', 'eyes'), show('mouth', 0, 0.85, 'open', 'mouth')];

/**
 * Lights the lamps whose index has the remainder `odd`: 0 lights four of the seven, 1 lights the
 * other three. Swapping the two pictures makes the lights blink.
 */
const lamps = (odd: number): Shape[] =>
  Array.from({ length: 7 }, (_, i) => ({
    d: ellipse(left + 32 + i * 56, top - 24, 10),
    fill: i % 2 === odd ? '#fff6a8' : '#d9483f',
    line: 3,
  }));

/**
 * Apparat_2 starts with the lift one pitch too low, so the upper shelf is at 242 + 220 = 462, just
 * where the lower one rested. Food moved to the upper shelf thus seems to stay in place before it
 * rises. In Apparat_3 the glass is down at 0.6, before the planks begin to part at 0.65.
 */
export const machine: Prop = {
  name: 'machine',
  ink: INK,
  scale: 1,
  parts: [
    {
      name: 'shaft',
      at: [0, 0],
      shapes: [area(left - 4, top - 4, right + 4, shelf + 30, '#9fd3e6', '#d6f1fa'), flat(MIDDLE, top + 100, 10, 220, '#8cc2d8')],
    },
    { name: 'lift', at: [0, 0] },
    ...[1, 2].flatMap((level) => [1, 2].flatMap((side) => half(level, side))),
    {
      name: 'compartment',
      at: [0, 0],
      shapes: [
        area(left - 4, shelf + 17, right + 4, floor + 8, '#ffeebc', '#fff9e4'),
        ...[0, 2, 4, 6].map((i) => ({
          ...flat(left + 28 + i * 57, (shelf + floor) / 2 + 12, 57, floor - shelf - 8, '#ffe3a6'),
          alpha: 0.45,
        })),
      ],
    },
    { name: 'CONTAINER_INSIDE', at: [0, 0] },
    {
      name: 'glass',
      at: [MIDDLE, floor],
      shapes: [
        { ...flat(MIDDLE, (shelf + floor) / 2 + 10, WIDTH, floor - shelf - 16, '#bfeafa'), alpha: 0.5 },
        {
          d: polygon([left + 60, floor], [left + 130, floor], [right - 60, shelf + 20], [right - 130, shelf + 20]),
          fill: '#ffffff',
          line: 0,
          alpha: 0.45,
        },
        { d: box(MIDDLE, shelf + 28, WIDTH, 20, 4), fill: '#dfe6f2', line: 4 },
      ],
    },
    { name: 'pillar', at: [0, 0], shapes: [{ d: box(left - 12, 590, 26, 700, 6), fill: RED, line: 6 }] },
    { name: 'foot', at: [0, 0], shapes: [groundShadow(-20, 1000, 600), { d: box(0, floor + 44, 612, 84, 18), fill: '#e25b56', line: 7 }] },
    {
      name: 'sign',
      at: [0, 0],
      shapes: [
        { d: box(MIDDLE, 186, WIDTH + 54, 168, 30), fill: RED, line: 7, shine: 0.4 },
        flat(MIDDLE, 172, 330, 104, '#fff6e0', 40),
        ...[-1, 1].map((side) => patch(ellipse(MIDDLE + side * 118, 188, 20, 13), '#ff9db0', 0.8)),
      ],
    },
    { name: 'eyes', at: [MIDDLE, 164], shapes: shiningEyes(EYES, '#4a8fe0', -1), more: { glad: gladEyes(EYES, INK) } },
    {
      name: 'mouth',
      at: [MIDDLE, 192],
      shapes: [stroke(`M${MIDDLE - 18} 188q18 18 36 0`, 7, INK)],
      more: {
        open: [{ d: smooth(`${MIDDLE - 24} 184!, ${MIDDLE + 24} 184!, ${MIDDLE + 14} 208, ${MIDDLE - 14} 208`), fill: '#c23a55', line: 6 }],
      },
    },
    { name: 'lamps', at: [0, 0], shapes: lamps(0), more: { others: lamps(1) } },
    {
      name: 'panel',
      at: [0, 0],
      shapes: [{ d: box(212, 551, 186, 898, 30), fill: RED, line: 7, shade: 0.5 }, flat(212, 545, 150, 850, '#ffe0cf', 60)],
    },
    ...[1, 2, 3, 4, 5, 6].flatMap(button),
  ],
  clips: {
    Apparat_1: clip(1.2, show('lamps', 0, 0.6, 'others', 'lamps')),
    Apparat_2: clip(0.9, move({ 'lift.y': `0 ${PITCH}, 0.55 -8, 0.7 0` }), ...glad),
    Apparat_3: clip(
      0.9,
      move({ 'glass.high': '0 1, 0.6 0', 'plank_2_1.wide': '0 1, 0.65 1, 0.9 0', 'plank_2_2.wide': '0 1, 0.65 1, 0.9 0' }),
      ...glad,
    ),
  },
};
