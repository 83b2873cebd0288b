import type { Shape } from '#workshop/drawing/paint';
import { box, ellipse, smooth } from '#workshop/drawing/path';
import { clip, event, move } from '#workshop/figures/motion';
import type { Part, Prop } from '#workshop/figures/prop';
import { groundShadow } from '#workshop/scenery/plain';
import { rattle, roll, wheel } from '#workshop/scenery/vehicle';
import { INK, weight } from './balance.ts';

/** It rides out of the tower. */
export const ridingWeight: Prop = {
  name: 'weight',
  scale: 1.3,
  parts: [{ name: 'weight', at: [0, 0], shapes: weight }],
  clips: { Gruz: clip(1.3, move({ 'weight.x': '0 -420 line, 1.1 0', 'weight.turn': '1.05 0, 1.17 6, 1.3 0' })) },
};

const rollers = [-130, -65, 0, 65, 130].map(
  (x): Part => ({
    name: `roller_${x}`,
    at: [x, 19],
    shapes: [
      { d: ellipse(x, 19, 12), fill: '#ffe9a8', line: 0 },
      { d: `M${x - 9} 19h18`, line: 4, lineColor: '#d08a3c' },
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
      shapes: [
        { d: 'M-180 70L-90 30', line: 14, lineColor: '#7d8fb0' },
        { d: box(-30, 19, 384, 38, 19), fill: '#59607a', line: 6 },
      ],
    },
    ...rollers,
  ],
  clips: { Conveer: clip(0.5, roll(0, 0.5, 1, ...rollers.map(({ name }) => name))) },
};

const WHEELS = ['rear', 'front'];
const pane = (x: number, y: number, w: number, h: number): Shape => ({
  d: box(x, y, w, h, 12),
  fill: '#e2f6ff',
  line: 4,
  shade: 0.2,
  gloss: 0,
});

/** A double-decker that looks to the right. */
export const bus: Prop = {
  name: 'bus',
  ink: INK,
  scale: 1,
  parts: [
    { name: 'drive', at: [0, 0], shapes: [groundShadow(-20, -4, 300)] },
    {
      name: 'body',
      at: [0, -30],
      on: 'drive',
      shapes: [
        {
          d: smooth('-212 -22!, -214 -180, -190 -208, 0 -209, 170 -208, 204 -176, 214 -90, 214 -22!'),
          fill: '#ffc933',
          line: 7,
          shine: 0.5,
          inside: [{ d: 'M-220 -42H220', line: 10, lineColor: '#ff7462' }],
        },
        pane(-48, -166, 308, 66),
        pane(-48, -92, 308, 66),
        pane(158, -126, 90, 134),
      ],
    },
    { name: 'passengersBot', at: [-48, -59], on: 'body' },
    { name: 'Pers_Driver', at: [158, -72], on: 'body', scale: 0.19 },
    {
      name: 'dash',
      at: [0, 0],
      on: 'body',
      shapes: [
        { d: 'M112 -60H200', line: 14, lineColor: '#ff7462' },
        { d: ellipse(206, -42, 9, 12), fill: '#fffbe0', line: 4 },
      ],
    },
    ...WHEELS.map((name, i) => ({ ...wheel(name, [i ? 130 : -130, -25], 27), on: 'drive' })),
  ],
  clips: {
    Bus_Razvorot: clip(
      1.8,
      move({ 'drive.x': '0 520 rise, 1.3 0', 'drive.wide': '0 -1, 1.3 -1, 1.7 1' }),
      roll(0, 1.3, 3, ...WHEELS),
      event(1.3, 'event_change_plane'),
    ),
    Bus_Idle: clip(1, rattle('body', 0, 1, 2)),
    Bus_Start: clip(
      1.5,
      move({ 'drive.x': '0 0, 0.3 -14 fall, 1.5 520', 'body.turn': '0 0, 0.5 -2, 1.5 0' }),
      roll(0.3, 1.5, 3, ...WHEELS),
    ),
  },
};
