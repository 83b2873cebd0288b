/** Paints the wooden board that a loose piece is glued to. */
import type { Painted } from '#engine/utils/imageUtils';
import { clamp } from '#kit/geometry';

/** In pixels: how far the board reaches beyond the piece, the width of its outline, and its thickness, which is visible below it. */
const RIM = 8;
const LINE = 3;
const THICK = 9;
const MARGIN = RIM + LINE + THICK + 2;

const WOOD = { face: [255, 244, 214], side: [222, 160, 92], line: [126, 74, 40] };

/** Returns the area of a picture that is not empty, with `MARGIN` around it. */
function areaOf({ pixels, width, height }: Painted) {
  let [left, right, top, bottom] = [width, 0, height, 0];
  for (let i = 3; i < pixels.length; i += 4) {
    if (!pixels[i]) continue;
    const x = ((i - 3) / 4) % width;
    const y = Math.floor(i / 4 / width);
    left = Math.min(left, x);
    right = Math.max(right, x);
    top = Math.min(top, y);
    bottom = y;
  }
  return { left: left - MARGIN, top: top - MARGIN, width: right - left + 1 + 2 * MARGIN, height: bottom - top + 1 + 2 * MARGIN };
}

/** Returns the board for a piece, and the position of its upper left corner in the picture of the piece. */
export function paintBoard(piece: Painted): { board: Painted; left: number; top: number } {
  const { left, top, width, height } = areaOf(piece);
  /** Distance of each pixel from the piece. */
  const away = new Float32Array(width * height).fill(1000);
  for (let y = MARGIN; y < height - MARGIN; y++)
    for (let x = MARGIN; x < width - MARGIN; x++) {
      const alpha = piece.pixels[4 * ((y + top) * piece.width + x + left) + 3]!;
      if (alpha) away[y * width + x] = 1 - alpha / 255;
    }
  const spread = (i: number, way: number) => {
    const [beside, above] = [i - way, i - way * width];
    away[i] = Math.min(away[i]!, away[beside]! + 1, away[above]! + 1, away[above - 1]! + Math.SQRT2, away[above + 1]! + Math.SQRT2);
  };
  const [first, last] = [width + 1, away.length - width - 2];
  for (let i = first; i <= last; i++) spread(i, 1);
  for (let i = last; i >= first; i--) spread(i, -1);

  const board: Painted = { pixels: new Uint8ClampedArray(4 * away.length), width, height };
  for (let i = THICK * width; i < away.length; i++) {
    const below = Math.min(away[i]!, away[i - 4 * width]!, away[i - THICK * width]!);
    const alpha = clamp(RIM + LINE + 0.5 - below, 0, 1);
    if (!alpha) continue;
    const [onFace, onSide] = [clamp(RIM + 0.5 - away[i]!, 0, 1), clamp(RIM + 0.5 - below, 0, 1)];
    for (let c = 0; c < 3; c++) {
      const side = WOOD.line[c]! + (WOOD.side[c]! - WOOD.line[c]!) * onSide;
      board.pixels[4 * i + c] = (side + (WOOD.face[c]! - side) * onFace) * alpha;
    }
    board.pixels[4 * i + 3] = 255 * alpha;
  }
  return { board, left, top };
}
