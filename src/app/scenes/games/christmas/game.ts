/*
 * Names the game and describes it for the engine; the scene class takes over both values as its
 * static fields.
 */
import { crumbixPersVoices } from '#components/pers/voicePacks';
import { describeGame } from '#engine/game/gameMetadata';

export const typeName = 'Christmas';

export const metadata = describeGame('christmas', {
  icon: 'minigame_icons/CHRISTMAS/icon_christmas',
  name: 'crumbix/games/christmas/<lang>/christmas',
  sound: 'crumbix/games/christmas/christmas_icon',
  packs: ['img/crumbix/games/christmas/christmas', ...crumbixPersVoices],
  bannerColor: 0xffffff,
  bannerSceneScale: true,
});
