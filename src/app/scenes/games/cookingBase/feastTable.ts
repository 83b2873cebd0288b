import { Graphics } from 'pixi.js';

export interface TableColors {
  top: number;
  cloth: number;
  trim: number;
}

const TOP = 34;
const SCALLOP = 40;

/** A laid table, seen from the front. The middle of its upper edge is at the origin. */
export function feastTable(width: number, height: number, { top, cloth, trim }: TableColors): Graphics {
  const table = new Graphics().rect(-width / 2, 0, width, height).fill(cloth);
  const count = Math.ceil(width / 2 / SCALLOP) + 1;
  for (let i = -count; i <= count; i++) {
    table.circle(i * SCALLOP, TOP, SCALLOP / 2 + 2).fill(trim);
    table.circle(2 * i * SCALLOP + (i % 2 ? SCALLOP : 0), 118 + (i % 2 ? 62 : 0), 11).fill(trim);
  }
  return table
    .rect(-width / 2, 0, width, TOP)
    .fill(top)
    .rect(-width / 2, 5, width, 7)
    .fill({ color: 'white', alpha: 0.6 });
}
