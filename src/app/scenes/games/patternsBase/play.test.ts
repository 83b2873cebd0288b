import { expect, test } from 'vitest';
import { type App, openGame, placeOf } from '#test/openApp';
import { nextMove } from '#test/robot';
import { forget, heard } from '#test/witness';
import type { PatternsBase } from './patternsBase.ts';
import type { PatternNodes } from './variant.ts';

/** Returns how many of the four choices are in their original places. */
const atHome = ({ page }: App, homes: string) =>
  page.evaluate((homes) => {
    const { content } = window.game.sceneManager.active!;
    return [0, 1, 2, 3].filter((i) => content.get(homes + i)!.children.some(({ visible }) => visible)).length;
  }, homes);

/** Returns the indices of the places in the vehicle whose cabin is hidden. */
const withoutCabin = ({ page }: App) =>
  page.evaluate(() => {
    const figure = (window.game.sceneManager.active as PatternsBase<PatternNodes>)['vehicle']['figure'];
    return [0, 1, 2, 3, 4, 5].filter((place) => !figure.getSlot(`cabin${place}`).children[0]!.visible);
  });

test.for([
  { id: 'zs2_patterns', homes: 'boxPersContainer', elsewhere: 0 },
  { id: 'tractor', homes: 'craterPersContainer', elsewhere: 1 },
])('$id: the gap accepts only the correct character, and only from nearby', async ({ id, homes, elsewhere }) => {
  const app = await openGame(id);
  const { hands, run } = app;
  const { path } = await nextMove(app);
  const [right, gap] = [path[0]!, path.at(-1)!];
  expect(await withoutCabin(app)).toEqual([1, 4]);
  const places = await Promise.all([0, 1, 2, 3].map((i) => placeOf(app, homes + i)));
  const wrong = places.find(({ x }) => Math.abs(x - right.x) > 1)!;
  expect(await heard(app, /^tractor/)).toEqual(['tractorEnter', 'tractorKick', 'tractorIdleLoop']);

  await hands.drag(wrong, gap);
  await hands.press(right);
  expect(await atHome(app, homes), 'no character can be taken while another one flies back').toBe(3);
  await hands.lift();
  await run(2500);
  expect(await atHome(app, homes)).toBe(4);
  expect(await heard(app, /^(pers_name|wrong|correct)_/)).toEqual([
    expect.stringMatching(/^pers_name/),
    expect.stringMatching(/^wrong_[0-5]$/),
  ]);

  await forget(app);
  await hands.drag(right, { x: gap.x, y: gap.y - 115 });
  await run(2500);
  expect(await atHome(app, homes)).toBe(4);
  expect(await heard(app, /^(wrong|correct)_/)).toHaveLength(elsewhere);

  await forget(app);
  const slots = await Promise.all([0, 3].map((i) => placeOf(app, `persSlot${i}`)));
  await hands.tap(slots.find(({ x }) => Math.abs(x - gap.x) > 50)!);
  const [rider] = await heard(app, /^pers_name_/);
  await run(1500);
  await hands.press(right);
  await hands.move({ x: gap.x, y: gap.y - 85 });
  await run(2000);
  expect(await heard(app, /^(pers_name|wrong|correct)_/)).toEqual([rider, rider, expect.stringMatching(/^correct_/)]);
  expect(await heard(app, /^tractorAction/), 'the vehicle waits while the characters cheer').toEqual([]);
  await run(500);
  expect(await heard(app, /^tractorAction/)).toHaveLength(1);
});
