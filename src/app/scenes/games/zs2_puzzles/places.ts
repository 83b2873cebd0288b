/** The y at which the studio's floor begins. */
export const FLOOR = 800;

/** Scale of an easel on a screen that is wide enough, and the width in pixels that an easel needs at this scale. */
export const EASEL_SCALE = 0.9;
export const EASEL_ROOM = 570;
