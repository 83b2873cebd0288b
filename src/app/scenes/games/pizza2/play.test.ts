/*
 * Checks that the space pizza game can be won, and then looks at the rewards and at how the
 * cutting line reacts to a finger that makes no progress.
 */
import { expect, test } from 'vitest';
import { type App, openGame } from '#test/openApp';
import { makeMoves, nextMove } from '#test/robot';
import { winnable } from '#test/winnable';
import { published } from '#test/witness';
import type { CutLine } from '../cookingBase/cutLine.ts';

winnable('pizza2', { moves: [7, 24], says: [/^pizza2_one_/] });

/**
 * Expects the line to exist already, so it can be called only once the cutting step has begun.
 */
const lineColor = ({ page }: App) =>
  page.evaluate(() => (window.game.sceneManager.active!.content.get('cuttingLinesContainer')!.children[0] as CutLine).color);

test('rewards are offered before and after a topping, and the line calls back a finger that gets no further', async () => {
  const app = await openGame('pizza2');
  await makeMoves(app, 4);
  await nextMove(app);
  expect(await published(app, 'meta.tryShowRandomReward')).toHaveLength(2);
  await app.hands.press({ x: 300, y: 800 });
  await app.run(2700);
  expect(await lineColor(app)).not.toBe(0x942907);
  await app.hands.lift();
  // Lifting the finger ends the pulse, and the line is back at its resting colour within 300 ms.
  await app.run(300);
  expect(await lineColor(app)).toBe(0x942907);
});
