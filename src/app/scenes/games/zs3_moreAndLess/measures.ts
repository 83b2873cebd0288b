/** The sizes that the pictures and the game share. Whatever is seen from left to right is counted from the middle of the screen. */

/** Where the box stands on the belt while it is worked on, how high each of its two rows is, and how far apart its places are. */
export const BOX = { x: -300, y: 568, row: 172, apart: 146 };

/** The belt moves so fast, in units a second, and so far to bring a box and to take it away. */
export const BELT = { speed: 800, bringing: 1920, removing: 1200 };

/** Where the friend's middle is, and how large it is shown. */
export const FRIEND = { x: 490, y: 358, scale: 0.38 };

/** Three boards side by side: the box's number is under the box, and beside the wanted one a small crate shows the same. */
export const DISPLAY = { x: BOX.x, y: 718, apart: 222 };
export const ORDER = { x: 412, y: 796, scale: 0.385 };

/** All of these are on one panel. */
export const PANEL = { left: DISPLAY.x - 114, right: ORDER.x + 186 };

/** From here on a box is out of sight on its way in or out. */
export const GATE = 780;

export const POOL_TOP = 814;
/** The mouth of the pipe that fills the pool. */
export const TAP = { x: -570, y: 772 };
/** Swimmers stand at this height in their rings. */
export const SURFACE = 990;
