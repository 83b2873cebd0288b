/** Reads the settings in `assets/config/`, and finds mistakes with which the app would not start or would lack a game. */
import { existsSync } from 'node:fs';
import { withVersion } from '../src/app/app/gameList.ts';
import { readJson } from './assets/textFile.ts';
import { GAMES } from './sharedFolders.mjs';

export const SETTINGS = 'assets/config/remotes_default.json';
/** Settings for `?games=all`, which replace those with the same name. */
const ALL_GAMES = 'assets/config/remotes_all_games.json';
/** The published app does not contain the example for new games. */
const EXAMPLE = 'threeBalloons';

interface Unit {
  Name?: string;
  Type?: string;
  Version?: number;
  children?: Unit[];
}

export interface Settings {
  app_core_version?: number | string;
  app_base_url?: string;
  app_gp_MapConfig?: { Units?: Unit[] };
}

export const readSettings = (file = SETTINGS): Settings => readJson(file) as Settings;

/** Returns the version of the app with these settings. They contain the number of the next version, for which the app looks. */
export const versionOf = ({ app_core_version: next }: Settings): string => String(Math.max(1, Number(next ?? 1) - 1));

/** Returns the version of each listed game for which the app looks. Version 1 is the app's own copy, which is never replaced. */
export function gamesIn(settings: Settings): Record<string, number> {
  const games = (units: Unit[] = []): Unit[] => units.flatMap((unit) => (unit.Type === 'catalog' ? games(unit.children) : [unit]));
  const { app_gp_MapConfig } = withVersion(settings, Number(settings.app_core_version));
  return Object.fromEntries(
    games(app_gp_MapConfig?.Units).map(({ Name, Version }) => [Name, typeof Version === 'number' ? Math.floor(Version) : 1]),
  );
}

/** Returns an error message if the settings or their list of games cannot be read, for example because a comma is missing. */
export function faultOfSettings(files = [SETTINGS, ALL_GAMES]): string | undefined {
  for (const file of files) {
    try {
      gamesIn(readSettings(file));
    } catch (error) {
      return `${file}: ${(error as Error).message}`;
    }
  }
  return undefined;
}

/** Returns a message for each listed game that the app does not contain. The map waits for the server to send such a game. */
export const unknownGames = (files = [SETTINGS, ALL_GAMES]): string[] =>
  files.flatMap((file) =>
    Object.keys(gamesIn(readSettings(file)))
      .filter((id) => id === EXAMPLE || !existsSync(`${GAMES}${id}/entry.ts`))
      .map((id) => `${file} lists "${id}", but the app does not contain this game. Remove it from the list, unless your server has it.`),
  );
