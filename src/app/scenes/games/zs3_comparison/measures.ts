/** The sizes that the pictures and the game share. Whatever is seen from left to right is counted from the balance's mast. */

/** A narrower screen shows the whole scene smaller, standing on its lower edge. */
export const LEAST_WIDTH = 1860;
/** The mast is so far left of the screen's middle. */
export const OFF_CENTRE = 124;

/** Where one stands on the bottom, the middle and the top floor, on the roads, on the shelves of the weights and in the cabins. */
export const FLOORS = [1004, 757, 510] as const;
export const GROUND = 1050;

/** The middle of the shelves with the weights. */
export const SHELVES = -617;
/** Where the station's roads begin, from where one leaps into the cabin, and where a bus stops. */
export const STATION = { left: 440, leap: 547, stop: 690 };
export const WEIGHT = { w: 63, h: 88 };

/** The character slot's "С" is a Cyrillic letter. */
export const PANS = { weights: 'platformWeights', characters: 'platformСharacter' };
/** The part that carries the three boards with the numbers and the sign. */
export const BOARD = 'beam';
