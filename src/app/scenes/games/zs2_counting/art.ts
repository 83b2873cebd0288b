import type { Art } from '../../../../../tools/assets/art.ts';
import { chime } from '../../../../../tools/assets/sounds.ts';
import { spoken, writtenTexts } from '../../../../../tools/assets/words.ts';
import { countingIcon } from './icon.ts';

const texts = writtenTexts(`
  minigame_zs2_counting | Counting | Считаем | 数一数 | Zählen | गिनती | Mengira | 數一數 | Рахуємо | かぞえよう | A contar | On compte | Vamos contar | Sayalım | Contiamo | 숫자 세기 | Berhitung
`);

export default {
  skeletons: { 'img/zs2/minigame_icons/counting/zs2_icon_counting': countingIcon },
  effects: { 'audio/zs2/games/counting/icon': chime('C5 E5 G5', 0.8) },
  texts,
  words: { 'audio/zs2/games/counting/<lang>/counting': spoken(texts.minigame_zs2_counting!) },
} satisfies Art;
