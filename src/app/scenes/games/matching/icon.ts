/*
 * Builds the game's animated icon: two pairs of white eyes against a dark sky, and a tomato
 * character in front of a yellow glow.
 */
import { foodPortrait } from '#components/pers/portrait';
import type { Shape } from '#workshop/drawing/paint';
import { ellipse } from '#workshop/drawing/path';
import { clip, hold } from '#workshop/figures/motion';
import type { Part } from '#workshop/figures/prop';
import { actor, cheer, icon } from '#workshop/scenery/icon';
import { flat } from '#workshop/scenery/plain';
import { DARK } from './pictures/fridge.ts';

/**
 * Both eyes belong to one part, so a motion on its name affects them together. They are 19 to each
 * side of `x`: with x = 62, they are centred on 43 and 81.
 */
const eyes = (name: string, x: number, y: number): Part => ({
  name,
  at: [x, y],
  shapes: [x - 19, x + 19].flatMap((middle): Shape[] => [
    { d: ellipse(middle, y, 17, 21), fill: '#ffffff', line: 0 },
    { d: ellipse(middle - 5, y + 3, 9, 11), fill: DARK, line: 0 },
    { d: ellipse(middle - 8, y - 1, 3), fill: '#ffffff', line: 0 },
  ]),
});

/**
 * The motions in `play` find their parts by name, so renaming a part means changing its motion
 * too.
 */
export const matchingIcon = icon({
  sky: [DARK, '#32357a'],
  ground: [flat(0, 110, 300, 12, '#7f8fd0'), { d: ellipse(-52, 36, 70, 80), fill: '#ffe9a0', line: 0, alpha: 0.9, blur: 12 }],
  parts: [eyes('upper', 62, -38), eyes('lower', 76, 56), ...actor('tomato', { x: -52, y: 104, scale: 0.21 }, foodPortrait('tomato'))],
  play: clip(1.8, hold('upper.high', 0.1, 0.4, 0.1, 0.1, 1), hold('lower.high', 1.2, 1.5, 0.1, 0.1, 1), cheer('tomato', 0.3, 1.3, 34)),
});
