/*
 * Plays the dev pages from outside, as a child would: each test opens a page, lets time pass,
 * touches the screen at fixed coordinates and then reads the result from `window.game`, the sounds
 * or the log. The coordinates depend on the layout of the scenes, so moving a button there means
 * changing a number here.
 */
import type { Container, Text } from 'pixi.js';
import { expect, test } from 'vitest';
import { openApp, untilShown } from '#test/openApp';
import { heard } from '#test/witness';

test('the demo has animations, sounds, rain and touch input', async () => {
  const { page, hands, run } = await openApp({ path: 'dev.html', prefs: { lang: 'de' } });
  // The inner function runs in the browser. It can't use variables of the test, and it returns
  // plain values because nodes can't be passed out.
  const look = () =>
    page.evaluate(() => {
      const { hero, hello, drops } = window.game.sceneManager.active!.content as unknown as Record<string, Container>;
      return {
        hero: { x: hero!.x, y: hero!.y },
        greeting: (hello as Text).text,
        sounds: window.game.count().sounds,
        caught: drops!.children.filter(({ y }) => y > 300 && y < 900).length,
      };
    });

  // Ten seconds at one drop per 350 ms make about 28 drops, still below the limit of 40. More than
  // 5 of them must be at the height of the planks.
  await run(10_000);
  const start = await look();
  expect(start.greeting).toBe('Guten Morgen!');
  expect(start.caught).toBeGreaterThan(5);

  // The hero's origin is at its lower end, so the finger goes 200 higher to hit the body.
  const grip = { x: start.hero.x, y: start.hero.y - 200 };
  await hands.tap(grip);
  expect((await look()).sounds).toBe(1);

  // A second finger must not take over the strawberry.
  await hands.press(grip, 0);
  await hands.press({ x: grip.x + 80, y: grip.y }, 1);
  await hands.move({ x: grip.x + 300, y: grip.y - 50 }, 0);
  await hands.move({ x: grip.x + 20, y: grip.y + 90 }, 1);
  await hands.lift(0);
  await hands.move({ x: grip.x - 100, y: grip.y }, 1);
  await hands.lift(1);
  const { x, y } = (await look()).hero;
  // Finger 0 moved by (300, -50) and was lifted. Finger 1 went elsewhere before and after that,
  // and none of its moves may show in the result. A precision of 0 allows a difference of less
  // than 0.5.
  expect([x - start.hero.x, y - start.hero.y]).toEqual([expect.closeTo(300, 0), expect.closeTo(-50, 0)]);

  // The language button is at half the width and y = 960. One tap leads from German to the next
  // language, Hindi.
  await hands.tap({ x: 960, y: 960 });
  await run(200);
  expect((await look()).greeting).toBe('सुप्रभात!');
});

test('the mascot shoots, and its bullets burst when touched', async () => {
  const app = await openApp({ path: 'dev.html?characters' });
  const press = async (x: number) => {
    await app.hands.tap({ x, y: 50 });
    await untilShown(app, 'lobby');
  };
  await press(1550);
  await press(842);
  await app.run(900);
  const flying = await app.page.evaluate(() => {
    // The bullet is found by its place, second from the end of the root's children. Another node
    // added on top would shift it.
    const { x, y } = window.game.sceneManager.active!.root.children.at(-2)!;
    return { x, y };
  });
  expect(flying.x).toBeGreaterThan(900);
  await app.hands.tap(flying);
  await app.run(1000);
  expect(await heard(app, /^fanfares_/)).toHaveLength(1);
});

test('a single game opens without the map, and again after it was left', async () => {
  const app = await openApp({ path: 'dev.html?game=zs2_sizes' });
  // The log is kept over both rounds, so the number of starts grows from 1 to 2. The tap at the
  // end of a round leaves the game, which makes the scene open it again.
  for (const starts of [1, 2]) {
    await untilShown(app, 'game_zs2_sizes');
    expect(app.log.filter((line) => line.startsWith('app_gp_miniGameStart'))).toHaveLength(starts);
    await app.hands.tap({ x: 95, y: 35 });
    await app.run(1000);
  }
});
