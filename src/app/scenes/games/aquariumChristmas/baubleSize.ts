/** The measures of a bauble, for the game and for its pictures. */
export const BAUBLE = {
  pictures: 10,
  size: [250, 310],
  radius: 118,
  /** The middle of the ball, in shares of the picture. */
  anchor: { x: 0.5, y: 0.6 },
  /** Times the scale of its place. */
  growth: { usual: 3, ultraWide: 3.3 },
  /** The character is no longer than this, and measures no more from corner to corner, or it would reach out of the ball. */
  guest: { side: 204, diagonal: 258 },
  /** It hangs askew by up to so many degrees. */
  tilt: 6,
} as const;
