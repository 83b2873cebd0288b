/*
 * Checks how a friend reacts to taps, plays sounds, moves its eyes and hides its parts. Each test
 * opens a scene with a cat, steps its animation by hand and looks at the recorded sounds or the
 * skeleton.
 */
import { expect, test } from 'vitest';
import { Game } from '#engine/game';
import { openScene } from '#test/characters';
import { Friend, type FriendOptions } from './friend.ts';
import { FriendAnimation, FriendTypes } from './zs2/config.ts';

const { Cat } = FriendTypes;
const { Laugh, WalkL } = FriendAnimation;

function open(options?: FriendOptions) {
  const { root, ear } = openScene(Cat.path.spine.key);
  return { ear, cat: new Friend(Cat, 0, root, options), root };
}

// The second tap is ignored because the laugh is still playing. After 1.1 s in total it has ended,
// so the third tap counts.
test('a resting friend that is tapped says its name, and is heard in its idle animation at the same time', () => {
  const answers: string[] = [];
  const { cat, ear } = open({ sayNameOnTap: true, idleAnimations: [Laugh], onClick: () => answers.push('clicked') });
  cat.emit('tap', undefined as never);
  cat.emit('tap', undefined as never);
  cat.getAnimation().update(0.5);
  expect([ear.heard, answers]).toEqual([['friend_name_animal_cat', 'HEAD_SMEH'], ['clicked']]);
  cat.getAnimation().update(0.6);
  cat.emit('tap', undefined as never);
  expect(answers).toHaveLength(2);
});

// If the walk left a `PlaySound` listener behind, the laugh's event would trigger two sounds.
test('a silent animation leaves no sound waiting for the next one', () => {
  const { cat, ear } = open();
  cat.play(WalkL);
  cat.play(Laugh);
  cat.getAnimation().update(0.5);
  expect(ear.heard).toEqual(['HEAD_SMEH']);
});

// At scale 2, the point (80, -60) becomes (40, -30) in the cat's units, and y is flipped to point
// up.
test('the eyes follow the finger until the friend rests', () => {
  const { cat } = open({ lookAtCursor: true });
  const eyes = cat.getAnimation().getBone('Look');
  cat.scale.set(2);
  Game.broadcast.publish('input.hold', { x: 80, y: -60 }, 0);
  expect([eyes.x, eyes.y]).toEqual([40, 30]);
  cat.stop();
  expect([eyes.x, eyes.y]).toEqual([0, 5]);
});

// The second cat is created after the change and still lacks the part, because hiding edits the
// shared skeleton data.
test('parts are hidden and shown on all friends of the same kind', () => {
  const { cat, root } = open();
  const isShown = (friend: Friend) => {
    friend.getAnimation().update();
    return friend.getAnimation().getSlot('GOLOVA_child').slot.attachment !== null;
  };
  cat.changePartsVisibility(['GOLOVA_child', 'TAIL'], false);
  expect([isShown(cat), isShown(new Friend(Cat, 1, root))]).toEqual([false, false]);
  cat.changePartsVisibility(['GOLOVA_child'], true);
  expect(isShown(cat)).toBe(true);
  expect(cat.getAttachmentTexture('GOLOVA_child')?.width).toBe(20);
});
