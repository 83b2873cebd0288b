/*
 * Plays the aquarium in a real page and checks what touches do to it. The look helper reads the
 * running scene inside the browser and brings back plain data, so its result is a snapshot: it has
 * to be called again after each touch.
 */
import { expect, test } from 'vitest';
import type { Pers } from '#components/pers/pers';
import type { Spine } from '#engine/animations/spine';
import { type App, openGame } from '#test/openApp';
import { winnable } from '#test/winnable';
import { heard } from '#test/witness';

winnable('zs2_aquarium', { moves: 15, says: [/^pers_name_/], sign: { on: 'robot_label_pers', tells: 'picture' } });

/** Returns the robot's animation, the characters in the water and in the bag, and the names that are being spoken. */
const look = ({ page }: App) =>
  page.evaluate(() => {
    const { content, cache } = window.game.sceneManager.active!;
    const robot = content.get<Spine>('robot')!;
    // A slot may hold other display objects too, so only children with a getType method count as
    // characters.
    const guests = (slot: string) => robot.getSlot(slot).children.filter((child) => 'getType' in child) as Pers[];
    const wanted = guests('robot_label_pers')[0]!.getType();
    const floating = content.get('persContainer')!.children as Pers[];
    const seen = (pers: Pers) => ({
      x: pers.x,
      y: pers.y,
      word: pers.getType().path.audio.name,
      acts: pers.getAnimation().getAnimationName(0),
    });
    // Words come only from sounds that are playing now. The pattern keeps what follows the prefix,
    // so pers_name_tomato gives tomato, and other keys add nothing.
    return {
      robot: robot.getAnimationName(0),
      wanted: floating.filter((pers) => pers.getType() === wanted).map(seen),
      others: floating.filter((pers) => pers.getType() !== wanted).map(seen),
      inBag: [0, 1, 2, 3, 4].flatMap((i) => guests(`robot_pers_${i}`)).length,
      words: [...cache.sounds].filter(([, sound]) => sound.playing()).flatMap(([key]) => key.match(/(?<=^pers_name_).*/) ?? []),
    };
  });

test('everything responds to a touch, and characters are collected only when the robot is there', async () => {
  const app = await openGame('zs2_aquarium');
  const { hands, run } = app;
  const [first, second] = (await look(app)).wanted;
  await hands.tap(first!);
  // Before the robot has come, a touch makes the character say its name, but all five stay in the
  // water.
  expect(await look(app)).toMatchObject({ words: [first!.word], wanted: { length: 5 }, inBag: 0 });

  await run(3000);
  await hands.tap({ x: 800, y: 70 });
  expect(await look(app)).toMatchObject({ robot: 'robot_action', words: [] });
  await hands.tap({ x: 500, y: 400 });
  expect(await look(app)).toMatchObject({ words: [first!.word] });

  const wrong = (await look(app)).others[0]!;
  await hands.tap(wrong);
  expect((await look(app)).others[0]).toMatchObject({ word: wrong.word, acts: 'PERS_NEDOVOLEN' });
  await run(200);
  expect(await heard(app, /nedovolen/)).toHaveLength(1);

  await hands.tap(second!);
  // The second tap on the same character must not count again: one is in the bag, and 5 - 1 = 4
  // still float.
  await hands.tap(second!);
  await run(700);
  expect(await look(app)).toMatchObject({ robot: 'robot_add_pers', wanted: { length: 4 }, others: { length: 16 }, inBag: 1 });
});
