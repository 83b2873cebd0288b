/*
 * Plays the compare game with a robot and checks the sounds, events and scene that result. A
 * shared suite gets the game's settings first, then two tests cover a wrong answer without a
 * mascot and a round with one. Each test opens its own app and has to run the game forward before
 * it reads a result, because flights and clips take time.
 */
import { expect, test } from 'vitest';
import type { Spine } from '#engine/animations/spine';
import { type App, openGame, placeOf } from '#test/openApp';
import { make, nextMove, play } from '#test/robot';
import { winnable } from '#test/winnable';
import { heard, published } from '#test/witness';

// "weight_kick_2" is the sound of a weight that lands on other weights. It is not played if every round has fewer than four weights.
winnable('compare', {
  moves: 3,
  says: [/^number_/],
  unheard: ['weight_kick_2'],
  refuses: ['weight_overload', 'weight_underload'],
  sign: { on: 'weight_position', tells: 'number' },
});

/**
 * Without a mascot on the stage the lookup gives null, so the result is undefined, which the first
 * test expects.
 */
const mascotActs = ({ page }: App) =>
  page.evaluate(() => (window.game.stage.getChildByLabel('mascot', true) as Spine | null)?.getAnimationName(0));
const reports = async (app: App) =>
  (await published(app, 'moscot.character.event')).map(([{ source, eventName }]) => `${source} ${eventName}`);

test('a wrong group is thrown off; a reward is offered after each stage, and there is no mascot by default', async () => {
  const app = await openGame('compare');
  const { path } = await nextMove(app);
  const shelves = await Promise.all([0, 1, 2].map((i) => placeOf(app, `shelf_${i}`)));
  // The shelves are 260 apart, so a grip point more than 130 from the start of the correct path
  // belongs to another shelf.
  const wrong = shelves.find(({ y }) => Math.abs(y - 100 - path[0]!.y) > 130)!;
  await app.hands.drag({ x: wrong.x, y: wrong.y - 100 }, path.at(-1)!);
  // A group that is too heavy flies for 500 ms, loses its last characters at about 1300 ms of the
  // clip and drops for 1000 ms. After these 2800 ms groups can be taken again, which the full game
  // below needs.
  await app.run(4600);
  // The wrong group may be too light or too heavy, so either sound passes, but a second one or the
  // level sound fails.
  expect(await heard(app, /^(weight_\w+load|scales_true)/)).toEqual([expect.stringMatching(/load$/)]);

  await play(app);
  const rewards = await app.page.evaluate(() =>
    witness.events.filter(({ name }) => name === 'meta.tryShowRandomReward').map(({ args }) => args[1]),
  );
  expect(rewards).toEqual(Array(3).fill({ direction: 0, rewardY: 1 }));
  expect([await reports(app), await mascotActs(app)]).toEqual([[], undefined]);
});

test('if the settings name the game, the mascot pushes the trolley, and reports when it is shown and tapped', async () => {
  const app = await openGame('compare', { width: 1440, remotes: { app_sc_MainCharacter: { Sources: ['compare'] } } });
  const move = await nextMove(app);
  expect(await mascotActs(app)).toBe('MASCOT_DRIVE_3_LOW_STAND_IDLE');
  const { x, y } = await placeOf(app, 'mascot');
  await app.hands.tap({ x, y: y - 240 });
  expect(await reports(app)).toEqual(['Compare app_sc_mainCharacterShow', 'Compare app_sc_mainCharacterClicked']);
  await make(app, move);
  // Flight 500, level clip 1900, jumps up to 1000 and settling 1000 make at most about 4400 ms, so
  // the cart is already leaving.
  await app.run(5500);
  expect(await mascotActs(app)).toBe('MASCOT_DRIVE_3_LOW_WALK_IDLE');
  // All characters ride on the duck's back, and are drawn in front of the doll's house.
  const { isBefore, heights } = await app.page.evaluate(() => {
    const { content } = window.game.sceneManager.active!;
    const [cart, shelves] = [content.get('wheelbarrowContainer')!, content.get('shelfContainer')!];
    return {
      isBefore: cart.parent!.getChildIndex(cart) > shelves.parent!.getChildIndex(shelves),
      heights: content.get('wheelbarrowPersContainer')!.children.map(({ y }) => y),
    };
  });
  expect(isBefore).toBe(true);
  // The maximum of an empty list is -Infinity, which would pass the next check.
  expect(heights.length).toBeGreaterThan(0);
  expect(Math.max(...heights)).toBeLessThan(68);
});
