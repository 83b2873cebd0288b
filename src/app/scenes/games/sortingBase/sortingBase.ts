import type { PersType } from '#components/pers/baseConfig';
import { Crowd } from '#components/pers/crowd';
import { PersHelper } from '#components/pers/persHelper';
import type { Spine } from '#engine/animations/spine';
import type { DraftRoot } from '#engine/draftBuilder/draftBuilder';
import { Game } from '#engine/game';
import { GameBase } from '#engine/gameBase';
import { startPhysics } from '#engine/physics/physics';
import { randomOf } from '#engine/utils/random';
import { ScreenUtils } from '#engine/utils/screenUtils';
import { CROWD_IDLE } from '#kit/cast/pastimes';
import { inAWave } from '#kit/motion/wave';
import { Music } from '#kit/sound/loop';
import { answerHints, type Hints, hintArrow, hintDrag, noHint } from '#kit/touch/hints';
import { DRIVE, HINT, SEATS } from './config.ts';
import type { SortingNodes } from './nodes.ts';
import type { Roller } from './roller.ts';
import type { Truck } from './truck.ts';
import { Tube } from './tube.ts';
import type { Variant } from './variant.ts';

/**
 * Nine characters of three kinds roll through a tube, and the child carries them to the trucks that wait for their kinds. A truck with
 * three passengers drives away.
 */
export abstract class SortingBase<Nodes extends SortingNodes = SortingNodes> extends GameBase<Nodes> {
  protected abstract readonly variant: Variant;
  protected abstract readonly draft: () => DraftRoot;

  /** Kinds of characters, in the order of the trucks that carry them. */
  private kinds!: readonly PersType[];

  private trucks!: readonly Truck[];
  /** Number of trucks that have not driven away yet. */
  private parked!: number;
  private isOver!: boolean;
  private tube!: Tube;
  /** Characters that are not on a truck yet. `seated` contains the characters on the trucks. */
  protected lost!: Crowd<Roller>;
  private seated!: Crowd<Roller>;
  private hints!: Hints;

  override start(): void {
    this.kinds = this.variant.chooseKinds();
    super.start();
  }

  override preload(): void {
    super.preload();
    this.queueFiles(this.variant.resources);
    PersHelper.preloadMany(this.kinds, this.loader, []);
  }

  override async create(): Promise<void> {
    await super.create();
    startPhysics(this.scope);
    const { tractor1, tractor2, tractor3 } = this.build(this.draft()).content;
    // The physics world already runs while the game waits for its mascot. Without this call, it would move the tube's walls to wrong positions.
    Game.physics.syncPositions();
    this.trucks = [tractor1, tractor2, tractor3].map((figure, i) => this.makeTruck(figure, this.kinds[i]!, i));
    this.parked = this.trucks.length;
    this.isOver = false;
    const rollers = this.trucks.flatMap((truck) => SEATS.map(() => this.makeRoller(truck)));
    for (const roller of rollers) roller.on('drag.down', () => this.tube.goOn());
    this.tube = new Tube(this.scope, rollers, this.variant.inlet);
    this.lost = new Crowd(rollers);
    this.seated = new Crowd();
  }

  protected abstract makeTruck(figure: Spine, kind: PersType, index: number): Truck;
  protected abstract makeRoller(truck: Truck): Roller;
  /** Called once, as soon as a truck has left the screen and all other trucks have at least started to leave. */
  protected abstract end(): void;

  override show(): void {
    super.show();
    Game.physics.show();
    new Music(this.scope, this.variant.music).start();
    this.lost.startIdleAnimation(...CROWD_IDLE.restless, [this.variant.pastime]);
    this.seated.startIdleAnimation(...CROWD_IDLE.placed);
    void this.play();
    this.hints = answerHints(this.scope, () => this.showNextWay(), { enabledOnMouseHold: true });
  }

  private async play(): Promise<void> {
    await inAWave(this.scope, this.trucks, DRIVE.gapMs, (truck, i) => truck.arrive(ScreenUtils.centerX + this.variant.parking[i]!));
    this.tube.open();
    for (const roller of this.lost.perses) void this.board(roller);
  }

  /** Waits until the child has brought the character to its truck, and lets it get on. When the truck is full, it drives away. */
  private async board(roller: Roller): Promise<void> {
    const { truck } = roller;
    await this.scope.next(roller, 'there');
    this.lost.remove(roller);
    this.seated.add(roller);
    const isFull = await truck.take(roller);
    if (!isFull) return;
    await truck.start();
    if (--this.parked === 0) this.seated.stopIdleAnimation();
    await truck.leave();
    // Removes the passengers of the truck that has left, because the sounds of their idle animations would still be heard.
    this.seated.removeMany(this.seated.perses.filter((rider) => rider.truck === truck));
    if (this.parked || this.isOver) return;
    this.isOver = true;
    this.end();
  }

  /**
   * Points at the truck of a carried character. If none is carried, lets the helper hand carry a character from the tube to its truck, while all
   * characters in the tube stand still.
   */
  private showNextWay(): void {
    const carried = this.lost.dragInProgress;
    const next = randomOf(this.tube.rolling.filter(({ x, dragEnabled }) => dragEnabled && Math.abs(x - ScreenUtils.centerX) < HINT.near));
    if (carried) hintArrow(carried.truck.seats.next, 60);
    else if (next) {
      this.tube.pause(HINT.stillMs);
      hintDrag(next, next.truck.seats.next, HINT.ms);
    } else {
      noHint();
      // Tries again soon, until a character comes by. At the usual interval, the hint might miss the rolling characters every time.
      this.hints.activate(HINT.againMs);
    }
  }
}
