/*
 * Names the game and describes its icon, title, sound, picture pack and banner; the scene class
 * exposes both constants as static members.
 */
import { describeGame } from '#engine/game/gameMetadata';

export const typeName = 'FunKitchen';

export const metadata = describeGame('zs3_funKitchen', {
  icon: 'zs3/minigame_icons/funKitchen/zs3_icon_funKitchen',
  name: 'zs3/games/funKitchen/<lang>/fun_kitchen',
  sound: 'zs3/games/funKitchen/fun_kitchen_icon',
  packs: ['img/zs3/games/funKitchen/funKitchen'],
  bannerColor: 0xf3d771,
  bannerSceneScale: false,
  bannerSceneOffsetY: 0.9,
});
