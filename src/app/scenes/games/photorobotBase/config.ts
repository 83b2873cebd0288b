/** What the casts of all editions have in common. */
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

/** So many targets, and so many items in each strip. */
export const GAMEPLAY_ELS_COUNT = 3;

export const SIDES = ['Top', 'Bottom'] as const;
export type Side = (typeof SIDES)[number];

/** Seen from the point between the eyes: the row at which a strip meets the band, what it shows, where it is touched, and its arrow. */
export const STRIPS = {
  Top: { seam: -90, window: { y: -400, h: 310 }, zone: { x: -250, y: -400, w: 500, h: 310 }, arrow: [198, -185] },
  Bottom: { seam: 90, window: { y: 90, h: 310 }, zone: { x: -250, y: 90, w: 500, h: 310 }, arrow: [198, 185] },
};
export const BAND = { x: -300, y: -90, w: 600, h: 180 };
export const EYES_Y = -30;

/** The picture of the whole figure, on the lower edge of its board and below the longest legs. */
export const WISH = { y: 424, size: 160 };

/** Arms hang across the lower seam, where they would be cut to crumbs: a figure has them only when it is whole. */
export const ARM_SLOTS = ['HAIR1_DOP', 'HAIR2_DOP'];

/** How far from the middle the neighbours wait while a strip spins, and afterwards. */
export const START_MOVE_ANIMATION_POSITION = 300;
export const MOVE_ANIMATION_TARGET_POSITION = 600;
export const MOVE_ANIMATION_TIME = 200;
/** Dragged beyond this, an item goes. */
export const PERS_MAX_SHIFT_POSITION = 100;
export const TAP_MS = 200;

/** When each figure is jumbled, and by how many steps: never a whole number of rounds. */
export const SPINS = [
  { afterMs: 1000, Top: 10, Bottom: 11 },
  { afterMs: 1500, Top: 8, Bottom: 10 },
  { afterMs: 2000, Top: 7, Bottom: 8 },
] as const;

export const DEFAULT_EYE_RESET_TIME = 2000;
export const IDLE_MS = 5000;
export const FINISH_DELAY_MS = 600;
export const HINT = { moveDistance: 200, moveDuration: 2800 };
/** A hand that has told nothing for so long is gone. */
export const HAND_GONE_MS = 300;
/** This far into its surprise a character has landed from its hop, and still wonders. */
export const PUZZLED_AT_S = 0.85;
