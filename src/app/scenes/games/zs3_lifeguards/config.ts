import type { ResourceManifest } from '#engine/network/manifest';
import type { GroupLook } from '#kit/counting/countedGroup';
import { asRead, twoRows } from '#kit/counting/formation';
import { filesIn } from '#kit/files';
import { tune } from '#kit/sound/tunes';
import { ROWS } from './measures.ts';

const IMG = 'static/img/zs3/games/lifeguards/';
const { picture, sheet, skeleton } = filesIn(IMG);
const { sound } = filesIn('static/audio/zs3/games/lifeguards/');

const AT_SEA = ['whale', 'submarine', 'raft', 'shark_blue', 'shark_grey', 'water'];
const ASHORE = ['blic_control', 'anthill', 'log', 'bushe', 'lighthouse', 'nest', 'palm_1', 'sheep', 'ufo', 'ballon'];

export const resources: ResourceManifest = {
  sprites: [picture('sea_tile'), picture('sky_tile')],
  atlases: [sheet('lifeguards_atlas')],
  spine: [
    skeleton('player', 'helicopter'),
    skeleton('ant', 'ant_control'),
    skeleton('palm_2', 'palm_2', { atlas: 'palm_1' }),
    skeleton('palm_3', 'palm3', { atlas: 'palm_1' }),
    skeleton('gulls', 'gulls', { atlas: 'wildlife' }),
    skeleton('dolphin', 'dolphin', { atlas: 'wildlife' }),
    ...[...AT_SEA, ...ASHORE].map((key) => skeleton(key)),
  ],
  music: [tune('zs3', 2)],
  sound: [
    sound('helicopter_hide', 'airplane_start1'),
    sound('ladder_show', 'eda_poyavlenie'),
    sound('perses_jump', 'tube_jump'),
    sound('show_num'),
    sound('helicopter_show', 'system_whoosh'),
  ],
  particleCfg: { key: 'particleSystem', path: `${IMG}lifeguardsParticlesConfig.json` },
};

export const turnCount = 3;
/** Movement of the world before the game begins. The first helicopter then arrives between two groups, and covers neither of them. */
export const START = { x: -472, y: 410 };
export const EFFECT_VOLUME = 0.6;
/** Delay between the spoken praise or "try again" and the reaction of the characters. */
export const VERDICT_MS = 1000;
/**
 * A character jumps to the ladder, climbs it by `height`, and jumps through the door. Each of these three movements takes `ms`. At the door, the
 * character has shrunk to the fraction `atDoor` of its size. `height` leaves room for the character that is still in the door.
 */
export const CLIMB = { ms: 300, height: 240, atDoor: 0.65 };

export const groupLook: GroupLook = {
  places: (count) => asRead(twoRows(count, ROWS.step, [0, -ROWS.rise])),
  room: [102, 124],
  idle: { interval: 8000, randInterval: 4000, randDelay: 500 },
};

export const helicopter = {
  /** Position of the helicopter before it arrives: x is relative to the centre of the screen, and y to the top. */
  start: { x: -900, y: -360 },
  /** Height at which the helicopter waits. It is in the upper half of the screen, so that the groups below it can be counted. */
  homeY: 310,
  scale: 0.9,
  maxAngle: 30,
  /** Bounds of the helicopter, relative to its position. */
  body: { left: -281, right: 220, top: -180, bottom: 186 },
  /** Range of y in which the helicopter flies. Even at these limits, its number stays on the screen when it tilts. */
  border: { top: 95, bottom: 895 },
  colors: [0xf47c72, 0x7ba3f2, 0x74cfa4, 0xd99ae6, 0xf7b25c],
  paintSlots: ['Korpus', 'VERTOLET_FRONT', 'VERTOLYOT_FRONT', 'Dver'],
  showMs: 2000,
  outMs: 1000,
  uprightMs: 500,
  trail: { picture: 'Star', file: 'particleSystem' },
  particleOffset: { x: -100, y: 100 },
};
export const heliAnim = { move: [0, 'Vertolyot'], ladder: [1, 'Lestnica_drop'], ladderWave: [2, 'Lestnica_Heli'] } as const;

/** Position of the hovering helicopter relative to the group of characters that it visits. */
export const distanceToPerses = { x: 370, y: -470 };
/** The helicopter has reached a group when its position differs from `distanceToPerses` by less than this on each axis. */
export const NEAR = 25;
export const CLOSE_UP = { zoom: 1.2, lift: 150, aside: 140, backMs: 700 };

/** Highest speed at which the world moves past the helicopter, in pixels per millisecond. */
export const bgSpeed = 0.5;
/** Vertical measures of the background: its y at the start, its smallest and largest y, and the heights of the sea and the sky. */
export const BAND = { start: 1000, least: 10, most: 1890, sea: 897, sky: 2085 };
export const oceanObjMaxDist = 5200;

/** Animals and vehicles that carry groups of characters in the sea, from back to front. `drift` is in pixels per millisecond. */
export const oceanObjects = [
  { name: 'raft', key: 'raft', pos: [1600, 1700], drift: 0.02, track: 'Plot2', speed: 0.5, wave: 1 },
  { name: 'whale', key: 'whale', pos: [-1200, 1780], drift: -0.02, track: 'Whale', speed: 1, wave: 1.2 },
  { name: 'sharkGrey', key: 'shark_grey', pos: [3300, 1800], drift: 1 / 65, track: 'Akula2', speed: 0.5, wave: 1 },
  { name: 'submarine', key: 'submarine', pos: [-300, 2100], drift: -0.02, track: 'PodLodka', speed: 1, wave: 1 },
  { name: 'sharkBlue', key: 'shark_blue', pos: [1900, 2100], drift: -1 / 70, track: 'Akula', speed: 0.5, wave: 1 },
] as const;

/** The log and the nest sway by up to this angle to either side, in degrees. The angle is small, so that the characters can be counted. */
export const rocking = { log: 5, nest: 4 };
export const ROCK_MS = 3000;

export const SHEEP = { restMs: 2000, walkMs: 2000, jumpMs: 500, second: { x: 1050, y: 20 } };
/** Path of the first sheep, there and back. On each way, the sheep walks, jumps, turns round, and jumps again. */
// biome-ignore format: a table
export const sheepRound = [
  { walk: { x: 1000, y: 1030, angle: 4 }, jump: [1, 'Sheep_Raz1'], hops: [{ x: 1050, y: 1060 }, { x: 1020, y: 1100, angle: -4 }] },
  { walk: { x: 880, y: 1110, angle: 0 }, jump: [2, 'Sheep_Raz2'], hops: [{ x: 830, y: 1090 }, { x: 850, y: 1060 }] },
] as const;
