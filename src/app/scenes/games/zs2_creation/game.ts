/*
 * Holds the type name and the descriptive data of the game, which the game class takes over as its
 * static fields.
 */
import { persVoices } from '#components/pers/voicePacks';
import { describeGame } from '#engine/game/gameMetadata';

export const typeName = 'Creation';

export const metadata = describeGame('zs2_creation', {
  icon: 'zs2/minigame_icons/creation/zs2_icon_creation',
  name: 'zs2/games/creation/<lang>/creation',
  sound: 'zs2/games/creation/icon_sound',
  packs: ['img/zs2/games/creation/creation', ...persVoices],
  bannerColor: 0x664c4c,
  bannerSceneScale: false,
  bannerSceneOffsetY: 0.9,
});
