import { Container, type Sprite } from 'pixi.js';
import type { FriendType } from '#components/friend/friendTable';
import { FriendAnimation } from '#components/friend/zs3/config';
import type { PersType } from '#components/pers/baseConfig';
import { Crowd } from '#components/pers/crowd';
import type { Scope } from '#engine/scene';
import type { Point } from '#engine/utils/busEvents';
import { Companion } from '#kit/cast/companion';
import { fitted } from '#kit/cast/figures';
import { paintShadows } from '#kit/cast/shadow';
import { countAloud } from '#kit/counting/countNumber';
import { digitStyle, digits, RED } from '#kit/counting/digits';
import { sayNumber } from '#kit/counting/numbers';
import { upright } from '#kit/motion/leap';
import { Loop } from '#kit/sound/loop';
import { boxes, cartLoad, friendIdleAnimations, looks } from './config.ts';
import type { Nodes } from './draft.ts';
import { pictureOf } from './food.ts';

/** Keeps both hands on the handle of the cart, except while it plays an animation that needs them. */
class CartPusher extends Companion {
  override stop(): void {
    this.rest();
  }

  protected override rest(): void {
    super.rest();
    const { animation } = this;
    const { tracks } = this.getType().animations[FriendAnimation.ShopCart2]!;
    animation.play(tracks[0]!);
    animation.update();
    // Ends the animation, but keeps its pose.
    animation.spine.state.clearTracks();
    animation.pause();
  }
}

/** An animal friend with a shopping list in a thought bubble, and a cart with a place for each piece of food on the list. */
export class Shopper {
  readonly friend: Companion;
  /** Silhouettes of the pieces of food that are still missing from the cart, starting with the next one. */
  readonly places: Sprite[];
  readonly bought = new Crowd();
  private readonly basket: Container;

  constructor(
    private readonly scope: Scope,
    private readonly nodes: Pick<Nodes, 'friendHolder' | 'Cart' | 'cloud'>,
    type: FriendType,
    private readonly list: { kind: PersType; count: number },
  ) {
    this.friend = new CartPusher(type, nodes.friendHolder, friendIdleAnimations);
    this.friend.passTime();
    this.basket = upright(nodes.Cart.getSlot('KORPUS_CTRL'));
    const { places, box } = cartLoad(list.count);
    const shadows = paintShadows({ kind: list.kind, box }, list.count);
    this.places = places.map((position, i) => this.basket.addChild(Object.assign(shadows[i]!, { position }, looks.emptyInCart)));
  }

  /** Centre of the next empty place in the cart, on the screen. */
  get goal(): Point {
    const { x, y, height } = this.places[0]!;
    return this.basket.toGlobal({ x, y: y - height / 2 });
  }

  /**
   * Plays the shopper's walk with the cart while `moved` glides to `x`. This is either the shopper, or the whole shop if the shopper stays in view.
   */
  async walk(moved: Container, x: number, ms: number): Promise<void> {
    const { scope, nodes, friend } = this;
    const wheels = new Loop(scope, 'Wheels').start(0);
    friend.getAnimation().stop(0, true);
    friend.play(FriendAnimation.ShopCart1, true);
    nodes.Cart.play('Telezhka_Stop', true);
    await scope.move(moved, { x }, ms);
    wheels.stop(100);
    friend.stop();
    nodes.Cart.stop();
  }

  showList(): Promise<void> {
    const { scope, list } = this;
    const { cloud } = this.nodes;
    const inside = upright(cloud.getSlot('OBLAKO'));
    inside.addChild(digits(list.count, digitStyle(220, RED), () => sayNumber(scope, list.count))).x = -110;
    pictureOf(list.kind, boxes.list, inside.addChild(new Container({ x: 115 })));
    cloud.play('Oblako', true);
    return scope.move(cloud.scale, { x: 1, y: 1 }, 300);
  }

  /** Puts a piece of food into the next place in the cart, and counts it aloud. */
  fillNext(): void {
    const { scope, basket, list } = this;
    const place = this.places.shift()!;
    const { x, y } = place;
    const count = list.count - this.places.length;
    // The silhouettes share a texture. It is freed at the end of the game, but only if a silhouette is still in the scene. So this one is hidden and
    // not destroyed.
    place.visible = false;
    const piece = fitted(list.kind, cartLoad(list.count).box, { parent: basket });
    piece.position.set(x, y);
    piece.eventMode = 'static';
    piece.on('pointerdown', () => piece.sayName());
    this.bought.add(piece);
    void countAloud(scope, basket, count, { at: { x, y: y - 130 }, size: 125, fadeMs: 1000, drift: { y: -245, ms: 1000 } });
  }
}
