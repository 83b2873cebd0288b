/*
 * Supplies the pictures, sounds and texts of the beach pattern game, stored under the paths at
 * which the game looks for them. The names after the folder must match those that config.ts and
 * game.ts request, such as `tractor`, `unknown` or `tractor_stop`. `packs` then groups the
 * resulting files by pattern, so a file outside these patterns belongs to neither pack.
 */
import type { Art } from '#workshop/art';
import { placed } from '#workshop/figures/pose';
import { chime, engine, horn, later, pop, softer } from '#workshop/sound/effects';
import { systemSounds } from '#workshop/sound/systemSounds';
import { brakes, motorIdles, motorRuns } from '#workshop/sound/traffic';
import { inFolder, spoken, writtenTexts } from '#workshop/speech/words';
import { questionMark } from '../patternsBase/pictures/questionMark.ts';
import { patternsIcon } from './icon.ts';
import { beach } from './pictures/beach.ts';
import { tractor } from './pictures/tractor.ts';

const texts = writtenTexts(`
  | en-us | ru-ru | zh-cn | de | hi | ms | zh-TW | uk | ja | es-MX | fr | pt-BR | tr | it | ko | id
  minigame_zs2_patterns | Who is missing? | Кого не хватает? | 少了谁？ | Wer fehlt? | कौन गायब है? | Siapa yang hilang? | 少了誰？ | Кого бракує? | たりないのは だれ？ | ¿Quién falta? | Qui manque ? | Quem falta? | Kim eksik? | Chi manca? | 누가 빠졌을까? | Siapa yang hilang?
`);

/**
 * Ends with a slash because file names are appended directly.
 */
const IMG = 'img/zs2/games/patterns/';
const AUDIO = 'audio/zs2/games/patterns/';

/**
 * The name recording and the icon sound form a pack of their own for the map, apart from the files
 * for play. The `system_*` and `tractor_*` patterns leave `patterns_icon` out of the second pack,
 * and a new effect with another prefix would need its own pattern there. In `unknown`, x 85 is
 * half of the width of 170.
 */
export default {
  skeletons: { 'img/zs2/minigame_icons/patterns/zs2_icon_patterns': patternsIcon, [`${IMG}tractor`]: tractor },
  sheets: { [`${IMG}patterns`]: beach },
  pictures: { [`${IMG}unknown`]: { w: 170, h: 200, shapes: placed(questionMark('#ff6b4a'), { x: 85, y: 114 }) } },
  effects: inFolder(AUDIO, {
    patterns_icon: [...later(0.45, pop()), ...later(0.8, chime('C5 E5 G5', 0.15))],
    system_cling_single: systemSounds.system_cling_single,
    tractor_stop: brakes,
    tractor_action: [...horn(), ...later(0.2, softer(0.8, engine(1, 1, 1.7)))],
  }),
  loops: inFolder(AUDIO, { tractor_enter: motorRuns, tractor_idle_loop: motorIdles }),
  packs: {
    'audio/zs2/map/<lang>': [`${AUDIO}<lang>/patterns.mp3`, `${AUDIO}patterns_icon.mp3`],
    [`${IMG}patterns`]: [`${IMG}*`, 'img/zs2/friends/animal_parts.*', `${AUDIO}system_*`, `${AUDIO}tractor_*`],
  },
  texts,
  words: { [`${AUDIO}<lang>/patterns`]: spoken(texts.minigame_zs2_patterns!) },
} satisfies Art;
