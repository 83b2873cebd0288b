import type { Scope } from '#engine/scene';

/** Calls `step` for each thing, with `apartMs` milliseconds between two calls. Resolves when all steps are done. */
export const inAWave = <Thing, Result>(
  scope: Scope,
  things: readonly Thing[],
  apartMs: number,
  step: (thing: Thing, index: number) => Result | Promise<Result>,
): Promise<Result[]> => Promise.all(things.map((thing, i) => scope.wait(apartMs * i).then(() => step(thing, i))));
