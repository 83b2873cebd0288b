import { type Container, type FederatedPointerEvent, Graphics } from 'pixi.js';
import type { EmitterContainer } from '#engine/draftBuilder/emitter';
import type { Scope } from '#engine/scene';
import { LatestFinger } from '#engine/touch/finger';
import type { Point } from '#engine/utils/busEvents';
import { addEmitter, type Particles } from '#kit/motion/particles';

export interface KnifeOptions {
  /** Container that covers the screen and receives the touches. */
  surface: Container;
  /** Layer in which the trail appears. With a `radius`, the trail is visible only within this distance of the layer's origin. */
  trail: { layer: Container; particles: Particles; radius?: number };
  /** Called when the finger comes down at this point of the screen, or moves there. */
  onTouch(at: Point, hasMoved: boolean): void;
  onLift?(): void;
}

const FADE_MS = 200;

/** Lets the child cut with a finger, which leaves a trail of light. If several fingers touch the screen, the latest one cuts. */
export class Knife {
  private readonly trail: EmitterContainer;
  private readonly stopListening: () => void;
  private readonly finger: LatestFinger;

  constructor(
    private readonly scope: Scope,
    private readonly options: KnifeOptions,
  ) {
    const { layer, particles, radius } = options.trail;
    this.finger = new LatestFinger(scope, { isGapless: true, move: (at) => this.touch(at, true), leave: () => this.lift() });
    this.trail = addEmitter(layer, particles);
    if (radius) this.trail.mask = layer.addChild(new Graphics().circle(0, 0, radius).fill(0xffffff));
    options.surface.eventMode = 'static';
    this.stopListening = scope.listen(options.surface, 'pointerdown', (press) => this.take(press));
  }

  get isDown(): boolean {
    return this.finger.isDown;
  }

  /** Ends the cutting, and fades the trail. */
  async putAway(): Promise<void> {
    const { layer } = this.options.trail;
    this.stopListening();
    this.lift();
    await this.scope.move(layer, { alpha: 0 }, FADE_MS);
    layer.visible = false;
  }

  private take(press: FederatedPointerEvent): void {
    this.finger.follow(press);
    this.touch(press.global, false);
  }

  private touch(at: Point, hasMoved: boolean): void {
    const { emitter } = this.trail;
    const { x, y } = this.trail.toLocal(at);
    emitter.updateOwnerPos(x, y);
    if (!hasMoved) emitter.resetPositionTracking();
    // The emitter stops by itself after a short time. Setting `emit` makes this time start again.
    emitter.emit = true;
    this.options.onTouch(at, hasMoved);
  }

  private lift(): void {
    this.finger.letGo();
    this.trail.emitter.emit = false;
    this.options.onLift?.();
  }
}
