import type { Art } from '#workshop/art';
import { map } from './pictures/map.ts';
import { menu } from './pictures/menu.ts';
import { sights } from './pictures/sights.ts';
import { splash } from './pictures/splash.ts';
import { appSounds } from './sounds.ts';
import { appTexts } from './texts.ts';

export default {
  sheets: {
    'img/zs2/ui/zs2_ui_menu': menu,
    'img/zs2/map/zestrel_map': map,
    'img/zs2/map_sights': sights,
  },
  pictures: { 'img/zs2_splashscreen': splash },
  ...appSounds,
  texts: appTexts,
  packs: {
    'audio/zs2/map/<lang>': ['audio/ui/1_tap.mp3', 'img/zs2/ui/zs2_ui_menu.json', 'img/zs2/ui/zs2_ui_menu.png'],
    start: ['config/remotes_*', 'fonts/quib_round_bold.woff2', 'img/zs2/map/*', 'img/zs2/minigame_icons/*'],
    'img/map_icons': ['img/zs3/minigame_icons/*', 'img/minigame_icons/*'],
  },
} satisfies Art;
