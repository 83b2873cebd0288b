import { PersAnimation } from '#components/pers/crumbixPersConfig';
import type { ResourceManifest } from '#engine/network/manifest';
import type { Point } from '#engine/utils/busEvents';
import { filesIn } from '#kit/files';

const { picture, skeleton } = filesIn('static/img/crumbix/games/puzzles/');
const { sound } = filesIn('static/audio/crumbix/games/puzzles/');

export const MUSIC = 'ZS_Mini_game_music_2';

export const resources: ResourceManifest = {
  sprites: ['bg', 'plate1', 'plate2', 'plate3'].map((key) => picture(key)),
  spine: [skeleton('crab')],
  music: [sound(MUSIC, 'zs_mini_game_music_2')],
  sound: [
    'System_Slide',
    'System_whoosh',
    'System_correct_long',
    'shuffle_pieces',
    'crab_claw',
    'crab_enter',
    'crab_away',
    'crab_turn_1',
  ].map((key) => sound(key, key.toLowerCase())),
};

/** Centres of the plates on which the characters are put together, relative to the centre of the screen. */
export const PLATES = [-468, 0, 468].map((x) => ({ x, y: -232 }));

/** Half the width of the upper row of pieces, and the largest x in the lower row. The crab needs the corner to the right of it. */
const ROWS = { reach: 540, crab: 270 };

/**
 * Returns positions for this number of pieces, relative to the centre of the screen: an upper and a lower row on the sand below the plates. The
 * pieces of the lower row lie between those of the upper one, so that tall pieces do not touch.
 */
export function spotsFor(pieces: number): [upper: Point[], lower: Point[]] {
  const row = (count: number, left: number, step: number, y: number) =>
    Array.from({ length: count }, (_, i) => ({ x: left + i * step, y }));
  const upper = Math.floor(pieces / 2) + 1;
  const lower = pieces - upper;
  const step = (2 * ROWS.reach) / (upper - 1);
  const left = step / 2 - ROWS.reach;
  return [row(upper, -ROWS.reach, step, 136), row(lower, left, Math.min(step, (ROWS.crab - left) / (lower - 1)), 386)];
}

/** Scale of the pieces on the sand. In full size, some of them would touch. */
export const LYING = 0.9;
/** The y between which the pieces lie on the sand, below the blanket, relative to the centre of the screen. */
export const SAND = { top: 22, bottom: 520 };

export const PIECE_SHADOW = { x: 7, y: 11, tint: 0x201000, alpha: 0.22 };

/** Size of a character: the circle that its body fills, which is a little smaller than the plate, and its greatest width with the arms. */
export const FIGURE = { radius: 175, wide: 360 };

/** What the characters do before they fall to pieces: the possible animations, the delay before one of them starts, and its duration. */
export const BEFORE_CUT = { animations: [PersAnimation.FoolingAround, PersAnimation.Dizzy], afterMs: 1000, ms: 2000 };
/** Time in which the cracks between the pieces open or close. */
export const CRACK_MS = 100;
export const FLIGHT_MS = 750;

export const CARRIED = { scale: 1.2, growMs: 100, msPerUnitBack: 1, snapMs: 200 };
/**
 * Distance from its target within which a piece snaps into place. A character complains if another character's piece is dropped within this distance.
 */
export const NEAR = 150;
/** Distance from a piece's outline within which a finger can still pick it up. */
export const TOUCH_MARGIN = 24;

export const TARGET = { alpha: 0.5, blinkAfterMs: 3000, blinkMs: 500 };
export const GRUMBLE_VOLUME = 0.4;
export const HAPPY_AFTER_MS = 100;
export const IDLE_MS = 3000;
export const HINT_MS = 2000;
export const FINISH_DELAY_MS = 1500;

/** Sounds of the crab, by the events of its animation. */
export const CRAB_SOUNDS = {
  start_move: 'crab_enter',
  ...Object.fromEntries([0, 1, 2, 3, 4].map((i) => [`click_crab_${i}`, 'crab_claw'])),
  turn_l_crab_stop: 'crab_turn_1',
  turn_lr_crab_stop: 'crab_turn_1',
  start_away: 'crab_away',
};
