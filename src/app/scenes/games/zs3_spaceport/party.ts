import { Container, Rectangle } from 'pixi.js';
import type { PersType } from '#components/pers/baseConfig';
import { Crowd } from '#components/pers/crowd';
import type { Pers } from '#components/pers/pers';
import type { Scope } from '#engine/scene';
import type { Ticker } from '#engine/ticker';
import type { Point } from '#engine/utils/busEvents';
import { randomInt } from '#engine/utils/random';
import { Utils } from '#engine/utils/utils';
import { fitted, type Room } from '#kit/cast/figures';
import { twoRows } from '#kit/counting/formation';
import { PERS_IDLE_TRACKS } from '#kit/counting/numberGame';
import { leapInto, squash } from '#kit/motion/leap';
import { inAWave } from '#kit/motion/wave';
import { HOP } from './config.ts';
import { ESCALATOR, FLOOR } from './measures.ts';

const STRETCH = [[0.8, 1.2, 150]] as const;

/** Characters who travel together: they wait on one floor and are carried as a whole. */
export class Party extends Container {
  readonly crowd: Crowd;
  private readonly places: Point[];
  private readonly size: number;
  private wriggles: Ticker[] = [];

  constructor(
    private readonly scope: Scope,
    readonly kind: PersType,
    readonly count: number,
    readonly room: Room,
  ) {
    super({ label: `crowd_of_${count}`, interactiveChildren: false });
    this.crowd = new Crowd(Array.from({ length: count }, () => fitted(kind, room)));
    this.size = this.crowd.perses[0]!.scale.x;
    this.places = twoRows(count, room.w, [0, -FLOOR.step]);
    // On every floor the first one stands at the same place.
    const first = this.places[0]!.x;
    this.position.set(FLOOR.left + room.w / 2 - first, FLOOR.y);
    const half = room.w / 2 + 10 - first;
    this.hitArea = new Rectangle(-half, -280, 2 * half, 305);
  }

  /** One after the other hops down the escalator and to its place. */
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

  /** All come back from wherever they are, through that layer. */
  async gather(layer: Container, ms: number): Promise<void> {
    const { scope, places, size } = this;
    await Promise.all(
      this.crowd.perses.map((pers, i) => leapInto(scope, pers, this, { at: places[i], scale: size, ms, layer, behind: true })),
    );
  }

  leave(): void {
    this.crowd.destroy();
    this.destroy();
  }
}
