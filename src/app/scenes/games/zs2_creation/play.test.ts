/*
 * Plays the game with simulated fingers and reads the result from the running scene. Most tests
 * start with `open`, take a snapshot of the clothes, drag items from `at` to `goal`, let the game
 * run on and take another snapshot. A snapshot does not follow the game, so positions have to be
 * read again once shelves have moved. The other tests scroll the shelves, use two fingers at once
 * or press close to the top edge.
 */
import { expect, test } from 'vitest';
import { line } from '#test/hands';
import { type App, openGame, placeOf } from '#test/openApp';
import { make, nextMove, play } from '#test/robot';
import { winnable } from '#test/winnable';
import { heard } from '#test/witness';
import type { Clothes } from './clothes.ts';
import type Creation from './entry.ts';

winnable('zs2_creation', { moves: 2, says: [/^dance_\d/], unheard: ['System_slide'] });

/** Returns all clothes. A finger has to drag each item from `at` to `goal`. */
const clothes = ({ page }: App) =>
  page.evaluate(() => {
    const game = window.game.sceneManager.active as Creation;
    // The labels are the names of the pictures, such as `Hat_1`. `height` is the vertical scale of
    // the item, not a size in pixels, so 0 means that it has shrunk away.
    return (game.root.getChildrenByLabel(/^(Hat|Footwear|Glasses|Eyebrows|Mustache)_\d+$/, true) as Clothes[]).map((item) => {
      const { x, y } = item.getGlobalPosition();
      return { name: item.label, at: { x, y }, goal: game['mannequin'].goalOf(item.kind), isWorn: item.isWorn, height: item.scale.y };
    });
  });
/**
 * The limits of 150 and 780 leave out items near the roof and the box, where a finger might not
 * reach them.
 */
const inReach = async (app: App, kind: string) =>
  (await clothes(app)).filter(({ name, at, isWorn }) => name.startsWith(kind) && !isWorn && at.y > 150 && at.y < 780);
const worn = async (app: App) => (await clothes(app)).filter(({ isWorn }) => isWorn).map(({ name }) => name);

async function open(): Promise<App> {
  const app = await openGame('zs2_creation');
  // Gives the wardrobes time to jump in and push out their shelves.
  await app.run(3500);
  return app;
}

test('a thing that is released too early returns to its shelf, and so does a hat when another one is put on', async () => {
  const app = await open();
  const [first, second] = await inReach(app, 'Hat');
  // The path ends 150 px beside the shelf, far from `goal`, so the item must not be put on.
  await make(app, { path: line(first!.at, { x: first!.at.x + 150, y: 300 }) });
  await app.run(400);
  // Compares the whole record, position included, so the hat has to be back exactly where it was.
  expect(await inReach(app, 'Hat')).toContainEqual(first);
  for (const hat of [first!, second!]) {
    await make(app, { path: line(hat.at, hat.goal) });
    await app.run(400);
    // The list must hold one name, so the second hat has to replace the first.
    expect(await worn(app)).toEqual([hat.name]);
  }
  expect(await inReach(app, 'Hat')).toContainEqual(first);
});

test('shoes raise the character, and glasses still fit its face', async () => {
  const app = await open();
  const heights = () =>
    app.page.evaluate(() => {
      const mannequin = (window.game.sceneManager.active as Creation)['mannequin'];
      const mouth = mannequin['pers'].getAnimation().getSlot('ROT_1').getGlobalPosition().y;
      // y grows downwards, so the mouth has the larger value and the distance is positive.
      return { mouth, toGlasses: mouth - mannequin.goalOf('Glasses').y };
    });
  const before = await heights();
  const [shoes] = await inReach(app, 'Footwear');
  await make(app, { path: line(shoes!.at, shoes!.goal) });
  await app.run(400);
  const after = await heights();
  // A smaller y is higher up: the shoes have to lift the mouth by more than 20 px.
  expect(after.mouth).toBeLessThan(before.mouth - 20);
  expect(after.toGlasses).toBeCloseTo(before.toGlasses, 0);
});

