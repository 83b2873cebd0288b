import type { ResourceManifest } from '#engine/network/manifest';
import { filesIn } from '#kit/files';
import { tune } from '#kit/sound/tunes';
import { type Squeeze, soundFiles } from '../cookieBase/config.ts';
import type { Variant } from '../cookieBase/variant.ts';

/** Names of the cookies. The index is the number that the cookie shows. */
export const cookieShape = ['zero', 'one', 'two', 'three', 'four', 'five', 'six', 'seven', 'eight', 'nine', 'ten'];

const folder = 'static/img/zs3/games/meetTheNumbers/';
const { picture, sheet, skeleton } = filesIn(folder);
const particles = 'shapesAndColorsParticlesConfig';
const music = 'shapes_and_colors_soundtrack';

const resources: ResourceManifest = {
  json: [{ key: particles, json: `${folder}shapes_and_colors_particles.json` }],
  spine: [skeleton('Testo', 'testo')],
  sprites: [picture('Back_Tile', 'back_tile'), picture('table_nums')],
  atlases: [sheet('bg'), sheet('tube'), filesIn('static/img/zs3/friends/').sheet('animal_parts')],
  music: [tune('zs3', 3, music)],
  sound: soundFiles(filesIn('static/audio/zs3/games/meetTheNumbers/').sound),
};

export const variant: Variant = {
  resources,
  folder,
  prefix: '',
  particles,
  music,
  forms: cookieShape,
  colors: 5,
  dough: { y: -40, scale: [1.32, 1.2], pinY: 100 },
  doughFades: true,
  pricked: true,
  // biome-ignore format: a table
  cookiesPosition: [-170, 100].flatMap((y) => [-420, -140, 140, 420].map((x) => [x, y] as const)),
  shapesPosition: [-400, -200, 0, 200, 400].map((x) => [x, -350]),
  cutterScale: 1.2,
  boxDy: 450,
  trayY: -60,
};

/**
 * The rack with the tubes, which stand side by side in the order of their colours. Each tube rises from `hiddenY`. When all cookies are glazed, the
 * whole rack waits for `lingerMs` and sinks to `goneY`.
 */
export const RACK = { gap: 192, hiddenY: 340, goneY: 1200, lingerMs: 1500 };

// biome-ignore format: a row for each
export const SQUEEZE: Squeeze = {
  nozzle: [0, 84],
  drop: [[0, 20], [0, -84]],
  scales: [[1.1, 0.9, 200], [1.1, 0.9, 250], [1, 1, 200]],
};

/**
 * The guests who eat the cookies. `seats` are the x positions of the three seats. A guest takes a cookie that the child brings to `goal`. In a hint,
 * the helper hand brings one to `aim`. Both are relative to the centre of the guest.
 */
export const GUEST = {
  seats: [-440, 0, 440],
  scale: 0.43,
  goneY: 900,
  changeMs: 500,
  pauseMs: [6000, 10_000],
  goal: { x: 20, y: -30 },
  aim: { x: 0, y: -30 },
  // The number that a guest wants is in the colour of the numbers on the tubes. No cookie has this colour, so the child has to compare the numbers.
  wish: { tint: 0x9a5fe0, scale: 1 },
} as const;
