import { expect, test } from 'vitest';
import { type App, openGame } from '#test/openApp';
import { make, makeMoves } from '#test/robot';
import { winnable } from '#test/winnable';
import { forget, heard, published } from '#test/witness';
import type FindAndCount from './entry.ts';

winnable('zs3_findAndCount', {
  // One tap in each of the three turns. In the second and third turn, the child may first have to fly to a planet with the correct number.
  moves: [3, 15],
  says: [/^number_/],
  refuses: ['exclamation_sign'],
  sign: { on: /^Pers_/, tells: 'places' },
});

/** Waits until the child can steer. Returns the wanted number, the saucer's position, and the planets, starting with those in view. */
const lookAround = ({ page }: App) =>
  page.evaluate(async () => {
    const game = window.game.sceneManager.active as FindAndCount;
    const planets = game['planets'];
    const saucer = game['saucer'];
    await testClock.run(30_000, () => saucer.steering.enabled && !saucer.steering.state);
    // After a flight, the world moves on by itself until the saucer hides no planet. This gives it time to do so.
    await testClock.run(2000);
    const all = planets.active.map((planet) => {
      const { x, y, count, isEmpty } = planet;
      return { x, y, count, isEmpty, isInView: planets.isInView(planet) };
    });
    return {
      wanted: saucer.cabin.windows.length,
      saucer: { x: saucer.home.x, y: saucer.home.y },
      planets: all.sort((a, b) => Number(b.isInView) - Number(a.isInView)),
    };
  });

/** Flies on until there is a planet in view whose number of characters fits, and taps this planet. */
async function visit(app: App, fits: (count: number, wanted: number) => boolean) {
  for (;;) {
    const { planets, wanted, saucer } = await lookAround(app);
    const planet = planets.find(({ count, isEmpty, isInView }) => isInView && !isEmpty && fits(count, wanted));
    await forget(app);
    await make(app, planet ? { path: [planet] } : { path: [saucer, { x: saucer.x + 400, y: saucer.y }], holdMs: 900 });
    if (planet) return { count: planet.count, wanted };
  }
}

/** Returns for each window whether it shows a character ("pers"), an alarm, or nothing ("empty"). */
const windows = ({ page }: App): Promise<string[]> =>
  page.evaluate(() => {
    const game = window.game.sceneManager.active as FindAndCount;
    return game['saucer'].cabin.windows.map(({ children: [it] }) => (it ? ('sayName' in it ? 'pers' : 'alarm') : 'empty'));
  });

test('an emptied planet only says its number; too small a group causes alarms, some of too large a group stay behind, and both go home', async () => {
  const app = await openGame('zs3_findAndCount');
  const first = await visit(app, (count, wanted) => count === wanted);
  await lookAround(app);
  const emptied = await app.page.evaluate(() => {
    const game = window.game.sceneManager.active as FindAndCount;
    const planet = game['planets'].active.find(({ isEmpty }) => isEmpty)!;
    const { x, y } = game['saucer'].home;
    // Moves the world until the planet is next to the saucer.
    game['planets'].move({ x: planet.x - x - 600, y: planet.y - y });
    return { x: planet.x, y: planet.y };
  });
  await app.run(50);
  await forget(app);
  await app.hands.tap(emptied);
  await app.run(100);
  expect(await heard(app, /^number_/)).toEqual([`number_${first.count}`]);

  for (const side of [-1, 1]) {
    const { count, wanted } = await visit(app, (count, wanted) => Math.sign(count - wanted) === side);
    while ((await windows(app)).includes('empty')) await app.run(200);
    expect(await windows(app)).toEqual(Array.from({ length: wanted }, (_, i) => (i < count ? 'pers' : 'alarm')));
    await lookAround(app);
    expect(await windows(app)).toEqual(Array(wanted).fill('empty'));
    expect(await heard(app, /^number_|ufo_start/)).toEqual([`number_${count}`]);
  }
});

test('the hint taps a matching planet, or pulls the saucer to the nearest one, or to the right until one comes', async () => {
  const app = await openGame('zs3_findAndCount');
  const { wanted, planets, saucer } = await lookAround(app);
  const said = [`number_${wanted}`];
  expect(await heard(app, /^number_/)).toEqual(said);

  await forget(app);
  await app.run(4000);
  expect(await heard(app, /^number_/)).toEqual(said);
  const right = planets.filter(({ count }) => count === wanted);
  const [tapped] = (await published(app, 'helperHand.tap'))[0]!;
  expect(right.some(({ x, y, isInView }) => isInView && Math.hypot(tapped.x - x, tapped.y - y) < 150)).toBe(true);

  await app.page.evaluate(() => {
    const planets = (window.game.sceneManager.active as FindAndCount)['planets'];
    for (const planet of planets.active) planet.isEmpty ||= planets.isInView(planet);
  });
  await forget(app);
  await app.run(7000);
  expect(await heard(app, /^number_/)).toEqual(said);
  const [, to] = (await published(app, 'helperHand.steer'))[0]!;
  const far = ({ x, y }: typeof saucer) => Math.hypot(x - saucer.x, y - saucer.y);
  const nearest = right.filter(({ isInView }) => !isInView).sort((a, b) => far(a) - far(b))[0]!;
  const course = (to: typeof saucer) => Math.atan2(to.y - saucer.y, to.x - saucer.x);
  expect(course(to)).toBeCloseTo(course(nearest));

  await app.page.evaluate(() => {
    const planets = (window.game.sceneManager.active as FindAndCount)['planets'];
    for (const planet of [...planets.active, ...planets['pool']]) planet.isEmpty = true;
  });
  while (!(await lookAround(app)).planets.some(({ isEmpty, isInView }) => isInView && !isEmpty)) await makeMoves(app);
  await forget(app);
  await makeMoves(app);
  expect(await heard(app, /^number_/)).toContain(`number_${wanted}`);
});
