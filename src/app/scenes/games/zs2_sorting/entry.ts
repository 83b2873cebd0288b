import { FriendHelper } from '#components/friend/friendHelper';
import type { FriendType } from '#components/friend/friendTable';
import { FriendTypes } from '#components/friend/zs2/config';
import type { PersType } from '#components/pers/baseConfig';
import { Crowd } from '#components/pers/crowd';
import { PersHelper } from '#components/pers/persHelper';
import { PersAnimation, PersTypes } from '#components/pers/zs2PersConfig';
import { Game } from '#engine/game';
import { GameBase } from '#engine/gameBase';
import { startPhysics } from '#engine/physics/physics';
import { randomOf, shuffled } from '#engine/utils/random';
import { ScreenUtils } from '#engine/utils/screenUtils';
import { Utils } from '#engine/utils/utils';
import { answerHints } from '#kit/hints';
import { Music } from '#kit/loop';
import { inlet, resources, trucks, unfit } from './config';
import { draft, type Nodes } from './draft';
import { metadata, typeName } from './game';
import { Roller } from './roller';
import { Truck } from './truck';
import { Tube } from './tube';

/**
 * Three kinds of characters roll through a tube, three of each, and the child carries them to the trucks that wait for their kinds.
 * A truck with three on board drives away.
 */
export default class Sorting extends GameBase<Nodes> {
  static override readonly typeName = typeName;
  static override readonly metadata = metadata;

  /** Both in the order of the trucks. */
  private kinds!: readonly PersType[];
  private friends!: readonly FriendType[];

  private trucks!: readonly Truck[];
  /** How many trucks have not left for good. */
  private parked!: number;
  private tube!: Tube;
  /** Who still has to find a truck, and who is on board. */
  private lost!: Crowd<Roller>;
  private seated!: Crowd<Roller>;

  override start(): void {
    this.kinds = PersHelper.get(Object.values(PersTypes), { except: { type: unfit }, shuffle: true, count: trucks.length, unique: true });
    this.friends = shuffled(Object.values(FriendTypes)).slice(0, trucks.length);
    super.start();
  }

  override preload(): void {
    super.preload();
    this.queueFiles(resources);
    PersHelper.preloadMany(this.kinds, this.loader, []);
    FriendHelper.preloadMany(this.friends, this.loader);
  }

  override async create(): Promise<void> {
    await super.create();
    startPhysics(this.scope);
    const { tractor1, tractor2, tractor3, inputContainer: tube, dropContainer: hand } = this.build(draft()).content;
    this.trucks = [tractor1, tractor2, tractor3].map((figure, i) => new Truck(this.scope, figure, this.friends[i]!, this.kinds[i]!));
    this.parked = this.trucks.length;
    const rollers = this.trucks.flatMap((truck, i) => [1, 2, 3].map(() => new Roller(this.kinds[i]!, truck, { tube, hand })));
    for (const roller of rollers) roller.on('drag.down', () => this.tube.goOn());
    this.tube = new Tube(this.scope, rollers, inlet);
    this.lost = new Crowd(rollers);
    this.seated = new Crowd();
  }

  override show(): void {
    super.show();
    Game.physics.show();
    new Music(this.scope, 'sorting_soundtrack').start();
    this.lost.startIdleAnimation(500, 0, [PersAnimation.Blink]);
    this.seated.startIdleAnimation(4000, 2000);
    void this.play();
    answerHints(this.scope, () => this.showNextWay(), { enabledOnMouseHold: true });
  }

  override update(dt: number): void {
    super.update(dt);
    this.tube.update();
  }

  private async play(): Promise<void> {
    await Promise.all(
      this.trucks.map(async (truck, i) => {
        await this.scope.wait(150 * i);
        await truck.arrive(ScreenUtils.centerX + trucks[i]!.x);
      }),
    );
    this.tube.open();
    for (const roller of this.lost.perses) void this.board(roller);
  }

  /** Once the child has brought somebody to the right truck, it gets on; who was the last drives away with it. */
  private async board(roller: Roller): Promise<void> {
    const { truck } = roller;
    await this.scope.next(roller, 'there');
    this.lost.remove(roller);
    this.seated.add(roller);
    const isFull = await truck.take(roller);
    if (!isFull) return;
    await truck.start();
    this.parked--;
    await truck.leave();
    if (!this.parked) this.end();
  }

  private end(): void {
    this.lost.stopIdleAnimation();
    this.seated.stopIdleAnimation();
    for (const { driver } of this.trucks) driver.stopIdle();
    this.finish();
  }

  /** The truck of whom the child carries, else the way of somebody in the tube; meanwhile all others in there stand still. */
  private showNextWay(): void {
    const { broadcast } = Game;
    const carried = this.lost.dragInProgress;
    const next = randomOf(this.tube.rolling.filter(({ x }) => Math.abs(x - ScreenUtils.centerX) < 300));
    if (carried) {
      const { x, y } = carried.truck.seats.next;
      broadcast.publish('helperHand.arrow', { x, y: y - 60 });
    } else if (next) {
      this.tube.pause(3600);
      broadcast.publish('helperHand.drag', Utils.getWorldPosition(next), next.truck.seats.next, 1800, next);
    } else broadcast.publish('helperHand.interrupt');
  }
}
