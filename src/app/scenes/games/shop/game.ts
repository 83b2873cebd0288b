/*
 * Describes the game for menus and loading; `Shop` exposes both constants as static members, and
 * `icon` must match the skeleton's key in `art.ts`.
 */
import { crumbixPersVoices } from '#components/pers/voicePacks';
import { describeGame } from '#engine/game/gameMetadata';

export const typeName = 'Shop';

export const metadata = describeGame('shop', {
  icon: 'minigame_icons/SHOP/icon_shop',
  name: 'crumbix/games/shop/<lang>/shop',
  sound: 'crumbix/games/shop/shop_icon',
  packs: ['img/crumbix/games/shop/shop', ...crumbixPersVoices],
  bannerColor: 0xffa12e,
  bannerSceneScale: false,
  bannerSceneOffsetY: 0.6,
});
