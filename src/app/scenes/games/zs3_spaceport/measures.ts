/** The sizes that the pictures and the game share. */

export const VEHICLE_SCALE = 0.63;

/** Seen from the middle of a floor of the station: its two walls, and where its crowd begins and stands. */
export const FLOOR = { wall: -335, right: 604, left: -292, width: 636, y: 146 };

/** The top and the foot of the escalator, seen from the middle of a floor. */
export const ESCALATOR = { top: { x: 530, y: 36 }, foot: { x: 372, y: FLOOR.y } };
