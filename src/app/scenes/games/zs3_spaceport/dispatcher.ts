/*
 * Builds the friend that signals a take-off: a flag hangs in each hand, mirrored left to right,
 * and the signal animation starts as soon as the object is constructed. A tap makes it say its
 * name.
 */
import { type Container, Sprite } from 'pixi.js';
import { Friend } from '#components/friend/friend';
import type { FriendType } from '#components/friend/friendTable';
import { FriendAnimation } from '#components/friend/zs3/config';
import { Game } from '#engine/game';
import { upright } from '#kit/motion/leap';

/** An animal that waves two flags when a vehicle takes off. */
export class Dispatcher extends Friend {
  constructor(type: FriendType, place: Container) {
    super(type, 0, place, { autoUpdate: false, lookAtCursor: true });
    // Pixi sends `pointerdown` only to objects that are made interactive, so the listener below
    // needs this.
    this.eventMode = 'static';
    this.on('pointerdown', () => this.sayName());
    for (const [slot, side] of [
      ['HAND_L', -1],
      ['HAND_R', 1],
    ] as const) {
      const texture = Game.cache.getTexture('Signal_Flag');
      const flag = new Sprite({
        texture,
        anchor: { x: 0.12, y: 0.92 },
        x: 34 * side,
        y: 80,
        angle: 147 * side,
        scale: { x: 2 * side, y: 2 },
      });
      upright(this.animation.getSlot(slot)).addChild(flag);
    }
    this.play(FriendAnimation.Signal);
  }
}
