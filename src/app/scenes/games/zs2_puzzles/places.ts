/** Where the studio's floor begins, seen from the screen's top. */
export const FLOOR = 800;

/** How large an easel is where there is room for three, and how wide its place must be for that. */
export const EASEL_SCALE = 0.9;
export const EASEL_ROOM = 570;
