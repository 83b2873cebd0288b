/** Functions with which a game lists its kinds of characters in its `config.ts`. The game then picks from the list with `someOf`. */

import type { PersType } from '#components/pers/baseConfig';

/** The kinds of characters in one edition of the games, by their names. */
type Table<Name extends string> = Readonly<Record<Name, PersType>>;

export const named = <Name extends string>(table: Table<Name>, names: readonly NoInfer<Name>[]): PersType[] =>
  names.map((name) => table[name]);

export function allBut<Name extends string>(table: Table<Name>, names: readonly NoInfer<Name>[]): PersType[] {
  const unfit = named(table, names);
  return Object.values<PersType>(table).filter((kind) => !unfit.includes(kind));
}
