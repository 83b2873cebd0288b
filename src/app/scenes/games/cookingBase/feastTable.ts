import { FillGradient, type FillInput, Graphics } from 'pixi.js';

export interface TableColors {
  top: number;
  cloth: number;
  trim: number;
}

const TOP = 34;
const SCALLOP = 40;
const FOLD = 4 * SCALLOP;

/** Shadow that is as strong as these numbers tell, from the first edge of a shape to the opposite one. */
const shade = (strengths: readonly number[], end = { x: 0, y: 1 }): FillGradient =>
  new FillGradient({
    end,
    textureSpace: 'local',
    colorStops: strengths.map((strength, i) => ({ offset: i / (strengths.length - 1), color: [0.16, 0.07, 0.31, strength] })),
  });

/** A laid table, seen from the front. The middle of its upper edge is at the origin. The cloth hangs in folds, in the shadow of the table's top. */
export function feastTable(width: number, height: number, { top, cloth, trim }: TableColors): Graphics {
  const left = -width / 2;
  const count = Math.ceil(width / 2 / SCALLOP) + 1;
  const table = new Graphics();
  const lace = (y: number, fill: FillInput) => {
    for (let i = -count; i <= count; i++) table.circle(i * SCALLOP, y, SCALLOP / 2 + 2).fill(fill);
  };

  table.rect(left, 0, width, height).fill(cloth);
  for (let i = -count; i <= count; i++) table.circle(2 * i * SCALLOP + (i % 2 ? SCALLOP : 0), 118 + (i % 2 ? 62 : 0), 11).fill(trim);
  const fold = shade([0, 0.32, 0], { x: 1, y: 0 });
  for (let x = -Math.ceil(width / 2 / FOLD) * FOLD; x < width / 2; x += FOLD) table.rect(x - 34, TOP, 68, height - TOP).fill(fold);
  table.rect(left, TOP, width, height - TOP).fill(shade([0.1, 0.1, 0.5]));
  lace(TOP + 8, { color: 0x28124f, alpha: 0.3 });
  lace(TOP, trim);
  table.rect(left, TOP, width, 14).fill(shade([0.45, 0]));

  table.rect(left, 0, width, TOP).fill(top);
  table.rect(left, 14, width, TOP - 14).fill(shade([0.16, 0.4]));
  return table.rect(left, 3, width, 5).fill({ color: 'white', alpha: 0.55 });
}
