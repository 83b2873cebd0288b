import type { PersType } from '#components/pers/baseConfig';
import type { ResourceManifest } from '#engine/network/manifest';
import type { Point } from '#engine/utils/busEvents';

/** A bar of the tube between which characters roll: where its middle is, how long it is, and its turn in degrees. */
export type Bar = readonly [x: number, y: number, length: number, angle: number];

/** What tells one game with trucks from the other. */
export interface Variant {
  /** One for each truck. */
  chooseKinds(): readonly PersType[];
  resources: ResourceManifest;
  music: string;
  /** From where characters fall into the tube, left of the screen. */
  inlet: Point;
  /** What those without a truck do now and then. */
  pastime: string;
}

/** Where the trucks park, seen from the middle of the screen, and how many each takes. */
export const PARKING = [-410, -55, 300];
export const SEATS = ['food1', 'food2', 'food3'];

/** Trucks come from so far right of the screen's middle and overshoot their place; they take a run-up before they leave to `out`. */
export const DRIVE = { from: 1475, gapMs: 150, inMs: 2000, over: 50, brakeMs: 750, runUp: 150, runUpMs: 1000, out: -2000, outMs: 3000 };

/** The hand shows only who is so near to the screen's middle; meanwhile all stand still. */
export const HINT = { near: 300, ms: 1800, stillMs: 3600 };

/** The level stretch of the tube and the beginning of its rise, which both games have. */
export const LEVEL_BARS: readonly Bar[] = [
  [410, 570, 1200, 0],
  [450, 275, 950, 0],
  [1010, 580, 200, -6],
  [1010, 255, 200, -20],
  [1220, 520, 280, -22],
  [1200, 190, 220, -15],
];
