import type { Shape } from '#workshop/drawing/paint';
import { box, ellipse, smooth } from '#workshop/drawing/path';
import { cloud, hills, type Scene } from '#workshop/drawing/scene';
import { placed } from '#workshop/figures/pose';

const flat = (x: number, y: number, w: number, h: number, fill: string, r = 0): Shape => ({ d: box(x, y, w, h, r), fill, line: 0 });

const WALL = '#ecdffc';
/** The part of the screen between the upper and the lower tiles, as wide as the widest screen. */
const [WIDE, HIGH] = [2400, 844];
/** Where the floor begins. */
const GROUND = 716;

/** An arched window, around the middle of its sill: one stands behind the balance, which is left of the screen's middle. */
const arch = (x: number, y: number, grow: number) =>
  smooth(
    `${x - 170 - grow} ${y + grow}!, ${x - 170 - grow} ${y - 270}, ${x - 120 - grow} ${y - 380 - grow}, ${x} ${y - 428 - grow}, ${x + 120 + grow} ${y - 380 - grow}, ${x + 170 + grow} ${y - 270}, ${x + 170 + grow} ${y + grow}!`,
  );
const view: Shape[] = [
  ...placed([cloud(0, 0, 0.42)], { x: -84, y: -262 }),
  ...placed([hills(700, 300, 90, 70, 2, '#cfe9c6'), hills(700, 300, 150, 50, 3, '#bfe0b4')], { x: -350, y: -210 }),
];
const pane: Shape[] = [
  { d: arch(0, 0, 22), fill: '#f8f0ff', line: 0, shade: 0.3 },
  { d: arch(0, 0, 0), fade: ['#c5e6fb', '#e9f6ff'], line: 0, inside: view },
  flat(0, -200, 12, 460, '#f8f0ff'),
  flat(0, -190, 350, 12, '#f8f0ff'),
  { d: box(0, 22, 440, 34, 12), fill: '#fdf7ff', line: 0, shade: 0.3 },
];

export const hall: Scene = {
  w: WIDE,
  h: HIGH,
  shapes: [
    flat(WIDE / 2, GROUND / 2, WIDE, GROUND, WALL),
    ...Array.from({ length: 5 }, (_, i) => placed(pane, { x: WIDE / 2 - 60 + (i - 2) * 560, y: 470 })).flat(),
    flat(WIDE / 2, GROUND - 52, WIDE, 104, '#dccaf3'),
    ...Array.from(
      { length: 20 },
      (_, i): Shape => ({ d: box(60 + i * 120, GROUND - 48, 92, 58, 12), fill: '#e6d8f8', line: 0, shade: 0.2 }),
    ),
    flat(WIDE / 2, GROUND - 104, WIDE, 14, '#f6eeff'),
    flat(WIDE / 2, GROUND - 7, WIDE, 14, '#c9b4e6'),
  ],
};

/** The upper edge of the wall: of this picture the lower half is seen. */
export const garland: Scene = {
  w: 240,
  h: 236,
  shapes: [
    flat(120, 118, 244, 240, WALL),
    flat(120, 140, 244, 52, '#f8f0ff'),
    flat(120, 170, 244, 10, '#d9c6f0'),
    ...['#ffd9e2', '#fff0c2', '#cdeede', '#d3e6fb'].map(
      (fill, i): Shape => ({
        d: smooth(`${4 + i * 60} 174!, ${56 + i * 60} 174!, ${30 + i * 60} 226!`),
        fill,
        line: 0,
        shade: 0.25,
      }),
    ),
  ],
};

/** Of the floor's picture the upper half is seen. */
export const floor: Scene = {
  w: 360,
  h: 491,
  shapes: [
    flat(180, 245, 364, 495, '#f3d6b4'),
    ...[0, 62, 134].flatMap((y, row): Shape[] => [
      flat(180, y + 2, 364, 4, '#e2bd95'),
      flat(90 + ((row * 130) % 360), y + 32, 4, 64, '#e2bd95'),
    ]),
  ],
};

/** A shelf that comes out of the wall on the right. Those who stand on it stand a little behind its front edge. */
export const shelf: Scene = {
  w: 760,
  h: 130,
  shapes: placed(
    [
      { d: ellipse(40, 44, 390, 14), fill: '#7a5aa0', line: 0, alpha: 0.25, blur: 6 },
      { d: smooth('-352 -52!, 420 -52!, 420 -10!, -372 -10!'), fill: '#ffe6c0', line: 0, shade: 0.2 },
      { d: box(30, 8, 804, 42, 12), fill: '#f6bd78', line: 0, shade: 0.5, gloss: 0.8 },
      { d: 'M-350 14H420', line: 5, lineColor: '#e3a25c', alpha: 0.6 },
    ],
    { x: 380, y: 65 },
  ),
};
