/*
 * Names the game and lists the paths of its icon, spoken name, sound and pack, for the scene class
 * to expose.
 */
import { describeGame } from '#engine/game/gameMetadata';

export const typeName = 'NumberCake';

export const metadata = describeGame('zs3_writenumbers', {
  icon: 'zs3/minigame_icons/writeNumbers/zs3_icon_writeNumbers',
  name: 'zs3/games/writeNumbers/<lang>/number_cake',
  sound: 'zs3/games/writeNumbers/nc_icon',
  packs: ['img/zs3/games/writeNumbers/cake'],
  bannerColor: 0xb1dc00,
  bannerSceneScale: true,
  bannerSceneOffsetY: 0.4,
});
