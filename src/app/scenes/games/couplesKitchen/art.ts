/*
 * Collects the pictures, the saucepan skeleton, the title translations and the spoken title of the
 * kitchen game, keyed by output path. It defines no effects of its own and packs the shared sound
 * files with its folder.
 */
import type { Art } from '#workshop/art';
import { inFolder, spoken, writtenTexts } from '#workshop/speech/words';
import { crumbixSoundFiles } from '../couplesBase/sounds.ts';
import { kitchenIcon } from './icon.ts';
import { saucepan } from './pictures/saucepan.ts';
import { cupboards, shelves, wall } from './pictures/shelves.ts';

const texts = writtenTexts(`
  | en-us | ru-ru | zh-cn | de | hi | ms | zh-TW | uk | ja | es-MX | fr | pt-BR | tr | it | ko | id
  minigame_couplesKitchen | In the kitchen | На кухне | 在厨房里 | In der Küche | रसोई में | Di dapur | 在廚房裡 | На кухні | だいどころ | En la cocina | Dans la cuisine | Na cozinha | Mutfakta | In cucina | 부엌에서 | Di dapur
`);

const FOLDER = 'img/crumbix/games/couples/kitchen/';

/**
 * The file names have to match those that `config.ts` loads, and the pack name the one in
 * `game.ts`. The sheet "couples_kitchen" holds the frames that the draft uses, such as WINDOW and
 * SHELF.
 */
export default {
  skeletons: {
    'img/minigame_icons/COUPLES/KITCHEN/icon_couples_kitchen': kitchenIcon,
    [`${FOLDER}couples_saucepan`]: saucepan,
  },
  sheets: { [`${FOLDER}couples_kitchen`]: shelves },
  pictures: inFolder(FOLDER, { tiles: wall, cupboards }),
  packs: { [`${FOLDER}kitchen`]: [`${FOLDER}*`, ...crumbixSoundFiles] },
  texts,
  words: { 'audio/crumbix/games/couples/<lang>/couples_kitchen': spoken(texts.minigame_couplesKitchen!) },
} satisfies Art;
