/*
 * Describes the game to the app. entry.ts takes both exports as static members, and the paths
 * match keys in art.ts.
 */
import { crumbixPersVoices } from '#components/pers/voicePacks';
import { describeGame } from '#engine/game/gameMetadata';

export const typeName = 'Helicopter';

export const metadata = describeGame('helicopter', {
  icon: 'minigame_icons/HELICOPTER/icon_helicopter',
  name: 'crumbix/games/helicopters/<lang>/helicopters',
  sound: 'crumbix/games/helicopters/helicopter_icon',
  packs: ['img/crumbix/games/helicopters/helicopters', ...crumbixPersVoices],
  bannerColor: 0xa0bacd,
  bannerSceneScale: true,
});
