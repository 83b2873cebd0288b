/** Sizes that the pictures and the game share. */

export const VEHICLE_SCALE = 0.63;

/** A floor of the station: the x of both walls, and the left edge, width and y of the crowd on it. All are relative to the centre of the floor. */
export const FLOOR = { wall: -335, right: 604, left: -292, width: 636, y: 146 };

/**
 * The frame around a crowd: the thickness of its bars and of their outlines, its colours, and the radius of its corners. `rim` is the distance from
 * the middle of the bars to the edge of the picture, and `slice` the size of the picture's corners.
 */
export const FRAME = { bar: 9, edge: 4, color: '#fff6e8', ink: '#4b2a3f', corner: 18, rim: 10, slice: 38 };

/** Top and foot of the escalator, relative to the centre of a floor. */
export const ESCALATOR = { top: { x: 530, y: 36 }, foot: { x: 372, y: FLOOR.y } };
