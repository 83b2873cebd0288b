import type { Container } from 'pixi.js';
import type { PersType } from '#components/pers/baseConfig';
import { Easing, type EasingFunction } from '#engine/easing';
import type { Scope } from '#engine/scene';
import { randomInt, shuffled } from '#engine/utils/random';
import { ScreenUtils } from '#engine/utils/screenUtils';
import { tray } from './config.ts';
import { Plate } from './plate.ts';
import type { Table } from './table.ts';

/** A tray that brings a plate for each table from below the screen. */
export class Tray {
  private plates: readonly Plate[] = [];

  /** `kinds` has the kind of character for each number, starting with 1. */
  constructor(
    private readonly scope: Scope,
    private readonly view: Container,
    private readonly kinds: readonly PersType[],
  ) {}

  /** Puts a plate for each table on the tray, in random order. */
  lay(tables: readonly Table[]): readonly Plate[] {
    this.plates = shuffled(tables).map(({ number }, i) => {
      const plate = this.view.addChild(new Plate(number, this.kinds[number - 1]!));
      const [x, y] = tray.plates[i]!;
      plate.position.set(x, y);
      return plate;
    });
    return this.plates;
  }

  async come(): Promise<void> {
    await this.slide(tray.served, tray.comeMs, Easing.outBack);
    for (const plate of this.plates) if (plate.parent === this.view) plate.idle(randomInt(...tray.idleMs));
  }

  leave(): Promise<void> {
    return this.slide(tray.away, tray.leaveMs, Easing.inBack);
  }

  private slide(y: number, ms: number, easing: EasingFunction): Promise<void> {
    this.scope.play('system_slide');
    return this.scope.move(this.view, { y: ScreenUtils.centerY + y }, ms, easing);
  }
}
