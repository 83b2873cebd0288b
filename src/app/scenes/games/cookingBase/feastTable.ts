import { Container, FillGradient, type FillInput, Graphics, Rectangle, TilingSprite } from 'pixi.js';
import { ImageUtils } from '#engine/utils/imageUtils';

export interface TableColors {
  top: number;
  cloth: number;
  trim: number;
}

const SCALLOP = 40;
/** Width of the pattern, which repeats itself: a fold, four scallops and two columns of dots. */
const FOLD = 4 * SCALLOP;
/** The pattern is painted at this scale and shown at its normal size, which makes its edges smooth. */
const FINE = 2;

/** Shadow that is as strong as these numbers tell, from the first edge of a shape to the opposite one. */
export const shade = (strengths: readonly number[], end = { x: 0, y: 1 }): FillGradient =>
  new FillGradient({
    end,
    textureSpace: 'local',
    colorStops: strengths.map((strength, i) => ({ offset: i / (strengths.length - 1), color: [0.16, 0.07, 0.31, strength] })),
  });

/**
 * A laid table, seen from the front. The middle of its far edge is at the origin, and `depth` is the height at which its top is seen. The cloth hangs in
 * folds, in the shadow of the table's top.
 */
export function feastTable(width: number, height: number, depth: number, colors: TableColors): Container {
  const pattern = new Container({ children: [fold(height, depth, colors)] });
  const picture = ImageUtils.bakeTextureToSprite(pattern, new Rectangle(0, 0, FINE * FOLD, FINE * height), { shrinks: true });
  const { texture } = picture;
  pattern.destroy({ children: true });
  picture.destroy();
  const cover = new TilingSprite({
    texture,
    width,
    height,
    x: -width / 2,
    tileScale: { x: 1 / FINE, y: 1 / FINE },
    tilePosition: { x: width / 2, y: 0 },
  });
  return new Container({ children: [cover] });
}

/** Draws the part of the table that is repeated. */
function fold(height: number, depth: number, { top, cloth, trim }: TableColors): Graphics {
  const drawing = new Graphics({ scale: FINE });
  const hem = (y: number, fill: FillInput) => {
    for (let x = 0; x <= FOLD; x += SCALLOP) drawing.circle(x, y, SCALLOP / 2).fill(fill);
  };
  drawing.rect(0, 0, FOLD, height).fill(cloth);
  for (let y = depth + 60, row = 0; y < height; y += SCALLOP * 1.5, row++)
    for (const x of row % 2 ? [0, FOLD] : [FOLD / 2]) drawing.circle(x, y, 11).fill(trim);
  drawing.rect(FOLD / 2 - 34, depth, 68, height - depth).fill(shade([0, 0.32, 0], { x: 1, y: 0 }));
  drawing.rect(0, depth, FOLD, height - depth).fill(shade([0.1, 0.1, 0.5]));
  hem(depth + 8, { color: 0x28124f, alpha: 0.3 });
  hem(depth, trim);
  drawing.rect(0, 0, FOLD, depth).fill(top);
  drawing.rect(0, 0, FOLD, depth).fill(shade([0.3, 0]));
  return drawing.rect(0, 3, FOLD, 5).fill({ color: 'white', alpha: 0.55 });
}
