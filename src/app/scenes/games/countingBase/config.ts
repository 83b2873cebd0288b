/** Numbers and positions that all counting games share. */

import type { Room } from '#kit/cast/figures';

/** The y of the shelves, with one plate on each. */
export const SHELVES = [350, 640, 930];

/** Number of rounds. A new guest comes in each round. */
export const ROUNDS = 3;
/** Number of plates from which the child chooses. */
export const BOXES = SHELVES.length;
/** Numbers that a guest can ask for, and possible numbers of characters on a plate. */
export const NUMBERS = [1, 2, 3, 4, 5];

/**
 * Positions of the characters on a plate, and the room for each of them, by their number. The fewer there are, the larger they are. Only their arms
 * overlap, so that they can be counted.
 */
export const seats: Readonly<Record<number, { room: Room; places: readonly (readonly [x: number, y: number])[] }>> = {
  1: { room: { w: 320, h: 255 }, places: [[0, 22]] },
  2: {
    room: { w: 262, h: 250 },
    places: [
      [-134, 22],
      [134, 22],
    ],
  },
  3: {
    room: { w: 202, h: 240 },
    places: [
      [-182, 14],
      [0, 26],
      [182, 14],
    ],
  },
  4: {
    room: { w: 160, h: 230 },
    places: [
      [-201, 12],
      [-67, 28],
      [67, 12],
      [201, 28],
    ],
  },
  5: {
    room: { w: 134, h: 215 },
    places: [
      [-220, 10],
      [-110, 30],
      [0, 10],
      [110, 30],
      [220, 10],
    ],
  },
};

/** When the child picks up a plate, the number and the name of its characters are spoken, with this pause in between. */
export const REMARKS_APART_MS = 500;

/** Distance from the guest's mouth within which a plate is accepted. */
export const REACH = 200;

/** Delay before the first guest comes. */
export const FIRST_GUEST_MS = 1500;
/** Interval at which a random character on the plates moves. */
export const IDLE_MS = 1000;
export const HINT_MS = 1800;
