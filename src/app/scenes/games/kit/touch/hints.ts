import type { HelperHandOptions } from '#components/helperHand/events';
import { Game } from '#engine/game';
import type { Scope } from '#engine/scene';

/**
 * While the scope lives, the helper hand asks whenever the child hesitates. `show` answers with the one gesture that is right at this
 * moment ("helperHand.tap", "helperHand.drag" ...), or with "helperHand.interrupt" when there is nothing to do but wait.
 */
export function answerHints(scope: Scope, show: () => void, options: HelperHandOptions = {}): void {
  const { broadcast } = Game;
  scope.on('helperHand.ready', show);
  broadcast.publish('helperHand.activate', { scale: 0.5, ...options });
  scope.own(() => broadcast.publish('helperHand.deactivate'));
}
