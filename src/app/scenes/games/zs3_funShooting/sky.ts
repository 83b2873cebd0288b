import type { Container } from 'pixi.js';
import type { PersType } from '#components/pers/baseConfig';
import type { Crowd } from '#components/pers/crowd';
import { Game } from '#engine/game';
import type { Scope } from '#engine/scene';
import { randomOf, shuffled } from '#engine/utils/random';
import { ScreenUtils } from '#engine/utils/screenUtils';
import { Balloon } from './balloon.ts';
import { balloonsCount, frame, rightBalloons, SPAWN_MS } from './config.ts';
import { NUMBERS, skyObjects } from './flyers.ts';
import { SkyObject } from './skyObject.ts';
import { closeMs, type Flight, hiddenMs, lanes, type Way } from './ways.ts';

interface Traffic {
  kinds: readonly PersType[];
  crowd: Crowd;
  /** Returns the number that the child has to find, or undefined when the game is over. */
  target(): number | undefined;
}

/** The helper hand only points at balloons that stay this far from the sides of the screen, in pixels. */
const CLEARANCE = 140;
/** Time that a child needs to see the helper hand and to tap, in milliseconds. */
const HINT_MS = 2000;
/** Time in which the flight sounds fade out at the end of the game, while the screen becomes dark. */
const HUSH_MS = 1000;

/** Sends five balloons across the sky again and again, and seven other flying things one at a time. */
export class SkyObjectsController {
  readonly flyers: readonly SkyObject[];
  readonly balloons: readonly Balloon[];
  private readonly queue: Balloon[];
  private isSpawning = false;

  constructor(
    private readonly scope: Scope,
    layer: Container,
    private readonly traffic: Traffic,
  ) {
    this.flyers = shuffled(Object.values(skyObjects)).map((options) => layer.addChild(new SkyObject(scope, options)));
    this.balloons = Array.from({ length: balloonsCount }, () => layer.addChild(new Balloon(scope, traffic.crowd)));
    this.queue = [...this.balloons];
  }

  async start(): Promise<void> {
    const { flyers } = this;
    this.scope.listen(Game.time, 'update', (dt: number) => this.update(dt > frame.longest ? frame.usual : dt));
    for (let i = 0; ; i++) {
      const flyer = flyers[i % flyers.length]!;
      const way = await this.clearWay(flyer);
      if (this.traffic.target() === undefined) return;
      await flyer.cross(way);
    }
  }

  /** Fades out all flight sounds, so that they are not heard during the celebration. */
  hush(): void {
    for (const flyer of this.flyers) flyer.hush(HUSH_MS);
  }

  /** Returns a balloon with the correct number that can be seen well for long enough to be tapped. */
  rightBalloon(): Balloon | undefined {
    const isInView = (x: number) => Math.abs(x - ScreenUtils.centerX) < ScreenUtils.centerX - CLEARANCE;
    const staysInView = ({ x, speed }: Flight) => isInView(x) && isInView(x + speed * HINT_MS);
    const flying = this.balloons.filter(({ eventMode, visible }) => visible && eventMode === 'static');
    return flying.find((it) => it.number === this.traffic.target() && staysInView(it.flight()));
  }

  private update(dt: number): void {
    for (const thing of this.flyers) thing.drift(dt);
    for (const balloon of this.balloons) balloon.drift(dt);
    if (this.queue.length && !this.isSpawning) void this.send(this.queue.shift()!);
  }

  /**
   * Returns the path on which balloons hide this thing, or are hidden by it, for the shortest time, and this time in milliseconds. If there are several
   * such paths, prefers the one on which balloons are above or below it for the shortest time, and then the one with the fewest birds and aircraft.
   */
  private clearestWay(thing: SkyObject): { way: Way; ms: number } {
    const trouble = (way: Way, others: readonly SkyObject[], measure = hiddenMs) =>
      others.reduce((ms, other) => ms + (other !== thing && other.visible ? measure(thing.flight(way), other.flight()) : 0), 0);
    const ways = lanes().map((way) => ({
      way,
      ms: trouble(way, this.balloons),
      stacked: trouble(way, this.balloons, closeMs),
      rest: trouble(way, this.flyers),
    }));
    return ways.sort((a, b) => a.ms - b.ms || a.stacked - b.stacked || a.rest - b.rest)[0]!;
  }

  /**
   * Waits for a path on which this thing hides no balloon, and no balloon hides it. Balloons wait as long as it takes, with a new speed at each try: at
   * the speed of the balloon ahead, the path is always clear. Everything else flies behind the balloons, and waits for two seconds at most.
   */
  private async clearWay(thing: SkyObject): Promise<Way> {
    const isBalloon = thing instanceof Balloon;
    for (let triesLeft = isBalloon ? Infinity : 4; ; triesLeft--) {
      const { way, ms } = this.clearestWay(thing);
      if (!ms || !triesLeft) return way;
      await this.scope.wait(500);
      if (isBalloon) thing.drawSpeed();
    }
  }

  private async send(balloon: Balloon): Promise<void> {
    const { kinds, target } = this.traffic;
    this.isSpawning = true;
    await this.scope.wait(SPAWN_MS.least + SPAWN_MS.more * Math.random());
    const way = await this.clearWay(balloon);
    this.isSpawning = false;
    const wanted = rightBalloons.includes(this.balloons.indexOf(balloon)) ? target() : undefined;
    await balloon.carry(wanted ?? randomOf(NUMBERS)!, randomOf(kinds)!, way);
    if (target() !== undefined) this.queue.push(balloon);
  }
}
