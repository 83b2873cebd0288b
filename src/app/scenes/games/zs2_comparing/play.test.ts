import { expect, test } from 'vitest';
import type { Spine } from '#engine/animations/spine';
import { type App, openGame, placeOf, replayGame } from '#test/openApp';
import { nextMove } from '#test/robot';
import { winnable } from '#test/winnable';
import { heard } from '#test/witness';
import { SHELF_MIDDLE } from '../comparingBase/config.ts';

// `weight_kick_1` may remain unheard, because it needs four or five weights, and not every game has so many.
winnable('zs2_comparing', {
  moves: 3,
  says: [/^number_/],
  unheard: ['weight_kick_1'],
  refuses: ['weight_few', 'weight_too_much'],
  sign: { on: 'weight_position', tells: 'number' },
});

/** The x of a visible and of a hidden shelf. */
const [SHOWN, HIDDEN] = [SHELF_MIDDLE, 500];

/** Returns what can be seen and heard. Lists with a value for each shelf are in order from top to bottom. */
const look = ({ page }: App) =>
  page.evaluate(() => {
    const { root, cache } = window.game.sceneManager.active!;
    const shelves = [0, 1, 2].map((i) => root.getChildByLabel(`shelf_${i}`, true)!);
    const pan = (root.getChildByLabel('libra', true) as Spine).getSlot('weight_position');
    return {
      weights: pan.children.filter((child) => 'play' in child && child.visible).length,
      counts: shelves.map(({ children: [, group] }) => group?.children.length ?? 0),
      sizes: shelves.map(({ children: [, group] }) => group?.scale.x),
      shelves: shelves.map(({ x }) => x),
      words: [...cache.sounds].filter(([, sound]) => sound.playing()).flatMap(([key]) => key.match(/friend_name|number_\d/) ?? []),
    };
  });

/** Restarts the game until its groups and weights fit. Returns them, and the point to which the helper hand carries a group. */
async function begin(app: App, fits: (counts: readonly number[], weights: number) => boolean) {
  const pan = (await nextMove(app)).path.at(-1)!;
  const { weights, counts } = await look(app);
  if (fits(counts, weights)) return { pan, weights, counts };
  await replayGame(app);
  return begin(app, fits);
}

test('a group has to be released near the pan, and a wrong one comes back a little smaller, but does not shrink again', async () => {
  const app = await openGame('zs2_comparing');
  const { hands, run } = app;
  // Three or four characters in a row are wider than the pan.
  const findWide = (counts: readonly number[], weights: number) => counts.findIndex((count) => count !== weights && [3, 4].includes(count));
  const { counts, weights } = await begin(app, (...shown) => findWide(...shown) >= 0);
  const wrong = findWide(counts, weights);
  const shelf = await placeOf(app, `shelf_${wrong}`);
  const group = { x: shelf.x, y: shelf.y - 60 };
  const pan = await placeOf(app, 'pers_position');
  /** Returns the position of the finger when it holds the group `distance` pixels to the right of the pan. */
  const besidePan = (distance: number) => ({ x: pan.x + distance, y: pan.y - 60 });
  const shelvesWith = (x: number) => counts.map((_, i) => (i === wrong ? x : SHOWN));

  await hands.tap(await placeOf(app, 'friendContainer'));
  expect(await look(app)).toMatchObject({ words: ['friend_name'] });
  await run(2000);

  await hands.press(group);
  expect(await look(app)).toMatchObject({ words: [`number_${counts[wrong]}`] });
  await hands.move({ x: group.x - 140, y: group.y });
  await run(600);
  expect(await look(app)).toMatchObject({ shelves: shelvesWith(SHOWN) });
  await hands.move(besidePan(201));
  await run(600);
  expect(await look(app)).toMatchObject({ shelves: shelvesWith(HIDDEN) });
  await hands.lift();
  await run(700);
  expect(await look(app)).toMatchObject({ counts, sizes: [1, 1, 1], shelves: shelvesWith(SHOWN) });

  for (const _again of [1, 2]) {
    await hands.drag(group, besidePan(199));
    await run(600);
    expect((await look(app)).counts[wrong]).toBe(0);
    await run(4000);
    expect(await look(app)).toMatchObject({ counts, sizes: counts.map((_, i) => (i === wrong ? 0.9 : 1)), shelves: shelvesWith(SHOWN) });
  }
});

test('groups that are too small or too large are thrown off', async () => {
  const app = await openGame('zs2_comparing');
  const hasBoth = (counts: readonly number[], weights: number) => Math.min(...counts) < weights && Math.max(...counts) > weights;
  const { pan, weights, counts } = await begin(app, hasBoth);
  for (const sign of [-1, 1]) {
    const shelf = await placeOf(app, `shelf_${counts.findIndex((count) => Math.sign(count! - weights) === sign)}`);
    await app.hands.drag({ x: shelf.x, y: shelf.y - 60 }, pan);
    await app.run(4600);
  }
  expect(await heard(app, /^weight_(equals|few|too_much)/)).toEqual(['weight_too_much', 'weight_few']);
  expect(await look(app)).toMatchObject({ counts });
});
