/*
 * Lists everything that is drawn, written or sounded for the roller coaster, keyed by the path
 * under which the game loads it. The drawings come from the picture modules, while the sounds are
 * put together here from small effects. The packs then gather these paths by pattern, so a name
 * has to suit both its entry and a pattern.
 */
import type { Art } from '#workshop/art';
import { ding, knock, later, pick, pop, slide, softer, thud, whistle, whoosh } from '#workshop/sound/effects';
import type { Voice } from '#workshop/sound/synth';
import { inFolder, spoken, writtenTexts } from '#workshop/speech/words';
import { coasterIcon } from './icon.ts';
import { flag, ground, jumpFrame, rails, sky, things, tunnel } from './pictures/park.ts';
import { photos } from './pictures/photos.ts';
import { car, train } from './pictures/train.ts';

/**
 * Both folders end in a slash because names are appended directly.
 */
const IMG = 'img/zs3/games/rollercoaster/';
const AUDIO = 'audio/zs3/games/rollercoaster/';

/**
 * Each row needs as many columns as the row of languages. The row's first cell is the key under
 * which `words` looks up the title.
 */
const texts = writtenTexts(`
  | en-us | ru-ru | zh-cn | de | hi | ms | zh-TW | uk | ja | es-MX | fr | pt-BR | tr | it | ko | id
  minigame_zs3_rollercoaster | Roller coaster | Горки | 过山车 | Achterbahn | रोलर कोस्टर | Roller coaster | 雲霄飛車 | Гірки | ジェットコースター | Montaña rusa | Le grand huit | Montanha-russa | Hız treni | Ottovolante | 롤러코스터 | Roller coaster
`);

/** Sound of wheels that pass over the joints of the rails at these times, in seconds. */
const clatter = (moments: number[]): Voice[] =>
  moments.flatMap((at) => [...later(at, softer(0.45, knock(0.6))), ...later(at + 0.08, softer(0.3, knock(0.5)))]);
/**
 * A `fall` of 0 is for the loop, which has to stay equally loud; the arriving train passes 1.
 */
const rolling = (glide: number[], length: number, fall: number): Voice => ({ wave: 'noise', glide, length, attack: 0.02, fall, gain: 0.2 });

/**
 * In `train_in` the gaps between the joints grow from 0.25 to 0.55 seconds, so the train seems to
 * brake. `train_move` has to join up with itself: its eight beats, 0.25 apart, fill exactly 2
 * seconds, and its noise ends at the pitch 340 at which it began. In the pack, 'tu*' covers both
 * `tube_jump` and `tunnel`; a sound whose name fits none of the patterns would not be matched.
 */
export default {
  skeletons: {
    'img/zs3/minigame_icons/rollercoaster/zs3_icon_rollercoaster': coasterIcon,
    ...inFolder(IMG, { train, train_car: car, tunnel, pink_flag: flag, jump_anim: jumpFrame }),
  },
  atlases: { [`${IMG}photo1`]: photos },
  sheets: { [`${IMG}rollercoaster_atlas`]: things },
  pictures: inFolder(IMG, { sky_tile: sky, front_bg: ground, rails }),
  effects: inFolder(AUDIO, {
    rollercoaster_icon: softer(0.6, [...pick(1.2), ...later(0.05, whistle(600, 1300))]),
    open_scobe: softer(0.5, [...later(0.2, knock(1.3)), ...later(0.3, ding(1.5))]),
    close_scobe: softer(0.5, [...knock(1.6), ...later(0.12, thud(1.5))]),
    making_photo: [
      ...knock(3),
      ...later(0.09, knock(2.2)),
      { wave: 'noise', glide: [5000, 2500], length: 0.25, at: 0.02, fall: 4, gain: 0.5 },
    ],
    system_whoosh: softer(0.4, whoosh(1.2)),
    train_in: [
      rolling([420, 300, 160], 3, 1),
      ...clatter([0.1, 0.35, 0.6, 0.88, 1.2, 1.56, 2, 2.55]),
      ...later(2.6, softer(0.3, slide(2.5))),
    ],
    tube_jump: softer(0.14, pop(0.7)),
    tunnel: softer(0.6, [...slide(0.8), ...later(0.55, knock(0.9))]),
  }),
  loops: { [`${AUDIO}train_move`]: [rolling([340, 420, 340], 2, 0), ...clatter([0, 0.25, 0.5, 0.75, 1, 1.25, 1.5, 1.75])] },
  packs: {
    [`${IMG}rollercoaster`]: [
      `${IMG}*`,
      ...['open_*', 'close_*', 'making_*', 'system_*', 'train_*', 'tu*', 'rollercoaster_*'].map((name) => AUDIO + name),
    ],
  },
  texts,
  words: {
    [`${AUDIO}<lang>/rollercoaster`]: spoken(texts.minigame_zs3_rollercoaster!),
  },
} satisfies Art;
