/*
 * Collects the drawings, song, sounds and words of the Christmas game in one object, keyed by the
 * paths of the files they stand for. The names must agree with those in `config.ts` and `game.ts`,
 * which refer to the same files. The pack joins everything in the picture folder with the files
 * that the strip puzzles share.
 */
import type { Art } from '#workshop/art';
import { snowConfig } from '#workshop/scenery/snowfall';
import type { Song } from '#workshop/sound/band';
import { chime, later, softer, sparkle } from '#workshop/sound/effects';
import { inFolder, spoken, writtenTexts } from '#workshop/speech/words';
import { sharedFiles } from '../photorobotBase/packed.ts';
import { christmasIcon } from './icon.ts';
import { flake, garland, glare, ice, night } from './pictures/christmas.ts';

const PICTURES = 'img/crumbix/games/photorobot/christmas/';
const SOUNDS = 'audio/crumbix/games/photorobot_christmas/';

/**
 * The cells of a row follow the order of languages in the header, so a new language needs its cell
 * at the same position in both.
 */
const texts = writtenTexts(`
  | en-us | ru-ru | zh-cn | de | hi | ms | zh-TW | uk | ja | es-MX | fr | pt-BR | tr | it | ko | id
  minigame_photorobotChristmas | Christmas friends | Новогодние друзья | 圣诞小伙伴 | Weihnachtsfreunde | क्रिसमस के दोस्त | Kawan Krismas | 聖誕小夥伴 | Різдвяні друзі | クリスマス えあわせ | Amigos de Navidad | Les amis de Noël | Amigos de Natal | Yılbaşı dostları | Amici di Natale | 크리스마스 친구 | Teman Natal
`);

/**
 * Each part has eight chords for the eight bars of its tune, and each bar has eight places. Part B
 * ends on D7, which leads back to the G with which part A begins.
 */
const sleighRide: Song = {
  bpm: 108,
  band: 'lullaby',
  form: 'AB',
  parts: {
    A: {
      chords: 'G C G D G C D7 G',
      tune: `D5 D5 G5 - D5 D5 B4 - | C5 C5 E5 - G5 - E5 - | D5 D5 G5 - B5 - G5 - | A5 - F#5 - D5 - . .
        D5 D5 G5 - B5 B5 G5 - | E5 E5 G5 - C6 - G5 - | A5 - F#5 - D5 - F#5 - | G5 - - - . . . .`,
    },
    B: {
      chords: 'C G Am Em C G A7 D7',
      tune: `E5 - G5 - E5 - C5 - | D5 - G5 - B4 - - - | C5 - E5 - A5 - E5 - | G5 - E5 - B4 - - -
        E5 E5 G5 - C6 - G5 - | B5 B5 G5 - D5 - G5 - | E5 - A5 - G5 - E5 - | F#5 - A5 - D5 - . .`,
    },
  },
};

export default {
  skeletons: { 'img/minigame_icons/PHOTOROBOT_CHRISTMAS/icon_photorobot_christmas': christmasIcon },
  pictures: inFolder(PICTURES, { garland, bg_christmas_pr: night, Glare: glare, snow: flake }),
  sheets: { [`${PICTURES}ice`]: ice },
  json: { [`${PICTURES}photoRCParticle`]: { snow: snowConfig } },
  music: { 'audio/crumbix/games/photorobot/photorobot_christmas_music': sleighRide },
  effects: { [`${SOUNDS}photorobot_christmas_icon`]: [...chime('D5 D5 G5 B5', 0.13), ...later(0.45, softer(0.6, sparkle()))] },
  texts,
  words: {
    [`${SOUNDS}<lang>/photorobot_christmas`]: spoken(texts.minigame_photorobotChristmas!),
  },
  packs: { [`${PICTURES}christmas`]: [`${PICTURES}*`, ...sharedFiles] },
} satisfies Art;
