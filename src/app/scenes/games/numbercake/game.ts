import { describeGame } from '#engine/game/gameMetadata';

/** It shares its counters with the other cake. */
export const typeName = 'NumberCake';

export const metadata = describeGame('numbercake', {
  icon: 'minigame_icons/NUMBER_CAKE/icon_number_cake',
  name: 'crumbix/games/numbercake/<lang>/number_cake',
  sound: 'crumbix/games/numbercake/number_cake_icon',
  packs: ['img/crumbix/games/numbercake/cake'],
  bannerColor: 0xff78b2,
  bannerSceneScale: true,
});
