/** Dimensions of a bauble, for the game and for its pictures. */
export const BAUBLE = {
  pictures: 10,
  size: [250, 310],
  radius: 118,
  /** Centre of the ball, as fractions of the picture. */
  anchor: { x: 0.5, y: 0.6 },
  /** Factor by which the scale of a place is multiplied for its bauble, on usual and on very wide screens. */
  growth: { usual: 3, ultraWide: 3.3 },
  /** Longest side and diagonal of the character. A larger character would reach beyond the ball. */
  guest: { side: 204, diagonal: 258 },
  /** Maximum angle by which a bauble is tilted to either side, in degrees. */
  tilt: 6,
} as const;
