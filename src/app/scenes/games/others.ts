import type { SceneClass } from '#engine/scene';
import { byId, type Described } from './byId.ts';

/** The games of the other editions. This module is loaded only when a list names one of them. */
export const others = byId(
  import.meta.glob<Described>(['./*/game.ts', '!./zs2_*/*'], { eager: true }),
  import.meta.glob<SceneClass>(['./*/entry.ts', '!./zs2_*/*'], { import: 'default' }),
);
