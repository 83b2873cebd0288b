/*
 * Gathers the pictures, sounds, texts and spoken words of the colourful cookies game under the
 * paths at which they are stored. Most of the material comes from the shared cookie base, with
 * colours and a title of its own. The file names have to agree with those that the game's settings
 * load.
 */
import type { Art } from '#workshop/art';
import { chime, later, pick } from '#workshop/sound/effects';
import { plop } from '#workshop/sound/kitchenSounds';
import { songs } from '#workshop/sound/songs';
import { inFolder, spoken, writtenTexts } from '#workshop/speech/words';
import { cookieEmitters, cookiePack, cookieSounds, floor, table } from '../cookieBase/pictures.ts';
import { cutterIcon } from './icon.ts';
import { cookies, things } from './pictures.ts';

/**
 * The first row names the languages, and the next one gives a key and its title in each of them.
 * The same titles are spoken below.
 */
const texts = writtenTexts(`
  | en-us | ru-ru | zh-cn | de | hi | ms | zh-TW | uk | ja | es-MX | fr | pt-BR | tr | it | ko | id
  minigame_formsColors | Colorful cookies | Разноцветное печенье | 彩色饼干 | Bunte Kekse | रंगीन बिस्कुट | Biskut warna-warni | 彩色餅乾 | Кольорове печиво | カラフル クッキー | Galletas de colores | Biscuits colorés | Biscoitos coloridos | Renkli kurabiyeler | Biscotti colorati | 알록달록 쿠키 | Biskuit warna-warni
`);

/**
 * Without the leading `static/` that the settings put before the same folder.
 */
const images = 'img/crumbix/games/forms_colors/';
const audio = 'audio/crumbix/games/forms_colors/';

/**
 * `satisfies` checks the shape but keeps the exact type of the object.
 */
export default {
  skeletons: { 'img/minigame_icons/FORMS_COLORS/icon_formsColors': cutterIcon },
  sheets: inFolder(images, { game_formscolors: things, ...cookies }),
  pictures: inFolder(images, {
    formscolors_backgroundtop: table('#f5b5c4', 142),
    formscolors_backgroundbottom: floor('#b2def2', '#caf0ff', '#f0fbff', 96),
  }),
  json: { [`${images}formscolorsparticles`]: cookieEmitters },
  music: { [`${audio}formscolors_mini_game_music_2`]: songs.river },
  effects: inFolder(audio, { ...cookieSounds, formscolors_icon: [...pick(), ...later(0.55, plop()), ...later(0.9, chime('E5 A5', 0.3))] }),
  packs: { [`${images}cookies`]: cookiePack(images, audio) },
  texts,
  words: { [`${audio}<lang>/forms_colors`]: spoken(texts.minigame_formsColors!) },
} satisfies Art;
