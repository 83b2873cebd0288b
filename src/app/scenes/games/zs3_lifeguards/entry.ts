import type { PersType } from '#components/pers/baseConfig';
import { PersAnimation } from '#components/pers/zs3PersConfig';
import { GameBase } from '#engine/gameBase';
import { someOf } from '#engine/utils/random';
import { vec2 } from '#engine/utils/vec2';
import type { CountedGroup } from '#kit/counting/countedGroup';
import { drawKinds, ONE_TO_TEN, preloadCast } from '#kit/counting/numberGame';
import { numberKey } from '#kit/counting/numbers';
import { Music } from '#kit/sound/loop';
import { praise, tryAgain } from '#kit/sound/voices';
import { Hints, hintTap, noHint } from '#kit/touch/hints';
import { PlayerState } from '#kit/touch/steering';
import { areaOf, Castaways, feetOf, GROUP_COUNT } from './castaways.ts';
import { CloseUp } from './closeUp.ts';
import { helicopter, resources, START, turnCount, VERDICT_MS } from './config.ts';
import { draft, type Nodes } from './draft.ts';
import { metadata, typeName } from './game.ts';
import { Helicopter } from './helicopter.ts';
import { BackgroundController } from './island.ts';
import { Outlook } from './outlook.ts';
import { isInView } from './view.ts';

/**
 * A rescue helicopter shows a number. The child steers the helicopter over an island and the sea to a group of that many characters, and they climb
 * aboard.
 */
export default class Lifeguards extends GameBase<Nodes> {
  static override readonly typeName = typeName;
  static override readonly metadata = metadata;

  private kinds!: readonly PersType[];
  /** Numbers that the child has to find in the three turns. `persCount` is the number of the current turn. */
  private persCounts!: readonly number[];
  private persCount!: number;

  private world!: BackgroundController;
  private helicopter!: Helicopter;
  private castaways!: Castaways;
  private outlook!: Outlook;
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
    this.helicopter = new Helicopter(scope, nodes, () => this.outlook.whileResting());
    this.outlook = new Outlook(this.world, this.castaways, this.helicopter);
    this.closeUp = new CloseUp(scope, nodes.camera);
    this.hints = new Hints(scope, () => this.showHint());
    this.world.move(this.world.stepFor(START));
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
    const colors = someOf(helicopter.colors, turnCount);
    for (const [turn, count] of this.persCounts.entries()) {
      this.persCount = count;
      await this.helicopter.arrive(colors[turn]!, count);
      this.castaways.comeAlive();
      // After a wrong group, there are no more hints until the next helicopter arrives.
      this.hints.activate();
      while (!(await this.visit(await this.search())));
      await this.helicopter.leave();
    }
    this.finish();
  }

  /** Lets the child steer until a group is tapped. */
  private async search(): Promise<CountedGroup> {
    const { castaways, helicopter } = this;
    castaways.enabled = helicopter.steering.enabled = true;
    const group = (await this.scope.next(castaways, 'chosen')) as CountedGroup;
    castaways.enabled = false;
    this.hints.deactivate();
    return group;
  }

  /** Flies to the group and lets down the ladder. Returns whether the group has climbed aboard. */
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
      void group.playCrowdAnimation(scope, PersAnimation.Happy);
      await helicopter.ladder.takeAboard(group.perses);
      castaways.remove(group);
    } else await group.playCrowdAnimation(scope, PersAnimation.Unhappy);
    helicopter.ladder.raise();
    closeUp.end();
    return isRight;
  }

  /** Points at a matching group in view. If there is none, shows how to steer to the nearest one. */
  private showHint(): void {
    const { scope, persCount, world, castaways } = this;
    const { steering, figure } = this.helicopter;
    const wayTo = (group: CountedGroup) => world.shortest(vec2.subtract(feetOf(group), figure));
    const group = castaways.find(persCount, wayTo);
    if (steering.state !== PlayerState.Idle || !group) {
      noHint();
      return;
    }
    scope.sayIfSilent(numberKey(persCount));
    if (isInView(areaOf(group))) hintTap(feetOf(group));
    else steering.showHow(figure, this.outlook.flightTo(group));
  }
}
