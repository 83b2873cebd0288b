/*
 * Describes the game by its icon, spoken name, sound, packs and banner settings, with paths that
 * have to match the keys in art.ts.
 */
import { zs3PersVoices } from '#components/pers/voicePacks';
import { describeGame } from '#engine/game/gameMetadata';

export const typeName = 'FunShooting';

export const metadata = describeGame('zs3_funShooting', {
  icon: 'zs3/minigame_icons/funShooting/zs3_icon_funShooting',
  name: 'zs3/games/funShooting/<lang>/fun_shooting',
  sound: 'zs3/games/funShooting/fun_shooting_icon',
  packs: ['img/zs3/games/funShooting/funShooting', ...zs3PersVoices],
  bannerColor: 0xf2a13c,
  bannerSceneScale: false,
  bannerSceneOffsetY: 0.7,
});
