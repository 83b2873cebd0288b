import { FriendAnimation, FriendTypes } from '#components/friend/zs3/config';
import type { ResourceManifest } from '#engine/network/manifest';
import { twoRows } from '#kit/counting/formation';
import { filesIn } from '#kit/files';
import { tune } from '#kit/sound/tunes';
import { BOX, DISPLAY } from './measures.ts';

const { picture, sheet, skeleton } = filesIn('static/img/zs3/games/zs3_moreAndLess/');
const { sound } = filesIn('static/audio/zs3/games/zs3_moreAndLess/');

export const resources: ResourceManifest = {
  sprites: [
    picture('WallTile', 'wall_tile'),
    picture('BeltTile', 'belt_tile'),
    picture('water_tile'),
    picture('Water_Texture', 'water_texture'),
  ],
  atlases: [sheet('static', 'static_atlas')],
  spine: [skeleton('conveyor'), skeleton('conveyor_2'), skeleton('hand_manipulator'), skeleton('washer'), skeleton('bath_tap')],
  music: [tune('zs3', 3)],
  sound: ['boards_switch', 'conveyor_in', 'conveyor_out', 'lever_arm', 'manipulyator', 'splash', 'water_blowout'].map((key) => sound(key)),
};

export const relations = { less: 'less', more: 'more', equal: 'equal_to' };
export type Sign = keyof typeof relations;
export const SIGNS: Record<Sign, string> = { less: '<', more: '>', equal: '=' };

/** Whether the box has too few or too many in each turn. */
export const phases = ['less', 'more', 'less'] as const;

export const friendTypes = Object.values(FriendTypes).filter((type) => type !== FriendTypes.Dog);
export const friendIdleAnimations = [FriendAnimation.Excited01, FriendAnimation.Excited02, FriendAnimation.Sniff, FriendAnimation.Laugh];

export const colors = { wrong: '#ff0000', right: '#16a600' };
export const boards = {
  box: { x: DISPLAY.x, y: DISPLAY.y, scale: 0.66 },
  sign: { x: DISPLAY.x + DISPLAY.apart, y: DISPLAY.y, scale: 0.66 },
  conveyor: { x: DISPLAY.x + 2 * DISPLAY.apart, y: DISPLAY.y, scale: 0.66 },
  /** Where a number is first shown, and where the box's is stuck when it is right. */
  middle: { x: 232, y: 230, scale: 0.9 },
  onBox: { x: BOX.x, y: BOX.y - 195, scale: 0.8 },
};

/** The room of a character in the box; in the water it is smaller. */
export const PERS_BOX = { w: 140, h: 152 };
export const AFLOAT = 0.95;
export const boxPlaces = (count: number) => twoRows(count, BOX.apart, [0, -BOX.row]);

export const pauses = { greetingMs: 1000, equalMs: 1000 };
/** Long enough for a number to be said. */
export const COUNT_MS = 600;

/** For each count, the places that are outlined first when there are too many; the lower row has the first places. */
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

export const riseDelays = [0, 100, 200, 300, 200, 100, 0, 100, 200, 300];

/** A character that is carried this near to an empty place jumps in; one that is let go below this line is in the water. */
export const REACH = 50;
export const WATER_LINE = 876;
export const HINT_MS = 1500;
/** Whom the hand means stays where it was shown until the child has had time to do the same. */
export const CALM_MS = 8000;
