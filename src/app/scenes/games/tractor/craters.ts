/**
 * The craters, from back to front. In each of them waits a character that the child can choose. `at` is relative to the top centre of the screen, and
 * `back` is the top of the crater's far rim, relative to `at`. `eyes` is the distance of the character's eyes below `back`.
 */
export const CRATERS = [
  { k: 1, at: [400, 550], back: [16, -165], eyes: 20 },
  { k: 3, at: [-550, 490], back: [30, -189], eyes: 20 },
  { k: 2, at: [-300, 518], back: [52, -175], eyes: 20 },
  { k: 0, at: [0, 610], back: [11, -196], eyes: 56 },
] as const;
