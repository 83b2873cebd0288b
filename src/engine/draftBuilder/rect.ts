/** A rectangle in a draft: its top left corner and its size. */
export interface Rect {
  x: number;
  y: number;
  w: number;
  h: number;
}
