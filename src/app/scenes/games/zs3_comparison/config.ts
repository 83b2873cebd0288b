import { Localization } from '#engine/localization';
import type { ResourceManifest } from '#engine/network/manifest';
import type { Point } from '#engine/utils/busEvents';
import { row } from '#kit/counting/formation';
import type { KindName } from '#kit/counting/numberGame';
import { filesIn } from '#kit/files';
import type { Squash } from '#kit/motion/leap';
import { tune } from '#kit/sound/tunes';
import { STATION } from './measures.ts';
import { WISHES } from './stages.ts';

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

/** The words for the signs. Korean puts none between two numbers, and says the word alone. */
export const relations = (isKOLoc: boolean) => ({
  'greater_less_<': 'less_than',
  'greater_less_=': isKOLoc ? 'equal_both' : 'equal_to',
  'greater_less_>': 'more_than',
});

/** What the child is asked for. */
export const wishes = () => WISHES.map((key) => sound(key, `${Localization.getAudioPrefix()}/${key}`));

/** They would be too thin in a pile. */
export const persesExceptTypes: readonly KindName[] = [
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

export const clouds = { texture: 'TUCHA1', cloudsNum: 10, scaleMin: 0.3, scaleMax: 0.7, yMax: 0.4 };

const IN_A_ROW = 5;

/** The fewer characters stand side by side on the pan, the more room each has: so far they are apart, and so large. */
export function roomOnPan(count: number): { apart: number; w: number; h: number } {
  const isPiled = count > IN_A_ROW;
  const apart = Math.min(170, 372 / Math.min(count, IN_A_ROW));
  return { apart, w: 1.1 * apart, h: isPiled ? 104 : 180 };
}

/** The lower deck has so many seats, which are taken first; whoever sits in the bus fits into that size. */
export const seats = { lower: 5, apart: 52, size: 64 };

/** Where things of a size stand: five side by side, and the others on top from the left on, so that one sees how many there are. */
export function pile(count: number, width: number, height: number): Point[] {
  const lower = row(Math.min(count, IN_A_ROW), width);
  return [...lower, ...lower.slice(0, count - lower.length).map(({ x }) => ({ x, y: -height }))];
}

/** Characters come hopping from so far beyond the screen's right edge to the station's end. */
export const march = { beyond: 90, to: STATION.leap, hops: 4, apartMs: 300, hopMs: 600, height: 150 };
export const JELLY: Squash = [
  [1.3, 0.7, 150],
  [0.7, 1.3, 200],
  [1, 1, 250],
];
export const ONTO_PAN = { ms: 500, height: 200, over: 1, behind: true };
export const INTO_BUS = { ms: 500, height: 250, over: 1, behind: true };

/** A stack that is let go this near to its pan is weighed. */
export const REACH = 200;
/** So many times as large it is in a finger. */
export const CARRIED = 1.1;
/** `above` is the height over the pan at which the hand leaves the stack, `arrowAbove` that of the arrow. */
export const hint = { ms: 2800, above: 30, arrowAbove: 70, options: { scale: 0.5, enabledOnMouseHold: true } };

export const STAGES = 3;
export const pauses = { idleMs: 5000, boardMs: 100, withdrawMs: 2500 };

export const BOARD_MS = 300;
