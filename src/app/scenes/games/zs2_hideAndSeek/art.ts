/*
 * Gathers the game's pictures, synthesised sounds and title into one table that is keyed by file
 * path. Pictures come from the drawing modules, while sounds are lists of voices that `at` and
 * `later` place in time. The keys match the file names that config.ts and game.ts use, so a rename
 * has to be made on both sides.
 */
import type { Art } from '#workshop/art';
import { boing, bubbles, crunch, knock, later, pop, softer, splash, syllable, thud, whistle } from '#workshop/sound/effects';
import type { Voice } from '#workshop/sound/synth';
import { inFolder, spoken, writtenTexts } from '#workshop/speech/words';
import { hideAndSeekIcon } from './icon.ts';
import { cat, mouse, sausages, spider } from './pictures/animals.ts';
import { barrelTap, bigBarrel, bottle, cookieJar, milkCan } from './pictures/props.ts';
import { pantry } from './pictures/stores.ts';
import { trolley } from './pictures/trolley.ts';

/**
 * The key that starts the second row is read back as a property of `texts` for the spoken title,
 * so both must change together.
 */
const texts = writtenTexts(`
  | en-us | ru-ru | zh-cn | de | hi | ms | zh-TW | uk | ja | es-MX | fr | pt-BR | tr | it | ko | id
  minigame_zs2_hideAndSeek | Hide and seek | Прятки | 捉迷藏 | Verstecken | छुपन छुपाई | Main sorok-sorok | 捉迷藏 | Хованки | かくれんぼ | Las escondidas | Cache-cache | Esconde-esconde | Saklambaç | Nascondino | 숨바꼭질 | Petak umpet
`);

const clink = (pitch: number, at: number): Voice => ({ instrument: 'glockenspiel', glide: [pitch], length: 0.35, at, gain: 0.7 });
/**
 * Takes the time as its only parameter, because `mouse` passes this function straight to `map`,
 * which also hands over the index.
 */
const squeak = (at: number): Voice => ({ glide: [2100, 2900, 2400], length: 0.11, at, attack: 0.02, fall: 1, gain: 0.4 });

/**
 * Times count from the start of each sound. In `spider`, the ten knocks run from 0.28 to 0.28 + 9
 * * 0.07 = 0.91, after the cry of length 0.22.
 */
const sounds: Record<string, Voice[]> = {
  /** Sound of the icon: somebody calls "Cuckoo!" */
  egg_chicken: [
    ...softer(0.5, whistle(900, 400)),
    syllable('u', [620, 640], 0.2, {}, { at: 0.7 }),
    syllable('u', [500, 490], 0.35, {}, { at: 1 }),
  ],
  tomatos: [clink(1900, 0.08), ...later(0.15, bubbles(8)), clink(1700, 1.08)],
  bidon: [clink(520, 0.18), ...later(0.25, softer(0.6, splash(0.8))), ...later(0.7, thud(1.4)), clink(610, 0.8), clink(830, 0.8)],
  barrel: [
    ...knock(0.5),
    ...later(0.18, knock(0.45)),
    ...later(0.3, boing(0.8)),
    ...later(0.95, softer(0.5, splash(0.6))),
    ...later(1.25, knock(0.6)),
  ],
  bottle: [
    ...later(0.22, pop(0.8)),
    { wave: 'noise', glide: [6000, 4500], length: 0.8, at: 0.28, fall: 2, gain: 0.3 },
    ...later(1.13, knock(1.3)),
  ],
  bochka_small: [
    squeak(0),
    { wave: 'noise', glide: [1300, 2400], length: 1.05, at: 0.3, fall: 0.3, gain: 0.35 },
    ...later(0.35, bubbles(11)),
  ],
  spider: [
    syllable('iu', [700, 1000], 0.22),
    ...Array.from({ length: 10 }, (_, i) => later(0.28 + i * 0.07, softer(0.5, knock(2 + i * 0.15)))).flat(),
  ],
  cat: [
    syllable('miau', [520, 780, 700, 480], 0.8, { size: 0.85 }, { at: 0.4 }),
    ...[1.75, 2.35, 2.95].flatMap((at) => [
      ...later(at, softer(0.5, crunch(0.6))),
      syllable('am', [420, 340], 0.22, {}, { at, gain: 0.7 }),
    ]),
  ],
  mouse: [0.4, 0.56, 1.5, 1.66, 1.82, 2.8].map(squeak),
};

/**
 * The knocks are 0.25 apart and the last is at 0.75, so a repeat at 1, where the noise ends, keeps
 * the rhythm even.
 */
const wheels: Voice[] = [
  { wave: 'noise', glide: [260], length: 1, gain: 0.3 },
  ...[0, 0.25, 0.5, 0.75].flatMap((at, i) => later(at, softer(0.35, knock(i % 2 ? 0.6 : 0.75)))),
];

/**
 * Both folders keep their final slash, because names are appended to them directly.
 */
const SOUNDS = 'audio/zs2/games/hideAndSeek/';
const PICTURES = 'img/zs2/games/hideAndSeek/';

/**
 * The title and the icon's sound are in the map's pack, apart from the game's own. There, `b*`
 * covers `bidon`, `barrel`, `bottle` and `bochka_small`, and a sound that fits none of the
 * patterns is left out.
 */
export default {
  skeletons: {
    'img/zs2/minigame_icons/hideAndSeek/zs2_icon_hideAndSeek': hideAndSeekIcon,
    ...inFolder(PICTURES, {
      banka1_control: cookieJar,
      bidon_control: milkCan,
      bochka_big_control: bigBarrel,
      butilka_control: bottle,
      kran_control: barrelTap,
      koshka_pers_control: cat,
      pauk_control: spider,
      sir_dira_control: mouse,
      sosiski: sausages,
      telezhka_control: trolley,
    }),
  },
  sheets: { [`${PICTURES}hide_and_seek`]: pantry },
  effects: inFolder(SOUNDS, sounds),
  loops: inFolder(SOUNDS, { food_cart_wheels_loop_2: wheels }),
  packs: {
    'audio/zs2/map/<lang>': [`${SOUNDS}<lang>/hide_and_seek.mp3`, `${SOUNDS}egg_chicken.mp3`],
    [`${PICTURES}hideAndSeek`]: [
      `${PICTURES}*`,
      'fonts/1999.woff2',
      ...['b*', 'cat*', 'food*', 'mouse*', 's*', 'tomatos*'].map((file) => SOUNDS + file),
    ],
  },
  texts,
  words: { [`${SOUNDS}<lang>/hide_and_seek`]: spoken(texts.minigame_zs2_hideAndSeek!) },
} satisfies Art;
