import type { Shape } from '#workshop/drawing/paint';
import { box, ellipse, smooth, star, sym } from '#workshop/drawing/path';
import { clip, type Key, keys, type Moves, move, show, swing } from '#workshop/figures/motion';
import type { Part, Prop } from '#workshop/figures/prop';
import { ovalShadow } from '#workshop/scenery/plain';
import { porthole } from '#workshop/scenery/porthole';
import { rod } from '#workshop/scenery/setting';
import { jetFlame } from '#workshop/scenery/space';
import { roll, rotorBlades, wheel } from '#workshop/scenery/vehicle';
import { VEHICLE_SCALE } from '../measures.ts';

export const INK = '#4b2a3f';
const CREAM = '#fff6e4';
const YELLOW = '#ffd34d';
const STEEL = '#c5cee0';
const GLASS = '#bfe9fb';

/** The game puts the windows where it needs them: from this point they reach 260 down, and 460 to either side. */
const CABIN = [0, -440] as const;
const TAKE_OFF = 4.6;

const cabin: Part[] = [
  { name: 'cabin', at: CABIN, on: 'hull' },
  ...Array.from({ length: 10 }, (_, i): Part => ({ name: `WINDOW_${i}`, at: CABIN, on: 'cabin', shapes: porthole(...CABIN) })),
];

const shadow: Part = {
  name: 'shadow',
  at: [0, 0],
  shapes: [ovalShadow(0, -2, 520, 34)],
};
const on = (name: string, at: Part['at'], shapes: Shape[]): Part => ({ name, at, on: 'hull', shapes });
const strut = (d: string, width = 18): Shape[] => rod(d, width, STEEL, 9);

/** The way of a take-off, in units of the airfield; the shadow stays on the ground and dwindles from then on. */
function flight(x: string, y: string, turn: string, leaves: number): Moves {
  const scaled = (text: string) => keys(text).map(([time, value, ease]): Key => [time, Math.round(value / VEHICLE_SCALE), ease]);
  const dwindling = keys(`0 1, ${leaves} 1, ${leaves + 0.9} 0`);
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
        { d: smooth('-170 -530!, 40 -740, 130 -752, 180 -730!, 150 -530!'), fill: '#e85a50' },
        {
          d: smooth('400 -520!, 580 -800, 660 -826, 716 -806!, 680 -440!'),
          fill: '#ff6f61',
          shine: 0.6,
          inside: [{ d: star(626, -690, 50), fill: CREAM, line: 0 }],
        },
        ...[-380, 330].flatMap((x) => strut(`M${x} -160V-56`)),
      ],
    ),
    ...[-380, 330].map((x, i) => ({ ...wheel(`wheel_${i}`, [x, -54], 54), on: 'hull' })),
    on('propeller', [-664, -310], [{ d: ellipse(-664, -310, 17, 190), fill: YELLOW, line: 8 }]),
    on(
      'body',
      [0, 0],
      [
        { d: ellipse(-652, -310, 40, 44), fill: '#ff6f61' },
        {
          d: smooth(
            '-650 -310, -610 -450, -470 -548, 0 -562, 420 -552, 700 -500, 706 -430, 560 -220, 420 -140, 0 -128, -460 -140, -610 -200',
          ),
          fill: CREAM,
          shine: 0.5,
          shade: 0.5,
          inside: [{ d: box(0, -120, 1400, 110, 0), fill: '#ff6f61', line: 0 }],
        },
        { d: smooth('-490 -510!, -566 -456, -604 -372!, -490 -372!'), fill: GLASS, line: 9, shine: 0.8 },
        { d: smooth('560 -440!, 720 -380, 736 -350!, 540 -380!'), fill: '#ff6f61', line: 9 },
        { d: smooth('-210 -166!, 150 -166!, 270 -44!, 200 -26, 90 -44'), fill: '#ff6f61', shine: 0.6 },
      ],
    ),
    ...cabin,
  ],
  clips: {
    Korabl2_Start: clip(
      TAKE_OFF,
      flight('0 0 fall, 2.8 -1340 line, 3.6 -1900 line, 4.6 -3100', '0 0, 2.2 0 fall, 3.6 -740 line, 4.6 -1500', '0 0, 2 0, 3.1 20', 2.3),
      swing('propeller.high', 0, TAKE_OFF, 30, 0.15, 1, 1),
      roll(0, 2.8, -8, 'wheel_0', 'wheel_1'),
    ),
  },
};

