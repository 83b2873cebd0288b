/*
 * Shows one guest at a table and handles the guest's part of the game. Terrace creates the tables
 * and has them show their numbers; Waiter reads dropPoint and arrowPlace during a drag, asks for
 * frowns, and calls serve once the plate has landed. The promise of serve goes back through Waiter
 * to the scene, which ends the level when all three have resolved.
 */
import { Container, Sprite } from 'pixi.js';
import type { Friend } from '#components/friend/friend';
import type { FriendType } from '#components/friend/friendTable';
import { FriendAnimation } from '#components/friend/zs3/config';
import { Easing } from '#engine/easing';
import { Game } from '#engine/game';
import type { Scope } from '#engine/scene';
import type { Point } from '#engine/utils/busEvents';
import { randomInt, shuffled } from '#engine/utils/random';
import { Utils } from '#engine/utils/utils';
import { Companion } from '#kit/cast/companion';
import { showAlive } from '#kit/cast/figures';
import { sayNumber } from '#kit/counting/numbers';
import { act } from '#kit/motion/act';
import { glide } from '#kit/motion/glide';
import { leapInto } from '#kit/motion/leap';
import type { ArrowPlace } from '#kit/touch/arrowHint';
import { onScreen } from '#kit/touch/near';
import { arrow, CLOTHS, friendIdleAnimations, served, serving } from './config.ts';
import type { Plate } from './plate.ts';

const GUEST = { y: -285, scale: 0.42 };

/** A table with a number on its cloth, and an animal friend behind it. The friend wants to eat this number of characters. */
export class Table extends Container {
  readonly friend: Friend;

  constructor(
    private readonly scope: Scope,
    readonly number: number,
    guest: FriendType,
  ) {
    super({ label: `table_of_${number}` });
    this.friend = new Companion(guest, this, friendIdleAnimations);
    this.friend.y = GUEST.y;
    // A negative x scale mirrors the guest, so about half of them face the other way.
    this.friend.scale.set(Utils.randomBool() ? -GUEST.scale : GUEST.scale, GUEST.scale);
    // Added after the friend, so that they cover its lower part. CLOTHS starts with the colour for
    // number 1, hence the index number - 1.
    this.addChild(
      new Sprite({ texture: Game.cache.getTexture('Cloth'), anchor: 0.5, y: -30, tint: CLOTHS[number - 1] }),
      new Sprite({ texture: Game.cache.getTexture('Table'), anchor: 0.5, y: -144 }),
    );
    // The random delay keeps the three guests from waving in unison.
    scope.after(randomInt(1000, 2000), () => this.friend.play(FriendAnimation.Hi));
  }

  /** Point on the screen to which the child has to bring the plate. */
  get dropPoint(): Point {
    // Computed anew at each read, because the table's place on the screen changes while the view
    // moves.
    return onScreen(this, { y: -serving.above });
  }

  arrowPlace(): ArrowPlace {
    // The arrow comes from a random side and bobs towards the table's middle and down. With x =
    // 200 and bob = 20, the left side gives -200 to -180, and the right side 200 to 180.
    const side = Utils.randomBool() ? 1 : -1;
    const from = { x: arrow.x * side, y: arrow.y };
    return { parent: this, from, to: { x: from.x - arrow.bob * side, y: from.y + arrow.bob }, angle: 45 * side, mirrored: side < 0 };
  }

  /** Fades in the number, says it, and moves it onto the cloth. */
  async showNumber(): Promise<void> {
    const { scope, number } = this;
    const texture = Game.cache.getTexture(`Number_${number}`);
    const sign = this.addChild(new Sprite({ texture, anchor: 0.5, y: -50, scale: 1.2, alpha: 0, eventMode: 'static' }));
    sign.on('pointerdown', () => sayNumber(scope, number));
    await scope.move(sign, { alpha: 1 }, 300);
    // Not awaited, so the sign starts moving one second after the speech begins, however long that
    // lasts.
    void sayNumber(scope, number);
    await scope.wait(1000);
    void glide(scope, sign, { y: -20, scale: 1 }, 300, Easing.outCubic);
  }

  /** Plays an animation of the friend, unless another one is still running. */
  react(animation: number): void {
    // Frowns are requested again and again while a plate is moved nearby. Without this check, each
    // request would restart the animation.
    if (!this.friend.getAnimation().isPlaying()) this.friend.play(animation);
  }

  /** Takes the plate. Resolves when the friend has eaten everything on it. */
  async serve(plate: Plate): Promise<void> {
    const { scope, friend } = this;
    plate.crowd.stopIdleAnimation();
    plate.flatten(scope, serving.ms);
    // Makes the plate a child of this table. It takes as long as the flattening, so both end
    // together.
    await leapInto(scope, plate, this, { at: served.at, scale: served.scale, ms: serving.ms });
    scope.play('system_single_click2');
    const food = shuffled(plate.crowd.perses);
    for (const pers of food) showAlive(pers, false);
    await act(scope, friend, FriendAnimation.Excited02);

    // The mouth's position in the plate's coordinates, since the characters leap within the plate.
    // It is only right once the plate has landed, so keep it after the leap.
    const mouth = plate.toLocal({ x: 0, y: 0 }, friend.getAnimation().getSlot('ROT'));
    const bites = food.map(async (pers, i) => {
      // The bites follow each other 200 ms apart: the third starts at 200 + 200 * 2 = 600 ms. A
      // leap takes 150 ms, so it ends before the next one starts.
      await scope.wait(200 + 200 * i);
      friend.play(FriendAnimation.Eat);
      await leapInto(scope, pers, plate, { at: mouth, scale: pers.scale.x / 2, ms: 150, easing: Easing.outCubic });
      // Only hidden. The characters stay on the plate until Terrace destroys the table with its
      // children.
      pers.visible = false;
    });
    await Promise.all(bites);
  }
}
