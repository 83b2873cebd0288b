import type { GameMetadata } from '../../../../engine/game/gameMetadata';

export const typeName = 'ThreeBalloons';

export const metadata: GameMetadata = {
  sceneName: 'game_threeBalloons',
  baseUrl: '',
  bannerColor: 0x7fcdf6,
  bannerSceneScale: false,
};
