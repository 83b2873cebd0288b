/*
 * Lists the drawn and synthesised assets of the box game by the paths under which they are loaded.
 * Pictures come from the modules in `pictures`, while the sounds are put together here from small
 * effects that are delayed with `later` and quietened with `softer`. The packs then group the
 * finished files, and the title serves both as written text and as spoken word.
 */
import type { Art } from '#workshop/art';
import { chime, knock, later, pop, rustle, slide, softer, sparkle, tap, thud } from '#workshop/sound/effects';
import type { Voice } from '#workshop/sound/synth';
import { inFolder, spoken, writtenTexts } from '#workshop/speech/words';
import { curious, giggle } from '../couplesBase/sounds.ts';
import { couplesIcon } from './icon.ts';
import { box } from './pictures/box.ts';
import { cupboard, spinning, wallpaper } from './pictures/cupboard.ts';
import { boxesDance } from './pictures/dance.ts';
import { shutter } from './pictures/shutter.ts';

/**
 * The first row names the languages, and the cells below follow its order. The key in the first
 * column is used again under `words`, so the two have to be renamed together.
 */
const texts = writtenTexts(`
  | en-us | ru-ru | zh-cn | de | hi | ms | zh-TW | uk | ja | es-MX | fr | pt-BR | tr | it | ko | id
  minigame_zs2_couplesBoxes | Find the pairs | Найди пару | 配对找朋友 | Finde die Paare | जोड़ी ढूँढो | Cari pasangan | 配對找朋友 | Знайди пару | おなじのは どれ？ | Busca los pares | Trouve les paires | Ache os pares | Eşini bul | Trova le coppie | 짝 찾기 | Cari pasangan
`);

/** Sound of the icon, in which two characters jump out of their boxes. */
const iconSound: Voice[] = [0, 0.07].map((at, i) => ({
  wave: 'soft',
  glide: [220 + i * 110, 640 + i * 320, 520 + i * 260],
  length: 0.35,
  at,
  fall: 2,
}));

/**
 * Keys are file paths below the couples folder, and `config.ts` loads the sounds by the same
 * paths. The shutter's 13 knocks are spaced by a square root: they fall at 0 s, 0.31 s (i = 3) and
 * 0.62 s (i = 12), so they come ever closer together, until the thud at 0.76 s ends the run.
 */
const boxSounds: Record<string, Voice[]> = {
  'boxes/couples_cover_close': [
    ...softer(0.7, rustle(0.5)).slice(0, 3),
    ...later(0.07, thud(1.3)),
    ...later(0.15, softer(0.5, knock(0.6))),
  ],
  couples_cover_open: [...pop(0.7), ...later(0.03, softer(0.4, slide(1.6))), ...later(0.17, softer(0.8, thud(1.6)))],
  couples_cover_idle: [...softer(0.3, rustle(0.6)).slice(0, 4), ...later(0.08, giggle)],
  'boxes/idle_look_around': later(0.3, curious),
  'boxes/roller_shutters': [
    ...softer(0.6, slide(0.9)),
    ...Array.from({ length: 13 }, (_, i) => later(0.62 * Math.sqrt(i / 12), softer(0.5, knock(0.8 + i * 0.05)))).flat(),
    ...later(0.76, softer(0.5, thud(1.2))),
  ],
  tap: [...tap(0.8), ...softer(0.6, knock(0.7))],
  match_sound: [...chime('G4 C5 E5 G5', 0.08), ...later(0.3, softer(0.5, sparkle()))],
};

/**
 * The spoken title and the icon's sound travel in the map's pack, apart from the sounds of play. A
 * new sound outside the patterns of the second pack needs an entry of its own there.
 */
export default {
  skeletons: {
    'img/zs2/minigame_icons/matching/zs2_icon_matching': couplesIcon,
    ...inFolder('img/zs2/games/couples/boxes/', {
      KOROBKA_CONTROL: box,
      ZHALYUZI_CONTROL: shutter,
      pinwheel: spinning,
      'Box_dance/boxes_dance': boxesDance,
    }),
  },
  sheets: { 'img/zs2/games/couples/boxes/Matching': cupboard },
  pictures: { 'img/zs2/games/couples/boxes/Back_Tile': wallpaper },
  effects: inFolder('audio/zs2/games/couples/', { couples_icon: iconSound, ...boxSounds }),
  packs: {
    'audio/zs2/map/<lang>': ['audio/zs2/games/couples/<lang>/couples.mp3', 'audio/zs2/games/couples/couples_icon.mp3'],
    'img/zs2/games/couples/boxes/boxes': [
      'img/zs2/games/couples/boxes/*',
      'audio/zs2/games/couples/boxes/*',
      'audio/zs2/games/couples/couples_cover_*',
      'audio/zs2/games/couples/match_sound.mp3',
      'audio/zs2/games/couples/tap.mp3',
    ],
  },
  texts,
  words: {
    'audio/zs2/games/couples/<lang>/couples': spoken(texts.minigame_zs2_couplesBoxes!),
  },
} satisfies Art;
