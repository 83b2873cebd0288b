/** What the game and its drawings agree on. */

/** The phone's screen, in the phone's own units; its middle is their origin. */
export const W = 898;
export const H = 1135;
export const PHONE_SCALE = 0.6;
/** How far the case reaches from the screen's middle: to either side, up and down. */
export const CASE = { side: 520, top: 860, bottom: 690 };

export const DIGITS = [0, 1, 2, 3, 4, 5, 6, 7, 8, 9] as const;
