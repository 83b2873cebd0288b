/*
 * Describes the game for menus and loading: its type name, icon, spoken name, asset packs and
 * banner settings, which the scene class exposes as static fields.
 */
import { zs3PersVoices } from '#components/pers/voicePacks';
import { describeGame } from '#engine/game/gameMetadata';

export const typeName = 'FindAndCount';

export const metadata = describeGame('zs3_findAndCount', {
  icon: 'zs3/minigame_icons/findAndCount/zs3_icon_findAndCount',
  name: 'zs3/games/findAndCount/<lang>/find_and_count',
  sound: 'zs3/games/findAndCount/find_and_count_icon',
  packs: ['img/zs3/games/findAndCount/findAndCount', ...zs3PersVoices],
  bannerColor: 0x003687,
  bannerSceneScale: false,
  bannerSceneOffsetY: 0.9,
});
