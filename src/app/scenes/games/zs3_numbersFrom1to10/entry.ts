import type { FriendType } from '#components/friend/friendTable';
import { FriendAnimation, FriendTypes } from '#components/friend/zs3/config';
import type { PersType } from '#components/pers/baseConfig';
import { Easing } from '#engine/easing';
import { Game } from '#engine/game';
import { GameBase } from '#engine/gameBase';
import type { Point } from '#engine/utils/busEvents';
import { randomInt, randomOf, shuffled, someOf } from '#engine/utils/random';
import { ScreenUtils } from '#engine/utils/screenUtils';
import { Utils } from '#engine/utils/utils';
import { CloudsController } from '#kit/backdrop/clouds';
import { nowAndThen } from '#kit/cast/pastimes';
import { drawKinds, Hints, preloadCast } from '#kit/counting/numberGame';
import { sayNumber } from '#kit/counting/numbers';
import { Music } from '#kit/sound/loop';
import { ArrowHint } from '#kit/touch/arrowHint';
import { Carry, Hand } from '#kit/touch/carry';
import { BAY, clouds, friendIdleAnimations, levels, notServed, resources, serving, tablePlaces, tray } from './config';
import { draft, type Nodes } from './draft';
import { metadata, typeName } from './game';
import { Plate } from './plate';
import { Table } from './table';

/**
 * In a café three animal friends wait at tables with numbers. A tray brings three plates, and the child carries each to the table
 * whose number tells how many are on it. The numbers grow from level to level.
 */
export default class NumbersFrom1to10 extends GameBase<Nodes> {
  static override readonly typeName = typeName;
  static override readonly metadata = metadata;

  /** One kind of character for each number. */
  private kinds!: readonly PersType[];
  /** Three for each level, none of whom was in the level before. */
  private guests!: FriendType[][];

  private nodes!: Nodes;
  private tables!: readonly Table[];
  /** The plates that are not served yet. */
  private waiting!: Set<Carry<Plate>>;
  private hand!: Hand;
  private hints!: Hints;
  private arrow!: ArrowHint;

  override start(): void {
    this.kinds = drawKinds(10, { except: notServed });
    this.guests = [];
    for (const _ of levels) {
      const free = Object.values(FriendTypes).filter((type) => !this.guests.at(-1)?.includes(type));
      this.guests.push(someOf(free, 3));
    }
    super.start();
  }

  override preload(): void {
    super.preload();
    this.queueFiles(resources);
    preloadCast(this.loader, { kinds: this.kinds, friends: [...new Set(this.guests.flat())] });
  }

  override async create(): Promise<void> {
    await super.create();
    const { scope } = this;
    this.nodes = this.build(draft()).content;
    this.tables = [];
    this.waiting = new Set();
    this.hand = new Hand();
    this.hints = new Hints(scope, () => this.showWay(), { delay: 12_000 });
    this.arrow = new ArrowHint(scope);
    new CloudsController(scope, this.nodes.clouds, clouds);
    scope.listen(Game.time, 'update', (dt: number) => (this.nodes.wheel.angle += dt / 100));
  }

  override show(): void {
    super.show();
    new Music(this.scope, 'bg_music').start();
    void this.play();
  }

  private async play(): Promise<void> {
    const { scope } = this;
    for (const level of levels.keys()) {
      await this.goToNextTables(level);
      const pastime = nowAndThen(scope, () => randomOf(this.tables)!.react(randomOf(friendIdleAnimations)!));
      for (const [i, table] of this.tables.entries()) scope.after(500 + 1500 * i, () => table.showNumber());
      const plates = this.layPlates();
      const meals = plates.map((plate) => this.serve(plate));
      await scope.wait(5000);
      await this.slideTray(tray.served, 800, Easing.outBack);
      for (const plate of plates) if (plate.parent === this.nodes.tray) plate.idle(randomInt(4000, 5000));
      if (!this.hand.holds) this.hints.activate();
      if (level === 0) scope.after(1000, () => this.showWay());

      await Promise.all(meals);
      this.hints.deactivate();
      pastime.stop();
      for (const { friend } of this.tables) scope.after(randomInt(0, 500), () => friend.play(FriendAnimation.Excited02));
      await this.slideTray(tray.away, 500, Easing.inBack);
    }
    this.finish();
  }

  /** New guests sit down at the other end of the terrace, and the view goes there. */
  private async goToNextTables(level: number): Promise<void> {
    const { scope, nodes, tables: cleared } = this;
    const offset = (level % 2) * 2 * BAY;
    const numbers = shuffled<number>(levels[level]!);
    this.tables = tablePlaces.map(([x, y], i) => {
      const table = nodes.middle.addChild(new Table(scope, numbers[i]!, this.guests[level]![i]!));
      table.position.set(offset + x, y);
      return table;
    });
    await scope.wait(1000);
    await scope.move(nodes.move, { x: -offset }, 800, Easing.inOutCubic);
    this.arrow.end();
    for (const table of cleared) table.destroy({ children: true });
  }

  private layPlates(): Plate[] {
    return shuffled(this.tables).map(({ number }, i) => {
      const plate = this.nodes.tray.addChild(new Plate(number, this.kinds[number - 1]!));
      const [x, y] = tray.plates[i]!;
      plate.position.set(x, y);
      return plate;
    });
  }

  private slideTray(y: number, ms: number, easing: (share: number) => number): Promise<void> {
    this.scope.play('system_slide');
    return this.scope.move(this.nodes.tray, { y: ScreenUtils.centerY + y }, ms, easing);
  }

  /** Completes when the child has brought the plate to its table, and it is empty. Other guests frown at it. */
  private async serve(plate: Plate): Promise<void> {
    const { scope, hints, arrow } = this;
    const table = this.tableOf(plate);
    const tableAt = (at: Point) => this.tables.find(({ dropPoint }) => Utils.vec2.distance(at, dropPoint) < serving.reach);
    const carry = new Carry(scope, plate, {
      layer: this.nodes.selectedPlateContainer,
      hand: this.hand,
      grow: 1.15,
      onTake: () => {
        scope.restart('system_whoosh');
        hints.deactivate();
        table.friend.play(FriendAnimation.Lick);
        void sayNumber(scope, plate.number);
        plate.wriggle();
        arrow.begin(() => table.arrowPlace());
      },
      onMove: (at) => tableAt(at) !== table && tableAt(at)?.react(FriendAnimation.NotHappy),
      snaps: (at) => tableAt(at) === table,
      onPlace: () => plate.emit('served'),
      onDrop: () => {
        arrow.stop();
        hints.activate();
        plate.idle();
      },
      onHome: () => scope.restart('system_whoosh'),
    });
    this.waiting.add(carry);
    await scope.next(plate, 'served');
    this.waiting.delete(carry);
    arrow.stop();
    hints.activate();
    await table.serve(plate);
  }

  private tableOf({ number }: Plate): Table {
    return this.tables.find((table) => table.number === number)!;
  }

  private showWay(): void {
    const plate = randomOf([...this.waiting].filter(({ isHome }) => isHome))?.thing;
    if (plate) Game.broadcast.publish('helperHand.drag', Utils.getWorldPosition(plate), this.tableOf(plate).dropPoint, 1000, plate);
    else Game.broadcast.publish('helperHand.interrupt');
  }
}
