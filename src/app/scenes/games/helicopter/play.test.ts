import { expect, test } from 'vitest';
import type { Spine } from '#engine/animations/spine';
import { line } from '#test/hands';
import { type App, openGame } from '#test/openApp';
import { make, makeMoves, nextMove, play } from '#test/robot';
import { winnable } from '#test/winnable';
import { heard, published } from '#test/witness';
import type Helicopter from './entry.ts';

winnable('helicopter', { moves: 9, says: [/size_/, /^pers_name_/], refuses: ['scaleOut'], loops: ['helicopter_loop'] });

/**
 * Returns the number of seated characters, and the waiting ones from big to small, each with a point on its belly and on the body of its helicopter.
 */
const look = ({ page }: App) =>
  page.evaluate(() => {
    const game = window.game.sceneManager.active as Helicopter;
    const shift = ({ x, y }: { x: number; y: number }, down: number) => ({ x, y: y + down });
    return {
      seated: game['seated'].perses.length,
      waiting: game['waiting'].perses.map((pers) => ({
        at: shift(pers.getGlobalPosition(), -60),
        body: shift(pers.heli.figure.getSlot('hull').getGlobalPosition(), 30),
        isCarried: pers.dragInProgress,
      })),
    };
  });

test('only one finger carries at a time, a wrong helicopter sends a character back, and the right one also takes it at its body', async () => {
  const app = await openGame('helicopter');
  const { hands, run } = app;
  await nextMove(app);
  const [big, middle, small] = (await look(app)).waiting;
  await hands.press(big!.at);
  await hands.press(middle!.at, 2);
  await run(300);
  expect((await look(app)).waiting.map(({ isCarried }) => isCarried)).toEqual([true, false, false]);
  expect(await heard(app, /size_/)).toEqual([expect.stringContaining('size_2')]);
  await hands.lift(2);

  for (const point of line(big!.at, small!.body)) await hands.move(point);
  await hands.cancel();
  await run(800);
  const after = await look(app);
  expect(after).toMatchObject({ seated: 0, waiting: [{ isCarried: false }, {}, {}] });
  expect(after.waiting[0]!.at).toEqual({ x: expect.closeTo(big!.at.x), y: expect.closeTo(big!.at.y) });
  expect(await heard(app, /scaleOut/)).toHaveLength(1);

  // The finger crosses the other two helicopters. It stops at the body of the character's own one, far from the basket with the seats.
  const overhead = { x: small!.body.x, y: big!.body.y };
  await make(app, { path: [...line(big!.at, overhead), ...line(overhead, big!.body)] });
  await run(400);
  expect((await look(app)).seated).toBe(1);
});

test('a reward is offered with the third box, a banner enlarges the background, and nothing is reported about the mascot', async () => {
  const app = await openGame('helicopter');
  const scales = await app.page.evaluate(() => {
    window.game.broadcast.publish('ads.scale');
    return ['sky', 'bg'].map((name) => window.game.sceneManager.active!.content.get(name)!.scale.x);
  });
  expect(scales).toEqual([1.2, 1.2]);
  await makeMoves(app, 5);
  expect(await published(app, 'meta.tryShowRandomReward')).toHaveLength(0);
  await play(app);
  expect(await published(app, 'meta.tryShowRandomReward')).toHaveLength(1);
  expect([await published(app, 'moscot.character.event'), await published(app, 'heli.out')]).toEqual([[], []]);
});

test('if the settings name the game, the mascot drives the forklift and is reported with every box', async () => {
  const app = await openGame('helicopter', { remotes: { app_sc_MainCharacter: { Sources: ['helicopter'] } } });
  const acts = () =>
    app.page.evaluate(() => {
      const seat = window.game.sceneManager.active!.content.get<Spine>('tractor')!.getSlot('mascot');
      return (seat.children.at(-1)!.getChildByLabel('mascot', true) as Spine).getAnimationName(0);
    });
  await app.run(4800);
  expect(await acts()).toBe('MASCOT_DRIVE_1_BLINK');
  await app.run(6000);
  expect(await acts()).toBe('');
  await makeMoves(app, 4);
  expect(await published(app, 'moscot.character.event')).toEqual(
    Array(2).fill([{ source: 'Helicopters', eventName: 'app_sc_mainCharacterShow' }]),
  );
});
