import { EventEmitter } from 'eventemitter3';
import type { Container } from 'pixi.js';
import type { Spine } from '#engine/animations/spine';
import type { Scope } from '#engine/scene';
import { ScreenUtils } from '#engine/utils/screenUtils';
import { seat } from '#kit/cast/slots';
import { act } from '#kit/motion/act';
import { Loop } from '#kit/sound/loop';
import type { Bag } from './robot.ts';
import type { Variant } from './variant.ts';

const COMING_MS = 1000;

/** A cart that waits outside the screen. When the robot's bag is full, the cart comes and takes the bag away. */
export class Cart extends EventEmitter<{ comes: []; leaves: [] }> {
  private readonly home: number;
  private riders: Container[] = [];

  /** `figure` is the cart's skeleton. `whole` is the object that moves: the skeleton, or a container with the skeleton and whoever pushes it. */
  constructor(
    private readonly scope: Scope,
    private readonly figure: Spine,
    private readonly variant: Variant,
    private readonly whole: Container = figure,
  ) {
    super();
    this.home = whole.x;
  }

  /** Drives in and stops below the robot. */
  async come(): Promise<void> {
    this.emit('comes');
    await this.roll('wheelbarrow_idle', this.variant.cartWay.stop(ScreenUtils.toX()), COMING_MS);
    await this.jolt('wheelbarrow_stop');
  }

  load({ guests, picture }: Bag): void {
    this.riders = [...guests.map(({ body }) => body), picture];
    this.figure.playTrack(this.variant.track, 'wheelbarrow_waiting');
    for (const [i, { body }] of guests.entries()) seat(body, this.figure.getSlot(`wheelbarrow_pers_${i}`));
    seat(picture, this.figure.getSlot('wheelbarrow_label_pers'));
  }

  async leave(): Promise<void> {
    const { cartWay, track } = this.variant;
    this.emit('leaves');
    await this.jolt('wheelbarrow_start');
    await this.roll('wheelbarrow_out', cartWay.out(ScreenUtils.toX()), cartWay.outMs);
    for (let i = track; i >= 0; i--) this.figure.stop(i);
    this.whole.x = this.home;
    for (const rider of this.riders) rider.destroy({ children: true });
  }

  private jolt(animation: string): Promise<void> {
    const { sounds, track } = this.variant;
    if (sounds.cart) this.scope.play(sounds.cart);
    return act(this.scope, this.figure, animation, { track });
  }

  private async roll(animation: string, x: number, ms: number): Promise<void> {
    const { sounds, track } = this.variant;
    this.figure.playTrack(track, animation, true);
    const wheels = new Loop(this.scope, sounds.wheels).start(0);
    await this.scope.move(this.whole, { x }, ms);
    wheels.stop(0);
  }
}
