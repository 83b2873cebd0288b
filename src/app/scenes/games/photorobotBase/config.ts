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
 * part of most figures, and `zone` the area that can be touched. The strip is visible in `window` and in `edge`, which are so wide that a part is seen
 * while it slides out. The middle part bends into `edge`. The helper hand shows a copy of a part only in `window`, so that it covers no mouth.
 */
export const STRIPS = {
  Top: {
    seam: -90,
    zone: { x: -250, y: -400, w: 500, h: 310 },
    window: { x: -700, y: -400, w: 1400, h: 284 },
    edge: { x: -700, y: -116, w: 1400, h: 31 },
  },
  Bottom: {
    seam: 90,
    zone: { x: -250, y: 90, w: 500, h: 310 },
    window: { x: -700, y: 136, w: 1400, h: 264 },
    edge: { x: -700, y: 85, w: 1400, h: 51 },
  },
};
/** Least height of a lower part. A target that ends just below its face is cut higher, and the lower part of such a decoy is moved down. */
export const LEAST_BELOW = { target: 75, decoy: 100 };
export const EYES_Y = -30;

/** The y of the ground on which a complete figure stands. */
export const GROUND_Y = 300;
/**
 * The stand between the feet of an incomplete figure and the ground. The heights of its `rim` and `foot` stay the same when it is stretched. The feet
 * are `inset` below its upper edge, and its lower edge is `front` below the ground's y. Feet that are less than `least` above the ground need no stand.
 */
export const STAND = { rim: 73, foot: 32, inset: 42, front: 14, least: 30 };
/** How far the arms of a complete figure may reach beyond the board, on both sides together. */
export const ARM_ROOM = 70;
/** Time in which a complete figure steps down to the ground. */
export const LANDING_MS = 450;

/** Slots of the arms. The lower seam would cut through the arms, so they are visible only when a figure is complete. */
export const ARM_SLOTS = ['HAIR1_DOP', 'HAIR2_DOP'];
export const FOOT_SLOTS = ['HAIR3_DOP', 'HAIR4_DOP'];

/** Distance to which an item of a strip slides out while the strip spins, in pixels. After that, it is `MOVE_ANIMATION_TARGET_POSITION`. */
export const START_MOVE_ANIMATION_POSITION = 300;
export const MOVE_ANIMATION_TARGET_POSITION = 600;
export const MOVE_ANIMATION_TIME = 200;
/** When an item is dragged further than this, in pixels, it slides out and its neighbour slides in. */
export const PERS_MAX_SHIFT_POSITION = 100;
/** The further an item is dragged, the more it fades. At this distance in pixels, it would be completely transparent. */
export const ALPHA_ANIMATION_CALCULATED_POSITION = 150;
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
/** The helper hand begins its swipe at the distance `offsetY` above or below the eyes. */
export const HINT = { moveDistance: 300, moveDuration: 2800, offsetY: 150 };
