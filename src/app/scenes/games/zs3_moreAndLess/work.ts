/*
 * Runs the carrying of characters between the water and the box until the box holds the wanted
 * number. `run` hands out the characters of the turn, and `offer` gives each a `Carry` whose
 * callbacks lead to `putIn`, `throwOut`, `refuse` or the way back home. They share `count` and
 * `isFlying`, which together with the hand decide in `isFree` whether another character may be
 * taken. The last landing calls `finish`, which lets `run` end.
 */
import { type Container, Rectangle } from 'pixi.js';
import type { Friend } from '#components/friend/friend';
import { FriendAnimation } from '#components/friend/zs3/config';
import type { Pers } from '#components/pers/pers';
import { PersAnimation } from '#components/pers/zs3PersConfig';
import { Easing } from '#engine/easing';
import type { Scope } from '#engine/scene';
import { Carry, type CarryOptions, Hand } from '#engine/touch/carry';
import type { Point } from '#engine/utils/busEvents';
import { randomOf, shuffled } from '#engine/utils/random';
import { ScreenUtils } from '#engine/utils/screenUtils';
import { fitted } from '#kit/cast/figures';
import { leapInto } from '#kit/motion/leap';
import { wriggle } from '#kit/touch/held';
import { hintDrag, noHint } from '#kit/touch/hints';
import { isNear, onScreen } from '#kit/touch/near';
import type { Box } from './box.ts';
import type { Channel } from './channel.ts';
import { AFLOAT, CALM_MS, HINT_MS, HOP_EVERY_MS, PERS_BOX, REACH, riseDelays, WATER_LINE } from './config.ts';
import { BOX } from './measures.ts';
import type { Turn } from './turns.ts';
import type { WaterController } from './water.ts';

export interface Workplace {
  scope: Scope;
  friend: Friend;
  water: WaterController;
  channel: Channel;
  /** Parent of carried characters. */
  front: Container;
}

const homing = (ms: (distance: number) => number) => ({ ms, easing: Easing.inOutQuad });

/** The child's task in one turn: to carry characters from the water into the box, or out of the box into the water. */
export class Work {
  /** Characters in the water that belong in the box. */
  private readonly swimmers: Pers[] = [];
  private readonly hand = new Hand();
  /**
   * True while a released character is on its way into the box, into the water or back home. Each
   * path that sets it has to clear it again, or nothing more could be taken.
   */
  private isFlying = false;
  private count: number;
  /**
   * Replaced in `run` by the function that resolves its promise, before any character is offered.
   */
  private finish = () => {};

  /** `counted` is called with each new number of characters in the box. */
  constructor(
    private readonly at: Workplace,
    private readonly turn: Turn,
    private readonly box: Box,
    private readonly counted: (count: number) => void,
  ) {
    this.count = turn.given;
  }

  /** Lets the child carry characters. Resolves when the box has the right number of them. */
  async run(): Promise<void> {
    const done = new Promise<void>((finish) => (this.finish = finish));
    if (this.turn.phase === 'less') this.offerSwimmers();
    else this.offerSurplus();
    const hops = this.at.scope.every(HOP_EVERY_MS, () => this.isFree && this.box.hop());
    await done;
    hops.stop();
  }

  /** Shows with the helper hand which character has to go into the box or into the water. */
  showWay(): void {
    // Keeps the hint away from the edges of the screen: with the centre at 720, a swimmer is
    // eligible between x = 130 and x = 1310.
    const isWellInView = (pers: Pers) => Math.abs(onScreen(pers).x - ScreenUtils.centerX) < ScreenUtils.centerX - 130;
    const { box, turn, at } = this;
    const pers = this.isFree && randomOf(turn.phase === 'less' ? this.swimmers.filter(isWellInView) : box.ready);
    if (!pers) {
      noHint();
      return;
    }
    const middle = { y: -pers.height / 2 };
    const from = onScreen(pers, middle);
    const place = randomOf(box.emptyPlaces);
    at.channel.stand(CALM_MS);
    hintDrag(pers, place ? onScreen(place, middle) : { x: from.x + 100, y: ScreenUtils.toY() - 127 }, HINT_MS, from);
  }

  /**
   * The count reaches the wanted number before the last leap has ended, so the first condition
   * keeps further characters from being taken during that leap and after it.
   */
  private get isFree(): boolean {
    return this.count !== this.turn.wanted && !this.isFlying && !this.hand.holds;
  }

  private offerSwimmers(): void {
    const delays = shuffled(riseDelays);
    for (const [i, kind] of this.turn.swimmers.entries()) {
      const seat = this.at.channel.raise((i + 1) / 10, delays[i]!);
      const pers = fitted(kind, PERS_BOX, { parent: seat });
      // Kept before `setAfloat` changes the scale, because the character returns to this size in
      // the box.
      const size = pers.scale.x;
      setAfloat(pers);
      if (kind === this.turn.kind) this.swimmers.push(pers);
      const placeAt = (at: Point) => this.box.emptyPlaces.find((place) => isNear(at, place, REACH));
      const carry = this.offer(pers, {
        grow: 1 / AFLOAT,
        snaps: (at) => !!placeAt(at),
        onPlace: () => {
          // Strangers are turned away before the seat is taken from the channel, so they still
          // have a place to go back to.
          if (kind !== this.turn.kind) return this.refuse(carry);
          void this.at.channel.takeAway(seat);
          return this.putIn(pers, placeAt(onScreen(pers))!, size);
        },
      });
    }
  }

