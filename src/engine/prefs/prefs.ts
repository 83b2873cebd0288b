import { pageStore, type TextStore } from './store.ts';

/** Settings and counters that are kept after the app is closed. They are stored as text in `localStorage`. */
export class Prefs {
  constructor(private readonly store: TextStore = pageStore) {}

  getBoolean(key: string, byDefault = false): boolean {
    const text = this.store.getItem(key);
    return text === null ? byDefault : text === 'true';
  }
  setBoolean(key: string, value: boolean): void {
    this.store.setItem(key, String(value));
  }

  getString(key: string, byDefault = ''): string {
    return this.store.getItem(key) ?? byDefault;
  }
  setString(key: string, value: string): void {
    this.store.setItem(key, value);
  }

  /** Returns the number at the start of the stored text, or NaN if the text does not start with a number. */
  getNumber(key: string, byDefault = 0): number {
    const text = this.store.getItem(key);
    if (text === null) return byDefault;
    const value = Number.parseFloat(text);
    if (Number.isNaN(value)) reportUnreadable(key, text);
    return value;
  }
  setNumber(key: string, value: number): void {
    this.store.setItem(key, String(value));
  }

  getObject<T extends object>(key: string, byDefault: T = {} as T): T {
    const text = this.store.getItem(key);
    if (text === null) return byDefault;
    try {
      return JSON.parse(text);
    } catch {
      reportUnreadable(key, text);
      return byDefault;
    }
  }
  setObject(key: string, value: object): void {
    this.store.setItem(key, JSON.stringify(value));
  }

  /** Increments the counter and returns its previous value. */
  getNumberAndIncrement(key: string, start = 0): number {
    const stored = Math.trunc(this.getNumber(key, start));
    const count = Number.isNaN(stored) ? start : stored;
    this.setNumber(key, count + 1);
    return count;
  }

  remove(key: string): void {
    this.store.removeItem(key);
  }
  clear(): void {
    this.store.clear();
  }
}

const reportUnreadable = (key: string, text: string): void =>
  console.error(`The preference "${key}" cannot be read: ${JSON.stringify(text.slice(0, 40))}`);
