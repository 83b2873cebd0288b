/** The sizes that the pictures and the game share. Whatever is seen from left to right is counted from the middle of the screen. */

/** Where the box stands on the belt while it is worked on, how high each of its two rows is, and how far apart its places are. */
export const BOX = { x: -255, y: 726, row: 196, apart: 166 };

/** The belt moves so fast, in units a second, and so far to bring a box from out of sight and to take it away. */
export const BELT = { speed: 800, bringing: 1920, removing: 1440 };

/** Where the friend's middle is, and how large it is shown. */
export const FRIEND = { x: 490, y: 540, scale: 0.38 };

/** Three boards side by side on the wall: the box's number, the sign and the wanted number. */
export const DISPLAY = { x: FRIEND.x, y: 178, apart: 134 };

export const POOL_TOP = 776;
/** Swimmers stand at this height in their rings. */
export const SURFACE = 988;
