import { expect, test } from 'vitest';
import { type App, openGame } from '#test/openApp';
import { make } from '#test/robot';
import { winnable } from '#test/winnable';
import { forget, heard, published } from '#test/witness';
import { lookAround, nearest, towards } from './play.moves';

winnable('zs3_lifeguards', { moves: [3, 20], says: [/^number_/, /^correct_/] });

async function untilFree(app: App) {
  for (;;) {
    const view = await lookAround(app);
    if (view) return view;
    await app.run(300);
  }
}

test('the plate says its number, the hand finds a right group in view, and a wrong group is counted, refused and left', async () => {
  const app = await openGame('zs3_lifeguards');
  const { at, wanted } = await untilFree(app);
  await app.hands.tap({ x: at.x + 36, y: at.y + 55 });
  expect(await heard(app, /^number_/)).toEqual([`number_${wanted}`]);

  const approach = async (fits: (count: number) => boolean) => {
    for (;;) {
      const view = await untilFree(app);
      const group = nearest(view, fits);
      const move = towards(view, group);
      if (!move.holdMs) return group;
      await make(app, move);
    }
  };
  await approach((count) => count === wanted);
  await forget(app);
  await app.run(5500);
  expect(await published(app, 'helperHand.tap')).toHaveLength(1);

  const wrong = await approach((count) => count !== wanted);
  await forget(app);
  await app.hands.tap(wrong);
  expect((await untilFree(app)).groups).toHaveLength(19);
  expect(await heard(app, /^(number|wrong|correct)_/)).toEqual([`number_${wrong.count}`, expect.stringMatching(/^wrong_/)]);
});

test('the ladder reaches each of the nineteen groups with both in view, and the controls come back', async () => {
  const app = await openGame('zs3_lifeguards', { width: 1440 });
  await untilFree(app);
  for (let i = 0; i < 19; i++) {
    const { rope, helicopter, group } = await app.page.evaluate(async (i) => {
      const scene = window.game.sceneManager.active as any;
      const { figure, steering } = scene.helicopter;
      const group = scene.castaways.groups[i];
      // No group is right, and each is brought above or below the helicopter, as steering would.
      scene.persCount = 0;
      for (let dx: number; Math.abs((dx = group.getGlobalPosition().x - figure.x)) > 600; scene.world.update(0))
        scene.world.move({ x: Math.sign(dx) * 200, y: 0 });
      scene.castaways.emit('chosen', group);
      await testClock.run(100);
      await testClock.run(9000, () => !steering.state);
      await testClock.run(1100);
      const [rope, helicopter, feet] = [figure.getSlot('Pers'), figure, group].map((it) => it.getGlobalPosition());
      return { rope: Math.abs(rope.y - feet.y) + Math.abs(rope.x - feet.x - 370), helicopter: helicopter.y, group: feet.y };
    }, i);
    expect.soft([rope < 200, helicopter > 150, group < 1075], `group ${i}: ${rope} ${helicopter} ${group}`).toEqual([true, true, true]);
    await untilFree(app);
  }
});
