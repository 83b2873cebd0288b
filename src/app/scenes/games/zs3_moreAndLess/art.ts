/*
 * Lists the art, sounds and texts of the game under the paths where they are loaded. Pictures come
 * from the drawing modules, while the sounds are composed here from basic effects. The tables
 * share their keys with the file names, so renaming a key also renames the file.
 */
import type { Art } from '#workshop/art';
import { bubbles, tap as click, ding, engine, knock, later, slide, softer, splash, thud, whoosh } from '#workshop/sound/effects';
import { soundFiles } from '#workshop/sound/files';
import { inFolder, spoken, writtenTexts } from '#workshop/speech/words';
import { factoryIcon } from './icon.ts';
import { belt, fittings, pool, wall, water } from './pictures/hall.ts';
import { arm, incoming, outgoing } from './pictures/machines.ts';

/**
 * The slash at the end is needed, because names are appended directly.
 */
const IMG = 'img/zs3/games/zs3_moreAndLess/';
const AUDIO = 'audio/zs3/games/zs3_moreAndLess/';

/**
 * The cells of a row follow the language order of the first row. The key of the row is used again
 * below for the spoken name.
 */
const texts = writtenTexts(`
  | en-us | ru-ru | zh-cn | de | hi | ms | zh-TW | uk | ja | es-MX | fr | pt-BR | tr | it | ko | id
  minigame_zs3_moreAndLess | Factory | Фабрика | 工厂 | Fabrik | कारख़ाना | Kilang | 工廠 | Фабрика | こうじょう | Fábrica | L'usine | Fábrica | Fabrika | Fabbrica | 공장 | Pabrik
`);

/**
 * These sounds become both effect files and members of the factory pack. `lever_arm` is four
 * knocks, whose values fall from 1.8 over 1.5 and 1.2 to 0.9.
 */
const sounds = {
  boards_switch: softer(0.5, click(0.9)),
  conveyor_in: softer(0.45, [...engine(2.4, 1.5, 1.3), ...later(2.3, thud())]),
  conveyor_out: softer(0.45, engine(1.5, 1.3, 1.7)),
  lever_arm: [0.55, 0.65, 0.75, 0.88].flatMap((at, i) => later(at, softer(0.7, knock(1.8 - i * 0.3)))),
  manipulyator: softer(0.5, [...slide(1.4), ...engine(0.6, 3, 4), ...later(0.62, knock())]),
  splash: splash(),
  water_blowout: softer(0.7, [...bubbles(8), ...later(0.9, whoosh(0.5)), ...later(1.1, splash(0.6))]),
};

/**
 * `factory_icon` is added only to the effects, so the list of sounds in the factory pack does not
 * include it. The relations pack takes its words from a shared folder.
 */
export default {
  skeletons: {
    'img/zs3/minigame_icons/moreAndLess/zs3_icon_factory': factoryIcon,
    ...inFolder(IMG, { conveyor: incoming, conveyor_2: outgoing, hand_manipulator: arm }),
  },
  sheets: { [`${IMG}static_atlas`]: fittings },
  pictures: inFolder(IMG, { 'wall.jpg': wall, belt_tile: belt, water_tile: pool, water_texture: water }),
  effects: inFolder(AUDIO, { ...sounds, factory_icon: [...softer(0.5, engine(0.7, 1.5, 2)), ...later(0.6, ding())] }),
  packs: {
    [`${IMG}factory`]: [`${IMG}*`, ...soundFiles(AUDIO, sounds)],
    [`${AUDIO}<lang>/relations`]: ['audio/shared/greater_less/<lang>/*'],
  },
  texts,
  words: { [`${AUDIO}<lang>/factory`]: spoken(texts.minigame_zs3_moreAndLess!) },
} satisfies Art;
