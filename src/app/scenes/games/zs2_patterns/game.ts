/*
 * Describes the game outside its scene: its icon, sounds, packs and banner. The paths omit the
 * `img/` and `audio/` folders, but `packs` uses full keys.
 */
import { persVoices } from '#components/pers/voicePacks';
import { describeGame } from '#engine/game/gameMetadata';

export const typeName = 'ZS2Patterns';

export const metadata = describeGame('zs2_patterns', {
  icon: 'zs2/minigame_icons/patterns/zs2_icon_patterns',
  name: 'zs2/games/patterns/<lang>/patterns',
  sound: 'zs2/games/patterns/patterns_icon',
  packs: ['img/zs2/games/patterns/patterns', ...persVoices],
  bannerColor: 0xfeaf44,
  bannerSceneScale: false,
  bannerSceneOffsetY: 0.5,
});
