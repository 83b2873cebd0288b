/*
 * Describes the tractor game to the engine: its type name, icon, name and sound paths, asset packs
 * and banner. The entry class exposes both constants.
 */
import { crumbixPersVoices } from '#components/pers/voicePacks';
import { describeGame } from '#engine/game/gameMetadata';

export const typeName = 'Tractor';

export const metadata = describeGame('tractor', {
  icon: 'minigame_icons/TRACTOR/icon_tractor',
  name: 'crumbix/games/tractor/<lang>/tractor',
  sound: 'crumbix/games/tractor/tractor_icon',
  packs: ['img/crumbix/games/tractor/tractor', ...crumbixPersVoices],
  bannerColor: 0x0489c9,
  bannerSceneScale: false,
  bannerSceneOffsetY: 0.5,
});
