/*
 * Holds the game's type name and its metadata, apart from the game class, which copies both into
 * static fields.
 */
import { describeGame } from '#engine/game/gameMetadata';

export const typeName = 'Pizza';

export const metadata = describeGame('zs2_pizza', {
  icon: 'zs2/minigame_icons/pizza/zs2_icon_pizza',
  name: 'zs2/games/pizza/<lang>/pizza',
  sound: 'zs2/games/pizza/pizza_icon',
  packs: ['img/zs2/games/pizza/pizza'],
  bannerColor: 0xaac3f5,
  bannerSceneScale: false,
  bannerSceneOffsetY: 0.7,
});
