/*
 * Draws the plane, the helicopter and the flying saucer as props made of parts, each with one clip
 * for its take-off. Everything except the shadow rides on the part `hull`, directly or through the
 * cabin, so moving and turning the hull carries the whole vehicle. `flight` supplies the movement
 * of hull and shadow, and each clip adds what is special to its vehicle, such as wheels, rotors or
 * legs. Parts are painted in list order, which decides what the body hides.
 */
import type { Shape } from '#workshop/drawing/paint';
import { box, ellipse, smooth, star, sym } from '#workshop/drawing/path';
import { drawIris } from '#workshop/figures/eye';
import { clip, type Key, keys, type Moves, move, show, swing } from '#workshop/figures/motion';
import { placed } from '#workshop/figures/pose';
import type { Part, Prop } from '#workshop/figures/prop';
import { ovalShadow } from '#workshop/scenery/plain';
import { portholes } from '#workshop/scenery/porthole';
import { patch, rod, stroke } from '#workshop/scenery/setting';
import { jetFlame } from '#workshop/scenery/space';
import { roll, rotorBlades, wheel } from '#workshop/scenery/vehicle';
import { VEHICLE_SCALE } from '../measures.ts';

/**
 * The pictures of the airfield and the station import this colour too, so their outlines change
 * with it.
 */
export const INK = '#4b2a3f';
const CREAM = '#fff6e4';
const YELLOW = '#ffd34d';
const STEEL = '#c5cee0';
const GLASS = '#bfe9fb';

/** Length of a take-off, in seconds. At its end, a vehicle flies slowly in the part of the sky to which the view has followed it. */
const TAKE_OFF = 5;

/**
 * Returns the cabin of a vehicle, and its windows, which the game moves to their places. They are up to 260 units below the point (x, -440), and up
 * to 460 units to the left or right of it.
 */
const cabin = (x = 0): Part[] => [{ name: 'cabin', at: [x, -440], on: 'hull' }, ...portholes('WINDOW', [x, -440], 'cabin')];

/**
 * It is not on the hull, so it neither climbs nor tilts with the vehicle. `flight` moves it
 * sideways only, and finds it by this name.
 */
const shadow: Part = {
  name: 'shadow',
  at: [0, 0],
  shapes: [ovalShadow(0, -2, 520, 34)],
};
/**
 * Attaches a part to the hull. `at` is the point about which the part turns and stretches, while
 * the shapes keep the coordinates of the whole vehicle: the propeller has its pivot at (-668,
 * -330), and its blades are drawn around that same point.
 */
const on = (name: string, at: Part['at'], shapes: Shape[]): Part => ({ name, at, on: 'hull', shapes });
/**
 * The path may hold several separate lines. The plane passes two in one string, and they end at
 * (-390, -66) and (470, -46), the centres of its wheels, so a wheel and its strut must be moved
 * together.
 */
const strut = (d: string, width = 18): Shape[] => rod(d, width, STEEL, 9);

/**
 * Returns the movement of a take-off. `x` and `y` are in units of the airfield. The shadow stays on the ground, and begins to shrink after `leaves`
 * seconds.
 */
function flight(x: string, y: string, turn: string, leaves: number): Moves {
  // Converts distances of the airfield to units of the vehicle, which is shown smaller. A climb of
  // -760 becomes -1206, and -1206 * 0.63 is -760 again. Times and eases stay as they are.
  const scaled = (text: string) => keys(text).map(([time, value, ease]): Key => [time, Math.round(value / VEHICLE_SCALE), ease]);
  // The shadow keeps its full size until `leaves` and is gone 0.9 seconds later. Each clip passes
  // a time 0.1 seconds after its climb begins: 2.3 after 2.2 for the plane, 0.7 after 0.6 for the
  // helicopter and 0.4 after 0.3 for the saucer. If you change the start of a climb, change
  // `leaves` with it.
  const dwindling = keys(`0 1, ${leaves} 1, ${leaves + 0.9} 0`);
  // Width and height of the shadow share their keys, so it shrinks evenly. The names before the
  // dots must exist as parts in every prop that uses this.
  return {
    move: {
      'hull.x': scaled(x),
      'hull.y': scaled(y),
      'hull.turn': keys(turn),
      'shadow.x': scaled(x),
      'shadow.wide': dwindling,
      'shadow.high': dwindling,
    },
  };
}

