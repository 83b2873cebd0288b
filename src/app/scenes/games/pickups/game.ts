/*
 * Holds the game's type name and metadata, which `entry.ts` copies into static fields of the scene
 * class and `game.ts` keeps free of scene code.
 */
import { crumbixPersVoices } from '#components/pers/voicePacks';
import { describeGame } from '#engine/game/gameMetadata';

export const typeName = 'Pickups';

export const metadata = describeGame('pickups', {
  icon: 'minigame_icons/PICKUPS/icon_pickups',
  name: 'crumbix/games/pickups/<lang>/pickups',
  sound: 'crumbix/games/pickups/pickups_icon',
  packs: ['img/crumbix/games/pickups/pickups', ...crumbixPersVoices],
  bannerColor: 0xa0bacd,
  bannerSceneScale: false,
  bannerSceneOffsetY: 0.9,
});
