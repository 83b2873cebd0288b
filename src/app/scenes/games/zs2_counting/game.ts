import type { GameMetadata } from '../../../../engine/game/gameMetadata';

export const typeName = 'ZS2Counting';

export const metadata: GameMetadata = {
  sceneName: 'game_zs2_counting',
  icon: {
    spine: {
      imgPath: ['static/img/zs2/minigame_icons/counting/zs2_icon_counting.png'],
      jsonPath: 'static/img/zs2/minigame_icons/counting/zs2_icon_counting.json',
      atlasPath: 'static/img/zs2/minigame_icons/counting/zs2_icon_counting.atlas',
    },
    nameSound: 'static/audio/zs2/games/counting/<lang>/counting.mp3',
    animSound: 'static/audio/zs2/games/counting/icon.mp3',
  },
  baseUrl: '',
  bannerColor: 0xff95ce,
  bannerSceneScale: false,
  bannerSceneOffsetY: 0.6,
};
