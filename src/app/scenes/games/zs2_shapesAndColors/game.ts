/*
 * Registers the game with the app through its type name and its metadata: the keys of its icon,
 * name and sound, the resource packs it needs, and its banner settings.
 */
import { describeGame } from '#engine/game/gameMetadata';

export const typeName = 'ShapesAndColors';

export const metadata = describeGame('zs2_shapesAndColors', {
  icon: 'zs2/minigame_icons/shapesAndColors/zs2_icon_shapesAndColors',
  name: 'zs2/games/shapesAndColors/<lang>/shapes_colors',
  sound: 'zs2/games/shapesAndColors/icon_sound',
  packs: ['img/zs2/games/shapesAndColors/cookies', 'audio/shared/colors/<lang>/colors', 'audio/shared/shapes/<lang>/shapes'],
  bannerColor: 0x7cd300,
  bannerSceneScale: true,
  bannerSceneOffsetY: 0,
});
