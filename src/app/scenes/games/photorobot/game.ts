/*
 * Describes the game by its type name and its metadata: icon, title, sound, banner, and the packs
 * of pictures and voices it uses.
 */
import { crumbixPersVoices } from '#components/pers/voicePacks';
import { describeGame } from '#engine/game/gameMetadata';

export const typeName = 'Photorobot';

export const metadata = describeGame('photorobot', {
  icon: 'minigame_icons/PHOTOROBOT/icon_photorobot',
  name: 'crumbix/games/photorobot/<lang>/photorobot',
  sound: 'crumbix/games/photorobot/photorobot_icon',
  packs: ['img/crumbix/games/photorobot/lab/lab', ...crumbixPersVoices],
  bannerColor: 0x5d9a97,
  bannerSceneScale: false,
});
