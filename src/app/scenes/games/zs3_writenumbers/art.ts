/*
 * Assembles the pictures, sounds and texts of the number cake from the shared cake art. One `look`
 * goes into the cake sheet, the number sheets and the icon, so a colour changed there can show in
 * all three. The text table also supplies the words that are spoken as the game's name.
 */
import type { Art } from '#workshop/art';
import { ellipse } from '#workshop/drawing/path';
import { litTable, wovenCloth } from '#workshop/scenery/tableware';
import { soundFiles } from '#workshop/sound/files';
import { inFolder, spoken, writtenTexts } from '#workshop/speech/words';
import { type CakeLook, cakeSheet, flameFrame, numberSheets, shadowUnder } from '../cakeBase/pictures/baking.ts';
import { orangeSlice, strawberry } from '../cakeBase/pictures/toppings.ts';
import { cakeSounds, iconSound } from '../cakeBase/sounds.ts';
import { variant } from './config.ts';
import { pipingIcon } from './icon.ts';

/**
 * `config.ts` and `game.ts` spell out the same folders, and `game.ts` asks for the `cake` pack by
 * its full path, so a rename must be made in all of them.
 */
const IMG = 'img/zs3/games/writeNumbers/';
const AUDIO = 'audio/zs3/games/writeNumbers/';

const texts = writtenTexts(`
  | en-us | ru-ru | zh-cn | de | hi | ms | zh-TW | uk | ja | es-MX | fr | pt-BR | tr | it | ko | id
  minigame_zs3_writenumbers | Number cake | Торт с цифрой | 数字蛋糕 | Zahlentorte | अंकों वाला केक | Kek nombor | 數字蛋糕 | Торт із цифрою | すうじのケーキ | Pastel de números | Gâteau à chiffres | Bolo de números | Sayı pastası | Torta dei numeri | 숫자 케이크 | Kue angka
`);

const look: CakeLook = {
  dish: [shadowUnder(ellipse(0, 4, 488)), { d: ellipse(0, 4, 488), fill: '#ffffff', line: 6, lineColor: '#8fb4c8', shade: 0.25 }],
  sponge: '#f6c878',
  icing: variant.icing,
  piping: '#fffaf2',
  berries: ['#5b7df0', '#f0304e'],
  digit: ['#f0568c', '#fffaf4'],
  tube: '#8fd0f7',
  tray: '#7cc4f2',
  crockery: '#a9cdec',
  box: '#ffb347',
  candle: '#3f9cf0',
  fruits: [strawberry, orangeSlice],
  topping: [150, 100],
};

/**
 * `Fire` is added to the cake sheet under the name that `variant.candle.fire` uses in `config.ts`.
 */
export default {
  skeletons: { 'img/zs3/minigame_icons/writeNumbers/zs3_icon_writeNumbers': pipingIcon(look) },
  sheets: inFolder(IMG, { writeNumbers: { ...cakeSheet(variant, look), Fire: flameFrame }, ...numberSheets(look) }),
  pictures: { [`${IMG}back_tile`]: litTable(wovenCloth('#f1f8e2', '#cbe6b0', 240), '#5f9070') },
  effects: inFolder(AUDIO, { ...cakeSounds, nc_icon: iconSound }),
  packs: { [`${IMG}cake`]: [`${IMG}*`, 'fonts/1999.woff2', ...soundFiles(AUDIO, cakeSounds)] },
  texts,
  words: { [`${AUDIO}<lang>/number_cake`]: spoken(texts.minigame_zs3_writenumbers!) },
} satisfies Art;
