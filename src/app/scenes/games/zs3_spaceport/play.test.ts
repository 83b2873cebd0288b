/*
 * Plays the game in a page and reads its state straight from the active scene. The general check
 * of winning comes first, then a test that drops crowds of the wrong size on the vehicle's windows
 * and compares the scene before, during and after the mistake. The steps share one app, so each
 * depends on the state that the previous one left behind.
 */
import { expect, test } from 'vitest';
import { type App, openGame, placeOf, replayGame } from '#test/openApp';
import { makeMoves, nextMove } from '#test/robot';
import { winnable } from '#test/winnable';
import { forget, heard } from '#test/witness';
import type Spaceport from './entry.ts';

winnable('zs3_spaceport', { moves: 3, says: [/^number_/], sign: { on: /^Pers_/, tells: 'places' } });

const port = ({ page }: App) =>
  page.evaluate(() => {
    const game = window.game.sceneManager.active as Spaceport;
    const { freeWindows } = game['vehicle'];
    const { dragContainer, floor_0, floor_1, floor_2, camera } = game.content;
    // Characters are told from other children by their sayName member, so alarm signs and lights
    // do not count as seated.
    const isPers = (thing: object) => 'sayName' in thing;
    const inside = freeWindows.flatMap(({ children }) => children);
    return {
      free: freeWindows.length,
      seated: inside.filter(isPers).length,
      alarms: inside.filter(({ label }) => label === 'alarm').length,
      onGround: dragContainer.children.filter(isPers).length,
      crowds: [floor_0, floor_1, floor_2].map((floor) => floor.getChildByLabel(/^crowd_of/)?.children.filter(isPers).length ?? 0),
      camera: [camera.x, camera.y],
    };
  });

test('too small a crowd causes alarms, some of too large a crowd stay on the ground, and both go back; after a flight the view returns', async () => {
  const app = await openGame('zs3_spaceport');
  const offersBothMistakes = async () => {
    await app.run(4500);
    const { free, crowds } = await port(app);
    return Math.min(...crowds) < free && free < Math.max(...crowds);
  };
  // Replays until one crowd is smaller and another larger than the number of free windows, for
  // example crowds of 2 and 5 with 3 free windows.
  while (!(await offersBothMistakes())) await replayGame(app);
  const windows = (await nextMove(app)).path.at(-1)!;
  const { free, crowds } = await port(app);

  for (const count of crowds.slice(1)) {
    const { x, y } = await placeOf(app, `crowd_of_${count}`);
    await forget(app);
    await app.hands.drag({ x, y: y - 40 }, windows);
    // The wait grows with the crowd: a crowd of 4 gets 2400 ms. With 3 free windows, a crowd of 5
    // must then give 3 seated, no alarms and 2 on the ground, and a crowd of 2 gives 2 seated and
    // 1 alarm.
    await app.run(500 * count + 400);
    expect(await port(app)).toMatchObject({
      seated: Math.min(count, free),
      alarms: Math.max(0, free - count),
      onGround: Math.max(0, count - free),
    });
    await app.run(2500);
    // All crowds must be whole again, because the next round drags from the same starting state.
    expect(await port(app)).toMatchObject({ seated: 0, alarms: 0, onGround: 0, crowds });
    // The pattern also catches sounds with "_start" in their names, so the exact list proves that
    // none of these was heard.
    expect(await heard(app, /^number_|_start/)).toEqual([`number_${count}`]);
  }

  await makeMoves(app);
  await app.run(7000);
  expect((await port(app)).camera).not.toEqual([0, 0]);
  await nextMove(app);
  expect((await port(app)).camera).toEqual([0, 0]);
});
