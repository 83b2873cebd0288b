import { randomInt, randomOf, shuffled } from '#engine/utils/random';
import { clamp } from '#kit/geometry';

/**
 * Whether there are fewer weights than characters (0), as many (1), or more (2). The number is also the floor to which the characters' cabin moves,
 * where 0 is the bottom.
 */
export type Relation = 0 | 1 | 2;
export const SIGNS = ['<', '=', '>'] as const;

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

/** Returns the stages of a game. The characters always have to move to another floor, and 1 to 10 weights are enough to bring them there. */
export function drawStages(stages: number): Stage[] {
  let floor: Relation = 0;
  return Array.from({ length: stages }, () => {
    const count = randomInt(1, 10);
    const middle = clamp(count, 2, 9);
    const stacks = shuffled([middle - 1, middle, middle + 1]);
    const startPers = floor;
    const reached = new Set(stacks.map((stack) => relationOf(stack, count)));
    floor = randomOf([...reached].filter((other) => other !== startPers))!;
    return { count, startPers, startBus: floor, stacks };
  });
}
