/** The app is compiled with the types of ES2022. iOS 15.4 and Chrome 97 also have these two functions of ES2023. */
interface Array<T> {
  findLast(isIt: (value: T, index: number) => unknown): T | undefined;
  findLastIndex(isIt: (value: T, index: number) => unknown): number;
}
interface ReadonlyArray<T> {
  findLast(isIt: (value: T, index: number) => unknown): T | undefined;
  findLastIndex(isIt: (value: T, index: number) => unknown): number;
}
