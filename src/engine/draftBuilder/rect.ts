/** A rectangle as drafts state it: its left top corner and its size. */
export interface Rect {
  x: number;
  y: number;
  w: number;
  h: number;
}
