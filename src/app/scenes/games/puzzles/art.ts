/*
 * Declares the art of the jigsaw game: drawings, synthesized sounds, written and spoken names, and
 * the pack that bundles the files. Everything is keyed by output path, built from the two folder
 * constants. These paths and the names below them have to agree with those that the game's
 * `config.ts` and `game.ts` ask for.
 */
import type { Art } from '#workshop/art';
import { boing, chime, knock, later, pick, pop, softer, tap, whoosh } from '#workshop/sound/effects';
import { soundFiles } from '#workshop/sound/files';
import { repeated } from '#workshop/sound/rhythm';
import { songs } from '#workshop/sound/songs';
import type { Voice } from '#workshop/sound/synth';
import { systemSounds } from '#workshop/sound/systemSounds';
import { inFolder, spoken, writtenTexts } from '#workshop/speech/words';
import { puzzlesIcon } from './icon.ts';
import { beach, plate } from './pictures/beach.ts';
import { crab } from './pictures/crab.ts';

const PICTURES = 'img/crumbix/games/puzzles/';
const SOUNDS = 'audio/crumbix/games/puzzles/';

const texts = writtenTexts(`
  | en-us | ru-ru | zh-cn | de | hi | ms | zh-TW | uk | ja | es-MX | fr | pt-BR | tr | it | ko | id
  minigame_puzzles | Jigsaw | Собери картинку | 拼图 | Stück für Stück | टुकड़े जोड़ो | Cantumkan kepingan | 拼圖 | Склади картинку | ジグソーパズル | Junta las piezas | Les morceaux | Junte as peças | Parçaları birleştir | Unisci i pezzi | 조각 맞추기 | Susun kepingan
`);

/** Returns the sound of small feet on sand. `gain` returns the volume for each moment, so that the feet can approach or leave. */
const patter = (gain: (share: number) => number): Voice[] => repeated(12, 0.125, (i) => softer(gain(i / 11), tap(1.5 + (i % 2) * 0.3)));

/**
 * The keys are the lower-case forms of the sound names in `config.ts`, such as `system_slide` for
 * `System_Slide`. The crab's steps swell from 0.08 to 0.25 as it enters and fade back to 0.08 as
 * it leaves.
 */
const effects: Record<string, Voice[]> = {
  system_slide: systemSounds.system_slide,
  system_whoosh: systemSounds.system_whoosh,
  system_correct_long: systemSounds.system_correct_long,
  shuffle_pieces: [...[0, 1, 2, 3, 4].flatMap((i) => later(i * 0.06, pop(0.8 + i * 0.15))), ...later(0.1, softer(0.7, whoosh(0.8)))],
  crab_claw: softer(0.3, [...knock(2.2), ...later(0.05, knock(2.7))]),
  crab_enter: patter((share) => 0.08 + share * 0.17),
  crab_away: patter((share) => 0.25 - share * 0.17),
  crab_turn_1: softer(0.25, boing(1.6)),
};

/**
 * `puzzles_icon` is added to the effects only here, so the list of sound files for the pack, which
 * is made from `effects`, does not include it.
 */
export default {
  skeletons: { 'img/minigame_icons/PUZZLES/icon_puzzles': puzzlesIcon, [`${PICTURES}crab`]: crab },
  pictures: inFolder(PICTURES, { bg: beach, plate1: plate('#5cc2f0'), plate2: plate('#b79cf5'), plate3: plate('#7fd67a') }),
  music: { [`${SOUNDS}zs_mini_game_music_2`]: songs.journey },
  effects: inFolder(SOUNDS, { ...effects, puzzles_icon: [...pick(), ...later(0.3, chime('D5 A5 D6'))] }),
  texts,
  words: { [`${SOUNDS}<lang>/puzzles`]: spoken(texts.minigame_puzzles!) },
  packs: { [`${PICTURES}puzzles`]: [`${PICTURES}*`, ...soundFiles(SOUNDS, effects)] },
} satisfies Art;
