/*
 * Describes the game to the engine. The icon, name and sound are keys from `art.ts` without their
 * leading `img/` or `audio/`, while the pack keeps its `img/`.
 */
import { crumbixPersVoices } from '#components/pers/voicePacks';
import { describeGame } from '#engine/game/gameMetadata';

export const typeName = 'PhotorobotChristmas';

export const metadata = describeGame('photorobotChristmas', {
  icon: 'minigame_icons/PHOTOROBOT_CHRISTMAS/icon_photorobot_christmas',
  name: 'crumbix/games/photorobot_christmas/<lang>/photorobot_christmas',
  sound: 'crumbix/games/photorobot_christmas/photorobot_christmas_icon',
  packs: ['img/crumbix/games/photorobot/christmas/christmas', ...crumbixPersVoices],
  bannerColor: 0x0057ff,
  bannerSceneScale: false,
  bannerSceneOffsetY: 0.1,
});
