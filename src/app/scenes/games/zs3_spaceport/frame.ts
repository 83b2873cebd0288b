import { Graphics } from 'pixi.js';

/** Thickness of the frame's bars, in pixels. */
export const BAR = 9;
/** Distance between the frame and the characters in it. */
const GAP = 6;
const CORNER = 18;
const LINES = [
  { width: BAR + 8, color: 0x4b2a3f },
  { width: BAR, color: 0xfff6e8 },
];

/**
 * Returns a frame around one or two rows of characters, which shows that they belong together. The middle of its lower edge is at (0, 0). The frame
 * is drawn behind the characters.
 */
export function frameOf(width: number, rowHeight: number, rows: number): Graphics {
  const frame = new Graphics({ label: 'frame', zIndex: -1 });
  const side = width / 2 + GAP;
  const outline = () => frame.roundRect(-side, -rows * rowHeight, 2 * side, rows * rowHeight, CORNER);
  outline().fill({ color: 0xffffff, alpha: 0.3 });
  for (const line of LINES) {
    if (rows > 1) frame.moveTo(-side, -rowHeight).lineTo(side, -rowHeight).stroke(line);
    outline().stroke(line);
  }
  return frame;
}
