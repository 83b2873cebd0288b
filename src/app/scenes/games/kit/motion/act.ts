import type { Friend } from '#components/friend/friend';
import type { Pers } from '#components/pers/pers';
import type { Spine } from '#engine/animations/spine';
import type { Scope } from '#engine/scene';

/**
 * Lets a skeleton, a food character or an animal friend play an animation once. Resolves when the animation is over, is stopped, or is replaced by
 * another one on the same track. A character makes its sounds unless `silent` is true.
 */
export function act(scope: Scope, skeleton: Spine, animation: string, options?: { track?: number }): Promise<void>;
export function act(scope: Scope, pers: Pers, animation: string, options?: { silent?: boolean }): Promise<void>;
export function act(scope: Scope, friend: Friend, animation: number, options?: { silent?: boolean }): Promise<void>;
export function act(scope: Scope, actor: Spine | Pers | Friend, animation: any, { track = 0, silent = false } = {}): Promise<void> {
  if ('playTrack' in actor) actor.playTrack(track, animation);
  else if ('playAnimation' in actor) actor.playAnimation(animation, false, undefined, !silent);
  else actor.play(animation, false, undefined, !silent);
  const { spine } = 'playTrack' in actor ? actor : actor.getAnimation();
  return new Promise((done) => {
    const over = () => scope.ended || done();
    spine.state.getCurrent(track)!.listener = { complete: over, interrupt: over, end: over };
  });
}

/** Plays an animation once. After that, the skeleton keeps its last pose and is not updated until it plays another animation. */
export function playOnce(skeleton: Spine, animation: string): void {
  skeleton.play(animation);
  skeleton.once('afterComplete', () => skeleton.pause());
}

/** Like `act`, for a hidden skeleton. It becomes visible in the first pose of the animation. */
export function actIn(scope: Scope, skeleton: Spine, animation: string): Promise<void> {
  const acting = act(scope, skeleton, animation);
  skeleton.update();
  skeleton.visible = true;
  return acting;
}

/** Plays an animation once. Resolves when the animation emits `event`. */
export async function actUntil(scope: Scope, skeleton: Spine, animation: string, event: string, track = 0): Promise<void> {
  skeleton.playTrack(track, animation);
  await scope.next(skeleton, event);
}
