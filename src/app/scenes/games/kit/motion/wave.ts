import type { Scope } from '#engine/scene';

/** Each does the same, so much later than the one before. Completes when all have done it. */
export const inAWave = <Thing, Result>(
  scope: Scope,
  things: readonly Thing[],
  apartMs: number,
  step: (thing: Thing, index: number) => Result | Promise<Result>,
): Promise<Result[]> => Promise.all(things.map((thing, i) => scope.wait(apartMs * i).then(() => step(thing, i))));
