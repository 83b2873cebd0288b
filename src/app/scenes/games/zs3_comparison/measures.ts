/** The sizes that the pictures and the game share. Whatever is seen from left to right is counted from the balance's mast. */

/** A narrower screen shows the whole scene smaller, standing on its lower edge. */
export const LEAST_WIDTH = 1770;
/** The mast is so far left of the screen's middle. */
export const OFF_CENTRE = 72;

/** Where one stands on the bottom, the middle and the top floor, in the station and on the lifts. */
export const FLOORS = [996, 743, 490] as const;
export const GROUND = 1050;

/** The tower ends here, and the stacks stand here. */
export const TOWER = { right: -772, stacks: -606 };
/** Where the station begins, where its signs hang and where a bus stops. */
export const STATION = { left: 444, signs: 520, stop: 772 };
export const WEIGHT = { w: 63, h: 88 };

/** The character slot's "С" is a Cyrillic letter. */
export const PANS = { weights: 'platformWeights', characters: 'platformСharacter' };
