export const AgeSurveyConfig = {
  /** Minimum length of a swipe that changes the year, in pixels. */
  itemsMaxShiftPosition: 50,
  itemsMoveAnimationTime: 300,
  itemsReturnAnimationTime: 150,
  okBtnDisableAlpha: 0.6,
  minYear: 1900,
};

/** Positions of the four years in the carousel. Years increase to the left. The year at the back is invisible until the carousel moves. */
export const SLOTS = {
  Left: { x: -550, y: -100, alpha: 0.7, scale: 0.8 },
  Center: { x: 0, y: 50, alpha: 1, scale: 1.3 },
  Back: { x: 0, y: -220, alpha: 0, scale: 0.4 },
  Right: { x: 550, y: -100, alpha: 0.7, scale: 0.8 },
};
export type Slot = keyof typeof SLOTS;

/**
 * Confetti around the carousel. `x` and `y` are offsets from the centre of the screen: `x` in pixels, and `y` as a fraction of the screen's height.
 */
export const CONFETTI: [item: number, x: number, y: number, angle: number][] = [
  [6, -900, -0.28, 50],
  [0, -950, 0.05, 80],
  [6, -900, 0.35, 80],
  [3, -750, -0.11, 0],
  [1, -720, 0.2, 30],
  [5, -620, -0.26, 140],
  [0, -500, -0.18, 40],
  [6, -350, -0.05, 190],
  [3, -240, -0.27, 0],
  [6, -180, -0.12, 140],
  [6, 220, -0.29, -50],
  [2, 320, -0.1, 0],
  [0, 430, -0.24, 60],
  [6, 580, -0.17, 60],
  [4, 700, -0.28, 20],
  [0, 750, 0, 20],
  [4, 780, 0.28, 210],
  [4, 880, -0.1, 170],
  [6, 920, -0.26, 200],
  [1, 950, 0.12, 200],
];
