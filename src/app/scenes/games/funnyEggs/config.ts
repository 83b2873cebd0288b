import type { ResourceManifest } from '#engine/network/manifest';
import { filesIn } from '#kit/files';

const { picture, sheet, skeleton } = filesIn('static/img/crumbix/games/funny_eggs/');
const { sound } = filesIn('static/audio/crumbix/games/funny_eggs/');

/** Skeletons by the names of their nodes. In all positions in this file, x is relative to the centre of the screen, and y to its top. */
export const figures = {
  vulcanoSpine: { key: 'vulcano', pos: [-100, 580], scale: 0.6 },
  dino1Spine: { key: 'dino_1', pos: [0, 395], scale: 0.5 },
  tree3Spine: { key: 'tree3', pos: [480, 310], scale: 0.55 },
  bushCenterSpine: { key: 'bush', pos: [-100, 525], scale: 0.45 },
  lakeSpine: { key: 'lake', pos: [-150, 670], scale: 0.6 },
  tree2Spine: { key: 'tree2', pos: [250, 300], scale: 0.55 },
  eggChickenRight: { key: 'egg_chicken', pos: [120, 790], scale: 0.6 },
  eggChickenLeft: { key: 'egg_chicken_1', pos: [-520, 820], scale: 0.6 },
  crystalSpine: { key: 'crystal', pos: [580, 750], scale: 0.6 },
  dino2TiranorSpine: { key: 'dino2_tiranor', pos: [-160, 600], scale: 0.8 },
  bush1CenterSpine: { key: 'bush_1', pos: [0, 520], scale: 0.6 },
  dino3LetunSpine: { key: 'dino3_letun', pos: [600, 550], scale: 0.6 },
  bucketsAllMain: { key: 'bucket', pos: [0, 850], scale: 0.55 },
} as const;
export type Figure = keyof typeof figures;

/** Sound files by their keys. */
const sounds = {
  'move-correct': 'bucket_correct',
  'move-correct-full': 'bucket_correct_full',
  'egg-funny-full': 'egg_funny_full',
  'move-incorrect': 'funny_eggs_back',
  'egg-wrong': 'egg_wrong',
  'system-cling-single': 'system_cling_single',
  'egg-help': 'egg_help',
  Yayca: 'jodl_1',
  Yayca_1: 'lollipop_1',
  'bucket-appearance': 'bucket_appearance',
  'egg-inside-bucket': 'egg_inside_bucket',
  'egg-inside_bucket-2': 'egg_inside_bucket_2',
  'egg-tap-1': 'egg_tap_1',
  'egg-tap-2': 'egg_tap_2',
  jump: 'egg_jump_short',
  'jump-jump': 'egg_jump_long',
  'dino-flying': 'dino_flying',
  'dino-eating': 'dino_grass_eat',
  'dino-lake-underwater': 'dino_lake_underwater',
  'dino-lake-appearance': 'dino_lake_appearance',
  'dino-step-all': 'dino_step_all',
  'dino-t-rex-voice': 'dino_trex_voice',
  'tree-hollow': 'tree_hollow',
  'egg-water': 'water_egg',
  'egg-tree': 'tree_egg',
  'crystal-action': 'crystal_action',
  'rabbit-egg-crack': 'rabbit_egg_cracks',
  'rabbit-jump-all': 'rabbit_jump_all',
  'bird-cracks-egg-1': 'bird_cracks_egg_1',
  'bird-cracks-egg-reverse': 'bird_cracks_egg_reverse',
  'bird-singing': 'bird_singing',
  'bush-start': 'bushes_start',
  'bush-end': 'bushes_end',
  'vulcano-idle': 'vulcano_idle_up',
  'vulcano-shake': 'vulcano_eruption',
  'vulcano-absorb': 'vulcano_absorb',
};

export const resources: ResourceManifest = {
  sprites: [picture('funny_eggs_bg_top', 'fe_bg_top.jpg'), picture('funny_eggs_bg_bottom', 'fe_bg_bottom')],
  atlases: [sheet('funny_eggs', 'funny-eggs', { page: 'funny-eggs-src' })],
  spine: ['egg_pers', ...Object.values(figures).map(({ key }) => key)].map((key) => skeleton(key)),
  music: [sound('ambience', 'ambient_funny_eggs'), sound('zs-mini-game-music', 'zs_mini_game_music_3')],
  sound: Object.entries(sounds).map(([key, file]) => sound(key, file)),
};

/** Number of buckets. It is also the number of egg kinds in play, and of eggs of each kind. */
export const bucketsCount = 3;
export const persDiffCount = 10;
export const persMinDistance = 140;
export const showBucketDelay = 2000;
export const persIdleAnimationDelay = 4000;
export const HINT_MS = 1500;

/** Positions of the eggs, in two rows. */
export const spawnPlaces = [
  [-655, 452],
  [-477, 456],
  [-299, 456],
  [-121, 452],
  [-462, 716],
  [-284, 722],
  [-106, 724],
  [72, 722],
  [250, 716],
] as const;
/** Time in which a nest disappears when its egg is in a bucket. */
export const NEST_FADE_MS = 300;
/** Minimum distance between an egg's centre and the edge of a narrow screen. */
export const EDGE = 100;

export const egg = {
  size: 198,
  /** Amount by which an egg's scale increases while it is carried. */
  scaleOnSelect: 0.2,
  scaleMs: 300,
  eyesResetTime: 1000,
  back: { leastMs: 500, height: 250 },
  joy: ['zov-1', 'zov-2', 'zov-3'],
  idle: ['wink', 'top-top', 'jump-jump', 'jump'],
  pickUpSounds: ['egg-tap-1', 'egg-tap-2'],
  landingSounds: ['egg-inside-bucket', 'egg-inside_bucket-2'],
} as const;

/** How an egg gets into its bucket. It jumps to a point above its place in the bucket, sinks until it is `height` above this place, and drops. */
export const intoBucket = { height: 200, jumpMs: 300, downMs: 200, scaleInFlight: 0.4, shrinkMs: 400, scale: 0.75, sampleY: 8 };

export const finale = { delay: 2000, dances: ['Yayca_1', 'Yayca'], shadowAlpha: 0.65, shadowMs: 1000 };

/** Areas where a tap starts an animation. The last one moves with the flying dinosaur. */
export const zones = {
  vulcano: [-570, 170, 380, 280],
  lake: [10, 496, 360, 90],
  tree2: [150, 0, 240, 580],
  tree3: [520, 0, 260, 580],
  egg_right: [339, 602, 125, 150],
  egg_left: [-695, 630, 140, 220],
  dino2_tiranor: [431, 570, 270, 330],
  dino3_letun: [-660, 0, 240, 210],
} as const;
export type Zone = keyof typeof zones;

export const valley = {
  dinoLakeInterval: 65_000,
  dinoLetunInterval: 45_000,
  pauses: { crystal: [3000, 8000], smallBush: [14_000, 20_000], bigBush: [12_000, 16_000] },
  /** The dinosaur walks from `home` to `far`, where it roars. On a narrow screen, it stops `margin` pixels from the left edge. */
  tiranor: { home: 556, far: -670, margin: 220, ms: 2000 },
  /**
   * The flying dinosaur lands on the branch at `far`. On a screen narrower than `leastWidth`, the buttons would cover it there, so it lands at
   * `near`.
   */
  letun: { far: 1000, near: 615, leastWidth: 1750, ms: 2000, belowAds: 0.11, aboveShift: 40 },
  sunRayMs: [2800, 2500],
} as const;
