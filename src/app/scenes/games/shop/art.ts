/*
 * Gathers everything the shop game shows and plays into one table, keyed by file path. Pictures
 * and skeletons come from the drawing modules, while the tune, the unicorn's whinny and the dance
 * events are built here. The paths must agree with the names that `config.ts`, `game.ts` and
 * `draft.ts` ask for, so a renamed key has to change there too. The dance takes its positions from
 * `machineSize.ts`, which the game also uses to place the characters.
 */
import type { Art } from '#workshop/art';
import { clip, event } from '#workshop/figures/motion';
import type { Prop } from '#workshop/figures/prop';
import type { Song } from '#workshop/sound/band';
import { chime, engine, horn, later, softer, sparkle, syllable } from '#workshop/sound/effects';
import { systemSounds } from '#workshop/sound/systemSounds';
import { inFolder, spoken, writtenTexts } from '#workshop/speech/words';
import { shopDance } from '../silhouettesBase/pictures/dance.ts';
import { shopIcon } from './icon.ts';
import { COLUMNS, MACHINE, SHELVES, STAGE } from './machineSize.ts';
import { cat } from './pictures/cat.ts';
import { machine } from './pictures/machine.ts';
import { park } from './pictures/park.ts';
import { scooter } from './pictures/scooter.ts';

/**
 * The key in the first column, `minigame_shop`, is also used at the end of the export, where the
 * same texts become the spoken name of the game.
 */
const texts = writtenTexts(`
  | en-us | ru-ru | zh-cn | de | hi | ms | zh-TW | uk | ja | es-MX | fr | pt-BR | tr | it | ko | id
  minigame_shop | Shop | Магазин | 商店 | Kaufladen | दुकान | Kedai | 商店 | Крамниця | おみせやさん | La tienda | Le magasin | A loja | Dükkân | Il negozio | 가게 | Toko
`);

/** A tune that sounds like a barrel organ at a fair. */
const fair: Song = {
  bpm: 116,
  band: 'picnic',
  form: 'AABA',
  parts: {
    A: {
      chords: 'F F Gm C7 F Bb F/C7 F',
      tune: `C5 . A4 C5 F5 - C5 - | A5 G5 F5 - C5 - . . | D5 . Bb4 D5 G5 - D5 - | E5 F5 G5 - C5 - . .
        C5 . A4 C5 F5 - A5 - | Bb5 - F5 - D5 - F5 - | A5 - F5 - G5 - E5 - | F5 - - - . . . .`,
    },
    B: {
      second: true,
      chords: 'Bb F C7 F Bb Dm Gm C7',
      tune: `D5 - F5 - D5 - Bb4 - | C5 - F5 - C5 - A4 - | G4 A4 Bb4 C5 E5 - G5 - | F5 - C5 - A4 - . .
        D5 - F5 - Bb5 - F5 - | A5 - F5 - D5 - . . | G5 F5 D5 - Bb4 - D5 - | C5 - E5 - G5 - . .`,
    },
  },
};

/**
 * Columns and shelves are measured from the machine's origin, but the dance is drawn around
 * `STAGE`, so both are converted. The first column becomes -212 + 420 - 370 = -162, and the first
 * shelf -568 + 460 - 0 = -108. Without this, the dancers would not start where the characters
 * stand.
 */
const stage = shopDance(
  COLUMNS.map((x) => x + MACHINE.x - STAGE.x),
  SHELVES.map((y) => y + MACHINE.y - STAGE.y),
);
/** Events in each dance, with their times in seconds. At each of them, the game makes the dancers show an emotion. */
const jumps = [0.5, 3.5, 6.5, 9.5].map((time) => event(time, 'jump'));
/**
 * Each clip keeps its name, length and steps, and gets the same four events. `clips` must come
 * after `...stage`, or the clips without events would replace these.
 */
const dance: Prop = {
  ...stage,
  clips: Object.fromEntries(Object.entries(stage.clips).map(([name, steps]) => [name, clip(steps.length, steps, ...jumps)])),
};

/** The sound of a unicorn: a whinny that falls in pitch, and a tinkle. */
const unicorn = [
  syllable('ie', [620, 1050, 980], 0.3, {}, { vibrato: 0.05 }),
  ...[900, 810, 720, 620].flatMap((pitch, i) => later(0.3 + i * 0.11, [syllable('e', [pitch, pitch * 0.88], 0.1)])),
  ...later(0.4, softer(0.35, sparkle())),
];

const IMAGES = 'img/crumbix/games/shop/';
const AUDIO = 'audio/crumbix/games/shop/';

/**
 * The icon has its own folder, so its key is written in full instead of going through `inFolder`.
 * The pack takes all pictures of the game, but only the sounds named in its list. `satisfies`
 * checks the table against `Art` without widening its type.
 */
export default {
  skeletons: {
    'img/minigame_icons/SHOP/icon_shop': shopIcon,
    ...inFolder(IMAGES, { shop_bg_anims: park, cat_control: cat, shop_scooter_anim: scooter, shop_dance: dance }),
  },
  pictures: { [`${IMAGES}shop_machine`]: machine },
  music: { [`${AUDIO}shop_mini_game_music`]: fair },
  effects: inFolder(AUDIO, {
    shop_icon: [...softer(0.6, horn(1.3)), ...later(0.6, chime('F5 A5 C6'))],
    system_correct_short: systemSounds.system_correct_short,
    unicorn,
  }),
  loops: { [`${AUDIO}cart_loop`]: engine(1.2, 1.3, 1.3) },
  packs: { [`${IMAGES}shop`]: [`${IMAGES}*`, `${AUDIO}cart_loop.mp3`, `${AUDIO}unicorn.mp3`, `${AUDIO}system_*`] },
  texts,
  words: { [`${AUDIO}<lang>/shop`]: spoken(texts.minigame_shop!) },
} satisfies Art;
