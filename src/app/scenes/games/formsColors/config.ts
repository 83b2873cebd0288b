/*
 * Supplies the numbers and resources that set this game apart from the others built on the cookie
 * base. `variant` covers files and layout, `growth` the rising dough, and `GUEST` the babies. The
 * keys for particles and music are constants because the manifest registers them and `variant`
 * refers to them again.
 */
import type { ResourceManifest } from '#engine/network/manifest';
import { filesIn } from '#kit/files';
import { cookieColors, cookieShapes, soundFiles } from '../cookieBase/config.ts';
import type { Variant } from '../cookieBase/variant.ts';
import type { Growth } from '../cookingBase/growth.ts';

const folder = 'static/img/crumbix/games/forms_colors/';
const { picture, sheet } = filesIn(folder);
const { sound } = filesIn('static/audio/crumbix/games/forms_colors/');
const particles = 'formsColorsParticlesConfig';
const music = 'formsColors_soundtrack';

/**
 * Keys have capitals but file names do not: `formsColors_backgroundTop` is loaded from
 * `formscolors_backgroundtop`.
 */
const resources: ResourceManifest = {
  json: [{ key: particles, json: `${folder}formscolorsparticles.json` }],
  sprites: ['formsColors_backgroundTop', 'formsColors_backgroundBottom'].map((key) => picture(key, key.toLowerCase())),
  atlases: [sheet('game_formsColors', 'game_formscolors')],
  music: [sound(music, 'formscolors_mini_game_music_2')],
  sound: soundFiles(sound),
};

/**
 * The eight cookies lie in rows of three, two and three. The three shapes share one height, so the
 * map gives [-400, -184], [0, -184] and [400, -184].
 */
export const variant: Variant = {
  resources,
  folder,
  prefix: 'formsColors_',
  particles,
  music,
  forms: cookieShapes,
  colors: cookieColors.length,
  dough: { y: 40, scale: [1, 1], pinY: 0 },
  doughFades: false,
  pricked: false,
  // biome-ignore format: a table
  cookiesPosition: [[-360, -140], [0, -140], [360, -140], [-200, 10], [200, 10], [-360, 170], [0, 170], [360, 170]],
  shapesPosition: [-400, 0, 400].map((x) => [x, -184]),
  cutterScale: 1,
  boxDy: 300,
  trayY: 0,
};

/**
 * The pairs rise overall but often drop back a little, as from [1.6, 1.3] to [1.5, 1.2], so the
 * dough swells and settles in turn.
 */
export const growth: Growth = {
  unit: 189,
  // biome-ignore format: a table
  keys: [[1, 1], [1.6, 1.3], [1.5, 1.2], [1.8, 1.3], [1.75, 1.25], [2, 1.4], [1.9, 1.3], [2.1, 1.5], [2.1, 1.4], [2.5, 1.7], [2.4, 1.6], [2.6, 1.95]],
  pictures: [
    { from: 0, key: 'formsColors_dough_0', share: 1 },
    { from: 6, key: 'formsColors_dough_1', share: 0.45 },
  ],
};

/**
 * Settings of the babies. Positions are relative to the centre of the screen. A baby takes a cookie at `mouthY`, and the helper hand brings one to
 * `bibY`.
 */
export const GUEST = {
  seats: [-480, 0, 480],
  scale: 0.745,
  hiddenY: 1280,
  y: 674,
  mouthY: 400,
  bibY: 460,
  pauseMs: [0, 2000],
  wishScale: 0.68,
} as const;
