/** Checks that the skeletons of the animal friends have what games need. */
import { RegionAttachment } from '@esotericsoftware/spine-core';
import { expect, test } from 'vitest';
import { friends } from '../../../src/app/components/friend/friends.ts';
import { FriendBodySlots, FriendTypes } from '../../../src/app/components/friend/zs2/config.ts';
import { FriendTypes as zs3Types } from '../../../src/app/components/friend/zs3/config.ts';
import { friendRig } from './friend.ts';
import { Figure } from './madeFigure.ts';
import { buildSkeleton } from './rig.ts';

const figures = friends.map((animal) => new Figure(buildSkeleton(animal.name, friendRig(animal, 0.1))));
/**
 * The tests below read this figure as the cat, so the cat must stay first in `friends`. They also
 * share it, so each has to undo what it changes.
 */
const [cat] = figures as [Figure];

test('every friend has the animations of its table, with a sound event if the table lists a sound', () => {
  expect(friends.map(({ name }) => `animal_${name}`).sort()).toEqual(
    Object.values(FriendTypes)
      .map(({ name }) => name)
      .sort(),
  );
  for (const { tracks, sounds } of FriendTypes.Cat.animations) {
    // Events pile up over successive poses, so they are cleared for each row of the table. A row
    // with sounds must then produce exactly one event over all its tracks, within the first 0.1
    // seconds.
    cat.events.length = 0;
    for (const track of tracks) cat.pose(track, 0.1);
    expect(cat.events, tracks[0]).toEqual(sounds.length ? ['PlaySound'] : []);
  }
});

test('a friend of the third edition has all animations of its table and "HEAD_Sos", and none is empty', () => {
  const { data } = new Figure(buildSkeleton('cat', friendRig({ ...friends[0]!, isSkilled: true }, 0.1)));
  const names = [...zs3Types.Cat.animations.flatMap(({ tracks }) => tracks), 'HEAD_Sos'];
  // A missing animation counts as one with 0 timelines. Comparing the names with an empty list
  // makes a failure show which ones are at fault.
  expect(names.filter((name) => (data.findAnimation(name)?.timelines.length ?? 0) < 2)).toEqual([]);
});

test('only the head is visible when games hide the body, and the parts that vehicles borrow exist', () => {
  for (const { data } of figures) {
    const shown = data.slots.filter((slot) => !(FriendBodySlots as readonly string[]).includes(slot.name));
    for (const { index, name, boneData, attachmentName } of shown) {
      if (name === 'BIB') continue;
      let bone = boneData;
      // Climbs until it meets the head or runs out of parents. A slot outside the head ends at the
      // root, whose name then fails the check.
      while (bone.parent && bone.name !== 'head') bone = bone.parent;
      expect(bone.name, name).toBe('head');
      // Slots without a picture in the setup pose, such as the closed eyelids, are allowed here.
      expect(attachmentName === null || data.defaultSkin!.getAttachment(index, attachmentName), name).toBeTruthy();
    }
    // `BIB` and `HAT_SLOT` have no shapes of their own but must still have an attachment.
    for (const name of ['OSNOVA', 'RUKAV_L', 'TRUSI', 'HAND_L', 'HAND2_L', 'RUKAV_L_2', 'BIB', 'HAT_SLOT']) {
      expect(data.defaultSkin!.getAttachment(data.findSlot(name)!.index, name), name).toBeInstanceOf(RegionAttachment);
    }
  }
});

test('the walks at the end of a game start at the offsets that games rely on', () => {
  const x = (animation: string, time: number) => Math.round(cat.pose(animation, time).bone('body').worldX);
  expect([x('PERS_KonecIgri', 0), x('PERS_KonecIgri', 9)]).toEqual([1064, 0]);
  expect([x('PERS_KonecIgri1', 0), x('PERS_KonecIgri1', 9)]).toEqual([-1064, 0]);
});

test('the pupils follow the bone "Look" at any distance without leaving the eyes', () => {
  // The pupils can move by 20, so these distances lie within that reach, just beyond it and far
  // away.
  for (const distance of [3, 30, 3000]) {
    const look = cat.bone('Look');
    look.data.x = distance;
    // The new position takes effect only when the skeleton is posed again.
    cat.pose(undefined, 0);
    for (const side of ['L', 'R']) {
      const [eye, pupil] = [cat.bone(`eye_${side}`), cat.bone(`pupil_${side}`)];
      expect(Math.hypot(pupil.worldX - eye.worldX, pupil.worldY - eye.worldY)).toBeLessThanOrEqual(20.1);
      if (distance > 30) expect(pupil.worldX - eye.worldX).toBeGreaterThan(15);
    }
    look.data.x = 0;
  }
});
