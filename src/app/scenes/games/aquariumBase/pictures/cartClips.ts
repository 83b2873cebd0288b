import { clip, type Moves, move } from '#workshop/figures/motion';
import type { Prop } from '#workshop/figures/prop';
import { lurch } from '#workshop/scenery/vehicle';
import { loaded } from './bag.ts';

/**
 * Returns the animations that every cart needs. The cart must have a part "body". `rolling` is its movement while it drives, a loop of 0.8 seconds.
 * `heading` is 1 for a cart that drives to the right, and -1 for one that drives to the left.
 */
export const cartClips = (rolling: Moves[], heading = 1): Prop['clips'] => ({
  wheelbarrow_idle: clip(0.8, ...rolling),
  wheelbarrow_stop: clip(0.7, lurch('body', 0, 0.7, 2 * heading)),
  wheelbarrow_waiting: clip(0.8, loaded, move({ 'body.y': '0 0, 0.12 12, 0.3 -5, 0.5 0' })),
  wheelbarrow_start: clip(0.7, loaded, lurch('body', 0, 0.7, -2 * heading)),
  wheelbarrow_out: clip(0.8, loaded, ...rolling),
});
