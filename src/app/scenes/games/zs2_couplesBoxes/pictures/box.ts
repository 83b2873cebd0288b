import type { Shape } from '#workshop/drawing/paint';
import { box as block, ellipse, join, leaf, type Point, polygon, puffs, smooth, star } from '#workshop/drawing/path';
import { type Clip, clip, event, keys, type Moves, move } from '#workshop/figures/motion';
import type { Part, Prop } from '#workshop/figures/prop';
import { heart } from '#workshop/scenery/emblems';
import { patch, stroke } from '#workshop/scenery/setting';
import { cloud } from '#workshop/scenery/sky';

/** Size of the box's front. */
const WIDE = 268;
const HIGH = 238;
/** The y of the front's lower and upper edge. The front is hinged at the lower one. */
const FLOOR = 4;
const TOP = FLOOR - HIGH;
const LINE = 6;
/** The y of the peephole. */
const HOLE = -142;

/** Parts that are visible while the box is shut, and while it is open. An open box lies flat at the feet of the character. */
const PARTS = { shut: ['inside', 'lid_left', 'lid_right', 'front', 'hole'], open: ['mat', 'wing_left', 'wing_right'] };

const looks = (pose: keyof typeof PARTS, from = 0): Moves => ({
  show: Object.fromEntries([...PARTS.open, ...PARTS.shut].map((part) => [part, [[from, PARTS[pose].includes(part) ? part : null]]])),
});

/** Turns both halves of the lid, or both wings, outwards. `text` lists times in seconds and angles in degrees. */
const spread = (pair: 'lid' | 'wing', text: string): Moves => ({
  move: { [`${pair}_left.turn`]: keys(text).map(([time, turn, ease]) => [time, -turn, ease]), [`${pair}_right.turn`]: keys(text) },
});

/** Makes the front of a box wobble. `side` is -1 for a box in the left half of the cupboard, and 1 for a box in the right half. */
const tilt = (side: 1 | -1, text: string): Moves => ({
  move: { 'front.turn': keys(text).map(([time, turn, ease]) => [time, side * turn, ease]) },
});

/** Closes the box. The front folds up in front of the character, who ducks, and the lid falls shut. */
const close = (side: 1 | -1): Clip =>
  clip(
    0.6667,
    looks('open'),
    looks('shut', 0.1),
    move({
      'mat.high': '0 1, 0.1 0 fall',
      'front.high': '0 0, 0.1 0 rise, 0.27 1.12, 0.37 0.9, 0.48 1.04, 0.6 1',
      'front.wide': '0 1, 0.1 1 rise, 0.27 0.94, 0.37 1.08, 0.48 0.98, 0.6 1',
      'FOOD_SLOT.high': '0 1, 0.1 1.06, 0.25 0.75',
    }),
    tilt(side, '0 0, 0.1 5, 0.27 -3, 0.4 1.5, 0.6 0'),
    spread('wing', '0 0, 0.1 -35'),
    spread('lid', '0 100, 0.22 100 fall, 0.34 0, 0.42 16, 0.5 0'),
    event(0.2667, 'audio_appear'),
    event(0.6667, 'event_closed'),
  );

/** Opens the box. The lid flies open, the front falls flat, and the character hops. */
const open = (side: 1 | -1): Clip =>
  clip(
    0.6667,
    looks('shut'),
    looks('open', 0.4),
    move({
      'front.high': '0 1, 0.12 0.84, 0.24 1.1, 0.3 1.06 fall, 0.4 0',
      'front.wide': '0 1, 0.12 1.08, 0.24 0.96, 0.4 1.04',
      'mat.high': '0 0, 0.4 0 rise, 0.47 1.3, 0.55 0.85, 0.63 1',
      'FOOD_SLOT.high': '0 0.75, 0.26 0.75, 0.38 1.1, 0.5 1, 0.56 0.92, 0.6667 1',
      'FOOD_SLOT.y': '0 0, 0.28 0 rise, 0.42 -26 fall, 0.54 0',
    }),
    tilt(side, '0 0, 0.12 3, 0.24 -4, 0.4 0'),
    spread('wing', '0 -35, 0.4 -35 rise, 0.5 12, 0.6 0'),
    spread('lid', '0 0, 0.14 0 rise, 0.26 110, 0.4 95'),
    event(0.2333, 'audio_disappear'),
  );

