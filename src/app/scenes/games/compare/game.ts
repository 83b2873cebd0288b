/*
 * Describes the game to the rest of the program. The class in entry.ts takes both exports as its
 * static members of the same names.
 */
import { crumbixPersVoices } from '#components/pers/voicePacks';
import { describeGame } from '#engine/game/gameMetadata';

export const typeName = 'Compare';

export const metadata = describeGame('compare', {
  icon: 'minigame_icons/COMPARE/icon_compare',
  name: 'crumbix/games/compare/<lang>/compare',
  sound: 'crumbix/games/compare/compare_icon',
  packs: ['img/crumbix/games/compare/compare', ...crumbixPersVoices],
  bannerColor: 0x1a4b64,
  bannerSceneScale: true,
  bannerSceneOffsetY: 0.7,
});
