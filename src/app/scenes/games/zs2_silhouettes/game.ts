/*
 * Registers the shadow game with the app: its type name, and metadata that lists the characters'
 * voice packs next to the game's own pack.
 */
import { persVoices } from '#components/pers/voicePacks';
import { describeGame } from '#engine/game/gameMetadata';

export const typeName = 'ZS2Silhouettes';

export const metadata = describeGame('zs2_silhouettes', {
  icon: 'zs2/minigame_icons/silhouettes/zs2_icon_silhouettes',
  name: 'zs2/games/silhouettes/<lang>/silhouettes',
  sound: 'zs2/games/silhouettes/icon_sound',
  packs: ['img/zs2/games/silhouettes/silhouettes', ...persVoices],
  bannerColor: 0x2d7079,
  bannerSceneScale: false,
  bannerSceneOffsetY: 0.4,
});