/** Returns an animation in which the character moves inside the closed box. */
const idle = (length: number, ...moves: Moves[]): Clip =>
  clip(length, looks('shut'), move({ 'FOOD_SLOT.high': '0 0.75' }), event(0, 'audio_idle'), ...moves);

/** Shows eyes in the peephole for a while. */
const peep = (part: string, from: number, to: number, picture = part): Moves => ({
  show: {
    [part]: [
      [0, null],
      [from, picture],
      [to, null],
    ],
  },
});

/** Returns the left or the right half of the lid. On a present, it carries half of the bow. */
const lid = (name: string, side: 1 | -1): Part => ({
  name,
  at: [(side * WIDE) / 2 - side * 8, TOP + 2],
  on: 'front',
  hidden: true,
  shapes: [
    {
      d: polygon([side * (WIDE / 2 - 4), TOP + 6], [side * (WIDE / 2 - 24), TOP - 26], [side * 2, TOP - 26], [side * 2, TOP + 6]),
      fill: '@flap',
      line: LINE,
      shade: 0.5,
    },
    {
      d: `M0 ${TOP - 26}A134 26 0 0 ${side === 1 ? 1 : 0} ${side * 134} ${TOP}V${TOP + 8}A134 26 0 0 ${side === 1 ? 1 : 0} 0 ${TOP + 34}Z`,
      fill: '@round',
      line: LINE,
      shade: 0.5,
    },
    {
      d: smooth([
        [side * 6, TOP - 8],
        [side * 30, TOP - 50],
        [side * 70, TOP - 56],
        [side * 80, TOP - 28],
        [side * 56, TOP - 8],
      ]),
      fill: '@ribbon',
      line: LINE,
      shade: 0.7,
    },
  ],
});

const wing = (name: string, side: 1 | -1): Part => ({
  name,
  at: [side * 116, FLOOR],
  shapes: [
    {
      d: smooth([
        [side * 112, FLOOR],
        [side * 112, FLOOR],
        [side * 120, FLOOR - 20],
        [side * 120, FLOOR - 20],
        [side * 146, FLOOR - 66],
        [side * 152, FLOOR - 64],
        [side * 157, FLOOR - 40],
        [side * 155, FLOOR - 34],
        [side * 132, FLOOR],
        [side * 132, FLOOR],
      ]),
      fill: '@light',
      line: LINE,
      shade: 0.7,
    },
  ],
});

/** A bow tie. */
const bow = join(polygon([0, -58], [-46, -86], [-46, -30]), polygon([0, -58], [46, -86], [46, -30]), ellipse(0, -58, 14));

const COLORS = [
  ['blue', '#4fb0f2', '#a5dcfb'],
  ['brown', '#a8703f', '#dbb083'],
  ['orange', '#ff9632', '#ffcb8f'],
  ['violet', '#a878e8', '#d6b9fa'],
  ['red', '#f2504d', '#ffaba6'],
  ['green', '#62c85a', '#b4ecac'],
  ['pink', '#ff94c8', '#ffcfe6'],
  ['yellow', '#ffdc45', '#fff1a6'],
] as const;

/** The sign on the front of each box, in the order of the colours. Each skin colours only its own sign, and makes the others invisible. */
const SIGNS = [
  cloud(-2, -50, 0.34).d!,
  leaf([-34, -34], [34, -88], 24),
  star(0, -58, 42, 8, 0.62),
  smooth('10 -98!, -26 -88, -34 -56, -10 -24, 30 -32!, 2 -46, -4 -76'),
  heart(0, -60, 38),
  puffs(0, -58, 1, [0, -20, 17], [-19, -5, 17], [19, -5, 17], [-12, 17, 17], [12, 17, 17]),
  bow,
  star(0, -56, 42),
];

/** The front of a round box, and the band around its upper edge. */
const ROUND = `M-134 ${TOP}A134 26 0 0 0 134 ${TOP}L126 -16A126 22 0 0 1 -126 -16Z`;
const RIM = `M-150 ${TOP}A150 26 0 0 0 150 ${TOP}V${TOP + 30}A150 26 0 0 1 -150 ${TOP + 30}Z`;

