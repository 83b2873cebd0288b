/*
 * Describes the game by its icon, name, sounds and packs, apart from the scene class, which takes
 * both constants from here.
 */
import { persVoices } from '#components/pers/voicePacks';
import { describeGame } from '#engine/game/gameMetadata';

export const typeName = 'Sorting';

export const metadata = describeGame('zs2_sorting', {
  icon: 'zs2/minigame_icons/sorting/zs2_icon_sorting',
  name: 'zs2/games/sorting/<lang>/sorting',
  sound: 'zs2/games/sorting/icon_sound',
  packs: ['img/zs2/games/sorting/sorting', ...persVoices],
  bannerColor: 0x96734e,
  bannerSceneScale: false,
  bannerSceneOffsetY: 0.9,
});
