import type { PersType } from '#components/pers/baseConfig';
import { randomOf, shuffled } from '#engine/utils/random';
import { config, OTHER, PATTERNS, TARGET } from './config';

/** One pattern and what the child can choose from. */
export interface GameSession {
  choices: readonly PersType[];
  answer: PersType;
  /** Who rides in each place; nobody in the empty ones and in that of the question mark. */
  riders: readonly (PersType | undefined)[];
  gap: number;
}

/**
 * No kind is a choice twice, and the other kind of a pattern is none of its choices. The answer differs from it in colour, and from
 * the other choices too where it can: two dark berries are the same to a child.
 */
export function drawSessions(kinds: readonly PersType[]): GameSession[] {
  const unused = shuffled(kinds);
  return PATTERNS.map((pattern) => {
    const choices = unused.splice(0, config.choices);
    const unmistakable = choices.filter((kind) => choices.every((rival) => rival === kind || rival.color !== kind.color));
    const answer = randomOf(unmistakable) ?? randomOf(choices)!;
    const other = kinds.find((kind) => !choices.includes(kind) && kind.color !== answer.color);
    const gap = randomOf([...pattern.keys()].filter((place) => pattern[place] === TARGET))!;
    const shown: Record<number, PersType | undefined> = { [TARGET]: answer, [OTHER]: other };
    return { choices, answer, gap, riders: pattern.map((value, place) => (place === gap ? undefined : shown[value])) };
  });
}
