import type { FriendType } from '#components/friend/friendTable';
import { FriendTypes } from '#components/friend/zs3/config';
import type { PersType } from '#components/pers/baseConfig';
import { GameBase } from '#engine/gameBase';
import { someOf } from '#engine/utils/random';
import { CloudsController } from '#kit/backdrop/clouds';
import { keepTurning } from '#kit/backdrop/turning';
import { drawKinds, preloadCast } from '#kit/counting/numberGame';
import { Music } from '#kit/sound/loop';
import { clouds, hint, levels, notServed, resources, tray, WHEEL_SPEED } from './config.ts';
import { draft, type Nodes } from './draft.ts';
import { metadata, typeName } from './game.ts';
import { Terrace } from './terrace.ts';
import { Tray } from './tray.ts';
import { Waiter } from './waiter.ts';

/**
 * In a café, three animal friends wait at tables with numbers. A tray brings three plates with characters, and the child carries each plate to the
 * table with its number. The numbers grow from level to level.
 */
export default class NumbersFrom1to10 extends GameBase<Nodes> {
  static override readonly typeName = typeName;
  static override readonly metadata = metadata;

  /** One kind of character for each number. */
  private kinds!: readonly PersType[];
  /** The three guests of each level. No guest comes in two levels in a row. */
  private guests!: FriendType[][];

  private terrace!: Terrace;
  private tray!: Tray;
  private waiter!: Waiter;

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
    const nodes = this.build(draft()).content;
    this.terrace = new Terrace(scope, nodes);
    this.tray = new Tray(scope, nodes.tray, this.kinds);
    this.waiter = new Waiter(scope, nodes.selectedPlateContainer);
    new CloudsController(scope, nodes.clouds, clouds);
    keepTurning(scope, [nodes.wheel], WHEEL_SPEED);
  }

  override show(): void {
    super.show();
    new Music(this.scope, 'bg_music').start();
    void this.play();
  }

  private async play(): Promise<void> {
    const { scope, terrace, waiter } = this;
    for (const [level, guests] of this.guests.entries()) {
      await terrace.goToTables(level, guests);
      waiter.removeArrow();
      terrace.open();
      const meals = this.tray.lay(terrace.tables).map((plate) => waiter.serve(plate, terrace.tables));
      await scope.wait(tray.afterMs);
      await this.tray.come();
      waiter.offerHelp();
      if (level === 0) scope.after(hint.firstAfterMs, () => waiter.showWay());
      await Promise.all(meals);
      waiter.rest();
      terrace.cheer();
      await this.tray.leave();
    }
    this.finish();
  }
}
