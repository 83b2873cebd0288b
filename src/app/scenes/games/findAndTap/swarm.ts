import type { Container } from 'pixi.js';
import { type PersType, Unhappy } from '#components/pers/baseConfig';
import { Crowd } from '#components/pers/crowd';
import type { Point } from '#engine/utils/busEvents';
import { shuffled } from '#engine/utils/random';
import { ScreenUtils } from '#engine/utils/screenUtils';
import { first, places, seats, strangers } from './config.ts';
import { Floater } from './floater.ts';

/**
 * Kinds of characters. There is one wanted kind for each saucer. Newcomers fill the places that become free after all wanted and unwanted characters
 * have appeared in the sky.
 */
export type SkyKinds = Record<'wanted' | 'unwanted' | 'newcomers', readonly PersType[]>;

const times = (count: number, kinds: readonly PersType[]) => Array.from({ length: count }, () => kinds).flat();

/** The characters that float in the sky. Each says its name when it is touched. The unwanted ones also complain. */
export class Swarm extends Crowd<Floater> {
  /** Kinds of the characters that have not appeared yet. */
  private readonly waiting: PersType[];

  constructor(
    private readonly sky: Container,
    private readonly kinds: SkyKinds,
  ) {
    super();
    const { wanted, unwanted, newcomers } = kinds;
    const free = shuffled(places);
    for (const kind of [...times(first.wanted, wanted), ...times(first.unwanted, unwanted)]) {
      const [x, y] = free.pop()!;
      this.invite(kind, { x: ScreenUtils.toX(x), y: ScreenUtils.toY(y) });
    }
    const others = [...times(seats.length - first.wanted, wanted), ...times(strangers.each - first.unwanted, unwanted)];
    this.waiting = [...shuffled(others), ...newcomers];
  }

  /** Characters in the sky that a saucer is waiting for. */
  get missing(): Floater[] {
    return this.perses.filter((floater) => !floater.isFound && this.isWanted(floater));
  }

  appear(): void {
    for (const floater of this.perses) floater.appear();
  }

  /**
   * Lets a new character appear in the place of one that has left. If the sky has no other character of the same kind, the new one is of this kind,
   * as long as there are any left.
   */
  replace(left: Floater): Floater {
    const { waiting } = this;
    const kind = left.getType();
    const isMissed = !this.missing.some((other) => other.getType() === kind);
    const [next] = waiting.splice(isMissed ? Math.max(0, waiting.indexOf(kind)) : 0, 1);
    const floater = this.invite(next!, left.place);
    floater.replace();
    return floater;
  }

  isWanted(floater: Floater): boolean {
    return this.kinds.wanted.includes(floater.getType());
  }

  private invite(kind: PersType, place: Point): Floater {
    const floater = new Floater(kind, this.sky, place);
    this.add(floater);
    return floater.on('pointerdown', () => {
      floater.sayName();
      if (!this.isWanted(floater)) floater.playAnimation(Unhappy);
    });
  }
}