  private offerSurplus(): void {
    const { box } = this;
    box.crowd.startIdleAnimation(1500);
    for (const pers of box.crowd.perses) {
      // Remembered now, because a carried character is moved to the layer `front` and then has
      // another parent.
      const place = pers.parent!;
      this.offer(pers, { fits: () => pers.y > WATER_LINE, onPlace: () => this.throwOut(pers, place) });
    }
  }

  private offer(pers: Pers, options: CarryOptions): Carry<Pers> {
    const { scope, friend, water, front } = this.at;
    // The hit area is in the character's own units, so the sizes are divided by its scale to
    // measure `BOX.apart` by `BOX.row` outside it. At a scale of 0.5, a width of 100 needs 200
    // units. The scale has to be set before this call.
    const [reach, height] = [BOX.apart / 2 / pers.scale.x, BOX.row / pers.scale.x];
    pers.hitArea = new Rectangle(-reach, -height, 2 * reach, height);
    // `options` is spread first, so the handlers below win. The caller's `onPlace` is run from
    // within the one here, after the water has been released.
    const carry = new Carry(scope, pers, {
      ...options,
      layer: front,
      hand: this.hand,
      back: homing((distance) => Math.min(2000, distance)),
      mayTake: () => this.isFree,
      onTake: (held) => {
        this.box.showSurplus(false);
        wriggle(held, pers);
      },
      onMove: (_, finger) => water.dragged(finger),
      onPlace: () => {
        this.letGo(pers, PersAnimation.Surprise);
        options.onPlace!();
      },
      onDrop: () => {
        this.isFlying = true;
        this.letGo(pers, PersAnimation.Unhappy);
        friend.play(FriendAnimation.NotHappy);
      },
      onHome: () => {
        this.isFlying = false;
        this.box.showSurplus();
      },
    });
    // A press that did not pick the character up, for instance while another one is flying, leaves
    // the water alone.
    pers.on('pointerdown', ({ global }) => carry.isCarried && water.startDrag(global));
    return carry;
  }

  private letGo(pers: Pers, animation: string): void {
    this.at.water.stopDrag();
    pers.playAnimation(animation);
  }

  private async putIn(pers: Pers, place: Container, scale: number): Promise<void> {
    const { emptyPlaces } = this.box;
    // Copied before the leap, which makes the character a child of this place too. Hiding all
    // children afterwards would hide the character as well.
    const shadow = [...place.children];
    this.isFlying = true;
    // The character has to be in the list: for an unknown one `indexOf` gives -1, and the last
    // swimmer would be removed instead.
    this.swimmers.splice(this.swimmers.indexOf(pers), 1);
    // The place is given away before the leap, so that neither the hint nor `placeAt` can choose
    // it meanwhile.
    emptyPlaces.splice(emptyPlaces.indexOf(place), 1);
    this.counted(++this.count);
    await leapInto(this.at.scope, pers, place, { scale, ms: 200, height: 50, easing: Easing.inQuad });
    for (const part of shadow) part.visible = false;
    this.isFlying = false;
    if (!emptyPlaces.length) this.finish();
  }

  /** Sends a character back to the water, because it is not of the kind that belongs in the box. */
  private async refuse(carry: Carry): Promise<void> {
    // Stays set through the pause and the flight, until `onHome` clears it.
    this.isFlying = true;
    this.at.friend.play(FriendAnimation.NotHappy);
    await this.at.scope.wait(700);
    carry.enabled = true;
    // The flight lasts at least 700 ms: a distance of 300 takes 700 ms here, but 300 ms after an
    // ordinary drop.
    carry.goHome(homing((distance) => Math.max(700, distance)));
  }

  /** Lets the character drop into the water, where it swims from now on. */
  private async throwOut(pers: Pers, place: Container): Promise<void> {
    const { scope, channel } = this.at;
    this.isFlying = true;
    scope.restart('splash');
    this.box.crowd.remove(pers);
    this.box.giveUp(place);
    this.counted(--this.count);
    await leapInto(scope, pers, channel.put(pers.x), { scale: pers.scale.x * AFLOAT, ms: 250, height: 60 });
    this.isFlying = false;
    // With given = 8 and wanted = 5, the third character ends the turn, once it has landed.
    if (this.count === this.turn.wanted) this.finish();
  }
}

/**
 * Multiplies the present scale, so calling it twice would apply `AFLOAT` twice. The zero position
 * puts the character at the origin of its seat.
 */
function setAfloat(pers: Pers): void {
  pers.scale.set(pers.scale.x * AFLOAT);
  pers.position.set(0, 0);
}
