/** Distance between the ends of a string of lights, in the units of its skeleton. */
export const GARLAND_WIDTH = 800;
