/** Values that are kept until the app is closed. Has the same methods as `Prefs`. */
export class Memory {
  /**
   * Values are kept as they are, without conversion to text. An object is therefore returned as
   * the same object that was set, and later changes to it show up here too.
   */
  private readonly values = new Map<string, unknown>();

  getBoolean(key: string, byDefault = false): boolean {
    return this.get(key, byDefault);
  }
  setBoolean(key: string, value: boolean): void {
    this.values.set(key, value);
  }

  getString(key: string, byDefault = ''): string {
    return this.get(key, byDefault);
  }
  setString(key: string, value: string): void {
    this.values.set(key, value);
  }

  getNumber(key: string, byDefault = 0): number {
    const value = this.values.get(key);
    // Unlike the other getters, this one checks the type: after `setString('n', '5')`,
    // `getNumber('n', 7)` returns 7. A stored NaN also gives the default.
    return typeof value === 'number' && !Number.isNaN(value) ? value : byDefault;
  }
  setNumber(key: string, value: number): void {
    this.values.set(key, value);
  }

  getObject<T extends object>(key: string, byDefault: T = {} as T): T {
    return this.get(key, byDefault);
  }
  setObject(key: string, value: object): void {
    this.values.set(key, value);
  }

  /** Increments the counter and returns its previous value. */
  getNumberAndIncrement(key: string, start = 0): number {
    // A stored 2.9 returns 2 and leaves 3. `start` counts only while there is no usable number.
    const count = Math.trunc(this.getNumber(key, start));
    this.values.set(key, count + 1);
    return count;
  }

  remove(key: string): void {
    this.values.delete(key);
  }
  clear(): void {
    this.values.clear();
  }

  private get<T>(key: string, byDefault: T): T {
    // Only null and undefined give the default, so a stored false, 0 or empty string is kept. The
    // cast checks nothing at run time.
    return (this.values.get(key) as T | undefined) ?? byDefault;
  }
}
