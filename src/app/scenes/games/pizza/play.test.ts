/*
 * Plays the game in the browser, first through the general `winnable` check and then through one
 * scenario with mistakes. The scenario strays from the cutting line, stops short of its end, and
 * offers a half to the wrong baby before it serves the right one.
 */
import { expect, test } from 'vitest';
import type { Spine } from '#engine/animations/spine';
import { type App, openGame } from '#test/openApp';
import { make, nextMove } from '#test/robot';
import { winnable } from '#test/winnable';
import { forget, heard, published } from '#test/witness';
import type { CutLine } from '../cookingBase/cutLine.ts';

winnable('pizza', { moves: [18, 28], says: [/^correct_/], sign: { on: 'wish', tells: 'picture', wants: /^pizza_piece/ } });

/**
 * Reads the state inside the page. `line` is undefined both when there is no line yet and when it
 * is hidden after the cut, so the test uses it to see the cutting step begin and end.
 */
const look = ({ page }: App) =>
  page.evaluate(() => {
    const { content } = window.game.sceneManager.active!;
    const line = content.get('cuttingLinesContainer')!.children[0] as CutLine | undefined;
    return {
      line: line?.visible ? line.color : undefined,
      babies: (content.get('pizzaGuestContainer')!.children as Spine[]).map((baby) => baby.getAnimationName(0)),
    };
  });

test('the line calls back a finger that strays, and must be cut to its right end; a baby refuses the half of the other', async () => {
  const app = await openGame('pizza');
  const { hands, run } = app;
  let cut = await nextMove(app);
  // The loop stops with the cut in `cut` but not yet made, so the test can make it badly first.
  for (; (await look(app)).line === undefined; cut = await nextMove(app)) await make(app, cut);
  expect(await published(app, 'meta.tryShowRandomReward')).toHaveLength(5);

  await hands.press({ x: 960, y: 200 });
  // The finger rests away from the line. Its colour is still 0 after 1800 ms, and has changed
  // after 2700 ms in total.
  await run(1800);
  expect((await look(app)).line).toBe(0);
  await run(900);
  expect((await look(app)).line).not.toBe(0);
  await hands.lift();
  // Without the last point of the path the line stays visible, and the tap on that point completes
  // the cut.
  await hands.trace(cut.path.slice(0, -1));
  await run(300);
  expect((await look(app)).line).toBe(0);
  await hands.tap(cut.path.at(-1)!);
  expect((await look(app)).line).toBeUndefined();

  const { path } = await nextMove(app);
  const mouth = path.at(-1)!;
  const [right, wrong] = mouth.x < 960 ? [0, 1] : [1, 0];
  expect(await published(app, 'moscot.character.event')).toHaveLength(2);
  await forget(app);
  // The screen is 1920 wide and the babies sit symmetrically, so mirroring the mouth gives the
  // other baby: 600 becomes 1320.
  await hands.drag(path[0]!, { x: 1920 - mouth.x, y: mouth.y });
  expect([(await look(app)).babies[wrong], await heard(app, /correct/)]).toEqual(['BABY_UNHAPPY', []]);
  await run(400);
  await hands.trace(path);
  expect((await look(app)).babies[right]).toBe('BABY_BITE');
});
