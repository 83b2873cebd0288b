/*
 * Holds the seashell game's name, icon, packs and banner settings apart from its scene code, so
 * that reading them does not import the scene.
 */
import { persVoices } from '#components/pers/voicePacks';
import { describeGame } from '#engine/game/gameMetadata';

export const typeName = 'CouplesSea';

export const metadata = describeGame('couplesSea', {
  icon: 'minigame_icons/COUPLES/SEA/icon_couples_sea',
  name: 'crumbix/games/couples/<lang>/couples_sea',
  packs: ['img/crumbix/games/couples/sea/sea', ...persVoices],
  bannerColor: 0xffc044,
  bannerSceneScale: false,
  bannerSceneOffsetY: 0.3,
});
