/*
 * Lists the art, sound and words of the washing game under the paths at which the game loads them.
 * The drawings come from the picture modules, and the sound effects from the shared washing code.
 */
import type { Art } from '#workshop/art';
import { placed } from '#workshop/figures/pose';
import { chime } from '#workshop/sound/effects';
import { songs } from '#workshop/sound/songs';
import { inFolder, spoken, writtenTexts } from '#workshop/speech/words';
import { DIRTS } from '../washingBase/config.ts';
import { splashes } from '../washingBase/pictures/water.ts';
import { iconSound, washEffects, washLoops } from '../washingBase/sounds.ts';
import { washingIcon } from './icon.ts';
import { bathroom } from './pictures/bathroom.ts';
import { toyEngine, tubWagon } from './pictures/train.ts';

/**
 * The first row names the languages, and a text row must keep the same order of columns. The key
 * in the first column is read again under `words`.
 */
const texts = writtenTexts(`
  | en-us | ru-ru | zh-cn | de | hi | ms | zh-TW | uk | ja | es-MX | fr | pt-BR | tr | it | ko | id
  minigame_washing | Bath time | Купание | 洗澡啦 | Badezeit | नहाने का समय | Masa mandi | 洗澡啦 | Купання | おふろの じかん | Hora del baño | L'heure du bain | Hora do banho | Banyo zamanı | Il bagnetto | 목욕 시간 | Waktunya mandi
`);

const IMG = 'img/crumbix/games/washing/';
const AUDIO = 'audio/crumbix/games/washing/';

/**
 * The position in DIRTS picks the shape of the splash, so reordering that list changes the
 * pictures. The names are in lower case because config.ts requests them that way.
 */
const dirts = Object.fromEntries(
  DIRTS.map((name, i) => [`dirt/${name.toLowerCase()}`, { w: 480, h: 480, shapes: placed(splashes(i), { x: 240, y: 240, scale: 1.6 }) }]),
);

export default {
  skeletons: {
    'img/minigame_icons/WASHING/icon_washing': washingIcon,
    ...inFolder(IMG, { tractor: tubWagon, tractor_head: toyEngine }),
  },
  pictures: inFolder(IMG, { ...bathroom, ...dirts }),
  music: { [`${AUDIO}zs_mini_game_music_3`]: songs.balloons },
  effects: inFolder(AUDIO, { ...washEffects, washing_icon: iconSound(chime('G5 C6 E6')) }),
  loops: inFolder(AUDIO, washLoops),
  packs: {
    [`${IMG}washing`]: [`${IMG}*`, ...['system_', 'car_', 'forklift_', 'washing_stream'].map((start) => `${AUDIO}${start}*`)],
  },
  texts,
  words: { [`${AUDIO}<lang>/washing`]: spoken(texts.minigame_washing!) },
} satisfies Art;
