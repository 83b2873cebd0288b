import type { Art } from '../../../../../tools/assets/art.ts';
import { later, whistle } from '../../../../../tools/assets/sounds.ts';
import { spoken, writtenTexts } from '../../../../../tools/assets/words.ts';
import { comparingIcon } from './icon.ts';

const texts = writtenTexts(`
  minigame_zs2_comparing | The scales | Весы | 天平 | Die Waage | तराज़ू | Penimbang | 天平 | Терези | てんびん | La balanza | La balance | A balança | Terazi | La bilancia | 저울 | Timbangan
`);

export default {
  skeletons: { 'img/zs2/minigame_icons/comparing/zs2_icon_comparing': comparingIcon },
  effects: { 'audio/zs2/games/comparing/compare_icon': [...whistle(400, 800), ...later(0.5, whistle(800, 400))] },
  texts,
  words: { 'audio/zs2/games/comparing/<lang>/comparing': spoken(texts.minigame_zs2_comparing!, { uk: 'терезˈи' }) },
} satisfies Art;
