/** What services are told and what they remember. Nonsense in either costs one line, and the defaults count. */
import { Game } from '#engine/game';

/** Hands over the remote value as soon as the settings are activated; what it leaves out is as in `defaults`. */
export function onSettings<T>(key: string, defaults: T, use: (settings: T) => void): void {
  const read = async () => {
    const value = await Game.remotes.getBytes(key);
    try {
      return filled(value, defaults, key);
    } catch (error) {
      console.error(`${(error as Error).message}: the defaults are used.`);
      return defaults;
    }
  };
  Game.broadcast.subscribe('remotes.activate', () => void read().then(use));
}

const kindOf = (value: unknown): string => (Array.isArray(value) ? 'list' : typeof value === 'object' ? 'record' : typeof value);

function filled<T>(value: unknown, usual: T, path: string): T {
  if (value === undefined || value === null) return usual;
  const kind = kindOf(usual);
  if (kindOf(value) !== kind) throw new Error(`The setting "${path}" is no ${kind}`);
  if (kind !== 'record') return value as T;
  const fields = Object.entries(usual as object).map(([name, field]) => [name, filled(Reflect.get(value, name), field, `${path}.${name}`)]);
  return Object.fromEntries(fields);
}

/** A stored number. One that cannot be read is forgotten, so that it is reported only once. */
export function storedNumber(key: string, byDefault = 0): number {
  const value = Game.prefs.getNumber(key, byDefault);
  if (!Number.isNaN(value)) return value;
  Game.prefs.remove(key);
  return byDefault;
}
