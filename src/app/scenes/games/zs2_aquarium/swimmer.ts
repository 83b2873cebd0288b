import type { Container } from 'pixi.js';
import type { PersType } from '#components/pers/baseConfig';
import { Pers } from '#components/pers/pers';
import { Easing } from '#engine/easing';
import type { Point } from '#engine/utils/busEvents';
import type { Tween } from '#engine/utils/tween';
import { fly } from '#kit/fly';

/** Where somebody floats, and how large. */
export interface Place extends Point {
  scale: number;
}

/** Twenty figures that are drawn anew in every frame are much for a slow phone; shorter steps than this are not seen. */
const STEP = 0.5;

const between = (least: number, most: number): number => least + Math.random() * (most - least);

/** A character that bobs in the water, turned any way up. */
export class Swimmer extends Pers {
  private readonly bobbing: Tween;

  constructor(kind: PersType, water: Container, { x, y, scale }: Place) {
    super(kind, 0, water, { autoUpdate: false, lookAtCursor: true, eyesResetTime: 2000 });
    this.setPivotToBone('EYES_PIVOT');
    this.position.set(x, y);
    this.scale.set(scale);
    this.angle = between(0, 360);
    this.eventMode = 'static';
    const bob = this.scope.tween({ y }).to({ y: y + 10 }, between(800, 1100));
    bob.onUpdate(({ y }) => {
      if (Math.abs(y - this.y) >= STEP) this.y = y;
    });
    this.bobbing = bob.delay(between(0, 500)).repeatDelay(0).yoyo().repeat(Number.POSITIVE_INFINITY).start();
  }

  get place(): Place {
    return { x: this.x, y: this.y, scale: this.scale.x };
  }

  get isFloating(): boolean {
    return this.bobbing.isPlaying();
  }

  popIn(): void {
    const { x, y } = this.scale;
    this.scale.set(0);
    this.scope.tween(this.scale).to({ x, y }, 1000).easing(Easing.outBounce).start();
  }

  /** Leaves the water for good and arrives small and upright. */
  async flyTo(point: Point): Promise<void> {
    this.eventMode = 'none';
    this.bobbing.stop();
    const { width, height } = this.getLocalBounds();
    const size = Math.min(100 / width, 100 / height);
    void this.scope.move(this.scale, { x: size, y: size }, 500);
    void this.scope.move(this, { angle: this.angle < 180 ? 0 : 360 }, 500);
    await fly(this.scope, this, point, { height: 400, ms: 500 });
  }
}
