/*
 * Gathers the drawings, sounds and texts of the game into one object, whose keys are mostly output
 * paths. The sound names come from the effects and loops themselves, so a new sound also enters
 * the pack unless its prefix excludes it.
 */
import type { Art } from '#workshop/art';
import { dances, songs } from '#workshop/sound/songs';
import { inFolder, spoken, writtenTexts } from '#workshop/speech/words';
import { funnyEggsIcon } from './icon.ts';
import { buckets } from './pictures/buckets.ts';
import { grazer, pterosaur, tyrannosaur } from './pictures/dinosaurs.ts';
import { eggPers } from './pictures/egg.ts';
import { birdNut, rabbitNut } from './pictures/hatchlings.ts';
import { ground, scenery, sky } from './pictures/land.ts';
import { bigBush, crystal, fruitTree, hollowTree, lake, smallBush, volcano } from './pictures/nature.ts';
import { effects, loops } from './sounds.ts';

/**
 * The first row names the languages, with an empty cell above the keys. Cells are matched to
 * languages by position, so a new language needs a cell at the same place in both rows.
 */
const texts = writtenTexts(`
  | en-us | ru-ru | zh-cn | de | hi | ms | zh-TW | uk | ja | es-MX | fr | pt-BR | tr | it | ko | id
  minigame_funnyEggs | Funny eggs | Яйца динозавров | 恐龙蛋 | Lustige Eier | रंग-बिरंगे अंडे | Telur lucu | 恐龍蛋 | Яйця динозаврів | ゆかいな たまご | Huevitos divertidos | Les œufs rigolos | Ovos divertidos | Komik yumurtalar | Uova buffe | 공룡 알 | Telur lucu
`);

/**
 * The trailing slash is needed, because file names are appended directly.
 */
const SOUNDS = 'audio/crumbix/games/funny_eggs/';
const PICTURES = 'img/crumbix/games/funny_eggs/';
/**
 * Names that begin with `icon_` or `ambient_` stay out of the pack, though their sounds remain in
 * `effects` or `loops` below.
 */
const packed = [...Object.keys(effects), ...Object.keys(loops)].filter((file) => !/^(icon|ambient)_/.test(file));

/**
 * `sheets` and `pageNames` use the same key and must be renamed together.
 */
export default {
  skeletons: {
    'img/minigame_icons/FUNNY_EGGS/icon_funny_eggs': funnyEggsIcon,
    ...inFolder(PICTURES, {
      egg_pers: eggPers,
      bucket: buckets,
      vulcano: volcano,
      lake,
      tree2: fruitTree,
      tree3: hollowTree,
      dino_1: grazer,
      dino2_tiranor: tyrannosaur,
      dino3_letun: pterosaur,
      crystal,
      bush: smallBush,
      bush_1: bigBush,
      egg_chicken: birdNut,
      egg_chicken_1: rabbitNut,
    }),
  },
  sheets: { [`${PICTURES}funny-eggs`]: scenery },
  pageNames: { [`${PICTURES}funny-eggs`]: 'funny-eggs-src.png' },
  pictures: inFolder(PICTURES, { 'fe_bg_top.jpg': sky, fe_bg_bottom: ground }),
  music: inFolder(SOUNDS, { zs_mini_game_music_3: songs.journey, jodl_1: dances.dance_1, lollipop_1: dances.dance_3 }),
  effects: inFolder(SOUNDS, effects),
  loops: inFolder(SOUNDS, loops),
  packs: { [`${PICTURES}funny_eggs`]: [`${PICTURES}*`, ...packed.map((file) => `${SOUNDS}${file}.mp3`)] },
  texts,
  words: { [`${SOUNDS}<lang>/funny_eggs`]: spoken(texts.minigame_funnyEggs!) },
} satisfies Art;
