/** The y at which the studio's floor begins. */
export const FLOOR = 800;

/** Maximum scale of an easel. On a narrow screen, the easels are smaller. */
export const EASEL_SCALE = 0.9;
/** Width that an easel needs at its maximum scale, in pixels. */
export const EASEL_ROOM = 545;
