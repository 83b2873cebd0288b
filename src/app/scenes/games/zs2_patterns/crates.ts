/**
 * The four crates and their colours. `eyes` is the position of the eyes of the character inside, and `at` is the position of the crate's front. x is
 * relative to the centre of the screen.
 */
export const CRATES = [
  { eyes: [-525, 415], front: 'Box_Front_4', at: [-525, 515], paint: '#ff8f7a' },
  { eyes: [-145, 490], front: 'Box_Front_2', at: [-170, 635], paint: '#3fc4b8' },
  { eyes: [170, 515], front: 'Box_Front_1', at: [180, 650], paint: '#ffc83d' },
  { eyes: [530, 490], front: 'Box_Front_3', at: [534, 580], paint: '#5aaef5' },
] as const;

export const CRATES_SCALE = 0.7;
