import { expect, test } from 'vitest';
import { type App, leaveGame, openApp, placeOf, untilShown } from '#test/openApp';
import { heard } from '#test/witness';
import allGames from '../../../assets/config/remotes_all_games.json' with { type: 'json' };

/** Opens a map with this number of plates. The first and the last one are games, all others are empty catalogs. */
async function openMap(plates: number, last = 'zs2_colors'): Promise<App> {
  const fillers = Array.from({ length: plates - 2 }, (_, i) => ({ Name: `filler${i}`, Type: 'catalog' }));
  const Units = [{ Name: 'zs2_sizes', Version: 1 }, ...fillers, { Name: last, Version: 1 }];
  const app = await openApp({ width: 1440, remotes: { app_gp_MapConfig: { Units } } });
  await app.page.evaluate(
    (button) => testClock.run(30_000, () => !!window.game.stage.getChildByLabel(button, true)),
    `game${plates - 1}Button`,
  );
  await app.run(2000);
  expectOnlyLabelsMissing(app);
  return app;
}

const expectOnlyLabelsMissing = (app: App) => expect(app.complaints.splice(0).filter((line) => !line.startsWith('no_loc'))).toEqual([]);
const sceneOf = ({ page }: App) => page.evaluate(() => window.game.sceneManager.active!.name);
const arrowsOf = ({ page }: App) =>
  page.evaluate(() => ['backArrow', 'onArrow'].filter((name) => window.game.stage.getChildByLabel(name, true)!.visible));

/** Runs the app for 60 frames, and returns the plates that were hidden although a part of them was on the screen. */
const missingPlates = ({ page }: App) =>
  page.evaluate(async () => {
    const { stage, renderer } = window.game;
    const plates = stage.getChildrenByLabel(/^game\d+Button$/, true);
    const missing = new Set<string>();
    for (let frame = 0; frame < 60; frame++) {
      await testClock.run(1);
      for (const plate of plates.filter(({ visible }) => !visible)) {
        plate.visible = true;
        const { left, right } = plate.getBounds();
        plate.visible = false;
        if (right > 0 && left < renderer.width) missing.add(plate.label);
      }
    }
    return [...missing];
  });

test('a game far beyond the first screen is added to the map, can be reached by scrolling, and is still visible after it was played', async () => {
  const app = await openMap(22);
  const [plate, land] = [await placeOf(app, 'game21Button'), await placeOf(app, 'land')];
  expect(plate.x).toBeGreaterThan(1440);
  expect(await app.page.evaluate(() => window.game.gamesRegistry.isComplete)).toBe(true);
  expect(await arrowsOf(app)).toEqual(['onArrow']);

  for (const x of [900, 100]) {
    await app.hands.drag({ x: 1300, y: 1060 }, { x, y: 1060 });
    expect(await missingPlates(app)).toEqual([]);
  }
  const far = await placeOf(app, 'game21Button');
  expect(land.x - (await placeOf(app, 'land')).x).toBeCloseTo(plate.x - far.x);
  expect(await arrowsOf(app)).toEqual(['backArrow']);
  await app.hands.tap(far);
  await untilShown(app, 'game_zs2_colors');
  await leaveGame(app);
  expect((await placeOf(app, 'game21Button')).x).toBe(far.x);
  expectOnlyLabelsMissing(app);
});

test('plates that are far away are added when the child comes near', async () => {
  const Units = Array.from({ length: 50 }, (_, i) => ({ Name: `filler${i}`, Type: 'catalog' }));
  const app = await openApp({ width: 1440, remotes: { app_gp_MapConfig: { Units } } });
  const countPlates = () => app.page.evaluate(() => window.game.stage.getChildByLabel('gamesContainer', true)!.children.length);
  await app.run(3000);
  expect(await countPlates()).toBeLessThan(30);
  for (let i = 0; i < 6; i++) {
    await app.hands.tap(await placeOf(app, 'onArrow'));
    await app.run(600);
  }
  expect(await countPlates()).toBe(50);
  expectOnlyLabelsMissing(app);
});

test('the music is loaded even while a child scrolls the map again and again', async () => {
  const { hands, page, run, complaints } = await openApp({ remotes: allGames });
  const start = { x: 900, y: 1050 };
  for (let i = 0; i < 12; i++) {
    await hands.press(start);
    await hands.move({ ...start, x: i % 2 ? 700 : 1100 });
    await run(300);
    await hands.lift();
    await run(50);
  }
  expect(await page.evaluate(() => window.game.cache.hasSound('bg_music'))).toBe(true);
  expect(complaints).toEqual([]);
});

test('scrolling never opens a game or makes a click sound', async () => {
  const app = await openMap(22);
  const { hands } = app;
  const gestures: Record<string, (plate: { x: number; y: number }) => Promise<unknown>> = {
    'the plate moves with the finger': (plate) => hands.drag(plate, { ...plate, x: plate.x - 100 }),
    'a second finger comes down before the first one is lifted': async (plate) => {
      await hands.press(plate);
      await hands.move({ ...plate, x: plate.x + 60 });
      await hands.press({ x: 700, y: 150 }, 1);
      await hands.lift();
      await hands.lift(1);
    },
    'a finger stops the gliding map': async () => {
      await hands.tap(await placeOf(app, 'onArrow'));
      await hands.tap(await placeOf(app, 'game0Button'));
    },
  };
  for (const [what, gesture] of Object.entries(gestures)) {
    await gesture(await placeOf(app, 'game0Button'));
    await app.run(2000);
    expect(await sceneOf(app), what).toBe('lobby');
  }
  // The only click sound is that of the arrow button. Touching the plates has made none.
  expect(await heard(app, /click/)).toHaveLength(1);
});

test('an icon that is scrolled into view is replaced by a picture after the finger has been lifted', async () => {
  const app = await openMap(22, 'pizza');
  const { hands } = app;
  const isStill = () => app.page.evaluate(() => !!window.game.stage.getChildByLabel('game21Button', true)!.getChildByLabel('still'));
  await hands.press({ x: 1300, y: 1060 });
  await hands.move({ x: 100, y: 1060 });
  await app.run(300);
  expect((await placeOf(app, 'game21Button')).x).toBeLessThan(1440);
  expect(await isStill()).toBe(false);
  await hands.lift();
  // The icon's animation may still be running. The icon is replaced by a picture when it has ended.
  await expect.poll(() => app.run(500).then(isStill)).toBe(true);
});

test.for([
  { plates: 15, moves: false },
  { plates: 28, moves: true },
])('mouse, wheel and arrow move a map of $plates plates: $moves', async ({ plates, moves }) => {
  const app = await openMap(plates);
  const { mouse } = app.page;
  const ways = [
    async () => {
      await mouse.move(800, 150);
      await mouse.down();
      for (let x = 790; x > 700; x -= 10) await mouse.move(x, 150);
      await mouse.up();
    },
    async () => {
      await Promise.all([app.page.evaluate(() => new Promise((done) => addEventListener('wheel', () => done(0)))), mouse.wheel(0, 100)]);
    },
    () => app.hands.tap({ x: 1335, y: 175 }),
  ];
  for (const way of ways) {
    const before = await placeOf(app, 'game0Button');
    await way();
    await app.run(1000);
    expect((await placeOf(app, 'game0Button')).x < before.x).toBe(moves);
  }
});
