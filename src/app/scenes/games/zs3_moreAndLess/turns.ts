import type { PersType } from '#components/pers/baseConfig';
import { randomInt, randomOf, shuffled } from '#engine/utils/random';
import { drawGroceries } from '#kit/counting/numberGame';
import { phases } from './config.ts';

export interface Turn {
  phase: 'less' | 'more';
  kind: PersType;
  /** `wanted` is the number of characters that the box has to contain, and `given` the number at the start. */
  wanted: number;
  given: number;
  /** Characters that float in the water: those that belong in the box, and others. */
  swimmers: PersType[];
}

export const drawTurns = (): Turn[] =>
  phases.map((phase) => {
    const kinds = drawGroceries();
    const kind = kinds[0]!;
    const larger = randomInt(5, 10);
    const smaller = randomInt(1, larger - 1);
    if (phase === 'more') return { phase, kind, wanted: smaller, given: larger, swimmers: [] };
    const swimmers = shuffled(Array.from({ length: 10 }, (_, i) => (i < larger - smaller ? kind : randomOf(kinds)!)));
    return { phase, kind, wanted: larger, given: smaller, swimmers };
  });
