import type { FriendType } from '#components/friend/friendTable';
import type { PersType } from '#components/pers/baseConfig';
import { PersAnimation } from '#components/pers/zs3PersConfig';
import { GameBase } from '#engine/gameBase';
import { randomOf, shuffled } from '#engine/utils/random';
import { ScreenUtils } from '#engine/utils/screenUtils';
import type { CountedGroup } from '#kit/counting/countedGroup';
import { drawKinds, preloadCast } from '#kit/counting/numberGame';
import { numberKey } from '#kit/counting/numbers';
import { Music } from '#kit/sound/loop';
import { Hints, hintTap, noHint } from '#kit/touch/hints';
import { PlayerState } from '#kit/touch/steering';
import { friendTypes, persTypesCount, resources, slotsCounts, unseenAtNight } from './config.ts';
import { draft, type Nodes } from './draft.ts';
import { metadata, typeName } from './game.ts';
import type { Planet } from './planet.ts';
import { PlanetController } from './planetController.ts';
import { Saucer } from './saucer.ts';
import { BackgroundController } from './space.ts';

/** A flying saucer opens some windows. The child steers it through space to a planet that has one character for each window. */
export default class FindAndCount extends GameBase<Nodes> {
  static override readonly typeName = typeName;
  static override readonly metadata = metadata;

  private kinds!: readonly PersType[];
  /** The pilot and the number of windows of each turn. */
  private turns!: readonly { pilot: FriendType; count: number }[];

  private space!: BackgroundController;
  private planets!: PlanetController;
  private saucer!: Saucer;
  private hints!: Hints;

  override start(): void {
    this.kinds = drawKinds(persTypesCount, { except: unseenAtNight });
    const pilots = shuffled(friendTypes);
    this.turns = slotsCounts.map((counts, i) => ({ pilot: pilots[i]!, count: randomOf(counts)! }));
    super.start();
  }

  override preload(): void {
    super.preload();
    this.queueFiles(resources);
    preloadCast(this.loader, { kinds: this.kinds, friends: this.turns.map(({ pilot }) => pilot) });
  }

  override async create(): Promise<void> {
    await super.create();
    const { scope } = this;
    const { pilot, count } = this.turns[0]!;
    const nodes = this.build(draft()).content;
    this.space = new BackgroundController(scope, nodes);
    this.planets = new PlanetController(scope, nodes.planetContainer, this.kinds, count);
    this.saucer = new Saucer(scope, nodes, this.planets);
    this.saucer.addFriend(pilot);
    this.hints = new Hints(scope, () => this.showHint());
  }

  override show(): void {
    super.show();
    new Music(this.scope, 'bg_music').start();
    void this.play();
  }

  override update(dt: number): void {
    super.update(dt);
    const { space, planets, saucer } = this;
    const step = saucer.steering.step(dt);
    saucer.update(dt);
    if (step) for (const layer of [space, planets]) layer.move(step);
    planets.update(dt);
  }

  private async play(): Promise<void> {
    const { saucer, planets } = this;
    let aboard: CountedGroup | undefined;
    for (const { pilot, count } of this.turns) {
      if (aboard) {
        aboard.destroy();
        saucer.addFriend(pilot);
        void saucer.rise();
        planets.want(count);
      }
      await saucer.cabin.open(count);
      do aboard = await this.visit(await this.search(), count);
      while (!aboard);
      await saucer.takeOff();
    }
    this.finish();
  }

  /** Lets the child steer the saucer until it taps a planet with characters. Resolves to this planet. */
  private async search(): Promise<Planet> {
    const { planets, saucer, hints } = this;
    planets.enabled = saucer.steering.enabled = true;
    hints.activate();
    const planet = (await this.scope.next(planets, 'chosen')) as Planet;
    planets.enabled = false;
    hints.deactivate();
    return planet;
  }

  /**
   * Flies to the planet, where the characters jump into the windows. Returns the characters if they fill the windows exactly. Otherwise, they all
   * jump back.
   */
  private async visit(planet: Planet, wanted: number): Promise<CountedGroup | undefined> {
    const { saucer } = this;
    const { group } = planet;
    await saucer.flyTo(planet);
    await saucer.cabin.board(group);
    if (group.count === wanted) {
      void group.playCrowdAnimation(this.scope, PersAnimation.Happy);
      return planet.vacate();
    }
    await group.playCrowdAnimation(this.scope, PersAnimation.Unhappy);
    await saucer.cabin.sendBack(group);
    return undefined;
  }

  /**
   * Points at a planet with the wanted number. If none is in view, shows how to fly to the nearest one. If there is none in the whole
   * world, shows how to fly to the right, because new planets come only while the saucer flies.
   */
  private showHint(): void {
    const { scope, planets } = this;
    const { steering, figure, home, cabin } = this.saucer;
    if (steering.state !== PlayerState.Idle) {
      noHint();
      return;
    }
    scope.sayIfSilent(numberKey(cabin.windows.length));
    const planet = planets.findWanted(home);
    if (!planet) steering.showHow(figure, { x: ScreenUtils.toX(1.5), y: 0 });
    else if (planets.isInView(planet)) hintTap(planet.foot);
    else steering.showHow(figure, planets.wayTo(planet, home));
  }
}
