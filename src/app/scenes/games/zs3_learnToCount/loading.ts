import { EventEmitter } from 'eventemitter3';
import type { Container } from 'pixi.js';
import { FriendAnimation } from '#components/friend/zs3/config';
import type { Pers } from '#components/pers/pers';
import type { Scope } from '#engine/scene';
import { Carry, Hand } from '#engine/touch/carry';
import type { Point } from '#engine/utils/busEvents';
import { isNear } from '#kit/touch/near';
import type { Compartment } from './compartment.ts';
import { falls, looks, REACH } from './config.ts';
import type { Shopper } from './shopper.ts';

/** Lets the child carry pieces of food one by one from the machine into the cart. A piece that is dropped on the way is lost. */
export class Loading extends EventEmitter<{ full: [] }> {
  private readonly hand = new Hand();
  private isOpen = false;

  constructor(
    private readonly scope: Scope,
    private readonly compartment: Compartment,
    private readonly shopper: Shopper,
    private readonly layer: Container,
  ) {
    super();
  }

  /** The next move for the helper hand: a piece of food, and its place in the cart. Undefined while the child cannot load the cart. */
  get way(): { thing: Container; to: Point } | undefined {
    const thing = this.isOpen && this.compartment.getRandom();
    return thing ? { thing, to: this.shopper.goal } : undefined;
  }

  /** Lets the child load the cart. Resolves when it is full. */
  async run(): Promise<void> {
    this.isOpen = true;
    for (const piece of this.compartment.perses) this.offer(piece);
    await this.scope.next(this, 'full');
  }

  private offer(piece: Pers): void {
    const { scope, shopper, compartment } = this;
    const isThere = () => isNear(piece, shopper.goal, REACH);
    new Carry(scope, piece, {
      layer: this.layer,
      hand: this.hand,
      mayTake: () => this.isOpen,
      onTake: () => {
        scope.restart('Click');
        compartment.remove(piece);
        piece.disablePhysics();
        piece.setPuppetRotation(0);
        Object.assign(shopper.places[0]!, looks.next);
      },
      snaps: isThere,
      fits: () => true,
      onPlace: () => (isThere() ? this.buy(piece) : this.lose(piece)),
    });
  }

  private buy(piece: Pers): void {
    const { shopper } = this;
    piece.destroy();
    shopper.fillNext();
    this.isOpen = shopper.places.length > 0;
    if (this.isOpen) shopper.friend.play(FriendAnimation.Excited01);
    else this.emit('full');
  }

  /** Lets the piece of food fall out of view. If too few pieces are left to fill the cart, drops another one into the compartment. */
  private async lose(piece: Pers): Promise<void> {
    const { scope, compartment } = this;
    scope.restart('Whoosh');
    if (compartment.perses.length < this.shopper.places.length) this.offer(compartment.drop());
    await scope.move(piece, { y: falls.piece.y }, falls.piece.ms);
    piece.destroy();
  }
}
