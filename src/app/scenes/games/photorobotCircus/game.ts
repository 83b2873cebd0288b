/*
 * Describes the circus game to the engine, with the icon, spoken name and pack under the paths
 * that `art.ts` uses, and a sound from the `photorobot` folder.
 */
import { crumbixPersVoices } from '#components/pers/voicePacks';
import { describeGame } from '#engine/game/gameMetadata';

export const typeName = 'PhotorobotCircus';

export const metadata = describeGame('photorobotCircus', {
  icon: 'minigame_icons/PHOTOROBOT_CIRCUS/icon_photorobot_circus',
  name: 'crumbix/games/photorobot_circus/<lang>/photorobot_circus',
  sound: 'crumbix/games/photorobot/photorobot_icon',
  packs: ['img/crumbix/games/photorobot/circus/circus', ...crumbixPersVoices],
  bannerColor: 0xffa12e,
  bannerSceneScale: false,
  bannerSceneOffsetY: 0.1,
});
