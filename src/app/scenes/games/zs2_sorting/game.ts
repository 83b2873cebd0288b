import type { GameMetadata } from '../../../../engine/game/gameMetadata';

export const typeName = 'Sorting';

export const metadata: GameMetadata = {
  sceneName: 'game_zs2_sorting',
  icon: {
    spine: {
      imgPath: ['static/img/zs2/minigame_icons/sorting/zs2_icon_sorting.png'],
      jsonPath: 'static/img/zs2/minigame_icons/sorting/zs2_icon_sorting.json',
      atlasPath: 'static/img/zs2/minigame_icons/sorting/zs2_icon_sorting.atlas',
    },
    nameSound: 'static/audio/zs2/games/sorting/<lang>/sorting.mp3',
    animSound: 'static/audio/zs2/games/sorting/icon_sound.mp3',
  },
  baseUrl: '',
  bannerColor: 0x96734e,
  bannerSceneScale: false,
  bannerSceneOffsetY: 0.9,
};
