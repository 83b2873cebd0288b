/*
 * Plays the balance game through `openGame` and checks what is heard, where the cabins stand and
 * what the boards show. The helpers read live state inside the page: the drawn stages, slot
 * contents and animation names. The tests work out the expected floors and signs from those stages
 * with `relationOf`, so only the first test depends on a fixed seed. Each test opens its own game
 * and awaits `nextMove` or `play` before it looks at anything.
 */
import type { Container } from 'pixi.js';
import { expect, test } from 'vitest';
import type { Spine } from '#engine/animations/spine';
import { type App, openGame, placeOf } from '#test/openApp';
import { make, nextMove, play } from '#test/robot';
import { winnable } from '#test/winnable';
import { forget, heard } from '#test/witness';
import type Comparison from './entry.ts';
import { FLOORS, PANS } from './measures.ts';
import { relationOf, SIGNS } from './stages.ts';

winnable('zs3_comparison', { moves: 3, says: [/^number_/, /^greater_less_/], refuses: ['Weight_Fall_Down'] });

/**
 * Matches speech only, so that effects such as `Weight_Fall_Down` do not disturb the expected
 * order of words.
 */
const WORDS = /^(number|greater|pers_name)/;
/**
 * `lift` is an index into a stage's `stacks`, counted from the top conveyor.
 */
const stackOf = (app: App, lift: number) => placeOf(app, `transporterLineContainer_${lift}`);
/**
 * Bracket notation is exempt from TypeScript's visibility check.
 */
const stagesOf = ({ page }: App) => page.evaluate(() => (window.game.sceneManager.active as Comparison)['stages']);
/** Returns the y of the cabin with the weights, and the y of the cabin with the characters. */
const cabins = async (app: App) => [await placeOf(app, PANS.weights), await placeOf(app, PANS.characters)].map(({ y }) => Math.round(y));
/**
 * The function runs in the page and cannot see this module's imports, so the name of the pan is
 * passed as an argument.
 */
const balance = ({ page }: App) =>
  page.evaluate((pan) => {
    const libra = window.game.sceneManager.active!.content.get<Spine>('libra')!;
    // Stops at the first node with a text and otherwise joins the texts of its children. A holder
    // without any text gives an empty string.
    const textOf = (node: any): string => node.text ?? node.children.map(textOf).join('');
    return {
      pose: libra.getAnimationName(0),
      board: [...'LMR'].map((side) => textOf(libra.getSlot(`${side}_TABLO_NUMHOLDER`))).join(' '),
      characters: libra.getSlot(pan).children.at(-1)!.children.length,
    };
  }, PANS.characters);
/** Returns the floor at which the bus stands, and the floor that is marked as the goal of the characters' cabin. */
const goals = ({ page }: App) =>
  page.evaluate(() => {
    // The cast to `Spine[]` is loose: optional chaining passes over children of the station that
    // have no skeleton. Track 3 of the balance holds the goal mark, while `balance` reads the pose
    // from track 0.
    const { content } = window.game.sceneManager.active!;
    const station = content.get('Station')!.children as Spine[];
    return {
      bus: station.find(({ spine }) => spine?.spineData.name === 'comparison_bus')!.y,
      goal: content.get<Spine>('libra')!.getAnimationName(3),
    };
  });
/** Taps the frontmost character in the cabin. */
async function tapCharacter({ page, hands }: App): Promise<void> {
  // Later children are drawn over earlier ones, so the last child is the frontmost character.
  const { x, y } = await page.evaluate((pan) => {
    const cabin = window.game.sceneManager.active!.content.get<Spine>('libra')!.getSlot(pan).children.at(-1)!;
    const { x, y } = cabin.children.at(-1)!.getGlobalPosition();
    return { x, y };
  }, PANS.characters);
  // Aims 40 pixels above the character's origin, to hit its body.
  await hands.tap({ x, y: y - 40 });
}

