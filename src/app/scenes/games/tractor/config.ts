/*
 * Supplies the settings that turn the shared `patternsBase` game into the space train game.
 * `variant` links the sound names of that base to this game's files and says how the characters
 * look and behave. The remaining exports hold skins, animation names and timings for the scene.
 * Resource keys given here are the ones that draft.ts uses for its nodes.
 */
import { PersAnimation, PersTypes } from '#components/pers/crumbixPersConfig';
import { spaceSkeletons } from '#kit/backdrop/space';
import { filesIn } from '#kit/files';
import { sounds } from '../patternsBase/config.ts';
import type { Variant } from '../patternsBase/variant.ts';

const IMG = 'static/img/crumbix/games/tractor/';
const { picture, sheet, skeleton } = filesIn(IMG);
const { sound } = filesIn('static/audio/crumbix/games/tractor/');
const { Excited, Surprise, UnderTap, Blink, Backflip, Goofy, Laugh, Hooray } = PersAnimation;

export const trainSkins = ['pink', 'yellow', 'gray'];
/**
 * The draft creates this many flame nodes, `lightDown0` to `lightDown3`.
 */
export const FLAMES = 4;

/**
 * The values are names inside the drawn skeletons, so they have to match letter for letter,
 * including their mixed case.
 */
export const TrainAnimation = {
  MoveToCenter: 'TRAIN_CONTROL_IN',
  MoveOut: 'TRAIN_CONTROL_OUT',
  Stop: 'TRAIN_stop',
  StartMoving: 'TRAIN_start',
  Idle: 'TRAIN_stoit',
  StarIdle: 'BIG_STAR_CYCLE',
  FireIdle: 'FIRE_stoit',
  FireFly: 'FIRE_letit',
  FireMoving: 'FIRE_edet',
  Mascot: 'MASCOT_SEAT_UFO',
} as const;

/**
 * Intervals are in milliseconds. If both started together, a rocket and a planet would coincide
 * every 75 seconds.
 */
export const sky = {
  rocketEveryMs: 15_000,
  planetEveryMs: 25_000,
  /** Animations of the small stars. All of them run at the same time, each on its own track. */
  flyStars: ['BLUE_STAR_02', 'PINK_STAR_01', 'PINK_STAR_02', 'PINK_STAR_03', 'PINK_STAR_04', 'YELLOW_STAR_01', 'BLUE_STAR_01'],
};

/**
 * `homes` is the start of a node name: the draft adds the crater's number, as in
 * `craterPersContainer0`. In `skeleton`, the first argument is the key for the draft and the
 * second is the file, which is why `fly_stars` and `fly-stars` both occur.
 */
export const variant: Variant = {
  resources: {
    sprites: [picture('tractor_bg_top'), picture('tractor_bg_down')],
    atlases: [sheet('tractor-atl', 'tractor-atl', { page: 'tractor-atl-src' })],
    spine: [
      skeleton('fly_stars', 'fly-stars', { page: 'fly-stars-src' }),
      ...['tractor', 'fire', 'star'].map((key) => skeleton(key, key, { page: `${key}-src` })),
      ...spaceSkeletons(IMG),
    ],
    music: [sound(sounds.music, 'zs_mini_game_music_2')],
    sound: [
      sound(sounds.grabbed, 'system_cling_single'),
      sound('starFly', 'star_action'),
      sound(sounds.driving, 'tractor_enter'),
      sound(sounds.brakes, 'tractor_kick'),
      sound(sounds.standing, 'tractor_idle_loop'),
      sound(sounds.starts, 'tractor_action'),
    ],
  },
  kinds: Object.values(PersTypes),
  homes: 'craterPersContainer',
  scale: { normal: 0.28, held: 0.3, riding: 0.62 },
  animations: { idle: [Excited, Surprise, UnderTap, Blink], happy: [Backflip, Goofy, Excited, Laugh, Hooray], blink: Blink },
  answersEveryRelease: true,
  lastCheerMs: 0,
};
