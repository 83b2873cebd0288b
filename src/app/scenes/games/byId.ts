import type { GameModule } from '#engine/game/gamesRegistry';

/** What a `game.ts` exports. */
export type Described = Omit<GameModule, 'load'>;

/** Combines each folder's `game.ts` with its scene. Incomplete folders are reported and left out. */
export function byId(games: Record<string, Described>, scenes: Record<string, GameModule['load']>): Map<string, GameModule> {
  const complete = new Map<string, GameModule>();
  for (const [path, { typeName, metadata }] of Object.entries(games)) {
    const folder = path.slice(0, -'game.ts'.length);
    const load = scenes[`${folder}entry.ts`];
    const id = folder.slice(2, -1);
    if (typeName && metadata && load) complete.set(id, { typeName, metadata, load });
    else console.error(`The game "${id}" is left out: ${load ? 'its game.ts must export typeName and metadata' : 'it has no entry.ts'}.`);
  }
  return complete;
}
