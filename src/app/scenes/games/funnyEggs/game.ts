/*
 * Holds the game's type name and its menu data, which the scene class in `entry.ts` exposes as
 * static members.
 */
import { describeGame } from '#engine/game/gameMetadata';

export const typeName = 'FunnyEggs';

export const metadata = describeGame('funnyEggs', {
  icon: 'minigame_icons/FUNNY_EGGS/icon_funny_eggs',
  name: 'crumbix/games/funny_eggs/<lang>/funny_eggs',
  sound: 'crumbix/games/funny_eggs/icon_funny_eggs',
  packs: ['img/crumbix/games/funny_eggs/funny_eggs'],
  bannerColor: 0x8ab739,
  bannerSceneScale: false,
  bannerSceneOffsetY: 0.9,
});
