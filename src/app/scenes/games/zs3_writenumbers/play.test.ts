/*
 * Plays one cake from the first stroke to the candles and checks sounds and scene after each
 * stage. The stages depend on each other: the number must be finished before pieces can be
 * counted, and the boxes come last. `forget` separates the stages, so that each list of sounds
 * holds only what came after it.
 */
import type { Sprite } from 'pixi.js';
import { expect, test } from 'vitest';
import { type App, openGame, placeOf } from '#test/openApp';
import { make, makeMoves, nextMove } from '#test/robot';
import { winnable } from '#test/winnable';
import { forget, heard, published } from '#test/witness';
import type NumberCake from './entry.ts';

winnable('zs3_writenumbers', {
  moves: [3, 12],
  says: ['number_1', /^correct_/],
  unheard: [/^nc_shaking/],
  sign: { on: 'numberHint', tells: 'number', wants: /^box_/ },
});

/** Returns the level, the tube of each blob of cream, and how many pieces are on the plate and how many candles in the boxes and on the cake. */
const look = ({ page }: App) =>
  page.evaluate(() => {
    const scene = window.game.sceneManager.active as NumberCake;
    const level = scene['level'];
    const inside = (name: string) => scene.content.get(name)!.children;
    // Turns each blob's texture into the index of its cream, which is comparable with the index of
    // a tube.
    const creams = level.creams.map((key) => window.game.cache.getTexture(key));
    return {
      ...level,
      blobs: inside('creamesContainer').map((blob) => creams.indexOf((blob as Sprite).texture)),
      onPlate: inside('platePiecesContainer').length,
      inBoxes: inside('boxesContainer').map((box) => box.children[0]?.children.length ?? 0),
      candles: inside('cakeCandleFallersContainer').filter(({ visible }) => visible).length,
    };
  });

test('the number is written in the chosen creams and said, pieces are counted, and only the right box gives candles', async () => {
  const app = await openGame('zs3_writenumbers', { seed: 3 });
  const { hands, run } = app;
  const { number, firstTube, inBoxes } = await look(app);
  const otherTube = (firstTube + 1) % 3;
  const { path } = await nextMove(app);
  // Only the start of the path is traced, so that the cream can be changed in the middle of the
  // number.
  await hands.trace(path.slice(0, 20));
  await hands.tap(path[10]!);
  await hands.tap(await placeOf(app, `tube_${otherTube}`));
  expect(await heard(app, /^number/)).toEqual([]);
  const rest = await nextMove(app);
  // The remaining path must be clearly shorter: neither the tap nor the change of tube may undo
  // what is written.
  expect(rest.path.length).toBeLessThan(path.length - 10);
  await make(app, rest);
  // A `Set` keeps the order of insertion, so this also checks that the first tube's cream was used
  // first.
  expect([...new Set((await look(app)).blobs)]).toEqual([firstTube, otherTube]);

  const [piece] = (await nextMove(app)).path;
  const cake = await placeOf(app, 'cakeContainer');
  for (const _ of [1, 2]) await hands.tap(cake);
  expect(await heard(app, /^number/)).toEqual([`number_${number}`, `number_${number}`]);
  // The piece is dropped away from the cake and must be counted on the plate again after 600 ms.
  await hands.drag(piece!, { x: piece!.x + 200, y: 1060 });
  await run(600);
  expect((await look(app)).onPlate).toBe(number);

  await forget(app);
  await makeMoves(app, number);
  await run(3000);
  expect(await heard(app, /^number/)).toEqual(Array.from({ length: number }, (_, i) => `number_${i + 1}`));

  const right = inBoxes.indexOf(number);
  // All three boxes differ in their number of candles, so exactly one is right and the box after
  // it, wrapping round at the end, is wrong.
  expect(new Set(inBoxes).size).toBe(3);
  await hands.tap(await placeOf(app, `box_${(right + 1) % 3}`));
  await run(2000);
  expect([await heard(app, /^(wrong|correct)/), (await look(app)).candles]).toEqual([[expect.stringMatching(/^wrong/)], 0]);
  await forget(app);
  await run(7500);
  expect(await heard(app, /shaking/)).toHaveLength(0);
  await run(1000);
  expect(await heard(app, /shaking/)).toHaveLength(3);

  await hands.tap(await placeOf(app, `box_${right}`));
  await forget(app);
  await run(6000);
  // Only the chosen box is emptied. `with` returns a copy, so the counts read at the start stay
  // intact.
  expect(await look(app)).toMatchObject({ candles: number, inBoxes: inBoxes.with(right, 0) });
  expect(await published(app, 'helperHand.tap')).toEqual([]);
});
