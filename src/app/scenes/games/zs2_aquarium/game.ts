import type { GameMetadata } from '../../../../engine/game/gameMetadata';

export const typeName = 'ZS2Aquarium';

export const metadata: GameMetadata = {
  sceneName: 'game_zs2_aquarium',
  icon: {
    spine: {
      imgPath: ['static/img/zs2/minigame_icons/aquarium/zs2_icon_aquarium.png'],
      jsonPath: 'static/img/zs2/minigame_icons/aquarium/zs2_icon_aquarium.json',
      atlasPath: 'static/img/zs2/minigame_icons/aquarium/zs2_icon_aquarium.atlas',
    },
    nameSound: 'static/audio/zs2/games/aquarium/<lang>/aquarium.mp3',
    animSound: 'static/audio/zs2/games/aquarium/zs2_aquarium_icon.mp3',
  },
  baseUrl: '',
  bannerColor: 0x45b5d0,
  bannerSceneScale: true,
};
