/*
 * Connects taps in the park with animations. It needs the finished nodes of the scene, so `Shop`
 * calls it after `super.create()`.
 */
import type { Scope } from '#engine/scene';
import { randomOf } from '#engine/utils/random';
import { seat } from '#kit/cast/slots';
import { cat, horses } from './config.ts';
import type { Nodes } from './draft.ts';

/** Makes the big cat and the rocking unicorns react to taps. */
export function wakePark(scope: Scope, nodes: Nodes): void {
  // The slot is an empty part in `pictures/park.ts`, and its name must be the same there.
  seat(nodes.cat, nodes.bgAnim.getSlot('T_Shop_Cat'));
  nodes.catTapZone.on('pointertap', () => nodes.cat.play(randomOf(cat.animations)!));
  horses.forEach(({ animations }, i) => {
    nodes[`horse${i + 1}TapZone`]!.on('pointertap', () => {
      // Tracks 1 to 3 belong to one unicorn each, so a tap on one does not cut off the movement of
      // another.
      nodes.bgAnim.playTrack(i + 1, randomOf(animations)!);
      scope.play('unicorn');
    });
  });
}
