export const config = {
  wagonsCount: 3,
  seats: ['food1', 'food2', 'food3'],
  persSize: 205,
  friction: 0.5,
  dragScale: 1.2,
  /** Time to wash off a whole coat of dirt, in milliseconds. */
  cleaningTime: 1000,
  /** Distance from its wagon at which a clean character gets on, in pixels. */
  persTargetDistance: 150,
  /** The y below which the water does not wash characters. */
  streamEnd: 700,
  /** Distance from the shower at which the hint holds a character in the water. It then stands in the foam of the tub. */
  underWater: 190,
  drops: {
    count: 100,
    apartMs: 10,
    radius: 5,
    // Drops in the same negative group pass through each other. A hundred drops that collide would be too much work for a phone.
    body: { friction: 0, frictionAir: 0.025, restitution: 0.25, collisionFilter: { group: -1 } },
  },
  train: { comesAfterMs: 1000, leavesAfterMs: 2000, driveMs: 2000, fromMiddle: -450, goneX: -1500 },
  boardingMs: 300,
  hintMs: 1800,
  softMs: 250,
} as const;

export const sounds = {
  music: 'ZS_Mini_game_music_3',
  correct: 'System_correct_short',
  wagonFull: 'System_correct_long',
  standing: 'forklift_loop',
  lifted: 'scaleIn',
  cling: 'System_cling_single',
  stream: 'washing_stream',
  brakes: 'Car_squeal',
  driving: 'Car_action',
} as const;

/** Key and file name of each sound effect. The file name is the key in lower case, with one exception. */
export const soundFiles = Object.values(sounds)
  .filter((key) => key !== sounds.music)
  .map((key) => [key, key === sounds.lifted ? 'system_single_click' : key.toLowerCase()] as const);

/** Keys of the pictures with splashes of mud. */
export const DIRTS = 'ARBUZIK BANANKA KLUBNIKA OGUREC PERCHIK POMIDOR REDISKA SHAMPINYON TIKVA VINOGRAD YABLOKO'
  .split(' ')
  .map((name) => `${name}_GRYAZ_Alpha`);

/** Splashes that need another position or scale than usual, by the name of the character's kind. Both washing games use them. */
export const sharedDirtExceptions = {
  apple_yellow: { scale: 1.35 },
  bellpepper: { scale: 2 },
  onion: { y: -15 },
  melon: { scale: 1.5 },
  garlic: { scale: 0.9, y: -60 },
  blueberry: { scale: 0.9 },
  banana: { x: -60, y: -30 },
  eggplant_white: { scale: 2 },
  cabbage_green: { scale: 1.5 },
  carrot: { scale: 2 },
  pear: { scale: 1.5 },
};
