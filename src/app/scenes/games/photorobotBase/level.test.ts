/*
 * Checks the rules of `drawLevel` on many random levels instead of one fixed result. Each level is
 * first counted as a whole through `kindsOf`, and then each strip is compared with the lists of
 * the cast. The second table excludes more kinds, so draws run short more often and `drawLevel`
 * has to draw again.
 */
import { expect, test } from 'vitest';
import { PersColor } from '#components/pers/baseConfig';
import { PersTypes } from '#components/pers/crumbixPersConfig';
import { SIDES } from './config.ts';
import { cast } from './crumbix.ts';
import { drawLevel, kindsOf } from './level.ts';

const DARK = [PersColor.BLUE, PersColor.PURPLE, PersColor.BLACK];

test.each([
  ['the whole table', cast],
  ['a table that often runs short', { ...cast, exceptPerses: [...cast.exceptPerses, PersTypes.Pear, PersTypes.Onion, PersTypes.Egg] }],
])('levels from %s have no empty places, and every decoy is allowed, differs from its target, and appears only once', (_, cast) => {
  // Three targets and two decoys in each of the six strips make 3 + 12 = 15 kinds. A repeated
  // decoy or an empty place would lower this number.
  for (let i = 0; i < 500; i++) {
    const level = drawLevel(cast);
    expect(kindsOf(level).filter(Boolean)).toHaveLength(15);
    for (const plate of level) {
      const { rightPers } = plate;
      const alike = DARK.includes(rightPers.color) ? DARK : [rightPers.color];
      expect(cast.BadMiddlePerses.includes(rightPers)).toBe(false);
      for (const side of SIDES) {
        const { perses, rightPosition } = plate[side];
        const unfit = [...cast.exceptPerses, ...cast[`Bad${side}Perses`]];
        expect(perses.indexOf(rightPers)).toBe(rightPosition);
        expect(perses.filter((kind) => kind !== rightPers && (unfit.includes(kind) || alike.includes(kind.color)))).toEqual([]);
      }
    }
  }
});

test('a requested kind is a target, even if it would never be chosen at random', () => {
  expect(drawLevel(cast, PersTypes.Melon).map(({ rightPers }) => rightPers)).toContain(PersTypes.Melon);
});
