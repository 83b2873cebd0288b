import { describeGame } from '#engine/game/gameMetadata';

/** The other cake game has the same type name. Therefore both share one stored number of plays, and are one game in the analytics. */
export const typeName = 'NumberCake';

export const metadata = describeGame('numbercake', {
  icon: 'minigame_icons/NUMBER_CAKE/icon_number_cake',
  name: 'crumbix/games/numbercake/<lang>/number_cake',
  sound: 'crumbix/games/numbercake/number_cake_icon',
  packs: ['img/crumbix/games/numbercake/cake'],
  bannerColor: 0xff78b2,
  bannerSceneScale: true,
});
