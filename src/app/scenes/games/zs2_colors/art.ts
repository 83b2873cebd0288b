/*
 * Lists everything that is drawn, synthesised or spoken for the colours game, each under the path
 * of the file it stands for. Pictures and shared washing sounds come from other modules, while the
 * sounds of the tap and of scrubbing are built here from voices. The default export ties them
 * together, and its packs decide which files are loaded as a group.
 */
import type { Art } from '#workshop/art';
import { bubbles, knock, later, softer, sparkle } from '#workshop/sound/effects';
import type { Voice } from '#workshop/sound/synth';
import { inFolder, spoken, writtenTexts } from '#workshop/speech/words';
import { DIRTS } from '../washingBase/config.ts';
import { splashes } from '../washingBase/pictures/water.ts';
import { iconSound, washEffects, washLoops } from '../washingBase/sounds.ts';
import { colorsIcon } from './icon.ts';
import { clouds, garden, kran, strips } from './pictures/garden.ts';
import { tractor, wagon } from './pictures/train.ts';

/**
 * The first row names the languages, and each cell below belongs to the language in the same
 * column, so the order of the cells matters.
 */
const texts = writtenTexts(`
  | en-us | ru-ru | zh-cn | de | hi | ms | zh-TW | uk | ja | es-MX | fr | pt-BR | tr | it | ko | id
  minigame_zs2_colors | Colors | Цвета | 颜色 | Farben | रंग | Warna | 顏色 | Кольори | いろ | Colores | Les couleurs | Cores | Renkler | I colori | 색깔 | Warna
`);

/** The sound of the tap when it is turned. */
const crane_open: Voice[] = [
  ...softer(0.5, knock(1.6)),
  { wave: 'soft', glide: [900, 1300, 1100], length: 0.18, at: 0.05, attack: 0.03, fall: 1.5, gain: 0.3 },
];

/** The sound of scrubbing, with bubbles. */
const washing_dirt: Voice[] = [
  ...[0, 1, 2, 3, 4, 5].map(
    (i): Voice => ({
      wave: 'noise',
      glide: i % 2 ? [1500, 900] : [900, 1700],
      length: 0.2,
      at: i * 0.22,
      attack: 0.08,
      fall: 1.5,
      gain: 0.35,
    }),
  ),
  ...later(0.1, softer(0.35, bubbles(12))),
];

/**
 * Both the sound entries and the pack patterns start with this folder, which keeps them in step.
 */
const AUDIO = 'audio/zs2/games/colors/';

/**
 * Each name in DIRTS gets a picture of 300 by 300 whose shape depends on its position in that
 * list, so a new order changes the drawings. The game's pack takes sounds by the start of their
 * names: washing_ matches washing_dirt, and a sound with a start that is not listed stays out.
 */
export default {
  skeletons: {
    'img/zs2/minigame_icons/colors/zs2_icon_colors': colorsIcon,
    ...inFolder('img/zs2/games/colors/', { tractor: wagon, tractor_head: tractor, kran, clouds }),
  },
  sheets: inFolder('img/zs2/games/colors/', {
    colors: garden,
    dirt: Object.fromEntries(DIRTS.map((name, i) => [name, { size: [300, 300] as [number, number], shapes: splashes(i) }])),
  }),
  pictures: inFolder('img/zs2/games/colors/', strips),
  effects: inFolder(AUDIO, { ...washEffects, crane_open, colors_icon: iconSound(sparkle()) }),
  loops: inFolder(AUDIO, { ...washLoops, washing_dirt }),
  packs: {
    'audio/zs2/map/<lang>': [`${AUDIO}<lang>/colors.mp3`, `${AUDIO}colors_icon.mp3`],
    'img/zs2/games/colors/colors': [
      'img/zs2/games/colors/*',
      'img/zs2/friends/animal_parts.*',
      ...['system_', 'car_', 'forklift_', 'washing_', 'crane_'].map((start) => `${AUDIO}${start}*`),
    ],
  },
  texts,
  words: { [`${AUDIO}<lang>/colors`]: spoken(texts.minigame_zs2_colors!) },
} satisfies Art;
