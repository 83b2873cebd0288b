/*
 * Describes the hats game to the engine by its icon, title recording, sound and packs. The first
 * pack has to match the key in `art.ts`.
 */
import { persVoices } from '#components/pers/voicePacks';
import { describeGame } from '#engine/game/gameMetadata';

export const typeName = 'CouplesHats';

export const metadata = describeGame('couplesHats', {
  icon: 'minigame_icons/COUPLES/HATS/icon_couples_hats',
  name: 'crumbix/games/couples/<lang>/couples',
  sound: 'crumbix/games/couples/couples_icon',
  packs: ['img/crumbix/games/couples/hats/hats', ...persVoices],
  bannerColor: 0xfb97bd,
  bannerSceneScale: false,
  bannerSceneOffsetY: 0.2,
});
