export const BOXES = 3;
export const PLACES_IN_BOX = [-150, 0, 150].map((x) => ({ x, y: -30 }));

/** Each helicopter starts at one of the distances `from`, to the right of the screen's centre, and leaves to the x `out`. */
export const FLIGHT = { from: [1475, 2000, 2525], gapMs: 300, ms: 2000, out: -2000, silenceMs: 3000 };
/** The forklift starts at the distance `from` beyond the right edge of the screen. It backs away by `back`, and leaves to the x `out`. */
export const DRIVE = { from: 1000, inMs: 2000, fadeMs: 250, jumpMs: 300, back: 400, backMs: 500, out: -1000, outMs: 3000 };
export const HINT_MS = 1800;
