import type { Container } from 'pixi.js';
import { Pers } from '#components/pers/pers';
import { Physics } from '#engine/physics/physics';
import type { Point } from '#engine/utils/busEvents';
import { ScreenUtils } from '#engine/utils/screenUtils';
import { Utils } from '#engine/utils/utils';
import { stopNear } from '#kit/touch/arrival';
import type { Truck } from './truck.ts';

const SIZE = 150;
const MASS = 5;
const PUSH = 0.003;
const SPIN = 0.06;
/** How much the air holds it back when it rolls, and when it stands still. */
const AIR = { thin: 0.01, thick: 1 };

/** How near its eyes have to come to the middle of its truck. */
const REACH = 200;

/** Where a character rolls, where a finger carries it, and where it falls when it is let go. */
interface Layers {
  tube: Container;
  hand: Container;
  fall: Container;
}

/** A character that rolls through the tube until a finger lifts it out and carries it to its truck, which it tells by "there". */
export class Roller extends Pers {
  state: 'waiting' | 'rolling' | 'carried' | 'seated' = 'waiting';

  constructor(
    readonly truck: Truck,
    private readonly layers: Layers,
  ) {
    const input = { drag: { container: layers.hand, scale: 1.2 } };
    super(truck.kind, 0, layers.tube, { autoUpdate: false, lookAtCursor: true, input }, { friction: 0.5 });
    this.disablePhysics();
    this.visible = false;
    Utils.resize(this, SIZE, SIZE);
    this.on('drag.down', () => this.onLift());
    this.on('drag.up', () => void this.fall());
    this.on('there', () => (this.state = 'seated'));
    stopNear(this, REACH, () => Utils.vec2.subtract(truck.seats.middle, this.getEyesPosition()));
  }

  /** Comes into the tube at that point. */
  enter({ x, y }: Point): void {
    this.layers.tube.addChild(this);
    this.position.set(x, y);
    this.enablePhysics({ useOffset: false });
    this.body!.mass = MASS;
    this.holdStill(false);
    this.enableDrag();
    this.visible = true;
    this.state = 'rolling';
  }

  /** Gives it a push; to be called in every frame. */
  roll(): void {
    this.body!.force.x = PUSH;
    Physics.setAngularVelocity(this.body!, SPIN);
  }

  /** Out of sight it is out of earshot too. */
  override playAnimation(...how: Parameters<Pers['playAnimation']>): void {
    if (this.state !== 'waiting') super.playAnimation(...how);
  }

  holdStill(still: boolean): void {
    this.body!.frictionAir = still ? AIR.thick : AIR.thin;
  }

  /** Is out of the tube at its other end. */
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

  /** The finger has let it go too early: it falls off the screen and comes again later. */
  private async fall(): Promise<void> {
    this.disableDrag();
    this.scope.restart('outOnTopUp');
    this.layers.fall.addChild(this);
    await this.scope.move(this, { y: ScreenUtils.toY() + 100 }, 1000);
    this.wait();
  }
}
