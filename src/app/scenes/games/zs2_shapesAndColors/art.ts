/*
 * Gathers the pictures, sounds, texts and spoken words of the cookie game with shapes and colours
 * into one description for the workshop. Most of the drawing comes from the shared cookie
 * pictures, and only colours, sheets and the icon's sound are chosen here. The written title also
 * serves as the source of the spoken one, so both stay the same.
 */
import type { Art } from '#workshop/art';
import { crunch, later, pop } from '#workshop/sound/effects';
import { inFolder, spoken, writtenTexts } from '#workshop/speech/words';
import { cookieEmitters, cookiePack, cookieSounds, floor, table, testo } from '../cookieBase/pictures.ts';
import { cookiesIcon } from './icon.ts';
import { big, cookies, small } from './pictures.ts';

const texts = writtenTexts(`
  | en-us | ru-ru | zh-cn | de | hi | ms | zh-TW | uk | ja | es-MX | fr | pt-BR | tr | it | ko | id
  minigame_zs2_shapesAndColors | Shapes and colors | Формы и цвета | 形状和颜色 | Formen und Farben | आकार और रंग | Bentuk dan warna | 形狀和顏色 | Форми й кольори | かたちと いろ | Formas y colores | Formes et couleurs | Formas e cores | Şekiller ve renkler | Forme e colori | 모양과 색깔 | Bentuk dan warna
`);

/**
 * The game's config loads from the same folder with `static/` in front, so folder and picture
 * names have to agree with it.
 */
const images = 'img/zs2/games/shapesAndColors/';
const audio = 'audio/zs2/games/shapesAndColors/';

/**
 * The icon's sound is a pop, a second one after 0.35 and a crunch after 0.7.
 */
export default {
  skeletons: { 'img/zs2/minigame_icons/shapesAndColors/zs2_icon_shapesAndColors': cookiesIcon, [`${images}testo`]: testo },
  sheets: inFolder(images, { shapes_and_colors_small: small, shapes_and_colors_big: big, ...cookies }),
  pictures: inFolder(images, { green_tile: floor('#a9d48d', '#c9ecae', '#dcf4c6'), table: table('#dba263', 178) }),
  json: { [`${images}shapes_and_colors_particles`]: cookieEmitters },
  effects: inFolder(audio, { ...cookieSounds, icon_sound: [...pop(), ...later(0.35, pop(1.25)), ...later(0.7, crunch())] }),
  packs: {
    'audio/zs2/map/<lang>': [`${audio}<lang>/shapes_colors.mp3`, `${audio}icon_sound.mp3`],
    [`${images}cookies`]: [...cookiePack(images, audio), 'img/zs2/friends/animal_parts.*'],
  },
  texts,
  words: {
    [`${audio}<lang>/shapes_colors`]: spoken(texts.minigame_zs2_shapesAndColors!),
  },
} satisfies Art;
