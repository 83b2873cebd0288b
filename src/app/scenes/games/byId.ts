import type { GameModule } from '#engine/game/gamesRegistry';

/** The exports of a game's `game.ts`. */
export type Described = Omit<GameModule, 'load'>;

/** Combines the `game.ts` of each folder with the scene from its `entry.ts`. If one of the two is missing, logs an error and leaves the game out. */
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
