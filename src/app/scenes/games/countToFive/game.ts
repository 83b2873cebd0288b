/*
 * Gives the game its type name and its metadata (icon, spoken name, packs and banner), both of
 * which the entry class takes over as static fields.
 */
import { crumbixPersVoices } from '#components/pers/voicePacks';
import { describeGame } from '#engine/game/gameMetadata';

export const typeName = 'CountToFive';

export const metadata = describeGame('countToFive', {
  icon: 'minigame_icons/COUNT_TO_FIVE/icon_countToFive',
  name: 'crumbix/games/count_to_five/<lang>/count_to_five',
  sound: 'crumbix/games/count_to_five/counttofive_icon',
  packs: ['img/crumbix/games/count_to_five/count_to_five', 'img/crumbix/mascot/mascot', ...crumbixPersVoices],
  bannerColor: 0x5a0db5,
  bannerSceneScale: true,
});
