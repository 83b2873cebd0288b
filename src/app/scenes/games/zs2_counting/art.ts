/*
 * Gathers the drawn and synthesised assets of the counting game under the paths by which the game
 * loads them. Pictures come from the imported props, effects are built here from short voices, and
 * the written title also supplies the spoken one. The packs then group the resulting files.
 */
import type { Art } from '#workshop/art';
import { chime, knock, later, pop, slide, softer, thud } from '#workshop/sound/effects';
import type { Voice } from '#workshop/sound/synth';
import { inFolder, spoken, writtenTexts } from '#workshop/speech/words';
import { countingIcon } from './icon.ts';
import { door } from './pictures/door.ts';
import { kitchen } from './pictures/kitchen.ts';

const texts = writtenTexts(`
  | en-us | ru-ru | zh-cn | de | hi | ms | zh-TW | uk | ja | es-MX | fr | pt-BR | tr | it | ko | id
  minigame_zs2_counting | Counting | Считаем | 数一数 | Zählen | गिनती | Mengira | 數一數 | Рахуємо | かぞえよう | A contar | On compte | Vamos contar | Sayalım | Contiamo | 수 세기 | Berhitung
`);

/** Sound of glasses that clink in the fridge door. */
const clink: Voice[] = [0, 0.07, 0.16].map((at, i) => ({
  instrument: 'glockenspiel',
  glide: [2350 + i * 310],
  length: 0.25,
  at,
  gain: 0.25,
}));

/**
 * The keys become file names, and the game's config loads the door and slide sounds by them.
 * Delays add up: the third glass starts at 0.08 + 0.16 = 0.24 in `door_open`.
 */
const sounds: Record<string, Voice[]> = {
  icon: chime('C5 E5 G5', 0.8),
  door_open: [...thud(1.4), ...softer(0.5, pop(0.6)), ...later(0.08, clink)],
  door_mech: [...softer(0.6, slide(0.7)), ...later(0.1, clink)],
  system_slide: [...softer(0.7, slide(1.4)), ...softer(0.4, knock(1.4))],
};

/**
 * The icon's sounds belong to the map's pack, so they are not in the game's own. A new effect
 * needs the prefix `door_` or `system_` to match that pack's patterns.
 */
export default {
  skeletons: {
    'img/zs2/minigame_icons/counting/zs2_icon_counting': countingIcon,
    'img/zs2/games/counting/door': door,
  },
  sheets: { 'img/zs2/games/counting/counting': kitchen },
  effects: inFolder('audio/zs2/games/counting/', sounds),
  packs: {
    'audio/zs2/map/<lang>': ['audio/zs2/games/counting/<lang>/counting.mp3', 'audio/zs2/games/counting/icon.mp3'],
    'img/zs2/games/counting/counting': [
      'img/zs2/games/counting/*',
      'img/zs2/friends/animal_parts.*',
      'audio/zs2/games/counting/door_*',
      'audio/zs2/games/counting/system_*',
      'fonts/1999.woff2',
    ],
  },
  texts,
  words: { 'audio/zs2/games/counting/<lang>/counting': spoken(texts.minigame_zs2_counting!) },
} satisfies Art;
