import { expect, test } from 'vitest';
import { type App, openGame } from '#test/openApp';
import { make } from '#test/robot';
import { winnable } from '#test/winnable';
import { forget, heard, published } from '#test/witness';
import { lookAround } from './play.moves';

winnable('zs3_findAndCount', { moves: [3, 40], says: [/^number_/], refuses: ['exclamation_sign'] });

/** What is in each window. */
const windows = ({ page }: App): Promise<string[]> =>
  page.evaluate(() => {
    const { saucer } = window.game.sceneManager.active as any;
    return saucer.cabin.windows.map(({ children: [it] }: any) => (it ? ('sayName' in it ? 'pers' : 'alarm') : 'empty'));
  });

async function untilFree(app: App) {
  for (;;) {
    const view = await lookAround(app);
    if (view) return view;
    await app.run(300);
  }
}

/** Flies on until a planet in view has a count that fits, and taps it. */
async function visit(app: App, fits: (count: number, wanted: number) => boolean) {
  for (;;) {
    const { planets, wanted, space } = await untilFree(app);
    const planet = planets.find(({ count, isEmpty }) => !isEmpty && fits(count, wanted));
    await forget(app);
    await make(app, planet ? { path: [planet] } : { path: [space], holdMs: 900 });
    if (planet) return { count: planet.count, wanted };
  }
}

test('an emptied planet only speaks; too few leave alarms, too many stay behind, and both go home', async () => {
  const app = await openGame('zs3_findAndCount');
  const first = await visit(app, (count, wanted) => count === wanted);
  const emptied = (await untilFree(app)).planets.find(({ isEmpty }) => isEmpty)!;
  await forget(app);
  await app.hands.tap(emptied);
  await app.run(100);
  expect(await heard(app, /^number_/)).toEqual([`number_${first.count}`]);
  expect(await lookAround(app)).toBeDefined();

  for (const side of [-1, 1]) {
    const { count, wanted } = await visit(app, (count, wanted) => Math.sign(count - wanted) === side);
    while ((await windows(app)).includes('empty')) await app.run(200);
    expect(await windows(app)).toEqual(Array.from({ length: wanted }, (_, i) => (i < count ? 'pers' : 'alarm')));
    await untilFree(app);
    expect(await windows(app)).toEqual(Array(wanted).fill('empty'));
    expect(await heard(app, /^number_|ufo_start/)).toEqual([`number_${count}`]);
  }
});

test('the hand shows how to steer, and after a flight twice a planet', async () => {
  const app = await openGame('zs3_findAndCount');
  const hints = async () => [(await published(app, 'helperHand.drag')).length, (await published(app, 'helperHand.tap')).length];
  const { space } = await untilFree(app);
  await app.run(5500);
  expect(await hints()).toEqual([1, 0]);
  await app.hands.tap(space);
  while ((await hints())[0] === 1) await app.run(2000);
  expect(await hints()).toEqual([2, 2]);
});
