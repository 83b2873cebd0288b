/** The y at which the studio's floor begins. */
export const FLOOR = 800;

/** Scale of an easel if there is enough room, and the width that it needs for this scale. */
export const EASEL_SCALE = 0.9;
export const EASEL_ROOM = 570;
