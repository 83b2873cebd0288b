/*
 * Collects the drawings, sounds and texts of the game under the asset paths at which they are to
 * be found. `inFolder` puts the folder before each short name, and `packs` then groups the
 * finished paths into bundles. The file names must agree with those in `config.ts`, which loads
 * them.
 */
import type { Art } from '#workshop/art';
import { chime, engine, knock, later, slide, softer, thud, whistle } from '#workshop/sound/effects';
import type { Voice } from '#workshop/sound/synth';
import { inFolder, spoken, writtenTexts } from '#workshop/speech/words';
import { balanceSounds } from '../comparingBase/sounds.ts';
import { comparingIcon } from './icon.ts';
import { balance } from './pictures/balance.ts';
import { cart } from './pictures/cart.ts';
import { dresser, floor, garland, shelf, things, wall } from './pictures/hall.ts';
import { weight } from './pictures/weight.ts';

/**
 * The first row lists the languages, and each further row has its key and then one text per
 * language in the same order. The key is used again below with `!`, so the compiler does not
 * notice if the row is renamed.
 */
const texts = writtenTexts(`
  | en-us | ru-ru | zh-cn | de | hi | ms | zh-TW | uk | ja | es-MX | fr | pt-BR | tr | it | ko | id
  minigame_zs2_comparing | The scales | Весы | 天平 | Die Waage | तराज़ू | Penimbang | 天平 | Терези | てんびん | La balanza | La balance | A balança | Terazi | La bilancia | 저울 | Timbangan
`);

/**
 * `weight_few` has the `tooHeavy` sound and `weight_too_much` the `tooLight` one, the same pairing
 * as in `config.ts`. Change it in both places or not at all.
 */
const sounds: Record<string, Voice[]> = {
  compare_icon: [...whistle(400, 800), ...later(0.5, whistle(800, 400))],
  shelf: [...softer(0.7, slide(1.2)), ...later(0.42, softer(0.6, knock(0.8)))],
  weight: [...thud(1.5), ...softer(0.5, knock(1.5))],
  /** Played when a weight lands on other weights. */
  weight_kick_1: [...softer(0.7, thud(1.8)), ...softer(0.5, chime('G6'))],
  weight_equals: balanceSounds.level,
  weight_few: balanceSounds.tooHeavy,
  weight_too_much: balanceSounds.tooLight,
};

/**
 * The pattern `weight*` covers five effects, from `weight` to `weight_too_much`. A sound with a
 * different beginning must be listed by itself, as `cart` and `shelf` are. The icon's sound and
 * the spoken name are in the map's pack instead.
 */
export default {
  skeletons: {
    'img/zs2/minigame_icons/comparing/zs2_icon_comparing': comparingIcon,
    ...inFolder('img/zs2/games/comparing/', {
      zs2_comparing_libra: balance,
      zs2_comparing_cart: cart,
      zs2_comparing_weight: weight,
    }),
  },
  sheets: { 'img/zs2/games/comparing/hall': things },
  pictures: inFolder('img/zs2/games/comparing/', {
    zs2_comparing_shelf: shelf,
    zs2_comparing_rack: dresser,
    up_tile: garland,
    floor_tile: floor,
    wall_tile: wall,
  }),
  effects: inFolder('audio/zs2/games/comparing/', sounds),
  loops: { 'audio/zs2/games/comparing/cart': engine(1.2) },
  packs: {
    'audio/zs2/map/<lang>': ['audio/zs2/games/comparing/<lang>/comparing.mp3', 'audio/zs2/games/comparing/compare_icon.mp3'],
    'img/zs2/games/comparing/comparing': [
      'img/zs2/games/comparing/*',
      'audio/zs2/games/comparing/cart.mp3',
      'audio/zs2/games/comparing/shelf.mp3',
      'audio/zs2/games/comparing/weight*',
    ],
  },
  texts,
  words: { 'audio/zs2/games/comparing/<lang>/comparing': spoken(texts.minigame_zs2_comparing!) },
} satisfies Art;
