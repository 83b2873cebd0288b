/*
 * Ties the picnic game's drawings, title and sounds to the paths under which the game asks for
 * them. The paths must agree with those in config.ts and game.ts, so a rename here has to be
 * repeated there.
 */
import type { Art } from '#workshop/art';
import { spoken, writtenTexts } from '#workshop/speech/words';
import { crumbixSoundFiles } from '../couplesBase/sounds.ts';
import { picnicIcon } from './icon.ts';
import { hamper } from './pictures/hamper.ts';
import { lawn } from './pictures/lawn.ts';

/**
 * The header gives each column its language, so a new row needs its cells in the same order. The
 * row's key is read again below for the spoken title.
 */
const texts = writtenTexts(`
  | en-us | ru-ru | zh-cn | de | hi | ms | zh-TW | uk | ja | es-MX | fr | pt-BR | tr | it | ko | id
  minigame_couplesPicnic | Picnic | Пикник | 野餐 | Picknick | पिकनिक | Berkelah | 野餐 | Пікнік | ピクニック | Día de campo | Pique-nique | Piquenique | Piknik | Picnic | 소풍 | Piknik
`);

const FOLDER = 'img/crumbix/games/couples/picnic/';

export default {
  skeletons: {
    'img/minigame_icons/COUPLES/PICNIC/icon_couples_picnic': picnicIcon,
    [`${FOLDER}couples_basket`]: hamper,
  },
  pictures: { [`${FOLDER}couples_picnic_bg.jpg`]: lawn },
  packs: { [`${FOLDER}picnic`]: [`${FOLDER}*`, ...crumbixSoundFiles] },
  texts,
  words: { 'audio/crumbix/games/couples/<lang>/couples_picnic': spoken(texts.minigame_couplesPicnic!) },
} satisfies Art;
