/** Numbers and positions that all counting games share. */

/** The y of the shelves, with one plate on each. */
export const SHELVES = [350, 640, 930];

/** Number of rounds. A new guest comes in each round. */
export const ROUNDS = 3;
/** Number of plates from which the child chooses. */
export const BOXES = SHELVES.length;
/** Numbers that a guest can ask for, and possible numbers of characters on a plate. */
export const NUMBERS = [1, 2, 3, 4, 5];

/** Positions of the characters on a plate, by their number. */
export const seats: Readonly<Record<number, readonly (readonly [x: number, y: number])[]>> = {
  1: [[0, 10]],
  2: [
    [-50, 10],
    [50, 10],
  ],
  3: [
    [-100, 10],
    [0, 10],
    [100, 10],
  ],
  4: [
    [-150, 10],
    [-50, 40],
    [50, 10],
    [150, 40],
  ],
  5: [
    [-200, 10],
    [-100, 40],
    [0, 10],
    [100, 40],
    [200, 10],
  ],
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
/** Time in which the last guest moves to the middle of the screen. */
export const TO_MIDDLE_MS = 700;
