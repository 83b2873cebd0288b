/** Values in a pattern. `TARGET` is the kind that the child has to find, `OTHER` is another kind, and `EMPTY` is an empty place. */
export const TARGET = 0;
export const OTHER = 1;
const EMPTY = -1;

/** The pattern of each round, in order. There are six places in a vehicle. */
export const PATTERNS: readonly (readonly number[])[] = [
  [TARGET, EMPTY, TARGET, TARGET, EMPTY, TARGET],
  [TARGET, EMPTY, OTHER, TARGET, EMPTY, OTHER],
  [TARGET, TARGET, TARGET, TARGET, TARGET, TARGET],
  [TARGET, OTHER, TARGET, TARGET, OTHER, TARGET],
];

export const config = {
  choices: 4,
  /** Distance between the finger and the question mark within which a character is accepted. */
  nearestDistance: 100,
  choicesAfterMs: 1300,
  idleEveryMs: 1250,
  cheerMs: 2000,
  hintMs: 1000,
  /** Distance by which characters rise out of their crates and sink back. */
  rise: 75,
  growMs: 300,
  spinMs: 500,
  boardingMs: 300,
  wayBack: { leastMs: 1000, height: 200 },
  marker: { scale: 1.5, swollen: 1.8, ms: 1500 },
} as const;

export const sounds = {
  music: 'bgSound',
  grabbed: 'persType',
  driving: 'tractorEnter',
  brakes: 'tractorKick',
  standing: 'tractorIdleLoop',
  starts: 'tractorAction',
} as const;
