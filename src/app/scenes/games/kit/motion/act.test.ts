/*
 * Checks when the promise of `act` resolves and when it stays pending, for each kind of actor that
 * `act` accepts. An entry of `actors` builds the actor, and `open` adds a spy that is called when
 * the promise resolves. The tests move the animation on by hand with `skeleton.update`, so they
 * can look just before and just after its end.
 */
import { expect, test, vi } from 'vitest';
import { Friend } from '#components/friend/friend';
import { FriendAnimation, FriendTypes } from '#components/friend/zs2/config';
import { Pers } from '#components/pers/pers';
import { PersTypes } from '#components/pers/zs2PersConfig';
import { Spine } from '#engine/animations/spine';
import type { Scope } from '#engine/scene';
import { figure, openScene } from '#test/characters';
import { makeSkeleton } from '#test/skeleton';
import { act } from './act.ts';

const { Cat } = FriendTypes;
const { AppleGreen } = PersTypes;

/** Each function returns a skeleton, and a function that plays an animation of one second. */
const actors = {
  skeleton(scope: Scope) {
    const skeleton = new Spine(makeSkeleton(figure));
    return { skeleton, play: () => act(scope, skeleton, 'PERS_RADOST') };
  },
  'food character'(scope: Scope) {
    const pers = new Pers(AppleGreen);
    return { skeleton: pers.getAnimation(), play: () => act(scope, pers, 'PERS_RADOST') };
  },
  'animal friend'(scope: Scope) {
    const friend = new Friend(Cat);
    return { skeleton: friend.getAnimation(), play: () => act(scope, friend, FriendAnimation.Laugh) };
  },
};

function open(who: keyof typeof actors) {
  const { scope } = openScene(AppleGreen.path.spine.key, Cat.path.spine.key);
  const { skeleton, play } = actors[who](scope);
  const done = vi.fn();
  /** Plays the animation. The returned function advances the skeleton by the given seconds, and returns whether the animation is over. */
  const start = () => {
    // The spy is shared by all plays of one actor, so a call from an earlier play would make the
    // next one look finished.
    done.mockClear();
    void play().then(done);
    return async (seconds: number) => {
      skeleton.update(seconds);
      // Promise callbacks run after the current code, so the spy is read one timer turn later.
      await new Promise((next) => setTimeout(next));
      return done.mock.calls.length > 0;
    };
  };
  return { scope, skeleton, start };
}

test.each(Object.keys(actors) as (keyof typeof actors)[])(
  'the animation of a %s is over when it has finished, been replaced or been stopped',
  async (who) => {
    const { scope, skeleton, start } = open(who);
    let isOver = start();
    expect([await isOver(0.9), await isOver(0.2)]).toEqual([false, true]);
    isOver = start();
    expect(await isOver(0.5)).toBe(false);
    skeleton.play('PERS_PodPalcem', true);
    // Zero seconds are enough, since the replacement ends the promise here and not the passing of
    // time.
    expect(await isOver(0)).toBe(true);
    isOver = start();
    skeleton.stop();
    expect(await isOver(0)).toBe(true);
    isOver = start();
    scope.end();
    // Two seconds would complete the animation, but `over` does nothing once `scope.ended` is
    // true.
    expect(await isOver(2)).toBe(false);
  },
);

test('the end of an animation on another track does not count', async () => {
  const { skeleton, start } = open('skeleton');
  const isOver = start();
  // `act` puts its listener on the entry of track 0, so events of track 1 do not reach it.
  skeleton.playTrack(1, 'PERS_MORGANIE');
  expect([await isOver(0.8), await isOver(0.3)]).toEqual([false, true]);
});
