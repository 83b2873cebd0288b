/*
 * Describes the comparing game to its users: icon, spoken name, banner, and the packs to load,
 * which join its own pictures with the characters' voices.
 */
import { persVoices } from '#components/pers/voicePacks';
import { describeGame } from '#engine/game/gameMetadata';

export const typeName = 'Comparing';

export const metadata = describeGame('zs2_comparing', {
  icon: 'zs2/minigame_icons/comparing/zs2_icon_comparing',
  name: 'zs2/games/comparing/<lang>/comparing',
  sound: 'zs2/games/comparing/compare_icon',
  packs: ['img/zs2/games/comparing/comparing', ...persVoices],
  bannerColor: 0xffcbcb,
  bannerSceneScale: false,
  bannerSceneOffsetY: 0.7,
});
