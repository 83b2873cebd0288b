/** A game names its characters once, in its `config.ts`, and draws from them with `someOf`. */

import type { PersType } from '#components/pers/baseConfig';

/** An edition's `PersTypes`. */
type Table<Name extends string> = Readonly<Record<Name, PersType>>;

export const named = <Name extends string>(table: Table<Name>, names: readonly NoInfer<Name>[]): PersType[] =>
  names.map((name) => table[name]);

export function allBut<Name extends string>(table: Table<Name>, names: readonly NoInfer<Name>[]): PersType[] {
  const unfit = named(table, names);
  return Object.values<PersType>(table).filter((kind) => !unfit.includes(kind));
}
