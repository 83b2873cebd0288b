/** Scales of the skeletons, for the game and for its pictures. */
export const SCALE = { tree: 0.37, snowman: 0.37, box: 0.3 };

/** Distance from the centre of a bauble down to its slot, in pixels. */
export const SLOT = 62;
