/** Things in outer space, such as blinking stars and comets. */

import type { Art } from '../art.ts';
import type { Shape } from '../drawing/paint.ts';
import { darker, lighter } from '../drawing/paint.ts';
import { ellipse, smooth, softStar, sym } from '../drawing/path.ts';
import { clip, move, swing } from '../figures/motion.ts';
import { placed } from '../figures/pose.ts';
import type { Prop } from '../figures/prop.ts';
import { pulse } from '../figures/tracks.ts';
import { softer, sparkle, whoosh } from '../sound/effects.ts';
import type { Voice } from '../sound/synth.ts';
import { soft } from './plain.ts';
import { patch, stroke } from './setting.ts';

export const STAR_COLORS = { BLUE: '#8fe0ff', YELLOW: '#ffe478', PINK: '#ffa9dc' };

/** A star with a glow, centred on (0, 0). */
export const glowingStar = (r: number, fill: string): Shape[] => [
  { d: ellipse(0, 0, r * 1.1), fill, line: 0, alpha: 0.3, blur: r * 0.3 },
  { d: softStar(5, r, r * 0.55), fill, line: 0, shade: 0.35, shine: 0.8 },
];

/** A star that blinks, about 130 wide. */
const blinkStar: Prop = {
  name: 'animStars',
  scale: 0.8,
  skins: Object.fromEntries(Object.entries(STAR_COLORS).map(([name, paint]) => [name, { paint }])),
  parts: [{ name: 'star', at: [0, 0], shapes: glowingStar(64, '@paint') }],
  clips: {
    STAR_1: clip(3, swing('star.turn', 0, 3, 1, 14), pulse('star', 0, 3, 2, 1.2, 0.7)),
  },
};

/**
 * A comet with two animations. In the first one, it flies from the top right to a point above the origin. In the second one, it flies from there
 * to the top left. With `side` = -1, left and right are swapped.
 */
function comet(number: string, color: string, side: 1 | -1): Prop {
  const tail = (length: number, width: number, fill: string, alpha: number): Shape => ({
    d: smooth(`-20 0, 10 ${-width}, ${length * 0.4} ${-width * 0.6}, ${length} 0!, ${length * 0.4} ${width * 0.6}, 10 ${width}`),
    fill,
    line: 0,
    alpha,
    blur: 5,
  });
  const flight = (x: number[], y: string, turn: number[]) =>
    clip(
      1.8,
      move({
        'tail.x': `0 ${side * x[0]!} line, 1.8 ${side * x[1]!}`,
        'tail.y': y,
        'tail.turn': `0 ${side * turn[0]!} line, 1.8 ${side * turn[1]!}`,
        'head.turn': `0 0 line, 1.8 ${side * -360}`,
      }),
    );
  return {
    name: `comet_${number}`,
    scale: 0.7,
    parts: [
      { name: 'tail', at: [0, 0], shapes: placed([tail(560, 62, color, 0.45), tail(380, 34, '#ffffff', 0.6)], { mirrored: side < 0 }) },
      { name: 'head', at: [0, 0], on: 'tail', shapes: glowingStar(70, color) },
    ],
    clips: {
      [`kometa_${number}_IN`]: flight([2200, 0], '0 -1450 rise, 1.8 -420', [-38, 0]),
      [`kometa_${number}_OUT`]: flight([0, -2200], '0 -420 fall, 1.8 -1750', [0, 44]),
    },
  };
}

export const cometSound: Voice[] = [...softer(0.5, whoosh(1.4)), ...softer(0.5, sparkle())];

/** Entries for a game's `art.ts` that create the blinking star and the two comets. `folder` is the start of their paths. */
export const spaceArt = (folder: string) =>
  ({
    skeletons: { [`${folder}anim-stars`]: blinkStar },
    atlases: {
      [`${folder}comet-1`]: { 'comet-1': comet('01', STAR_COLORS.YELLOW, 1), 'comet-2': comet('02', STAR_COLORS.BLUE, -1) },
    },
    pageNames: { [`${folder}anim-stars`]: 'anim-stars-src.png', [`${folder}comet-1`]: 'comet-1-src.png' },
  }) satisfies Art;

/** A planet with a ring, centred on (0, 0). The ring is 180 wide. */
export const ringedPlanet = (fill: string, ring = '#ffe6b0'): Shape[] => [
  stroke(ellipse(0, 0, 90, 22), 11, ring),
  { ...soft(ellipse(0, 0, 56), fill, 0.7), inside: [-26, -2].map((y) => stroke(`M-60 ${y}q60 18 120 0`, 9, lighter(fill, 0.35))) },
  stroke('M-90 0A90 22 0 0 0 90 0', 11, ring),
];

/** A flame that points down from (0, `y`). `half` is half its width. */
export function jetFlame(y: number, half: number, length: number): Shape[] {
  const tongue = (k: number, long: number) =>
    sym(`0 ${y}, ${half * k} ${y + long * 0.15}, ${half * k * 0.77} ${y + long * 0.53}, 0 ${y + long}!`);
  return [{ d: tongue(1, length), fill: '#ffa53d', line: 0, shade: 0.3 }, patch(tongue(0.56, length * 0.66), '#fff3a8')];
}

/** A crater, centred on (x, y). `r` is half its width. */
export const crater = (x: number, y: number, r: number, rim: string, floor: string): Shape[] =>
  placed([soft(ellipse(0, 0, 110, 32), rim, 0.4), { d: ellipse(0, -3, 80, 18), fade: [darker(floor, 0.11), floor], line: 0 }], {
    x,
    y,
    scale: r / 110,
  });
