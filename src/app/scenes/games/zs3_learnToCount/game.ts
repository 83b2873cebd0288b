/*
 * Holds the name, icon, sound and packs that describe the game. It imports none of the scene's
 * classes, so this description can be read without them.
 */
import { zs3PersVoices } from '#components/pers/voicePacks';
import { describeGame } from '#engine/game/gameMetadata';

export const typeName = 'LearnToCount';

export const metadata = describeGame('zs3_learnToCount', {
  icon: 'zs3/minigame_icons/learnToCount/zs3_icon_learnToCount',
  name: 'zs3/games/zs3_learnToCount/<lang>/shop',
  sound: 'zs3/games/zs3_learnToCount/icon_sound',
  packs: ['img/zs3/games/zs3_learnToCount/shop', ...zs3PersVoices],
  bannerColor: 0xbdf558,
  bannerSceneScale: true,
  bannerSceneOffsetY: 1,
});
