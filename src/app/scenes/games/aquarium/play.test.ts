/*
 * Plays the aquarium game in an opened page and checks what can be observed: published events, the
 * mascot's current animation, and the node that a touch hits. The tests advance a game by robot
 * moves and stretches of running time, so a check depends on the steps before it. The last two
 * tests read the scene's private fields inside the page and return only plain data.
 */
import { expect, test } from 'vitest';
import type { PersType } from '#components/pers/baseConfig';
import { PersTypes } from '#components/pers/crumbixPersConfig';
import type { Spine } from '#engine/animations/spine';
import { unlikeLooks } from '#kit/cast/lookAlikes';
import { type App, openGame, placeOf } from '#test/openApp';
import { makeMoves, play } from '#test/robot';
import { winnable } from '#test/winnable';
import { published } from '#test/witness';
import type Aquarium from './entry.ts';

// Three rounds of five characters make 15 correct taps.
winnable('aquarium', { moves: 15, says: [/^pers_name_/], sign: { on: 'robot_label_pers', tells: 'picture' } });

const mascotActs = ({ page }: App) =>
  page.evaluate(() => (window.game.stage.getChildByLabel('mascot', true) as Spine | null)?.getAnimationName(0));

test('without the mascot, one reward is offered, after the first cart has left', async () => {
  const app = await openGame('aquarium');
  const rewards = async () => (await published(app, 'meta.tryShowRandomReward')).length;
  await makeMoves(app, 5);
  await app.run(8000);
  expect(await rewards()).toBe(0);
  await makeMoves(app);
  expect(await rewards()).toBe(1);
  await play(app);
  // `rewardAfter` equals the index of at most one round, so playing on to the end must leave the
  // count at 1. Without a mascot, `mascotActs` gives undefined, not null.
  expect([await rewards(), await published(app, 'moscot.character.event'), await mascotActs(app)]).toEqual([1, [], undefined]);
});

test('if the settings name the game, the mascot pushes the cart in, waits in view, and pushes it out', async () => {
  const app = await openGame('aquarium', { remotes: { app_sc_MainCharacter: { Sources: ['aquarium'] } } });
  const actsAfter = async (ms: number) => {
    await app.run(ms);
    return (await mascotActs(app))?.replace('MASCOT_DRIVE_3_HIGH_', '');
  };
  // The fifth character fills the bag, and only then does the robot emit "full" and the cart come.
  await makeMoves(app, 5);
  // The waits add up, because the array is evaluated from left to right: the samples are taken
  // 1000, 1600 and 3600 ms after the moves.
  expect([await actsAfter(1000), await actsAfter(600), await actsAfter(2000)]).toEqual(['WALK_IDLE', 'STOP', 'STAND_IDLE']);
  const { x, y } = await placeOf(app, 'mascot');
  expect(x).toBeGreaterThan(215);
  await app.hands.tap({ x, y: y - 300 });
  expect(await published(app, 'moscot.character.event')).toEqual(
    ['Show', 'Clicked'].map((what) => [{ source: 'Aquarium', eventName: `app_sc_mainCharacter${what}` }]),
  );
  expect([await actsAfter(1200), await actsAfter(2000)]).toEqual(['START', 'WALK_IDLE']);
});

test('all that the robot will ask for are there from the start, and nobody in a game looks like another', async () => {
  const { page } = await openGame('aquarium');
  const [here, coming] = await page.evaluate(() => {
    const game = window.game.sceneManager.active as Aquarium;
    return [game['finds'].map(({ pers }) => pers.getType()), game['others']].map((kinds) => kinds.map(({ name }) => name));
  });
  const names = [...new Set([...here!, ...coming!])];
  // Three wanted kinds plus one other kind for each of the 20 places: 8 kinds are visible at
  // first, and 15 are left to replace the 15 found.
  expect(names).toHaveLength(23);
  const counts = names.map((name) => here!.filter((other) => other === name).length);
  // Kinds that are still to come count 0 here, and `filter(Boolean)` drops them.
  expect(counts.filter(Boolean).sort()).toEqual([1, 1, 1, 1, 1, 5, 5, 5]);
  const kinds = names.map((name) => Object.values<PersType>(PersTypes).find((kind) => kind.name === name)!);
  expect(unlikeLooks(kinds, 23)).toEqual(kinds);
});

test('on the narrowest screen, a touch near the edge of a bubble counts for the character in it', async () => {
  const { page } = await openGame('aquarium', { width: 1440 });
  const misses = await page.evaluate(() => {
    const { sceneManager, renderer } = window.game;
    const { rootBoundary } = renderer.renderer.events;
    window.drawStage();
    // Sixteen points, 22.5 degrees apart, on a circle of radius 80 in the first child's own
    // coordinates; i = 4 gives about (0, 80). `toGlobal` then applies each body's scale and
    // position.
    const edge = Array.from({ length: 16 }, (_, i) => ({ x: 80 * Math.cos((i * Math.PI) / 8), y: 80 * Math.sin((i * Math.PI) / 8) }));
    return (sceneManager.active as Aquarium)['finds'].flatMap(({ body }) =>
      edge.filter((point) => {
        const { x, y } = body.children[0]!.toGlobal(point);
        return rootBoundary.hitTest(x, y) !== body;
      }),
    );
  });
  expect(misses).toEqual([]);
});
