import { PersTypes } from '#components/pers/zs3PersConfig';
import type { ResourceManifest } from '#engine/network/manifest';
import { ScreenUtils } from '#engine/utils/screenUtils';
import { allBut } from '#kit/cast/kinds';
import { filesIn } from '#kit/files';
import { tune } from '#kit/sound/tunes';
import { photoViews } from './layout.ts';

const { picture, sheet, skeleton } = filesIn('static/img/zs3/games/rollercoaster/');
const { sound } = filesIn('static/audio/zs3/games/rollercoaster/');

export const resources: ResourceManifest = {
  sprites: [picture('front_bg'), picture('rails'), picture('sky_tile')],
  atlases: [sheet('rollercoaster_atlas')],
  spine: [
    ...['pink_flag', 'train', 'train_car', 'tunnel', 'jump_anim'].map((key) => skeleton(key)),
    ...Object.keys(photoViews).map((key) => skeleton(key, key, { atlas: 'photo1' })),
  ],
  music: [tune('zs3', 1)],
  sound: [
    ...['close_scobe', 'making_photo', 'open_scobe', 'train_in', 'train_move', 'tunnel'].map((key) => sound(key)),
    sound('pers_tap', 'rollercoaster_icon'),
    sound('whoosh', 'system_whoosh'),
    sound('pers_jump', 'tube_jump'),
  ],
};

export const ordinalKey = (number: number): string => `ordinal_${number}`;

export const persesMinCount = 3;
export const passengers = allBut(PersTypes, ['Broccoli', 'Carrot', 'Lollipop', 'IcecreamBrown', 'IcecreamPink', 'IcecreamWhite']);

export const openTunnelTime = 1000;
export const spawnInterval = (count: number): number => (1200 * Math.floor(10 / count)) / 2;
export const persesShuffleInterval = 4000;
export const persIdleAnim = { interval: 4000, delay: 2000 };
/** The fewer passengers there are, the larger they are. */
export const persesScale = (count: number): number => (count > 6 ? 0.43 : 0.53);
export const persesDragScale = 0.2;
export const hop = { delay: 100, ms: 500, height: 100, volume: 0.6 };
/** Distance by which two passengers who swap places move aside for each other. */
export const giveWay = 95;
export const returnMs = 400;

/** The path out of the tunnel, in the coordinates of the tunnel's slot for passengers. */
export const linePath = { from: { x: 0, y: 100 }, to: { x: -3300, y: 300 }, stepWidth: 680 };

/** When the child drags a character to within `reach` of its open car, the character flies to the seat and shrinks to `scale`. */
export const seating = { reach: 100, scale: 0.15, ms: 300, height: 200, respaceDelay: 100 };
export const arrow = { from: -150, to: -80 };
export const hintMs = 2500;

/**
 * The plate with a passenger's number. Its position is relative to the centre of the character that holds it. `numberScale` enlarges the number,
 * because the character and its plate are scaled down.
 */
export const plate = { x: -335, y: -150, scale: 0.82, radius: 165, vanishMs: 600, numberSize: 94, numberScale: 3.3 };
/** The fist that holds the stick of the plate, in the coordinates of the arm's slot. The stick ends `below` pixels below it. */
export const fist = { slot: 'HAIR1_DOP', x: -60, y: -86, below: 50 };
export const carNumber = { size: 90, pulse: { scale: 1.3, ms: 300 } };
export const carScale = 1.1;

/** Whether the screen is wide enough to show the park larger. On a narrower one, this would cut off a passenger's number and a photo. */
export const isWide = (): boolean => ScreenUtils.toX() / ScreenUtils.toY() >= 1.6;

export const cameraSettings = () => {
  const { centerX: x, centerY: y } = ScreenUtils;
  return isWide() ? { defaultPos: { x: x + 150, y: y - 100 }, defaultScale: 1.3 } : { defaultPos: { x: x + 50, y }, defaultScale: 1 };
};

/** The camera follows the train in the first lap, and shows the second lap from a distance. */
export const ride = () => ({
  pause: 1000,
  volume: 0.8,
  start: { zoom: isWide() ? 1.45 : 1.25, zoomMs: 1000, speed: 1.3 },
  /** The camera keeps this car in the middle. It does not go further than `reach` from the centre of the park. */
  follow: { car: 2, reach: 950, ms: 200 },
  /** `y` is the middle of the track. */
  afar: { y: -790, ms: 2000, zoom: isWide() ? 0.65 : 0.6, zoomMs: 1500, speed: 1.5 },
  returnMs: 1500,
});

/** Two ways to arrange the two photos. One of them is chosen at random. */
export const photoPlaces = [
  [
    { x: -580, y: -50, angle: 15 },
    { x: -180, y: -95, angle: -12 },
  ],
  [
    { x: -580, y: -140, angle: -15 },
    { x: -180, y: 20, angle: 7 },
  ],
] as const;
export const fader = { color: 0x3f6fc4, alpha: 0.5 };
export const endGameDelay = 2000;

export enum ColumnType {
  Column1 = 1,
  Column2,
  Column3,
  Flag,
}

export const columns: readonly (readonly [x: number, y: number, type: ColumnType, height: number, flag?: number])[] = [
  [-720, -730, ColumnType.Column3, 1200],
  [-1100, -500, ColumnType.Column3, 700],
  [1080, -340, ColumnType.Column3, 1200],
  [690, -650, ColumnType.Column3, 1200],
  [-510, -700, ColumnType.Column1, 700],
  [-1000, -1220, ColumnType.Column2, 2000],
  [-300, -1350, ColumnType.Column2, 2000],
  [500, -1430, ColumnType.Column2, 2200],
  [1070, -1030, ColumnType.Column2, 2000],
  [-800, -470, ColumnType.Flag, 700, 0xa48bea],
  [-150, -1100, ColumnType.Flag, 2000, 0xffd15c],
  [-120, -1000, ColumnType.Flag, 2000, 0xff9aae],
  [550, -800, ColumnType.Flag, 1200, 0x9bd98a],
];
export const pillarScale = { down: 0.6, flagDown: 0.8, up: 0.7 };
export const flag = { x: 55, y: 30, scale: 0.4 };

/** `rotationSpeed` is in radians per millisecond. */
export const ferrisWheel = { x: -500, y: -200, dy: -250, rotationSpeed: 0.00002 };
export const flying = { scale: 0.4, startX: -1900, endX: 1500 };
export const flyObjects = [
  [-1400, -500, 0.045, 'CLOUD1'],
  [-1200, -1000, 0.05, 'CLOUD1'],
  [-1000, -1500, 0.055, 'CLOUD1'],
  [100, -1050, 0.05, 'CLOUD1'],
  [500, -1200, 0.055, 'CLOUD1'],
  [-1150, -1250, 0.052, 'BALLOON'],
  [100, -1450, 0.05, 'BALLOON'],
] as const;
