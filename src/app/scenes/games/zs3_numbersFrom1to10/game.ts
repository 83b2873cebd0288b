/*
 * Gives the game's type name and the metadata for its icon, name, sound, packs and banner, which
 * the scene class exposes as static fields.
 */
import { zs3PersVoices } from '#components/pers/voicePacks';
import { describeGame } from '#engine/game/gameMetadata';

export const typeName = 'NumbersFrom1to10';

export const metadata = describeGame('zs3_numbersFrom1to10', {
  icon: 'zs3/minigame_icons/numbersFrom1to10/zs3_icon_cafe',
  name: 'zs3/games/zs3_numbersFrom1to10/<lang>/cafe',
  sound: 'zs3/games/zs3_numbersFrom1to10/numbers_from_1_to_10',
  packs: ['img/zs3/games/numbersFrom1to10/cafe', ...zs3PersVoices],
  bannerColor: 0xffdc57,
  bannerSceneScale: false,
  bannerSceneOffsetY: 1,
});
