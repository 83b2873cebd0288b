import { Game } from '#engine/game';
import { PhysicsSprite } from '#engine/physics/physicsSprite';
import { Physics } from '#engine/physics/world';
import type { Point } from '#engine/utils/busEvents';
import { randomInt } from '#engine/utils/random';
import { config } from './config.ts';
import type { FaucetSettings } from './variant.ts';

const APPEAR_MS = 150;
const GROW_MS = 500;
const FADE_MS = 500;
const DRY_MS = 250;

/**
 * A drop of water. It falls from the faucet, splashes off a character, and disappears in the tub, unless it fades earlier. Then it falls
 * again, until the water is turned off.
 */
export class Drop extends PhysicsSprite {
  private age = 0;
  private life = 0;
  /** The y at which the drop reaches the water in the tub. */
  private endY = 0;

  constructor(
    private readonly source: Point,
    private readonly settings: FaucetSettings,
  ) {
    super('drop', config.drops.radius, config.drops.body);
    this.rest();
  }

  spawn(): void {
    const body = this.body!;
    if (!this.visible) Game.physics.addBody(this, body);
    this.visible = true;
    body.isSensor = false;
    const { spread, surface } = this.settings;
    this.position.set(this.source.x + randomInt(-spread, spread), this.source.y);
    this.endY = randomInt(...surface);
    // Undoes a rotation that an earlier collision may have caused.
    Game.physics.turn(body, -body.angle);
    Physics.setVelocity(body, { x: 0, y: 0 });
    Physics.setAngularVelocity(body, 0);
    this.age = this.alpha = 0;
    this.life = APPEAR_MS + randomInt(450, 750) + FADE_MS;
  }

  /** Lets the drop fall through everything and disappear soon. */
  despawn(): void {
    this.body!.isSensor = true;
  }

  /** `washed` is the character that the drop can hit. */
  update(dt: number, washed?: Point): void {
    if (!this.visible) return;
    const isInTub = this.y > this.endY && !(washed && this.isAbove(washed));
    if (this.body!.isSensor) {
      this.alpha = isInTub ? 0 : Math.max(0, this.alpha - dt / DRY_MS);
      if (this.alpha === 0) this.rest();
      return;
    }
    this.age += dt;
    if (this.age >= this.life) this.spawn();
    this.alpha = isInTub ? 0 : Math.min(1, this.age / APPEAR_MS, (this.life - this.age) / FADE_MS);
    // Sets the axes one by one, because `scale.set` would also resize the physics body.
    this.scale.x = this.scale.y = 0.7 + 0.8 * Math.min(1, this.age / GROW_MS);
  }

  /**
   * Whether the drop is above the character. Such a drop does not disappear in the tub yet, because the character is in front of the tub and has to
   * get wet.
   */
  private isAbove({ x, y }: Point): boolean {
    return this.y < y && Math.abs(this.x - x) < config.persSize / 2;
  }

  private rest(): void {
    this.visible = false;
    Game.physics.removeBody(this);
  }
}
