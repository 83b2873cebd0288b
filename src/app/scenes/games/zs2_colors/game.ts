/*
 * Describes the game by its type name and metadata. Its packs are one of pictures, one of shared
 * audio per language, and all of `persVoices`.
 */
import { persVoices } from '#components/pers/voicePacks';
import { describeGame } from '#engine/game/gameMetadata';

export const typeName = 'Colors';

export const metadata = describeGame('zs2_colors', {
  icon: 'zs2/minigame_icons/colors/zs2_icon_colors',
  name: 'zs2/games/colors/<lang>/colors',
  sound: 'zs2/games/colors/colors_icon',
  packs: ['img/zs2/games/colors/colors', 'audio/shared/colors/<lang>/colors', ...persVoices],
  bannerColor: 0xffa91d,
  bannerSceneScale: false,
  bannerSceneOffsetY: 0.7,
});
