/** Dimensions that the pictures and the game share. Horizontal positions are relative to the mast of the balance. */

/** Minimum width of a screen that shows the scene at full size. On a narrower screen, the scene is scaled down, and stands on the lower edge. */
export const LEAST_WIDTH = 1860;

/** The y of the bottom, the middle and the top floor. The bus station, the shelves with the weights and the cabins are at these heights. */
export const FLOORS = [1004, 757, 510] as const;
export const GROUND = 1050;

/** The x of the middle of the shelves with the weights, and their width. */
export const SHELVES = { x: -680, w: 480 };
/** The x at which the bus station begins, the x from which the characters jump into the cabin, and the x at which a bus stops. */
export const STATION = { left: 440, leap: 547, stop: 690 };
export const WEIGHT = { w: 63, h: 88 };

/**
 * Names of the slots in the balance's skeleton that hold the weights and the characters. The "С" in the second name is a Cyrillic letter, so copy the
 * name instead of typing it.
 */
export const PANS = { weights: 'platformWeights', characters: 'platformСharacter' };
