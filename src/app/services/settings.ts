/** Reads remote settings and stored values for services. Invalid ones are logged once and replaced by their defaults. */
import { Game } from '#engine/game';
import { defaultSettings } from './defaultSettings.ts';

/**
 * Calls `use` with the remote setting when the settings are activated. If the setting is invalid, the one that comes with the app is used. Missing fields
 * are taken from `defaults`.
 */
export function onSettings<T>(key: string, defaults: T, use: (settings: T) => void): void {
  const read = async () => {
    const value = await Game.remotes.getBytes(key);
    try {
      return filled(value, defaults, key);
    } catch (error) {
      console.error(`${(error as Error).message}. The app's own setting is used.`);
      return filled(Reflect.get(defaultSettings, key), defaults, key);
    }
  };
  Game.broadcast.subscribe('remotes.activate', () => void read().then(use));
}

const kindOf = (value: unknown): string => (Array.isArray(value) ? 'list' : typeof value === 'object' ? 'record' : typeof value);

function filled<T>(value: unknown, usual: T, path: string): T {
  if (value === undefined || value === null) return usual;
  const kind = kindOf(usual);
  if (kindOf(value) !== kind) throw new Error(`The setting "${path}" is not a ${kind}`);
  if (kind !== 'record') return value as T;
  const fields = Object.entries(usual as object).map(([name, field]) => [name, filled(Reflect.get(value, name), field, `${path}.${name}`)]);
  return Object.fromEntries(fields);
}

/** Returns a stored number. An unreadable one is removed, so that it is logged only once. */
export function storedNumber(key: string, byDefault = 0): number {
  const value = Game.prefs.getNumber(key, byDefault);
  if (!Number.isNaN(value)) return value;
  Game.prefs.remove(key);
  return byDefault;
}
