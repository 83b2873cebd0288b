import type { GameMetadata } from '../../../../engine/game/gameMetadata';

export const typeName = 'ZS2CouplesBoxes';

export const metadata: GameMetadata = {
  sceneName: 'game_zs2_couplesBoxes',
  icon: {
    spine: {
      imgPath: ['static/img/zs2/minigame_icons/matching/zs2_icon_matching.png'],
      jsonPath: 'static/img/zs2/minigame_icons/matching/zs2_icon_matching.json',
      atlasPath: 'static/img/zs2/minigame_icons/matching/zs2_icon_matching.atlas',
    },
    nameSound: 'static/audio/zs2/games/couples/<lang>/couples.mp3',
    animSound: 'static/audio/zs2/games/couples/couples_icon.mp3',
  },
  baseUrl: '',
  bannerColor: 0xb2df59,
  bannerSceneScale: false,
  bannerSceneOffsetY: 0.4,
};