const BLUE = '#4fb3f0';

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
        { d: smooth('420 -520!, 560 -560, 620 -720!, 690 -730!, 690 -520, 620 -390, 460 -260!'), fill: BLUE, shine: 0.6 },
        { d: box(-60, -650, 44, 150, 10), fill: STEEL },
        { d: sym('0 -630, 130 -610, 190 -540!, 0 -540'), fill: '#3a93d4' },
        ...strut('M-300 -150L-330 -22M260 -150L290 -22M-560 -70Q-540 -20 -470 -20H450'),
      ],
    ),
    on('tail_rotor', [640, -690], [...rotorBlades(640, -690, 92, { wide: 26 }), { d: ellipse(640, -690, 20), fill: YELLOW, line: 8 }]),
    on('rotor', [-60, -730], rotorBlades(-60, -730, 540, { wide: 40 })),
    on(
      'body',
      [0, 0],
      [
        { d: ellipse(-60, -734, 46, 36), fill: YELLOW, line: 9, shine: 0.7 },
        {
          d: smooth('-650 -270, -610 -440, -460 -552, 0 -566, 400 -556, 516 -450, 520 -250, 420 -136, 0 -124, -480 -132, -610 -176'),
          fill: BLUE,
          shine: 0.6,
          shade: 0.5,
          inside: [{ d: smooth('-480 -570!, -680 -500!, -680 -270!, -540 -280, -484 -340'), fill: GLASS, line: 9, shade: 0.3 }],
        },
        { d: ellipse(-604, -222, 18, 24), fill: '#fff3a8', line: 8 },
      ],
    ),
    ...cabin,
  ],
  clips: {
    Korabl1_Start: clip(
      TAKE_OFF,
      flight('0 0, 0.8 0, 2.6 -340 fall, 3.6 -1600 line, 4.6 -2900', '0 0, 0.6 0, 2.8 -760, 4.6 -900', '0 0, 2.3 0, 3.1 -12', 0.7),
      swing('rotor.wide', 0, TAKE_OFF, 24, 0.1, 1, 1),
      roll(0, TAKE_OFF, 18, 'tail_rotor'),
    ),
  },
};

const VIOLET = '#a98bf0';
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
const lever = (name: string, x: number): Part =>
  on(name, [x, -590], [...strut(`M${x} -580V-626`, 4), { d: ellipse(x, -632, 14), fill: '#ff5a5a', line: 6 }]);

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
    ...cabin,
  ],
  clips: {
    Tarelka_Start: clip(
      TAKE_OFF,
      flight('0 0, 1.2 0, 3.6 310', '0 0, 0.3 0, 1.2 -140, 3.6 -1080 fall, 4.6 -2300', '0 0, 0.8 -4, 1.6 5, 2.4 -5, 3.2 4, 4 0', 0.4),
      move({ 'legs.high': '0 1, 0.6 1, 1.1 0', 'legs.wide': '0 1, 0.6 1, 1.1 0.6' }),
      show('flame', 0.4, TAKE_OFF, 'flame', 'flame'),
      swing('flame.high', 0.4, TAKE_OFF, 18, 1.3, 0.8, 1),
      ...Array.from({ length: 9 }, (_, i) => show('lamps', i * 0.5, i * 0.5 + 0.25, 'others', 'lamps')),
    ),
  },
};
