/*
 * Plays the real game through a robot hand and checks what is spoken, shown and moved. Time
 * advances only through `run` and the helpers, and `forget` clears what was heard, so each check
 * covers just the steps after it.
 */
import { expect, test } from 'vitest';
import { openGame, placeOf } from '#test/openApp';
import { make, nextMove } from '#test/robot';
import { winnable } from '#test/winnable';
import { forget, heard, published } from '#test/witness';
import type CountToFive from './entry.ts';

winnable('countToFive', { moves: 3, says: [/^number_/, /^pers_name_/], sign: { on: 'pieceText', tells: 'number' } });

test('the baby longs for every plate and refuses a wrong one; a tap says its number until the last one has eaten', async () => {
  const app = await openGame('countToFive', { width: 1440 });
  const { hands, run } = app;
  const right = await nextMove(app);
  const [asked] = await heard(app, /^number_/);
  // Three events are due before any baby has eaten, because the first call of `guestOf` creates
  // the babies of all rounds.
  expect(await published(app, 'moscot.character.event')).toEqual(
    Array(3).fill([{ source: 'Count5', eventName: 'app_sc_mainCharacterShow' }]),
  );

  const plates = await Promise.all([0, 1, 2].map((i) => placeOf(app, `box${i}Container`)));
  expect(plates[0]!.x).toBe(300);
  await forget(app);
  // Shelves are 290 apart, so a distance above 200 rules out just the right plate.
  await hands.press(plates.find(({ y }) => Math.abs(y - right.path[0]!.y) > 200)!);
  await run(1000);
  expect(await app.page.evaluate(() => (window.game.sceneManager.active as CountToFive)['guest'].getAnimationName(0))).toBe('BABY_LICK');
  await hands.move(right.path.at(-1)!);
  await run(2000);
  expect(await heard(app, /^mascot_/)).toEqual(['mascot_baby_lick', 'mascot_baby_no', 'mascot_baby_no']);
  await hands.lift();
  await run(3000);

  const number = await placeOf(app, 'number');
  await forget(app);
  await hands.tap(number);
  expect(await heard(app, /^number_/)).toEqual([asked]);
  const tapAsTheDoorCloses = async (move: typeof right) => {
    await forget(app);
    await make(app, move);
    // The door closes after `onFed`, so a tap at this sound shows whether the number still reacts.
    while (!(await heard(app, /^door_creak/)).length) await run(100);
    await forget(app);
    await hands.tap(number);
    return heard(app, /^number_/);
  };
  expect(await tapAsTheDoorCloses(right)).toEqual([asked]);
  await make(app, await nextMove(app));
  expect(await tapAsTheDoorCloses(await nextMove(app))).toEqual([]);
});

test('a second touch does not catch what is falling from a plate', async () => {
  const app = await openGame('countToFive');
  const { hands, run } = app;
  await nextMove(app);
  const plate = await placeOf(app, 'box0Container');
  // Inside the touch area, which spans -275 to 275 and -150 to 50 around the plate.
  const edge = { x: plate.x - 200, y: plate.y - 50 };
  await hands.tap(edge);
  // The tap has dropped the food and `isHome` stays false until the plate is back, so this press
  // must take nothing.
  await hands.press(edge);
  await run(2500);
  await hands.move({ x: 700, y: 300 });
  expect(await placeOf(app, 'boxLoad0')).toEqual(plate);
});
