/*
 * Holds the type name and the description of the game, with its icon, recordings, voice packs and
 * banner, which the scene class takes over as static fields.
 */
import { crumbixPersVoices } from '#components/pers/voicePacks';
import { describeGame } from '#engine/game/gameMetadata';

export const typeName = 'FindAndTap';

export const metadata = describeGame('findAndTap', {
  icon: 'minigame_icons/FIND_AND_TAP/icon_find_and_tap',
  name: 'crumbix/games/find_and_tap/<lang>/find_and_tap',
  sound: 'crumbix/games/find_and_tap/find_and_tap_icon',
  packs: ['img/crumbix/games/find_and_tap/find_and_tap', ...crumbixPersVoices],
  bannerColor: 0xfbc18d,
  bannerSceneScale: false,
  bannerSceneOffsetY: 0,
});
