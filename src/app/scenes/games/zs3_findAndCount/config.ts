import { FriendAnimation, FriendTypes } from '#components/friend/zs3/config';
import type { ResourceManifest } from '#engine/network/manifest';
import type { GroupLook } from '#kit/counting/countedGroup';
import { asRead, twoRows } from '#kit/counting/formation';
import { filesIn } from '#kit/files';
import { tune } from '#kit/sound/tunes';

const { picture, skeleton } = filesIn('static/img/zs3/games/findAndCount/');
const { sound } = filesIn('static/audio/zs3/games/findAndCount/');

export const resources: ResourceManifest = {
  sprites: [picture('sky_tile'), picture('star')],
  spine: [
    skeleton('galaxy', 'galaktika_control'),
    skeleton('player', 'tarelka_control'),
    skeleton('milky_way_l', 'milky_way_l', { atlas: 'milky_way_r' }),
    skeleton('milky_way_r'),
    ...['kometa', 'meteorit', 'zvezda'].map((key) => skeleton(key, `${key}_control`)),
    ...[1, 2, 3].map((n) => skeleton(`planet_${n}`, `planet_control_${n}`)),
    skeleton('alarm'),
  ],
  music: [tune('zs3', 2)],
  sound: [sound('exclamation_sign'), sound('show_number', 'system_single_click'), sound('jump_pers', 'system_slide'), sound('ufo_start')],
};

/** The saucer opens one of these numbers of windows in each turn. */
export const slotsCounts = [
  [1, 2, 3],
  [4, 5, 6, 7],
  [8, 9, 10],
];
export const maxPersCount = 10;
export const persTypesCount = 7;
export const EFFECT_VOLUME = 0.6;

const { Cat, Lion, Monkey, Panda, Raccoon, Tiger } = FriendTypes;
export const friendTypes = [Cat, Lion, Monkey, Panda, Raccoon, Tiger];
const { Surprised, Excited01, Sniff, Laugh } = FriendAnimation;
export const friendIdleAnimations = [Surprised, Excited01, Sniff, Laugh];

/** Its home is so far below the middle of the screen; it drifts so far towards the finger; a new one rises from so deep. */
export const ship = { below: 100, distance: 200, depth: 800, duration: 500, scale: 0.5 };

export const shipAnim = {
  light: [1, 'Light'],
  idle: [2, 'Tarelka_NaMeste'],
  start: [3, 'Ogon'],
  start2: [4, 'Tarelka_Start'],
  move: [5, 'Tarelka_HOD'],
  out: [6, 'Tarelka_Parenie'],
} as const;

/** For one to ten windows: their size, and their places with y upwards. */
// biome-ignore format: a table
export const shipWindows: readonly { scale: number; places: readonly (readonly [x: number, y: number])[] }[] = [
  { scale: 1.3, places: [[0, 0]] },
  { scale: 1.2, places: [[-152, 0], [152, 0]] },
  { scale: 1.2, places: [[-277, 25], [0, 0], [277, 25]] },
  { scale: 1.1, places: [[-395, 84], [-130, 12], [130, 12], [395, 84]] },
  { scale: 1, places: [[-450, 112], [-235, 32], [0, 0], [235, 32], [450, 112]] },
  { scale: 0.9, places: [[-202, 105], [0, 92], [202, 105], [-196, -76], [0, -92], [196, -76]] },
  { scale: 0.9, places: [[-237, 112], [0, 77], [237, 112], [-420, 5], [-145, -76], [145, -76], [420, 5]] },
  { scale: 0.9, places: [[-321, 140], [-105, 100], [105, 100], [321, 140], [-420, 5], [-145, -76], [145, -76], [420, 5]] },
  { scale: 0.9, places: [[-321, 140], [-105, 100], [105, 100], [321, 140], [-448, 21], [-230, -57], [0, -76], [230, -57], [448, 21]] },
  { scale: 0.9, places: [[-403, 173], [-211, 110], [0, 90], [211, 110], [403, 173], [-448, 21], [-230, -57], [0, -76], [230, -57], [448, 21]] },
];
export const WINDOW_POP_MS = 300;

/** One after the other jumps between planet and window. */
export const JUMP = { apartMs: 200, ms: 1000, height: 450 };
/** A visited planet stops so far to the right of the saucer's home, where the saucer hides nobody. */
export const shipToPlanetDist = 520;

const numbered = (name: string, count: number) => Array.from({ length: count }, (_, i) => `${name}${i + 1}`);

export const planetKinds = [
  { key: 'planet_1', idle: ['Planeta_1', 'Orbita'], actions: [], colorSlots: numbered('PLANETA_PART_', 3), wobbles: false },
  { key: 'planet_2', idle: ['Planeta_2'], actions: numbered('Pers_', 4), colorSlots: numbered('PLANETA_PART_', 5), wobbles: true },
  { key: 'planet_3', idle: [], actions: numbered('3Pers_', 9), colorSlots: numbered('PLANETA_PART_', 15), wobbles: true },
];
export const planetScaleAndSpeed = [
  [0.4, 1.2],
  [0.45, 1.1],
  [0.5, 1],
  [0.55, 0.9],
  [0.6, 0.8],
] as const;
export const planetColors = [0xff3131, 0xecff05, 0xffffff, 0xfc57e4, 0x1bd773, 0x1bd773, 0x06eabf, 0xff9700];
export const planetsCount = 41;
export const planetsActionInterval = 10_000;
/** The radius of a planet's small circle, and its greatest speed on it in radians per millisecond. */
export const WOBBLE = { radius: 50, speed: 0.0015 };
/** A planet is taken out of the world of three by three screens when it is so far beyond it. */
export const WORLD_MARGIN = 200;

/** In each screen of the world three planets begin in the upper, middle and lower third: in these thirds from the left. */
export const planetSpawnMatrix = [
  [3, 1, 2],
  [1, 2, 3],
  [1, 3, 2],
  [3, 1, 3],
  [1, 3, 1],
];

/** The rows bend as the planet does. */
export const groupLook: GroupLook = {
  places: (count) =>
    asRead(twoRows(count, 100, [count > 5 ? 150 : 0, 0])).map(({ x, y }) => ({ x, y: y + 20 * Math.floor(Math.abs(x) / 100) })),
  room: [104, 142],
  idle: { interval: 8000, randInterval: 4000, randDelay: 2000 },
};

/** Speeds are units per millisecond. */
export const starLayers = [
  { node: 'starParallax1', scale: 0.3, speed: 1 / 15 },
  { node: 'starParallax2', scale: 0.5, speed: 2 / 15 },
  { node: 'starParallax3', scale: 0.5, speed: 4 / 15 },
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
