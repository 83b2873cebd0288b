/** The measures of a bauble, for the game and for its pictures. */
export const BAUBLE = {
  pictures: 10,
  /** The side of a picture. It is wider than the ball, as the character's size follows from it. */
  side: 430,
  radius: 118,
  /** The middle of the ball, in shares of the picture. */
  anchor: { x: 0.45, y: 0.65 },
  /** Times the scale of its place. */
  growth: { usual: 3, ultraWide: 4 },
  /** The character's share of the bauble as that is shown; the bauble's scale comes on top. */
  guest: 0.65,
  /** No larger than this, in units of the picture, or it would reach out of the ball. */
  mostGuest: 190,
};
