/** Sizes and positions that the game and the pictures share. */

/** `x` is relative to the centre of the screen. `inner` is the visible part of the inside. */
export const FRIDGE = { x: 80, y: 556, w: 850, h: 940, inner: { w: 770, h: 830, y: -18 } };

/** Positions of the characters, relative to the centre of the fridge. */
export const columns = [-186, 186];
export const rows = [-62, 350];

/** Largest size of a character, the area that a finger can tap, and the height above the feet at which the hint taps. */
export const figure = { w: 300, h: 270, area: [-175, -300, 350, 350], middle: 150, fadeMs: 300 } as const;

/** The hinges are on the right side of the fridge. `openWidth` is the visible width of the open door. */
export const door = { openWidth: 204, afterMs: 500, ms: 300 };
