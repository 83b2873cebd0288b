/*
 * Describes the game by name, icon, sounds, packs and banner, apart from the scene class, which
 * takes both constants as statics, so reading them does not load the scene.
 */
import { zs3PersVoices } from '#components/pers/voicePacks';
import { describeGame } from '#engine/game/gameMetadata';

export const typeName = 'Zs3_comparison';

export const metadata = describeGame('zs3_comparison', {
  icon: 'zs3/minigame_icons/comparision/zs3_icon_comparision',
  name: 'zs3/games/zs3_comparison/<lang>/funny_elevator',
  sound: 'zs3/games/zs3_comparison/comparison_icon',
  packs: ['img/zs3/games/comparison/comparison', 'audio/zs3/games/zs3_comparison/<lang>/relations', ...zs3PersVoices],
  bannerColor: 0x69d918,
  bannerSceneScale: false,
  bannerSceneOffsetY: 0.6,
});
