import { FriendAnimation, FriendTypes } from '#components/friend/zs3/config';
import type { ResourceManifest } from '#engine/network/manifest';
import { twoRows } from '#kit/counting/formation';
import { filesIn } from '#kit/files';
import { tune } from '#kit/sound/tunes';
import { BOX, DISPLAY, FRIEND } from './measures.ts';

const { picture, sheet, skeleton } = filesIn('static/img/zs3/games/zs3_moreAndLess/');
const { sound } = filesIn('static/audio/zs3/games/zs3_moreAndLess/');

export const resources: ResourceManifest = {
  sprites: [
    picture('Wall', 'wall.jpg'),
    picture('BeltTile', 'belt_tile'),
    picture('water_tile'),
    picture('Water_Texture', 'water_texture'),
  ],
  atlases: [sheet('static', 'static_atlas')],
  spine: [skeleton('conveyor'), skeleton('conveyor_2'), skeleton('hand_manipulator')],
  music: [tune('zs3', 3)],
  sound: ['boards_switch', 'conveyor_in', 'conveyor_out', 'lever_arm', 'manipulyator', 'splash', 'water_blowout'].map((key) => sound(key)),
};

export const relations = { less: 'less', more: 'more', equal: 'equal_to' };
export type Sign = keyof typeof relations;
export const SIGNS: Record<Sign, string> = { less: '<', more: '>', equal: '=' };

/** Whether the box has too few or too many characters in each turn. */
export const phases = ['less', 'more', 'less'] as const;

export const friendTypes = Object.values(FriendTypes).filter((type) => type !== FriendTypes.Dog);
export const friendIdleAnimations = [FriendAnimation.Excited01, FriendAnimation.Excited02, FriendAnimation.Sniff, FriendAnimation.Laugh];

export const boards = {
  box: { x: DISPLAY.x - DISPLAY.apart, y: DISPLAY.y, scale: 0.48 },
  sign: { x: DISPLAY.x, y: DISPLAY.y, scale: 0.48 },
  conveyor: { x: DISPLAY.x + DISPLAY.apart, y: DISPLAY.y, scale: 0.48 },
  /**
   * The friend first holds up each board with a number at `held`. When the box has the right number of characters, the board that shows this number
   * is stuck on the box at `onBox`.
   */
  held: { x: FRIEND.x, y: FRIEND.y + 90, scale: 0.72 },
  onBox: { x: BOX.x, y: BOX.y - 219, scale: 0.9 },
};

/** Colour of the silhouettes that mark the empty places in the box. */
export const GAP = 0x6a7289;

/** Space for a character in the box, in pixels. In the water, the size of a character is multiplied by `AFLOAT`. */
export const PERS_BOX = { w: 158, h: 174 };
export const AFLOAT = 0.86;
export const boxPlaces = (count: number) => twoRows(count, BOX.apart, [0, -BOX.row]);

export const pauses = { greetingMs: 1000, equalMs: 1000 };
/** Minimum interval at which the characters in the box are counted, in milliseconds. A longer number is said to its end. */
export const COUNT_MS = 600;

/**
 * The order in which characters light up when the box has too many. The keys are the number of places in the box. The first places are in the lower
 * row.
 */
export const glowOrder: Record<number, readonly number[]> = {
  1: [0],
  2: [1, 0],
  3: [2, 1, 0],
  4: [3, 2, 1, 0],
  5: [4, 3, 2, 1, 0],
  6: [2, 1, 5, 4, 0, 3],
  7: [3, 2, 6, 5, 1, 4, 0],
  8: [3, 2, 7, 6, 1, 5, 0, 4],
  9: [4, 3, 8, 7, 2, 6, 1, 5, 0],
  10: [4, 3, 9, 8, 2, 7, 1, 6, 0, 5],
};

/** Least value for half the length of the channel, in pixels. Ten swim rings do not touch in it. On a narrow screen, some of them are out of view. */
export const LEAST_CHANNEL = 920;
export const riseDelays = [0, 100, 200, 300, 200, 100, 0, 100, 200, 300];

/**
 * A carried character jumps into an empty place if it is within `REACH` of it. A character that is released below `WATER_LINE` lands in the water.
 */
export const REACH = 60;
export const WATER_LINE = 850;
export const HOP_EVERY_MS = 1600;
export const HINT_MS = 1500;
/** Time for which the swim rings do not drift after a hint, so that the child can do what the hand has shown. */
export const CALM_MS = 8000;
