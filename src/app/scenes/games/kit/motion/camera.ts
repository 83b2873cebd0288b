import { EventEmitter } from 'eventemitter3';
import type { Container } from 'pixi.js';
import type { Scope } from '#engine/scene';
import type { Point } from '#engine/utils/busEvents';
import type { Tween } from '#engine/utils/tween';

export interface CameraSettings {
  defaultPos: Point;
  defaultScale: number;
}

/** Pans and zooms a scene by tweening its root container. A new move replaces the running move, and a new zoom the running zoom. */
export class CameraController extends EventEmitter<{ 'move.complete': []; 'zoom.complete': [] }> {
  /** Position and scale that the root container has, or will have at the end of the running move and zoom. */
  currentX: number;
  currentY: number;
  currentScale: number;
  private panning?: Tween;
  private zooming?: Tween;

  constructor(
    private readonly scope: Scope,
    private readonly root: Container,
    private readonly settings: CameraSettings,
  ) {
    super();
    this.currentX = settings.defaultPos.x;
    this.currentY = settings.defaultPos.y;
    this.currentScale = settings.defaultScale;
  }

  move(x = 0, y = 0, ms = 1000): void {
    this.currentX = x;
    this.currentY = y;
    this.panning?.stop();
    this.panning = this.send(this.root.position, { x, y }, ms, 'move.complete');
  }

  zoom(scale = 1, ms = 1000): void {
    this.currentScale = scale;
    this.zooming?.stop();
    this.zooming = this.send(this.root.scale, { x: scale, y: scale }, ms, 'zoom.complete');
  }

  /** Moves the root container back to the position and scale that it has at the start of the game. */
  defaultPos(ms = 0): void {
    const { defaultPos, defaultScale } = this.settings;
    this.move(defaultPos.x, defaultPos.y, ms);
    this.zoom(defaultScale, ms);
  }

  private send(point: Point, { x, y }: Point, ms: number, event: 'move.complete' | 'zoom.complete'): Tween {
    const tween = this.scope.tween<object>(point).to({ x, y }, ms);
    return tween.once('complete', () => this.emit(event)).start();
  }
}
