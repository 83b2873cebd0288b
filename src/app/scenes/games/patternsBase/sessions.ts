import type { PersType } from '#components/pers/baseConfig';
import { randomOf, shuffled } from '#engine/utils/random';
import { unlikeColors, unlikeLooks } from '#kit/cast/lookAlikes';
import { config, OTHER, PATTERNS, TARGET } from './config.ts';

/** One round: a pattern, and the kinds from which the child can choose. */
export interface GameSession {
  choices: readonly PersType[];
  answer: PersType;
  /** The rider in each place. Empty places and the question mark are undefined. */
  riders: readonly (PersType | undefined)[];
  gap: number;
}

/**
 * Returns the rounds of a game. Each kind is offered as a choice in at most one round. The second kind in a pattern is never one of the choices, does
 * not look like them, and its colour is not close to that of the answer.
 */
export function drawSessions(kinds: readonly PersType[]): GameSession[] {
  let unused = shuffled(kinds);
  return PATTERNS.map((pattern) => {
    const choices = unlikeLooks(unused, config.choices);
    unused = unused.filter((kind) => !choices.includes(kind));
    const answer = randomOf(choices)!;
    const others = kinds.filter((kind) => unlikeColors([answer, kind], 2).length === 2);
    const other = unlikeLooks([...choices, ...others], config.choices + 1).at(-1);
    const gap = randomOf([...pattern.keys()].filter((place) => pattern[place] === TARGET))!;
    const shown: Record<number, PersType | undefined> = { [TARGET]: answer, [OTHER]: other };
    return { choices, answer, gap, riders: pattern.map((value, place) => (place === gap ? undefined : shown[value])) };
  });
}
