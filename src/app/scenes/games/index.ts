import type { GameMetadata } from '../../../engine/game/gameMetadata';
import type { GameModule } from '../../../engine/game/gamesRegistry';
import type { SceneClass } from '../../../engine/scene';

/** What `game.ts` of each folder says; it comes with the app. */
const games = import.meta.glob<{ typeName: string; metadata: GameMetadata }>('./*/game.ts', { eager: true });
/** The scenes, which come when a child opens them. */
const scenes = import.meta.glob<SceneClass>('./*/entry.ts', { import: 'default' });

/** The games that the app carries, by id: every folder here with a `game.ts` and a scene. */
export const shippedGames: ReadonlyMap<string, GameModule> = new Map(
  Object.entries(games).flatMap(([path, { typeName, metadata }]) => {
    const folder = path.slice(0, -'game.ts'.length);
    const load = scenes[`${folder}entry.ts`];
    return load ? [[folder.slice(2, -1), { typeName, metadata, load }]] : [];
  }),
);
