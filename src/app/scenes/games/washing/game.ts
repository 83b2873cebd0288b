/*
 * Describes the washing game to the engine: its type name, icon, name and sound paths, asset
 * packs, including the spoken colours, and banner.
 */
import { crumbixPersVoices } from '#components/pers/voicePacks';
import { describeGame } from '#engine/game/gameMetadata';

export const typeName = 'Washing';

export const metadata = describeGame('washing', {
  icon: 'minigame_icons/WASHING/icon_washing',
  name: 'crumbix/games/washing/<lang>/washing',
  sound: 'crumbix/games/washing/washing_icon',
  packs: ['img/crumbix/games/washing/washing', 'audio/shared/colors/<lang>/colors', ...crumbixPersVoices],
  bannerColor: 0xd2abe2,
  bannerSceneScale: false,
  bannerSceneOffsetY: 0.7,
});
