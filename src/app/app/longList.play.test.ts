import { expect, test } from 'vitest';
import { leaveGame, openApp, placeOf, untilShown } from '#test/openApp';

test('a game far beyond the first screen joins the map, is reached by pushing it, and is still in sight afterwards', async () => {
  const fillers = Array.from({ length: 20 }, (_, i) => ({ Name: `filler${i}`, Type: 'catalog' }));
  const Units = [{ Name: 'zs2_sizes', Version: 1 }, ...fillers, { Name: 'threeBalloons', Version: 1 }];
  const app = await openApp({ width: 1440, remotes: { app_gp_MapConfig: { Units } } });
  await app.page.evaluate(() => testClock.run(30_000, () => !!window.game.stage.getChildByLabel('game21Button', true)));
  await app.run(2000);
  expect((await placeOf(app, 'game21Button')).x).toBeGreaterThan(1440);

  // The plate goes along under the finger, and is not opened by that.
  const plate = await placeOf(app, 'game0Button');
  await app.hands.drag(plate, { ...plate, x: plate.x - 100 });
  await app.run(2000);
  expect(await app.page.evaluate(() => window.game.sceneManager.active!.name)).toBe('lobby');

  await app.hands.drag({ x: 1300, y: 150 }, { x: 100, y: 150 });
  await app.run(1000);
  const far = await placeOf(app, 'game21Button');
  await app.hands.tap(far);
  await untilShown(app, 'game_threeBalloons');
  await leaveGame(app);
  expect((await placeOf(app, 'game21Button')).x).toBe(far.x);
  expect(app.complaints.splice(0).filter((line) => !line.startsWith('no_loc'))).toEqual([]);
});
