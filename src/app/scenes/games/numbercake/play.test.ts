import { expect, test } from 'vitest';
import { openGame, placeOf } from '#test/openApp';
import { make, makeMoves, nextMove } from '#test/robot';
import { winnable } from '#test/winnable';
import { heard, published } from '#test/witness';
import type NumberCake from './entry.ts';

winnable('numbercake', {
  moves: [3, 12],
  says: ['number_1', /^correct_/],
  unheard: [/^nc_shaking/],
  sign: { on: 'numberHint', tells: 'number', wants: /^box_/ },
});

test('the number is said only once when the finger rests on it after writing', async () => {
  const app = await openGame('numbercake');
  await make(app, { ...(await nextMove(app)), holdMs: 700 });
  expect(await heard(app, /^number/)).toHaveLength(1);
});

test('a reward is offered when the number is written, and the boxes take no taps until they stand still', async () => {
  const app = await openGame('numbercake');
  const number = await app.page.evaluate(() => (window.game.sceneManager.active as NumberCake)['level'].number);
  await makeMoves(app);
  expect(await published(app, 'meta.tryShowRandomReward')).toMatchObject([[{}, { direction: 0, rewardY: 0.9 }]]);

  await makeMoves(app, number);
  await app.run(2150);
  const onItsWay = await placeOf(app, 'box_1');
  await app.hands.tap({ x: onItsWay.x + 60, y: onItsWay.y });
  expect(await heard(app, /^(wrong|correct)/)).toEqual([]);
  await app.run(500);
  await app.hands.tap(await placeOf(app, 'box_1'));
  expect(await heard(app, /^(wrong|correct)/)).toHaveLength(1);
});
