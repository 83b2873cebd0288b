/** The sizes that the pictures and the game share. */

export const VEHICLE_SCALE = 0.63;

/** Seen from the middle of a floor of the station: where its crowd begins and stands, and how high the bench for a second row is. */
export const CROWD = { left: -292, y: 130, bench: 130 };

/** The room of one passenger; where no crowd has more than `FEW`, each has more. */
export const ROOM = { amongMany: { w: 117, h: 124 }, amongFew: { w: 146, h: 200 } };
export const FEW = 4;

/** The top and the foot of the escalator, seen from the middle of a floor. */
export const ESCALATOR = { top: { x: 500, y: 20 }, foot: { x: 340, y: CROWD.y } };
