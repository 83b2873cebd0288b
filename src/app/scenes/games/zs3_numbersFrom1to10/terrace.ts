import type { FriendType } from '#components/friend/friendTable';
import { FriendAnimation } from '#components/friend/zs3/config';
import { Easing } from '#engine/easing';
import type { Scope } from '#engine/scene';
import type { Ticker } from '#engine/ticker';
import { randomInt, randomOf, shuffled } from '#engine/utils/random';
import { nowAndThen } from '#kit/cast/pastimes';
import { BAY, friendIdleAnimations, levels, tablePlaces, terrace } from './config.ts';
import type { Nodes } from './draft.ts';
import { Table } from './table.ts';

/** Shows three tables at a time, alternately at one end of the café and at the other. */
export class Terrace {
  tables: readonly Table[] = [];
  private cleared: readonly Table[] = [];
  private pastime?: Ticker;

  constructor(
    private readonly scope: Scope,
    private readonly nodes: Pick<Nodes, 'middle' | 'move'>,
  ) {}

  /** Adds tables with new guests at the other end of the café, and moves the view there. */
  async goToTables(level: number, guests: readonly FriendType[]): Promise<void> {
    const { scope, nodes } = this;
    const offset = (level % 2) * 2 * BAY;
    const numbers = shuffled<number>(levels[level]!);
    this.cleared = this.tables;
    this.tables = tablePlaces.map(([x, y], i) => {
      const table = nodes.middle.addChild(new Table(scope, numbers[i]!, guests[i]!));
      table.position.set(offset + x, y);
      return table;
    });
    await scope.wait(terrace.panAfterMs);
    await scope.move(nodes.move, { x: -offset }, terrace.panMs, Easing.inOutCubic);
  }

  /** Removes the previous tables, and shows the numbers of the current ones, one after the other. */
  open(): void {
    const { scope, tables } = this;
    for (const table of this.cleared) table.destroy({ children: true });
    this.pastime = nowAndThen(scope, () => randomOf(tables)!.react(randomOf(friendIdleAnimations)!));
    for (const [i, table] of tables.entries()) scope.after(terrace.numberAfterMs + terrace.numbersApartMs * i, () => table.showNumber());
  }

  cheer(): void {
    this.pastime?.stop();
    for (const { friend } of this.tables)
      this.scope.after(randomInt(0, terrace.cheerWithinMs), () => friend.play(FriendAnimation.Excited02));
  }
}
