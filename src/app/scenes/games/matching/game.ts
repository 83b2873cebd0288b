/*
 * Declares the type name of the matching game and its metadata, whose resource packs include the
 * character voices besides the game's own pictures.
 */
import { crumbixPersVoices } from '#components/pers/voicePacks';
import { describeGame } from '#engine/game/gameMetadata';

export const typeName = 'Matching';

export const metadata = describeGame('matching', {
  icon: 'minigame_icons/MATCHING/icon_matching',
  name: 'crumbix/games/matching/<lang>/matching',
  sound: 'crumbix/games/matching/matching_icon',
  packs: ['img/crumbix/games/matching/matching', ...crumbixPersVoices],
  bannerColor: 0xe1e7ff,
  bannerSceneScale: true,
});
