/*
 * Describes the game by its icon, spoken name, sound, packs and banner. The class in entry.ts
 * takes its static fields from here.
 */
import { describeGame } from '#engine/game/gameMetadata';

export const typeName = 'Shapes';

export const metadata = describeGame('zs2_shapes', {
  icon: 'zs2/minigame_icons/shapes/zs2_icon_shapes',
  name: 'zs2/games/shapes/<lang>/shapes',
  sound: 'zs2/games/shapes/shapes_icon',
  packs: ['img/zs2/games/shapes/garden', 'audio/shared/shapes/<lang>/shapes'],
  bannerColor: 0xf1a22e,
  bannerSceneScale: false,
  bannerSceneOffsetY: 0.7,
});
