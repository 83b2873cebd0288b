import type { FriendType } from '#components/friend/friendTable';
import { FriendTypes } from '#components/friend/zs3/config';
import type { PersType } from '#components/pers/baseConfig';
import { GameBase } from '#engine/gameBase';
import type { Ticker } from '#engine/ticker';
import { shuffled, someOf } from '#engine/utils/random';
import { CloudsController, skies } from '#kit/backdrop/clouds';
import { drawKinds, preloadCast } from '#kit/counting/numberGame';
import { Music } from '#kit/sound/loop';
import { Hints } from '#kit/touch/hints';
import { Boarding } from './boarding.ts';
import { clouds, hint, notFlying, resources, type TransportName, transports } from './config.ts';
import { Departure } from './departure.ts';
import { draft, type Nodes } from './draft.ts';
import { metadata, typeName } from './game.ts';
import { roomFor } from './layout.ts';
import { drawLevels, type Level } from './levels.ts';
import { Party } from './party.ts';
import { Vehicle } from './vehicle.ts';

/**
 * A plane, a helicopter or a flying saucer waits with some free windows, and three crowds enter the station. The child brings the crowd
 * with one character for each free window, and the vehicle takes off.
 */
export default class Spaceport extends GameBase<Nodes> {
  static override readonly typeName = typeName;
  static override readonly metadata = metadata;

  /** Kinds of characters: one for each crowd of the first level, and one for each of the other two levels. */
  private kinds!: readonly PersType[];
  /** The dispatcher of each level, and the pilot of the saucer. */
  private friends!: readonly FriendType[];

  private vehicle!: Vehicle;
  private boarding!: Boarding;
  private hints!: Hints;
  private firstHint!: Ticker;

  override start(): void {
    this.kinds = drawKinds(5, { except: notFlying });
    this.friends = someOf(Object.values(FriendTypes), 4);
    super.start();
  }

  override preload(): void {
    super.preload();
    this.queueFiles(resources);
    preloadCast(this.loader, { kinds: this.kinds, friends: this.friends });
  }

  override async create(): Promise<void> {
    await super.create();
    this.build(draft());
    new CloudsController(this.scope, this.content.clouds, { ...clouds, sky: skies.centredLayer() });
    this.hints = new Hints(this.scope, () => this.boarding.showWay(), { delay: hint.delay });
  }

  override show(): void {
    super.show();
    new Music(this.scope, 'bg_music').start();
    this.firstHint = this.scope.after(hint.firstAfterMs, () => this.boarding.showWay());
    void this.play();
  }

  private async play(): Promise<void> {
    const names = shuffled(Object.keys(transports) as TransportName[]);
    let departure: Departure | undefined;
    for (const [i, level] of drawLevels().entries()) {
      void departure?.comeBack();
      this.setUp(level, names[i]!, i === 0 ? this.kinds : level.crowds.map(() => this.kinds[i + 2]!));
      const flying = await this.boarding.run();
      const leftBehind = this.boarding.parties.filter((party) => party !== flying);
      departure = new Departure(this.scope, this.content, this.vehicle, flying, leftBehind);
      await departure.takeOff(this.friends[i]!);
    }
    this.finish();
  }

  /** Puts a crowd on each floor. Passengers who are already aboard are of the same kind as the crowd that fits the free windows. */
  private setUp(level: Level, name: TransportName, kinds: readonly PersType[]): void {
    const { scope, content: nodes } = this;
    const floors = [nodes.floor_0, nodes.floor_1, nodes.floor_2];
    const room = roomFor(level.crowds);
    const parties = level.crowds.map((count, i) => floors[i]!.addChild(new Party(scope, kinds[i]!, count, room)));
    const kind = kinds[level.crowds.indexOf(level.windows - level.aboard)]!;
    this.vehicle = new Vehicle(scope, name, level, { kind, pilot: this.friends[3]! }, nodes.transportPlace);
    this.boarding = new Boarding(scope, this.vehicle, parties, nodes.dragContainer, this.hints);
    this.boarding.once('taken', () => this.firstHint.stop());
  }
}
