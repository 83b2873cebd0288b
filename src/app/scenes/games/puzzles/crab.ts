import type { Spine } from '#engine/animations/spine';
import type { Scope } from '#engine/scene';
import { CRAB_SOUNDS } from './config';

/** The crab comes by, snaps its claws and goes away, again and again. */
export function walkCrab(scope: Scope, crab: Spine): void {
  for (const [event, sound] of Object.entries(CRAB_SOUNDS)) scope.listen(crab, event, () => scope.restart(sound));
  crab.play('main', true);
}
