/*
 * Plays the game in an open page by taps and drags, and judges it by snapshots of the running
 * scene. `look` gathers who waits and where each one belongs, how many are placed, and which
 * animations and sounds are playing; each test then compares just the fields it cares about.
 * Between actions `run` lets the game go on, so that moves and animations can end before the next
 * snapshot.
 */
import { expect, test } from 'vitest';
import type { Friend } from '#components/friend/friend';
import type { Spine } from '#engine/animations/spine';
import { type App, openGame } from '#test/openApp';
import { winnable } from '#test/winnable';
import type { Passenger } from '../silhouettesBase/passenger.ts';

winnable('zs2_silhouettes', { moves: 9, says: [/size_/, /^pers_name_/], sign: { on: 'silhouettesContainer', tells: 'shadow' } });

/** Returns the characters that wait in the basket, with the position of their silhouettes, and what else can be seen and heard. */
const look = ({ page }: App) =>
  page.evaluate(() => {
    // This function runs inside the page, so it can't use variables of the test file, and it has
    // to return plain values instead of the characters themselves.
    const { content, cache } = window.game.sceneManager.active!;
    const acts = (name: string) => content.get<Spine>(name)!.getAnimationName(0);
    // A character counts as waiting while it is a child of a spawn point, so one that has been
    // placed drops out of this list.
    const waiting = content.get('spawnPoints')!.children.flatMap(({ children }) => children as Passenger[]);
    return {
      waiting: waiting.map((passenger) => {
        const { x, y } = passenger.getGlobalPosition();
        return { x, y, goal: passenger.goal, acts: passenger.getAnimation().getAnimationName(0) };
      }),
      placed: content.get('persContainer')!.children.length,
      shopkeeper: (content.get('friend')!.children.at(-1) as Friend).getAnimation().getAnimationName(0),
      cashbox: acts('cashbox'),
      dance: acts('danceAnimation'),
      sounds: [...cache.sounds].filter(([, sound]) => sound.playing()).map(([key]) => key.replace(/(?<=friend_name).*/, '')),
    };
  });

test('the shopkeeper and the cash box react to a tap', async () => {
  const app = await openGame('zs2_silhouettes');
  await app.hands.tap({ x: 740, y: 300 });
  // The snapshot follows the tap directly, because the shopkeeper looks around first and then goes
  // on to a random pastime.
  expect(await look(app)).toMatchObject({ shopkeeper: 'HEAD_OGLYADIVANIE', sounds: expect.arrayContaining(['friend_name']) });
  await app.hands.tap({ x: 490, y: 450 });
  expect(await look(app)).toMatchObject({ cashbox: 'Kas_Apparat', sounds: expect.arrayContaining(['cashbox']) });
});

test('only its own silhouette takes a character, and the dance waits for the last character', async () => {
  const app = await openGame('zs2_silhouettes');
  const { hands, run } = app;
  await run(3500);
  const [first, second] = (await look(app)).waiting;
  await hands.drag(first!, second!.goal);
  expect(await look(app)).toMatchObject({
    placed: 0,
    waiting: expect.arrayContaining([expect.objectContaining({ acts: 'PERS_NEDOVOLEN' })]),
  });

  // Seven rounds leave two of the nine characters. Index 0 is a different character each time,
  // since the one placed before has left the list.
  for (let placed = 1; placed < 8; placed++) {
    await run(1500);
    const next = (await look(app)).waiting[0]!;
    await hands.drag(next, next.goal);
  }
  await run(1500);
  const [dropped, last] = (await look(app)).waiting;
  // Let go away from its goal, this one still waits when the other becomes the eighth.
  await hands.drag(dropped!, { x: 700, y: 300 });
  await hands.drag(last!, last!.goal);
  await run(3000);
  expect(await look(app)).toMatchObject({ placed: 8, dance: '' });

  const [again] = (await look(app)).waiting;
  await hands.drag(again!, again!.goal);
  await run(2500);
  // With the ninth in place the dance starts and the container is emptied, so the count falls from
  // 8 to 0 instead of rising to 9.
  expect(await look(app)).toMatchObject({ placed: 0, dance: expect.stringMatching(/^dance_/) });
});
