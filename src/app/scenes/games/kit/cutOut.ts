import { MeshGeometry } from 'pixi.js';
import type { Point } from '#engine/utils/busEvents';

/**
 * Returns the mesh of a piece that is cut out of a picture. `outline` contains the corners of the piece, and the mesh is a fan of triangles around
 * the first corner. `inPicture` converts a corner to its position in the picture, as fractions of the picture's width and height.
 */
export const cutOut = (outline: readonly Point[], inPicture: (corner: Point) => Point): MeshGeometry =>
  new MeshGeometry({
    positions: new Float32Array(outline.flatMap(({ x, y }) => [x, y])),
    uvs: new Float32Array(outline.map(inPicture).flatMap(({ x, y }) => [x, y])),
    indices: new Uint32Array(outline.slice(2).flatMap((_, i) => [0, i + 1, i + 2])),
  });
