/*
 * Collects everything that is drawn, composed or spoken for the space pizza game, and maps each
 * item to the path of the file it becomes. The pictures come from the modules beside it, and the
 * sounds partly from the base shared by the fractions games. The paths have to agree with those in
 * the game's config and metadata, which ask for the same files by name.
 */
import type { Art } from '#workshop/art';
import { bakingEmitters } from '#workshop/scenery/baking';
import { pop } from '#workshop/sound/effects';
import { repeated } from '#workshop/sound/rhythm';
import { songs } from '#workshop/sound/songs';
import { inFolder, spoken, writtenTexts } from '#workshop/speech/words';
import { fractionsLoops, fractionsSounds, soundsIn } from '../fractionsBase/pictures.ts';
import { slicesIcon } from './icon.ts';
import { space } from './pictures/space.ts';
import { cooking, serving } from './pictures/things.ts';

/**
 * The first row names the languages and the first column the key, so each translation has to stay
 * in the column of its language.
 */
const texts = writtenTexts(`
  | en-us | ru-ru | zh-cn | de | hi | ms | zh-TW | uk | ja | es-MX | fr | pt-BR | tr | it | ko | id
  minigame_pizza2 | Share the pizza | Делим пиццу | 分披萨 | Pizza teilen | पिज़्ज़ा बाँटो | Kongsi piza | 分披薩 | Ділимо піцу | ピザを わけよう | Reparte la pizza | Partage la pizza | Divida a pizza | Pizzayı paylaş | Dividi la pizza | 피자 나누기 | Bagi piza
`);

const images = 'img/crumbix/games/pizza2/';
const audio = 'audio/crumbix/games/pizza2/';
/**
 * The argument of `pop` grows by 0.12 with each repeat, so the six pops differ from one another.
 */
const sixPops = repeated(6, 0.15, (i) => pop(0.8 + i * 0.12));

export default {
  skeletons: { 'img/minigame_icons/PIZZA2/icon_pizza2': slicesIcon },
  sheets: { [`${images}game_pizza2`]: cooking, [`${images}pizza2_serving`]: serving },
  pictures: { [`${images}pizza2_background`]: space },
  json: { [`${images}pizza2_particles`]: { smoke: bakingEmitters.smoke, trail: bakingEmitters.trail } },
  music: { [`${audio}pizza2_mini_game_music_2`]: songs.workshop },
  effects: inFolder(audio, { ...fractionsSounds, pizza2_icon: sixPops }),
  loops: inFolder(audio, fractionsLoops),
  packs: { [`${images}pizza2`]: [`${images}*`, ...soundsIn(audio)] },
  texts,
  words: {
    [`${audio}<lang>/pizza2`]: spoken(texts.minigame_pizza2!),
  },
} satisfies Art;
