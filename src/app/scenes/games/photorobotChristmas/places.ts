/** The y of the pane's centre in its wreath. */
export const PANE_Y = 85;
