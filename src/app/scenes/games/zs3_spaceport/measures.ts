/** The sizes that the pictures and the game share. */

export const VEHICLE_SCALE = 0.63;

/** Seen from the middle of a floor of the station: where its crowd stands, and how high the bench for a second row is. */
export const CROWD = { x: -95, y: 110, step: 88, bench: 98 };
