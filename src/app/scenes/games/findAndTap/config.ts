import { PersTypes } from '#components/pers/crumbixPersConfig';
import type { ResourceManifest } from '#engine/network/manifest';
import { spaceSkeletons } from '#kit/backdrop/space';
import { allBut } from '#kit/cast/kinds';
import { filesIn } from '#kit/files';

const IMAGES = 'static/img/crumbix/games/find_and_tap/';
const { picture, skeleton } = filesIn(IMAGES);
const { sound } = filesIn('static/audio/crumbix/games/find_and_tap/');

export const resources: ResourceManifest = {
  sprites: ['fat_bg_down', 'fat_bg_up', 'landing_place', 'space_bubble'].map((key) => picture(key)),
  spine: [skeleton('ufo'), ...spaceSkeletons(IMAGES)],
  music: [sound('bgSound', 'zs_mini_game_music_2')],
  sound: [
    sound('starFly', 'star_action_2'),
    sound('roverMoving', 'rover_action_1'),
    sound('roverLoop', 'rover_action_loop'),
    sound('roverClose', 'rover_close'),
  ],
};

/** Kinds of characters in this game. Most of those that are left out would be hard to see against the dark sky. */
// biome-ignore format: a list of names
export const cast = allBut(PersTypes, [
  'BlackberryBlack', 'BlackberryPurple', 'Blueberry', 'CabbagePurple', 'Chocolate', 'Coconut', 'CornBlack', 'EggplantPurple',
  'GrapesBlue', 'GrapesPurple', 'IcecreamPink', 'JellyBlue', 'LollipopBlue', 'LollipopPink', 'Mafin', 'Mulberry', 'PlumBlue',
  'RadishBlack', 'RadishPink',
]);

/** The x at which the saucers stop, relative to the centre of the screen. */
export const stops = [-500, 0, 500];

/** Skins of the saucers, from left to right. */
export const skins = ['coral', 'yellow', 'turquoise'];

/** Maximum size of a character in a saucer. */
export const SEAT_SIZE = { w: 156, h: 150 };
export const emptySeat = { tint: 0xffdf9e };

/** Positions of the characters' eyes in a saucer, relative to the origin of its cabin. y points up. */
export const seats = [
  { x: -146, y: -56 },
  { x: 0, y: -66 },
  { x: 146, y: -56 },
  { x: -76, y: 76 },
  { x: 76, y: 76 },
];

/** Number of kinds in the sky that no saucer wants, and number of characters of each such kind. */
export const strangers = { kinds: 4, each: 2 };

export const drive = { distance: 2000, ms: 5000 };

export const saucerAnimations = {
  flies: 'UFO_edet_R',
  brakes: 'UFO_start_L',
  starts: 'UFO_start_R',
  opens: 'UFO_KRISHKA_UP',
  closes: 'UFO_KRISHKA_DOWN',
  flightLights: 'UFO_LIGHTS_migaet',
  farewellLights: 'UFO_LIGHTS_migaet2',
  welcomeLights: 'UFO_LIGHTS_migaet3',
};

/** Maximum size of the character on a saucer's label. */
export const LABEL_SIZE = 196;

export const floating = {
  /** Maximum width and height of a character. */
  size: 132,
  /** Width of the bubble around a character. */
  bubble: 156,
  /** Distance from the middle of a bubble at which a touch still counts. Even on the narrowest screen, this does not reach into another bubble. */
  touch: 85,
  appearMs: [600, 1200],
  replace: { afterMs: 500, ms: 1000 },
  eyesResetMs: 2000,
} as const;

/** Flight of a character to its saucer. It takes one millisecond per pixel, but at least `leastMs`, and ends at the saucer's hatch. */
export const flight = { leastMs: 500, height: 300, scale: 0.3, turnMs: 500, hatch: { x: 0, y: 150 }, sitMs: 500 };

export const reward = { after: 7, y: 0.9 };

/**
 * The mascot calls the saucers with a remote control, and later sends them away. They react to the first signal after `comeMs`, and to the second
 * after `leaveMs`.
 */
export const remoteControl = { animation: 'MASCOT_REMOTE_TAP', scale: 1.5, comeMs: 2000, leaveMs: 3000 };

/** Places where characters float, as fractions of the screen's width and height. Their bubbles overlap neither each other nor the buttons. */
// biome-ignore format: rows
export const places = [
  [0.21, 0.086], [0.357, 0.08], [0.498, 0.088], [0.645, 0.081],
  [0.136, 0.206], [0.284, 0.202], [0.428, 0.209], [0.574, 0.203], [0.717, 0.207], [0.861, 0.2],
  [0.066, 0.33], [0.211, 0.324], [0.354, 0.331], [0.5, 0.326], [0.646, 0.331], [0.789, 0.325], [0.934, 0.33],
  [0.139, 0.452], [0.281, 0.447], [0.428, 0.453], [0.572, 0.448], [0.719, 0.452], [0.864, 0.447],
] as const;

/** Small, distant stars between the floating characters. `at` is a fraction of the screen's width and height. */
export const stars = [
  { skin: 'BLUE', at: [0.06, 0.2], scale: 0.3 },
  { skin: 'YELLOW', at: [0.283, 0.09], scale: 0.25 },
  { skin: 'PINK', at: [0.427, 0.075], scale: 0.2 },
  { skin: 'BLUE', at: [0.572, 0.09], scale: 0.25 },
  { skin: 'PINK', at: [0.138, 0.33], scale: 0.2 },
  { skin: 'YELLOW', at: [0.427, 0.325], scale: 0.2 },
  { skin: 'BLUE', at: [0.718, 0.33], scale: 0.25 },
  { skin: 'YELLOW', at: [0.94, 0.2], scale: 0.25 },
  { skin: 'PINK', at: [0.03, 0.425], scale: 0.2 },
] as const;