/** A bear in a flying cap, from the chest up. He looks to the left, where the vehicle flies. His head is at (0, 0). */
const pilot = (cap: string): Shape[] => [
  { d: box(6, 100, 140, 90, 40), fill: cap, line: 8 },
  ...[-56, 60].map((x): Shape => ({ d: ellipse(x, -58, 25), fill: '#d99a5e', line: 8, inside: [patch(ellipse(x, -58, 12), '#ffd9b0')] })),
  { d: ellipse(0, 0, 80, 74), fill: '#d99a5e', line: 8, inside: [patch(ellipse(0, -78, 90, 48), cap)] },
  ...[-32, 16].map((x): Shape => ({ d: ellipse(x, -54, 22, 17), fill: GLASS, line: 7, shine: 0.7 })),
  patch(ellipse(-10, 36, 36, 28), '#ffe9cc'),
  ...[-58, 36].map((x) => patch(ellipse(x, 26, 15, 10), '#ff8f7d', 0.6)),
  ...[-42, 20].flatMap((x): Shape[] => [
    { d: ellipse(x, -4, 21, 24), fill: '#ffffff', line: 5, shade: 0 },
    ...placed(drawIris([15, 18], '#5aa845'), { x: x - 4, y: -3 }),
  ]),
  patch(ellipse(-12, 24, 12, 9), INK),
  stroke('M-28 42q17 16 34 0', 6, INK),
];

const RED = '#ff5f56';

/** The near wing. From its root at (0, 0) it extends backwards and towards the viewer. */
const wing: Shape = {
  d: smooth('-220 6, -150 -24, 200 -20!, 360 130, 410 206, 330 236, 170 222, -40 130'),
  fill: RED,
  shine: 0.6,
  inside: [stroke('M-20 168L420 150', 34, CREAM), { d: star(70, 62, 46), fill: CREAM, line: 0 }],
};

/**
 * It faces left, so x falls during the take-off and a positive turn lifts the nose. It runs 680
 * along the ground in 2 seconds and then 1020 in 3, which is the same average speed of 340 on both
 * sides of that key. The nose rises from 2 seconds, just before the climb at 2.2, and the wheels
 * roll on until 2.8. The propeller seems to spin because its height swings between 0.15 and 1.
 */
export const plane: Prop = {
  name: 'plane',
  ink: INK,
  scale: 0.72,
  parts: [
    shadow,
    { name: 'hull', at: [0, -340] },
    on(
      'far',
      [0, 0],
      [
        {
          d: smooth('-200 -540!, 60 -676, 220 -712, 330 -704, 320 -660, 190 -540!'),
          fill: '#e8504a',
          inside: [stroke('M0 -660L380 -650', 24, CREAM)],
        },
        {
          d: smooth('400 -520!, 540 -760, 620 -836, 700 -820, 712 -720, 690 -460!'),
          fill: '#4fb3f0',
          shine: 0.6,
          inside: [{ d: star(620, -690, 54), fill: YELLOW, line: 0 }],
        },
        { d: smooth('-540 -480!, -524 -710, -390 -806, -240 -742, -170 -540!'), fill: GLASS, shine: 0.9, shade: 0.3 },
        ...placed(pilot('#4fb3f0'), { x: -366, y: -662, scale: 1.3 }),
        ...strut('M-360 -160L-390 -66M430 -200L470 -46'),
      ],
    ),
    { ...wheel('wheel_0', [-390, -66], 66), on: 'hull' },
    { ...wheel('wheel_1', [470, -46], 46), on: 'hull' },
    on(
      'propeller',
      [-668, -330],
      [-1, 1].map((side): Shape => ({ d: ellipse(-668, -330 + side * 122, 27, 116), fill: YELLOW, line: 9, shine: 0.5 })),
    ),
    on(
      'body',
      [0, 0],
      [
        { d: ellipse(-660, -330, 50, 46), fill: '#4fb3f0', shine: 0.7 },
        {
          d: smooth(
            '-646 -330, -610 -470, -470 -552, 0 -570, 420 -556, 690 -524, 706 -440, 570 -240, 420 -144, 0 -122, -460 -134, -610 -200',
          ),
          fill: CREAM,
          shine: 0.5,
          shade: 0.5,
          inside: [
            { d: 'M-700 -166H380Q560 -200 740 -450V-100H-700Z', fill: RED, line: 0 },
            { d: 'M-560 -600Q-490 -340 -560 -100H-700V-600Z', fill: RED, line: 8, shade: 0 },
          ],
        },
        { d: smooth('520 -470, 560 -490, 670 -484!, 736 -396, 700 -372, 620 -388'), fill: RED, line: 9, shine: 0.5 },
        ...placed([wing], { x: -40, y: -142, scale: 0.95 }),
      ],
    ),
    ...cabin(),
  ],
  clips: {
    Korabl2_Start: clip(
      TAKE_OFF,
      flight('0 0 fall, 2 -680 rise, 5 -1700', '0 0, 2.2 0, 4 -760', '0 0, 2 0, 3 20, 4.4 4', 2.3),
      swing('propeller.high', 0, TAKE_OFF, 30, 0.15, 1, 1),
      roll(0, 2.8, -8, 'wheel_0', 'wheel_1'),
    ),
  },
};

