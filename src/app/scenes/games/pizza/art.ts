/*
 * Gathers the drawings, sounds, particles and texts of the pizza game into one record, keyed by
 * output path. Most of the material comes from shared modules, and only the icon, the sheets and
 * the table are the game's own pictures. The paths must agree with those that `config.ts` loads.
 */
import type { Art } from '#workshop/art';
import { bakingEmitters } from '#workshop/scenery/baking';
import { boing, later } from '#workshop/sound/effects';
import { soundFiles } from '#workshop/sound/files';
import { cutting } from '#workshop/sound/kitchenSounds';
import { songs } from '#workshop/sound/songs';
import { systemSounds } from '#workshop/sound/systemSounds';
import { inFolder, spoken, writtenTexts } from '#workshop/speech/words';
import { pizzaSounds } from '../pizzaBase/pictures.ts';
import { pizzaIcon } from './icon.ts';
import { cooking, serving, table } from './pictures.ts';

const texts = writtenTexts(`
  | en-us | ru-ru | zh-cn | de | hi | ms | zh-TW | uk | ja | es-MX | fr | pt-BR | tr | it | ko | id
  minigame_pizza | Pizza for two | Пицца на двоих | 两个人的披萨 | Pizza für zwei | दो के लिए पिज़्ज़ा | Piza untuk berdua | 兩個人的披薩 | Піца на двох | ふたりの ピザ | Pizza para dos | Pizza pour deux | Pizza para dois | İki kişilik pizza | Pizza per due | 둘이 먹는 피자 | Piza untuk berdua
`);

const images = 'img/crumbix/games/pizza/';
const audio = 'audio/crumbix/games/pizza/';
/**
 * This one set supplies both the effects and the pack's file list, so a sound added here reaches
 * both. `system_slide` is added because the guests' settings name it.
 */
const sounds = { ...pizzaSounds, system_slide: systemSounds.system_slide };
const { smoke, trail } = bakingEmitters;

/**
 * The icon's sound is added to the effects alone and stays out of the pack's list. Its boing
 * starts 0.35 seconds after the cutting.
 */
export default {
  skeletons: { 'img/minigame_icons/PIZZA/icon_pizza': pizzaIcon },
  sheets: { [`${images}game_pizza`]: cooking, [`${images}pizza_serving`]: serving },
  pictures: { [`${images}pizza_background`]: table },
  json: { [`${images}pizza_particles`]: { smoke, trail } },
  music: { [`${audio}pizza_mini_game_music_2`]: songs.garden },
  effects: inFolder(audio, { ...sounds, pizza_icon: [...cutting(0.3), ...later(0.35, boing(1.4))] }),
  packs: { [`${images}pizza`]: [`${images}*`, ...soundFiles(audio, sounds)] },
  texts,
  words: { [`${audio}<lang>/pizza`]: spoken(texts.minigame_pizza!) },
} satisfies Art;
