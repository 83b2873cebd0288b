/*
 * Holds the game's name and its description for the engine; the scene class exposes both as static
 * members.
 */
import { describeGame } from '#engine/game/gameMetadata';

export const typeName = 'Pizza';

export const metadata = describeGame('pizza', {
  icon: 'minigame_icons/PIZZA/icon_pizza',
  name: 'crumbix/games/pizza/<lang>/pizza',
  sound: 'crumbix/games/pizza/pizza_icon',
  packs: ['img/crumbix/games/pizza/pizza'],
  bannerColor: 0xb3f658,
  bannerSceneScale: true,
  bannerSceneOffsetY: 0,
});
