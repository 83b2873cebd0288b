/*
 * Collects the game's drawn pictures, song, sound effects and texts into one exported object,
 * keyed by file path. The game's `config.ts` asks for the same file names, so a name changed here
 * must change there too. `satisfies` checks the object against `Art` without widening its type.
 */
import type { Art } from '#workshop/art';
import type { Song } from '#workshop/sound/band';
import { boing, chime, knock, later, slide, softer, thud, whistle, whoosh } from '#workshop/sound/effects';
import { inFolder, spoken, writtenTexts } from '#workshop/speech/words';
import { countToFiveIcon } from './icon.ts';
import { crumbs, cupboard, door, plate, porthole, poster, wall } from './pictures/pantry.ts';

/**
 * The first row names the languages and the next one starts with the key of the text, so its cells
 * must keep the order of the languages. The spoken words below are made from the same entry.
 */
const texts = writtenTexts(`
  | en-us | ru-ru | zh-cn | de | hi | ms | zh-TW | uk | ja | es-MX | fr | pt-BR | tr | it | ko | id
  minigame_countToFive | Count to five | Считаем до пяти | 数到五 | Zähl bis fünf | पाँच तक गिनो | Kira hingga lima | 數到五 | Рахуємо до п’яти | 5まで かぞえよう | Cuenta hasta cinco | Compte jusqu’à cinq | Conte até cinco | Beşe kadar say | Conta fino a cinque | 다섯까지 세어요 | Hitung sampai lima
`);

/** A tune that begins with five rising notes. */
const fiveSteps: Song = {
  bpm: 98,
  band: 'workshop',
  form: 'AAB',
  parts: {
    A: {
      chords: 'F C Dm Bb F Gm C7 F',
      tune: `F4 . G4 . A4 . Bb4 . | C5 - - - G5 - E5 - | D5 . F5 . A5 - F5 - | F5 - D5 - Bb4 - . .
        A4 . C5 . F5 . A5 . | G5 - - - D5 - Bb4 - | C5 . E5 . G5 - E5 - | F5 - - - . . . .`,
    },
    B: {
      second: true,
      chords: 'Bb F Gm C Bb F C7 F',
      tune: `D5 - F5 - Bb5 - - - | A5 - F5 - C5 - - - | Bb4 - D5 - G5 - F5 - | E5 - - - C5 - . .
        D5 - F5 - Bb5 - A5 G5 | A5 - - - F5 - C5 - | C5 - Bb4 - A4 - G4 - | F4 - - - . . . .`,
    },
  },
};

const PICTURES = 'img/crumbix/games/count_to_five/';
/**
 * The pack below takes in effects by the prefixes `door_` and `pandapers_`, so an effect with
 * another prefix, like the icon's chime, is not matched by its patterns.
 */
const SOUNDS = 'audio/crumbix/games/count_to_five/';

export default {
  skeletons: { 'img/minigame_icons/COUNT_TO_FIVE/icon_countToFive': countToFiveIcon, [`${PICTURES}door`]: door },
  pictures: inFolder(PICTURES, { bg: wall, porthole, poster, cupboard, plate, crumbs }),
  music: { [`${SOUNDS}zs_mini_game_music_1`]: fiveSteps },
  effects: inFolder(SOUNDS, {
    counttofive_icon: chime('F5 G5 A5 Bb5 C6', 0.22),
    pandapers_konecigri: [...softer(0.5, whistle(400, 1100)), ...later(0.1, softer(0.8, boing(1.3)))],
    door_mech: [...softer(0.6, knock(1.3)), ...later(0.06, softer(0.4, chime('E6 A6', 0.07)))],
    door_creak: [...softer(0.6, slide(0.9)), ...softer(0.5, whoosh(1.3))],
    door_close: [...thud(1.2), ...later(0.24, softer(0.4, knock(0.9)))],
  }),
  packs: { [`${PICTURES}count_to_five`]: [`${PICTURES}*`, `${SOUNDS}door_*`, `${SOUNDS}pandapers_*`, 'fonts/1999.woff2'] },
  texts,
  words: {
    [`${SOUNDS}<lang>/count_to_five`]: spoken(texts.minigame_countToFive!),
  },
} satisfies Art;
