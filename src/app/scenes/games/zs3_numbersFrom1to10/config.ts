import { FriendAnimation } from '#components/friend/zs3/config';
import type { ResourceManifest } from '#engine/network/manifest';
import type { Point } from '#engine/utils/busEvents';
import type { Room } from '#kit/cast/figures';
import { twoRows } from '#kit/counting/formation';
import type { KindName } from '#kit/counting/numberGame';
import { filesIn } from '#kit/files';
import { tune } from '#kit/sound/tunes';

const { picture, sheet, skeleton } = filesIn('static/img/zs3/games/numbersFrom1to10/');
const { sound } = filesIn('static/audio/zs3/games/zs3_numbersFrom1to10/');

export const resources: ResourceManifest = {
  sprites: [picture('sky_tile'), picture('terrace_tile')],
  atlases: [sheet('static', 'numbers_from_1_to_10_atlas'), sheet('tiles', 'numbers_from_1_to_10_tiles')],
  spine: [skeleton('rollerCoaster', 'ROLERCOASTER_CONTROL')],
  music: [tune('zs3', 3)],
  sound: [sound('system_single_click2'), sound('system_slide'), sound('system_whoosh')],
};

/** The possible numbers for each level. Three numbers from each list are chosen at random, one for each table. */
export const levels = [
  [1, 2, 3, 4],
  [5, 6, 7],
  [8, 9, 10],
] as const;

export const notServed: readonly KindName[] = [
  'BlackberryBlack',
  'Daikon',
  'Egg',
  'Garlic',
  'MushroomWhite',
  'RadishPink',
  'RadishRed',
  'Yogurt',
  'Zephyr',
];

const { Surprised, Excited01, Excited02, Sniff, Laugh } = FriendAnimation;
export const friendIdleAnimations = [Surprised, Excited01, Excited02, Sniff, Laugh];

export const clouds = { texture: 'TUCHA1', cloudsNum: 10, scaleMin: 0.3, scaleMax: 0.7, yMax: 0.4 };

/** Speed of the big wheel behind the café, in degrees per millisecond. */
export const WHEEL_SPEED = 0.01;

/** Distance between neighbouring pillars of the café, in pixels. To show the tables at the other end, the view moves by twice this distance. */
export const BAY = 1705;

/** Positions of the tables, relative to the centre of the screen. */
export const tablePlaces = [
  [-450, 165],
  [0, 150],
  [450, 165],
] as const;
export const terrace = {
  panAfterMs: 1000,
  panMs: 800,
  numberAfterMs: 500,
  numbersApartMs: 1500,
  cheerWithinMs: 500,
};
export const tray = {
  /** Scale of the tray on wide screens. It is smaller on narrow ones. */
  mostScale: 1.25,
  /** Distance of the tray's lower edge below the centre of the screen, out of sight and while the plates wait to be served. */
  away: 1080,
  served: 555,
  afterMs: 5000,
  comeMs: 800,
  leaveMs: 500,
  idleMs: [4000, 5000],
  plates: [
    [-462, -133],
    [0, -133],
    [462, -133],
  ],
} as const;

/**
 * A plate is served when it is within `reach` of a point that is `above` pixels higher than its table. Other guests frown only when it is within
 * `frownReach`, so that it can pass them on the straight way to its table.
 */
export const serving = { reach: 150, frownReach: 100, above: 150, ms: 500, grow: 1.15, growMs: 100 };
/**
 * Position and scale of a served plate on its table. The table is seen from the side, so the plate becomes flatter by the factor `flat`. It does not
 * cover the table's number.
 */
export const served = { at: { x: 0, y: -148 }, scale: 0.7, flat: 0.4 };

/** Colour of the cloth on the table with each number, starting with 1. It is a lighter tone of the number's colour. */
export const CLOTHS = [0xff958c, 0xffbe70, 0x98dc7e, 0x7cc0f5, 0xc9a4ef, 0xffa6ca, 0x70d6c2, 0xffdc70, 0xa6acf6, 0xf7a485];
/**
 * The helper hand takes a plate at `from`, relative to the plate's centre. It leaves the plate at `to`, relative to the table's drop point. So
 * neither the hand nor the plate covers the table's number.
 */
export const hint = { firstAfterMs: 1000, delay: 12_000, ms: 1000, from: { x: 40, y: 25 }, to: { x: 40, y: -65 } };

/** Position of the arrow relative to its table. The arrow is on the left or on the right, and moves towards the table and back by `bob`. */
export const arrow = { x: 200, y: -350, bob: 40 };

/**
 * Returns the places of `count` characters on a plate, and the space for each. The characters are as large as possible without touching each other or
 * standing on the rim.
 */
export function onPlate(count: number): { places: Point[]; room: Room } {
  const hasTwoRows = count > 4;
  const step = Math.min(210, 400 / (hasTwoRows ? Math.ceil(count / 2) : count));
  const places = twoRows(count, step, hasTwoRows ? [78, -16] : [62, 62], 4);
  return { places: places.sort((a, b) => a.y - b.y), room: { w: step - 2, h: hasTwoRows ? 92 : 168 } };
}
