/** The measures of the vending machine, for the game and for its pictures. Its origin, from the middle of the screen: */
export const MACHINE = { x: 420, y: 460 };

/** Where the characters' feet are, from there. */
export const COLUMNS = [-230, -40, 170];
export const SHELVES = [-568, -323, -63];

/** The origin of the stage on which they dance, from the middle of the screen. */
export const STAGE = { x: 370, y: 0 };
