/** Numbers that the game and its drawings share. */

/** Length and depth of the pictures that show a cut surface. On the screen, their depth is `slope` times their length, but at most `deepest`. */
export const cutFace = { length: 200, depth: 32, slope: { round: 0.24, tall: 0.17 }, deepest: { round: 44, tall: 34 } };

/** Size of the card with a recipe, in pixels. */
export const card = { width: 480, height: 440 };

/** The y of the tray's centre, and the positions of the dishes when they stand on it. All are in the coordinates of the kitchen. */
export const trayPlaces = { y: 246, cooker: { x: -152, y: 286 }, bowl: { x: 146, y: 310 } };
