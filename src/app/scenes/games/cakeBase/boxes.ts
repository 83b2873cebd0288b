import type { Container } from 'pixi.js';
import { Easing } from '#engine/easing';
import type { Scope } from '#engine/scene';
import type { Ticker } from '#engine/ticker';
import { randomOf } from '#engine/utils/random';
import { Utils } from '#engine/utils/utils';
import { throb } from '#kit/motion/glide';
import { notThisOne, praise } from '#kit/sound/voices';
import { boxes } from './config.ts';
import type { Level } from './level.ts';

/** Three boxes of candles, which rattle now and then until the child taps the one with the right number of candles. */
export class Boxes {
  private readonly right: Container;
  private readonly shakes;
  private reminder?: Ticker;
  private isChosen = false;

  constructor(
    private readonly scope: Scope,
    private readonly row: Container,
    { number, boxCounts }: Level,
  ) {
    const { ms, angle, swings } = boxes.shake;
    this.right = row.children[boxCounts.indexOf(number)]!;
    this.shakes = row.children.map((box) => {
      const time = { share: 0 };
      const tween = scope.tween(time).onUpdate(({ share }) => (box.angle = -angle * Math.sin(2 * Math.PI * swings * share)));
      return {
        start() {
          time.share = 0;
          tween.to({ share: 1 }, ms).start();
        },
        stop() {
          tween.stop();
          box.angle = 0;
        },
      };
    });
    row.interactiveChildren = false;
  }

  /** Point at which the child has to tap, or undefined while the boxes cannot be tapped. Next to the last candle, the hand covers no other. */
  get answer() {
    if (!this.row.interactiveChildren) return undefined;
    const lastCandle = this.right.children[0]!.children.at(-1)!;
    return lastCandle.toGlobal(boxes.tapAt);
  }

  /** Puts the boxes outside the screen, to the left of their final position `x`. */
  lineUp(x: number): void {
    this.row.x = x - boxes.away;
    this.row.visible = true;
    this.remindLater();
  }

  async comeIn(): Promise<void> {
    await this.scope.move(this.row, { x: this.row.x + boxes.away }, boxes.comeMs);
    this.shakeAll((i) => 100 * i);
  }

  leave(): Promise<void> {
    return this.scope.move(this.row, { x: this.row.x - boxes.away }, boxes.leaveMs);
  }

  /** Resolves when the child has tapped the correct box and the candles in it have disappeared. */
  async choose(): Promise<void> {
    const { scope, row, right } = this;
    row.interactiveChildren = true;
    for (const [i, box] of row.children.entries()) if (box !== right) box.on('click', () => this.refuse(i));
    await scope.next(right, 'click');
    row.interactiveChildren = false;
    this.isChosen = true;
    this.reminder?.stop();
    for (const shake of this.shakes) shake.stop();
    void praise.say(scope);
    await throb(scope, right, [boxes.squeeze.scale, right.scale.x], boxes.squeeze.ms, Easing.outBack);
    Utils.cleanup(right);
  }

  private refuse(index: number): void {
    void notThisOne.say(this.scope);
    this.remindLater();
    this.shake(index);
  }

  private remindLater(): void {
    this.reminder?.stop();
    this.reminder = this.scope.every(boxes.remindMs, () => this.shakeAll(() => 200 * Math.random()));
  }

  private shakeAll(delayOf: (index: number) => number): void {
    for (const i of this.shakes.keys()) this.scope.after(delayOf(i), () => this.shake(i));
  }

  private shake(index: number): void {
    if (this.isChosen) return;
    this.shakes[index]!.start();
    this.scope.play(randomOf(boxes.shake.sounds)!);
  }
}
