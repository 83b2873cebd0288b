/** The numbers and places of all counting games. */
import type { VoiceLanguage } from '#engine/languages';

/** How high the shelves are; a plate stands on each. */
export const SHELVES = [350, 640, 930];

/** How many guests come, one after the other, and among how many plates each of them has to find its own. */
export const ROUNDS = 3;
export const BOXES = SHELVES.length;
/** What a guest can ask for, and how many characters a plate can carry. */
export const NUMBERS = [1, 2, 3, 4, 5];

/** Where characters stand on a plate, by their number. */
export const seats: Readonly<Record<number, readonly (readonly [x: number, y: number])[]>> = {
  1: [[0, 10]],
  2: [
    [-50, 10],
    [50, 10],
  ],
  3: [
    [-100, 10],
    [0, 10],
    [100, 10],
  ],
  4: [
    [-150, 10],
    [-50, 40],
    [50, 10],
    [150, 40],
  ],
  5: [
    [-200, 10],
    [-100, 40],
    [0, 10],
    [100, 40],
    [200, 10],
  ],
};

/** Pause between the two remarks about a plate that is taken: how many characters are on it, and what they are called. */
export const REMARKS_APART_MS = 500;
/** Languages that name the characters first: "uno … manzana" sounds like a wrong "una manzana", "manzana … uno" does not. */
export const NUMBER_LAST: readonly VoiceLanguage[] = ['es', 'fr', 'it', 'pt'];

/** How near to the mouth a plate has to come. */
export const REACH = 200;

/** So long after the start the first guest comes, and so often somebody on a plate stirs. */
export const FIRST_GUEST_MS = 1500;
export const IDLE_MS = 1000;
export const HINT_MS = 1800;
