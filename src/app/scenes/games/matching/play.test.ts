/*
 * Plays the game in a browser page and checks which characters are visible after taps, and which
 * sounds and events follow. `look` reads the state directly from the scene. The test finds each
 * character again by its exact position, so the characters must stay in place while it taps.
 */
import { expect, test } from 'vitest';
import { type App, openGame } from '#test/openApp';
import { winnable } from '#test/winnable';
import { heard, published } from '#test/witness';
import type { Hider } from './hider.ts';

winnable('matching', { moves: 4, says: [/^pers_name_/, /^correct_/] });

const look = ({ page }: App) =>
  page.evaluate(() =>
    (window.game.sceneManager.active!.content.get('persesContainer')!.children as Hider[]).map((hider) => {
      const { x, y } = hider.getGlobalPosition();
      // Relies on the order in which `Hider` adds its children.
      const [item, eyes] = hider.children;
      // The position is at the feet, so a tap goes 150 higher, to the middle of the body.
      return {
        x,
        y: y - 150,
        kind: hider.pers.getAnimation().spine.spineData.name!,
        seen: (item!.alpha ? 'all' : '') + (eyes!.alpha ? 'eyes' : ''),
      };
    }),
  );

test('only eyes in the dark react to a tap; two different characters hide again, and a pair is gone for good', async () => {
  const app = await openGame('matching');
  const { hands, run } = app;
  // The shelves are shuffled. Sorting by kind puts the two of a kind next to each other.
  const [a, twin, b, other] = (await look(app)).sort((one, two) => one.kind.localeCompare(two.kind));
  const seen = async () => {
    const now = await look(app);
    return [a, twin, b, other].map((it) => now.find(({ x, y }) => x === it!.x && y === it!.y)!.seen).join();
  };
  await hands.tap(a!);
  await run(2300);
  expect(await seen()).toBe('eyes,eyes,eyes,eyes');
  expect(await published(app, 'moscot.character.event')).toHaveLength(1);

  // Only the first tap on `a` and the tap on `b` may count; the repeated tap and the third
  // character must change nothing.
  for (const it of [a, a, b, twin]) await hands.tap(it!);
  await run(450);
  expect(await seen()).toBe('all,eyes,all,eyes');
  await run(3500);
  expect(await seen()).toBe('eyes,eyes,eyes,eyes');
  expect(await heard(app, /^wrong_/)).toHaveLength(1);

  for (const it of [a, twin]) await hands.tap(it!);
  await run(4500);
  await hands.tap(a!);
  await run(500);
  // An empty entry means that neither the character nor its eyes are visible.
  expect(await seen()).toBe(',,eyes,eyes');

  const middle = async () => (await look(app)).reduce((sum, { x }) => sum + x / 4, 0);
  const before = await middle();
  await app.page.evaluate(() => {
    window.game.sceneManager.active!.root.scale.set(0.8);
    window.game.broadcast.publish('ads.scale');
  });
  expect(await middle(), 'the shelves in a scene made smaller for a banner').toBeCloseTo(before);
});
