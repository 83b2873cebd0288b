/*
 * Supplies the pictures, particles, sounds and texts of the pizza game under the paths from which
 * config.ts loads them. The drawings come from the neighbouring picture files, and most sounds are
 * shared with the pizza base.
 */
import type { Art } from '#workshop/art';
import { bakingEmitters } from '#workshop/scenery/baking';
import { crunch, later, syllable, whoosh } from '#workshop/sound/effects';
import { soundFiles } from '#workshop/sound/files';
import { cutting } from '#workshop/sound/kitchenSounds';
import { inFolder, spoken, writtenTexts } from '#workshop/speech/words';
import { pizzaSounds } from '../pizzaBase/pictures.ts';
import { pizzaIcon } from './icon.ts';
import { cloth, cooking, serving } from './pictures.ts';

const texts = writtenTexts(`
  | en-us | ru-ru | zh-cn | de | hi | ms | zh-TW | uk | ja | es-MX | fr | pt-BR | tr | it | ko | id
  minigame_zs2_pizza | Pizza | Пицца | 披萨 | Pizza | पिज़्ज़ा | Piza | 披薩 | Піца | ピザ | Pizza | Pizza | Pizza | Pizza | Pizza | 피자 | Piza
`);

const images = 'img/zs2/games/pizza/';
const audio = 'audio/zs2/games/pizza/';
/**
 * Used twice below: to create the effects and to list their files in the game's pack. A sound
 * added here therefore reaches both. `pizza_icon` is added separately, because it belongs to the
 * map's pack.
 */
const sounds = { ...pizzaSounds, pizza_cut: cutting() };

export default {
  skeletons: { 'img/zs2/minigame_icons/pizza/zs2_icon_pizza': pizzaIcon },
  sheets: { [`${images}game_pizza_v3`]: cooking, [`${images}pizza_v3_serving`]: serving },
  pictures: { [`${images}pizza_v3_background`]: cloth },
  json: { [`${images}pizza_v3Particles`]: bakingEmitters },
  effects: inFolder(audio, {
    ...sounds,
    pizza_icon: [...whoosh(), ...later(0.5, crunch()), ...later(0.8, [syllable('m', [380, 480, 340], 0.5)])],
  }),
  packs: {
    'audio/zs2/map/<lang>': [`${audio}<lang>/pizza.mp3`, `${audio}pizza_icon.mp3`],
    [`${images}pizza`]: [`${images}*`, 'img/zs2/friends/animal_parts.*', ...soundFiles(audio, sounds)],
  },
  texts,
  words: { [`${audio}<lang>/pizza`]: spoken(texts.minigame_zs2_pizza!) },
} satisfies Art;
