/*
 * Gathers the drawn pictures, the sounds and the spoken title of the counting shop, each under the
 * path of the file that it stands for. The names in these tables are file names, so they have to
 * agree with the resource list in config.ts. The two sound tables are used twice: for the sounds
 * themselves, and for the list of files in the shop pack.
 */
import type { Art } from '#workshop/art';
import { chime, ding, door, engine, knock, later, pop, slide, softer, thud } from '#workshop/sound/effects';
import { soundFiles } from '#workshop/sound/files';
import { systemSounds } from '#workshop/sound/systemSounds';
import { inFolder, spoken, writtenTexts } from '#workshop/speech/words';
import { shopIcon } from './icon.ts';
import { cart, cloud } from './pictures/cart.ts';
import { machine } from './pictures/machine.ts';
import { counter, furnishings, room } from './pictures/shop.ts';
import { cashbox, wallet } from './pictures/till.ts';

const IMG = 'img/zs3/games/zs3_learnToCount/';
const AUDIO = 'audio/zs3/games/zs3_learnToCount/';

/**
 * The heading row gives the language of each column, so a new row needs its sixteen texts in the
 * same order. The row's key is read again below for the spoken title.
 */
const texts = writtenTexts(`
  | en-us | ru-ru | zh-cn | de | hi | ms | zh-TW | uk | ja | es-MX | fr | pt-BR | tr | it | ko | id
  minigame_zs3_learnToCount | Shopping | Покупки | 买东西 | Einkaufen | खरीदारी | Membeli-belah | 買東西 | Покупки | おかいもの | De compras | Les courses | Compras | Alışveriş | La spesa | 장보기 | Belanja
`);

/**
 * Food_down is eight thuds at uneven intervals, whose strength argument runs through 1.4, 1.7 and
 * 2 in turn.
 */
const sounds = {
  Apparat_work: softer(0.4, [...engine(0.6, 2, 3), ...later(0.55, knock(0.8))]),
  Apparat_door: softer(0.7, [...slide(1.3), ...later(0.6, door(true))]),
  Food_down: [0.5, 0.75, 0.9, 1.15, 1.3, 1.55, 1.8, 2].flatMap((at, i) => later(at, softer(0.6, thud(1.4 + (i % 3) * 0.3)))),
  Kassa_1: softer(0.7, [...pop(), ...later(0.4, knock(2.4))]),
  Kassa_2: softer(0.7, [...ding(1.5), ...later(0.08, slide(1.2))]),
  /** Sound for taking a coin. It is soft, so that the spoken number can be heard. */
  System_correct_short: softer(0.4, chime('E6', 0.05)),
  System_correct_long2: softer(0.4, chime('B5 E6 B6', 0.06)),
  System_cling_single: softer(0.5, systemSounds.system_cling_single),
  System_whoosh: systemSounds.system_whoosh,
};

/**
 * The game plays the second loop under the key `Wheels`, which config.ts maps to this file name.
 */
const loops = {
  Apparat_1: softer(0.12, engine(1.6, 1.5, 1.5)),
  food_cart_wheels_loop_2: softer(0.25, [...engine(1.3, 0.9, 0.9), ...[0.1, 0.35, 0.6, 0.85].flatMap((at) => later(at, knock(1.5)))]),
};

/**
 * `icon_sound` is added only to the effects. It is not in `sounds`, so the shop pack does not list
 * it, and the metadata in game.ts names it separately.
 */
export default {
  skeletons: {
    'img/zs3/minigame_icons/learnToCount/zs3_icon_learnToCount': shopIcon,
    ...inFolder(IMG, { APPARAT: machine, TELEZHKA_ALL_CONTROL: cart, OBLAKO_CONTROL: cloud, KASSA_CONTROL: cashbox, KOSHELEK: wallet }),
  },
  sheets: { [`${IMG}Learn_To_Count_Atlas`]: furnishings },
  pictures: inFolder(IMG, { Back_Tile: room, Table_Tile: counter }),
  effects: inFolder(AUDIO, { ...sounds, icon_sound: [...chime('C5 E5 G5', 0.35), ...later(1.1, ding(1.5))] }),
  loops: inFolder(AUDIO, loops),
  packs: { [`${IMG}shop`]: [`${IMG}*`, ...soundFiles(AUDIO, sounds, loops)] },
  texts,
  words: { [`${AUDIO}<lang>/shop`]: spoken(texts.minigame_zs3_learnToCount!) },
} satisfies Art;
