import type { ResourceManifest } from '#engine/network/manifest';
import type { KindName } from '#kit/counting/numberGame';
import { filesIn } from '#kit/files';
import { tune } from '#kit/sound/tunes';

/** A plant, and the character that grows on it. */
export interface PlantRow {
  key: string;
  persType: KindName;
  file: string;
  anim: string;
  /** Position of the character in the slot "BOX". Here y points down. */
  pos: readonly [x: number, y: number];
}

export const plantRows: readonly PlantRow[] = [
  { key: 'watermelon', persType: 'Watermelon', file: 'R_ARBUZ_CONTROL', anim: 'GROWTH_ARBUZ', pos: [200, 800] },
  { key: 'banana', persType: 'Banana', file: 'R_BANAN_CONTROL', anim: 'GROWTH_BANAN', pos: [-47, 697] },
  { key: 'melon', persType: 'Melon', file: 'R_DYNYA_CONTROL', anim: 'GROWTH_DYNYA', pos: [-310, 432] },
  { key: 'cabbage', persType: 'CabbageGreen', file: 'R_KAPUSTA_CONTROL', anim: 'GROWTH_KAPUSTA', pos: [0, 80] },
  { key: 'strawberry', persType: 'Strawberry', file: 'R_KLUBNIKA_CONTROL', anim: 'GROWTH_KLUBNICA', pos: [-28, 376] },
  { key: 'corn', persType: 'CornYellow', file: 'R_KUKURUZA_CONTROL', anim: 'GROWTH_KUKURUZA', pos: [0, 0] },
  { key: 'cucumber', persType: 'Cucumber', file: 'R_OGUR_CONTROL', anim: 'GROWTH_OGUR', pos: [30, 701] },
  { key: 'pepper', persType: 'Bellpepper', file: 'R_PEREC_CONTROL', anim: 'GROWTH_PEREC', pos: [4, 584] },
  { key: 'grape', persType: 'GrapesPink', file: 'R_VINOG_CONTROL', anim: 'GROWTH_VINOG', pos: [-113, 787] },
  { key: 'apple', persType: 'AppleGreen', file: 'R_YABLOKO_CONTROL', anim: 'GROWTH_YABLOKO', pos: [94, 558] },
];

/** The possible numbers for each level. One number from each list is chosen at random. */
export const levels = [
  [1, 2, 3],
  [4, 5, 6, 7],
  [8, 9, 10],
];

export interface Level {
  number: number;
  plant: PlantRow;
}

/** Areas that the pictures of the two houses cover. */
export const houses = { shed: { x: -800, y: -530, w: 800, h: 850 }, greenhouse: { x: -80, y: -540, w: 880, h: 860 } };

/** Scale of the valve, the cans, the hand and the conveyor's wheels. */
export const SKELETON_SCALE = 0.7;

export const clouds = { texture: 'OBLAKO4', cloudsNum: 10, scaleMin: 0.3, scaleMax: 0.7, yMax: 0.3, dtLimit: 200 };

/** While the child writes, the scene is enlarged. `x` and `y` are then the position of the scene's centre, relative to the centre of the screen. */
export const zoom = { x: 500, y: 60, scale: 1.5, ms: 800 };

export const writing = { valveAfterMs: 1000, radius: 75, hintAfterMs: 500 };

/** `speed` is in pixels per millisecond. `canBelow` is the distance of a can below its spout. Of many cans, at most `mostSounds` are heard. */
export const water = { speed: 20 / 17, bulgeRadius: 30, canBelow: 26, mostSounds: 5 };

export const growth = { afterMs: 300, spreadMs: 100 };

export const baskets = {
  y: 428,
  apart: 170,
  /** `margin` is the smallest distance of the row of baskets from the edges of the screen. `maxScale` is the largest scale of a basket. */
  margin: 50,
  maxScale: 1.15,
  slideMs: 1000,
  /** Scale of a character in a basket. */
  persScale: 0.2,
  shadow: { color: 0x54463c, accent: 0xa6e04a, blink: 0xf21c1c, intervalMs: 2000 },
  idle: { everyMs: 4000, spreadMs: 1000, afterMs: 200 },
  cheer: { afterMs: 500, spreadMs: 500, leaveAfterMs: 500 },
};

export const carrying = { grow: 1.1, growMs: 200, reach: 100, backMs: 800, flightMs: 300, shrinkMs: 200, blinkAfterMs: 4000, hintMs: 1000 };

export const flyNumber = {
  size: 175,
  /** Distance of the number's centre above the character's head. The number first touches the head, and then rises above it. */
  above: 30,
  drift: { y: -50, ms: 1000 },
};

const { sheet, skeleton } = filesIn('static/img/zs3/games/writeAndCount/');
const { sound } = filesIn('static/audio/zs3/games/zs3_writeAndCount/');

/** Returns the files for these levels. Each digit has a sheet of its own, so that only the needed ones are loaded. */
export const resources = (levels: readonly Level[]): ResourceManifest => ({
  atlases: [
    sheet('static', 'write_and_count_atlas'),
    sheet('water'),
    sheet('tiles', 'write_and_count_tiles'),
    ...levels.flatMap(({ number }) => [...`${number}`]).map((digit) => sheet(`digit_${digit}`)),
  ],
  spine: [
    skeleton('conveyer', 'KONVEYER'),
    skeleton('ventil', 'KRAN_CONTROL'),
    skeleton('leyka', 'LEYKA_CONTROL'),
    skeleton('helperHand', 'SHAPE_HAND'),
    ...levels.map(({ plant: { key, file } }) => skeleton(key, `plants/${file}`)),
  ],
  music: [tune('zs3', 2)],
  sound: ['pipe_game_fon', 'crane_open', 'eda_poyavlenie', 'system_whoosh', 'transporter', 'water_come'].map((key) => sound(key)),
});
