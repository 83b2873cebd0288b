/*
 * Holds the game's name and description apart from its class, so they can be read without
 * importing the game itself.
 */
import { crumbixPersVoices } from '#components/pers/voicePacks';
import { describeGame } from '#engine/game/gameMetadata';

export const typeName = 'Aquarium';

export const metadata = describeGame('aquarium', {
  icon: 'minigame_icons/AQUARIUM/icon_aquarium',
  name: 'crumbix/games/aquarium/<lang>/aquarium',
  sound: 'crumbix/games/aquarium/aquarium_icon',
  packs: ['img/crumbix/games/aquarium/aquarium', ...crumbixPersVoices],
  bannerColor: 0xb9c1f8,
  bannerSceneScale: true,
});
