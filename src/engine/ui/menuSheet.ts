import { Game } from '../game/index.ts';
import type { Loader } from '../network/loader.ts';

const KEY = 'zs2map_spritesheet';
const FILE = 'static/img/zs2/ui/zs2_ui_menu';

/** Queues the pictures of the buttons and panels that the map and all games use, unless they are already loaded. */
export function queueMenuSheet(loader: Loader): void {
  if (!Game.cache.own.hasSpriteSheet(KEY)) loader.addSpriteSheet(KEY, `${FILE}.json`, `${FILE}.png`);
}
