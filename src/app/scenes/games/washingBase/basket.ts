import type { Point } from '#engine/utils/busEvents';
import { shuffled } from '#engine/utils/random';
import type { Bather } from './bather.ts';

/** The basket with the dirty characters. It offers them in random order, as many at a time as it has places. */
export class Basket {
  private readonly hidden: Bather[];
  private readonly offered: (Bather | undefined)[] = [];

  constructor(
    private readonly places: readonly Point[],
    bathers: readonly Bather[],
  ) {
    this.hidden = shuffled(bathers);
  }

  /** Fills the free places, and returns the new characters. */
  fill(): Bather[] {
    return this.places.flatMap((place, i) => {
      const next = !this.offered[i] && this.hidden.pop();
      if (!next) return [];
      this.offered[i] = next;
      next.offer(place);
      return [next];
    });
  }

  /** Frees the place of this character. */
  release(bather: Bather): void {
    this.offered[this.offered.indexOf(bather)] = undefined;
  }
}
