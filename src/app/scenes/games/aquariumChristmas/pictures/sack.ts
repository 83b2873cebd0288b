/*
 * Defines how the shared bag looks in this game, once open and once tied, each with a back and a
 * front layer. The open outline is used twice: filled at the back, and as a bare line in front, so
 * that the front layer does not cover what lies between. The reindeer and the sleigh use the same
 * object, so the sack looks the same when it changes hands.
 */
import type { Shape } from '#workshop/drawing/paint';
import { ellipse, join, star, sym } from '#workshop/drawing/path';
import { placed } from '#workshop/figures/pose';
import { ribbonBow } from '#workshop/scenery/emblems';
import { type BagLook, GUESTS } from '../../aquariumBase/pictures/bag.ts';

const CLOTH = { fill: '#f2504d', line: 8, shade: 0.55 };
const FUR = { fill: '#ffffff', line: 7, shade: 0.35 };

/**
 * Right half of the outline, from the top to the bottom on the middle line; `sym` adds the left
 * half.
 */
const OPEN = sym('0 -284, 150 -284!, 128 -236, 166 -176, 186 -92, 172 -26, 116 -2, 0 2');
/**
 * Shares its last four points with `OPEN`, so the lower part of the sack keeps its shape when it
 * is tied.
 */
const TIED = sym('0 -256, 40 -256, 126 -238, 170 -176, 186 -92, 172 -26, 116 -2, 0 2');

/** Stars on the sack that mark the free places for baubles. */
const places = GUESTS.flatMap(([x, y]): Shape[] => [
  { d: ellipse(x, y, 45), fill: '#c93645', line: 0 },
  { d: star(x, y + 2, 24), fill: '#ffb48a', line: 0 },
]);

/** A red sack with a brim of fur. */
export const sack: BagLook = {
  open: {
    back: [
      { d: ellipse(0, -298, 150, 36), ...FUR },
      { d: ellipse(0, -296, 130, 24), fill: '#7a2238', line: 0 },
      { d: OPEN, ...CLOTH },
      ...places,
    ],
    front: [
      { d: OPEN, line: 2 },
      { d: join(...[-4, -3, -2, -1, 0, 1, 2, 3, 4].map((i) => ellipse(i * 34, -262 - i * i * 1.5, 25, 22))), ...FUR },
    ],
  },
  tied: {
    back: [
      { d: sym('0 -312, 72 -314!, 30 -244!, 0 -244'), ...CLOTH },
      { d: join(...[-2, -1, 0, 1, 2].map((i) => ellipse(i * 30, -306 + i * i * 2, 24, 21))), ...FUR },
      { d: TIED, ...CLOTH },
    ],
    front: placed(ribbonBow('#ffcf4a', 10), { y: -258, scale: 0.62 }),
  },
  tag: '#ffcf4a',
  guestScale: 1.36,
};
