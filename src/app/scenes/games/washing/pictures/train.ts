/*
 * Draws the train as two props, an engine and a wagon, each a list of parts with clips that move
 * those parts by name. A part with `on` hangs from another part, so a lurch of `frame` or `back`
 * carries its attached parts along. The engine's `stop` clip also fires `moveback` at 0.45 s,
 * `run_stop_vagons` at 0.5 s and `movestop` at 1.35 s, and `ToyEngine` listens for exactly these
 * names. The wagon's empty `food1` to `food3` parts match the seat names in the washing config,
 * and its white and grey parts are the ones passed to `colorClips`.
 */
import { box, ellipse, smooth, thick } from '#workshop/drawing/path';
import { clip, event, move, together } from '#workshop/figures/motion';
import type { Part, Prop } from '#workshop/figures/prop';
import { sized } from '#workshop/figures/tracks';
import { lurch, rattle, roll, wheel } from '#workshop/scenery/vehicle';
import { soapBubble } from '#workshop/scenery/water';
import { colorClips } from '../../washingBase/pictures/wagonColors.ts';
import { foam } from '../../washingBase/pictures/water.ts';

/**
 * Outline colour of both props. The dots on the tub repeat the value as a literal, so a change
 * here does not reach them.
 */
const INK = '#4b2a3f';
const PAINT = '#a678e6';
const TRIM = '#62dccb';
/**
 * These must equal the names given to `wheel` in the engine's parts, because the three wheel clips
 * find their targets by name.
 */
const WHEELS = ['wheel_1', 'wheel_2', 'wheel_3'];

/**
 * The centre is given twice: the shapes use the coordinates of the whole figure, and `at` is the
 * part's own point. With both equal, the bubble swells around its middle. At y -226 it sits just
 * above the funnel's yellow rim, whose top edge is at -216.
 */
const bubble = (name: string, r: number): Part => ({ name, at: [-36, -226], on: 'frame', shapes: soapBubble(-36, -226, r) });

/**
 * Lets one bubble grow, rise 50 units, drift sideways and vanish, all within 1.2 s from `from`. In
 * the 2 s `cabine` clip, `from` can therefore be 0.8 at the latest.
 */
const floatsUp = (name: string, from: number, drift: number) => {
  // With `from` 0.75, the bubble has no size until 0.75 s, is full size at 1.15 s, swells to 1.1
  // at 1.85 s and is gone at 1.95 s.
  const size = `0 0, ${from} 0 rise, ${from + 0.4} 1, ${from + 1.1} 1.1, ${from + 1.2} 0`;
  // Both tracks end at `from + 1.2`. The bubble has shrunk to nothing by the time it reaches the
  // top, so its jump back to the funnel cannot be seen.
  return together(
    move({ [`${name}.x`]: `${from} 0, ${from + 1.2} ${drift}`, [`${name}.y`]: `${from} 0 rise, ${from + 1.2} -50` }),
    sized(name, size),
  );
};

/**
 * A toy steam engine with an open cab, whose funnel blows soap bubbles. Its front is short, so that it cannot be seen while the engine waits just
 * beyond the edge of the screen.
 */
