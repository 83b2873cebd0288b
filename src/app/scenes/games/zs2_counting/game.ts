/*
 * Gives the counting game its type name and its listing data: icon, spoken name, icon sound, packs
 * with the voices, and banner settings.
 */
import { persVoices } from '#components/pers/voicePacks';
import { describeGame } from '#engine/game/gameMetadata';

export const typeName = 'ZS2Counting';

export const metadata = describeGame('zs2_counting', {
  icon: 'zs2/minigame_icons/counting/zs2_icon_counting',
  name: 'zs2/games/counting/<lang>/counting',
  sound: 'zs2/games/counting/icon',
  packs: ['img/zs2/games/counting/counting', ...persVoices],
  bannerColor: 0xff95ce,
  bannerSceneScale: false,
  bannerSceneOffsetY: 0.6,
});
