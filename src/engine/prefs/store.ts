export type TextStore = Pick<Storage, 'getItem' | 'setItem' | 'removeItem' | 'clear'>;

/** Access to `localStorage`. If it is blocked or full, this is logged once, and the values are kept until the page is closed. */
class PageStore implements TextStore {
  /** Values that could not be written to `localStorage`. */
  private readonly unsaved = new Map<string, string>();
  private hasFailed = false;

  /** Whether all values so far have been stored permanently. */
  get isLasting(): boolean {
    return !this.unsaved.size;
  }

  getItem(key: string): string | null {
    return this.unsaved.get(key) ?? this.attempt((store) => store.getItem(key)) ?? null;
  }

  setItem(key: string, value: string): void {
    this.unsaved.set(key, value);
    this.attempt((store) => {
      store.setItem(key, value);
      this.unsaved.delete(key);
    });
  }

  removeItem(key: string): void {
    this.unsaved.delete(key);
    this.attempt((store) => store.removeItem(key));
  }

  clear(): void {
    this.unsaved.clear();
    this.attempt((store) => store.clear());
  }

  private attempt<Result>(use: (store: Storage) => Result): Result | undefined {
    try {
      return use(localStorage);
    } catch (error) {
      if (!this.hasFailed) console.warn('Settings cannot be stored and will be lost when the page is closed:', error);
      this.hasFailed = true;
      return undefined;
    }
  }
}

export const pageStore = new PageStore();
