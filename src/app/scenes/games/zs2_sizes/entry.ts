import { FriendHelper } from '#components/friend/friendHelper';
import type { FriendType } from '#components/friend/friendTable';
import { FriendTypes } from '#components/friend/zs2/config';
import type { PersType } from '#components/pers/baseConfig';
import { Crowd } from '#components/pers/crowd';
import { PersHelper } from '#components/pers/persHelper';
import { PersTypes } from '#components/pers/zs2PersConfig';
import { Game } from '#engine/game';
import { GameBase } from '#engine/gameBase';
import { shuffled } from '#engine/utils/random';
import { ScreenUtils } from '#engine/utils/screenUtils';
import { Utils } from '#engine/utils/utils';
import { answerHints } from '#kit/hints';
import { Loop, Music } from '#kit/loop';
import { Box } from './box';
import { resources, sizes } from './config';
import { draft, type Nodes } from './draft';
import { metadata, typeName } from './game';
import { Heli } from './heli';
import type { Passenger } from './passenger';
import { Tractor } from './tractor';

/**
 * A big, a middle and a small helicopter wait in the air. A forklift brings three boxes, each with a big, a middle and a small
 * character, and the child carries each to the helicopter of its size. With three on board a helicopter flies away.
 */
export default class ZS2Sizes extends GameBase<Nodes> {
  static override readonly typeName = typeName;
  static override readonly metadata = metadata;

  private kinds!: readonly PersType[];
  private friends!: readonly FriendType[];

  private helis!: readonly Heli[];
  private tractor!: Tractor;
  private rotors!: Loop;
  private boxes!: readonly Box[];
  /** Who stands on the box or is carried, and who sits in a helicopter. */
  private waiting!: Crowd<Passenger>;
  private seated!: Crowd<Passenger>;

  override start(): void {
    this.kinds = PersHelper.get(Object.values(PersTypes), { shuffle: true, count: 3, unique: true });
    this.friends = shuffled(Object.values(FriendTypes)).slice(0, 3);
    super.start();
  }

  override preload(): void {
    super.preload();
    this.queueFiles(resources);
    PersHelper.preloadMany(this.kinds, this.loader, ['size']);
    FriendHelper.preloadMany(this.friends, this.loader);
  }

  override async create(): Promise<void> {
    await super.create();
    const stage = this.build(draft());
    const { helicopter1, helicopter2, helicopter3, tractor, boxContainer } = stage.content;
    this.helis = [helicopter1, helicopter2, helicopter3].map((figure, i) => new Heli(this.scope, figure, this.friends[i]!));
    this.tractor = new Tractor(this.scope, tractor, this.friends[2]!);
    this.boxes = this.kinds.map((kind) => boxContainer.addChild(new Box(kind, this.helis, stage)));
    this.waiting = new Crowd();
    this.seated = new Crowd();
  }

  override show(): void {
    super.show();
    new Music(this.scope, 'sizes_soundtrack').start();
    this.waiting.startIdleAnimation(4000);
    this.seated.startIdleAnimation(4000, 2000);
    void this.play();
    answerHints(this.scope, () => this.showNextWay(), { enabledOnMouseHold: true });
  }

  private async play(): Promise<void> {
    await this.callHelicopters();
    let tractorLeaves: Promise<void> | undefined;
    for (const box of this.boxes) {
      await tractorLeaves;
      await this.tractor.bring(box);
      tractorLeaves = this.tractor.leave();
      this.waiting.addMany(box.passengers);
      this.waiting.changeDrag(true);
      Game.broadcast.publish('helperHand.interrupt');
      await Promise.all(box.passengers.map((passenger) => this.board(passenger)));
      // The empty box makes room for the next.
      void this.scope.move(box.scale, { x: 0, y: 0 }, 200);
    }
    this.finish();
  }

  private async callHelicopters(): Promise<void> {
    this.rotors = new Loop(this.scope, 'system_whoosh').start();
    await Promise.all(
      this.helis.map(async (heli, i) => {
        await this.scope.wait(300 * i);
        await heli.arrive(ScreenUtils.centerX + sizes[i]!.x);
      }),
    );
  }

  /** Once the child has brought somebody to the right helicopter, it gets in; who was the last takes off with it. */
  private async board(passenger: Passenger): Promise<void> {
    const { heli } = passenger;
    await this.scope.next(passenger, 'there');
    this.waiting.remove(passenger);
    const isFull = await heli.take(passenger);
    this.seated.add(passenger);
    if (!isFull) return;
    this.rotors.stop(3000);
    await heli.leave();
  }

  /** The helicopter of whom the child carries, else the way of anybody on the box. */
  private showNextWay(): void {
    const { broadcast } = Game;
    const carried = this.waiting.dragInProgress;
    const next = this.waiting.getRandom();
    if (carried) {
      const { x, y } = carried.heli.seats.middle;
      broadcast.publish('helperHand.arrow', { x, y: y - 60 });
    } else if (next) {
      const { x, y } = Utils.getWorldPosition(next);
      broadcast.publish('helperHand.drag', { x, y: y - 50 }, next.goal, 1800, next);
    } else broadcast.publish('helperHand.interrupt');
  }
}
