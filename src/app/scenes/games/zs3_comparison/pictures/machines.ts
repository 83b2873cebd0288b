import { driversSeat } from '#components/friend/driversSeat';
import type { Shape } from '#workshop/drawing/paint';
import { box, ellipse } from '#workshop/drawing/path';
import { clip, event, move, show, swing } from '#workshop/figures/motion';
import { type Part, type Prop, pop } from '#workshop/figures/prop';
import { shinyStar } from '#workshop/scenery/emblems';
import { ovalShadow } from '#workshop/scenery/plain';
import { rod, stroke } from '#workshop/scenery/setting';
import { rattle, roll, wheel } from '#workshop/scenery/vehicle';
import { SHELVES } from '../measures.ts';
import { BLUE, GOLD, INK, RED, weight } from './balance.ts';

/** A weight. Its animation lets it grow from nothing when the conveyor brings it, and is played backwards when the conveyor takes it away. */
export const ridingWeight: Prop = {
  name: 'weight',
  scale: 1.6,
  parts: [{ name: 'weight', at: [0, 0], shapes: weight }],
  clips: {
    Gruz: clip(1.3, pop('weight', 0.1, 0.8), swing('weight.turn', 0.8, 1.3, 1, 5)),
  },
};

const rollers = [-195, -130, -65, 0, 65, 130, 195].map(
  (x): Part => ({
    name: `roller_${x}`,
    at: [x, 17],
    shapes: [
      { d: ellipse(x, 17, 11), fill: '#ffe9a8', line: 0 },
      { d: `M${x - 8} 17h16`, line: 4, lineColor: '#d08a3c' },
    ],
  }),
);

/** A conveyor belt. Weights stand on it at y = 0. */
export const conveyor: Prop = {
  name: 'conveyor',
  ink: INK,
  scale: 1,
  parts: [
    {
      name: 'belt',
      at: [0, 0],
      shapes: [{ d: box(0, 17, SHELVES.w - 12, 34, 17), fill: BLUE, line: 6, shade: 0.4 }],
    },
    ...rollers,
  ],
  clips: { Conveer: clip(0.5, roll(0, 0.5, 1, ...rollers.map(({ name }) => name))) },
};

export const WHEELS = ['rear', 'front'];
const YELLOW = '#ffc933';
/** Distance from the bus stop at which the bus is out of sight, even on the widest screen. */
const AWAY = 920;
const pane = (d: string): Shape => ({ d, fill: '#d5f1ff', line: 4, shade: 0.2, gloss: 0 });

const driver = driversSeat([130, -112], 0.14);

/** The open door at the back of the bus, and a gangway to the cabin of the lift. */
const entrance: Shape[] = [
  { d: 'M-188 -186L-222 -174V-50L-188 -38Z', fill: YELLOW, line: 6, shade: 0.4 },
  pane('M-195 -166L-214 -160V-106L-195 -104Z'),
  ...rod('M-184 -34L-262 -6', 12, GOLD, 5, INK),
];

/** A bus that faces right. All passengers sit behind one high window. */
export const bus: Prop = {
  name: 'bus',
  ink: INK,
  scale: 1,
  parts: [
    { name: 'entrance', at: [-186, -34], on: 'drive', shapes: entrance, hidden: true },
    { name: 'drive', at: [0, 0], shapes: [{ ...ovalShadow(0, 3, 200, 10), alpha: 0.5 }] },
    {
      name: 'body',
      at: [0, -30],
      on: 'drive',
      shapes: [
        {
          d: 'M-190 -28V-188Q-190 -214 -164 -214H142Q168 -214 174 -190L194 -96V-28Z',
          fill: YELLOW,
          line: 6,
          shade: 0.4,
        },
        pane(box(-52, -140, 258, 124, 16)),
        pane('M88 -74V-186Q88 -202 102 -202H138Q154 -202 160 -186L184 -74Z'),
      ],
    },
    { name: 'passengersBot', at: [-52, -82], on: 'body' },
    driver('BODY', 'OSNOVA', 'body'),
    driver('HEAD', undefined, 'body'),
    {
      name: 'flank',
      at: [0, 0],
      on: 'body',
      shapes: [
        { d: box(0, -56, 384, 56, 10), fill: RED, line: 6, shade: 0.4, inside: [stroke('M-200 -68H200', 9, '#ffffff')] },
        ...[-36, 3, 42].flatMap((x) => shinyStar(x, -45, 15, { line: 3 })),
        ...[-178, 178].map((x): Shape => ({ d: box(x, -29, 38, 15, 7), fill: '#c9d1e6', line: 4 })),
        { d: ellipse(184, -58, 11, 15), fill: '#fff7b0', line: 4 },
      ],
    },
    ...WHEELS.map((name, i) => ({ ...wheel(name, [i ? 116 : -110, -36], 35), on: 'drive' })),
  ],
  clips: {
    Bus_Razvorot: clip(
      1.8,
      move({ 'drive.x': `0 ${AWAY} rise, 1.3 0`, 'drive.wide': '0 -1, 1.3 -1, 1.45 -0.8 line, 1.452 0.8, 1.6 1' }),
      roll(0, 1.3, 3, ...WHEELS),
      event(1.3, 'event_change_plane'),
    ),
    Bus_Idle: clip(1, rattle('body', 0, 1, 2)),
    Door_Open: clip(0.3, show('entrance', 0, 0.3, 'entrance', 'entrance'), move({ 'entrance.wide': '0 0, 0.2 1.08, 0.3 1' })),
    Door_Close: clip(0.3, show('entrance', 0, 0.3, 'entrance', null), move({ 'entrance.wide': '0 1, 0.3 0' })),
    Bus_Start: clip(
      1.5,
      move({ 'drive.x': `0 0, 0.3 -3 fall, 1.5 ${AWAY}`, 'body.turn': '0 0, 0.5 -2, 1.5 0' }),
      roll(0.3, 1.5, 3, ...WHEELS),
    ),
  },
};
