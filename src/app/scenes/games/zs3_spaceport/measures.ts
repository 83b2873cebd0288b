/** The sizes that the pictures and the game share. */

export const VEHICLE_SCALE = 0.63;

/** Seen from the middle of a floor of the station: its left wall, where its crowd begins and stands, and how high the step for a second row is. */
export const FLOOR = { wall: -335, left: -304, width: 718, y: 146, step: 134 };

/** The top and the foot of the escalator, seen from the middle of a floor. */
export const ESCALATOR = { top: { x: 600, y: 36 }, foot: { x: 442, y: FLOOR.y } };
