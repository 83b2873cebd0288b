/** Where the screen shows the tube's pictures, from the middle of its upper edge, and how much larger. A mere tint needs few pixels. */
export const TUBE_PICTURES = {
  tube_back: { x: 0, y: 636, scale: 4 },
  tube_forward: { x: 0, y: 636, scale: 1.25 },
};
