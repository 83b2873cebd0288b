/*
 * Lists the pictures, sounds, texts and spoken words of the café game in one object, keyed by the
 * paths and names under which they are stored. The drawings come from the icon and picture
 * modules, while the sounds are put together here from short effects.
 */
import type { Art } from '#workshop/art';
import { chime, knock, later, slide, softer, whoosh } from '#workshop/sound/effects';
import { inFolder, spoken, writtenTexts } from '#workshop/speech/words';
import { cafeIcon } from './icon.ts';
import { fair, rollerCoaster, sky } from './pictures/fair.ts';
import { roof, terrace, things } from './pictures/terrace.ts';

const IMG = 'img/zs3/games/numbersFrom1to10/';
const AUDIO = 'audio/zs3/games/zs3_numbersFrom1to10/';

/**
 * The first row names the languages, and the texts below follow the same order, so the third one
 * belongs to zh-cn. Leaving out a cell would shift those after it.
 */
const texts = writtenTexts(`
  | en-us | ru-ru | zh-cn | de | hi | ms | zh-TW | uk | ja | es-MX | fr | pt-BR | tr | it | ko | id
  minigame_zs3_numbersFrom1to10 | Café | Кафе | 咖啡馆 | Café | कैफ़े | Kafe | 咖啡館 | Кафе | カフェ | Cafetería | Le café | Lanchonete | Kafe | Al caffè | 카페 | Kafe
`);

export default {
  skeletons: { 'img/zs3/minigame_icons/numbersFrom1to10/zs3_icon_cafe': cafeIcon, [`${IMG}ROLERCOASTER_CONTROL`]: rollerCoaster },
  sheets: inFolder(IMG, { numbers_from_1_to_10_atlas: things, numbers_from_1_to_10_tiles: { ...fair, ...roof } }),
  pictures: inFolder(IMG, { sky_tile: sky, terrace_tile: terrace }),
  effects: inFolder(AUDIO, {
    numbers_from_1_to_10: [...chime('E5 G5', 0.4), ...later(0.8, chime('C6 E6'))],
    /** Sound for putting down a plate. */
    system_single_click2: [...knock(1.6), ...softer(0.5, chime('E6'))],
    system_slide: softer(0.7, slide()),
    system_whoosh: softer(0.4, whoosh(1.2)),
  }),
  packs: { [`${IMG}cafe`]: [`${IMG}*`, `${AUDIO}system_*`] },
  texts,
  words: {
    [`${AUDIO}<lang>/cafe`]: spoken(texts.minigame_zs3_numbersFrom1to10!),
  },
} satisfies Art;
