import type { SceneClass } from '#engine/scene';
import { byId, type Described } from './byId.ts';

/** All games except the example and those whose folders begin with `zs2_`. This module is loaded only when one of its games is requested. */
export const others = byId(
  import.meta.glob<Described>(['./*/game.ts', '!./{zs2_*,threeBalloons}/*'], { eager: true }),
  import.meta.glob<SceneClass>(['./*/entry.ts', '!./{zs2_*,threeBalloons}/*'], { import: 'default' }),
);
