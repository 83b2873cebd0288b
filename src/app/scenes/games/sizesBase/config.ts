export const BOXES = 3;
/** The y of the characters' feet in their box. */
export const BOX_FLOOR = -30;

/**
 * Flight of the helicopters. They start `from` pixels to the right of the screen's centre, one every `gapMs`, and fly away to the x coordinate `out`.
 * The sound of the rotors then fades out within `silenceMs`.
 */
export const FLIGHT = { from: [1475, 2000, 2525], gapMs: 300, ms: 2000, out: -2000, silenceMs: 3000 };
/**
 * Drive of the forklift. It starts `from` pixels beyond the right edge of the screen, and its box jumps to the ground within `jumpMs`. Then it backs
 * up by `back` pixels, and drives away to the x coordinate `out`. The sound of its motor fades in and out within `fadeMs`.
 */
export const DRIVE = { from: 1000, inMs: 2000, fadeMs: 250, jumpMs: 300, back: 400, backMs: 500, out: -1000, outMs: 3000 };
export const HINT_MS = 1800;
