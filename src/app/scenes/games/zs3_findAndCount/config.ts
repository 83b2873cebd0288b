import { FriendAnimation, FriendTypes } from '#components/friend/zs3/config';
import type { ResourceManifest } from '#engine/network/manifest';
import type { GroupLook } from '#kit/counting/countedGroup';
import { asRead, groupScale, twoRows } from '#kit/counting/formation';
import type { KindName } from '#kit/counting/numberGame';
import { filesIn } from '#kit/files';
import { tune } from '#kit/sound/tunes';

const { picture, skeleton } = filesIn('static/img/zs3/games/findAndCount/');
const { sound } = filesIn('static/audio/zs3/games/findAndCount/');

export const resources: ResourceManifest = {
  sprites: [picture('sky_tile'), picture('glow'), picture('star'), picture('air')],
  spine: [
    skeleton('galaxy', 'galaktika_control'),
    skeleton('player', 'tarelka_control'),
    skeleton('milky_way_l', 'milky_way_l', { atlas: 'milky_way_r' }),
    skeleton('milky_way_r'),
    ...['kometa', 'meteorit', 'zvezda'].map((key) => skeleton(key, `${key}_control`)),
    ...[1, 2, 3, 4, 5].map((n) => skeleton(`planet_${n}`, `planet_control_${n}`)),
    skeleton('alarm'),
  ],
  music: [tune('zs3', 2)],
  sound: [sound('exclamation_sign'), sound('show_number', 'system_single_click'), sound('jump_pers', 'system_slide'), sound('ufo_start')],
};

/** Possible numbers of windows in each of the three turns. */
export const slotsCounts = [
  [1, 2, 3],
  [4, 5, 6, 7],
  [8, 9, 10],
];
export const maxPersCount = 10;
export const persTypesCount = 7;
/** Characters that are too dark to be seen against the night sky when they jump. */
export const unseenAtNight: readonly KindName[] = ['BlackberryBlack', 'Mulberry', 'CornBlack', 'RadishBlack'];
export const EFFECT_VOLUME = 0.6;

const { Cat, Lion, Monkey, Panda, Raccoon, Tiger } = FriendTypes;
export const friendTypes = [Cat, Lion, Monkey, Panda, Raccoon, Tiger];
const { Surprised, Excited01, Sniff, Laugh } = FriendAnimation;
export const friendIdleAnimations = [Surprised, Excited01, Sniff, Laugh];

/**
 * The flying saucer. Its home position is `below` pixels below the centre of the screen. It can drift up to `distance` pixels from there towards the
 * finger. Before the second and the third turn, it rises from `depth` pixels below its home position.
 */
export const ship = {
  below: 260,
  distance: 200,
  depth: 800,
  duration: 500,
  scale: 0.38,
  halfWidth: 242,
  grip: { x: 200, y: 110 },
};
/** In flight, the saucer shows only this fraction of the tilt that the steering calculates. The child can then still count the windows. */
export const LEAN_SHARE = 0.25;

export const shipAnim = {
  light: [1, 'Light'],
  idle: [2, 'Tarelka_NaMeste'],
  start: [3, 'Ogon'],
  start2: [4, 'Tarelka_Start'],
  move: [5, 'Tarelka_HOD'],
  out: [6, 'Tarelka_Parenie'],
} as const;

/**
 * Scale and positions of the saucer's windows, for one to ten windows. They are arranged in the same rows as the characters on a planet. In these
 * positions, y points up.
 */
export const shipWindows = [1.8, 1.75, 1.6, 1.24, 1, 1, 1, 1, 1, 1].map((scale, i) => ({
  scale,
  places: asRead(twoRows(i + 1, 212 * scale, i < 5 ? [0, 0] : [104, -104])).map(({ x, y }) => [x, (x / 100) ** 2 - y] as const),
}));
export const WINDOW_POP_MS = 300;

/** `apartMs` is the delay from one character's jump to the next. */
export const JUMP = { apartMs: 200, ms: 1000, height: 450 };
/** When the saucer visits a planet, it is this many pixels higher than the planet's centre. */
export const PLANET_BELOW_SHIP = 55;

