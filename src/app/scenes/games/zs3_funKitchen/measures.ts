/** Numbers that the game and its drawings share. */

/** Length of the line that the game stretches along the edges of a cut. */
export const CUT_EDGE = 200;

/**
 * Size of the pictures that show a food after the first cut, in the units of the food characters. The food stands `above` the picture's lower edge.
 * `scale` is the number of pixels per unit.
 */
export const opened = { width: 720, height: 760, above: 20, scale: 0.75 };

/** Size of the card with a recipe, in pixels. */
export const card = { width: 480, height: 360 };

const RADIUS = 80;
const ARC = [30, 20, 10, 0, -10, -20, -30].map((degrees) => (degrees * Math.PI) / 180);
/** Corners of a wedge on a recipe. Its tip points up, and (0, 0) is its middle. */
export const wedge: readonly (readonly [x: number, y: number])[] = [
  [0, -RADIUS / 2],
  ...ARC.map((angle) => [RADIUS * Math.sin(angle), RADIUS * Math.cos(angle) - RADIUS / 2] as const),
];

/** The y of the tray's centre, and the positions of the dishes when they stand on it. All are in the coordinates of the kitchen. */
export const trayPlaces = { y: 246, cooker: { x: -152, y: 286 }, bowl: { x: 146, y: 310 } };
