/*
 * Drives the pairs games with simulated fingers and checks what comes out of them: the state of
 * the covers, the sounds heard and the messages published. Positions to tap come from a snapshot
 * of the running scene, so a test first lets the opening finish and then taps.
 */
import { expect, test } from 'vitest';
import type { Spine } from '#engine/animations/spine';
import { type App, openGame, replayGame } from '#test/openApp';
import { nextMove, play } from '#test/robot';
import { forget, heard, published } from '#test/witness';
import type { Couples } from './couplesBase.ts';

const coversOf = ({ page }: App) =>
  page.evaluate(() => {
    const game = window.game.sceneManager.active as Couples;
    // Returns plain values, since the callback runs in the page. They are a snapshot, so a later
    // state needs a new call.
    return game['covers'].map(({ type, state, takesTaps, target }) => ({ kind: type.name, state, takesTaps, target }));
  });

test('two different covers close again, the hand shows the partner of an open cover, and a closed cover does not tell who is inside', async () => {
  const app = await openGame('zs2_couplesBoxes');
  const { hands, run } = app;
  // A cover waits up to 3000 ms before it closes, which leaves 1000 ms for the closing itself.
  await run(4000);
  const [first, ...others] = await coversOf(app);
  const partner = others.find(({ kind }) => kind === first!.kind)!;
  const [stranger, third] = others.filter(({ kind }) => kind !== first!.kind);

  await hands.tap(first!.target);
  // Asked three times, because a random choice among the seven closed covers would hit the partner
  // each time with a chance of only 1 in 343.
  for (let i = 0; i < 3; i++) expect((await nextMove(app)).path).toEqual([partner.target]);
  await hands.tap(stranger!.target);
  await run(800);
  expect(await heard(app, /^pers_name_/)).toHaveLength(2);
  await run(1500);
  expect(await heard(app, /nedovolen/)).toHaveLength(2);

  // While two covers are open, tapping a third one must do nothing. This includes the hidden character, which must not say its name.
  await forget(app);
  await hands.tap(third!.target);
  // The tap before makes onItemClick lock every cover, so this one can get past the input
  // rectangle to the character, which `isSeen` must keep silent.
  await hands.tap({ x: third!.target.x, y: third!.target.y + 50 });
  await run(4000);
  expect(await heard(app, /^pers_name_|match_sound/)).toEqual([]);
  expect(await coversOf(app)).toMatchObject(Array(8).fill({ state: 'Hidden', takesTaps: true }));
});

test.for(['couplesHats', 'couplesKitchen', 'couplesPicnic', 'couplesSea', 'zs2_couplesBoxes'])(
  '%s: each cover has its own colour, so that a child does not pair the covers',
  async (id) => {
    const { page } = await openGame(id);
    const skins = await page.evaluate(() => {
      const { content } = window.game.sceneManager.active!;
      return [0, 1, 2, 3, 4, 5, 6, 7].map((i) => content.get<Spine>(`coverAnim${i}`)!.spine.skeleton.skin!.name);
    });
    // A Set drops repeated names but keeps the order, so the lists are equal only if no skin
    // occurs twice.
    expect([...new Set(skins)]).toEqual(skins);
  },
);

test('each play hides other pairs, or hides them in other places', async () => {
  const app = await openGame('couplesSea');
  const kinds = async () => (await coversOf(app)).map(({ kind }) => kind);
  const before = await kinds();
  await replayGame(app);
  expect(await kinds()).not.toEqual(before);
});

test('a pair that two fingers open at the same time counts once', async () => {
  const app = await openGame('couplesSea');
  const { hands, run } = app;
  await run(4000);
  const [first, ...others] = await coversOf(app);
  await hands.press(first!.target);
  await hands.press(others.find(({ kind }) => kind === first!.kind)!.target, 1);
  await hands.liftAll();
  await run(4000);
  // Only the cover that finishes opening second finds a `Selected` partner, so judge() runs once.
  expect(await heard(app, /match_sound/)).toHaveLength(1);
  expect(await published(app, 'meta.tryShowRandomReward')).toHaveLength(1);
});

test.each([
  { id: 'couplesKitchen', rewards: 3 },
  { id: 'zs2_couplesBoxes', rewards: 0 },
])('$id asks $rewards times for a reward', async ({ id, rewards }) => {
  const app = await openGame(id);
  await play(app);
  const places = (await published(app, 'meta.tryShowRandomReward')).map(([, place]) => place);
  // In the kitchen, four pairs give three requests, as the last pair leads to rejoice() instead of
  // matched().
  expect(places).toEqual(Array(rewards).fill({ direction: 0, rewardY: 0.9 }));
});
