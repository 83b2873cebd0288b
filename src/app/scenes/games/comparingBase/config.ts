/** Numbers and positions that all games with a balance share. */

export const STAGES = 3;
/** The y of the shelves, relative to the centre of the screen. */
export const SHELF_HEIGHTS = [-70, 190, 450];
export const SHELVES = SHELF_HEIGHTS.length;
/** Possible numbers of characters on a shelf, and of weights on the balance. */
export const COUNTS = [1, 2, 3, 4, 5];

/** Maximum distance from the pan at which a released group is weighed. */
export const REACH = 200;
/** When a group has been carried farther than this from its shelf, in pixels, the empty shelf slides away. */
export const SHELF_STAYS = 150;
/** Scale of a group while a child carries it, and time in which the group grows. */
export const GROWTH = { grow: 1.1, growMs: 200 };

/**
 * Sizes of a shelf and of its picture, which shows only the left end. The game stretches the picture, but not its `borders`. A `margin` on the left
 * makes the shelf begin at the side wall of the rack.
 */
export const SHELF = { size: [560, 130], end: [120, 130], borders: { l: 90, t: 0, r: 10, b: 0 }, margin: 30 } as const;
/** The x of a visible shelf and of the middle of its group, relative to the right edge of the screen. */
export const SHELF_MIDDLE = -265;

/** Each shelf appears after a random delay of at most `latestMs`. When the shelves leave, each one starts `apartMs` after the one above it. */
export const shelfTimes = { latestMs: 500, apartMs: 300 };
/** Interval at which a random character on the shelves moves. */
export const IDLE_MS = 3000;

/** When a round begins, the cart first waits at this `x`, to the left of the screen, for `ms`. */
export const cartWaits = { x: -500, ms: 500 };

/** Positions of the characters on a shelf or of the weights on a pan, by their number. The units are the width and the height of one of them. */
type Rows = Readonly<Record<number, readonly (readonly [x: number, y: number])[]>>;

/** Positions of the characters on a shelf. A group of five stands in two rows, with gaps in between, so that it does not look like a heap. */
export const onShelf: Rows = {
  1: [[0, -0.21]],
  2: [
    [-0.5, -0.21],
    [0.5, -0.21],
  ],
  3: [
    [-1, -0.21],
    [0, -0.21],
    [1, -0.21],
  ],
  4: [
    [-1.5, -0.21],
    [-0.5, -0.21],
    [0.5, -0.21],
    [1.5, -0.21],
  ],
  5: [
    [-1.16, -0.21],
    [0, -0.21],
    [1.16, -0.21],
    [-0.58, -1.01],
    [0.58, -1.01],
  ],
};

export const weightsOnPan: Rows = {
  1: [[0, 0]],
  2: [
    [-0.55, 0],
    [0.55, 0],
  ],
  3: [
    [-1.1, 0],
    [0, 0],
    [1.1, 0],
  ],
  4: [
    [-1.1, 0],
    [0, 0],
    [1.1, 0],
    [-0.55, -1],
  ],
  5: [
    [-1.1, 0],
    [0, 0],
    [1.1, 0],
    [-0.55, -1],
    [0.55, -1],
  ],
};

/** Kinds that no game with a balance uses, because they look too similar to others from a distance. */
// biome-ignore format: a list of names
export const HARD_TO_TELL = [
  'BlackberryPurple', 'CabbageGreen', 'CornBlack', 'GrapesPink', 'GrapesPurple', 'JellyBlue', 'MushroomBrown', 'PlumBlue',
  'RadishPink', 'Melon',
] as const;
