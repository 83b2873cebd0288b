/*
 * Defines the type name and the metadata (icon, name, sound, packs and banner), which `entry.ts`
 * uses as static fields of the scene class.
 */
import { describeGame } from '#engine/game/gameMetadata';

export const typeName = 'ZS3_meetTheNumbers';

export const metadata = describeGame('zs3_meetTheNumbers', {
  icon: 'zs3/minigame_icons/meetTheNumbers/zs3_icon_meetTheNumbers',
  name: 'zs3/games/meetTheNumbers/<lang>/lets_make_cookies',
  sound: 'zs3/games/meetTheNumbers/meet_the_numbers_icon',
  packs: ['img/zs3/games/meetTheNumbers/cookies'],
  bannerColor: 0xe8ddad,
  bannerSceneScale: true,
  bannerSceneOffsetY: 0,
});
