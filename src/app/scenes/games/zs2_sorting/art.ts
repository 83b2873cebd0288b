import type { Art } from '../../../../../tools/assets/art.ts';
import type { Voice } from '../../../../../tools/assets/synth.ts';
import { spoken, writtenTexts } from '../../../../../tools/assets/words.ts';
import { sortingIcon } from './icon.ts';

const texts = writtenTexts(`
  minigame_zs2_sorting | Sorting | Сортируем | 分一分 | Sortieren | छाँटो | Asingkan | 分一分 | Сортуємо | なかまわけ | A clasificar | On trie | Vamos separar | Ayıralım | Smistiamo | 끼리끼리 | Kelompokkan
`);

/** The truck hoots. */
const iconSound: Voice[] = [0, 0.28].flatMap((at) =>
  [392, 494].map((note) => ({ wave: 'soft', glide: [note], length: 0.2, at, attack: 0.02, fall: 0.6 })),
);

export default {
  skeletons: { 'img/zs2/minigame_icons/sorting/zs2_icon_sorting': sortingIcon },
  effects: { 'audio/zs2/games/sorting/icon_sound': iconSound },
  texts,
  words: { 'audio/zs2/games/sorting/<lang>/sorting': spoken(texts.minigame_zs2_sorting!) },
} satisfies Art;
