import { Mesh, MeshGeometry, type Texture } from 'pixi.js';
import type { Point } from '#engine/utils/busEvents';

const CORNERS = [
  [-0.5, -0.5],
  [0.5, -0.5],
  [0.5, 0.5],
  [-0.5, 0.5],
] as const;

/** A picture that is drawn at many points. This is a single object, because hundreds of sprites would take time in every frame. */
export class Prints extends Mesh {
  constructor(
    picture: Texture,
    private readonly points: readonly Point[],
  ) {
    const geometry = new MeshGeometry({
      positions: new Float32Array(8 * points.length),
      uvs: new Float32Array(points.flatMap(() => CORNERS.flatMap(([x, y]) => [x + 0.5, y + 0.5]))),
      indices: new Uint32Array(points.flatMap((_, i) => [0, 1, 2, 0, 2, 3].map((corner) => 4 * i + corner))),
    });
    // Draws it together with the sprites around it.
    geometry.batchMode = 'batch';
    super({ geometry, texture: picture });
    this.scaleTo(() => 0);
  }

  /** Sets the scale of the picture at each point. */
  scaleTo(scaleAt: (index: number) => number): void {
    const { geometry, texture, points } = this;
    const { positions } = geometry;
    for (const [i, { x, y }] of points.entries()) {
      const scale = scaleAt(i);
      for (const [corner, [dx, dy]] of CORNERS.entries()) {
        positions[8 * i + 2 * corner] = x + dx * scale * texture.width;
        positions[8 * i + 2 * corner + 1] = y + dy * scale * texture.height;
      }
    }
    geometry.getBuffer('aPosition').update();
  }
}
