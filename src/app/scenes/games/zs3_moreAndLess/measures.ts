/** Dimensions that the pictures and the game share. Horizontal positions are relative to the centre of the screen. */

/** Position of the box while the child fills or empties it, height of each of its two rows, and distance between its places. */
export const BOX = { x: -255, y: 726, row: 196, apart: 166 };

/** Speed of the belt in pixels per second, and the distances in pixels by which it brings a box into view and takes it away. */
export const BELT = { speed: 800, bringing: 1920, removing: 1440 };

/** Position of the friend's centre, and its scale. */
export const FRIEND = { x: 490, y: 514, scale: 0.42 };

/** Three boards, side by side on the wall: the number of characters in the box, the sign, and the wanted number. */
export const DISPLAY = { x: 465, y: 162, apart: 160 };

export const POOL_TOP = 776;
/** The y at which characters stand in their swim rings. */
export const SURFACE = 988;
