/*
 * Plays the rounds of the game one after another in a single scene. The stages, characters and
 * drivers are drawn before `super.start()`, because `preload()` builds its list from them, and
 * `create()` then sets up the balance, tower and hints that the rounds share. Each round makes its
 * own travellers and bus, brings the travellers on to the balance, and tries stacks of weights
 * until one is right. It ends by clearing the tower and destroying its travellers and bus, so that
 * the next round starts without them.
 */
import type { FriendType } from '#components/friend/friendTable';
import { FriendTypes } from '#components/friend/zs3/config';
import type { PersType } from '#components/pers/baseConfig';
import { PersAnimation } from '#components/pers/zs3PersConfig';
import { GameBase } from '#engine/gameBase';
import { Localization } from '#engine/localization';
import { randomOf } from '#engine/utils/random';
import { CloudsController, skies } from '#kit/backdrop/clouds';
import { drawKinds, preloadCast } from '#kit/counting/numberGame';
import { sayNumber } from '#kit/counting/numbers';
import { Music } from '#kit/sound/loop';
import { Hints } from '#kit/touch/hints';
import { isNear } from '#kit/touch/near';
import { Balance } from './balance.ts';
import { Bus } from './bus.ts';
import { clouds, hint, pauses, persesExceptTypes, REACH, relations, resources, STAGES } from './config.ts';
import { draft, type Nodes } from './draft.ts';
import { metadata, typeName } from './game.ts';
import { FLOORS } from './measures.ts';
import { drawStages, type Stage } from './stages.ts';
import { Tower } from './tower.ts';
import { Travellers } from './travellers.ts';

/**
 * Characters hop on to one pan of a balance, but their bus stops at another floor of the station. The child lifts or lowers them to the bus by
 * putting more weights than characters on the other pan, fewer, or as many.
 */
export default class Zs3_comparison extends GameBase<Nodes> {
  static override readonly typeName = typeName;
  static override readonly metadata = metadata;

  private isKOLoc!: boolean;
  /**
   * `stages`, `kinds` and `drivers` are read with one index in `play()`: entry 0 of each belongs
   * to the first round. They must keep the same order and length.
   */
  private stages!: readonly Stage[];
  private kinds!: readonly PersType[];
  private drivers!: readonly FriendType[];

  private balance!: Balance;
  private tower!: Tower;
  private hints!: Hints;

  override start(): void {
    this.isKOLoc = Localization.getAudioPrefix().toLowerCase() === 'ko';
    this.stages = drawStages(STAGES);
    this.kinds = drawKinds(STAGES, { except: persesExceptTypes });
    this.drivers = this.stages.map(() => randomOf(Object.values(FriendTypes))!);
    super.start();
  }

  override preload(): void {
    super.preload();
    this.queueFiles(resources);
    // Drivers are drawn separately for each stage, so one can come up twice. The set drops
    // repeats: drivers A, B, A are passed on as A and B.
    preloadCast(this.loader, { kinds: this.kinds, friends: [...new Set(this.drivers)], relations: relations(this.isKOLoc) });
  }

  override async create(): Promise<void> {
    await super.create();
    const { scope } = this;
    const nodes = this.build(draft()).content;
    new CloudsController(scope, nodes.clouds, { ...clouds, sky: skies.edgePlusGap() });
    this.balance = new Balance(scope, nodes.libra, this.isKOLoc);
    this.tower = new Tower(scope, nodes);
    // The pan is read when the callback runs, not when the hints are created.
    this.hints = new Hints(scope, () => this.tower.showWay(this.balance.weightsPan), hint.options);
  }

  override show(): void {
    super.show();
    new Music(this.scope, 'comparison_soundtrack').start();
    void this.play();
  }

  private async play(): Promise<void> {
    await this.balance.tilt(0);
    for (const [i, stage] of this.stages.entries()) await this.playStage(stage, this.kinds[i]!, this.drivers[i]!);
    this.balance.reset();
    this.finish();
  }

  /** Overridden so that the scene stays bright and goes on moving behind the celebration. */
  protected override async makeWayForCelebration(): Promise<void> {}

  private async playStage(stage: Stage, kind: PersType, driver: FriendType): Promise<void> {
    const { scope, content: nodes, balance, tower } = this;
    const travellers = new Travellers(scope, kind, stage.count, nodes.selectedPersesParent);
    const bus = new Bus(scope, driver);
    scope.own(() => bus.destroy());
    balance.expect(stage.startBus);
    // `startPers` and `startBus` are indices into `FLOORS`, counted from the bottom: 0 gives y =
    // 1004, and 2 gives y = 510. The landings are separate promises, so the balance is told the
    // full count at the first landing, while the number is spoken only after the last.
    const landings = travellers.march(nodes.Station, FLOORS[stage.startPers], balance.charactersPan);
    await landings[0];
    balance.carry(stage.count);
    await landings.at(-1);
    void sayNumber(scope, stage.count);

    await bus.arrive(nodes.Station, FLOORS[stage.startBus]);
    balance.invite();
    tower.load(stage);
    this.hints.activate();
    travellers.startIdleAnimation(pauses.idleMs);
    // Tries are unlimited. Each failed one ends with the stack fallen, and the balance then asks
    // for weights again.
    while (!(await this.tryStack(stage, travellers))) {
      balance.showNoWeights();
      balance.invite();
    }

    await scope.wait(pauses.boardMs);
    await travellers.board(bus.seats);
    bus.closeDoor();
    await bus.leave();
    this.hints.deactivate();
    await tower.clear();
    travellers.destroy();
    bus.destroy();
  }

  /**
   * Waits until the child releases a stack of weights. Resolves to whether the stack has brought the characters to their bus. A wrong stack falls off
   * the screen first.
   */
  private async tryStack(stage: Stage, travellers: Travellers): Promise<boolean> {
    const { balance } = this;
    const lift = await this.tower.choose(stage);
    // A stack released out of reach is never weighed, so the characters do not react to it. It
    // still falls and counts as a failed try.
    if (isNear(lift.stack, balance.weightsPan, REACH)) {
      await lift.flyTo(balance.weightsPan);
      const isRight = await balance.weigh(lift.count);
      await travellers.act(isRight ? PersAnimation.Excited : PersAnimation.Unhappy);
      // Returning here skips the fall, so the right stack is left in place until `tower.clear()`,
      // after the bus has gone.
      if (isRight) return true;
    }
    balance.hold(true);
    await lift.fall();
    return false;
  }
}
