import type { GameMetadata } from '../../../../engine/game/gameMetadata';

export const typeName = 'ZS2Sizes';

export const metadata: GameMetadata = {
  sceneName: 'game_zs2_sizes',
  icon: {
    spine: {
      imgPath: ['static/img/zs2/minigame_icons/sizes/zs2_icon_sizes.png'],
      jsonPath: 'static/img/zs2/minigame_icons/sizes/zs2_icon_sizes.json',
      atlasPath: 'static/img/zs2/minigame_icons/sizes/zs2_icon_sizes.atlas',
    },
    nameSound: 'static/audio/zs2/games/sizes/<lang>/sizes.mp3',
    animSound: 'static/audio/zs2/games/sizes/icon_sound.mp3',
  },
  baseUrl: '',
  bannerColor: 0xa69176,
  bannerSceneScale: false,
  bannerSceneOffsetY: 0.4,
};
