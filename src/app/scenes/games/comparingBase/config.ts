/** The numbers and places of all games with a balance. */

export const STAGES = 3;
/** From the screen's middle. */
export const SHELF_HEIGHTS = [-70, 190, 450];
export const SHELVES = SHELF_HEIGHTS.length;
/** How many characters can be on a shelf, and weights on the balance. */
export const COUNTS = [1, 2, 3, 4, 5];

/** How near to the pan a group has to be let go, and how far from its shelf that one leaves. */
export const REACH = 200;
export const SHELF_STAYS = 150;
/** How large a group becomes in a child's hand. */
export const GROWTH = { grow: 1.1, growMs: 200 };

/** Where a shelf is when it is seen, counted from the screen's right edge. */
export const SHELF_SHOWN = -160;

/** Each shelf comes at some moment within `latestMs`; they leave one after the other. */
export const shelfTimes = { latestMs: 500, apartMs: 300 };
/** So often somebody on the shelves stirs. */
export const IDLE_MS = 3000;

/** Where the cart is when a stage begins, and how long it stays there. */
export const cartWaits = { x: -500, ms: 500 };

/** How things stand side by side, by their number: each place in widths to the right and heights downwards. */
type Rows = Readonly<Record<number, readonly (readonly [x: number, y: number])[]>>;

/** From the fifth on they stand in two rows, the upper one behind, with some air between them: five of a colour are no heap. */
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

/** Too much like others to be told apart from afar. */
// biome-ignore format: a list of names
export const HARD_TO_TELL = [
  'BlackberryPurple', 'CabbageGreen', 'CornBlack', 'GrapesPink', 'GrapesPurple', 'JellyBlue', 'MushroomBrown', 'PlumBlue',
  'RadishPink', 'Melon',
] as const;
