import type { GameModule } from '#engine/game/gamesRegistry';
import type { SceneClass } from '#engine/scene';
import { byId, type Described } from './byId.ts';

const games = import.meta.glob<Described>('./*/game.ts');
const scenes = import.meta.glob<SceneClass>('./*/entry.ts', { import: 'default' });

/** Loads a single game. Used only during development, so that an error in one game does not remove the others from the map. */
export async function oneByOne(id: string): Promise<GameModule | undefined> {
  const path = `./${id}/game.ts`;
  const game = await games[path]?.().catch((error) => void console.error(`${id}: error:`, error));
  return game && byId({ [path]: game }, scenes).get(id);
}
