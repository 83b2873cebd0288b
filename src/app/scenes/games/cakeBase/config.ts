import type { ResourceManifest } from '#engine/network/manifest';
import { COUNT_FONT, filesIn } from '#kit/files';

export const creamKey = (index: number): string => `nc_cream_${index}`;

/** Two kinds of fruit and four kinds of sugar flowers. */
export const AVAILABLE_PIECES = Array.from({ length: 6 }, (_, i) => `nc_piece_${i}`);

/** `cakeAt` is the x of the cake, as a fraction of the screen's width. `shift` is the distance that the table moves to make room for the plate. */
export const table = { cakeAt: 0.425, shift: 325, shiftMs: 800, soundAfterMs: 1000, endMs: 1000 };

export const tubes = { apart: 250, inX: -120, outX: -20, ms: 250, away: 200, firstAfterMs: 750, labelScale: 0.55 };

export const plate = { above: 1200, dropMs: 800, leaveMs: 1000, column: 136, mostRows: 5, corner: 140 };

/** Returns the factor by which the decorations on the plate are enlarged. The fewer there are, the larger they are. */
export const sizeOnPlate = (count: number): number => [1.8, 1.6, 1.4, 1.2][count - 1] ?? 1;
/** Returns the number of rows in which the decorations lie on the plate. More than four of them lie in two columns. */
export const rowsOnPlate = (count: number): number => (count > 4 ? Math.ceil(count / 2) : count);

/** When a decoration is counted, its number appears at the distance `count.far` from the centre of the cake. */
export const pieces = { grow: 1.5, reach: 100, settleMs: 500, hintMs: 2000, count: { fadeMs: 500, far: 455 } };

/** How dark the free places for decorations are, from 0 to 1: usually, and while the child carries a decoration. */
export const holders = { usual: 0.4, wanted: 0.7 };

export const boxes = {
  apart: 305,
  away: 1000,
  comeMs: 800,
  leaveMs: 1000,
  remindMs: 10_000,
  shake: { ms: 1100, angle: 20, swings: 4, sounds: ['nc_shaking_box_0', 'nc_shaking_box_1'] },
  /** Point at which the tutorial hand taps the last candle in a box, relative to its centre. */
  tapAt: { x: 0, y: 24 },
  squeeze: { scale: 0.55, ms: 250 },
};

/**
 * Places for the candles in a box, in the order in which they are filled: two rows of five compartments. Those that stay empty make eight and nine
 * easy to tell apart. Positions are relative to the centre of the box.
 */
export const compartments = [-61, 61].flatMap((y) => [-122, -61, 0, 61, 122].map((x) => ({ x, y })));

/** Height of a candle on the cake, without its wick. */
export const STANDING_CANDLE = 150;

export const candles = { everyMs: 200, height: 1000, fallMs: 500, wickY: -STANDING_CANDLE - 10 };

/** The picture of a flame with the light around it: its size, and the place of the wick as a fraction of its height. */
export const FLAME = { size: 380, wick: 0.673 };

/** How a flame flickers: the smallest and the largest factors of its width and height, the largest angle, and the time of a change. */
export const flicker = { width: [0.88, 1.04], height: [0.86, 1.12], lean: 5, ms: [110, 260] } as const;

/** Returns the font and the sound effects that both cake games load. `folder` is the game's own folder, which contains the sound files. */
export function cakeFiles(folder: string): ResourceManifest {
  const { sound } = filesIn(folder);
  return {
    fonts: [COUNT_FONT],
    sound: [
      ...['nc_cling_single', 'nc_correct_short', 'nc_slide', 'nc_whoosh'].map((key) => sound(key)),
      ...boxes.shake.sounds.map((key, i) => sound(key, `nc_shaking_box_${i + 1}`)),
    ],
  };
}
