/*
 * Plays the rollercoaster game in an opened page and checks what a child would see and hear. The
 * tests alternate between driving the app, by finger moves and by letting game time run, and
 * taking a snapshot of the scene with `park`. `take` builds on these snapshots to press a
 * passenger, and leaves the finger down so that the test can slide and lift it. Positions in a
 * snapshot are global, so they can be passed straight to the hands.
 */
import type { Container } from 'pixi.js';
import { expect, test } from 'vitest';
import { Happy } from '#components/pers/baseConfig';
import type { Pers } from '#components/pers/pers';
import { line } from '#test/hands';
import { type App, openGame } from '#test/openApp';
import { nextMove } from '#test/robot';
import { winnable } from '#test/winnable';
import { heard, playing } from '#test/witness';
import type { Car } from './car.ts';

winnable('zs3_rollercoaster', {
  moves: [3, 10],
  says: ['ordinal_1', 'ordinal_3'],
  refuses: ['whoosh'],
  sign: { on: 'Number', tells: 'number' },
});

/**
 * The callback runs inside the page, so its helpers are declared within it and it returns plain
 * data instead of scene objects.
 */
const park = ({ page }: App) =>
  page.evaluate(() => {
    const root = window.game.sceneManager.active!.content.get('rollercoasterContainer') as Container;
    // The search goes through all levels, because a passenger moves from the tunnel to the lawn
    // and then into the seat of a car.
    const all = <T>(label: RegExp) => (root.getChildrenByLabel(label, true) as T[]).filter(Boolean);
    // Swaps and seating change the order of the children. Sorting by number makes index 0 belong
    // to number 1, and puts `pers_10` after `pers_9` instead of after `pers_1`.
    const byNumber = (a: Container, b: Container) => a.label.localeCompare(b.label, 'en', { numeric: true });
    const plain = ({ x, y }: { x: number; y: number }) => ({ x, y });
    return {
      perses: all<Pers>(/^pers_\d/)
        .sort(byNumber)
        .map((pers) => ({
          at: plain(pers.toGlobal(pers.getCenter())),
          kind: pers.getType().name,
          acts: pers.getAnimation().getAnimationName(0),
        })),
      cars: all<Car>(/^car_\d/)
        .sort(byNumber)
        .map(({ seat, isOpen }) => ({ at: plain(seat.getGlobalPosition()), isOpen, holds: seat.children.map(({ label }) => label) })),
      photos: all<Container>(/^photo\d$/).map((photo) =>
        (photo.getChildrenByLabel('rider', true) as Pers[]).map((rider) => ({ number: rider.getIndex() + 1, kind: rider.getType().name })),
      ),
      arrows: all(/^arrow$/).length,
    };
  });

/** Waits until a passenger stands still, and puts a finger on it. */
async function take(app: App, number: number) {
  // Takes a new snapshot each time, since passengers hop to other places while the test waits.
  const where = async () => (await park(app)).perses[number - 1]!.at;
  let at = await where();
  // A comparison with NaN is false, so the negated condition lets the loop run at least once.
  // After that, x values of 400 and 460 mean another round, while 460 and 462 end it.
  for (let before = Number.NaN; !(Math.abs(at.x - before) < 5); at = await where()) {
    before = at.x;
    await app.run(200);
  }
  await app.hands.press(at);
  await app.run(120);
  return at;
}

test('a car takes only its own passenger, and only when it is open; the camera follows the ride, and the photos show the passengers', async () => {
  const app = await openGame('zs3_rollercoaster');
  const { hands, run } = app;
  await run(20_000);
  const { cars, perses } = await park(app);
  // Passenger 2 is first brought to car 1, which is open but has another number, and then to car
  // 2, which is its own but still closed.
  for (const car of [0, 1]) {
    await hands.slide(line(await take(app, 2), cars[car]!.at));
    await hands.lift();
    const refused = await park(app);
    expect(refused.cars).toEqual(cars);
    expect(refused.perses.map(({ acts }) => acts)).toEqual(perses.map(() => 'PERS_NEDOVOLEN'));
    await run(600);
  }

  // A car opens only when the one before it has closed, so the passengers have to be seated in the
  // order of their numbers.
  for (const [i, car] of cars.entries()) {
    const from = await take(app, i + 1);
    if (i === 0) {
      await run(3500);
      expect((await park(app)).arrows).toBe(1);
    }
    await hands.slide(line(from, car.at));
    await hands.lift();
    await run(400);
    expect((await park(app)).cars[i]).toMatchObject({ isOpen: false, holds: [`pers_${i + 1}`] });
    // The cheering is checked for the first car only. The remaining passengers are just seated.
    if (i > 0) continue;
    const acts = async () => (await park(app)).perses.map((pers) => pers.acts);
    // Looks again every 50 ms until the number has been said, so a cheer that starts too early is
    // noticed.
    for (; (await playing(app, /^ordinal/)).length; await run(50))
      expect(await acts(), 'nobody cheers while the number is said').not.toContain(Happy);
    await run(50);
    expect(await acts()).toEqual(cars.map(() => Happy));
  }
  // The whole list is compared, so an ordinal said for one of the refused drops would also fail
  // here.
  expect(await heard(app, /^ordinal/)).toEqual(cars.map((_, i) => `ordinal_${i + 1}`));

  for (const { at } of (await park(app)).perses) await hands.tap(at);
  expect(await playing(app, /^pers_name/), 'one voice says the names').toHaveLength(1);

  for (let second = 0; second < 14; second++) {
    await run(1000);
    const { x, y } = (await park(app)).cars[0]!.at;
    // Together the two limits allow x between -40 and 1960 and y between 0 and 1080.
    expect(Math.abs(x - 960), 'the first car stays in sight').toBeLessThan(1000);
    expect(Math.abs(y - 540), 'the first car stays in sight').toBeLessThan(540);
  }
  await run(13_000);
  const { photos } = await park(app);
  for (const { number, kind } of photos.flat()) expect(kind).toBe(perses[number - 1]!.kind);
  // The default sort compares numbers as text, which is enough for 1, 2, 3. The check of the other
  // photo ignores the order.
  const numbers = photos.map((riders) => riders.map(({ number }) => number).sort());
  // With 3 cars this gives 1, with 6 cars 3, and with 10 cars it stops at 5, so passengers 5, 6
  // and 7 are expected.
  const from = Math.min(Math.max(cars.length - 3, 1), 5);
  expect(numbers).toHaveLength(2);
  expect(numbers).toContainEqual([1, 2, 3]);
  expect(numbers).toContainEqual(expect.arrayContaining([from, from + 1, from + 2]));
});

test('a passenger that is seated on its way leaves no gap: the tunnel closes, and the hand helps the others', async () => {
  const app = await openGame('zs3_rollercoaster');
  await app.run(6000);
  const { cars, perses } = await park(app);
  // Presses at once instead of using `take`, which would wait until the passenger stands still.
  await app.hands.press(perses[0]!.at);
  await app.run(120);
  await app.hands.slide(line(perses[0]!.at, cars[0]!.at));
  await app.hands.lift();
  await app.run(400);
  expect((await park(app)).cars[0]!.holds).toEqual(['pers_1']);
  // With passenger 1 seated, the suggested move has to end at the second car, to within half a
  // pixel.
  expect((await nextMove(app)).path.at(-1)!.x).toBeCloseTo(cars[1]!.at.x, 0);
  expect(await heard(app, /^tunnel$/)).toHaveLength(2);
});