export const toyEngine: Prop = {
  name: 'tractor_head',
  ink: INK,
  scale: 1,
  parts: [
    { name: 'frame', at: [50, -50] },
    bubble('bubble_1', 17),
    bubble('bubble_2', 12),
    { name: 'seat', at: [170, -100], on: 'body', shapes: [{ d: box(186, -150, 34, 110, 15), fill: TRIM, line: 7 }] },
    { name: 'mascot', at: [112, -166], on: 'body', scale: 1.15 },
    {
      name: 'body',
      at: [50, -50],
      on: 'frame',
      shapes: [
        { d: smooth('-50 -140!, -52 -176, -68 -204!, -4 -204!, -20 -176, -22 -140!'), fill: TRIM, line: 7 },
        { d: box(-36, -208, 74, 16, 8), fill: '#ffd34d', line: 7 },
        { d: ellipse(26, -154, 20, 22), fill: '#ffd34d', line: 7 },
        {
          d: box(0, -106, 176, 92, 42),
          fill: PAINT,
          line: 7,
          shine: 1,
          inside: [-44, 6].map((x) => ({ d: `M${x} -160V-50`, line: 10, lineColor: '#ffd34d' })),
        },
        { d: ellipse(-84, -108, 10, 19), fill: '#fff3a8', line: 6 },
        { d: smooth('56 -168!, 82 -168!, 96 -128, 150 -124!, 206 -124!, 206 -56!, 56 -56!'), fill: PAINT, line: 7, shine: 0.6 },
        { d: box(64, -56, 296, 20, 10), fill: TRIM, line: 7 },
        { d: smooth('-70 -56!, -94 -14!, -62 -14!, -52 -56!'), fill: '#ffd34d', line: 6 },
      ],
    },
    wheel('wheel_1', [-24, -29], 29, '#ffd34d'),
    wheel('wheel_2', [44, -29], 29, '#ffd34d'),
    wheel('wheel_3', [142, -50], 50, '#ffd34d'),
  ],
  clips: {
    wheels: clip(0.5, roll(0, 0.5, -1, ...WHEELS)),
    wheels3: clip(0.8, roll(0, 0.8, 1, ...WHEELS)),
    wheels4: clip(0.3, roll(0, 0.3, 0.2, ...WHEELS)),
    stop: clip(1.4, lurch('frame', 0, 1.2, -5), event(0.45, 'moveback'), event(0.5, 'run_stop_vagons'), event(1.35, 'movestop')),
    cabine: clip(2, rattle('body', 0, 2, 2), floatsUp('bubble_1', 0.05, -24), floatsUp('bubble_2', 0.75, 20)),
    start: clip(0.8, lurch('frame', 0, 0.8, 5)),
  },
};

/** A small bathtub on wheels in the colour of its passengers. The passenger in the middle sits higher, in a tub of its own behind the two others. */
export const tubWagon: Prop = {
  name: 'wagon',
  ink: INK,
  scale: 1,
  parts: [
    { name: 'hook', at: [-120, -56], shapes: [{ d: thick('M-90 -56H-176', 10), fill: '#d8dde8', line: 6 }] },
    {
      name: 'back',
      at: [0, -50],
      shapes: [
        {
          d: ellipse(0, -112, 120, 24),
          fill: '#a6a6a6',
          line: 7,
          shade: 0.3,
          gloss: 0,
        },
      ],
    },
    { name: 'food2', at: [0, -236], on: 'back' },
    { name: 'foam', at: [0, -50], on: 'back', shapes: [foam(-46, -184, 0.34), foam(46, -184, 0.34)] },
    {
      name: 'upper',
      at: [0, -50],
      on: 'back',
      shapes: [
        { d: smooth('-70 -176!, 70 -176!, 66 -90!, -66 -90!'), fill: '#e4e4e4', line: 7, shade: 0.3 },
        { d: box(0, -176, 158, 18, 9), fill: '#ffffff', line: 7, shade: 0.3 },
      ],
    },
    { name: 'front_foam', at: [0, -50], on: 'back', shapes: [foam(-66, -112, 0.5), foam(66, -112, 0.5)] },
    { name: 'food1', at: [-74, -156], on: 'back' },
    { name: 'food3', at: [74, -156], on: 'back' },
    {
      name: 'body',
      at: [0, -50],
      on: 'back',
      shapes: [
        {
          d: smooth('-120 -106!, 120 -106!, 112 -60, 76 -30, -76 -30, -112 -60'),
          fill: '#ffffff',
          line: 7,
          shade: 0.3,
          inside: [-80, -40, 0, 40, 80].map((x, i) => ({ d: ellipse(x, i % 2 ? -58 : -72, 9), fill: '#4b2a3f', line: 0, alpha: 0.14 })),
        },
        { d: box(0, -106, 258, 20, 10), fill: '#ffffff', line: 7, shade: 0.3 },
      ],
    },
    { name: 'soap', at: [0, -50], on: 'back', shapes: [foam(-98, -104, 0.36), foam(102, -102, 0.3)] },
    wheel('wheel_l', [-68, -26], 26, '#e9edf5', '#8f97ab'),
    wheel('wheel_r', [68, -26], 26, '#e9edf5', '#8f97ab'),
  ],
  clips: { stop: clip(0.7, lurch('back', 0, 0.7, -5)), ...colorClips('back', 'upper', 'body') },
};
