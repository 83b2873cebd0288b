/*
 * Gathers the spaceport's pictures, skeletons, sounds and texts into one object, keyed by the
 * paths under which the game's config loads them. The sound recipes serve twice, as effects and as
 * the list of files in the pack, and the title serves both as text and as spoken words.
 */
import type { Art } from '#workshop/art';
import { boing, engine, later, pop, softer, sparkle, whistle } from '#workshop/sound/effects';
import { soundFiles } from '#workshop/sound/files';
import { atTimes } from '#workshop/sound/rhythm';
import { rotorBeat } from '#workshop/sound/traffic';
import { inFolder, spoken, writtenTexts } from '#workshop/speech/words';
import { spaceportIcon } from './icon.ts';
import { airfield, flag, runway, sky } from './pictures/airfield.ts';
import { escalator, station } from './pictures/station.ts';
import { helicopter, plane, ufo } from './pictures/vehicles.ts';

/**
 * Both folders end with a slash, because names are appended to them directly.
 */
const IMG = 'img/zs3/games/spaceport/';
const AUDIO = 'audio/zs3/games/zs3_spaceport/';

/**
 * The cells of a row follow the order of the languages in the header, so a new language needs a
 * cell at the same position in both rows.
 */
const texts = writtenTexts(`
  | en-us | ru-ru | zh-cn | de | hi | ms | zh-TW | uk | ja | es-MX | fr | pt-BR | tr | it | ko | id
  minigame_zs3_spaceport | Spaceport | Космодром | 太空港 | Raumhafen | अंतरिक्ष अड्डा | Pelabuhan angkasa | 太空港 | Космодром | うちゅうくうこう | Base espacial | La base spatiale | Base espacial | Uzay üssü | Base spaziale | 우주 공항 | Bandara antariksa
`);

/** Sound of rotor blades that beat faster and faster, and fade out. */
const rotor = atTimes(
  Array.from({ length: 44 }, (_, i) => 5.2 * (i / 44) ** 0.8),
  (i) => rotorBeat(0.7 * Math.min(1, (44 - i) / 16)),
);

/**
 * The keys have to match the sound names in the config. Parts of one list overlap in time: in
 * `ufo_start` the sparkle begins at 3.4, while the rising tone of length 5 still sounds.
 */
const sounds = {
  tube_jump: softer(0.5, [...boing(1.3), ...later(0.3, boing(1.6))]),
  onBoardSound: softer(0.7, pop()),
  airplane_start1: [...rotor, ...softer(0.3, engine(5, 1, 1.8))],
  airplane_start2: [
    ...softer(0.6, engine(5, 1.2, 3)),
    { wave: 'noise', glide: [300, 900, 1800, 700], length: 5.4, attack: 2.5, fall: 1.5, gain: 0.5 },
  ],
  ufo_start: [
    { glide: [220, 330, 520, 900, 1500], length: 5, attack: 0.4, fall: 1.2, vibrato: 0.09, gain: 0.5, room: 0.4 },
    ...later(3.4, softer(0.5, sparkle())),
  ],
} satisfies Art['effects'];

/**
 * The sound of the icon is added to the effects only. It is not in `sounds`, so the pack of the
 * game does not list it.
 */
export default {
  skeletons: {
    'img/zs3/minigame_icons/spaceport/zs3_icon_spaceport': spaceportIcon,
    ...inFolder(IMG, {
      FLAG_CONTROL: flag,
      ESKALATOR_STUPENKI_CONTROL: escalator,
      KORABL_2_CONTROL: plane,
      KORABL_1_CONTROL: helicopter,
      TARELKA_CONTROL: ufo,
    }),
  },
  sheets: { [`${IMG}addition_atlas`]: { ...airfield, ...station } },
  pictures: inFolder(IMG, { sky_tile: sky, road_tile: runway }),
  effects: inFolder(AUDIO, { ...sounds, spaceport_icon: [...whistle(400, 1200), ...later(0.5, sparkle())] }),
  packs: { [`${IMG}spaceport`]: [`${IMG}*`, ...soundFiles(AUDIO, sounds)] },
  texts,
  words: { [`${AUDIO}<lang>/spaceport`]: spoken(texts.minigame_zs3_spaceport!) },
} satisfies Art;