test('the shelves can be turned all the way round, roll on after the finger has left, and stop after a cancelled touch', async () => {
  const app = await open();
  const { hands } = app;
  const all = await clothes(app);
  // The set would be smaller than 34 if two items had the same name.
  expect(new Set(all.map(({ name }) => name)).size).toBe(34);
  const x = (await placeOf(app, 'wardrobe1')).x + 125;
  const heightOfHat = async () => (await placeOf(app, 'Hat_1')).y;
  const before = await heightOfHat();
  await hands.press({ x, y: 200 });
  // There are twenty shelves, so these moves turn the ring exactly once.
  for (let i = 1; i <= 20; i++) await hands.move({ x, y: 200 + i * 140 });
  // Checked while the finger is still down, because the ring rolls on as soon as the touch ends.
  expect(await heightOfHat()).toBeCloseTo(before, 0);
  await hands.cancel();
  await app.run(1200);
  const after = await heightOfHat();
  // The remainder undoes the jump of a shelf that sinks into the box and returns at the top, 2800
  // px higher. A hat that goes from 700 to -2000 has moved (-2700 + 2800) % 2800 = 100 px down.
  expect((after - before + 2800) % 2800).toSatisfy((way: number) => way > 50 && way < 260);
  await hands.drag({ x: x + 400, y: 300 }, { x: x + 400, y: 600 });
  // This drag passes beside the shelves. The exact comparison also shows that the ring has come to
  // rest.
  expect(await heightOfHat()).toBe(after);
  expect(await heard(app, /^System_slide$/)).toHaveLength(1);
});

test('a thing that is put on while the shelves sink stays on for the dance, and the thing that it replaces shrinks away', async () => {
  const app = await open();
  const { hands } = app;
  const [hat, other] = await inReach(app, 'Hat');
  await make(app, { path: line(hat!.at, hat!.goal) });
  const button = (await nextMove(app)).path[0]!;
  // Finger 1 holds the second hat while finger 0 presses the button, so the item is still in the
  // hand when the shelves begin to sink.
  await hands.press((await placeOf(app, other!.name))!, 1);
  await hands.press(button, 0);
  await hands.lift(0);
  await app.run(550);
  await hands.move(other!.goal, 1);
  await hands.lift(1);
  await play(app);
  // `toMatchObject` also compares the length of the list, so nothing else may be worn.
  expect((await clothes(app)).filter(({ isWorn }) => isWorn)).toMatchObject([
    { name: other!.name, height: expect.toSatisfy((it) => it > 0.7) },
  ]);
  expect((await clothes(app)).find(({ name }) => name === hat!.name)!.height).toBe(0);
});

test('nothing can be taken next to the buttons, where a finger may miss them', async () => {
  const app = await openGame('zs2_creation', { width: 1440 });
  await app.run(3500);
  const isTaken = () =>
    app.page.evaluate(() =>
      (window.game.stage.getChildrenByLabel(/^(Hat|Footwear|Glasses|Eyebrows|Mustache)_\d+$/, true) as Clothes[]).some(
        ({ isCarried }) => isCarried,
      ),
    );
  // `isTaken` has to be asked before the finger lifts. The pause afterwards lets a released item
  // return to its shelf before the next press.
  const takenAt = async (x: number, y: number) => {
    await app.hands.press({ x, y });
    const taken = await isTaken();
    await app.hands.lift();
    await app.run(400);
    return taken;
  };
  const { x } = await placeOf(app, 'wardrobe2');
  for (const y of [10, 30, 50, 70, 90]) expect(await takenAt(x, y), `at ${y}`).toBe(false);
  const taken = [];
  // One hit is enough, since a press may land between two items. It proves that `x` does meet the
  // clothes, so the refusals above come from the height.
  for (const y of [110, 140, 170, 200]) taken.push(await takenAt(x, y));
  expect(taken).toContain(true);
});
