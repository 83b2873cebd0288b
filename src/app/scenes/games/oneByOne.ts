import type { GameModule } from '#engine/game/gamesRegistry';
import type { SceneClass } from '#engine/scene';
import { byId, type Described } from './byId.ts';

const games = import.meta.glob<Described>('./*/game.ts');
const scenes = import.meta.glob<SceneClass>('./*/entry.ts', { import: 'default' });

/** During development each game comes by itself, so that a slip in one leaves the others on the map. */
export async function oneByOne(id: string): Promise<GameModule | undefined> {
  const path = `./${id}/game.ts`;
  const game = await games[path]?.();
  return game && byId({ [path]: game }, scenes).get(id);
}
