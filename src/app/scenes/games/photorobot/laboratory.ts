/*
 * Starts the background animations with timers of the scope, which find their spines by the names
 * from the draft.
 */
import type { Spine } from '#engine/animations/spine';
import type { DraftContent } from '#engine/draftBuilder/draftBuilder';
import type { Scope } from '#engine/scene';
import { BUBBLES, HAPPENINGS, RESERVOIRS } from './config.ts';

/** Makes bubbles rise in the flasks, and smoke and sparks appear behind them. */
export function runLaboratory(scope: Scope, content: DraftContent<unknown>): void {
  // Added twice to each delay, so a bubble spine starts between `ms` and `ms + 2 * chanceMs`, most
  // often near the middle, and the flasks do not bubble in step.
  const chance = () => Math.random() * BUBBLES.chanceMs;
  for (const flask of RESERVOIRS.keys())
    for (const [k, ms] of BUBBLES.afterMs.entries())
      scope.after(ms + chance() + chance(), () => {
        const bubbles = content.get<Spine>(`bubbles_${flask}_${k + 1}`)!;
        bubbles.visible = true;
        bubbles.play('bubbles_loop', true);
      });

  for (const { name, animation, everyMs, atOnce } of HAPPENINGS) {
    const play = () => content.get<Spine>(name)!.play(animation);
    if (atOnce) play();
    scope.every(everyMs, play);
  }
}
