/*
 * Pairs the asset paths of the game with the code that draws, plays or speaks them. The default
 * export holds one table per kind of asset, and its keys are the file names that config.ts asks
 * for. The pictures come from the modules beside it, while the tune and several effects are
 * composed here.
 */
import type { Art } from '#workshop/art';
import type { Song } from '#workshop/sound/band';
import { chime, ding, engine, knock, later, slide, softer, thud, whistle } from '#workshop/sound/effects';
import { systemSounds } from '#workshop/sound/systemSounds';
import { inFolder, spoken, writtenTexts } from '#workshop/speech/words';
import { balanceSounds } from '../comparingBase/sounds.ts';
import { compareIcon } from './icon.ts';
import { machines } from './pictures/machines.ts';
import { furniture, workshop } from './pictures/workshop.ts';

/**
 * The header row sets the order of the languages. A cell belongs to the language at the same
 * position, so a new language needs a cell at its place in the row below too.
 */
const texts = writtenTexts(`
  | en-us | ru-ru | zh-cn | de | hi | ms | zh-TW | uk | ja | es-MX | fr | pt-BR | tr | it | ko | id
  minigame_compare | Just as many | Столько же | 一样多 | Gleich viele | बराबर बराबर | Sama banyak | 一樣多 | Стільки ж | おなじ かず | La misma cantidad | Autant de chaque côté | A mesma quantidade | Aynı sayıda | Tanti quanti | 똑같이 | Sama banyak
`);

/** The game's music. Its tune goes up and down like a seesaw. */
const seesaw: Song = {
  bpm: 108,
  band: 'workshop',
  form: 'AAB',
  parts: {
    A: {
      chords: 'G D Em C G Am D7 G',
      tune: `G4 . D5 . G4 . D5 . | F#5 . A4 . F#5 - . . | E5 . B4 . G5 . B4 . | E5 - D5 C5 G4 - . .
        B4 . G5 . B4 . G5 . | A5 . E5 . C5 - . . | D5 . F#5 . A5 . F#5 . | G5 - D5 - G4 - . .`,
    },
    B: {
      second: true,
      chords: 'C G Am D C G D7 G',
      tune: `E5 - G5 - E5 - C5 - | D5 - G5 - D5 - B4 - | C5 - E5 - A5 - G5 - | F#5 - E5 - D5 - . .
        E5 G5 E5 C5 E5 - G5 - | D5 G5 D5 B4 D5 - G5 - | F#5 - D5 - C5 - A4 - | G4 - - - . . . .`,
    },
  },
};

const PICTURES = 'img/crumbix/games/compare/';
const SOUNDS = 'audio/crumbix/games/compare/';
/**
 * Used as shorthand keys below, so these shared sounds also get a path in this game's own folder,
 * where config.ts looks for them.
 */
const { system_correct_short, system_cling_single } = systemSounds;

/**
 * The names of two sounds run against their use: config.ts plays weight_overload for `tooLight`
 * and weight_underload for `tooHeavy`, so the pairs must stay crossed. The pack's patterns take in
 * sounds that start with food_, s or weight_, which leaves out compare_icon and the music.
 */
export default {
  skeletons: { 'img/minigame_icons/COMPARE/icon_compare': compareIcon },
  atlases: { [`${PICTURES}compare_anim`]: machines },
  pictures: { [`${PICTURES}compare_bg`]: workshop },
  sheets: { [`${PICTURES}game_compare`]: furniture },
  music: { [`${SOUNDS}compare_mini_game_music_2`]: seesaw },
  loops: { [`${SOUNDS}food_cart_wheels_loop_2`]: softer(0.8, engine(1.2, 1.3, 1.3)) },
  effects: inFolder(SOUNDS, {
    compare_icon: [...whistle(500, 900), ...later(0.5, whistle(900, 500)), ...later(1.1, softer(0.6, ding()))],
    shelf_enter: [...softer(0.7, slide(1.5)), ...later(0.42, softer(0.5, knock(1.3)))],
    weight_kick: [...thud(1.3), ...softer(0.3, chime('D5'))],
    weight_kick_1: [...softer(0.7, thud(1.7)), ...softer(0.4, chime('A5'))],
    weight_overload: balanceSounds.tooLight,
    weight_underload: balanceSounds.tooHeavy,
    scales_true: balanceSounds.level,
    system_correct_short,
    system_cling_single,
  }),
  packs: { [`${PICTURES}compare`]: [`${PICTURES}*`, ...['food_', 's', 'weight_'].map((start) => `${SOUNDS}${start}*`)] },
  texts,
  words: { [`${SOUNDS}<lang>/compare`]: spoken(texts.minigame_compare!) },
} satisfies Art;
