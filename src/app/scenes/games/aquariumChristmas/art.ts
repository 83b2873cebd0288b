/*
 * Gathers the drawings, music, sounds, texts and spoken words of the Christmas aquarium game into
 * one object, keyed by file paths. The drawings come from `pictures` and the reindeer's sounds
 * from the helper shared by the aquarium games, while the music and the sleigh bells are composed
 * here. Other files repeat these names: `game.ts` has the paths of the icon, its sound and the
 * pack, and `config.ts` has the names of the music and the sleigh's sound. A key renamed here must
 * be renamed there as well.
 */
import type { Art } from '#workshop/art';
import { snowflakes } from '#workshop/scenery/snowfall';
import { snowman } from '#workshop/scenery/snowman';
import type { Song } from '#workshop/sound/band';
import { chime, later, recording, softer, sparkle } from '#workshop/sound/effects';
import { repeated } from '#workshop/sound/rhythm';
import type { Voice } from '#workshop/sound/synth';
import { inFolder, spoken, writtenTexts } from '#workshop/speech/words';
import { robotSounds } from '../aquariumBase/sounds.ts';
import { baublesIcon } from './icon.ts';
import { baubles } from './pictures/baubles.ts';
import { reindeer } from './pictures/reindeer.ts';
import { sleigh } from './pictures/sleigh.ts';
import { winterNight } from './pictures/winterNight.ts';

/**
 * A cell belongs to the language at the same position in the first row, so a new language needs a
 * cell in both rows. `words` below looks up the second row by its key.
 */
const texts = writtenTexts(`
  | en-us | ru-ru | zh-cn | de | hi | ms | zh-TW | uk | ja | es-MX | fr | pt-BR | tr | it | ko | id
  minigame_aquariumChristmas | Christmas ornaments | Ёлочные шары | 圣诞彩球 | Weihnachtskugeln | क्रिसमस की गेंदें | Bola Krismas | 聖誕彩球 | Ялинкові кульки | クリスマスの かざり | Esferas de Navidad | Boules de Noël | Bolas de Natal | Yılbaşı süsleri | Palline di Natale | 크리스마스 장식 | Bola Natal
`);

/** The game's music. */
const sleighRide: Song = {
  bpm: 118,
  band: 'lullaby',
  form: 'AAB',
  parts: {
    A: {
      chords: 'C Em F C Dm Am Dm/G7 C',
      tune: `G5 . G5 E5 C5 - E5 - | G5 . G5 E5 B4 - . . | A4 C5 F5 - A5 - F5 - | G5 - E5 - C5 - . .
        F5 . F5 D5 A4 - D5 - | E5 . E5 C5 A4 - . . | D5 - F5 - B4 - D5 - | C5 - - - . . . .`,
    },
    B: {
      second: true,
      chords: 'F C G Am F C G7 C',
      tune: `A5 - - G5 F5 - A5 - | G5 - - E5 C5 - . . | D5 - G5 - B5 - G5 - | A5 - E5 - C5 - . .
        F5 G5 A5 - C6 - A5 - | E5 F5 G5 - C6 - G5 - | F5 - D5 - B4 - D5 - | C5 - - - . . . .`,
    },
  },
};

/** The sound of the sleigh: its bells, and the hiss of its runners on the snow. */
const sleighBells: Voice[] = [
  { wave: 'noise', glide: [2400], length: 1.5, gain: 0.08 },
  ...repeated(10, 0.15, (i) => softer(i % 2 ? 0.25 : 0.45, recording('sleighBells', 0.15))),
];

const IMAGES = 'img/crumbix/games/aquarium_christmas/';
const AUDIO = 'audio/crumbix/games/aquarium_christmas/';
/**
 * Lies outside the folder `IMAGES`, so the pattern for that folder does not match it and the pack
 * has to list it separately.
 */
const SNOW = 'img/crumbix/games/christmas/christmasParticlesConfig';

/**
 * The factor 1.26 raises the reindeer's pitches: the slide in `mechanism_in`, for example, gets
 * 0.8 * 1.26 = 1.008.
 */
export default {
  skeletons: { 'img/minigame_icons/AQUARIUM_CHRISTMAS/icon_aquarium_christmas': baublesIcon },
  atlases: {
    [`${IMAGES}aquarium`]: { aquarium_robot: reindeer, aquarium_wheelbarrow: sleigh, aquarium_snowman: snowman({ y: -30, size: 0.85 }) },
  },
  sheets: { [`${IMAGES}christmas_aquarium`]: { ...baubles, ...snowflakes } },
  pictures: { [`${IMAGES}aquarium_bg`]: winterNight },
  music: { [`${AUDIO}christmas_aquarium_bg_music`]: sleighRide },
  effects: inFolder(`${AUDIO}aquarium_`, {
    ...robotSounds(1.26),
    christmas_icon: [...chime('G5 E5 G5 C6', 0.12), ...later(0.4, softer(0.5, sparkle()))],
  }),
  loops: { [`${AUDIO}sleigh_go`]: sleighBells },
  packs: {
    [`${IMAGES}aquarium`]: [
      `${IMAGES}*`,
      `${SNOW}.json`,
      `${AUDIO}aquarium_mechanism_*`,
      `${AUDIO}aquarium_package_in.mp3`,
      `${AUDIO}sleigh_go.mp3`,
    ],
  },
  texts,
  words: {
    [`${AUDIO}<lang>/aquarium_christmas`]: spoken(texts.minigame_aquariumChristmas!),
  },
} satisfies Art;
