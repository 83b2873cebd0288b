import { randomInt, randomOf, shuffled } from '#engine/utils/random';

/** How the weights stand to the characters: 0 fewer, 1 as many, 2 more. It is also the floor to which their pan then goes. */
export type Relation = 0 | 1 | 2;
export const SIGNS = ['<', '=', '>'] as const;
/** The words that ask for so many weights. */
export const WISHES = ['fewer_weights', 'equal_weights', 'more_weights'] as const;

export const relationOf = (weights: number, characters: number) => (Math.sign(weights - characters) + 1) as Relation;

export interface Stage {
  count: number;
  /** The floor from which the characters come, and that at which their bus stops. */
  startPers: Relation;
  startBus: Relation;
  /** How many weights each lift brings, from the top one down. */
  stacks: number[];
}

/** One sees at a glance which stack is larger: from one to the next it is so many weights more. */
const STEP = 3;
const choices = [1, 2, 3, 4].map((least) => [least, least + STEP, least + 2 * STEP]);

/** Three stacks of which as few as possible, but at least one, stand so to the characters. */
function drawStacks(count: number, wanted: Relation): number[] {
  const rightOnes = (stacks: readonly number[]) => stacks.filter((stack) => relationOf(stack, count) === wanted).length;
  const possible = choices.filter(rightOnes);
  const fewest = Math.min(...possible.map(rightOnes));
  return shuffled(randomOf(possible.filter((stacks) => rightOnes(stacks) === fewest))!);
}

/** The bus never stops where the characters come from, nor where no stack of 1 to 10 would bring them. */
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
