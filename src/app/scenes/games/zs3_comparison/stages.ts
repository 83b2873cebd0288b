import { randomInt, randomOf, shuffled } from '#engine/utils/random';
import { clamp } from '#kit/geometry';

/** How the weights stand to the characters: 0 fewer, 1 as many, 2 more. It is also the floor to which their pan then goes. */
export type Relation = 0 | 1 | 2;
export const SIGNS = ['<', '=', '>'] as const;

export const relationOf = (weights: number, characters: number) => (Math.sign(weights - characters) + 1) as Relation;

export interface Stage {
  count: number;
  /** The floor from which the characters come, and that at which their bus stops. */
  startPers: Relation;
  startBus: Relation;
  /** How many weights each lift brings, from the top one down. */
  stacks: number[];
}

/** The bus never stops where the characters come from, nor where no stack of 1 to 10 would bring them. */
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
