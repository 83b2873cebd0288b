/*
 * Gathers all pictures, sounds, texts and spoken words of the pizza game into one object whose
 * keys are asset paths. The drawings come from the neighbouring files, and most sounds come from
 * the shared fractions code. The default export joins them under the two folder prefixes, so a key
 * here has to agree with the paths that config.ts and game.ts use.
 */
import type { Art } from '#workshop/art';
import { bakingEmitters } from '#workshop/scenery/baking';
import { chime, later } from '#workshop/sound/effects';
import { cutting } from '#workshop/sound/kitchenSounds';
import { inFolder, spoken, writtenTexts } from '#workshop/speech/words';
import { fractionsLoops, fractionsSounds, soundsIn } from '../fractionsBase/pictures.ts';
import { fractionsIcon } from './icon.ts';
import { cloth, cooking, serving } from './pictures.ts';

/**
 * The cells of a row follow the order of the language codes in the first row. `words` below reads
 * this row by its key with `!`, so a renamed key has to change in both places.
 */
const texts = writtenTexts(`
  | en-us | ru-ru | zh-cn | de | hi | ms | zh-TW | uk | ja | es-MX | fr | pt-BR | tr | it | ko | id
  minigame_zs3_fractions | Fractions | Дроби | 分数 | Brüche | भिन्न | Pecahan | 分數 | Дроби | ぶんすう | Fracciones | Les fractions | Frações | Kesirler | Frazioni | 분수 | Pecahan
`);

const images = 'img/zs3/games/fractions/';
const audio = 'audio/zs3/games/fractions/';

/**
 * The pack's key, `img/zs3/games/fractions/fractions`, is the first one that game.ts lists in
 * `packs`, so both must change together.
 */
export default {
  skeletons: { 'img/zs3/minigame_icons/fractions/zs3_icon_pizza': fractionsIcon },
  sheets: { [`${images}Fractions_Atlas`]: cooking, [`${images}fractions_serving`]: serving },
  pictures: { [`${images}back_tile`]: cloth },
  json: { [`${images}pizza2_particles`]: { smoke: bakingEmitters.smoke, trail: bakingEmitters.trail } },
  effects: inFolder(audio, { ...fractionsSounds, pizza2_icon: [...cutting(0.3), ...later(0.45, chime('E5 G5 C6'))] }),
  loops: inFolder(audio, fractionsLoops),
  packs: { [`${images}fractions`]: [`${images}*`, ...soundsIn(audio)] },
  texts,
  words: { [`${audio}<lang>/pizza2`]: spoken(texts.minigame_zs3_fractions!) },
} satisfies Art;
