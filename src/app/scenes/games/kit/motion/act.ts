import type { Friend } from '#components/friend/friend';
import type { Pers } from '#components/pers/pers';
import type { TrackEntry } from '#engine/animations/skeletonView';
import type { Spine } from '#engine/animations/spine';
import type { Scope } from '#engine/scene';

/** Plays an animation once and completes when that one is over, whatever other tracks do. */
export function act(scope: Scope, skeleton: Spine, animation: string, track = 0): Promise<void> {
  const entry = skeleton.playTrack(track, animation);
  return new Promise((done) => {
    const stop = scope.listen(skeleton, 'complete', (completed: TrackEntry) => {
      if (completed !== entry) return;
      stop();
      done();
    });
  });
}

/** The same for a skeleton that was hidden: it is not seen before it has the animation's first pose. */
export function actIn(scope: Scope, skeleton: Spine, animation: string): Promise<void> {
  const acting = act(scope, skeleton, animation);
  skeleton.update();
  skeleton.visible = true;
  return acting;
}

/** Plays an animation once and completes at its event of that name. */
export async function actUntil(scope: Scope, skeleton: Spine, animation: string, event: string, track = 0): Promise<void> {
  skeleton.playTrack(track, animation);
  await scope.next(skeleton, event);
}

/** Lets a food character act, with its voice unless `silent`. */
export const perform = (pers: Pers, animation: string, { silent = false } = {}): Promise<void> =>
  new Promise((done) => pers.playAnimation(animation, false, done, !silent));

/** And for an animal friend. */
export const enact = (friend: Friend, animation: number, { silent = false } = {}): Promise<void> =>
  new Promise((done) => friend.play(animation, false, done, !silent));