test('a stack that is released elsewhere only falls; a wrong one tilts the balance, is read out without interruption, and comes back', async () => {
  // With this seed, the game asks for more weights than characters, and one stack has the same number of weights as there are characters.
  const app = await openGame('zs3_comparison', { seed: 15 });
  await nextMove(app);
  const { count, stacks } = (await stagesOf(app))[0]!;
  // An equal stack is wrong here, because the bus waits where more weights are needed. `relation`
  // is therefore 1: the sign is "=", the pose is `Vesi_01`, and both cabins are expected at
  // `FLOORS[1]`.
  const lift = stacks.indexOf(count);
  const [weights, home, pan] = [stacks[lift]!, await stackOf(app, lift), await placeOf(app, PANS.weights)];
  const relation = relationOf(weights, count);

  await forget(app);
  // Together with the drop at 195 below, this pins down the reach of the pan: 205 pixels under its
  // origin already counts as elsewhere.
  await app.hands.drag(home, { x: pan.x, y: pan.y + 205 });
  await app.run(3000);
  expect(await heard(app, /^(number|greater|Weight)/)).toEqual([`number_${weights}`, 'Weight_Fall_Down']);

  await app.hands.drag(home, { x: pan.x, y: pan.y + 195 });
  // Discards the number spoken when the stack was picked up, so that the first number heard next
  // belongs to the read-out.
  await forget(app);
  await app.run(2600);
  await tapCharacter(app);
  await app.run(2200);
  const readOut = [`number_${weights}`, `greater_less_${SIGNS[relation]}`, `number_${count}`];
  expect(await heard(app, WORDS), 'a character that is tapped meanwhile waits before it says its name').toEqual([
    ...readOut,
    expect.stringMatching(/^pers_name/),
  ]);
  expect(await balance(app)).toEqual({ pose: `Vesi_0${relation}`, board: `${weights} ${SIGNS[relation]} ${count}`, characters: count });
  // The cabins mirror each other: when the characters stand on floor r, the weights stand on floor
  // 2 - r.
  expect(await cabins(app)).toEqual([FLOORS[2 - relation], FLOORS[relation]]);
  // By then the weights are gone. The middle board is empty, which leaves two spaces in a row in
  // the joined text.
  await app.run(6000);
  expect(await balance(app), 'the cabins stay where they are').toEqual({
    pose: `Vesi_0${relation}`,
    board: `0  ${count}`,
    characters: count,
  });
  expect(await stackOf(app, lift)).toEqual(home);
  // With nothing being read out, the name is expected without running the game any further.
  await forget(app);
  await tapCharacter(app);
  expect(await heard(app, WORDS)).toEqual([expect.stringMatching('pers_name')]);
});

test('the cabins stay where the last stack has brought them, which is never the floor of the next bus', async () => {
  const app = await openGame('zs3_comparison');
  for (const { count, startPers, startBus, stacks } of await stagesOf(app)) {
    await nextMove(app);
    expect(await cabins(app)).toEqual([FLOORS[2 - startPers], FLOORS[startPers]]);
    expect(await goals(app)).toEqual({ bus: FLOORS[startBus], goal: `Goal_${startBus}` });

    // At most two of the three stacks suit the bus, so a wrong one exists. For one character the
    // stacks are 1, 2 and 3: if more are needed, 2 and 3 are right and 1 is wrong.
    const wrong = stacks.find((stack) => relationOf(stack, count) !== startBus)!;
    const floor = relationOf(wrong, count);
    await app.hands.drag(await stackOf(app, stacks.indexOf(wrong)), await placeOf(app, PANS.weights));
    const move = await nextMove(app);
    // The next attempt starts from the floor of the wrong stack, not from `startPers`.
    expect(await cabins(app)).toEqual([FLOORS[2 - floor], FLOORS[floor]]);

    await make(app, move);
    await app.run(3000);
    expect((await cabins(app))[1], 'the right stack brings the characters to their bus').toBe(FLOORS[startBus]);
    await app.run(5000);
  }
});

test('in Korean, only the comparison is read out', async () => {
  const app = await openGame('zs3_comparison', { language: 'ko' });
  const { startBus } = (await stagesOf(app))[0]!;
  const move = await nextMove(app);
  await make(app, move);
  // Clears what was heard during the move itself. The move is a correct one, so the sign must be
  // that of `startBus`.
  await forget(app);
  await app.run(5000);
  expect(await heard(app, WORDS)).toEqual([`greater_less_${SIGNS[startBus]}`]);
});

test('the celebration flies past in front of the living scene, not of a still picture', async () => {
  const app = await openGame('zs3_comparison');
  await play(app);
  await app.run(3000);
  const look = () =>
    app.page.evaluate(() => {
      // The scene counts as alive if its root is visible and no screenshot covers it. Comparing a
      // cloud's x one second apart shows that it also still moves.
      const { sceneManager, stage } = window.game;
      const { root, content } = sceneManager.active!;
      return { isAlive: root.visible && !stage.screenshotHolder.children.length, cloud: content.get<Container>('clouds')!.children[0]!.x };
    });
  const before = await look();
  await app.run(1000);
  const after = await look();
  expect([before.isAlive, after.isAlive, after.cloud !== before.cloud]).toEqual([true, true, true]);
});
