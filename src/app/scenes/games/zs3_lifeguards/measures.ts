/** Positions that the pictures and the game share, in the coordinates of the island's right piece. */

/** Origin of the island's left piece. */
export const LEFT_PIECE = { x: -1500, y: -200 };

/** Factor by which the textures of sky and sea are enlarged. */
export const GRAIN = 3;

/** Width of the strips of meadow and beach, which are laid side by side. */
export const STRIP = 700;
/** Width by which a strip reaches under its left neighbour, so that no seam is visible between them. */
const LAP = 12;

/**
 * The part of a drawing that each frame shows, as x, y, width and height. Frames that are used once are drawn at their place on the island. The
 * others are drawn around x = 0.
 */
export const FRAMES = {
  Mountains: [-760, 270, 1520, 730],
  Mountain: [-700, 250, 1400, 750],
  Mountain_2: [-2460, 670, 780, 420],
  Mountain_3: [610, 330, 680, 690],
  Tree: [-1310, 20, 730, 1040],
  Bridge: [-350, 158, 700, 190],
  River: [-260, 900, 520, 440],
  Knoll: [-2290, 980, 660, 140],
  Boulder: [-190, -10, 380, 190],
  Boat: [2910, 940, 680, 330],
  Beach_1: [-STRIP - 30, 920, STRIP + 30, 420],
  Beach_2: [-LAP, 920, STRIP + LAP, 420],
  Beach_3: [-LAP, 920, STRIP + 30 + LAP, 420],
  Bush_1: [-130, -130, 260, 150],
  Bush_2: [-130, -130, 260, 150],
  Bush_3: [-130, -270, 260, 290],
  Bush_4: [-130, -90, 260, 110],
  Rainbow: [-500, -420, 1010, 480],
  Sun: [-250, -250, 500, 500],
  Reef: [-170, -130, 340, 170],
  Cloud: [-170, -134, 346, 190],
} as const;
export type FrameName = keyof typeof FRAMES;

/** Skeletons on which a group of characters stands. The group is in the slot "Perses". */
// biome-ignore format: a table
export const CARRIERS = [
  'ufo', 'ballon', 'sharkBlue', 'sharkGrey', 'whale', 'raft', 'submarine', 'palm2', 'palm1', 'lighthouse', 'nest', 'bushe', 'log', 'palm3',
] as const;
export type Carrier = (typeof CARRIERS)[number];

/** Positions of the groups of characters that stand on the island itself, not on one of the `CARRIERS`. */
export const STANDS = {
  tree: { x: -945, y: 400 },
  bridge: { x: 0, y: 290 },
  rock: { x: 945, y: 366 },
  knoll: { x: -1960, y: 1014 },
  boat: { x: 3240, y: 1168 },
} as const;

/** Distance between neighbours in a row, and height of the back row above the front row. */
export const ROWS = { step: 100, rise: 132 };

/** For each place of a group of characters, the object on which the group's back row stands. */
export const STOREYS = {
  ufo: 'Bench',
  ballon: 'Wicker',
  sharkBlue: 'Crates',
  sharkGrey: 'Barrels',
  whale: 'Fountain',
  raft: 'Hut',
  submarine: 'Tower',
  palm1: 'Crown',
  palm2: 'Crown',
  palm3: 'Crown',
  lighthouse: 'Gallery',
  nest: 'Nest',
  bushe: 'Hedge',
  log: 'Logs',
  tree: 'Branch',
  bridge: 'Ropes',
  rock: 'Ledge',
  knoll: 'Ledge',
  boat: 'Cabin',
} as const satisfies Record<Carrier | keyof typeof STANDS, string>;
export type Place = keyof typeof STOREYS;
export type Storey = (typeof STOREYS)[Place];
/** Bounds of the picture of a storey, which is the platform for the back row. `top` is relative to the feet of the front row. */
export const STOREY_VIEW = { w: 636, top: -160, h: 190 };

/** Height of the origin of an animal or vehicle in the sea above the origin of the wave in front of it. */
export const ABOVE_WAVE = 250;
