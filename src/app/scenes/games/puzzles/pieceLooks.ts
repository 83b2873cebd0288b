/** Paints a part of a character's picture as a piece with cut edges. */
import type { Point } from '#engine/utils/busEvents';
import type { Painted } from '#engine/utils/imageUtils';
import { clamp } from '#kit/geometry';

/** Widths in pixels of the outline, of the thinner line along a cut, and of the pale fruit flesh beside this line. */
const WIDTH = { line: 6, cut: 3, flesh: 5 };
/**
 * Minimum number of pixels of a scrap, which is a separate area of a piece. Smaller scraps are removed, such as the tip of a leaf that a cut has
 * separated from the rest.
 */
const CRUMB = 700;
/** Half the minimum thickness of a connection, in pixels. Areas that are connected only by a thinner thread count as separate scraps. */
const THREAD = 3;
const FLESH = [255, 248, 226];
const INK = [52, 26, 40];

type Color = readonly number[];
const mix = (from: Color, to: Color, share: number): Color => from.map((value, i) => value + (to[i]! - value) * share);

function meanColor({ pixels }: Painted): Color {
  const sums = [0, 0, 0, 0];
  for (let i = 0; i < pixels.length; i++) sums[i % 4]! += pixels[i]!;
  return sums.slice(0, 3).map((sum) => (255 * sum) / sums[3]!);
}

/** Returns the sides of a clockwise polygon that are cuts, each with its direction. Sides along the edge of the picture are not cuts. */
const cutsOf = (polygon: readonly Point[], { width, height }: Painted) =>
  polygon.flatMap((to, i) => {
    const from = polygon.at(i - 1)!;
    const length = Math.hypot(to.x - from.x, to.y - from.y);
    const isBorder = (a: number, b: number, size: number) => Math.abs((a + b - size) / 2) > size / 2 - 0.01;
    if (isBorder(from.x, to.x, width) || isBorder(from.y, to.y, height)) return [];
    return [{ from, dx: (to.x - from.x) / length, dy: (to.y - from.y) / length }];
  });

/** Returns the indices of the pixels of all scraps that are too small to keep. */
function crumbsOf({ pixels, width, height }: Painted): number[] {
  const isFilled = (i: number) => (pixels[4 * i + 3] ?? 0) > 0;
  const isSolid = (i: number) => (pixels[4 * i + 3] ?? 0) > 127;
  const isThick = (i: number) =>
    isFilled(i) && isFilled(i - THREAD) && isFilled(i + THREAD) && isFilled(i - THREAD * width) && isFilled(i + THREAD * width);
  /** For each pixel, the ID of the scrap to which it belongs, or 0 if it belongs to none. */
  const scraps = new Uint32Array(width * height);
  const found: number[] = [];
  /**
   * Adds adjacent pixels for which `isPart` is true to the scraps, until there are none left. The search starts at the pixels in `found`, from index
   * `from` on.
   */
  const grow = (from: number, isPart: (i: number) => boolean) => {
    for (let k = from; k < found.length; k++) {
      const i = found[k]!;
      for (const next of [i - width, i + width, i - 1, i + 1]) {
        if (scraps[next] !== 0 || !isPart(next)) continue;
        scraps[next] = scraps[i]!;
        found.push(next);
      }
    }
  };
  for (let i = 0; i < scraps.length; i++) {
    if (scraps[i] !== 0 || !isThick(i)) continue;
    scraps[i] = found.push(i);
    grow(found.length - 1, isThick);
  }
  grow(0, isSolid);
  grow(0, isFilled);
  const sizes = new Uint32Array(found.length + 1);
  for (const i of found) sizes[scraps[i]!]!++;
  const crumbs: number[] = [];
  for (let i = 0; i < scraps.length; i++) if (sizes[scraps[i]!]! < CRUMB && isFilled(i)) crumbs.push(i);
  return crumbs;
}

/**
 * Paints a piece. Its picture is as large as `whole`, and the polygon is in pixels of `whole`. `middle` and `high` are the centre and the height of the
 * piece's visible pixels.
 */
export function paintPart(whole: Painted, polygon: readonly Point[]): { piece: Painted; middle: Point; high: number } {
  const { pixels, width, height } = whole;
  const piece: Painted = { pixels: new Uint8ClampedArray(pixels.length), width, height };
  const mean = meanColor(whole);
  const [ink, flesh] = [mix(mean, INK, 0.85), mix(mean, FLESH, 0.55)];
  const cuts = cutsOf(polygon, whole);
  const alphaAt = (x: number, y: number) => (x < 0 || x >= width ? 0 : (pixels[(y * width + x) * 4 + 3] ?? 0) / 255);
  const { line } = WIDTH;
  const withinOutline = (x: number, y: number) =>
    Math.min(alphaAt(x - line, y), alphaAt(x + line, y), alphaAt(x, y - line), alphaAt(x, y + line));
  const seen = { left: width, right: 0, top: height, bottom: 0 };

  for (let y = 0; y < height; y++) {
    for (let x = 0; x < width; x++) {
      const alpha = alphaAt(x, y);
      if (!alpha) continue;
      let depth = Infinity;
      for (const { from, dx, dy } of cuts) depth = Math.min(depth, (y + 0.5 - from.y) * dx - (x + 0.5 - from.x) * dy);
      if (depth <= 0) continue;
      const at = (y * width + x) * 4;
      const cover = alpha * clamp(depth, 0, 1);
      const fleshy = withinOutline(x, y) * clamp(WIDTH.cut + WIDTH.flesh - depth, 0, 1);
      const inked = clamp(WIDTH.cut + 1 - depth, 0, 1);
      for (let c = 0; c < 3; c++) {
        const own = pixels[at + c]! / alpha;
        const cutOpen = own + (flesh[c]! - own) * fleshy;
        piece.pixels[at + c] = (cutOpen + (ink[c]! - cutOpen) * inked) * cover;
      }
      piece.pixels[at + 3] = 255 * cover;
      seen.left = Math.min(seen.left, x);
      seen.right = Math.max(seen.right, x);
      seen.top = Math.min(seen.top, y);
      seen.bottom = y;
    }
  }
  for (const i of crumbsOf(piece)) piece.pixels.fill(0, 4 * i, 4 * i + 4);
  return { piece, middle: { x: (seen.left + seen.right) / 2, y: (seen.top + seen.bottom) / 2 }, high: seen.bottom - seen.top };
}
