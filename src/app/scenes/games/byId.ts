import type { GameModule } from '#engine/game/gamesRegistry';

/** Puts each folder's `game.ts` and its scene together. */
export const byId = (games: Record<string, Omit<GameModule, 'load'>>, scenes: Record<string, GameModule['load']>) =>
  new Map<string, GameModule>(
    Object.entries(games).flatMap(([path, { typeName, metadata }]) => {
      const folder = path.slice(0, -'game.ts'.length);
      const load = scenes[`${folder}entry.ts`];
      return load ? [[folder.slice(2, -1), { typeName, metadata, load }]] : [];
    }),
  );
