/*
 * Collects the pictures, music, sounds and words of the Christmas tree game into one object, keyed
 * by the path of each asset. The drawings come from other modules, while the two songs and the
 * table of titles are written here as text and used by the default export. `satisfies` checks that
 * object against `Art` without widening its type.
 */
import type { Art } from '#workshop/art';
import { snowflakes } from '#workshop/scenery/snowfall';
import { snowman } from '#workshop/scenery/snowman';
import type { Song } from '#workshop/sound/band';
import { chime, later, softer, sparkle } from '#workshop/sound/effects';
import { systemSounds } from '#workshop/sound/systemSounds';
import { inFolder, spoken, writtenTexts } from '#workshop/speech/words';
import { christmasIcon } from './icon.ts';
import { giftBox } from './pictures/giftBox.ts';
import { baubles, christmasTree } from './pictures/tree.ts';
import { village } from './pictures/village.ts';
import { SCALE } from './scales.ts';

/**
 * Cells belong to a language by their position under the first row, so a new language needs a cell
 * at the same place in both rows. The row's key is also used below for the spoken title.
 */
const texts = writtenTexts(`
  | en-us | ru-ru | zh-cn | de | hi | ms | zh-TW | uk | ja | es-MX | fr | pt-BR | tr | it | ko | id
  minigame_christmas | Christmas tree | Ёлочка | 圣诞树 | Weihnachtsbaum | क्रिसमस ट्री | Pokok Krismas | 聖誕樹 | Ялинка | クリスマスツリー | Árbol de Navidad | Sapin de Noël | Árvore de Natal | Yılbaşı ağacı | Albero di Natale | 크리스마스 트리 | Pohon Natal
`);

/** Quiet music, which plays until the dance. */
const carol: Song = {
  bpm: 96,
  band: 'lullaby',
  form: 'ABA',
  parts: {
    A: {
      chords: 'G Em C D G C G/D7 G',
      tune: `D5 - G5 - G5 A5 B5 - | G5 - E5 - B4 - . . | C5 - E5 - G5 - E5 - | D5 - - E5 D5 - . .
        D5 - G5 - G5 A5 B5 - | C6 - G5 - E5 - G5 - | B5 - G5 - A5 - D5 - | G5 - - - . . . .`,
    },
    B: {
      second: true,
      chords: 'C G Am D Em C Am D7',
      tune: `E5 - - D5 C5 - E5 - | D5 - - C5 B4 - D5 - | C5 B4 A4 - E5 - C5 - | D5 - A4 - - - . .
        B4 - E5 - G5 - E5 - | G5 - E5 - C5 - . . | A4 - C5 - E5 - C5 - | D5 - - - . . . .`,
    },
  },
};

/** The music of the dance. It is as long as the dance. */
const jingleBells: Song = {
  bpm: 110,
  band: 'dance',
  form: 'A',
  once: true,
  parts: {
    A: {
      chords: 'C C F/C D7/G7 C C F/C G7/C',
      tune: `E5 E5 E5 - E5 E5 E5 - | E5 G5 C5 D5 E5 - - . | F5 F5 F5 F5 F5 E5 E5 E5 | E5 D5 D5 E5 D5 - G5 -
        E5 E5 E5 - E5 E5 E5 - | E5 G5 C5 D5 E5 - - . | F5 F5 F5 F5 F5 E5 E5 E5 | G5 G5 F5 D5 C5 - - -`,
    },
  },
};

/**
 * Both folders end with a slash, because file names are appended to them directly.
 */
const IMAGES = 'img/crumbix/games/christmas/';
const AUDIO = 'audio/crumbix/games/christmas/';

/**
 * The snowman's `y` and `size` are divided by the scale that is passed along with them, so
 * changing `SCALE.snowman` leaves his place and size on the screen alone: at a scale of 0.5, `y`
 * would be 380, which shows as 190. The pack takes everything in the image folder but only
 * `system_*` from the audio folder, so the songs, the icon's sound and the spoken title don't
 * match its patterns.
 */
export default {
  skeletons: {
    'img/minigame_icons/CHRISTMAS/icon_christmas': christmasIcon,
    ...inFolder(IMAGES, {
      christmas_tree: christmasTree,
      snowman: snowman({ y: 190 / SCALE.snowman, size: 0.85 / SCALE.snowman, scale: SCALE.snowman }),
      box: giftBox,
    }),
  },
  sheets: { [`${IMAGES}christmas_atlas`]: { ...snowflakes, ...baubles } },
  pictures: { [`${IMAGES}bg`]: village },
  music: inFolder(AUDIO, { music_01: carol, jingle_bells: jingleBells }),
  effects: inFolder(AUDIO, {
    christmas_icon: [...chime('E5 E5 E5', 0.18), ...later(0.6, softer(0.5, sparkle()))],
    system_correct_short: systemSounds.system_correct_short,
  }),
  packs: { [`${IMAGES}christmas`]: [`${IMAGES}*`, `${AUDIO}system_*`] },
  texts,
  words: { [`${AUDIO}<lang>/christmas`]: spoken(texts.minigame_christmas!) },
} satisfies Art;
