import { Container, Rectangle } from 'pixi.js';
import type { PersType } from '#components/pers/baseConfig';
import type { Pers } from '#components/pers/pers';
import { Easing } from '#engine/easing';
import type { Scope } from '#engine/scene';
import type { Point } from '#engine/utils/busEvents';
import { fitted } from '#kit/cast/figures';
import { Mover } from '#kit/motion/glide';
import { onShelf } from './config.ts';

/** Space for each character, by their number. Five stand in two rows. */
const ROOM: Readonly<Record<number, { w: number; h: number }>> = {
  1: { w: 166, h: 172 },
  2: { w: 166, h: 172 },
  3: { w: 146, h: 172 },
  4: { w: 116, h: 150 },
  5: { w: 114, h: 114 },
};
/** Minimum height of the touch area, so that flat characters are as easy to take as tall ones. */
const LEAST_HEIGHT = 150;

/** A group on the balance has at most this scale, and at most the width of the pan. */
const WEIGHED = { scale: 0.9, width: 340 };

/** Position and scale of a character in the group. */
interface Place extends Point {
  pers: Pers;
  scale: number;
}

/** Characters of one kind that stand side by side and are carried together. */
export class Group extends Container {
  private readonly places: readonly Place[];
  /** Scale of the group on its shelf. The group is a little smaller after the balance has thrown it off. */
  private size = 1;
  private readonly growing: Mover;

  constructor(
    private readonly scope: Scope,
    kind: PersType,
    readonly count: number,
  ) {
    super({ interactiveChildren: false });
    this.growing = new Mover(scope, this.scale);
    this.places = onShelf[count]!.map(([x, y], i) => {
      const pers = fitted(kind, ROOM[count]!, { index: i });
      return { pers, x: x * pers.width, y: y * pers.height, scale: pers.scale.x };
    });
    this.lineUp();
    const { x, y, width } = this.getLocalBounds();
    const top = Math.min(y, -LEAST_HEIGHT);
    this.hitArea = new Rectangle(x, top, width, -top);
  }

  get members(): Pers[] {
    return this.places.map(({ pers }) => pers);
  }

  /** Puts all characters in their places. The first one is in front of all others, and the last one is behind them. */
  private lineUp(): void {
    for (const { pers, x, y, scale } of this.places) {
      this.addChildAt(pers, 0);
      pers.position.set(x, y);
      pers.scale.set(scale);
      pers.rotation = 0;
    }
  }

  /** Puts the group on a shelf, where it can be taken. */
  standOn(shelf: Container): void {
    shelf.addChild(this);
    this.position.set(0);
    this.scale.set(this.size);
    this.eventMode = 'static';
  }

  async flyBack(to: Point): Promise<void> {
    for (const pers of this.members) pers.stopPointerAnimation();
    this.grow(this.size, 150);
    await this.scope.move(this, { x: to.x, y: to.y }, 600, Easing.outQuad);
  }

  shrinkForPan(ms: number): void {
    this.grow(this.onPan, ms);
  }

  /** Puts the characters back into the group after the balance has thrown them off. */
  gather(): void {
    this.size = WEIGHED.scale;
    this.lineUp();
  }

  private get onPan(): number {
    return Math.min(WEIGHED.scale, WEIGHED.width / (this.hitArea as Rectangle).width);
  }

  private grow(size: number, ms: number): void {
    void this.growing.to({ x: size, y: size }, ms);
  }

  /** Lets each character play the animation, after a random delay of its own. */
  react(animation: string): void {
    for (const pers of this.members) this.scope.after(Math.random() * 300, () => pers.playAnimation(animation));
  }

  override destroy(): void {
    for (const pers of this.members) pers.destroy();
    super.destroy();
  }
}