/** Returns the colours that only one kind of box has. Cardboard boxes, round boxes and presents take turns, so that neighbours differ. */
const kindOf = (i: number, paint: string, light: string): Record<string, string> => ({
  cardboard: '',
  hatbox: '',
  present: '',
  flap: light,
  round: '',
  ribbon: '',
  ...[{ cardboard: paint }, { hatbox: paint, flap: '', round: light }, { present: paint, ribbon: '#fff0b8' }][i % 3],
});

/** Dots on the front of a cardboard box. They leave room for the sign. */
const DOTS = [-104, -52, 0, 52, 104]
  .flatMap((x, column) => [-212, -160, -108, -56, -4].map((y): Point => [x, y + (column % 2) * 26]))
  .filter(([x, y]) => Math.hypot(x, y + 58) > 66);

const SQUARE = block(0, FLOOR - HIGH / 2, WIDE, HIGH, 18);
const front = (d: string, fill: string, ...inside: Shape[]): Shape => ({ d, fill, line: LINE, shade: 0.6, gloss: 0.7, inside });

/** Makes the inside of a box dark. */
const DARK: Shape = { d: block(0, TOP, 300, 80, 0), fill: '#2c1836', line: 0, alpha: 0.6 };

/** A box in the cupboard, in which a character hides. */
export const box: Prop = {
  name: 'KOROBKA_CONTROL',
  scale: 1,
  skins: Object.fromEntries(
    COLORS.map(([name, paint, light], i) => [
      `box_${name}`,
      { paint, light, ...kindOf(i, paint, light), ...Object.fromEntries(SIGNS.map((_, k) => [`sign${k}`, i === k ? '#ffffff' : ''])) },
    ]),
  ),
  parts: [
    wing('wing_left', -1),
    wing('wing_right', 1),
    {
      name: 'mat',
      at: [0, FLOOR],
      shapes: [
        { d: polygon([-110, -26], [110, -26], [132, FLOOR], [-132, FLOOR]), fill: '@paint', line: LINE, shade: 0.5 },
        { d: ellipse(0, -8, 74, 9), fill: '#2c1836', line: 0, alpha: 0.25 },
        {
          d: smooth(`-132 ${FLOOR}!, 132 ${FLOOR}!, 136 16!, 130 25, 122 26!, -122 26!, -130 25, -136 16!`),
          fill: '@light',
          line: LINE,
          shade: 0.7,
        },
      ],
    },
    {
      name: 'inside',
      at: [0, TOP],
      on: 'front',
      hidden: true,
      shapes: [
        { d: polygon([-130, TOP + 6], [-110, TOP - 26], [110, TOP - 26], [130, TOP + 6]), fill: '@flap', line: LINE, inside: [DARK] },
        { d: ellipse(0, TOP, 134, 26), fill: '@round', line: LINE, inside: [DARK] },
      ],
    },
    { name: 'FOOD_SLOT', at: [0, -8], scale: 1.25 },
    lid('lid_left', -1),
    lid('lid_right', 1),
    {
      name: 'front',
      at: [0, FLOOR],
      hidden: true,
      shapes: [
        front(SQUARE, '@cardboard', ...DOTS.map(([x, y]) => patch(ellipse(x, y, 9), '@light', 0.55))),
        front(
          ROUND,
          '@hatbox',
          ...[-104, -52, 0, 52, 104].map((x) => patch(block(x, -110, 20, 260, 0), '@light', 0.4)),
          patch(RIM, '@light'),
          { ...stroke(RIM, 6, '#2c1836'), alpha: 0.3 },
        ),
        front(SQUARE, '@present', patch(block(0, -110, 46, 260, 0), '@ribbon'), patch(block(0, -58, 300, 46, 0), '@ribbon')),
        { d: ellipse(0, TOP - 8, 18, 16), fill: '@ribbon', line: LINE, shade: 0.7 },
        ...['@hatbox', '@present'].map((fill) => patch(ellipse(0, -58, 56), fill)),
        ...SIGNS.map((d, i) => patch(d, `@sign${i}`, 0.92)),
      ],
    },
    {
      name: 'hole',
      at: [0, HOLE],
      on: 'front',
      hidden: true,
      shapes: [
        { d: block(0, HOLE + 4, 124, 60, 30), fill: '@light', line: 0 },
        { d: block(0, HOLE, 124, 58, 29), fade: ['#2c1836', '#4a2c52'], line: 0 },
      ],
    },
    {
      name: 'eyes',
      at: [0, HOLE],
      on: 'hole',
      hidden: true,
      shapes: [-1, 1].map((s) => ({ d: ellipse(s * 25, HOLE, 20, 21), fill: '#ffffff', line: 0, shade: 0.2 })),
      more: {
        giggle: [-1, 1].map((s) => ({
          d: `M${s * 25 - 16} ${HOLE + 9}q16 -34 32 0`,
          line: 8,
          lineColor: '#ffffff',
        })),
      },
    },
    {
      name: 'pupils',
      at: [0, HOLE],
      on: 'eyes',
      hidden: true,
      shapes: [-1, 1].flatMap((s) => [
        { d: ellipse(s * 25, HOLE, 12, 13), fill: '#4b2350', line: 0 },
        { d: ellipse(s * 25 - 4, HOLE - 5, 4.5), fill: '#ffffff', line: 0 },
      ]),
    },
  ],
  clips: {
    cover_in_left: close(-1),
    cover_in_right: close(1),
    cover_out_left: open(-1),
    cover_out_right: open(1),
    cover_idle_open: clip(0, looks('open')),
    cover_idle_0: idle(
      0.8333,
      move({ 'front.turn': '0 0, 0.1 4, 0.2 -4, 0.3 4, 0.4 -4, 0.5 3, 0.6 -2, 0.75 0' }),
      spread('lid', '0 0, 0.15 12, 0.3 2, 0.45 12, 0.6 0'),
    ),
    cover_idle_1: idle(
      0.9,
      move({
        'front.y': '0 0, 0.18 0 rise, 0.34 -34 fall, 0.5 0',
        'FOOD_SLOT.y': '0 0, 0.18 0 rise, 0.34 -34 fall, 0.5 0',
        'front.high': '0 1, 0.16 0.88, 0.3 1.06, 0.48 1.03, 0.56 0.9, 0.68 1.03, 0.8 1',
        'front.wide': '0 1, 0.16 1.06, 0.3 0.97, 0.48 0.98, 0.56 1.06, 0.68 0.99, 0.8 1',
      }),
      spread('lid', '0 0, 0.2 0, 0.36 40, 0.54 20 fall, 0.62 0'),
    ),
    cover_idle_3: idle(
      1,
      event(0.1, 'audio_idle_2'),
      peep('eyes', 0.08, 0.94),
      peep('pupils', 0.08, 0.94),
      move({
        'eyes.high': '0.08 0.1, 0.2 1, 0.52 1, 0.57 0.1, 0.62 1, 0.84 1, 0.94 0.1',
        'pupils.x': '0 0, 0.24 0, 0.3 -8, 0.5 -8, 0.64 8, 0.82 8',
      }),
      spread('lid', '0 0, 0.12 14, 0.3 8, 0.5 8, 0.62 14, 0.85 8, 0.95 0'),
    ),
    cover_idle_4: idle(
      0.9,
      peep('eyes', 0.04, 0.86, 'giggle'),
      move({ 'eyes.y': '0.04 6, 0.14 -5, 0.24 4, 0.34 -5, 0.44 4, 0.54 -5, 0.64 4, 0.74 -3, 0.86 4' }),
      move({
        'front.high': '0 1, 0.1 0.95, 0.2 1.03, 0.3 0.95, 0.4 1.03, 0.5 0.96, 0.6 1.02, 0.7 0.98, 0.85 1',
        'front.wide': '0 1, 0.1 1.03, 0.2 0.98, 0.3 1.03, 0.4 0.98, 0.5 1.02, 0.6 0.99, 0.7 1.01, 0.85 1',
      }),
      spread('lid', '0 0, 0.1 18, 0.2 4, 0.3 18, 0.4 4, 0.5 18, 0.6 4, 0.7 12, 0.85 0'),
    ),
  },
};
