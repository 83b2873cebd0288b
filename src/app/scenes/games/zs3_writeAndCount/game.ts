/*
 * Holds the game's type name and its metadata for menus and loading, apart from the game class,
 * which takes both over as static members.
 */
import { zs3PersVoices } from '#components/pers/voicePacks';
import { describeGame } from '#engine/game/gameMetadata';

export const typeName = 'WriteAndCount';

export const metadata = describeGame('zs3_writeAndCount', {
  icon: 'zs3/minigame_icons/writeAndCount/zs3_icon_writeAndCount',
  name: 'zs3/games/zs3_writeAndCount/<lang>/magic_garden',
  sound: 'zs3/games/zs3_writeAndCount/write_and_count_icon',
  packs: ['img/zs3/games/writeAndCount/garden', ...zs3PersVoices],
  bannerColor: 0x57c200,
  bannerSceneScale: false,
  bannerSceneOffsetY: 0.8,
});
