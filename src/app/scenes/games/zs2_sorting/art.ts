import type { Art } from '../../../../../tools/assets/art.ts';
import { horn } from '../../../../../tools/assets/sounds.ts';
import { spoken, writtenTexts } from '../../../../../tools/assets/words.ts';
import { sortingIcon } from './icon.ts';

const texts = writtenTexts(`
  minigame_zs2_sorting | Sorting | Сортируем | 分一分 | Sortieren | छाँटो | Asingkan | 分一分 | Сортуємо | なかまわけ | A clasificar | On trie | Vamos separar | Ayıralım | Smistiamo | 끼리끼리 | Kelompokkan
`);

export default {
  skeletons: { 'img/zs2/minigame_icons/sorting/zs2_icon_sorting': sortingIcon },
  effects: { 'audio/zs2/games/sorting/icon_sound': horn() },
  texts,
  words: { 'audio/zs2/games/sorting/<lang>/sorting': spoken(texts.minigame_zs2_sorting!) },
} satisfies Art;
