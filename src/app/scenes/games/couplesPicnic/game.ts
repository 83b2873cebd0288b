/*
 * Holds the picnic game's name, icon, packs and banner settings apart from its scene code, so that
 * reading them does not import the scene.
 */
import { persVoices } from '#components/pers/voicePacks';
import { describeGame } from '#engine/game/gameMetadata';

export const typeName = 'CouplesPicnic';

export const metadata = describeGame('couplesPicnic', {
  icon: 'minigame_icons/COUPLES/PICNIC/icon_couples_picnic',
  name: 'crumbix/games/couples/<lang>/couples_picnic',
  packs: ['img/crumbix/games/couples/picnic/picnic', ...persVoices],
  bannerColor: 0x87c206,
  bannerSceneScale: false,
  bannerSceneOffsetY: 0.2,
});
