/*
 * Draws the vending machine as one still picture, without the characters. The shapes are laid out
 * around the machine's origin and moved by `PICTURE` at the very end, so (0, 0) lands on (368,
 * 976) in the image. `draft.ts` subtracts the same offset when it places the sprite, which keeps
 * the painted shelves under the characters.
 */
import type { Shape } from '#workshop/drawing/paint';
import { box, ellipse, smooth, star } from '#workshop/drawing/path';
import type { Scene } from '#workshop/drawing/scene';
import { placed } from '#workshop/figures/pose';
import { flat, ovalShadow } from '#workshop/scenery/plain';
import { awningStripe } from '#workshop/scenery/room';
import { PICTURE, SHELVES } from '../machineSize.ts';

const BODY = '#9a6fe0';
/**
 * The x of the machine's axis. With the offset of 368 it falls on 350, the middle of the 700 wide
 * picture.
 */
const MIDDLE = -18;

/**
 * `y` is the line on which the characters stand. The plank is 18 high around y + 7, so it reaches
 * from y - 2 to y + 16, and its shadow lies below.
 */
const board = (y: number): Shape[] => [
  flat(MIDDLE, y + 21, 600, 12, '#7f63c4'),
  { d: box(MIDDLE, y + 7, 600, 18, 4), fill: '#ffc46b', line: 0, shade: 0.4 },
];

/** The light of a lamp under the roof. */
const lamplight: Shape[] = [
  { d: ellipse(MIDDLE, -800, 280, 420), fill: '#ffe3f0', line: 0, alpha: 0.45, blur: 60 },
  { d: ellipse(MIDDLE, -770, 190, 60), fill: '#fff3b8', line: 0, alpha: 0.8, blur: 22 },
  { d: box(MIDDLE, -776, 150, 26, 13), fill: '#fffbe0', line: 4, lineColor: '#e8b04a' },
];

/**
 * Later shapes cover earlier ones, so the awning comes last and hides the upper edge of the body.
 * Its seven stripes alternate from white at both ends to orange in the middle; the remainder of a
 * negative odd number is -1, which also counts as white.
 */
const shapes: Shape[] = [
  ovalShadow(MIDDLE + 10, 42, 350, 22),
  { d: box(MIDDLE, -400, 624, 884, 36), fill: BODY, line: 7, shade: 0.45, shine: 0.4 },
  {
    d: box(MIDDLE, -432, 580, 780, 20),
    fade: ['#c3a9f5', '#a88be6'],
    line: 6,
    shade: 0.25,
    gloss: 0,
    inside: [...lamplight, ...SHELVES.flatMap(board)],
  },
  { d: box(-110, 0, 330, 46, 18), fill: '#553a86', line: 5, gloss: 0 },
  ...['#ffd34d', '#7ddc8c', '#ff8fb0'].map((fill, i): Shape => ({ d: ellipse(116 + i * 56, 0, 19), fill, line: 5, shine: 0.8 })),
  {
    d: smooth(`${MIDDLE - 150} -870!, ${MIDDLE - 100} -940, ${MIDDLE} -968, ${MIDDLE + 100} -940, ${MIDDLE + 150} -870!`),
    fill: BODY,
    line: 7,
    shine: 0.6,
  },
  { d: star(MIDDLE, -926, 28), fill: '#ffd84d', line: 5 },
  ...[-3, -2, -1, 0, 1, 2, 3].flatMap((i) =>
    placed(awningStripe(i % 2 ? '#ffffff' : '#ffa12e', 13), { x: MIDDLE + i * 89, y: -836, scale: 0.475 }),
  ),
];

/** The vending machine, a booth under a striped roof. The positions in `machineSize.ts` are relative to its origin. */
export const machine: Scene = { w: PICTURE.w, h: PICTURE.h, shapes: placed(shapes, PICTURE) };
