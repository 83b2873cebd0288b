/*
 * Gathers the drawn pictures, sounds, texts and spoken words of this game under the file paths
 * where they belong. Pictures and skeletons come from drawing modules, some of them shared with
 * the tracing game. The pack then lists the image folder and the sound files that go together, and
 * the spoken title is taken from the same table as the written one.
 */
import type { Art } from '#workshop/art';
import { boing, bubbles, later } from '#workshop/sound/effects';
import { systemSounds } from '#workshop/sound/systemSounds';
import { conveyorRuns } from '#workshop/sound/traffic';
import { inFolder, spoken, writtenTexts } from '#workshop/speech/words';
import { water, wateringCan } from '../tracing/pictures/waterworks.ts';
import { gurgle, shower, sprout, valveSqueak } from '../tracing/sounds.ts';
import { plantRows } from './config.ts';
import { gardenIcon } from './icon.ts';
import { conveyor, garden, plant, tiles } from './pictures/garden.ts';
import { digits, hand, plumbing, valve } from './pictures/plumbing.ts';

/**
 * The game's config.ts loads from these two folders with "static/" in front, so the names on both
 * sides must agree.
 */
const IMG = 'img/zs3/games/writeAndCount/';
const AUDIO = 'audio/zs3/games/zs3_writeAndCount/';

/**
 * The first row gives the languages, and the cells of each text follow in the same order.
 */
const texts = writtenTexts(`
  | en-us | ru-ru | zh-cn | de | hi | ms | zh-TW | uk | ja | es-MX | fr | pt-BR | tr | it | ko | id
  minigame_zs3_writeAndCount | Magic garden | Волшебный сад | 魔法花园 | Zaubergarten | जादुई बगीचा | Taman ajaib | 魔法花園 | Чарівний сад | まほうのはたけ | Huerto mágico | Jardin magique | Horta mágica | Sihirli bahçe | Orto magico | 마법의 정원 | Kebun ajaib
`);

/**
 * The keys serve twice, as names of the effects and as mp3 names in the pack, so a sound added
 * here enters both.
 */
const sounds = {
  crane_open: valveSqueak,
  eda_poyavlenie: sprout,
  system_whoosh: systemSounds.system_whoosh,
  transporter: conveyorRuns(1.1),
  water_come: shower,
};

/**
 * Each plant row of the config adds its own skeleton, so a new plant needs no entry here. The loop
 * pipe_game_fon is added to the pack by name because it is not among the effects, and the icon's
 * sound stays out of the pack.
 */
export default {
  skeletons: {
    'img/zs3/minigame_icons/writeAndCount/zs3_icon_writeAndCount': gardenIcon,
    ...inFolder(IMG, {
      KONVEYER: conveyor,
      KRAN_CONTROL: valve,
      LEYKA_CONTROL: wateringCan({ color: '#ffcf3d', fall: 540, pour: 'LEYKA_CYCLE' }),
      SHAPE_HAND: hand,
      ...Object.fromEntries(plantRows.map((row) => [`plants/${row.file}`, plant(row)])),
    }),
  },
  sheets: inFolder(IMG, { write_and_count_atlas: { ...garden, ...plumbing }, write_and_count_tiles: tiles, water, ...digits }),
  effects: inFolder(AUDIO, { ...sounds, write_and_count_icon: [...bubbles(11), ...later(1.1, boing()), ...later(1.3, boing(1.4))] }),
  loops: { [`${AUDIO}pipe_game_fon`]: gurgle(0.08) },
  packs: { [`${IMG}garden`]: [`${IMG}*`, ...[...Object.keys(sounds), 'pipe_game_fon'].map((key) => `${AUDIO}${key}.mp3`)] },
  texts,
  words: { [`${AUDIO}<lang>/magic_garden`]: spoken(texts.minigame_zs3_writeAndCount!) },
} satisfies Art;
