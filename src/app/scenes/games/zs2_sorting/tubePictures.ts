/**
 * Positions of the tube's pictures, relative to the top centre of the screen, and their scales. The picture of the back is enlarged more than that of
 * the front, because it has no fine details.
 */
export const TUBE_PICTURES = {
  tube_back: { x: 0, y: 636, scale: 4 },
  tube_forward: { x: 0, y: 636, scale: 1.25 },
};
