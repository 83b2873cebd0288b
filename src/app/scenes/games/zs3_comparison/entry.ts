import { Sprite } from 'pixi.js';
import type { FriendType } from '#components/friend/friendTable';
import { FriendTypes } from '#components/friend/zs3/config';
import type { PersType } from '#components/pers/baseConfig';
import { PersAnimation } from '#components/pers/zs3PersConfig';
import { Easing } from '#engine/easing';
import { Game } from '#engine/game';
import { GameBase } from '#engine/gameBase';
import { Localization } from '#engine/localization';
import { randomOf } from '#engine/utils/random';
import { Utils } from '#engine/utils/utils';
import { CloudsController, skies } from '#kit/backdrop/clouds';
import { drawKinds, Hints, preloadCast } from '#kit/counting/numberGame';
import { sayNumber } from '#kit/counting/numbers';
import { Music } from '#kit/sound/loop';
import { Hand } from '#kit/touch/carry';
import { Balance } from './balance';
import { Bus } from './bus';
import { clouds, HINT_MS, persesExceptTypes, REACH, relations, resources } from './config';
import { draft, type Nodes } from './draft';
import { metadata, typeName } from './game';
import { Lift } from './lift';
import { FLOORS, STATION_WIDTH } from './measures';
import { drawStages, relationOf, type Stage } from './stages';
import { Travellers } from './travellers';

const STAGES = 3;
const UNLIT = { alpha: 0.55, scale: 0.6 };

/**
 * Characters hop onto a balance, and their bus stops at another floor of the station. The child puts more, as many or fewer weights
 * on the other pan, and so lifts or lowers them to the bus.
 */
export default class Zs3_comparison extends GameBase<Nodes> {
  static override readonly typeName = typeName;
  static override readonly metadata = metadata;

  private isKOLoc!: boolean;
  private stages!: readonly Stage[];
  private kinds!: readonly PersType[];
  private drivers!: readonly FriendType[];

  private nodes!: Nodes;
  private balance!: Balance;
  private lifts!: readonly Lift[];
  /** Each floor's sign tells what it takes to get there. */
  private signs!: readonly Sprite[];
  private hand!: Hand;
  private hints!: Hints;
  /** There while the child may take a stack: the right one, and who waits for one to be let go. */
  private choice?: { right: Lift; made(lift: Lift): void };

  override start(): void {
    this.isKOLoc = Localization.getAudioPrefix().toLowerCase() === 'ko';
    this.stages = drawStages(STAGES);
    this.kinds = drawKinds(STAGES, { except: persesExceptTypes });
    this.drivers = this.stages.map(() => randomOf(Object.values(FriendTypes))!);
    this.choice = undefined;
    super.start();
  }

  override preload(): void {
    super.preload();
    this.queueFiles(resources);
    preloadCast(this.loader, { kinds: this.kinds, friends: [...new Set(this.drivers)], relations: relations(this.isKOLoc) });
  }

  override async create(): Promise<void> {
    await super.create();
    const { scope } = this;
    const nodes = (this.nodes = this.build(draft()).content);
    new CloudsController(scope, nodes.clouds, { ...clouds, sky: skies.edgePlusGap() });
    this.balance = new Balance(scope, nodes.libra, this.isKOLoc);
    this.hand = new Hand();
    this.hints = new Hints(scope, () => this.showWay(), { scale: 0.3, enabledOnMouseHold: true });
    this.signs = FLOORS.map((y, i) => {
      const texture = Game.cache.getTexture(`Sign_${i}`);
      return nodes.Station.addChild(new Sprite({ texture, anchor: 0.5, x: 4 - STATION_WIDTH, y: y - 166, ...UNLIT }));
    });
    this.lifts = FLOORS.map((_, i) => {
      const lift: Lift = new Lift(scope, i, nodes.Elevator, {
        layer: nodes.selectedWeightsParent,
        hand: this.hand,
        grow: 1.1,
        mayTake: () => !!this.choice,
        onTake: () => sayNumber(scope, lift.count),
        fits: () => true,
        onPlace: () => this.choice!.made(lift),
      });
      return lift;
    });
  }

  override show(): void {
    super.show();
    new Music(this.scope, 'comparison_soundtrack').start();
    void this.play();
  }

  private async play(): Promise<void> {
    await this.balance.tilt(0);
    for (const [i, stage] of this.stages.entries()) await this.playStage(stage, this.kinds[i]!, this.drivers[i]!);
    void this.balance.right.change(0);
    this.finish();
  }

  private async playStage(stage: Stage, kind: PersType, driver: FriendType): Promise<void> {
    const { scope, nodes, balance, lifts } = this;
    const travellers = new Travellers(scope, kind, stage.count, nodes.selectedPersesParent);
    const bus = new Bus(scope, driver);
    scope.own(() => bus.destroy());
    for (const score of [balance.left, balance.right]) void score.change(0);
    const landings = travellers.march(nodes.Station, FLOORS[stage.startPers], balance.charactersPan);
    await landings[0];
    void balance.right.change(stage.count);
    await landings.at(-1);

    await bus.arrive(nodes.Station, FLOORS[stage.startBus]);
    this.light(stage, { alpha: 1, scale: 1 });
    for (const [i, lift] of lifts.entries()) lift.load(stage.stacks[i]!);
    this.hints.activate();
    travellers.startIdleAnimation(5000);
    while (!(await this.tryStack(stage, travellers))) balance.clear();

    await scope.wait(100);
    await travellers.board(bus.decks);
    await bus.leave();
    this.hints.deactivate();
    this.light(stage, UNLIT);
    for (const lift of lifts) void lift.withdraw();
    await scope.wait(2500);
    for (const lift of lifts) lift.unload();
    travellers.destroy();
    bus.destroy();
    balance.clear();
  }

  /** Waits for the child to let go of a stack, and tells whether it has brought the characters to their bus. If not, it has fallen. */
  private async tryStack({ count, startBus }: Stage, travellers: Travellers): Promise<boolean> {
    const { balance } = this;
    const right = this.lifts.filter((lift) => relationOf(lift.count, count) === startBus).at(-1)!;
    const lift = await new Promise<Lift>((made) => (this.choice = { right, made }));
    this.choice = undefined;
    if (Utils.vec2.distance(Utils.getWorldPosition(lift.stack), Utils.getWorldPosition(balance.weightsPan)) < REACH) {
      await lift.flyTo(balance.weightsPan);
      const isRight = await balance.weigh(lift.count, count, startBus);
      await travellers.act(isRight ? PersAnimation.Excited : PersAnimation.Unhappy);
      if (isRight) return true;
    }
    await lift.fall();
    return false;
  }

  private light({ startBus }: Stage, { alpha, scale }: typeof UNLIT): void {
    const sign = this.signs[startBus]!;
    void this.scope.move(sign, { alpha }, 300);
    void this.scope.move(sign.scale, { x: scale, y: scale }, 400, Easing.outBack);
  }

  private showWay(): void {
    const { broadcast } = Game;
    const { x, y } = Utils.getWorldPosition(this.balance.weightsPan);
    const right = this.choice?.right;
    if (this.hand.holds) broadcast.publish('helperHand.arrow', { x, y: y - 70 });
    else if (right?.carry.enabled) {
      const from = Utils.vec2.add(Utils.getWorldPosition(right.stack), { x: 0, y: -30 });
      broadcast.publish('helperHand.swipe', from, { x, y: y - 60 }, HINT_MS, right.stack);
    } else broadcast.publish('helperHand.interrupt');
  }

  /** The scene stays bright and alive under the celebration. */
  protected override async makeWayForCelebration(): Promise<void> {}
}
