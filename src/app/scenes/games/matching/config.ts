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

/** Kinds of characters that can form a pair. */
// biome-ignore format: a list of names
export const cast = allBut(PersTypes, [
  'BlackberryPurple', 'CabbageGreen', 'CornBlack', 'EggplantWhite', 'GrapesBlue', 'GrapesPink', 'IcecreamPink', 'JellyBlue',
  'LollipopBlue', 'MushroomWhite', 'RadishBlack',
]);

/** In the dark, all characters have the same eyes. These belong to a character of this `kind`, whose other parts are hidden. */
export const eyes = {
  kind: PersTypes.BlackberryBlack,
  hidden: [...PersHairSlots, 'CHEEK_L', 'CHEEK_R', 'ROT_1', 'ORBIT_L_Z', 'ORBIT_R_Z'],
  scale: 1.8,
  y: 66,
  fadeMs: 100,
  blink: 'EYES_SHORT_MORGANIE',
  blinkEveryMs: 2000,
};

export const lightOff = { afterMs: 1000, ms: 150 };

export const guest = {
  scale: 1.28,
  /** Distance of the mascot to the left of the screen's centre: `units` pixels, plus the fraction `share` of the screen's width. */
  aside: { units: 412, share: 0.08 },
  /** Half of its width with outstretched arms. It stands at least this far from the edge. */
  reach: 224,
  y: 1020,
  outside: -400,
  jump: { height: 200, ms: 300 },
  pastimes: ['MASCOT_HELP_2', 'MASCOT_POINT_STAND_IK', 'MASCOT_ZOV'],
  longestPauseMs: 2000,
  glad: 'MASCOT_HAPPY_3',
  sorry: 'MASCOT_ANGRY',
};

/** The stars around a character that is uncovered. */
export const sparks = { picture: 'matching_particle_star', file: 'matchingParticlesConfig', name: 'stars' };
