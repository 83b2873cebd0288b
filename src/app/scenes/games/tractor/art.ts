/*
 * Gathers the drawings, sounds and words of the space train game into one table, keyed by the path
 * of the file that each entry stands for. Pictures come from the modules beside it and from the
 * shared space scenery, while the sounds are put together here from small effects. config.ts names
 * the same files when the game loads them, so a key changed here has to change there too.
 */
import type { Art } from '#workshop/art';
import { cometSound, spaceArt } from '#workshop/scenery/space';
import { later, pop, softer, sparkle, whistle, whoosh } from '#workshop/sound/effects';
import { songs } from '#workshop/sound/songs';
import type { Voice } from '#workshop/sound/synth';
import { systemSounds } from '#workshop/sound/systemSounds';
import { inFolder, spoken, writtenTexts } from '#workshop/speech/words';
import { tractorIcon } from './icon.ts';
import { flyStars, ground, night, things } from './pictures/planet.ts';
import { bigStar, fire, train } from './pictures/train.ts';

/**
 * The first row names the languages, and the first column gives the key of each text. The spoken
 * word below looks up `minigame_tractor` with a non-null assertion, so renaming that row would
 * break it without a type error.
 */
const texts = writtenTexts(`
  | en-us | ru-ru | zh-cn | de | hi | ms | zh-TW | uk | ja | es-MX | fr | pt-BR | tr | it | ko | id
  minigame_tractor | Space train | Космический поезд | 太空火车 | Weltraumzug | अंतरिक्ष रेल | Kereta api angkasa | 太空火車 | Космічний потяг | うちゅう れっしゃ | Tren espacial | Le train de l'espace | Trem espacial | Uzay treni | Il treno spaziale | 우주 기차 | Kereta antariksa
`);

/**
 * The final slash is needed: file names are appended directly, and `pageNames` cuts off exactly
 * this many characters.
 */
const IMG = 'img/crumbix/games/tractor/';
const AUDIO = 'audio/crumbix/games/tractor/';

/** Returns the noise of the flames with the tone of the engine. `note` is the frequency of the tone in hertz. */
const thrust = (note: number, gain: number): Voice[] => [
  { wave: 'noise', glide: [note * 3], length: 2, attack: 0.1, fall: 0, gain },
  { wave: 'soft', glide: [note], length: 2, attack: 0.1, fall: 0, vibrato: 0.04, gain: gain * 0.6 },
];

const space = spaceArt(IMG);
/**
 * These are kept apart from the icon and the space skeletons, because the keys of this object also
 * produce the page names below.
 */
const skeletons = inFolder(IMG, { tractor: train, fire, star: bigStar, 'fly-stars': flyStars });
const sheets = { [`${IMG}tractor-atl`]: things };

/**
 * A page is named after its key without the folder: `fly-stars` gives `fly-stars-src.png`, which
 * config.ts requests as `fly-stars-src`. The pack selects sounds by the start of their names, so
 * `tractor_idle` covers `tractor_idle_loop`. A new effect with another beginning needs its own
 * entry there.
 */
export default {
  skeletons: { 'img/minigame_icons/TRACTOR/icon_tractor': tractorIcon, ...skeletons, ...space.skeletons },
  atlases: space.atlases,
  sheets,
  pageNames: {
    ...space.pageNames,
    ...Object.fromEntries(Object.keys({ ...skeletons, ...sheets }).map((key) => [key, `${key.slice(IMG.length)}-src.png`])),
  },
  pictures: inFolder(IMG, { tractor_bg_top: night, tractor_bg_down: ground }),
  music: { [`${AUDIO}zs_mini_game_music_2`]: songs.stars },
  effects: inFolder(AUDIO, {
    tractor_icon: [...later(0.45, pop()), ...later(0.8, sparkle())],
    system_cling_single: systemSounds.system_cling_single,
    star_action: cometSound,
    tractor_kick: [...softer(0.6, whistle(900, 240)), ...softer(0.6, whoosh(0.6))],
    tractor_action: [...softer(0.6, whistle(240, 1000)), ...later(0.3, whoosh())],
  }),
  loops: inFolder(AUDIO, { tractor_enter: thrust(220, 0.6), tractor_idle_loop: thrust(131, 0.2) }),
  packs: {
    [`${IMG}tractor`]: [
      `${IMG}*`,
      ...['system_', 'star_', 'tractor_enter', 'tractor_kick', 'tractor_idle', 'tractor_action'].map((start) => `${AUDIO}${start}*`),
    ],
  },
  texts,
  words: { [`${AUDIO}<lang>/tractor`]: spoken(texts.minigame_tractor!) },
} satisfies Art;
