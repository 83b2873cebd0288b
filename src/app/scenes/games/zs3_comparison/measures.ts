/** The sizes that the pictures and the game share. Whatever is seen from left to right is counted from the balance's mast. */

/** A narrower screen shows the whole scene smaller, standing on its lower edge. */
export const LEAST_WIDTH = 1860;
/** The mast is so far left of the screen's middle. */
export const OFF_CENTRE = 124;

/** Where one stands on the bottom, the middle and the top floor, in the station, in the house of the weights and in the cabins. */
export const FLOORS = [1004, 757, 510] as const;
export const GROUND = 1050;

/** Where the open floors of the house begin and end, and where the stacks stand. */
export const HOUSE = { left: -792, right: -440, stacks: -617 };
/** Where the station begins, where its signs hang and where a bus stops. */
export const STATION = { left: 440, signs: 547, stop: 846 };
export const WEIGHT = { w: 63, h: 88 };

/** The character slot's "С" is a Cyrillic letter. */
export const PANS = { weights: 'platformWeights', characters: 'platformСharacter' };
