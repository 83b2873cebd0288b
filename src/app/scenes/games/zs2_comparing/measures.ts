/** Height of the wall between the garland and the floor. */
export const WALL_HEIGHT = 716;
