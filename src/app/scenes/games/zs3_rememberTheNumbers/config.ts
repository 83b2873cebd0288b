import { FriendAnimation, FriendTypes } from '#components/friend/zs3/config';
import type { ResourceManifest } from '#engine/network/manifest';
import type { KindName } from '#kit/counting/numberGame';
import { filesIn } from '#kit/files';
import { tune } from '#kit/sound/tunes';
import { DIGITS } from './measures.ts';
import { dialogsTiming } from './scripts.ts';

const IMG = 'static/img/zs3/games/rememberTheNumbers/';
const { picture, sheet, skeleton } = filesIn(IMG);
const { sound } = filesIn('static/audio/zs3/games/zs3_rememberTheNumbers/');

export const resources: ResourceManifest = {
  json: [{ key: 'heartParticlesConfig', path: `${IMG}heart_particles.json` }],
  spine: ['notes', 'ring', 'smiles'].map((key) => skeleton(key, key, { atlas: 'telephone_spine_atlas' })),
  sprites: [picture('Hills', 'hills'), picture('Sky_Tile', 'sky_tile')],
  atlases: [sheet('static', 'telephone_static_atlas')],
  music: [tune('zs3', 1)],
  sound: [
    ...['system_single_click2', 'system_slide', 'system_open', 'tube_jump', 'end_call', 'lough', 'song_1', 'start_call', 'tel_btn_error'],
    ...DIGITS.map((digit) => `TelBtn${digit}`),
    ...Object.keys(dialogsTiming),
  ].map((key) => sound(key)),
};

/** Number of digits in each level. */
export const numbersInLevels = [3, 4, 5];

/** Kinds of characters that are never among the contacts. */
export const persesExceptTypes: readonly KindName[] = [
  'BlackberryBlack',
  'Daikon',
  'Egg',
  'EggplantWhite',
  'Garlic',
  'MushroomWhite',
  'RadishPink',
  'RadishRed',
  'Yogurt',
  'Zephyr',
];

const { Cat, Lion, Monkey, Panda, Raccoon, Tiger } = FriendTypes;
export const friendTypes = [Cat, Lion, Monkey, Panda, Raccoon, Tiger];
const { Surprised, Excited01, Excited02, Sniff, Laugh } = FriendAnimation;
export const friendIdleAnimations = [Surprised, Excited01, Excited02, Sniff, Laugh];
/**
 * The animal walks into view from `entry` to 0, and out of view from `length` to `exit`. Both walks reach beyond the edge of the widest screen. The
 * second one begins at `length`, because its animation first draws the animal this far behind its position. The values are in units of the animal,
 * which is mirrored, so positive values are to the left.
 */
export const walk = { length: 1064, exit: 2200, entry: 700, ms: 1900 };

export const friendShadow = { y: 500, scale: { x: 0.6, y: 1.3 } };

export const clouds = { texture: 'CLOUD_1', cloudsNum: 10, scaleMin: 0.3, scaleMax: 0.7, yMax: 0.35 };
/** The clouds float below this y, so that they don't hide the sun. */
export const CLOUDS_TOP = 210;

/** Time in which the sails of the windmill turn once. */
export const SAILS_TURN_MS = 16_000;

export const entry = { initDelay: 1000, initMovementTime: 300 };
/** Angles of the phone while it shakes, in degrees. */
export const SHAKE = [5, -2, 0];

const inTwoColumns = (x: number, heights: number[]) => heights.flatMap((y) => [-x, x].map((x) => ({ x, y })));
export const persPlaces = inTwoColumns(213, [-250, 116, 482]);
export const persHidePlaces = inTwoColumns(800, [-800, 70, 940]);

/** Point at which the hand taps a contact, relative to its feet. */
export const TAP_ON_CONTACT = { y: -50 };
/** Point at which the hand taps a key or the call button, relative to its centre. There the hand does not cover the digit. */
export const TAP_ON_KEY = { x: 34, y: 20 };

/** Room for a character above its feet, and the y of its feet: on its card, next to the number, and during the call. */
export const poses = {
  contact: { w: 370, h: 316, y: 42 },
  avatar: { w: 170, h: 160, y: 78 },
  call: { w: 800, h: 800, y: 480 },
};
/** Colours of the characters' cards. */
export const CARDS = [0xffd6e2, 0xfff0b0, 0xcdf2c0, 0xc6e9fd, 0xe5d8fd, 0xffdcbc];

/** The keys that are not digits, with the animation that they show above the keypad, and its sound. */
export const funKeys = { SMILE: { spine: 'smiles', sound: 'lough' }, NOTES: { spine: 'notes', sound: 'song_1' } };
export type Key = number | keyof typeof funKeys;

/** The keys, row by row. */
export const keys: readonly Key[] = [1, 2, 3, 4, 5, 6, 7, 8, 9, 'SMILE', 0, 'NOTES'];
/** Colours of the rows of keys. */
export const ROW_COLORS = [0xff8a80, 0xf9b04c, 0x6fc98b, 0x74aef2];
export const DIALLING_COLOR = 0xfff0da;
export const TASK_COLOR = 0x6a4690;
export const INPUT_COLOR = 0xf0609a;

/** Time in which the keypad and the panel above it slide in and out. */
export const SLIDE_MS = 500;
export const TASK_DIGIT_MS = 200;
export const call = {
  rings: 3,
  flyMs: 400,
  openMs: 200,
  beforeTalkMs: 1000,
  afterTalkMs: 1000,
  closeMs: 300,
  endedMs: 2900,
  heartsMs: 2000,
};
export const heartParticles = { picture: 'HEART', file: 'heartParticlesConfig' };
