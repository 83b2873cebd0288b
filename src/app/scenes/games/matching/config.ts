import { PersHairSlots, PersTypes } from '#components/pers/crumbixPersConfig';
import type { ResourceManifest } from '#engine/network/manifest';
import { allBut } from '#kit/cast/kinds';
import { filesIn } from '#kit/files';

const IMAGES = 'static/img/crumbix/games/matching/';
const { sheet } = filesIn(IMAGES);
const { sound } = filesIn('static/audio/crumbix/games/matching/');

export const resources: ResourceManifest = {
  json: [{ key: 'matchingParticlesConfig', path: `${IMAGES}matchingparticles.json` }],
  atlases: [sheet('game_Matching', 'game_matching')],
  music: [sound('matching_soundtrack', 'matching_mini_game_music_2')],
  sound: ['light_off', 'system_cling_single', 'system_correct_short', 'fridge_open', 'door_close'].map((key) => sound(key)),
};

export const PAIRS = 2;

/** Who may be one of a pair. */
// biome-ignore format: a list of names
export const cast = allBut(PersTypes, [
  'BlackberryPurple', 'CabbageGreen', 'CornBlack', 'EggplantWhite', 'GrapesBlue', 'GrapesPink', 'IcecreamPink', 'JellyBlue',
  'LollipopBlue', 'MushroomWhite', 'RadishBlack',
]);

/** Where the fridge begins, as a share of the screen's width. */
export const FRIDGE = 0.48;

/** Where the characters stand, from the middle of the screen: columns as shares of its width, rows in units. */
export const columns = { usual: [0.1, 0.35], ultraWide: [0.15, 0.4] };
export const rows = [-50, 400];

/** Into what a character fits, what a finger may tap for it, and how far above its feet the hand does. */
export const figure = { w: 300, h: 270, area: [-175, -300, 350, 350], middle: 150, fadeMs: 300 } as const;

/** All eyes in the dark are those of one kind, without the rest of it. */
export const eyes = {
  kind: PersTypes.BlackberryBlack,
  hidden: [...PersHairSlots, 'CHEEK_L', 'CHEEK_R', 'ROT_1'],
  y: -50,
  fadeMs: 100,
  blink: 'EYES_SHORT_MORGANIE',
  blinkEveryMs: 2000,
};

/** Shut, it reaches so far beyond the fridge's side; open, it is so far beyond the screen. */
export const door = { overlap: 28, away: 500, afterMs: 500, ms: 300 };

export const lightOff = { afterMs: 1000, ms: 150 };

export const guest = {
  scale: 1.5,
  /** It stands at this share of the screen's width, so many times its height below the middle. */
  x: 0.25,
  y: 0.65,
  outside: -400,
  jump: { height: 200, ms: 300 },
  pastimes: ['MASCOT_HELP_2', 'MASCOT_POINT_STAND_IK', 'MASCOT_ZOV'],
  longestPauseMs: 2000,
  glad: 'MASCOT_HAPPY_3',
  cross: 'MASCOT_ANGRY',
};

/** The stars around somebody who shows itself. */
export const sparks = { picture: 'matching_particle_star', file: 'matchingParticlesConfig', name: 'stars' };
