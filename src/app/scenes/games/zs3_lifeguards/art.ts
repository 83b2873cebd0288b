/*
 * Gathers the drawings, synthesized sounds and translated name of the game into one table whose
 * keys are file paths. The picture modules supply the artwork, and the helpers here build the
 * sounds from short voices. Both `sounds` and `loops` are used twice, once to define the audio
 * files and once to list them in the pack, so a sound added to either reaches both places. The
 * keys have to match the paths that config.ts and game.ts ask for.
 */
import type { Art } from '#workshop/art';
import { boing, later, pop, rustle, softer, sparkle, whistle } from '#workshop/sound/effects';
import { soundFiles } from '#workshop/sound/files';
import { repeated } from '#workshop/sound/rhythm';
import type { Voice } from '#workshop/sound/synth';
import { rotorBeat } from '#workshop/sound/traffic';
import { inFolder, spoken, writtenTexts } from '#workshop/speech/words';
import { lifeguardsIcon } from './icon.ts';
import { AFLOAT, raft, shark, submarine, water, whale } from './pictures/afloat.ts';
import { ant, anthill, balloon, bush, glare, lighthouse, log, nest, palm, sheep, ufo } from './pictures/ashore.ts';
import { helicopter } from './pictures/helicopter.ts';
import { island, sea, sky, starTrail } from './pictures/land.ts';
import { enlarged } from './pictures/parts.ts';
import { dolphin, gulls } from './pictures/wildlife.ts';

const IMG = 'img/zs3/games/lifeguards/';
const AUDIO = 'audio/zs3/games/lifeguards/';

/**
 * Cells are matched to languages by their column, so each new language needs a cell in both rows.
 * The row's key is read again below for the spoken name.
 */
const texts = writtenTexts(`
  | en-us | ru-ru | zh-cn | de | hi | ms | zh-TW | uk | ja | es-MX | fr | pt-BR | tr | it | ko | id
  minigame_zs3_lifeguards | Lifeguards | Спасатели | 救援队 | Die Retter | बचाव दल | Penyelamat | 救援隊 | Рятувальники | レスキューたい | Rescatistas | Les sauveteurs | Salva-vidas | Cankurtaranlar | I soccorritori | 구조대 | Tim penyelamat
`);

/** Sound of the rotor blades, with ten beats per second. */
const rotor = (beats: number, high = 1): Voice[] => repeated(beats, 0.1, () => rotorBeat(0.6, high));

/**
 * The keys are file names, which config.ts maps to the names used in play: `tube_jump`, for
 * example, is loaded as `perses_jump`.
 */
const sounds = {
  eda_poyavlenie: [...whistle(1000, 420), ...softer(0.5, rustle())],
  tube_jump: softer(0.7, boing(1.5)),
  show_num: [...pop(), ...later(0.3, softer(0.7, sparkle()))],
};
/**
 * Ten beats, 0.1 seconds apart, make one second per loop. The second loop, with 1.3 for `high`,
 * plays when the helicopter leaves.
 */
const loops = { system_whoosh: rotor(10), airplane_start1: rotor(10, 1.3) };

/**
 * `lifeguards_icon` is added only to `effects`, so `soundFiles` does not put it in the pack;
 * game.ts names it separately. The three palms share one atlas, so config.ts loads `palm_2` and
 * `palm3` with `palm_1` as their atlas.
 */
export default {
  skeletons: {
    'img/zs3/minigame_icons/lifeguards/zs3_icon_lifeguards': lifeguardsIcon,
    ...inFolder(IMG, {
      helicopter,
      ant_control: ant,
      anthill,
      blic_control: glare,
      whale: enlarged(AFLOAT, whale),
      submarine: enlarged(AFLOAT, submarine),
      raft: enlarged(AFLOAT, raft),
      shark_blue: enlarged(AFLOAT, shark('sharkBlue', '#4a86d8', 'Akula', false)),
      shark_grey: enlarged(AFLOAT, shark('sharkGrey', '#a7b0c4', 'Akula2', true)),
      water: enlarged(AFLOAT, water, 0.5),
      log: enlarged(1.15, log),
      bushe: bush,
      lighthouse: enlarged(1.2, lighthouse, 0.62),
      nest,
      ufo: enlarged(1.3, ufo),
      ballon: enlarged(1.25, balloon, 0.62),
      sheep,
    }),
  },
  atlases: {
    [`${IMG}palm_1`]: {
      palm_1: palm('palm1', 500, -50, 'Palma1'),
      palm_2: palm('palm2', 660, 50, 'Palma2'),
      palm3: palm('palm3', 540, 60),
    },
    [`${IMG}wildlife`]: { gulls, dolphin },
  },
  sheets: { [`${IMG}lifeguards_atlas`]: island },
  pictures: inFolder(IMG, { sky_tile: sky, sea_tile: sea }),
  json: { [`${IMG}lifeguardsParticlesConfig`]: starTrail },
  effects: inFolder(AUDIO, { ...sounds, lifeguards_icon: [...rotor(14), ...later(0.9, softer(0.6, sparkle()))] }),
  loops: inFolder(AUDIO, loops),
  packs: { [`${IMG}lifeguards`]: [`${IMG}*`, ...soundFiles(AUDIO, sounds, loops)] },
  texts,
  words: { [`${AUDIO}<lang>/lifeguards`]: spoken(texts.minigame_zs3_lifeguards!) },
} satisfies Art;
