/*
 * Plays the game with simulated hands and checks the silhouettes, the boxes and the start of the
 * dance. Each test takes a snapshot of the scene, acts on the positions in it, lets the game run
 * for a while and takes another. The running times are chosen to outlast the movements set in the
 * config.
 */
import type { Sprite } from 'pixi.js';
import { expect, test } from 'vitest';
import type { Spine } from '#engine/animations/spine';
import { type App, openGame } from '#test/openApp';
import { winnable } from '#test/winnable';
import { forget, heard } from '#test/witness';
import { shadowColors } from './config.ts';
import type { Ornament } from './ornament.ts';

// Nine moves are three boxes with three sizes each.
winnable('christmas', { moves: 9, says: [/size_/, /^pers_name_/], sign: { on: /^pers\d$/, tells: 'shadow' } });

/**
 * The callback runs inside the page, where the variables of this module do not exist, so the
 * colour is passed as an argument. The result has to be plain data for the way back.
 */
const look = ({ page }: App) =>
  page.evaluate((lit) => {
    const { content } = window.game.sceneManager.active!;
    const tree = content.get<Spine>('christmasTree')!;
    const boxes = [1, 2, 3].map((i) => content.get<Spine>(`box${i}`)!);
    // A slot holds a bauble and a silhouette, and also the character once it hangs there.
    const onTree = [1, 2, 3, 4, 5, 6, 7, 8, 9].flatMap((i) => tree.getSlot(`pers${i}`).children);
    // The class is imported as a type only and cannot be used for a check in the page, so its
    // `goal` getter identifies it.
    const isOrnament = (child: object): child is Ornament => 'goal' in child;
    // Characters are gripped 40 pixels above their feet. The silhouettes of hung characters are
    // invisible and do not count as lit.
    return {
      boxes: boxes.map(({ children }) =>
        children.filter(isOrnament).map((it) => ({ x: it.getGlobalPosition().x, y: it.getGlobalPosition().y - 40, goal: it.goal })),
      ),
      closing: boxes.map((box) => box.getAnimationName(0).endsWith('close')),
      lit: (onTree as Sprite[]).filter(({ visible, tint }) => visible && tint === lit).length,
      dancing: onTree.filter(isOrnament).map((it) => it.getAnimation().getAnimationName(1)),
      tree: tree.getAnimationName(0),
    };
  }, shadowColors.lit);

test('a silhouette says the name of its character, lights up when the child carries it, and accepts no other', async () => {
  const app = await openGame('christmas');
  const { hands, run } = app;
  const all = (await look(app)).boxes.flat();
  // One character belongs at the top of the tree, the other in the lowest row. The first can be dragged to the wrong place without passing its own.
  const [top, low] = [0, 8].map((i) => all.toSorted((a, b) => a.goal.y - b.goal.y)[i]!);
  // Drops what was heard before, so that exactly one size can be expected after the tap.
  await forget(app);
  await hands.tap({ x: low!.goal.x, y: low!.goal.y - 40 });
  expect(await heard(app, /size_/)).toHaveLength(1);

  await hands.press(top!);
  await run(200);
  expect((await look(app)).lit).toBe(1);
  await hands.lift();
  // Longer than the 500 ms of the way home, during which the character cannot be dragged.
  await run(600);
  await hands.drag(top!, low!.goal);
  await run(600);
  const after = await look(app);
  expect(after).toMatchObject({ lit: 0, dancing: [] });
  // Position and goal are unchanged, so the character is back in its box.
  expect(after.boxes.flat()).toContainEqual(top);
});

test('a box closes when its third character is on the tree, and the dance waits for the last character', async () => {
  const app = await openGame('christmas');
  const { hands, run } = app;
  const all = (await look(app)).boxes.flat();
  for (const [i, next] of all.slice(0, 8).entries()) {
    await hands.drag(next, next.goal);
    // Outlasts the 300 ms slide onto the tree, after which the box may close.
    await run(350);
    // The list goes box by box, so the first three moves empty box 1, and only the third closes
    // it.
    if (i < 3) expect((await look(app)).closing).toEqual([i === 2, false, false]);
  }
  await hands.press(all[8]!);
  // With eight characters hung and the ninth held, the tree must stay dark. The wait is longer
  // than the fade of 1000 ms that precedes the lights.
  await run(2000);
  expect((await look(app)).tree).not.toMatch(/dance/);
  await hands.lift();
  await run(600);
  await hands.drag(all[8]!, all[8]!.goal);
  // Covers the slide of 300 ms and the fade of 1000 ms, and ends while the first step is still
  // playing. All three dances begin with the same step, so nine equal names are expected.
  await run(1500);
  expect(await look(app)).toMatchObject({ tree: 'christmas_tree_dance_vfx', dancing: Array(9).fill('PERS_SUPERradost') });
});
