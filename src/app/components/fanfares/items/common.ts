/** Colours, shapes and animations that several kinds of items share. */

import type { Shape } from '#workshop/drawing/paint';
import { ellipse, type Point, softStar } from '#workshop/drawing/path';
import { keys, type Moves, together } from '#workshop/figures/motion';
import { placed } from '#workshop/figures/pose';
import type { Part } from '#workshop/figures/prop';
import { sized } from '#workshop/figures/tracks';

export const RED = '#ff5d5d',
  ORANGE = '#ffa132',
  YELLOW = '#ffe14a',
  GREEN = '#62cf55',
  BLUE = '#45b6f5',
  VIOLET = '#9a7bea',
  PINK = '#ff7fc0',
  DARK = '#5a2430';
export const BRIGHT = [RED, ORANGE, YELLOW, GREEN, BLUE, VIOLET, PINK];

/** Returns the skins by name. A name consists of the kind and the number of the skin. */
export const skins = (kind: string, colors: Record<string, string>[]) => Object.fromEntries(colors.map((it, i) => [`${kind}_${i}`, it]));

/** Returns points at equal distances on a circle around the origin. The first one is at the top. */
export const ring = (count: number, radius: number): Point[] =>
  Array.from({ length: count }, (_, i): Point => {
    const angle = (i / count) * Math.PI * 2 - Math.PI / 2;
    return [Math.cos(angle) * radius, Math.sin(angle) * radius];
  });

export const shine = (x: number, y: number, size: number): Shape[] =>
  placed([{ d: ellipse(0, 0, size, size * 0.5), fill: '#ffffff', line: 0, alpha: 0.75 }], { x, y, turn: -40 });

/** Shows a part from the time `from` to the time `to`, and fades it out towards the end. */
export const flash = (part: string, from: number, to: number): Moves => ({
  ...fade(part, from + (to - from) * 0.45, to),
  show: {
    [part]: [
      [from, part],
      [to, null],
    ],
  },
});

export const fade = (part: string, from: number, to: number): Moves => ({
  tint: {
    [part]: [
      [0, 'ffffffff'],
      [from, 'ffffffff'],
      [to, 'ffffff00'],
    ],
  },
});

export const gone = (at: number, ...parts: string[]): Moves => ({ show: Object.fromEntries(parts.map((part) => [part, [[at, null]]])) });

/** A small smiling star that flies out when an item bursts. */
export const freedStar: Part = {
  name: 'freed',
  at: [0, 0],
  hidden: true,
  shapes: [
    { d: softStar(5, 58, 32), fill: YELLOW, line: 7 },
    { d: ellipse(-13, -4, 6, 8), fill: DARK, line: 0 },
    { d: ellipse(13, -4, 6, 8), fill: DARK, line: 0 },
    { d: 'M-11 12q11 12 22 0', line: 5, lineColor: DARK },
  ],
};

export const flyFree = (at: number): Moves =>
  together(flash('freed', at, at + 0.8), sized('freed', `${at} 0.3, ${at + 0.25} 1.2, ${at + 0.8} 1`), {
    move: { 'freed.y': keys(`${at} 0 rise, ${at + 0.4} -120 fall, ${at + 0.8} -60`), 'freed.turn': keys(`${at} -30, ${at + 0.8} 200`) },
  });
