import type { Container } from 'pixi.js';
import { type PersType, Unhappy } from '#components/pers/baseConfig';
import { Crowd } from '#components/pers/crowd';
import { shuffled } from '#engine/utils/random';
import { ScreenUtils } from '#engine/utils/screenUtils';
import { places, seats, strangers } from './config.ts';
import { Floater } from './floater.ts';

/** A kind for each saucer; kinds that are there from the start but unwanted; and one for every place that becomes free. */
export type SkyKinds = Record<'wanted' | 'unwanted' | 'newcomers', readonly PersType[]>;

/** Those who float in the sky from the start. Everybody who is tapped says their name; the unwanted are not pleased. */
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

  /** Those whom a saucer still waits for. */
  get missing(): Floater[] {
    return this.perses.filter((floater) => !floater.isFound && this.isWanted(floater));
  }

  appear(): void {
    for (const floater of this.perses) floater.appear();
  }

  /** Somebody else springs up where that one was. */
  replace(floater: Floater): void {
    this.answering(new Floater(this.newcomers.shift()!, this.sky, floater.place, { isWatchful: false })).replace(floater);
  }

  private isWanted(floater: Floater): boolean {
    return this.kinds.wanted.includes(floater.getType());
  }

  private answering(floater: Floater): Floater {
    return floater.on('pointertap', () => {
      floater.sayName();
      if (!this.isWanted(floater)) floater.playAnimation(Unhappy);
    });
  }
}
