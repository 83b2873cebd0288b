import { randomInt, randomOf, shuffled } from '#engine/utils/random';

/**
 * Whether there are fewer weights than characters (0), as many (1), or more (2). The number is also the floor to which the characters' cabin moves,
 * where 0 is the bottom.
 */
export type Relation = 0 | 1 | 2;
export const SIGNS = ['<', '=', '>'] as const;
/** Keys of the recordings that ask for fewer weights than characters, for as many, or for more. */
export const WISHES = ['fewer_weights', 'equal_weights', 'more_weights'] as const;

export const relationOf = (weights: number, characters: number) => (Math.sign(weights - characters) + 1) as Relation;

export interface Stage {
  count: number;
  /** Floor from which the characters come. */
  startPers: Relation;
  /** Floor at which their bus stops. */
  startBus: Relation;
  /** Number of weights on each conveyor, from top to bottom. */
  stacks: number[];
}

/** Each stack has this many weights more than the next smaller one. A child can see such a difference at a glance. */
const STEP = 3;
const choices = [1, 2, 3, 4].map((least) => [least, least + STEP, least + 2 * STEP]);

/** Returns three stacks. At least one of them, and usually only one, has the wanted relation to the number of characters. */
function drawStacks(count: number, wanted: Relation): number[] {
  const rightOnes = (stacks: readonly number[]) => stacks.filter((stack) => relationOf(stack, count) === wanted).length;
  const possible = choices.filter(rightOnes);
  const fewest = Math.min(...possible.map(rightOnes));
  return shuffled(randomOf(possible.filter((stacks) => rightOnes(stacks) === fewest))!);
}

/** Returns the stages of a game. The characters always have to move to another floor, and 1 to 10 weights are enough to bring them there. */
export function drawStages(stages: number): Stage[] {
  let floor: Relation = 0;
  return Array.from({ length: stages }, () => {
    const count = randomInt(1, 10);
    const startPers = floor;
    const reached = new Set([1, count, 10].map((stack) => relationOf(stack, count)));
    floor = randomOf([...reached].filter((other) => other !== startPers))!;
    return { count, startPers, startBus: floor, stacks: drawStacks(count, floor) };
  });
}
