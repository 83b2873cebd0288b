/** Numbers that the game and its drawings share. */

/** The pictures of a cut are drawn so long and deep. One that is shown is deep by its length, up to a limit. */
export const cutFace = { length: 200, depth: 32, slope: { round: 0.24, tall: 0.17 }, deepest: { round: 44, tall: 34 } };

/** Of a recipe. */
export const card = { width: 480, height: 440 };

/** The tray's middle, and where the dishes are put down on it. */
export const trayPlaces = { y: 246, cooker: { x: -152, y: 286 }, bowl: { x: 146, y: 310 } };
