/*
 * Gathers everything the workshop makes for the puzzles game: the icon, the picture sheet, sounds,
 * the written and spoken title, and the packs that bundle them. The paths here are the ones the
 * game's config and metadata load by, so a renamed path must change there too.
 */
import type { Art } from '#workshop/art';
import { chime, later, softer, whoosh } from '#workshop/sound/effects';
import { systemSounds } from '#workshop/sound/systemSounds';
import { inFolder, spoken, writtenTexts } from '#workshop/speech/words';
import { puzzlesIcon } from './icon.ts';
import { studio } from './pictures/studio.ts';

/**
 * The first row gives the languages and the next row an id with its texts in the same column
 * order. A new language needs a cell in both.
 */
const texts = writtenTexts(`
  | en-us | ru-ru | zh-cn | de | hi | ms | zh-TW | uk | ja | es-MX | fr | pt-BR | tr | it | ko | id
  minigame_zs2_puzzles | Puzzles | Пазлы | 拼一拼 | Puzzle | चित्र पहेली | Susun gambar | 拼一拼 | Пазли | パズル | Rompecabezas | Puzzles | Quebra-cabeça | Yapboz | Puzzle | 퍼즐 | Susun gambar
`);

/**
 * The spoken title and the icon's sound go into the map's pack, so they can play before the game's
 * own pack is loaded. The pattern `system_*` picks up the two system sounds but leaves out
 * `puzzles_icon`.
 */
export default {
  skeletons: { 'img/zs2/minigame_icons/puzzles/zs2_icon_puzzles': puzzlesIcon },
  sheets: { 'img/zs2/games/puzzles/puzzles': studio },
  effects: inFolder('audio/zs2/games/puzzles/', {
    puzzles_icon: [...softer(0.7, whoosh(1.3)), ...later(0.4, chime('E5 G5 C6'))],
    system_correct_short: systemSounds.system_correct_short,
    system_whoosh: systemSounds.system_whoosh,
  }),
  texts,
  words: {
    'audio/zs2/games/puzzles/<lang>/puzzles': spoken(texts.minigame_zs2_puzzles!),
  },
  packs: {
    'audio/zs2/map/<lang>': ['audio/zs2/games/puzzles/<lang>/puzzles.mp3', 'audio/zs2/games/puzzles/puzzles_icon.mp3'],
    'img/zs2/games/puzzles/puzzles': ['img/zs2/games/puzzles/*', 'audio/zs2/games/puzzles/system_*'],
  },
} satisfies Art;
