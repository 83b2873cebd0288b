/** A bar of the tube between which characters roll: where its middle is, how long it is, and its turn in degrees. */
export type Bar = readonly [x: number, y: number, length: number, angle: number];

/** A truck takes so many. */
export const SEATS = ['food1', 'food2', 'food3'];

/** Trucks come from so far right of the screen's middle and overshoot their place; they take a run-up before they leave to `out`. */
export const DRIVE = { from: 1475, gapMs: 150, inMs: 2000, over: 50, brakeMs: 750, runUp: 150, runUpMs: 1000, out: -2000, outMs: 3000 };

/** The hand shows only who is so near to the screen's middle, and looks for them so often; while it shows somebody, all stand still. */
export const HINT = { near: 300, againMs: 600, ms: 1800, stillMs: 3600 };