const BLUE = '#4fb3f0';

/**
 * It climbs from 0.6 seconds and flies left from 0.8. The turn of -12 dips the nose while it
 * gathers speed. Around the key at 3.3 seconds it covers 519 in 0.7 seconds and then 741 in 1,
 * again one average speed. The main rotor is seen from the side, so its width swings, while the
 * tail rotor really turns about its pivot. The cabin is shifted by -90, because the body reaches
 * further to the left than to the right.
 */
export const helicopter: Prop = {
  name: 'helicopter',
  ink: INK,
  scale: 0.72,
  parts: [
    shadow,
    { name: 'hull', at: [0, -340] },
    on(
      'tail',
      [0, 0],
      [
        { d: smooth('590 -650!, 640 -800, 690 -812, 690 -640, 700 -540, 664 -536'), fill: YELLOW, line: 9 },
        {
          d: smooth('200 -660!, 420 -650, 660 -690, 680 -650, 480 -560, 340 -420!'),
          fill: BLUE,
          shine: 0.6,
          inside: [stroke('M500 -720L540 -540', 30, CREAM)],
        },
        { d: box(-130, -830, 44, 130, 10), fill: STEEL },
        { d: smooth('-290 -720!, -240 -796, -130 -812, -20 -796, 30 -700!'), fill: YELLOW, shine: 0.6 },
        ...strut('M-360 -150L-400 -22M140 -150L180 -22M-620 -76Q-600 -20 -530 -20H340', 22),
      ],
    ),
    on(
      'tail_rotor',
      [640, -670],
      [
        ...[45, -45].flatMap((turn) => placed(rotorBlades(0, 0, 98, { wide: 30 }), { x: 640, y: -670, turn })),
        { d: ellipse(640, -670, 22), fill: YELLOW, line: 8 },
      ],
    ),
    on('rotor', [-130, -890], rotorBlades(-130, -890, 570, { wide: 42 })),
    on(
      'body',
      [0, 0],
      [
        { d: ellipse(-130, -894, 48, 38), fill: RED, line: 9, shine: 0.7 },
        {
          d: smooth(
            '-716 -390, -650 -600, -440 -730, -130 -750, 180 -700, 370 -560, 420 -360, 370 -180, 200 -120, -130 -108, -480 -128, -660 -220',
          ),
          fill: BLUE,
          shine: 0.6,
          shade: 0.5,
          inside: [
            patch(box(-140, -120, 1300, 80, 0), YELLOW),
            {
              d: smooth('-290 -780!, -304 -580, -350 -530, -450 -520, -560 -490, -640 -430, -760 -370!, -760 -780!'),
              fill: GLASS,
              line: 10,
              shade: 0.3,
              inside: placed(pilot(RED), { x: -438, y: -604, scale: 1.05 }),
            },
            { d: star(-90, -634, 56), fill: CREAM, line: 0 },
          ],
        },
        { d: ellipse(-650, -286, 26, 32), fill: '#fff3a8', line: 8, shine: 0.7 },
      ],
    ),
    ...cabin(-90),
  ],
  clips: {
    Korabl1_Start: clip(
      TAKE_OFF,
      flight('0 0, 0.8 0, 2.6 -340 fall, 3.3 -859 rise, 4.3 -1600', '0 0, 0.6 0, 2.8 -760, 5 -740', '0 0, 2.3 0, 3.1 -12, 4.4 0', 0.7),
      swing('rotor.wide', 0, TAKE_OFF, 24, 0.1, 1, 1),
      roll(0, TAKE_OFF, 18, 'tail_rotor'),
    ),
  },
};

