/*
 * Draws the water of the channel as a textured mesh that takes its shape from `Waves`. Each tick
 * of the game clock advances the waves and copies their points into the vertex buffer. A drag only
 * changes the state of the waves, so its effect appears with the next tick.
 */
import { type Container, MeshPlane } from 'pixi.js';
import { Game } from '#engine/game';
import type { Scope } from '#engine/scene';
import type { Point } from '#engine/utils/busEvents';
import { SURFACE } from './measures.ts';
import { Waves } from './waves.ts';

const ORIGIN = { x: -100, y: SURFACE + 2 };
const DEPTH = 400;

/** The water in the channel. The characters that float in it are visible through it. */
export class WaterController {
  private readonly waves: Waves;
  private readonly sheet: MeshPlane;

  constructor(scope: Scope, parent: Container, width: number) {
    this.waves = new Waves(1.5 * width);
    const { points } = this.waves;
    const texture = Game.cache.getTexture('Water_Texture')!;
    this.sheet = parent.addChild(new MeshPlane({ texture, verticesX: points.length, verticesY: 2, position: ORIGIN, eventMode: 'none' }));
    // Otherwise an update of the texture would rebuild the plane and overwrite its vertices.
    this.sheet.autoResize = false;
    // Without batching, the mesh would leave its texture bound to the renderer after the scene has ended.
    this.sheet.geometry.batchMode = 'batch';
    this.update(0);
    scope.listen(Game.time, 'update', (dt: number) => this.update(dt));
  }

  startDrag(finger: Point): void {
    this.waves.startDrag(...this.over(finger));
  }
  dragged(finger: Point): void {
    this.waves.dragged(...this.over(finger));
  }
  stopDrag(): void {
    this.waves.stopDrag();
  }

  private over(finger: Point): [x: number, height: number] {
    const { x, y } = this.sheet.toLocal(finger);
    // y grows downwards in the sheet, while `Waves` expects a height above the surface.
    return [x, -y];
  }

  private update(dt: number): void {
    const { points } = this.waves;
    const buffer = this.sheet.geometry.getBuffer('aPosition');
    const { data } = buffer;
    // The buffer holds x and y of the upper row, then those of the lower one: with 200 points the
    // lower row starts at 400.
    const below = 2 * points.length;
    this.waves.update(dt);
    for (const [i, { x, y }] of points.entries()) {
      data[2 * i] = data[below + 2 * i] = x;
      data[2 * i + 1] = y;
      data[below + 2 * i + 1] = y + DEPTH;
    }
    buffer.update();
  }
}
