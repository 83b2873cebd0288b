/** What the screen and the pictures of the fridge agree on. */

/** Its middle is `x` to the right of the screen's; `inner` is what one sees of its inside. */
export const FRIDGE = { x: 80, y: 556, w: 850, h: 940, inner: { w: 770, h: 830, y: -18 } };

/** Where the characters stand, from the middle of the fridge. */
export const columns = [-186, 186];
export const rows = [-62, 350];

/** Into what a character fits, what a finger may tap for it, and how far above its feet the hand does. */
export const figure = { w: 300, h: 270, area: [-175, -300, 350, 350], middle: 150, fadeMs: 300 } as const;

/** It swings about the fridge's right side; open, it is seen so wide. */
export const door = { openWidth: 204, afterMs: 500, ms: 300 };
