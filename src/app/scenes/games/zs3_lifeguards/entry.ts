import type { PersType } from '#components/pers/baseConfig';
import { PersAnimation } from '#components/pers/zs3PersConfig';
import { GameBase } from '#engine/gameBase';
import { shuffled, someOf } from '#engine/utils/random';
import { vec2 } from '#engine/utils/vec2';
import type { CountedGroup } from '#kit/counting/countedGroup';
import { drawKinds, ONE_TO_TEN, preloadCast } from '#kit/counting/numberGame';
import { numberKey } from '#kit/counting/numbers';
import { Music } from '#kit/sound/loop';
import { praise, tryAgain } from '#kit/sound/voices';
import { Hints, hintTap, noHint } from '#kit/touch/hints';
import { PlayerState } from '#kit/touch/steering';
import { Castaways, GROUP_COUNT, isInView, middleOf } from './castaways.ts';
import { CloseUp } from './closeUp.ts';
import { bgSpeed, helicopter, resources, turnCount, VERDICT_MS } from './config.ts';
import { draft, type Nodes } from './draft.ts';
import { metadata, typeName } from './game.ts';
import { Helicopter } from './helicopter.ts';
import { BackgroundController } from './island.ts';

/** So far from a group the hand stops steering: both are then seen. */
const BESIDE = 320;

/** A rescue helicopter shows a number. The child steers it over an island and the sea to a group of just so many, who climb aboard. */
export default class Lifeguards extends GameBase<Nodes> {
  static override readonly typeName = typeName;
  static override readonly metadata = metadata;

  private kinds!: readonly PersType[];
  /** The number of each turn, and that of this one. */
  private persCounts!: readonly number[];
  private persCount!: number;

  private world!: BackgroundController;
  private helicopter!: Helicopter;
  private castaways!: Castaways;
  private closeUp!: CloseUp;
  private hints!: Hints;

  override start(): void {
    this.kinds = drawKinds(GROUP_COUNT);
    this.persCounts = someOf(ONE_TO_TEN, turnCount);
    super.start();
  }

  override preload(): void {
    super.preload();
    this.queueFiles(resources);
    preloadCast(this.loader, { kinds: this.kinds });
    for (const voices of [praise, tryAgain]) voices.preload(this.loader);
  }

  override async create(): Promise<void> {
    await super.create();
    const { scope } = this;
    const nodes = this.build(draft()).content;
    this.world = new BackgroundController(scope, nodes);
    this.castaways = new Castaways(scope, nodes, this.kinds, this.persCounts);
    this.helicopter = new Helicopter(scope, nodes, () => {
      const areas = this.castaways.areas();
      return (way) => this.helicopter.hidesAny(areas, this.world.wayFor(way));
    });
    this.closeUp = new CloseUp(scope, nodes.camera);
    this.hints = new Hints(scope, () => this.showHint());
  }

  override show(): void {
    super.show();
    new Music(this.scope, 'bg_music').start();
    void this.play();
  }

  override update(dt: number): void {
    super.update(dt);
    const { world, helicopter } = this;
    const step = helicopter.steering.step(dt);
    if (step) world.move(step);
    helicopter.update(step, world.isStopped);
    world.update(dt);
  }

  private async play(): Promise<void> {
    const colors = shuffled(helicopter.colors);
    for (const [turn, count] of this.persCounts.entries()) {
      this.persCount = count;
      await this.helicopter.arrive(colors[turn]!, count);
      this.castaways.comeAlive();
      let isRescued = false;
      while (!isRescued) isRescued = await this.visit(await this.search());
      await this.helicopter.leave();
    }
    this.finish();
  }

  /** The child steers, until it taps a group. */
  private async search(): Promise<CountedGroup> {
    const { castaways, helicopter } = this;
    castaways.enabled = helicopter.steering.enabled = true;
    this.hints.activate();
    const group = (await this.scope.next(castaways, 'chosen')) as CountedGroup;
    castaways.enabled = false;
    this.hints.deactivate();
    return group;
  }

  /** Lets the ladder down to the group, and tells whether it has climbed aboard. */
  private async visit(group: CountedGroup): Promise<boolean> {
    const { scope, closeUp, castaways, helicopter } = this;
    const isRight = group.count === this.persCount;
    closeUp.begin();
    await helicopter.flyTo(group);
    closeUp.lookAt(helicopter.figure.y);
    helicopter.ladder.drop();
    void (isRight ? praise : tryAgain).sayInTurn(scope);
    await scope.wait(VERDICT_MS);
    if (isRight) {
      castaways.fulfil(group);
      void group.playCrowdAnimation(scope, PersAnimation.Happy);
      await helicopter.ladder.takeAboard(group.perses);
      castaways.remove(group);
    } else await group.playCrowdAnimation(scope, PersAnimation.Unhappy);
    helicopter.ladder.raise();
    closeUp.end();
    return isRight;
  }

  /** A right group in view, or else the way to the nearest. */
  private showHint(): void {
    const { scope, persCount } = this;
    const { steering, figure } = this.helicopter;
    const wayTo = (group: CountedGroup) => this.world.shortest(vec2.subtract(middleOf(group), figure));
    const group = this.castaways.find(persCount, wayTo);
    if (steering.state !== PlayerState.Idle || !group) {
      noHint();
      return;
    }
    scope.sayIfSilent(numberKey(persCount));
    const way = wayTo(group);
    if (isInView(group)) hintTap(middleOf(group));
    else steering.showHow(figure, vec2.multiply(way, (1 - BESIDE / vec2.magnitude(way)) / bgSpeed));
  }
}
