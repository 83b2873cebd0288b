import type { PersType } from '#components/pers/baseConfig';
import { randomOf, shuffled } from '#engine/utils/random';
import { unlikeLooks } from '#kit/cast/lookAlikes';
import { config, OTHER, PATTERNS, TARGET } from './config.ts';

/** One pattern and what the child can choose from. */
export interface GameSession {
  choices: readonly PersType[];
  answer: PersType;
  /** Who rides in each place; nobody in the empty ones and in that of the question mark. */
  riders: readonly (PersType | undefined)[];
  gap: number;
}

/** No kind is a choice twice. The other kind of a pattern is none of its choices, looks like none of them, and has not the answer's colour. */
export function drawSessions(kinds: readonly PersType[]): GameSession[] {
  let unused = shuffled(kinds);
  return PATTERNS.map((pattern) => {
    const choices = unlikeLooks(unused, config.choices);
    unused = unused.filter((kind) => !choices.includes(kind));
    const answer = randomOf(choices)!;
    const others = kinds.filter(({ color }) => color !== answer.color);
    const other = unlikeLooks([...choices, ...others], config.choices + 1).at(-1);
    const gap = randomOf([...pattern.keys()].filter((place) => pattern[place] === TARGET))!;
    const shown: Record<number, PersType | undefined> = { [TARGET]: answer, [OTHER]: other };
    return { choices, answer, gap, riders: pattern.map((value, place) => (place === gap ? undefined : shown[value])) };
  });
}
