/*
 * Gives the box game its type name and listing data; the pack named here is the one that `art.ts`
 * fills with pictures and sounds.
 */
import { persVoices } from '#components/pers/voicePacks';
import { describeGame } from '#engine/game/gameMetadata';

export const typeName = 'ZS2CouplesBoxes';

export const metadata = describeGame('zs2_couplesBoxes', {
  icon: 'zs2/minigame_icons/matching/zs2_icon_matching',
  name: 'zs2/games/couples/<lang>/couples',
  sound: 'zs2/games/couples/couples_icon',
  packs: ['img/zs2/games/couples/boxes/boxes', ...persVoices],
  bannerColor: 0xb2df59,
  bannerSceneScale: false,
  bannerSceneOffsetY: 0.4,
});
