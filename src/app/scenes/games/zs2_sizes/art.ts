/*
 * Lists what the workshop makes for this game: drawings, sound effects, loops and the spoken
 * title, each under the path of its file. `inFolder` puts the folder before short names, and these
 * have to match the names that the game's config loads, which is why `crate` is filed as `box` and
 * `sock` as `windsock`. The packs then gather these paths, partly by pattern: `system_*` also
 * takes in the rotor loop, because that is named `system_whoosh`.
 */
import type { Art } from '#workshop/art';
import { boing, later } from '#workshop/sound/effects';
import { inFolder, spoken, writtenTexts } from '#workshop/speech/words';
import { effects, forkliftMotor, rotors } from '../sizesBase/sounds.ts';
import { sizesIcon } from './icon.ts';
import { clouds, crate, hills, landscape, road, sky, sock } from './pictures/airfield.ts';
import { heli, tractor } from './pictures/vehicles.ts';

/**
 * Columns are matched by position: the first row names the languages, and a row below needs its
 * cells in the same order.
 */
const texts = writtenTexts(`
  | en-us | ru-ru | zh-cn | de | hi | ms | zh-TW | uk | ja | es-MX | fr | pt-BR | tr | it | ko | id
  minigame_zs2_sizes | Big and small | Большой и маленький | 大大小小 | Groß und klein | बड़ा और छोटा | Besar dan kecil | 大大小小 | Великий і маленький | おおきい ちいさい | Grande y pequeño | Grand et petit | Grande e pequeno | Büyük ve küçük | Grande e piccolo | 크다 작다 | Besar dan kecil
`);

/**
 * The icon's sound is three boings that begin at 0, 0.6 and 1.2. The spoken title is made from the
 * written one, so a change in the table changes both.
 */
export default {
  skeletons: {
    'img/zs2/minigame_icons/sizes/zs2_icon_sizes': sizesIcon,
    ...inFolder('img/zs2/games/sizes/', { heli, tractor, clouds, windsock: sock }),
  },
  sheets: { 'img/zs2/games/sizes/sizes': landscape },
  pictures: inFolder('img/zs2/games/sizes/', { hills, box: crate, roadtile: road, skytile: sky }),
  effects: inFolder('audio/zs2/games/sizes/', {
    ...effects,
    icon_sound: [...boing(0.6), ...later(0.6, boing()), ...later(1.2, boing(1.7))],
  }),
  loops: inFolder('audio/zs2/games/sizes/', { forklift_loop: forkliftMotor, system_whoosh: rotors }),
  packs: {
    'audio/zs2/map/<lang>': ['audio/zs2/games/sizes/<lang>/sizes.mp3', 'audio/zs2/games/sizes/icon_sound.mp3'],
    'img/zs2/games/sizes/sizes': ['img/zs2/games/sizes/*', 'audio/zs2/games/sizes/system_*', 'audio/zs2/games/sizes/forklift_*'],
  },
  texts,
  words: {
    'audio/zs2/games/sizes/<lang>/sizes': spoken(texts.minigame_zs2_sizes!),
  },
} satisfies Art;
