/** Dimensions of the vending machine, for the game and for its pictures. `MACHINE` is its origin, relative to the centre of the screen. */
export const MACHINE = { x: 420, y: 460 };

/** Size of the machine's picture, and the position of the machine's origin in it. */
export const PICTURE = { w: 700, h: 1050, x: 368, y: 976 };

/** The x of the columns and the y of the shelves on which the characters stand, relative to the machine's origin. */
export const COLUMNS = [-212, -40, 168];
export const SHELVES = [-568, -323, -63];

/** Origin of the animation that moves the dancers, relative to the centre of the screen. */
export const STAGE = { x: 370, y: 0 };
