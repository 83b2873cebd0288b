/** Sizes that the pictures and the game share. */

/** Inside of the machine: the lift's shelf, and the compartment below. x is relative to the machine's centre, y to the top of the screen. */
export const INSIDE = { left: -280, right: 120, top: 270, shelf: 462, floor: 915 };

/** Height of a row in the cart. */
export const CART_ROW = 136;

/** Distance between two places in a row of the cart. */
export const CART_COLUMN = 96;

/** The counter is seen slightly from above. This is the height that its top surface takes up in the picture. */
export const WORKTOP = 56;
