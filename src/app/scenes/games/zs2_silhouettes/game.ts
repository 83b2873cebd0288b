import type { GameMetadata } from '../../../../engine/game/gameMetadata';

export const typeName = 'ZS2Silhouettes';

export const metadata: GameMetadata = {
  sceneName: 'game_zs2_silhouettes',
  icon: {
    spine: {
      imgPath: ['static/img/zs2/minigame_icons/silhouettes/zs2_icon_silhouettes.png'],
      jsonPath: 'static/img/zs2/minigame_icons/silhouettes/zs2_icon_silhouettes.json',
      atlasPath: 'static/img/zs2/minigame_icons/silhouettes/zs2_icon_silhouettes.atlas',
    },
    nameSound: 'static/audio/zs2/games/silhouettes/<lang>/silhouettes.mp3',
    animSound: 'static/audio/zs2/games/silhouettes/icon_sound.mp3',
  },
  baseUrl: '',
  bannerColor: 0x2d7079,
  bannerSceneScale: false,
  bannerSceneOffsetY: 0.4,
};
