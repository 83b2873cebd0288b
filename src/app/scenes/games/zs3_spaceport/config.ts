import { FriendAnimation } from '#components/friend/zs3/config';
import type { ResourceManifest } from '#engine/network/manifest';
import type { Point } from '#engine/utils/busEvents';
import { row, twoRows } from '#kit/counting/formation';
import type { KindName } from '#kit/counting/numberGame';
import { filesIn } from '#kit/files';
import { tune } from '#kit/sound/tunes';

const { picture, sheet, skeleton } = filesIn('static/img/zs3/games/spaceport/');
const { sound } = filesIn('static/audio/zs3/games/zs3_spaceport/');

export const resources: ResourceManifest = {
  sprites: [picture('Sky_Tile', 'sky_tile'), picture('Road_Tile', 'road_tile')],
  atlases: [sheet('static', 'addition_atlas')],
  spine: [
    skeleton('flag', 'FLAG_CONTROL'),
    skeleton('Eskalator', 'ESKALATOR_STUPENKI_CONTROL'),
    skeleton('plane', 'KORABL_2_CONTROL'),
    skeleton('helicopter', 'KORABL_1_CONTROL'),
    skeleton('ufo', 'TARELKA_CONTROL'),
  ],
  music: [tune('zs3', 1)],
  sound: ['tube_jump', 'onBoardSound', 'airplane_start1', 'airplane_start2', 'ufo_start'].map((key) => sound(key)),
};

export const notFlying: readonly KindName[] = ['BlackberryBlack', 'Daikon', 'Egg', 'Garlic', 'RadishPink', 'RadishRed', 'Yogurt'];

const { Blink, Surprised, LookAround, Excited01, Sniff } = FriendAnimation;
export const friendUfoIdleAnimation = [Blink, Surprised, LookAround, Excited01, Sniff];

export const clouds = { texture: 'TUCHA1', cloudsNum: 11, scaleMin: 0.3, scaleMax: 0.7, yMax: 0.4, dtLimit: 1000 };
export const stars = { count: 40, scale: [0.5, 0.7], turning: 0.01 } as const;

/** A movement of the view by (`x`, `y`), which takes `ms` milliseconds. */
export type Pan = readonly [x: number, y: number, ms: number];
export const TO_DISPATCHER: Pan = [-650, 0, 1000];

interface Transport {
  sound: string;
  animation: string;
  /** `flight` has the movements with which the view follows the vehicle. `back` is the movement back to the platform. */
  flight: readonly Pan[];
  back: Pan;
}

export const transports = {
  plane: {
    sound: 'airplane_start2',
    animation: 'Korabl2_Start',
    flight: [
      [-1000, 0, 2000],
      [-200, -700, 1000],
    ],
    back: [1850, 700, 2000],
  },
  helicopter: {
    sound: 'airplane_start1',
    animation: 'Korabl1_Start',
    flight: [
      [0, -700, 2000],
      [-1200, 0, 1000],
    ],
    back: [1850, 700, 2000],
  },
  ufo: { sound: 'ufo_start', animation: 'Tarelka_Start', flight: [[650, -1240, 3000]], back: [0, 1240, 2000] },
} satisfies Record<string, Transport>;
export type TransportName = keyof typeof transports;

/** The y at which vehicles stand. */
export const PLATFORM_Y = 365;
/** Row on the ground for characters who find no free window. `left` is the distance from the vehicle's centre to the left end of the row. */
export const GROUND = { left: 355, width: 840, y: 515 };

/** The saucer's windows follow the curve of its rim. For each horizontal distance from the centre, this is how much further up a window is. */
const RIM: Record<number, number> = { 180: 20, 240: 20, 270: 40, 360: 60 };

/** Returns the positions of the windows in the cabin. Here y points up. */
export function windowPlaces(count: number, name: TransportName): Point[] {
  const places = count > 5 ? twoRows(count, 180, [-10, -180]) : row(count, count === 5 ? 180 : 240, -78);
  return name === 'ufo' ? places.map(({ x, y }) => ({ x, y: y + (RIM[Math.abs(x)] ?? 0) })) : places;
}

/** When the child drags a crowd to within this distance of the centre of the windows, the crowd boards. */
export const REACH = 300;
export const HOP = { ms: 400, height: 200 };

/** Characters who find no free window stand on the ground, `gap` pixels further apart than in the station if there is room. */
export const boarding = { enterAfterMs: 2000, apartMs: 500, gap: 2, sulkMs: 1500, backMs: 800 };
export const departure = { pauseMs: 500, followAfterMs: 1500 };
export const hint = { firstAfterMs: 6000, delay: 7000, ms: 1000 };
