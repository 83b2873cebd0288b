import type { Art } from '../../../../../tools/assets/art.ts';
import { boing, later } from '../../../../../tools/assets/sounds.ts';
import { spoken, writtenTexts } from '../../../../../tools/assets/words.ts';
import { sizesIcon } from './icon.ts';

const texts = writtenTexts(`
  minigame_zs2_sizes | Big and small | Большой и маленький | 大大小小 | Groß und klein | बड़ा और छोटा | Besar dan kecil | 大大小小 | Великий і малий | おおきい ちいさい | Grande y pequeño | Grand et petit | Grande e pequeno | Büyük ve küçük | Grande e piccolo | 크다 작다 | Besar dan kecil
`);

export default {
  skeletons: { 'img/zs2/minigame_icons/sizes/zs2_icon_sizes': sizesIcon },
  effects: { 'audio/zs2/games/sizes/icon_sound': [...boing(0.6), ...later(0.6, boing()), ...later(1.2, boing(1.7))] },
  texts,
  words: { 'audio/zs2/games/sizes/<lang>/sizes': spoken(texts.minigame_zs2_sizes!, { uk: 'велˈикий і малˈий' }) },
} satisfies Art;
