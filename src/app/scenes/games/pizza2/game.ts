/*
 * Holds the name and the description of the space pizza game; the scene class exposes both as
 * static members.
 */
import { describeGame } from '#engine/game/gameMetadata';

export const typeName = 'Pizza2';

export const metadata = describeGame('pizza2', {
  icon: 'minigame_icons/PIZZA2/icon_pizza2',
  name: 'crumbix/games/pizza2/<lang>/pizza2',
  sound: 'crumbix/games/pizza2/pizza2_icon',
  packs: ['img/crumbix/games/pizza2/pizza2', 'audio/shared/fractions/<lang>/fractions'],
  bannerColor: 0x77d1fe,
  bannerSceneScale: true,
});
