import type { Shape } from '#workshop/drawing/paint';
import { box, ellipse } from '#workshop/drawing/path';
import { clip, event, move } from '#workshop/figures/motion';
import type { Part, Prop } from '#workshop/figures/prop';
import { groundShadow } from '#workshop/scenery/plain';
import { rattle, roll, wheel } from '#workshop/scenery/vehicle';
import { INK, weight } from './balance.ts';

/** It rides out of the tower. */
export const ridingWeight: Prop = {
  name: 'weight',
  scale: 1.2,
  parts: [{ name: 'weight', at: [0, 0], shapes: weight }],
  clips: { Gruz: clip(1.3, move({ 'weight.x': '0 -330 line, 1.1 0', 'weight.turn': '1.05 0, 1.17 6, 1.3 0' })) },
};

const rollers = [-130, -65, 0, 65, 130].map(
  (x): Part => ({
    name: `roller_${x}`,
    at: [x, 17],
    shapes: [
      { d: ellipse(x, 17, 11), fill: '#ffe9a8', line: 0 },
      { d: `M${x - 8} 17h16`, line: 4, lineColor: '#d08a3c' },
    ],
  }),
);

/** Weights stand on it at y = 0. */
export const conveyor: Prop = {
  name: 'conveyor',
  ink: INK,
  scale: 1,
  parts: [
    {
      name: 'belt',
      at: [0, 0],
      shapes: [{ d: box(-14, 17, 352, 34, 17), fill: '#45a5ee', line: 6, shade: 0.4 }],
    },
    ...rollers,
  ],
  clips: { Conveer: clip(0.5, roll(0, 0.5, 1, ...rollers.map(({ name }) => name))) },
};

export const WHEELS = ['rear', 'front'];
const YELLOW = '#ffc933';
const RED = '#ff6b5e';
/** So far from its stop it is out of sight on the widest screen. */
const AWAY = 700;
const pane = (d: string): Shape => ({ d, fill: '#d5f1ff', line: 4, shade: 0.2, gloss: 0 });

/** A bus with an open upper deck; it looks to the right. */
export const bus: Prop = {
  name: 'bus',
  ink: INK,
  scale: 1,
  parts: [
    { name: 'drive', at: [0, 0], shapes: [{ ...groundShadow(0, -8, 330), d: ellipse(0, -8, 165, 10) }] },
    {
      name: 'body',
      at: [0, -30],
      on: 'drive',
      shapes: [
        { d: 'M-160 -170V-184Q-160 -192 -150 -192H122Q134 -192 136 -170', line: 6, lineColor: RED },
        { d: 'M-170 -28V-148Q-170 -174 -144 -174H126Q152 -174 158 -148L170 -80V-28Z', fill: YELLOW, line: 6, shade: 0.4 },
        ...[0, 1, 2, 3].map((i) => pane(box(-134 + 51 * i, -120, 46, 76, 10))),
        pane('M52 -78V-152Q52 -164 64 -164H130Q144 -164 147 -150L159 -78Z'),
      ],
    },
    { name: 'passengersTop', at: [-12, -172], on: 'body' },
    { name: 'passengersBot', at: [-57, -80], on: 'body' },
    { name: 'Pers_Driver', at: [103, -86], on: 'body', scale: 0.13 },
    {
      name: 'flank',
      at: [0, 0],
      on: 'body',
      shapes: [
        { d: box(0, -54, 342, 54, 8), fill: RED, line: 6, shade: 0.4, inside: [{ d: 'M-180 -62H180', line: 8, lineColor: '#ffffff' }] },
        ...[-160, 158].map((x): Shape => ({ d: box(x, -29, 36, 14, 7), fill: '#c9d1e6', line: 4 })),
        { d: ellipse(164, -58, 10, 14), fill: '#fff7b0', line: 4 },
      ],
    },
    ...WHEELS.map((name, i) => ({ ...wheel(name, [i ? 96 : -96, -36], 30), on: 'drive' })),
  ],
  clips: {
    Bus_Razvorot: clip(
      1.8,
      move({ 'drive.x': `0 ${AWAY} rise, 1.3 0`, 'drive.wide': '0 -1, 1.3 -1, 1.7 1' }),
      roll(0, 1.3, 3, ...WHEELS),
      event(1.3, 'event_change_plane'),
    ),
    Bus_Idle: clip(1, rattle('body', 0, 1, 2)),
    Bus_Start: clip(
      1.5,
      move({ 'drive.x': `0 0, 0.3 -3 fall, 1.5 ${AWAY}`, 'body.turn': '0 0, 0.5 -2, 1.5 0' }),
      roll(0.3, 1.5, 3, ...WHEELS),
    ),
  },
};
