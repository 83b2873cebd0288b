/*
 * Defines the assets of the number cake game: its icon, sheets, pictures, sounds, packs and the
 * spoken title. `look` and `variant` supply the colours and sizes, from which the shared cake
 * modules make most of the shapes; only the cooling rack is drawn here. The file names must match
 * those in the game's config and metadata, such as `numbercake`, `nc_background` and
 * `number_cake_icon`.
 */
import type { Art } from '#workshop/art';
import type { Shape } from '#workshop/drawing/paint';
import { ellipse } from '#workshop/drawing/path';
import { litTable, planks } from '#workshop/scenery/tableware';
import { soundFiles } from '#workshop/sound/files';
import { songs } from '#workshop/sound/songs';
import { inFolder, spoken, writtenTexts } from '#workshop/speech/words';
import { type CakeLook, cakeSheet, flamePicture, numberSheets, shownAt } from '../cakeBase/pictures/baking.ts';
import { cherries, kiwiSlice } from '../cakeBase/pictures/toppings.ts';
import { cakeSounds, iconSound } from '../cakeBase/sounds.ts';
import { GRILLE, variant } from './config.ts';
import { cakeIcon } from './icon.ts';

const IMG = 'img/crumbix/games/numbercake/';
const AUDIO = 'audio/crumbix/games/numbercake/';

/**
 * The spoken title under `words` is made from this same row, so the written and the spoken name
 * cannot differ.
 */
const texts = writtenTexts(`
  | en-us | ru-ru | zh-cn | de | hi | ms | zh-TW | uk | ja | es-MX | fr | pt-BR | tr | it | ko | id
  minigame_numbercake | Birthday cake | Праздничный торт | 生日蛋糕 | Geburtstagstorte | जन्मदिन का केक | Kek hari jadi | 生日蛋糕 | Святковий торт | たんじょうびケーキ | Pastel de cumpleaños | Gâteau d'anniversaire | Bolo de aniversário | Doğum günü pastası | Torta di compleanno | 생일 케이크 | Kue ulang tahun
`);

/**
 * The icing colour comes from `variant`, so the pictures and the game use the same one.
 */
const look: CakeLook = {
  dish: [],
  sponge: '#8a5434',
  icing: variant.icing,
  piping: '#fff6e0',
  glaze: '#7a4526',
  berries: ['#f0304e'],
  digit: ['#e8862a', '#ffffff'],
  tube: '#c5a6f5',
  tray: '#62d2bb',
  crockery: '#d8cdf2',
  box: '#62d2bb',
  candle: '#f5478c',
  fruits: [cherries, kiwiSlice],
  topping: [156, 152],
};

const RADIUS = 488;
/**
 * There are 21 bars in each direction, 46 apart, from -460 to 460. Their offsets must stay below
 * `RADIUS`, or the square root has no real result.
 */
const bars = Array.from({ length: 21 }, (_, i) => {
  const x = (i - 10) * 46;
  // Half the length of the bar, so that it ends on the round rim. With x = 460, it is the root of
  // 238144 - 211600, rounded to 163.
  const y = Math.round(Math.sqrt(RADIUS ** 2 - x ** 2));
  // The second line is the first with x and y swapped, which makes the crossing bar.
  return `M${x} ${-y}V${y}M${-y} ${x}H${y}`;
}).join('');
/**
 * Draws the path twice, with a light line half as wide on top of a grey one, which makes the wire
 * look round.
 */
const wire = (d: string, line: number): Shape[] => [
  { d, line, lineColor: '#8f8aa5' },
  { d, line: line / 2, lineColor: '#eef1f8' },
];

export default {
  skeletons: { 'img/minigame_icons/NUMBER_CAKE/icon_number_cake': cakeIcon(look) },
  sheets: inFolder(IMG, {
    numbercake: {
      ...cakeSheet(variant, look),
      [GRILLE.key]: shownAt(GRILLE.scale, [...wire(bars, 9), ...wire(ellipse(0, 0, RADIUS), 16)], 0.75),
    },
    ...numberSheets(look),
  }),
  pictures: inFolder(IMG, {
    nc_background: litTable(planks('#fbd0dc'), '#a0628c'),
    particle: flamePicture,
  }),
  music: { [`${AUDIO}nc_mini_game_music_2`]: songs.workshop },
  effects: inFolder(AUDIO, { ...cakeSounds, number_cake_icon: iconSound }),
  packs: { [`${IMG}cake`]: [`${IMG}*`, 'fonts/1999.woff2', ...soundFiles(AUDIO, cakeSounds)] },
  texts,
  words: { [`${AUDIO}<lang>/number_cake`]: spoken(texts.minigame_numbercake!) },
} satisfies Art;
