/*
 * Gives the game's type name and its description for the menu, with icon, spoken name, packs and
 * banner; the scene class exposes both as static members.
 */
import { zs3PersVoices } from '#components/pers/voicePacks';
import { describeGame } from '#engine/game/gameMetadata';

export const typeName = 'MoreAndLess';

export const metadata = describeGame('zs3_moreAndLess', {
  icon: 'zs3/minigame_icons/moreAndLess/zs3_icon_factory',
  name: 'zs3/games/zs3_moreAndLess/<lang>/factory',
  sound: 'zs3/games/zs3_moreAndLess/factory_icon',
  packs: ['img/zs3/games/zs3_moreAndLess/factory', 'audio/zs3/games/zs3_moreAndLess/<lang>/relations', ...zs3PersVoices],
  bannerColor: 0x08bfc9,
  bannerSceneScale: false,
  bannerSceneOffsetY: 1,
});
