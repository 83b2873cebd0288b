import type { FriendType } from '#components/friend/friendTable';
import { FriendAnimation } from '#components/friend/zs3/config';
import type { PersType } from '#components/pers/baseConfig';
import type { Pers } from '#components/pers/pers';
import { Game } from '#engine/game';
import { GameBase } from '#engine/gameBase';
import { startPhysics } from '#engine/physics/physics';
import { randomInt, randomOf } from '#engine/utils/random';
import { Utils } from '#engine/utils/utils';
import { drawKinds, GROCERIES, Hints, preloadCast } from '#kit/counting/numberGame';
import { enact } from '#kit/motion/act';
import { Music } from '#kit/sound/loop';
import { Carry, Hand } from '#kit/touch/carry';
import { Compartment } from './compartment';
import { friendTypes, HINT_MS, looks, REACH, resources, TYPES_COUNT, ways } from './config';
import { draft, type Nodes } from './draft';
import { metadata, typeName } from './game';
import { Machine } from './machine';
import { Shopper } from './shopper';
import { Till } from './till';

/**
 * An animal friend goes shopping for so many of one food. The child presses that food's button on the machine, puts piece after
 * piece into the cart, and pays with as many coins.
 */
export default class LearnToCount extends GameBase<Nodes> {
  static override readonly typeName = typeName;
  static override readonly metadata = metadata;

  private kinds!: readonly PersType[];
  private friendType!: FriendType;
  private list!: { kind: PersType; count: number };

  private nodes!: Nodes;
  private shopper!: Shopper;
  private machine!: Machine;
  private compartment!: Compartment;
  private till!: Till;
  private hints!: Hints;
  private hand!: Hand;
  private step!: 'waiting' | 'filling' | 'paying';

  override start(): void {
    this.kinds = drawKinds(TYPES_COUNT, { only: GROCERIES });
    this.friendType = randomOf(friendTypes)!;
    this.list = { kind: this.kinds[0]!, count: randomInt(1, 10) };
    this.step = 'waiting';
    super.start();
  }

  override preload(): void {
    super.preload();
    this.queueFiles(resources);
    preloadCast(this.loader, { kinds: this.kinds, friends: [this.friendType] });
  }

  override async create(): Promise<void> {
    await super.create();
    const { scope, list } = this;
    startPhysics(scope, { enableSleeping: true });
    const nodes = (this.nodes = this.build(draft()).content);
    Game.physics.show();
    this.shopper = new Shopper(scope, nodes, this.friendType, list);
    this.machine = new Machine(scope, nodes.Aparat, this.kinds);
    this.compartment = new Compartment(scope, this.machine.inside, list.kind);
    this.till = new Till(scope, nodes, list.count, this.shopper.friend);
    this.hints = new Hints(scope, () => this.showNextStep(), { enabledOnMouseHold: true });
    this.hand = new Hand();
  }

  override show(): void {
    super.show();
    new Music(this.scope, 'bg_music').start();
    void this.play();
  }

  private async play(): Promise<void> {
    const { nodes, shopper, machine, hints } = this;
    machine.switchOn();
    await shopper.walk(nodes.front, 0, ways.arrival[1]);
    hints.activate();
    await shopper.showList();
    while ((await machine.fetch()) !== this.list.kind) shopper.friend.play(FriendAnimation.NotHappy);

    shopper.friend.play(FriendAnimation.Excited01);
    await this.compartment.fill(await machine.open());
    shopper.bought.startIdleAnimation();
    await this.fillCart();

    hints.deactivate();
    this.compartment.close();
    nodes.cloud.visible = false;
    await shopper.walk(nodes.mainContainer, -ways.till[0], ways.till[1]);
    this.step = 'paying';
    hints.activate();
    await this.till.takePayment();

    hints.deactivate();
    shopper.bought.stopIdleAnimation();
    await shopper.walk(nodes.front, ...ways.leaving);
    this.finish();
  }

  /** Completes when the cart is full and the friend has had his joy of it. */
  private async fillCart(): Promise<void> {
    this.step = 'filling';
    for (const piece of this.compartment.perses) this.offer(piece);
    await this.scope.next(this.nodes.Cart, 'cart.full');
    await enact(this.shopper.friend, FriendAnimation.Excited01);
  }

  private offer(piece: Pers): void {
    const { scope, shopper, compartment } = this;
    const isThere = () => Utils.vec2.distance(Utils.getWorldPosition(piece), shopper.goal) < REACH;
    new Carry(scope, piece, {
      layer: this.nodes.dragContainer,
      hand: this.hand,
      mayTake: () => this.step === 'filling',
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
    if (shopper.places.length) shopper.friend.play(FriendAnimation.Excited01);
    else {
      this.step = 'waiting';
      this.nodes.Cart.emit('cart.full');
    }
  }

  /** It falls out of view. The machine sees to it that enough are left. */
  private async lose(piece: Pers): Promise<void> {
    const { scope, compartment } = this;
    scope.restart('Whoosh');
    if (compartment.perses.length < this.shopper.places.length) this.offer(compartment.drop());
    await scope.move(piece, { y: 1280 }, 500);
    piece.destroy();
  }

  private showNextStep(): void {
    const { broadcast } = Game;
    const { step, machine } = this;
    const piece = step === 'filling' && this.compartment.getRandom();
    const payment = step === 'paying' && this.till.way;
    if (machine.takesPresses) broadcast.publish('helperHand.tap', machine.buttonOf(this.list.kind));
    else if (piece) broadcast.publish('helperHand.drag', Utils.getWorldPosition(piece), this.shopper.goal, HINT_MS, piece);
    else if (payment) broadcast.publish('helperHand.drag', Utils.getWorldPosition(payment.coin), payment.to, HINT_MS, payment.coin);
    else broadcast.publish('helperHand.interrupt');
  }
}
