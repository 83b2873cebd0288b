import type { GameModule, ShippedGames } from '#engine/game/gamesRegistry';
import type { SceneClass } from '#engine/scene';
import { byId, type Described } from './byId.ts';

/** The games whose folders begin with `zs2_`. Their `game.ts` files are loaded with the app, and their scenes when a child opens them. */
const first = byId(
  import.meta.glob<Described>('./zs2_*/game.ts', { eager: true }),
  import.meta.glob<SceneClass>('./zs2_*/entry.ts', { import: 'default' }),
);

/** The games that the app contains: every folder here with a `game.ts` and a scene. */
export const shippedGames: ShippedGames = {
  get: async (id) => (id.startsWith('zs2_') ? first.get(id) : other(id)),
  lend: async () => (await import('virtual:lent')).default,
};

async function other(id: string): Promise<GameModule | undefined> {
  if (import.meta.env.DEV) return (await import('./oneByOne.ts')).oneByOne(id);
  const game = (await import('./others.ts')).others.get(id);
  return game ?? (import.meta.env.MODE === 'test' ? (await import('./example.ts')).example.get(id) : undefined);
}
