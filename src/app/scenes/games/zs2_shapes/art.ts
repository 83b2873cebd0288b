/*
 * Gathers the pictures, sounds, words and packs of the shape garden into one table, keyed by file
 * name. The rows of `shapeRows` drive much of it: each row gives a body, a head, a mask, an
 * outline figure and a pack of its own. `resources` in config.ts asks for the same names when the
 * game loads, so a key changed here must change there too.
 */
import type { Art } from '#workshop/art';
import { driftingClouds } from '#workshop/scenery/sky';
import { boing, bubbles, cry, engine, horn, later, softer } from '#workshop/sound/effects';
import { giggle } from '#workshop/sound/laughter';
import { motorIdles, motorRuns } from '#workshop/sound/traffic';
import { inFolder, spoken, writtenTexts } from '#workshop/speech/words';
import { water, wateringCan } from '../tracing/pictures/waterworks.ts';
import { gurgle, shower, sprout, valveSqueak } from '../tracing/sounds.ts';
import { plants, shapeRows } from './config.ts';
import { shapesIcon } from './icon.ts';
import { car } from './pictures/car.ts';
import { garden } from './pictures/garden.ts';
import { plantOf } from './pictures/plants.ts';
import { rig, shapeFigure, tap } from './pictures/plumbing.ts';

/**
 * Ends with a slash, because the packs join it directly to the start of a file name. The paths in
 * config.ts have `static/` in front, and these do not.
 */
const IMG = 'img/zs2/games/shapes/';
const AUDIO = 'audio/zs2/games/shapes/';

/**
 * The first row names the languages, and a cell belongs to the language at the same position. The
 * key in the second row must stay equal to the one that `words` reads from `texts` for the spoken
 * name.
 */
const texts = writtenTexts(`
  | en-us | ru-ru | zh-cn | de | hi | ms | zh-TW | uk | ja | es-MX | fr | pt-BR | tr | it | ko | id
  minigame_zs2_shapes | Shape garden | Сад фигур | 形状花园 | Formengarten | आकारों का बगीचा | Taman bentuk | 形狀花園 | Сад фігур | かたちのはたけ | Huerto de formas | Jardin des formes | Horta das formas | Şekil bahçesi | Orto delle forme | 모양 정원 | Kebun bentuk
`);

/**
 * Calls `plantOf` once for each row, so that the body, the head and the mask of a plant come from
 * the same result. ARBUZ, for example, gives `ARBUZ_BODY_CONTROL`, `ARBUZ_HEAD_CONTROL` and
 * `ARBUZ_MASK`.
 */
const grown = shapeRows.map((row) => ({ name: row.name, ...plantOf(row) }));

/** Returns one of five giggles, which differ in vowel, pitch and length. */
const laugh = (kind: number) => cry(giggle(516 + kind * 54, { vowel: 'ieaie'[kind], count: 3 + (kind % 3) }));

/**
 * The garden pack selects files by how their names start: `wa` takes both `water` and `washes`,
 * and `car` takes the picture and the tractor's sounds. A new file needs a matching start, or it
 * is left out of that pack.
 */
export default {
  skeletons: {
    'img/zs2/minigame_icons/shapes/zs2_icon_shapes': shapesIcon,
    ...inFolder(IMG, {
      cran: tap,
      car,
      clouds: driftingClouds(),
      LEYKA_CONTROL: wateringCan({ color: '#ff7a59', fall: 390, pour: 'LEYKA', rest: 'start' }),
      ...Object.fromEntries(grown.map(({ name, body }) => [`perses/${name}_BODY_CONTROL`, body])),
      ...Object.fromEntries(grown.map(({ name, head }) => [`perses/${name}_HEAD_CONTROL`, head])),
    }),
  },
  atlases: inFolder(IMG, {
    'shapes/shapes': Object.fromEntries(shapeRows.map((row) => [row.shape, shapeFigure(row)])),
    washes: Object.fromEntries([1, 2, 3, 4].map((count) => [`wash_${count}`, rig(count)])),
  }),
  sheets: inFolder(IMG, {
    bg: garden,
    water,
    pers_mask: Object.fromEntries(grown.map(({ name, mask }) => [`${name}_MASK`, mask])),
  }),
  effects: inFolder(AUDIO, {
    shapes_icon: [...bubbles(11), ...later(1.15, boing(1.3))],
    crane_open: valveSqueak,
    washing_stream: shower,
    eda_poyavlenie: sprout,
    car_start: [...softer(0.6, engine(0.9, 1, 1.7)), ...softer(0.5, horn())],
    car_stop: softer(0.6, engine(0.6, 1.5, 0.8)),
    ...Object.fromEntries(plants.laughs.map((key, kind) => [key, laugh(kind)])),
  }),
  loops: inFolder(AUDIO, {
    gurgling: gurgle(0.45),
    car_moving: softer(0.6, motorRuns),
    car_waiting: softer(0.6, motorIdles),
  }),
  packs: {
    'audio/zs2/map/<lang>': [`${AUDIO}<lang>/shapes.mp3`, `${AUDIO}shapes_icon.mp3`],
    [`${IMG}garden`]: [
      'fonts/1999.woff2',
      'img/zs2/friends/animal_parts.*',
      ...['bg.', 'car', 'clouds', 'cran', 'LEYKA', 'pers_mask', 'wa', 'shapes/'].map((start) => `${IMG}${start}*`),
      ...['car', 'crane', 'eda', 'gurgling', 'laugh', 'washing'].map((start) => `${AUDIO}${start}*`),
    ],
    ...Object.fromEntries(grown.map(({ name }) => [`${IMG}perses/${name}`, [`${IMG}perses/${name}_*`]])),
  },
  texts,
  words: { [`${AUDIO}<lang>/shapes`]: spoken(texts.minigame_zs2_shapes!) },
} satisfies Art;
