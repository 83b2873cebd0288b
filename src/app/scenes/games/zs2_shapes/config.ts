import type { ResourceManifest } from '#engine/network/manifest';
import type { Point } from '#engine/utils/busEvents';
import { COUNT_FONT, filesIn } from '#kit/files';
import { tune } from '#kit/sound/tunes';
import type { ShapesPaths } from './outlines.ts';

/** A shape that the child traces, and the fruit that grows afterwards. */
export interface ShapeRow {
  name: string;
  /** Name of the outline. The skeleton that shows the outline has the same key. */
  shape: keyof typeof ShapesPaths;
  shapeOffsets: Point;
  /** Key of the shape's spoken name. */
  soundShape: string;
  /** `gardenBedPersOffset` is the position of the plant relative to its hill. `gardenBedOffset` moves the hill away from its usual place. */
  gardenBedPersOffset: Point;
  gardenBedOffset: Point;
  /** Position of the fruit's origin relative to the point on which the fruit stands. */
  bottomPoint: Point;
}

type Pair = readonly [x: number, y: number];
const at = ([x, y]: Pair): Point => ({ x, y });
const row = (name: string, shape: ShapeRow['shape'], soundShape: string, figure: Pair, plant: Pair, hill: Pair, foot: Pair): ShapeRow => ({
  name,
  shape,
  soundShape,
  shapeOffsets: at(figure),
  gardenBedPersOffset: at(plant),
  gardenBedOffset: at(hill),
  bottomPoint: at(foot),
});

export const shapeRows: readonly ShapeRow[] = [
  row('ARBUZ', 'shape_11', 'square', [-86, -50], [60, 5], [-40, 0], [-30, -245]),
  row('BANAN', 'shape_6', 'semicircle', [-108, 35], [60, 5], [-40, 0], [-67, -268]),
  row('GRUSHA', 'shape_1', 'triangle', [2, 0], [60, 5], [-40, 0], [-47, -242]),
  row('KAPUSTA', 'shape_9', 'hexagon', [-57, 15], [65, 10], [0, 0], [0, 0]),
  row('KLUBNIKA', 'shape_2', 'heart', [-31, -29], [60, 10], [-40, 0], [0, -202]),
  row('KOKOS', 'shape_5', 'rectangle', [-85, 27], [60, 5], [-40, 5], [-2, -241]),
  row('KUKURUZA', 'shape_4', 'romb', [-88, 25], [65, 10], [0, 0], [-1, -10]),
  row('OGUREC', 'shape_7', 'oval', [-85, 23], [60, 10], [-40, 0], [-15, -269]),
  row('SLIVA', 'shape_8', 'circle', [-35, 12], [62, 10], [-40, 0], [-1, -259]),
  row('TIKVA', 'shape_3', 'trapeze', [-43, -45], [65, 8], [-40, 0], [-28, -272]),
  row('VINOGRAD', 'shape_10', 'pentagon', [-23, 0], [60, 5], [-30, 10], [-28, -276]),
];

/** Possible numbers of fruits in each of the three turns. */
export const fruitCounts = [[1], [2, 3], [4]] as const;

/** Positions of the shape, of the tap, and of the left end of the pipe with the watering cans. They are relative to the centre of the garden. */
export const places = { shape: [-320, -80], tap: [-600, 300], rig: [-150, -440] } as const;

/** The bed, relative to the centre of the garden. */
export const bed = { x: 20, y: -65, scale: 1.05 };

/** Positions of the hills in the bed, for one to four fruits. */
// biome-ignore format: a row for each count
export const hillPlaces: readonly (readonly Pair[])[] = [
  [[350, 30]],
  [[200, 30], [520, 30]],
  [[100, 30], [370, 30], [640, 30]],
  [[90, 20], [283, 50], [476, 20], [670, 50]],
];

export const water = { waitMs: 1000, bulgeRadius: 45, swellMs: 50, rigSpeed: 1.25, canScale: 0.75 };

export const plants = {
  size: 235,
  /** Time from the start of the watering until the first plant grows. */
  growAfterMs: 1000,
  /** Time after which the next plant starts to grow. */
  growEveryMs: 500,
  idleEveryMs: 3000,
  eyesResetMs: 1000,
  laughs: ['laugh1', 'laugh2', 'laugh3', 'laugh4', 'laugh5'],
  clips: { grow: 'EDA_POYAVLENIE', idle: 'EDA_OZHIDANIE', joy: 'HEAD_SuperRadost' },
};

/** A fruit grows by the factor `grow` when the child picks it up. When it is put on the tractor, its scale is multiplied by `shrink`. */
export const carrying = { holdMs: 90, grow: 1.2, backMs: 250, distToCar: 200, snapMs: 250, shrink: 0.65, hintMs: 2000 };

export const tractor = {
  scale: 1.1,
  y: 1060,
  startX: -1500,
  /** The tractor stops at `stopX`, relative to the centre of the screen. It leaves to `goneX`, relative to the right edge. */
  stopX: 230,
  goneX: 1000,
  driveMs: 2000,
  maskScale: 0.85,
  mask: { waiting: 0x56754a, lit: 0xf2402c },
  trailerSlots: ['KOLESO_3', 'PRICEP', 'TEN_PRICEP'],
  numberAbove: 190,
};

const { sheet, skeleton } = filesIn('static/img/zs2/games/shapes/');
const { sheet: friendSheet } = filesIn('static/img/zs2/friends/');
const { sound } = filesIn('static/audio/zs2/games/shapes/');

export interface Turn {
  row: ShapeRow;
  count: number;
}

/** Returns the path of the pack that contains the files of a plant and its fruit. */
export const plantPack = ({ name }: ShapeRow): string => `static/img/zs2/games/shapes/perses/${name}.pack`;

/** Returns the files for a game with these turns. `shapeWords` is the folder with the spoken names of the shapes. */
export const resources = (turns: readonly Turn[], shapeWords: string): ResourceManifest => ({
  atlases: [sheet('pers_mask'), sheet('bg'), sheet('water'), friendSheet('animal_parts')],
  fonts: [COUNT_FONT],
  spine: [
    skeleton('cran'),
    skeleton('wash_head', 'LEYKA_CONTROL'),
    skeleton('car'),
    skeleton('clouds'),
    ...turns.flatMap(({ row: { name, shape }, count }) => [
      skeleton(shape, `shapes/${shape}`, { atlas: 'shapes/shapes' }),
      skeleton(`wash_${count}`, `wash_${count}`, { atlas: 'washes' }),
      skeleton(`${name}_BODY`, `perses/${name}_BODY_CONTROL`),
      skeleton(`${name}_HEAD`, `perses/${name}_HEAD_CONTROL`),
    ]),
  ],
  music: [tune('zs2', 2, 'ZS_Mini_game_music_3')],
  sound: [
    ...['washing_stream', 'gurgling', 'car_waiting', 'car_moving', 'car_start', 'car_stop', 'crane_open'].map((key) => sound(key)),
    ...plants.laughs.map((key) => sound(key)),
    sound('food_showing', 'eda_poyavlenie'),
    ...turns.map(({ row }) => filesIn(shapeWords).sound(row.soundShape)),
  ],
});
