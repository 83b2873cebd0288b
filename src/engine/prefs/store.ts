export type TextStore = Pick<Storage, 'getItem' | 'setItem' | 'removeItem' | 'clear'>;

/** The page's own store. Where it is forbidden or full, that is said once, and what it does not take is remembered for this visit. */
class PageStore implements TextStore {
  /** What the store did not take. */
  private readonly unsaved = new Map<string, string>();
  private hasFailed = false;

  /** Whatever was set is still there at the next visit. */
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
      if (!this.hasFailed) console.warn('The settings cannot be stored, and last for this visit only:', error);
      this.hasFailed = true;
      return undefined;
    }
  }
}

export const pageStore = new PageStore();
