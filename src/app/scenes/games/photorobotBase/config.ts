/** Characters that never appear as a wrong part in any strip puzzle. `NO_BOTTOM_DECOYS` are excluded only from the lower strips. */
// biome-ignore format: a list of names
export const NO_DECOYS = [
  'AppleYellow', 'BlackberryBlack', 'CabbagePurple', 'Chocolate', 'CornBlack', 'EggplantWhite', 'Garlic', 'GrapesPink', 'GrapesPurple',
  'IcecreamPink', 'JellyPink', 'JellyBlue', 'Mafin', 'Melon', 'Mulberry', 'MushroomBrown', 'Potato', 'RadishBlack', 'RadishPink',
  'Strawberry', 'Tomato',
] as const;

// biome-ignore format: a list of names
export const NO_BOTTOM_DECOYS = [
  'Banana', 'Broccoli', 'CornYellow', 'EggplantWhite', 'Melon', 'MushroomBrown', 'MushroomWhite',
] as const;

/** Number of figures. It is also the number of items in each strip. */
export const GAMEPLAY_ELS_COUNT = 3;

export const SIDES = ['Top', 'Bottom'] as const;
export type Side = (typeof SIDES)[number];

/**
 * Geometry of the upper and the lower strip, relative to the point between the figure's eyes. `seam` is the y at which the strip meets the middle
 * part of most figures, `edge` the y at which its window ends, and `zone` the area that can be touched. The zone includes the arrow to the right of
 * the strip.
 */
export const STRIPS = {
  Top: { seam: -90, edge: -400, zone: { x: -250, y: -400, w: 560, h: 310 }, arrowY: -185 },
  Bottom: { seam: 90, edge: 400, zone: { x: -250, y: 90, w: 560, h: 310 }, arrowY: 185 },
};
/** Least height of a lower part. A target that ends just below its face is cut higher, and the lower part of such a decoy is moved down. */
export const LEAST_BELOW = { target: 75, decoy: 100 };
/** Height of the white edge of cut paper beyond the seam. */
export const EDGE_ROOM = 5;
/** Distance of an arrow's centre from the board's edge. It keeps the arrow beside even the widest figure. */
export const ARROW_GAP = 39;
export const EYES_Y = -30;

/** The y of the ground on which a complete figure stands. */
export const GROUND_Y = 300;
/**
 * The stand between the feet of an incomplete figure and the ground. The heights of its `rim` and `foot` stay the same when it is stretched. The feet
 * are `inset` below its upper edge, and its lower edge is `front` below the ground's y. Feet that are less than `least` above the ground need no stand.
 */
export const STAND = { rim: 73, foot: 32, inset: 42, front: 14, least: 30 };
/** The y of the light behind a complete figure. */
export const GLOW_Y = 60;
/** How far the arms of a complete figure may reach beyond the board, on both sides together. */
export const ARM_ROOM = 70;
/** Time in which a complete figure steps down to the ground. */
export const LANDING_MS = 450;

/** Position and size of the small picture that shows the child the whole figure. It is at the lower edge of the board, below the longest legs. */
export const WISH = { y: 418, size: 166 };

/** Slots of the arms. The lower seam would cut through the arms, so they are visible only when a figure is complete. */
export const ARM_SLOTS = ['HAIR1_DOP', 'HAIR2_DOP'];
export const FOOT_SLOTS = ['HAIR3_DOP', 'HAIR4_DOP'];

/** Distance between two items of a strip, in pixels. It is larger than any window, so that only one item is in it at rest. */
export const SLIDE = 480;
export const SLIDE_MS = 200;
/** When an item is dragged further than this, in pixels, it slides out and its neighbour slides in. */
export const MOST_PULL = 100;
export const TAP_MS = 200;

/**
 * Delay before the strips of each figure spin, and number of steps for the upper and the lower strip. No number of steps is a multiple of three,
 * because the strip would then show the correct item again.
 */
export const SPINS = [
  { afterMs: 1000, Top: 10, Bottom: 11 },
  { afterMs: 1500, Top: 8, Bottom: 10 },
  { afterMs: 2000, Top: 7, Bottom: 8 },
] as const;

export const DEFAULT_EYE_RESET_TIME = 2000;
export const IDLE_MS = 5000;
export const FINISH_DELAY_MS = 600;
export const HINT = { moveDistance: 200, moveDuration: 2800 };
/** If the helper hand has not reported its position for this time, in milliseconds, the hint is over. */
export const HAND_GONE_MS = 300;
/** Time in the `Surprise` animation at which the face is frozen, in seconds. The character has landed from its hop, but still looks puzzled. */
export const PUZZLED_AT_S = 0.85;
