import type { Art } from '../../../../../tools/assets/art.ts';
import type { Voice } from '../../../../../tools/assets/synth.ts';
import { spoken, writtenTexts } from '../../../../../tools/assets/words.ts';
import { countingIcon } from './icon.ts';

const texts = writtenTexts(`
  minigame_zs2_counting | Counting | Считаем | 数一数 | Zählen | गिनती | Mengira | 數一數 | Рахуємо | かぞえよう | A contar | On compte | Vamos contar | Sayalım | Contiamo | 숫자 세기 | Berhitung
`);

/** A note for each number, when it hops. */
const iconSound: Voice[] = [523, 659, 784].map((note, i) => ({ glide: [note], length: 0.5, at: i * 0.8, fall: 5 }));

export default {
  skeletons: { 'img/zs2/minigame_icons/counting/zs2_icon_counting': countingIcon },
  effects: { 'audio/zs2/games/counting/icon': iconSound },
  texts,
  words: { 'audio/zs2/games/counting/<lang>/counting': spoken(texts.minigame_zs2_counting!) },
} satisfies Art;
