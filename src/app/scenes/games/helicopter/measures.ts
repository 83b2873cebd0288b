/** The y of the upper edge of the harbour's picture on the screen. The sky is above it. */
export const HARBOUR_TOP = 290;
