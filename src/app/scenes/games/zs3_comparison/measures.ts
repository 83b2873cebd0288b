/** The sizes that the pictures and the game share. */

/** A narrower screen shows the whole scene smaller, standing on its lower edge. */
export const LEAST_WIDTH = 1920;

/** Where one stands on the bottom, the middle and the top floor, in the station and on the lifts. */
export const FLOORS = [940, 705, 470] as const;

export const STATION_WIDTH = 490;
export const WEIGHT = { w: 60, h: 66 };

/** The character slot's "С" is a Cyrillic letter. */
export const PANS = { weights: 'platformWeights', characters: 'platformСharacter' };
