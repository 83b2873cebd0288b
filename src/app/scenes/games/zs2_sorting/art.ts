/*
 * Gathers the pictures, sounds and texts of the sorting game under the paths from which the game
 * loads them. The keys of the tables become file names, and `config.ts` asks for the same names,
 * so a renamed key has to change in both places.
 */
import type { Art } from '#workshop/art';
import { engine, horn, later, slide, softer } from '#workshop/sound/effects';
import type { Voice } from '#workshop/sound/synth';
import { systemSounds } from '#workshop/sound/systemSounds';
import { motorIdles } from '#workshop/sound/traffic';
import { inFolder, spoken, writtenTexts } from '#workshop/speech/words';
import { sortingIcon } from './icon.ts';
import { truck } from './pictures/truck.ts';
import { tubePictures } from './pictures/tube.ts';
import { tiles, yard } from './pictures/yard.ts';

const texts = writtenTexts(`
  | en-us | ru-ru | zh-cn | de | hi | ms | zh-TW | uk | ja | es-MX | fr | pt-BR | tr | it | ko | id
  minigame_zs2_sorting | Sorting | Раскладываем | 分一分 | Sortieren | छाँटो | Asingkan | 分一分 | Сортуємо | なかまわけ | A clasificar | On trie | Vamos separar | Ayıralım | Raggruppiamo | 끼리끼리 | Kelompokkan
`);

const { system_slide, system_cling_single, system_correct_short, system_correct_long } = systemSounds;

/**
 * The prefixes matter: `car_*` and `system_*` go into the game's pack by pattern, while
 * `icon_sound` is listed by its full name in the map's pack.
 */
const sounds: Record<string, Voice[]> = {
  icon_sound: horn(),
  /** Sound of the brakes, and then of the horn. */
  car_stop: [...softer(0.4, slide(1.6)), ...later(0.4, softer(0.7, horn(1.2)))],
  system_slide,
  system_cling_single,
  system_correct_short,
  system_correct_long,
};

/**
 * The spoken name is made from the same row of texts as the written one, so both stay alike in
 * each language. `satisfies` checks the shape but keeps the exact type.
 */
export default {
  skeletons: {
    'img/zs2/minigame_icons/sorting/zs2_icon_sorting': sortingIcon,
    'img/zs2/games/sorting/gruzovik_control': truck,
  },
  sheets: { 'img/zs2/games/sorting/bg': yard },
  pictures: inFolder('img/zs2/games/sorting/', { ...tubePictures, ...tiles }),
  effects: inFolder('audio/zs2/games/sorting/', sounds),
  loops: inFolder('audio/zs2/games/sorting/', { car_move: engine(1.2, 1.3, 1.3), car_wait: motorIdles }),
  packs: {
    'audio/zs2/map/<lang>': ['audio/zs2/games/sorting/<lang>/sorting.mp3', 'audio/zs2/games/sorting/icon_sound.mp3'],
    'img/zs2/games/sorting/sorting': ['img/zs2/games/sorting/*', 'audio/zs2/games/sorting/car_*', 'audio/zs2/games/sorting/system_*'],
  },
  texts,
  words: { 'audio/zs2/games/sorting/<lang>/sorting': spoken(texts.minigame_zs2_sorting!) },
} satisfies Art;
