/*
 * Describes the kitchen game to the engine by its icon, title recording and packs, the first of
 * which is defined in `art.ts`.
 */
import { persVoices } from '#components/pers/voicePacks';
import { describeGame } from '#engine/game/gameMetadata';

export const typeName = 'CouplesKitchen';

export const metadata = describeGame('couplesKitchen', {
  icon: 'minigame_icons/COUPLES/KITCHEN/icon_couples_kitchen',
  name: 'crumbix/games/couples/<lang>/couples_kitchen',
  packs: ['img/crumbix/games/couples/kitchen/kitchen', ...persVoices],
  bannerColor: 0xfff6c3,
  bannerSceneScale: false,
  bannerSceneOffsetY: 0.2,
});
