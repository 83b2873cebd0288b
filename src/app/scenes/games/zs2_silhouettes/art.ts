/*
 * Collects everything the workshop generates for the shadow game: animated figures, sheets, tiled
 * pictures, sounds and the spoken title. The keys are the resource paths under which the game's
 * config and metadata ask for them, so a renamed key must change there too. The packs then decide
 * which of these files are delivered together.
 */
import type { Art } from '#workshop/art';
import { chime, ding, engine, knock, later, pick, softer, sparkle } from '#workshop/sound/effects';
import type { Voice } from '#workshop/sound/synth';
import { systemSounds } from '#workshop/sound/systemSounds';
import { inFolder, spoken, writtenTexts } from '#workshop/speech/words';
import { shopDance } from '../silhouettesBase/pictures/dance.ts';
import { silhouettesIcon } from './icon.ts';
import { cashbox } from './pictures/cashbox.ts';
import { scooter } from './pictures/scooter.ts';
import { counter, floor, shopSheet } from './pictures/shop.ts';

/**
 * The cells of a row follow the order of the languages in the header, and the first cell is the
 * key by which `words` below finds the title.
 */
const texts = writtenTexts(`
  | en-us | ru-ru | zh-cn | de | hi | ms | zh-TW | uk | ja | es-MX | fr | pt-BR | tr | it | ko | id
  minigame_zs2_silhouettes | Shadows | Чья тень? | 找影子 | Schatten | परछाई | Bayang-bayang | 找影子 | Чия тінь? | かげは どれ？ | Sombras | Les ombres | Sombras | Gölgeler | Le ombre | 그림자 | Bayangan
`);

const { system_correct_short, system_single_click } = systemSounds;

/**
 * The first argument of `later` delays a voice. In `cashbox` the knock comes at once, the chime at
 * 0.08 and the softer sparkle at 0.24, so the drawer is heard before the bell.
 */
const sounds: Record<string, Voice[]> = {
  icon_sound: [...pick(), ...later(0.3, ding())],
  /** Sound of the cash box: the drawer springs open, and the bell rings. */
  cashbox: [...knock(0.8), ...later(0.08, chime('E6 B6', 0.1)), ...later(0.24, softer(0.4, sparkle(1.2)))],
  system_correct_short,
  system_single_click,
};

/**
 * The numbers given to `shopDance` repeat the shelf places from the config, converted from the
 * machine's origin to that of the dance. The machine stands at y 905 and the dance at the screen's
 * centre; with a centre of 540, shelf -528 becomes -528 + 905 - 540 = -163. If the shelves move,
 * these must follow. The icon sound is listed only in the map's pack, not in the game's own.
 */
export default {
  skeletons: {
    'img/zs2/minigame_icons/silhouettes/zs2_icon_silhouettes': silhouettesIcon,
    ...inFolder('img/zs2/games/silhouettes/', {
      silhouettes_scooter: scooter,
      cashbox,
      shop_dance: shopDance([-230, -40, 170], [-163, 71, 305]),
    }),
  },
  sheets: { 'img/zs2/games/silhouettes/bg_silhouettes': shopSheet },
  pictures: inFolder('img/zs2/games/silhouettes/', { floor_tile: floor, table_tile: counter }),
  effects: inFolder('audio/zs2/games/silhouettes/', sounds),
  loops: { 'audio/zs2/games/silhouettes/cart_loop': engine(1.2) },
  packs: {
    'audio/zs2/map/<lang>': ['audio/zs2/games/silhouettes/<lang>/silhouettes.mp3', 'audio/zs2/games/silhouettes/icon_sound.mp3'],
    'img/zs2/games/silhouettes/silhouettes': [
      'img/zs2/games/silhouettes/*',
      'img/zs2/friends/animal_parts.*',
      'audio/zs2/games/silhouettes/cart_loop.mp3',
      'audio/zs2/games/silhouettes/cashbox.mp3',
      'audio/zs2/games/silhouettes/system_*',
    ],
  },
  texts,
  words: {
    'audio/zs2/games/silhouettes/<lang>/silhouettes': spoken(texts.minigame_zs2_silhouettes!),
  },
} satisfies Art;
