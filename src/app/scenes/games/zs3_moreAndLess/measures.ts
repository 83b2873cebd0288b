/** The sizes that the pictures and the game share. Whatever is seen from left to right is counted from the middle of the screen. */

/** Where the box stands on the belt while it is worked on, and how high each of its two rows is. */
export const BOX = { x: -390, y: 590, row: 140 };

/** The belt moves so fast, in units a second, and so far to bring a box and to take it away. */
export const BELT = { speed: 800, bringing: 1920, removing: 1200 };

export const POOL_TOP = 826;
