import { Container } from 'pixi.js';
import { Game } from '#engine/game';
import type { Scope } from '#engine/scene';
import { randomInt } from '#engine/utils/random';
import { ScreenUtils } from '#engine/utils/screenUtils';
import { Utils } from '#engine/utils/utils';
import { clamp } from '#kit/geometry';
import { spriteOf } from '#kit/nodes';
import { SURFACE } from './measures.ts';

const BOTTOM = 1280;
/** Width of a swim ring, in pixels. */
const WIDTH = 160;
/** The y of a swim ring, relative to the feet of the swimmer. */
const BELLY = -12;
const BOB = 15;
const RISE_MS = 500;

/** A swim ring that carries one character. */
class Float extends Container {
  readonly seat = new Container();
  /** Time since the swim ring began to rise, in milliseconds. It is negative while the ring still waits below the screen. */
  age = 0;
  readonly swayMs = randomInt(800, 1100);
  /** In pixels per millisecond. */
  speed = 0;
  /** Whether the swim ring comes back on the right after it has passed the left edge. */
  returns = false;

  constructor() {
    super();
    const [back, front] = ['Ring_Back', 'Ring_Front'].map((key) => spriteOf(key, { y: BELLY, eventMode: 'none' }));
    this.addChild(back!, this.seat, front!);
  }
}

/** The characters that float in the water. They bob and drift to the left, until `flush` washes them away. */
export class Channel {
  private floats: Float[] = [];
  /** Remaining time in which the swim rings do not drift, in milliseconds. */
  private calm = 0;

  constructor(
    private readonly scope: Scope,
    private readonly holder: Container,
    private readonly half: number,
  ) {
    scope.listen(Game.time, 'update', (dt: number) => {
      this.calm = Math.max(0, this.calm - dt);
      for (const float of this.floats) this.drift(float, Math.min(dt, 100));
    });
  }

  /**
   * Adds a swim ring that rises from the bottom after `delay`, and returns its seat. `share` is its position as a fraction of the channel's length.
   */
  raise(share: number, delay: number): Container {
    return this.add({ x: (2 * share - 1) * this.half, y: BOTTOM, age: -delay, speed: 0.06, returns: true }).seat;
  }

  /** Adds a swim ring to the nearest free water in view, and returns its seat. */
  put(x: number): Container {
    const edge = ScreenUtils.centerX - WIDTH / 2;
    const wanted = clamp(x, -edge, edge);
    const taken = this.floats.map((float) => float.x);
    const isFree = (spot: number) => Math.abs(spot) <= edge && taken.every((other) => Math.abs(other - spot) >= WIDTH);
    const spots = [wanted, ...taken.flatMap((other) => [other - WIDTH, other + WIDTH])].filter(isFree);
    const [nearest = wanted] = spots.sort((a, b) => Math.abs(a - wanted) - Math.abs(b - wanted));
    const float = this.add({ x: nearest, y: SURFACE, age: RISE_MS, speed: 0.03, alpha: 0 });
    void this.scope.move(float, { alpha: 1 }, 200);
    return float.seat;
  }

  /** Stops the drift of all swim rings for this time. */
  stand(ms: number): void {
    this.calm = ms;
  }

  /** Removes the swim ring of a character that has moved to the box. */
  async takeAway(seat: Container): Promise<void> {
    const [float] = this.floats.splice(
      this.floats.findIndex((it) => it.seat === seat),
      1,
    );
    await this.scope.move(float!, { alpha: 0 }, 300);
    float!.destroy({ children: true });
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

  private add(settings: Partial<Pick<Float, 'x' | 'y' | 'alpha' | 'age' | 'speed' | 'returns'>>): Float {
    const float = this.holder.addChild(Object.assign(new Float(), settings));
    this.floats.push(float);
    return float;
  }

  private drift(float: Float, dt: number): void {
    float.age += dt;
    if (!this.calm) float.x -= float.speed * dt;
    const afloat = float.age - RISE_MS;
    if (afloat < 0) {
      float.y = SURFACE + (BOTTOM - SURFACE) * Math.min(1, -afloat / RISE_MS);
      return;
    }
    float.y = SURFACE + (BOB * (1 - Math.cos((Math.PI * afloat) / float.swayMs))) / 2;
    if (float.returns && float.x < -this.half - WIDTH / 2) Object.assign(float, { x: float.x + 2 * this.half, y: BOTTOM, age: 0 });
  }
}
