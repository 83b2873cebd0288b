import type { GameMetadata } from '../../../../engine/game/gameMetadata';

export const typeName = 'Comparing';

export const metadata: GameMetadata = {
  sceneName: 'game_zs2_comparing',
  icon: {
    spine: {
      imgPath: ['static/img/zs2/minigame_icons/comparing/zs2_icon_comparing.png'],
      jsonPath: 'static/img/zs2/minigame_icons/comparing/zs2_icon_comparing.json',
      atlasPath: 'static/img/zs2/minigame_icons/comparing/zs2_icon_comparing.atlas',
    },
    nameSound: 'static/audio/zs2/games/comparing/<lang>/comparing.mp3',
    animSound: 'static/audio/zs2/games/comparing/compare_icon.mp3',
  },
  baseUrl: '',
  bannerColor: 0xffcbcb,
  bannerSceneScale: false,
  bannerSceneOffsetY: 0.7,
};
