/*
 * Describes the game by its icon, name, sound, packs and banner settings; the scene class takes
 * both constants as its static `typeName` and `metadata`.
 */
import { zs3PersVoices } from '#components/pers/voicePacks';
import { describeGame } from '#engine/game/gameMetadata';

export const typeName = 'Spaceport';

export const metadata = describeGame('zs3_spaceport', {
  icon: 'zs3/minigame_icons/spaceport/zs3_icon_spaceport',
  name: 'zs3/games/zs3_spaceport/<lang>/spaceport',
  sound: 'zs3/games/zs3_spaceport/spaceport_icon',
  packs: ['img/zs3/games/spaceport/spaceport', ...zs3PersVoices],
  bannerColor: 0x948e86,
  bannerSceneScale: false,
  bannerSceneOffsetY: 1,
});
