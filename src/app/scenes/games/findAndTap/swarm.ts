import type { Container } from 'pixi.js';
import { type PersType, Unhappy } from '#components/pers/baseConfig';
import { Crowd } from '#components/pers/crowd';
import { shuffled } from '#engine/utils/random';
import { ScreenUtils } from '#engine/utils/screenUtils';
import { places, seats, strangers } from './config.ts';
import { Floater } from './floater.ts';

/** Kinds of characters. There is one wanted kind for each saucer, and one newcomer for each place that becomes free. */
export type SkyKinds = Record<'wanted' | 'unwanted' | 'newcomers', readonly PersType[]>;

/**
 * The characters that float in the sky from the start. Each says its name when it is touched. The unwanted ones also complain. Newcomers do the same,
 * but they do not belong to the swarm.
 */
export class Swarm extends Crowd<Floater> {
  private readonly newcomers: PersType[];

  constructor(
    private readonly sky: Container,
    private readonly kinds: SkyKinds,
  ) {
    super();
    this.newcomers = [...kinds.newcomers];
    const free = shuffled(places).map(([x, y]) => ({ x: ScreenUtils.toX(x), y: ScreenUtils.toY(y) }));
    const some = (count: number) => (kind: PersType) => free.splice(0, count).map((place) => this.answering(new Floater(kind, sky, place)));
    this.addMany([...kinds.wanted.flatMap(some(seats.length)), ...kinds.unwanted.flatMap(some(strangers.each))]);
  }

  /** Characters in the sky that a saucer is waiting for. */
  get missing(): Floater[] {
    return this.perses.filter((floater) => !floater.isFound && this.isWanted(floater));
  }

  appear(): void {
    for (const floater of this.perses) floater.appear();
  }

  /** Lets a newcomer appear in the place of a character that has left. */
  replace({ place }: Floater): void {
    this.answering(new Floater(this.newcomers.shift()!, this.sky, place, { isWatchful: false })).replace();
  }

  private isWanted(floater: Floater): boolean {
    return this.kinds.wanted.includes(floater.getType());
  }

  private answering(floater: Floater): Floater {
    return floater.on('pointerdown', () => {
      floater.sayName();
      if (this.isWanted(floater)) return;
      floater.playAnimation(Unhappy);
      console.log(floater.getType().name);
    });
  }
}
