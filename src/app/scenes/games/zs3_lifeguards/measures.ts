/** The places that the pictures and the game share. The island is drawn as one, in the units of its right piece. */

/** Where the left piece begins. */
export const LEFT_PIECE = { x: -1500, y: -200 };

/** The rectangle that each frame shows of the island. */
export const FRAMES = {
  Mountains: [-1760, -60, 1800, 1240],
  Mountain_2: [-2480, 640, 940, 540],
  Tree: [-440, -10, 650, 540],
  Bridge: [-220, 390, 620, 170],
  Bush_4: [-2200, 800, 340, 200],
  Bush_2: [-2060, 1050, 360, 180],
  Beach_1: [-2760, 1080, 1894, 260],
  Mountain_3: [290, 20, 960, 760],
  Mountain: [-200, 260, 2900, 930],
  Boat: [1830, 20, 640, 350],
  Beach_2: [-870, 1080, 1242, 260],
  Beach_3: [368, 1080, 2460, 260],
  Bush_1: [1320, 960, 340, 180],
  Bush_3: [2120, 1030, 360, 180],
} as const;
export type FrameName = keyof typeof FRAMES;

/** Skeletons that carry a group, and how far below their slot "Perses" it stands. */
export const CARRIERS = {
  ufo: 40,
  ballon: 40,
  sharkBlue: 70,
  sharkGrey: 45,
  whale: 40,
  raft: 40,
  submarine: 50,
  palm2: 40,
  palm1: 40,
  lighthouse: 45,
  nest: 40,
  bushe: 40,
  log: 30,
  palm3: 50,
} as const;
export type Carrier = keyof typeof CARRIERS;

/** Groups that stand on the right piece itself: on the tree, the bridge, the rock, the slope and in the boat. */
export const STANDS = [
  { x: -70, y: 30, angle: 10 },
  { x: 95, y: 495, angle: 0 },
  { x: 750, y: 50, angle: 0 },
  { x: 1200, y: 635, angle: -13 },
  { x: 2150, y: 190, angle: -15 },
] as const;

/** What swims is so far above the origin of its wave. */
export const ABOVE_WAVE = 250;
