/** Scales of the skeletons, for the game and for its pictures. */
export const SCALE = { tree: 0.37, snowman: 0.37, box: 0.3 };