const numbered = (name: string, count: number) => Array.from({ length: count }, (_, i) => `${name}${i + 1}`);

const lively = { idle: ['Planeta_2'], actions: numbered('Pers_', 4), colorSlots: numbered('PLANETA_PART_', 5), wobbles: true };

/**
 * Five kinds of planets: a striped giant with a ring, ice cream, cheese, the sea, and a garden. `above` is the distance from a planet's centre to its
 * top.
 */
export const planetKinds = [
  { key: 'planet_1', idle: ['Planeta_1', 'Orbita'], actions: [], colorSlots: numbered('PLANETA_PART_', 3), wobbles: false, above: 250 },
  { key: 'planet_2', ...lively, above: 310 },
  { key: 'planet_3', idle: [], actions: numbered('3Pers_', 9), colorSlots: numbered('PLANETA_PART_', 15), wobbles: true, above: 320 },
  { key: 'planet_4', ...lively, above: 345 },
  { key: 'planet_5', ...lively, above: 310 },
];
export type PlanetKind = (typeof planetKinds)[number];
/** Half the width of a planet with its group. On narrow screens all planets are smaller, so that three fit side by side. */
export const PLANET_REACH = 272;
export const planetScale = (w: number) => Math.min(1, w / 6 / PLANET_REACH);
export const planetColors = [0xffa8a0, 0xffe680, 0xa8dcff, 0xffb3e6, 0xa5eb9b, 0xcdb8ff, 0x8cf0dc, 0xffc485];
export const planetsCount = 41;
export const planetsActionInterval = 10_000;
/** Planets move in small circles of this radius. `speed` is the highest speed in radians per millisecond. */
export const WOBBLE = { radius: 14, speed: 0.0015 };

/** Scale of a group on a planet. Five characters side by side are smaller, so that they do not hang over the edges of the planet. */
export const folkScale = (count: number): number => (count === 5 || count > 8 ? 0.85 : groupScale(count));

/** Arrangement of the characters on a planet: one or two rows on its pale area. */
export const groupLook: GroupLook = {
  places(count) {
    const scale = folkScale(count);
    const rows = twoRows(count, (count > 3 && count !== 6 ? 89 : 100) * scale, count > 5 ? [66, -54] : [-12, 0]);
    return asRead(rows).map(({ x, y }) => ({ x: x / scale, y: y / scale }));
  },
  room: [106, 128],
  idle: { interval: 8000, randInterval: 4000, randDelay: 2000 },
};

/** Layers of stars behind the planets. `speed` is relative to the speed of the planets. */
export const starLayers = [
  { node: 'starParallax1', scale: 0.3, speed: 1 / 15 },
  { node: 'starParallax2', scale: 0.5, speed: 2 / 15 },
  { node: 'starParallax3', scale: 0.5, speed: 4 / 15 },
] as const;
/** Clouds of light in the sky. Positions are fractions of the screen. */
export const glows = [
  { x: 0.24, y: 0.22, scale: [8, 4.5], tint: 0x4a6fd8, alpha: 0.5 },
  { x: 0.8, y: 0.24, scale: [8, 4.5], tint: 0x2f9ac8, alpha: 0.5 },
  { x: 0.14, y: 0.82, scale: [8, 4], tint: 0xe070b0, alpha: 0.45 },
  { x: 0.84, y: 0.88, scale: [9, 4], tint: 0xf08a8c, alpha: 0.45 },
] as const;
export const starsCount = 20;
export const starsRotationSpeed = 0.001;
export const galaxySpeed = 0.2 / 15;
export const galaxies = (w: number, h: number) => [
  { key: 'galaxy', track: 'Galaktika', x: 200, y: 400, timeScale: 0.2 },
  { key: 'milky_way_l', track: 'MW', x: w - 300, y: h - 300, timeScale: 0.1 },
  { key: 'milky_way_r', track: 'MW', x: w + 300, y: h - 600, timeScale: 0.1 },
];
export const spaceObj = { keys: ['kometa', 'meteorit', 'zvezda'], margin: 400, interval: 5000, scale: 0.6 };
