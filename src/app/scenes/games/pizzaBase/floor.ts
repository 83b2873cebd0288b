import { FillGradient, Graphics } from 'pixi.js';

export interface FloorColors {
  tiles: readonly [number, number];
  joints: number;
  /** Colour of the table's front edge. */
  edge: number;
}

const TILE = 128;
const JOINT = 6;
const EDGE = 28;

/** Shadow that changes from one strength at the top of a shape to another at its bottom. */
const shade = (...strengths: [top: number, bottom: number]): FillGradient =>
  new FillGradient({
    end: { x: 0, y: 1 },
    textureSpace: 'local',
    colorStops: strengths.map((strength, offset) => ({ offset, color: [0.16, 0.07, 0.31, strength] })),
  });

/** The floor in front of a table that is seen from above. At its top is the front edge of the table, which casts a shadow. */
export function floor(width: number, height: number, { tiles, joints, edge }: FloorColors): Graphics {
  const drawing = new Graphics().rect(0, 0, width, height).fill(joints);
  for (let row = 0; row * TILE < height; row++)
    for (let column = 0; column * TILE < width; column++)
      drawing.roundRect(column * TILE, row * TILE, TILE - JOINT, TILE - JOINT, 8).fill(tiles[(row + column) % 2]!);
  drawing.rect(0, EDGE, width, 40).fill(shade(0.4, 0));
  drawing.rect(0, 0, width, EDGE).fill(edge);
  drawing.rect(0, 0, width, EDGE).fill(shade(0, 0.25));
  return drawing.rect(0, 0, width, 5).fill({ color: 'white', alpha: 0.55 });
}
