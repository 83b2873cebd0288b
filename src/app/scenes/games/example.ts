import type { SceneClass } from '#engine/scene';
import { byId, type Described } from './byId.ts';

/** The example for new games. The tests play it, but the published app does not contain it. */
export const example = byId(
  import.meta.glob<Described>('./threeBalloons/game.ts', { eager: true }),
  import.meta.glob<SceneClass>('./threeBalloons/entry.ts', { import: 'default' }),
);
