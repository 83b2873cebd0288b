import { Container } from 'pixi.js';
import { Game } from '#engine/game';
import type { Scope } from '#engine/scene';
import { randomInt } from '#engine/utils/random';
import { Utils } from '#engine/utils/utils';

const SURFACE = 876;
const BOTTOM = 1200;
const BOB = 15;
const RISE_MS = 500;

/** Carries one character. */
class Float extends Container {
  /** Since it began to rise. */
  age = 0;
  readonly swayMs = randomInt(800, 1100);
  /** In units a millisecond. */
  speed = 0;
  /** Beyond the left edge it comes back at the right. */
  returns = false;
}

/** Who floats in the water: they bob and drift to the left until the channel is flushed. */
export class Channel {
  private floats: Float[] = [];

  constructor(
    private readonly scope: Scope,
    private readonly holder: Container,
    private readonly half: number,
  ) {
    scope.listen(Game.time, 'update', (dt: number) => {
      for (const float of this.floats) this.drift(float, Math.min(dt, 100));
    });
  }

  /** A float that comes up from the bottom after the delay, at that share of the channel's length. */
  raise(share: number, delay: number): Container {
    return this.add({ x: (2 * share - 1) * this.half, y: BOTTOM, age: -delay, speed: 0.06, returns: true });
  }

  /** One that is on the surface at once. */
  put(x: number): Container {
    return this.add({ x, y: SURFACE, age: RISE_MS, speed: 0.03 });
  }

  async flush(): Promise<void> {
    const { scope } = this;
    const flushed = this.holder.addChild(new Container());
    for (const float of this.floats.splice(0)) flushed.addChild(float);
    scope.play('water_blowout');
    await scope.move(flushed, { x: 100 }, 500);
    await scope.wait(500);
    await scope.move(flushed, { x: -3000 }, 1550);
    Utils.cleanup(flushed);
    flushed.destroy();
  }

  private add(settings: Partial<Pick<Float, 'x' | 'y' | 'age' | 'speed' | 'returns'>>): Float {
    const float = this.holder.addChild(Object.assign(new Float(), settings));
    this.floats.push(float);
    return float;
  }

  private drift(float: Float, dt: number): void {
    float.age += dt;
    const afloat = float.age - RISE_MS;
    if (afloat < 0) {
      float.y = SURFACE + (BOTTOM - SURFACE) * Math.min(1, -afloat / RISE_MS);
      return;
    }
    float.y = SURFACE + (BOB * (1 - Math.cos((Math.PI * afloat) / float.swayMs))) / 2;
    float.x -= float.speed * dt;
    if (float.returns && float.x < -this.half - 50) Object.assign(float, { x: this.half - 100, y: BOTTOM, age: 0 });
  }
}
