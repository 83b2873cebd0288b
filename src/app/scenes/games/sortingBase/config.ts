/** An invisible wall below or above the characters that roll through the tube: position of its centre, its length, and its angle in degrees. */
export type Bar = readonly [x: number, y: number, length: number, angle: number];

/**
 * Distance from the invisible walls to the edge of the glass, in pixels. Arms, leaves and stems do not belong to the body that the walls hold. Here they
 * are still visible.
 */
export const GLASS = 22;

/** Names of the slots in which the passengers of a truck sit. */
export const SEATS = ['food1', 'food2', 'food3'];

/**
 * Drive of a truck. It starts `from` pixels to the right of the screen's centre, drives `over` pixels past its stop, and rolls back to it. Later it
 * backs up by `runUp` pixels, and drives away to the x coordinate `out`.
 */
export const DRIVE = { from: 1475, gapMs: 150, inMs: 2000, over: 50, brakeMs: 750, runUp: 150, runUpMs: 1000, out: -2000, outMs: 3000 };

/**
 * Settings of the hint. It shows only characters that are at most `near` from the screen's centre. If there is no such character, the game tries
 * again after `againMs`. All characters in the tube stand still for `stillMs` while the hint is visible.
 */
export const HINT = { near: 300, againMs: 600, ms: 1800, stillMs: 3600 };
