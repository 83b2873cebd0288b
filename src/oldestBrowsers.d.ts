/** The types know the language of 2022, which iOS 15.4 and Chrome 97 speak. Of what came later those two have only this. */
interface Array<T> {
  findLast(isIt: (value: T, index: number) => unknown): T | undefined;
  findLastIndex(isIt: (value: T, index: number) => unknown): number;
}
interface ReadonlyArray<T> {
  findLast(isIt: (value: T, index: number) => unknown): T | undefined;
  findLastIndex(isIt: (value: T, index: number) => unknown): number;
}
