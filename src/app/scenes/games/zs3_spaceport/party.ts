import { Container, Rectangle } from 'pixi.js';
import type { PersType } from '#components/pers/baseConfig';
import { Crowd } from '#components/pers/crowd';
import type { Pers } from '#components/pers/pers';
import type { Scope } from '#engine/scene';
import type { Ticker } from '#engine/ticker';
import type { Point } from '#engine/utils/busEvents';
import { randomInt } from '#engine/utils/random';
import { ScreenUtils } from '#engine/utils/screenUtils';
import { Utils } from '#engine/utils/utils';
import { fitted, type Room } from '#kit/cast/figures';
import { twoRows } from '#kit/counting/formation';
import { PERS_IDLE_TRACKS } from '#kit/counting/numberGame';
import { leapInto, squash } from '#kit/motion/leap';
import { inAWave } from '#kit/motion/wave';
import { HOP } from './config.ts';
import { frameOf } from './frame.ts';
import { columnsOf } from './layout.ts';
import { ESCALATOR, FLOOR, FRAME } from './measures.ts';

/** Width of the helper hand. */
const HAND = 80;
const STRETCH = [[0.8, 1.2, 150]] as const;

/** Characters who travel together. They wait on one floor in a frame, and the child carries all of them at once. */
export class Party extends Container {
  readonly crowd: Crowd;
  private readonly places: Point[];
  private readonly frame: Container;
  private readonly size: number;
  private wriggles: Ticker[] = [];

  constructor(
    private readonly scope: Scope,
    readonly kind: PersType,
    readonly count: number,
    readonly room: Room,
  ) {
    super({ label: `crowd_of_${count}`, interactiveChildren: false, sortableChildren: true });
    // They are a little smaller than their room, so that the frame does not touch their leaves.
    this.crowd = new Crowd(Array.from({ length: count }, () => fitted(kind, { ...room, h: room.h - 10 })));
    this.size = this.crowd.perses[0]!.scale.x;
    const columns = columnsOf(count);
    const rowHeight = room.h + 8;
    this.places = twoRows(count, room.w, [-FRAME.bar / 2, -FRAME.bar / 2 - rowHeight]);
    const width = columns * room.w;
    this.frame = this.addChild(frameOf(width, rowHeight, count > columns ? 2 : 1));
    // Aligns the left ends of the crowds on all floors, although the crowds differ in width.
    this.position.set(FLOOR.left + width / 2, FLOOR.y - FRAME.bar / 2);
    this.hitArea = new Rectangle(-width / 2 - 20, -285, width + 40, 305);
  }

  /** Point on the screen at which the helper hand takes the frame: next to the characters, unless the hand would leave the screen. */
  get grip(): Point {
    const { x, y } = this.toGlobal({ x: this.frame.getLocalBounds().maxX - 10, y: -80 });
    return { x: Math.min(x, ScreenUtils.toX() - HAND), y };
  }
  /** Centre of the frame, on the screen. */
  get middle(): Point {
    return this.toGlobal({ x: 0, y: this.frame.getLocalBounds().minY / 2 });
  }

  /** Fades the frame around the characters in or out. */
  showFrame(isShown: boolean): void {
    void this.scope.move(this.frame, { alpha: isShown ? 1 : 0 }, 300);
  }

  /** One after the other, the characters hop down the escalator and to their places. */
  async enter(): Promise<void> {
    const { scope } = this;
    const hops = inAWave(scope, this.crowd.perses, 300, async (pers, i) => {
      this.addChildAt(pers, 0).position.copyFrom(Utils.vec2.subtract(ESCALATOR.top, this));
      pers.getAnimation().scale.set(0);
      await this.hop(pers, this, Utils.vec2.subtract(ESCALATOR.foot, this));
      await scope.wait(150);
      await this.hop(pers, this, this.places[i]!);
    });
    this.idle(randomInt(4000, 5000));
    await hops;
  }

  async hop(pers: Pers, home: Container, at: Point, scale?: number): Promise<void> {
    const { scope } = this;
    void squash(scope, pers.getAnimation(), STRETCH);
    await leapInto(scope, pers, home, { ...HOP, at, scale, behind: home === this });
    void squash(scope, pers.getAnimation());
  }

  wriggle(): void {
    this.crowd.stopIdleAnimation();
    this.wriggles = this.crowd.perses.map((pers) => this.scope.after(randomInt(0, 500), () => pers.startPointerAnimation()));
  }

  idle(interval = 4000): void {
    for (const wriggle of this.wriggles) wriggle.stop();
    this.crowd.stopAnimations();
    this.crowd.startIdleAnimation(interval, 200, PERS_IDLE_TRACKS);
  }

  /** Brings all characters back to their places. On the way, they are in `layer`, so that nothing in the station covers them. */
  async gather(layer: Container, ms: number): Promise<void> {
    const { scope, places, size } = this;
    this.showFrame(true);
    await Promise.all(
      this.crowd.perses.map((pers, i) => leapInto(scope, pers, this, { at: places[i], scale: size, ms, layer, behind: true })),
    );
  }

  leave(): void {
    this.crowd.destroy();
    this.destroy();
  }
}
