export const BOXES = 3;
export const PLACES_IN_BOX = [-150, 0, 150].map((x) => ({ x, y: -30 }));

/** Helicopters set out so far right of the screen's middle, one after the other, and leave to `out`. */
export const FLIGHT = { from: [1475, 2000, 2525], gapMs: 300, ms: 2000, out: -2000, silenceMs: 3000 };
/** The forklift sets out so far beyond the screen's right edge, backs away by `back`, and leaves to `out`. */
export const DRIVE = { from: 1000, inMs: 2000, fadeMs: 250, jumpMs: 300, back: 400, backMs: 500, out: -1000, outMs: 3000 };
export const HINT_MS = 1800;
