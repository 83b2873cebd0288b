/** Dimensions that the game and its drawings share. */

/** Width and height of the phone's screen, in units of the phone. The origin of these units is the centre of the screen. */
export const W = 898;
export const H = 1135;
/** Size of a key. The keypad has three columns. */
export const KEY = { w: W / 3, h: 190 };
export const PHONE_SCALE = 0.6;
/** Distances from the centre of the phone's screen to the edges of the phone's case. */
export const CASE = { side: 520, top: 860, bottom: 690 };

export const DIGITS = [0, 1, 2, 3, 4, 5, 6, 7, 8, 9] as const;
