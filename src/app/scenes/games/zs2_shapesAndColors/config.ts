/*
 * Lists what the cookie game has to load and sets the measures by which the shared cookie code
 * lays out this variant. The resource list is part of the variant, so both reach the game
 * together. The guests' seats and pauses are kept apart from it.
 */
import type { ResourceManifest } from '#engine/network/manifest';
import { filesIn } from '#kit/files';
import { tune } from '#kit/sound/tunes';
import { cookieColors, cookieShapes, soundFiles } from '../cookieBase/config.ts';
import type { Variant } from '../cookieBase/variant.ts';

const folder = 'static/img/zs2/games/shapesAndColors/';
const { picture, sheet, skeleton } = filesIn(folder);
/**
 * Serves as the key both in the resource list and in the variant, so the particles are found under
 * the name they were loaded with.
 */
const particles = 'shapesAndColorsParticlesConfig';
const music = 'shapes_and_colors_soundtrack';

const resources: ResourceManifest = {
  json: [{ key: particles, json: `${folder}shapes_and_colors_particles.json` }],
  spine: [skeleton('Testo', 'testo')],
  sprites: [picture('green_tile'), picture('Table', 'table')],
  atlases: [sheet('shapes_and_colors_small'), sheet('shapes_and_colors_big'), filesIn('static/img/zs2/friends/').sheet('animal_parts')],
  music: [tune('zs2', 2, music)],
  sound: soundFiles(filesIn('static/audio/zs2/games/shapesAndColors/').sound),
};

/**
 * The cookies lie in rows of three, two and three. The shapes stand in one row, at (-400, -350),
 * (0, -350) and (400, -350).
 */
export const variant: Variant = {
  resources,
  folder,
  prefix: '',
  particles,
  music,
  forms: cookieShapes,
  colors: cookieColors.length,
  dough: { y: -40, scale: [1.2, 1.2], pinY: 0 },
  doughFades: true,
  pricked: true,
  // biome-ignore format: a table
  cookiesPosition: [[-360, -200], [0, -200], [360, -200], [-200, -40], [200, -40], [-360, 130], [0, 130], [360, 130]],
  shapesPosition: [-400, 0, 400].map((x) => [x, -350]),
  cutterScale: 1,
  boxDy: 450,
  trayY: 0,
};

/** `goal` is the point to which a cookie has to be brought, relative to the guest's centre. */
export const GUEST = { seats: [-480, 0, 480], scale: 0.4, pauseMs: [0, 2000], goal: { x: 50, y: -30 }, wishScale: 1.2 } as const;
