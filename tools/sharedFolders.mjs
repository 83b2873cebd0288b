/** Finds the folders under scenes/games/ that several games share: the `…Base` of a family, and the one for tracing. The kit belongs to all games. */
import { existsSync, readdirSync, readFileSync } from 'node:fs';

export const GAMES = 'src/app/scenes/games/';

export const isShared = (/** @type {string} */ folder) => /^(\w+Base|tracing)$/.test(folder) && existsSync(GAMES + folder);

/** Returns the shared folders whose code a game uses, directly or through one another. */
export function sharedFoldersOf(/** @type {string} */ game) {
  const found = new Set([game]);
  for (const folder of found)
    for (const file of readdirSync(GAMES + folder, { encoding: 'utf8', recursive: true }))
      if (file.endsWith('.ts'))
        for (const [, name = ''] of readFileSync(`${GAMES}${folder}/${file}`, 'utf8').matchAll(/ from '(?:\.\.\/)+(\w+)\//g))
          if (isShared(name)) found.add(name);
  found.delete(game);
  return [...found];
}

/** Returns the games that use a shared folder. */
export const gamesWith = (/** @type {string} */ shared) =>
  readdirSync(GAMES).filter((game) => existsSync(`${GAMES}${game}/entry.ts`) && sharedFoldersOf(game).includes(shared));
