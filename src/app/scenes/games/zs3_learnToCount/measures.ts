/** The sizes that the pictures and the game share. */

/** The inside of the machine, seen from its middle on the screen's upper edge: the lift's shelf, and the compartment below. */
export const INSIDE = { left: -280, right: 120, top: 270, shelf: 462, floor: 915 };

/** How high a row of the cart is. */
export const CART_ROW = 128;

/** How much of the counter's top is seen. */
export const WORKTOP = 56;