const VIOLET = '#a98bf0';
/**
 * Returns two lamps on each side, the outer one smaller and a little higher. `odd` is the index of
 * the lit pair: 0 lights the inner lamps and 1 the outer ones. The clip of the saucer swaps the
 * two pictures to make them blink.
 */
const lamps = (odd: number): Shape[] =>
  [-1, 1].flatMap((side) =>
    [0, 1].map(
      (i): Shape => ({
        d: ellipse(side * (520 + i * 76), -380 - i * 8, 27 - i * 6),
        fill: i === odd ? '#fff3a8' : '#ff7eb3',
        line: 7,
        shine: 0.7,
      }),
    ),
  );
/**
 * The rod starts at y -580, below the upper edge of the body. The body is painted later and hides
 * the foot.
 */
const lever = (name: string, x: number): Part =>
  on(name, [x, -590], [...strut(`M${x} -580V-626`, 4), { d: ellipse(x, -632, 14), fill: '#ff5a5a', line: 6 }]);

/**
 * `PILOT` has no shapes of its own and only marks a place and a scale. It comes after the dome and
 * before the body, so the body covers whatever reaches below its rim. Unlike the other two, the
 * saucer drifts to the right. Its legs fold between 0.6 and 1.1 seconds, when it is already off
 * the ground, and the flame stays hidden until 0.4. Ten blinks, one every 0.5 seconds, fill the 5
 * seconds of `TAKE_OFF`, so a longer take-off needs more of them.
 */
export const ufo: Prop = {
  name: 'ufo',
  ink: INK,
  scale: 0.72,
  parts: [
    shadow,
    { name: 'hull', at: [0, -340] },
    {
      hidden: true,
      ...on('flame', [0, -130], jetFlame(-150, 120, 220)),
    },
    on(
      'legs',
      [0, -200],
      [-1, 1].flatMap((side) => [
        ...strut(`M${side * 280} -200L${side * 380} -24`),
        { d: box(side * 384, -18, 130, 32, 16), fill: STEEL, line: 9 },
      ]),
    ),
    on(
      'dome',
      [0, 0],
      [
        ...strut('M0 -900V-960', 4),
        { d: ellipse(0, -972, 22), fill: YELLOW, line: 8 },
        { d: sym('0 -910, 170 -850, 262 -690, 270 -560!, 0 -560'), fill: GLASS, shine: 0.9, shade: 0.3 },
      ],
    ),
    { name: 'PILOT', at: [0, -664], on: 'hull', scale: 0.42 },
    lever('RUCHKA_L', -130),
    lever('RUCHKA_R', 130),
    on(
      'body',
      [0, 0],
      [
        {
          d: sym('0 -590, 300 -594, 470 -566, 540 -470, 660 -410, 650 -350, 520 -290, 420 -190, 240 -136, 0 -120'),
          fill: VIOLET,
          shine: 0.6,
          shade: 0.5,
          inside: [{ d: 'M-680 -400Q0 -250 680 -400', line: 110, lineColor: '#cdbaf9' }],
        },
      ],
    ),
    { ...on('lamps', [0, 0], lamps(0)), more: { others: lamps(1) } },
    ...cabin(),
  ],
  clips: {
    Tarelka_Start: clip(
      TAKE_OFF,
      flight('0 0, 2 0, 3.8 450', '0 0, 0.3 0, 1.2 -140, 3.6 -1260, 5 -1290', '0 0, 0.8 -4, 1.6 5, 2.4 -5, 3.2 4, 4.1 -3, 5 0', 0.4),
      move({ 'legs.high': '0 1, 0.6 1, 1.1 0', 'legs.wide': '0 1, 0.6 1, 1.1 0.6' }),
      show('flame', 0.4, TAKE_OFF, 'flame', 'flame'),
      swing('flame.high', 0.4, TAKE_OFF, 18, 1.3, 0.8, 1),
      ...Array.from({ length: 10 }, (_, i) => show('lamps', i * 0.5, i * 0.5 + 0.25, 'others', 'lamps')),
    ),
  },
};
