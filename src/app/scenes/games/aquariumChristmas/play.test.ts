import { expect, test } from 'vitest';
import type { Pers } from '#components/pers/pers';
import type { Spine } from '#engine/animations/spine';
import { type App, openGame } from '#test/openApp';
import { makeMoves } from '#test/robot';
import { winnable } from '#test/winnable';
import { forget, heard, published } from '#test/witness';
import { BAUBLE } from './baubleSize.ts';

winnable('aquariumChristmas', { moves: 15, says: [/^pers_name_/], sign: { on: 'robot_label_pers', tells: 'picture' } });

const look = ({ page }: App) =>
  page.evaluate(() => {
    const { content } = window.game.sceneManager.active!;
    const [robot, sleigh, snowman] = ['robot', 'wheelbarrow', 'snowman'].map((name) => content.get<Spine>(name)!);
    const wanted = (robot!.getSlot('robot_label_pers').children.find((child) => 'getType' in child) as Pers | undefined)?.getType();
    const baubles = content.get('persContainer')!.children.map(({ x, y, scale, children }) => {
      const pers = children[1] as Pers;
      return { x, y, scale: scale.x.toFixed(3), isWanted: pers.getType() === wanted, acts: pers.getAnimation().getAnimationName(0) };
    });
    return {
      others: baubles.filter(({ isWanted }) => !isWanted),
      places: baubles.map(({ x, y, scale }) => `${x} ${y} ${scale}`).sort(),
      robot: robot!.getAnimationName(1),
      sleigh: { x: sleigh!.x, lights: sleigh!.getAnimationName(0), acts: sleigh!.getAnimationName(1) },
      snowman: snowman!.getAnimationName(0),
      flakes: content.get('snowfallContainer')!.children[0]!.children.length,
    };
  });

test('wrong characters complain until the last one is found; the sleigh comes from the right, and new baubles fill the places', async () => {
  const app = await openGame('aquariumChristmas');
  const { hands, run } = app;
  await run(2500);
  const { others, places, snowman, flakes } = await look(app);
  expect([snowman, flakes > 10]).toEqual(['snowman_1', true]);
  await hands.tap(others[0]!);
  expect((await look(app)).others[0]!.acts).toBe('PERS_NEDOVOLEN');

  await makeMoves(app, 5);
  await forget(app);
  await hands.tap(others[1]!);
  expect(await heard(app, /^pers_name_/)).toHaveLength(1);
  expect((await look(app)).others[1]!.acts).not.toBe('PERS_NEDOVOLEN');

  await run(1000);
  expect((await look(app)).sleigh).toEqual({
    x: expect.toSatisfy((x) => x > 1400),
    lights: 'wheelbarrow_lighting',
    acts: 'wheelbarrow_idle',
  });
  // The animation of the sleigh's lights completes a loop while the sleigh is stopping. The reindeer must not take this for the end of the stop.
  await run(1100);
  expect(await look(app)).toMatchObject({ robot: 'robot_add_pers', sleigh: { x: 1920 / 2, acts: 'wheelbarrow_stop' }, places });
  await run(4500);
  expect((await look(app)).sleigh).toMatchObject({ x: expect.toSatisfy((x) => x < 0), acts: 'wheelbarrow_out' });
  await run(1500);
  expect((await look(app)).sleigh).toMatchObject({ x: 1920 + 850, lights: '' });
  expect(await published(app, 'meta.tryShowRandomReward')).toHaveLength(1);
});

test.each([1440, 2160])('at a width of %i, every bauble is fully visible and touches no other', async (width) => {
  const { page } = await openGame('aquariumChristmas', { width });
  const balls = await page.evaluate(() =>
    window.game.sceneManager.active!.content.get('persContainer')!.children.map(({ x, y, scale }) => ({ x, y, scale: scale.x })),
  );
  expect(balls).toHaveLength(20);
  for (const [i, { x, y, scale }] of balls.entries()) {
    expect(Math.min(x, width - x, 1080 - y)).toBeGreaterThan(scale * BAUBLE.radius);
    for (const other of balls.slice(0, i))
      expect(Math.hypot(x - other.x, y - other.y)).toBeGreaterThan((scale + other.scale) * BAUBLE.radius);
  }
});
