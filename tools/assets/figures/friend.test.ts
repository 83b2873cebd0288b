/** What the games ask of every animal friend, checked on the finished skeletons. */
import { RegionAttachment } from '@esotericsoftware/spine-core';
import { expect, test } from 'vitest';
import { friends } from '../../../src/app/components/friend/friends.ts';
import { FriendBodySlots, FriendTypes } from '../../../src/app/components/friend/zs2/config.ts';
import { FriendTypes as zs3Types } from '../../../src/app/components/friend/zs3/config.ts';
import { friendRig } from './friend.ts';
import { Figure } from './madeFigure.ts';
import { buildSkeleton } from './rig.ts';

const figures = friends.map((animal) => new Figure(buildSkeleton(animal.name, friendRig(animal, 0.1))));
const [cat] = figures as [Figure];

test('every friend acts as its table says, with a cry where it has one', () => {
  expect(friends.map(({ name }) => `animal_${name}`).sort()).toEqual(
    Object.values(FriendTypes)
      .map(({ name }) => name)
      .sort(),
  );
  for (const { tracks, sounds } of FriendTypes.Cat.animations) {
    cat.events.length = 0;
    for (const track of tracks) cat.pose(track, 0.1);
    expect(cat.events, tracks[0]).toEqual(sounds.length ? ['PlaySound'] : []);
  }
});

test('a friend of the third edition has all that its table names, and sips; none of it is an empty animation', () => {
  const { data } = new Figure(buildSkeleton('cat', friendRig({ ...friends[0]!, isSkilled: true }, 0.1)));
  const names = [...zs3Types.Cat.animations.flatMap(({ tracks }) => tracks), 'HEAD_Sos'];
  expect(names.filter((name) => (data.findAnimation(name)?.timelines.length ?? 0) < 2)).toEqual([]);
});

test('nothing below the head is left when games hide the body; vehicles find the clothes they borrow', () => {
  for (const { data } of figures) {
    const shown = data.slots.filter((slot) => !(FriendBodySlots as readonly string[]).includes(slot.name));
    for (const { index, name, boneData, attachmentName } of shown) {
      if (name === 'BIB') continue;
      let bone = boneData;
      while (bone.parent && bone.name !== 'head') bone = bone.parent;
      expect(bone.name, name).toBe('head');
      expect(attachmentName === null || data.defaultSkin!.getAttachment(index, attachmentName), name).toBeTruthy();
    }
    for (const name of ['OSNOVA', 'RUKAV_L', 'TRUSI', 'HAND_L', 'HAND2_L', 'RUKAV_L_2', 'BIB', 'HAT_SLOT']) {
      expect(data.defaultSkin!.getAttachment(data.findSlot(name)!.index, name), name).toBeInstanceOf(RegionAttachment);
    }
  }
});

test('friends come from the right and start their exit on the left, by what the games count on', () => {
  const x = (animation: string, time: number) => Math.round(cat.pose(animation, time).bone('body').worldX);
  expect([x('PERS_KonecIgri', 0), x('PERS_KonecIgri', 9)]).toEqual([1064, 0]);
  expect([x('PERS_KonecIgri1', 0), x('PERS_KonecIgri1', 9)]).toEqual([-1064, 0]);
});

test('the eyes follow the bone "Look" from any distance without leaving their whites', () => {
  for (const distance of [3, 30, 3000]) {
    const look = cat.bone('Look');
    look.data.x = distance;
    cat.pose(undefined, 0);
    for (const side of ['L', 'R']) {
      const [eye, pupil] = [cat.bone(`eye_${side}`), cat.bone(`pupil_${side}`)];
      expect(Math.hypot(pupil.worldX - eye.worldX, pupil.worldY - eye.worldY)).toBeLessThanOrEqual(20.1);
      if (distance > 30) expect(pupil.worldX - eye.worldX).toBeGreaterThan(15);
    }
    look.data.x = 0;
  }
});
