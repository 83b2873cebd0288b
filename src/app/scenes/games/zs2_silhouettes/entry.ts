import type { Container } from 'pixi.js';
import { FriendHelper } from '#components/friend/friendHelper';
import type { FriendType } from '#components/friend/friendTable';
import type { PersType } from '#components/pers/baseConfig';
import { Crowd } from '#components/pers/crowd';
import { PersHelper } from '#components/pers/persHelper';
import { Game } from '#engine/game';
import { GameBase } from '#engine/gameBase';
import { startPhysics } from '#engine/physics/physics';
import { randomOf, shuffled } from '#engine/utils/random';
import { ScreenUtils } from '#engine/utils/screenUtils';
import { Utils } from '#engine/utils/utils';
import { danceTogether } from '#kit/dance';
import { answerHints } from '#kit/hints';
import { Music } from '#kit/loop';
import { closeUp, dances, kinds, resources, shelves, shopkeepers, sizes } from './config';
import { draft, type Nodes } from './draft';
import { metadata, typeName } from './game';
import { Passenger } from './passenger';
import { Place } from './place';
import { Scooter } from './scooter';
import { Shopkeeper } from './shopkeeper';

/**
 * A scooter brings nine characters to a shop, three kinds in three sizes. Each has a shadow in the vending machine, and the child
 * carries it there. When all stand in the machine, they dance.
 */
export default class ZS2Silhouettes extends GameBase<Nodes> {
  static override readonly typeName = typeName;
  static override readonly metadata = metadata;

  private kinds!: readonly PersType[];
  private friend!: FriendType;
  private tune!: (typeof dances)[number];

  private music!: Music;
  private shopkeeper!: Shopkeeper;
  private scooter!: Scooter;
  private places!: readonly Place[];
  /** Who lies in the basket or is carried, and who stands in the machine. */
  private waiting!: Crowd<Passenger>;
  private placed!: Crowd<Passenger>;

  override start(): void {
    this.kinds = PersHelper.get(kinds, { shuffle: true, count: shelves.length, unique: true });
    this.friend = randomOf(shopkeepers)!;
    this.tune = randomOf(dances)!;
    super.start();
  }

  override preload(): void {
    super.preload();
    this.queueFiles(resources);
    this.loader.addSound(this.tune.key, this.tune.path);
    PersHelper.preloadMany(this.kinds, this.loader, ['size']);
    FriendHelper.preloadMany([this.friend], this.loader);
  }

  override async create(): Promise<void> {
    await super.create();
    startPhysics(this.scope, { enableSleeping: true });
    const { content } = this.build(draft(() => this.ringCashbox()));
    const { silhouettesContainer: shadows, persContainer: guests } = content;
    this.shopkeeper = new Shopkeeper(this.friend, content.friend);
    this.scooter = new Scooter(this.scope, content);
    this.places = this.kinds.flatMap((kind, shelf) =>
      sizes.map((box, size) => new Place(this.scope, { shadows, guests }, { kind, size, box, at: shelves[shelf]![size]! })),
    );
    this.waiting = new Crowd();
    this.placed = new Crowd();
  }

  override show(): void {
    super.show();
    this.music = new Music(this.scope, 'bg_music').start();
    void this.play();
    answerHints(this.scope, () => this.showNextWay(), { enabledOnMouseHold: true });
  }

  /** Who has fallen out of the basket comes back. */
  override update(dt: number): void {
    super.update(dt);
    const fallen = this.waiting.perses.filter(({ y, dragInProgress }) => y > ScreenUtils.toY() && !dragInProgress);
    for (const passenger of fallen) void this.sendBack(passenger);
  }

  private async play(): Promise<void> {
    const { spawnPoints } = this.content;
    this.waiting.addMany(shuffled(this.places).map((place, i) => this.addPassenger(place, spawnPoints.children[i]!)));
    this.waiting.startIdleAnimation(4000);
    this.placed.startIdleAnimation(4000, 2000);
    const all = Promise.all(this.waiting.perses.map((passenger) => this.settle(passenger)));
    this.scooter.load();
    await this.scooter.arrive();
    this.waiting.changeDrag(true);
    await all;
    this.shopkeeper.watch();
    await this.comeCloser();
    await this.dance();
    this.finish();
  }

  private addPassenger(place: Place, drop: Container): Passenger {
    const passenger = new Passenger(place, drop, this.content.inputContainer);
    passenger.on('drag.up', () => void this.sendBack(passenger));
    return passenger;
  }

  /** Once the child has brought somebody near the right shadow, it takes its place. */
  private async settle(passenger: Passenger): Promise<void> {
    await this.scope.next(passenger, 'there');
    this.waiting.remove(passenger);
    await passenger.place.take(passenger);
    this.placed.add(passenger);
    const ofKind = this.placed.perses.filter((other) => other.getType() === passenger.getType());
    if (ofKind.length === sizes.length) this.ringCashbox();
  }

  private async sendBack(passenger: Passenger): Promise<void> {
    this.waiting.remove(passenger);
    await passenger.flyBack(this.content.returnPoint);
    this.waiting.add(passenger);
  }

  private ringCashbox(): void {
    this.content.cashbox.play('Kas_Apparat');
    this.scope.play('cashbox');
  }

  private async comeCloser(): Promise<void> {
    const { camera } = this.content;
    const { x, y, scale, ms } = closeUp;
    void this.scope.move(camera, { x, y }, ms);
    await this.scope.move(camera.scale, { x: scale, y: scale }, ms);
  }

  private async dance(): Promise<void> {
    this.placed.stopIdleAnimation();
    const slotOf = (dancer: Passenger) => `SP_${this.kinds.indexOf(dancer.getType())}_${dancer.getIndex()}`;
    await danceTogether(this.scope, {
      stage: this.content.danceAnimation,
      dancers: Object.fromEntries(this.placed.perses.map((dancer) => [slotOf(dancer), dancer])),
      tune: this.tune.key,
      fadeMs: 1000,
      music: this.music,
    });
  }

  /** The shadow of whom the child carries glows, or else the hand shows the way of anybody in the basket. */
  private showNextWay(): void {
    const carried = this.waiting.dragInProgress;
    const next = this.waiting.getRandom();
    if (carried) carried.place.glow();
    else if (next?.dragEnabled) Game.broadcast.publish('helperHand.drag', Utils.getWorldPosition(next), next.goal, 1500, next);
    else Game.broadcast.publish('helperHand.interrupt');
  }
}
