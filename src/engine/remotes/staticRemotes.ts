import { Game } from '../game/index.ts';

/**
 * Remote settings without a server: they always have the default values, which are read from a file. The getters do not convert these values: for
 * example, `getString` returns a number if the file contains one.
 */
export class StaticRemotes {
  private readonly values = new Map<string, unknown>();

  setDefaults(defaults: Record<string, unknown> = {}): void {
    for (const [key, value] of Object.entries(defaults)) this.values.set(key, value);
  }

  getBoolean(key: string): Promise<boolean | undefined> {
    return this.get(key);
  }
  getString(key: string): Promise<string | undefined> {
    return this.get(key);
  }
  getNumber(key: string): Promise<number | undefined> {
    return this.get(key);
  }
  getBytes(key: string): Promise<unknown> {
    return this.get(key);
  }
  getObject<T extends object>(key: string): Promise<T | undefined> {
    return this.get(key);
  }

  /** Makes all services read their settings. */
  async activate(): Promise<void> {
    Game.broadcast.publish('remotes.activate');
  }
  async fetchAndActivate(): Promise<void> {
    await this.activate();
  }
  async fetch(): Promise<void> {
    Game.broadcast.publish('remotes.fetch');
  }

  private async get<T>(key: string): Promise<T | undefined> {
    return this.values.get(key) as T | undefined;
  }
}
