/** Dimensions of a bauble, for the game and for its pictures. */
export const BAUBLE = {
  pictures: 10,
  size: [250, 310],
  radius: 118,
  /** Centre of the ball, as fractions of the picture. */
  anchor: { x: 0.5, y: 0.6 },
  /** Distance from the centre of the ball up to the string in its loop. */
  hook: 172,
  /** The y of the strings of lights on which the baubles hang, as fractions of the screen's height. */
  strings: [0.461, 0.614, 0.767],
  /** Scale of a bauble, relative to the scale of the place where it hangs: on usual screens, and on very wide ones. */
  growth: { usual: 3, ultraWide: 3.3 },
} as const;
