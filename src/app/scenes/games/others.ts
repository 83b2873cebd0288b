import type { GameMetadata } from '#engine/game/gameMetadata';
import type { SceneClass } from '#engine/scene';
import { byId } from './byId.ts';

/** The games of the other editions. Nothing of them comes before a list names one. */
export const others = byId(
  import.meta.glob<{ typeName: string; metadata: GameMetadata }>(['./*/game.ts', '!./zs2_*/*'], { eager: true }),
  import.meta.glob<SceneClass>(['./*/entry.ts', '!./zs2_*/*'], { import: 'default' }),
);
