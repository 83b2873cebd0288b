/** Sizes and positions that the game and the pictures share. */

/** Position and size of the fridge. `x` is relative to the centre of the screen. `inner` is the visible part of the inside. */
export const FRIDGE = { x: 80, y: 556, w: 850, h: 940, inner: { w: 770, h: 830, y: -18 } };

/** The x of the columns in which the characters stand, relative to the centre of the fridge. `rows` contains the y of their feet. */
export const columns = [-186, 186];
export const rows = [-62, 350];

/**
 * `w` and `h` are the maximum size of a character, and `area` is the area in which it can be tapped. `middle` is the height above its feet at which
 * the helper hand taps it.
 */
export const figure = { w: 300, h: 270, area: [-175, -300, 350, 350], middle: 150, fadeMs: 300 } as const;

/** The hinges are on the right. `openWidth` is the visible width of the open door, and `afterMs` the pause before the door moves. */
export const door = { openWidth: 204, afterMs: 500, ms: 300 };
