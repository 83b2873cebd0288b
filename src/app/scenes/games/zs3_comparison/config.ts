import type { ResourceManifest } from '#engine/network/manifest';
import type { Point } from '#engine/utils/busEvents';
import { row } from '#kit/counting/formation';
import type { KindName } from '#kit/counting/numberGame';
import { filesIn } from '#kit/files';
import type { Squash } from '#kit/motion/leap';
import { tune } from '#kit/sound/tunes';
import { STATION } from './measures.ts';

const { picture, sheet, skeleton } = filesIn('static/img/zs3/games/comparison/');
const { sound } = filesIn('static/audio/zs3/games/zs3_comparison/');

export const resources: ResourceManifest = {
  sprites: [picture('Sky_Tile'), picture('Beach_Tile')],
  atlases: [sheet('game_comparison', 'Comparison_Atlas')],
  spine: [
    skeleton('comparison_transporterLine', 'STOYKA1_CONTROL'),
    skeleton('comparison_libra', 'VESY_CONTROL'),
    skeleton('comparison_bus', 'BUS_CONTROL'),
    skeleton('comparison_weight', 'WEIGHT'),
  ],
  music: [tune('zs3', 1, 'comparison_soundtrack')],
  sound: ['Bus_go', 'Bus_razvorot', 'conveyor', 'Lift_LongMove', 'TubeJump', 'Weight_Fall_Down', 'Weight1'].map((key) => sound(key)),
};

/**
 * Returns the names of the recordings for the signs <, = and >. In Korean, the game says only the recorded words, without the numbers. This needs
 * another recording for =.
 */
export const relations = (isKOLoc: boolean) => ({
  'greater_less_<': 'less_than',
  'greater_less_=': isKOLoc ? 'equal_both' : 'equal_to',
  'greater_less_>': 'more_than',
});

/** Kinds of characters that do not appear in this game: jellies, which have the outline of a weight, and kinds that are too thin to stand in a pile. */
export const persesExceptTypes: readonly KindName[] = [
  'JellyBlue',
  'JellyPink',
  'IcecreamBrown',
  'IcecreamPink',
  'IcecreamWhite',
  'Daikon',
  'EggplantWhite',
  'Banana',
  'Cucumber',
  'MushroomWhite',
  'MushroomBrown',
  'CornBlack',
  'CornYellow',
  'Peas',
  'Carrot',
  'Mulberry',
  'PlumBlue',
];

export const clouds = { texture: 'TUCHA1', cloudsNum: 3, scaleMin: 0.3, scaleMax: 0.7, yMax: 0.4 };

const IN_A_ROW = 5;

/**
 * Returns the distance between neighbouring characters on the pan, and the largest size that a character can have there. The fewer characters stand
 * side by side, the larger they are.
 */
export function roomOnPan(count: number): { apart: number; w: number; h: number } {
  const isPiled = count > IN_A_ROW;
  const apart = Math.min(170, 372 / Math.min(count, IN_A_ROW));
  return { apart, w: 1.1 * apart, h: isPiled ? 116 : 185 };
}

/**
 * `size` is the scale of the weights on their shelf, and `above` the height of a row of weights. The widest stack still fits into the cabin while the
 * child carries it.
 */
export const weights = { size: 1.06, above: 81 };

/** Returns the scale of a whole stack on the pan. The weights fill the pan like the characters on the other one, so that both are easy to compare. */
export const sizeOnPan = (count: number) => (count > 4 ? 1.07 : count > 3 ? 1.34 : 1.72);

/** Returns the distance between neighbouring passengers in the bus, and the size of a passenger. They sit in the same rows as on the pan. */
export function roomInBus(count: number): { apart: number; size: number } {
  const isPiled = count > IN_A_ROW;
  const apart = Math.min(90, 250 / Math.min(count, IN_A_ROW));
  return { apart, size: Math.min(1.15 * apart, isPiled ? 68 : 104) };
}
/** Height of the back row in the bus above the front row. */
export const BACK_ROW = 50;

/**
 * Returns the places of `count` things of this size. Up to five stand side by side, and any others stand on top of them, starting on the left. Weights
 * and characters stand in the same way, so that a child sees at a glance which are more.
 */
export function pile(count: number, width: number, height: number): Point[] {
  const lower = row(Math.min(count, IN_A_ROW), width);
  return [...lower, ...lower.slice(0, count - lower.length).map(({ x }) => ({ x, y: -height }))];
}

/**
 * Path of the characters to the balance. They start `beyond` pixels outside the right edge of the screen, and hop until their x is `to`. From there,
 * they jump into the cabin.
 */
export const march = { beyond: 90, to: STATION.leap, hops: 4, apartMs: 300, hopMs: 600, height: 150 };
export const JELLY: Squash = [
  [1.3, 0.7, 150],
  [0.7, 1.3, 200],
  [1, 1, 250],
];
export const ONTO_PAN = { ms: 500, height: 200, over: 1, behind: true };
export const INTO_BUS = { ms: 500, height: 250, over: 1, behind: true };

/** A stack is weighed if the child releases it within this distance of the pan, in pixels. */
export const REACH = 200;
/** Factor by which a stack grows while the child carries it. */
export const CARRIED = 1.1;
/**
 * In the hint, the helper hand carries a stack of weights, and releases it `above` pixels over the pan. If the child is already holding a stack, an
 * arrow appears `arrowAbove` pixels over the pan instead.
 */
export const hint = { ms: 2800, above: 30, arrowAbove: 70, options: { scale: 0.5, enabledOnMouseHold: true } };

export const STAGES = 3;
export const pauses = { idleMs: 5000, boardMs: 100, withdrawMs: 2500 };
