import type { Container } from 'pixi.js';
import { Pers } from '#components/pers/pers';
import { Game } from '#engine/game';
import { Physics } from '#engine/physics/physics';
import type { Point } from '#engine/utils/busEvents';
import { ScreenUtils } from '#engine/utils/screenUtils';
import { Utils } from '#engine/utils/utils';
import { stopNear } from '#kit/touch/arrival';
import type { Truck } from './truck.ts';

/** Size of a character on a truck. */
const SEATED_SIZE = 150;
const SHRINK_MS = 250;
const MASS = 5;
const PUSH = 0.003;
const SPIN = 0.06;

/**
 * A dragged character gets on its truck when its eyes are this close to the truck's middle seat, in pixels. When a child copies the hand, the eyes of a
 * lollipop are 204 away, because they are higher than those of all others.
 */
const REACH = 230;

/** Layers for characters that roll, are carried, or fall after they were let go. */
interface Layers {
  tube: Container;
  hand: Container;
  fall: Container;
}

/** A character that rolls through the tube until a finger lifts it out and carries it to its truck. It then emits "there". */
export class Roller extends Pers {
  state: 'waiting' | 'rolling' | 'carried' | 'seated' = 'waiting';

  constructor(
    readonly truck: Truck,
    private readonly layers: Layers,
    /** Size in the tube. */
    private readonly size = SEATED_SIZE,
  ) {
    const input = { drag: { container: layers.hand, scale: 1.2 } };
    super(truck.kind, 0, layers.tube, { autoUpdate: false, lookAtCursor: true, input }, { friction: 0.5 });
    this.disablePhysics();
    this.visible = false;
    Utils.resize(this, size, size);
    this.on('drag.down', () => this.onLift());
    this.on('drag.up', () => void this.fall());
    this.on('there', () => (this.state = 'seated'));
    stopNear(this, REACH, () => Utils.vec2.subtract(truck.seats.middle, this.getEyesPosition()));
  }

  /** Puts the character into the tube at this point. */
  enter({ x, y }: Point): void {
    this.layers.tube.addChild(this);
    this.position.set(x, y);
    this.enablePhysics({ useOffset: false });
    this.body!.mass = MASS;
    this.enableDrag();
    this.visible = true;
    this.state = 'rolling';
  }

  /** Pushes the character through the tube. Must be called before every step of the physics. */
  roll(): void {
    this.body!.force.x = PUSH;
    Physics.setAngularVelocity(this.body!, SPIN);
  }

  /** Ignores animations while the character is out of sight, because their sounds must not be heard then. */
  override playAnimation(...how: Parameters<Pers['playAnimation']>): void {
    if (this.state !== 'waiting') super.playAnimation(...how);
  }

  holdStill(still: boolean): void {
    Game.physics.setStatic(this, still);
  }

  shrinkToSeat(): void {
    const scale = (this.scale.x * SEATED_SIZE) / this.size;
    void this.scope.move(this.scale, { x: scale, y: scale }, SHRINK_MS);
  }

  /** Called when the character has left the tube. */
  leave(): void {
    this.disablePhysics();
    this.wait();
  }

  private wait(): void {
    this.visible = false;
    this.state = 'waiting';
  }

  private onLift(): void {
    this.state = 'carried';
    this.sayName();
    this.scope.restart('scaleIn');
  }

  /** Called when the character was released too far from its truck. It falls off the screen, and enters the tube again later. */
  private async fall(): Promise<void> {
    this.disableDrag();
    this.scope.restart('outOnTopUp');
    this.layers.fall.addChild(this);
    await this.scope.move(this, { y: ScreenUtils.toY() + 100 }, 1000);
    this.wait();
  }
}
