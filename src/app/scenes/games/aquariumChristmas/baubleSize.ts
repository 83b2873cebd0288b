/** Dimensions of a bauble, for the game and for its pictures. */
export const BAUBLE = {
  pictures: 10,
  size: [250, 310],
  radius: 118,
  /** Centre of the ball, as fractions of the picture. */
  anchor: { x: 0.5, y: 0.6 },
  /** Scale of a bauble, relative to the scale of the place where it hangs: on usual screens, and on very wide ones. */
  growth: { usual: 3, ultraWide: 3.3 },
  /** Maximum length of the character's longer side and of its diagonal, in pixels. A larger character would reach beyond the ball. */
  guest: { side: 204, diagonal: 258 },
  /** Maximum angle by which a bauble is tilted to either side, in degrees. */
  tilt: 6,
} as const;
