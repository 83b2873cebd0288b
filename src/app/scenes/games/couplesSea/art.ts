/*
 * Ties the seashell game's drawings, title and sounds to the paths under which the game asks for
 * them. config.ts and game.ts spell out the same paths, so they have to change together.
 */
import type { Art } from '#workshop/art';
import { spoken, writtenTexts } from '#workshop/speech/words';
import { crumbixSoundFiles } from '../couplesBase/sounds.ts';
import { seaIcon } from './icon.ts';
import { beach } from './pictures/beach.ts';
import { seashell } from './pictures/seashell.ts';

const texts = writtenTexts(`
  | en-us | ru-ru | zh-cn | de | hi | ms | zh-TW | uk | ja | es-MX | fr | pt-BR | tr | it | ko | id
  minigame_couplesSea | Seashells | Ракушки | 贝壳 | Muscheln | सीपियाँ | Kulit kerang | 貝殼 | Мушлі | かいがら | En la playa | Coquillages | Conchinhas | Deniz kabukları | Conchiglie | 조개껍데기 | Kerang laut
`);

/**
 * Prefix of the skeleton, picture and pack paths. The pack takes everything in this folder and
 * adds the shared sound files, which lie elsewhere.
 */
const FOLDER = 'img/crumbix/games/couples/sea/';

export default {
  skeletons: {
    'img/minigame_icons/COUPLES/SEA/icon_couples_sea': seaIcon,
    [`${FOLDER}couples_seashell`]: seashell,
  },
  pictures: { [`${FOLDER}couples_sea_bg.jpg`]: beach },
  packs: { [`${FOLDER}sea`]: [`${FOLDER}*`, ...crumbixSoundFiles] },
  texts,
  words: {
    'audio/crumbix/games/couples/<lang>/couples_sea': spoken(texts.minigame_couplesSea!),
  },
} satisfies Art;
