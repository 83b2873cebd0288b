/*
 * Runs the payment. The constructor shows the till and purse closed, with one empty place for each
 * coin of the price. `takePayment` then opens both and makes the purse give out coins, which the
 * child carries to the till one at a time. A coin dropped near the next place is counted, and one
 * dropped elsewhere falls and leaves the place open. The last paid coin makes the display emit an
 * event, and that lets the closing begin.
 */
import { type Container, type FederatedPointerEvent, Rectangle, type Sprite } from 'pixi.js';
import type { Friend } from '#components/friend/friend';
import { FriendAnimation } from '#components/friend/zs3/config';
import type { Spine } from '#engine/animations/spine';
import { Easing } from '#engine/easing';
import type { Scope } from '#engine/scene';
import { Carry, Hand } from '#engine/touch/carry';
import type { RichText } from '#engine/ui/richText';
import type { Point } from '#engine/utils/busEvents';
import { digitStyle, digits, RED } from '#kit/counting/digits';
import { sayNumber } from '#kit/counting/numbers';
import { act } from '#kit/motion/act';
import { popIn } from '#kit/motion/glide';
import { upright } from '#kit/motion/leap';
import { spriteOf } from '#kit/nodes';
import { isNear, onScreen } from '#kit/touch/near';
import { falls, looks, REACH } from './config.ts';
import type { Nodes } from './draft.ts';

/** Shows the first frame of an animation. */
function holdAtStart(figure: Spine, animation: string): void {
  // A time scale of 0 freezes the animation, and the update below applies its pose.
  figure.play(animation).timeScale = 0;
  figure.update();
}

/** The till with a place for each coin of the price, and the wallet from which the child pays. */
export class Till {
  /** Places that have no coin yet, starting with the next one. */
  private readonly places: Sprite[];
  private readonly display: RichText;
  private readonly hand = new Hand();
  private paid = 0;

  constructor(
    private readonly scope: Scope,
    private readonly nodes: Pick<Nodes, 'cashbox' | 'wallet' | 'dragContainer'>,
    price: number,
    private readonly friend: Friend,
  ) {
    const { cashbox, wallet } = nodes;
    // The price must not exceed 10, the number of coin slots in the drawer. A price of 4 uses
    // slots 1 to 4.
    this.places = Array.from({ length: price }, (_, i) =>
      upright(cashbox.getSlot(`MONETKA_V_JASHIKE_${i + 1}`)).addChild(Object.assign(spriteOf('Coin_Place'), looks.emptyInTill)),
    );
    // While nothing is paid, `paid` is 0 and no number is said.
    this.display = digits('', digitStyle(180, RED), () => this.paid && sayNumber(scope, this.paid));
    upright(cashbox.getSlot('BELAJA_TABLICHKA')).addChild(this.display);
    holdAtStart(cashbox, 'Kassa_2');
    holdAtStart(wallet, 'Koshelek');
  }

  /** The next move for the helper hand: the coin in the wallet, and its place in the till. Undefined while the child cannot pay. */
  get way(): { thing: Container; to: Point } | undefined {
    const { wallet } = this.nodes;
    const [place] = this.places;
    return place && wallet.visible ? { thing: wallet.getSlot('MONETKA_3'), to: onScreen(place) } : undefined;
  }

  /** Opens the till and takes the coins one by one. Resolves when the till begins to close. */
  async takePayment(): Promise<void> {
    const { scope } = this;
    const { cashbox, wallet } = this.nodes;
    wallet.hitArea = new Rectangle(-170, -290, 340, 310);
    wallet.eventMode = 'static';
    wallet.on('pointerdown', (press) => this.takeCoin(press));
    // Both waits start together, because the purse takes presses while things are still opening.
    // If the wait for the payment began only afterwards, an early last coin would be missed and
    // the game would hang.
    await Promise.all([this.open(), scope.next(this.display, 'paid')]);

    wallet.play('Koshelek').reverse = true;
    scope.play('Kassa_1');
    cashbox.addTrack(0, 'Kassa_2').reverse = true;
    scope.play('Kassa_2');
    await scope.next(cashbox, 'complete');
  }

  private async open(): Promise<void> {
    const { scope } = this;
    const { cashbox, wallet } = this.nodes;
    scope.play('Kassa_1');
    wallet.visible = true;
    // Not awaited, so that the purse grows and opens at the same time.
    void popIn(scope, wallet, 350, Easing.outBack);
    await act(scope, wallet, 'Koshelek');
    scope.play('Kassa_2');
    await act(scope, cashbox, 'Kassa_2');
    cashbox.play('Kassa_3', true);
  }

  private takeCoin(press: FederatedPointerEvent): void {
    const { scope, hand } = this;
    const [place] = this.places;
    // Further presses do nothing while a coin is held or once the price is paid. So `place` stays
    // the first in the list until this coin is dropped.
    if (!place || hand.holds) return;
    const coin = this.nodes.dragContainer.addChild(spriteOf('MONETKA'));
    const isThere = () => isNear(coin, place, REACH);
    // `fits` accepts any drop, so the choice between paying and losing is made here, by the same
    // test that makes the coin snap.
    const onPlace = () => (isThere() ? this.pay(coin, place) : this.lose(coin, place));
    new Carry(scope, coin, { hand, grip: { x: 0, y: -15 }, snaps: isThere, fits: () => true, onPlace }).take(press);
    Object.assign(place, looks.next);
    scope.restart('System_correct_short');
  }

  private pay(coin: Sprite, place: Sprite): void {
    const { scope, display } = this;
    // The place itself turns into the coin, so the carried one can go. Destroying a sprite leaves
    // its texture intact by default.
    Object.assign(place, { texture: coin.texture, tint: 0xffffff, alpha: 1 });
    coin.destroy();
    this.places.shift();
    display.text = `${++this.paid}`;
    display.scale.set(0.5);
    void scope.move(display.scale, { x: 1, y: 1 }, 250);
    void sayNumber(scope, this.paid);
    this.friend.play(FriendAnimation.Excited01);
    scope.restart('System_correct_long2');
    // Comes after the shift above, so it is the last coin that ends the payment.
    if (!this.places.length) display.emit('paid');
  }

  private async lose(coin: Sprite, place: Sprite): Promise<void> {
    // Done before the fall is awaited, so that it cannot undo the highlight for a coin taken
    // meanwhile. The place stays first in the list, and the next coin goes there.
    Object.assign(place, looks.emptyInTill);
    this.friend.play(FriendAnimation.NotHappy);
    this.scope.restart('Whoosh');
    await this.scope.move(coin, { y: falls.coin.y }, falls.coin.ms);
    coin.destroy();
  }
}
