/*
 * Describes the game for the games map, without importing the scene itself; the paths of the icon,
 * the sound and the first pack must match the keys in `art.ts`.
 */
import { crumbixPersVoices } from '#components/pers/voicePacks';
import { describeGame } from '#engine/game/gameMetadata';

export const typeName = 'AquariumChristmas';

export const metadata = describeGame('aquariumChristmas', {
  icon: 'minigame_icons/AQUARIUM_CHRISTMAS/icon_aquarium_christmas',
  name: 'crumbix/games/aquarium_christmas/<lang>/aquarium_christmas',
  sound: 'crumbix/games/aquarium_christmas/aquarium_christmas_icon',
  packs: ['img/crumbix/games/aquarium_christmas/aquarium', ...crumbixPersVoices],
  bannerColor: 0x6cf2fe,
  bannerSceneScale: true,
});
