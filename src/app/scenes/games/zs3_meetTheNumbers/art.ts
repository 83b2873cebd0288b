/*
 * Gathers the drawings, sounds and words of this cookie game under the paths of their files. Much
 * of it comes from `cookieBase`, and this game adds its own icon, background, tubes, cookies,
 * colours and title.
 */
import type { Art } from '#workshop/art';
import { chime } from '#workshop/sound/effects';
import { inFolder, spoken, writtenTexts } from '#workshop/speech/words';
import { cookieEmitters, cookiePack, cookieSounds, floor, table, testo } from '../cookieBase/pictures.ts';
import { digitsIcon } from './icon.ts';
import { bg, cookies, tube } from './pictures.ts';

/**
 * The first row names the languages, and the cells of the next row follow the same order. The key
 * in the first column is used again below for the spoken title.
 */
const texts = writtenTexts(`
  | en-us | ru-ru | zh-cn | de | hi | ms | zh-TW | uk | ja | es-MX | fr | pt-BR | tr | it | ko | id
  minigame_zs3_meetTheNumbers | Let's make cookies | Печём печенье | 一起做饼干 | Wir backen Kekse | बिस्कुट बनाएँ | Mari buat biskut | 一起做餅乾 | Печемо печиво | クッキーを つくろう | Hagamos galletas | Faisons des biscuits | Vamos fazer biscoitos | Kurabiye yapalım | Facciamo i biscotti | 쿠키를 만들어요 | Ayo buat biskuit
`);

/**
 * The slash at the end is needed, because file names are appended directly.
 */
const images = 'img/zs3/games/meetTheNumbers/';
const audio = 'audio/zs3/games/meetTheNumbers/';

export default {
  skeletons: { 'img/zs3/minigame_icons/meetTheNumbers/zs3_icon_meetTheNumbers': digitsIcon, [`${images}testo`]: testo },
  sheets: inFolder(images, { bg, tube, ...cookies }),
  pictures: inFolder(images, { back_tile: floor('#cdb4e2', '#e3d1f3', '#f3e9fb', 160), table_nums: table('#8fc8ee', 237) }),
  json: { [`${images}shapes_and_colors_particles`]: cookieEmitters },
  effects: inFolder(audio, { ...cookieSounds, meet_the_numbers_icon: chime('C5 E5 G5', 0.35) }),
  packs: { [`${images}cookies`]: [...cookiePack(images, audio), 'img/zs3/friends/animal_parts.*'] },
  texts,
  words: {
    [`${audio}<lang>/lets_make_cookies`]: spoken(texts.minigame_zs3_meetTheNumbers!),
  },
} satisfies Art;
