/*
 * Plays the game in a browser page and compares what is seen and heard with the numbers that were
 * drawn. `factory` reads the state of the running scene, while the robot helpers follow the moves
 * that the helper hand shows. The first long test goes through a turn of the phase `less` and into
 * one of the phase `more`, so its steps build on each other and cannot be reordered. `forget`
 * before a step limits what `heard` returns to the words of that step.
 */
import type { Container, Sprite } from 'pixi.js';
import { expect, test } from 'vitest';
import type { Pers } from '#components/pers/pers';
import { type App, openGame } from '#test/openApp';
import { make, makeMoves, nextMove } from '#test/robot';
import { winnable } from '#test/winnable';
import { forget, heard } from '#test/witness';
import type MoreAndLess from './entry.ts';

// A turn takes as many moves as its two numbers differ, from 1 (5 and 4) to 9 (10 and 1). The
// limits 3 and 27 are three times that.
winnable('zs3_moreAndLess', { moves: [3, 27], says: ['number_1', 'number_5'] });

const WORDS = /^(number_|less$|more$|equal$)/;

/**
 * Gathers plain numbers, strings and points inside the page, because scene objects cannot be
 * handed over by `evaluate`. Brackets let TypeScript read private members.
 */
const factory = ({ page }: App) =>
  page.evaluate(() => {
    const game = window.game.sceneManager.active as MoreAndLess;
    const turns = game['turns'];
    const { box, sign, conveyor } = game['boards'];
    const at = (thing: Container) => {
      const { x, y } = thing.getGlobalPosition();
      return { x, y };
    };
    // Characters of one kind share their skeleton data, so this object tells whether the hand
    // shows the same kind as the box.
    const seen = (pers: Pers) => pers.getAnimation().spine.spineData;
    const swimmers = game['workplace'].channel['floats'].flatMap(({ seat }) => seat.children as Pers[]);
    return {
      turns: turns.map(({ given, wanted }) => ({ given, wanted })),
      reads: [box, sign, conveyor].map((board) => board['shown'].text).join(' '),
      sign: at(sign),
      swimmers: swimmers.length,
      strangers: swimmers.filter((pers) => pers.getType() !== turns[0]!.kind).map(at),
      isOneOfThem: !!robot.thing && seen(robot.thing as Pers) === seen(game['work']['box'].crowd.perses[0]!),
      leaving: game['work']['box']['surplus'].map(at),
    };
  });

test('the box is counted aloud, refuses another kind, and its number follows each change', async () => {
  const app = await openGame('zs3_moreAndLess');
  const { hands, run } = app;
  const { path } = await nextMove(app);
  const { turns, strangers, sign, isOneOfThem } = await factory(app);
  // The handle keeps hold of the texture in the page, so that `destroyed` can still be read in the
  // next turn.
  const silhouette = await app.page.evaluateHandle(() => {
    const [place] = (window.game.sceneManager.active as MoreAndLess)['work']['box'].emptyPlaces;
    return (place!.children.at(-1) as Sprite).texture;
  });
  expect(isOneOfThem, 'the hand takes one such as are in the box').toBe(true);
  const [less, more] = [turns[0]!, turns[1]!];
  const counted = Array.from({ length: less.given }, (_, i) => i + 1);
  // The wanted number comes first, then the count of the box: for given = 3 and wanted = 7 that is
  // 7, 1, 2, 3.
  expect(await heard(app, WORDS)).toEqual([less.wanted, ...counted].map((number) => `number_${number}`));

  await run(1000);
  await forget(app);
  const stranger = strangers.find(({ x }) => x > 200 && x < 1700)!;
  // The press lands 50 pixels above the character's position, because its hit area extends upwards
  // from there.
  await hands.drag({ x: stranger.x, y: stranger.y - 50 }, path.at(-1)!);
  await run(3000);
  await hands.tap(sign);
  expect(await factory(app)).toMatchObject({ reads: `${less.given} < ${less.wanted}`, swimmers: 10 });
  expect(await heard(app, /^(number_|less)|NEDOVOLEN/)).toEqual([expect.stringMatching('NEDOVOLEN'), 'less']);

  await makeMoves(app, less.wanted - less.given - 1);
  // Waits until the helper hand has finished, as a child would do, and then makes the same move.
  const last = await nextMove(app);
  await run(3000);
  await forget(app);
  await make(app, last);
  await run(900);
  expect((await factory(app)).reads).toBe(`${less.wanted} = ${less.wanted}`);

  const move = await nextMove(app);
  expect(await silhouette.evaluate(({ destroyed }) => destroyed), 'the silhouettes of the last turn are gone').toBe(true);
  expect((await heard(app, WORDS)).slice(0, 3)).toEqual([`number_${less.wanted}`, 'equal', `number_${less.wanted}`]);
  await make(app, { path: move.path.slice(0, 2) });
  await run(1000);
  const { leaving, ...shown } = await factory(app);
  expect(shown).toMatchObject({ reads: `${more.given} > ${more.wanted}`, swimmers: 0 });
  expect(leaving).toHaveLength(more.given - more.wanted);
  const [shownWay] = move.path;
  // The hand starts at the middle of a character, whose own position is lower, so one of the
  // leaving characters has to be just below that start.
  expect(leaving.some(({ x, y }) => Math.abs(x - shownWay!.x) < 70 && y > shownWay!.y && y - shownWay!.y < 160)).toBe(true);
  await forget(app);
  await make(app, move);
  await run(700);
  const after = await factory(app);
  expect(after).toMatchObject({ swimmers: 1, leaving: { length: more.given - more.wanted - 1 } });
  // `throwOut` restarts the splash before it reports the new count, hence this order.
  expect(await heard(app, /^(number_|splash)/)).toEqual(['splash', `number_${more.given - 1}`]);
});

test('on the narrowest screen, food that is dropped near the edge beside others stays in view', async () => {
  const { page } = await openGame('zs3_moreAndLess', { width: 1440 });
  const places = await page.evaluate(() => {
    const { channel } = (window.game.sceneManager.active as MoreAndLess)['workplace'];
    return [-700, 700, 690, 660].map((x) => channel.put(x).getGlobalPosition().x);
  });
  // The middle of the screen is at 720, so -700 would be at 20 and is moved to 80. On the right
  // 1420 becomes 1360, and the next two are set 160 further inwards each.
  expect(places).toEqual([80, 1360, 1200, 1040]);
});
