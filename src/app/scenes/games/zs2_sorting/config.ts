import { PersTypes } from '#components/pers/zs2PersConfig';
import type { ResourceManifest } from '#engine/network/manifest';
import { filesIn } from '#kit/files';

const { picture, sheet, skeleton } = filesIn('static/img/zs2/games/sorting/');
const { sound } = filesIn('static/audio/zs2/games/sorting/');

export const resources: ResourceManifest = {
  sprites: [picture('tube_back'), picture('tube_forward', 'tube_front')],
  atlases: [sheet('bg')],
  spine: [skeleton('tractor', 'gruzovik_control')],
  music: [{ key: 'sorting_soundtrack', path: 'static/audio/zs2/music/music_03.mp3' }],
  sound: [
    sound('System_correct_short', 'system_correct_short'),
    sound('System_correct_long', 'system_correct_long'),
    sound('Car_move', 'car_move'),
    sound('Car_stop', 'car_stop'),
    sound('Car_wait', 'car_wait'),
    sound('outOnTopUp', 'system_slide'),
    sound('scaleIn', 'system_cling_single'),
  ],
};

/** They do not roll well. */
export const unfit = [PersTypes.Carrot, PersTypes.Pear, PersTypes.Daikon];

/** Where the trucks park, the middle of the screen being 0, and how they look. */
export const trucks = [
  { x: -410, y: -170, skin: 'Blue' },
  { x: -55, y: 10, skin: 'Green' },
  { x: 300, y: 190, skin: 'Orange' },
];

/** From where characters fall into the tube, left of the screen. */
export const inlet = { x: -410, y: 245 };

/** The bars of the tube between which they roll: where the middle of each is, how long it is, and its turn in degrees. */
export const bars: readonly (readonly [x: number, y: number, length: number, angle: number])[] = [
  [410, 570, 1200, 0],
  [450, 275, 950, 0],
  [-150, 180, 150, 40],
  [-70, 260, 100, 55],
  [-300, -120, 350, 55],
  [-210, 80, 150, 75],
  [-600, -360, 400, 25],
  [-1110, -405, 700, 0],
  [-1110, -105, 700, 0],
  [-720, -40, 150, 35],
  [-615, 100, 200, 65],
  [-500, 310, 300, 55],
  [-310, 500, 250, 30],
  [-100, 565, 250, 10],
  [1010, 580, 200, -6],
  [1010, 255, 200, -20],
  [1220, 520, 280, -22],
  [1200, 190, 220, -15],
  [1500, 100, 400, -25],
  [1520, 410, 400, -15],
];
