/*
 * Plays the real game in a page and checks steering, refusals, the reach of the ladder, the hints
 * of the helper hand and the repeating island. The tests first wait with `untilFree` where they
 * need a helicopter that can be steered, then act by hand, by robot moves or directly on the
 * scene's objects. Time passes through `app.run` and `testClock`, and results are read from what
 * was heard or published since the last `forget`. Several tests overwrite `persCount` or the
 * groups to force a known situation.
 */
import { expect, test } from 'vitest';
import { type App, openGame } from '#test/openApp';
import { make, makeMoves, nextMove } from '#test/robot';
import { winnable } from '#test/winnable';
import { forget, heard, published } from '#test/witness';
import type Lifeguards from './entry.ts';

// One tap in each turn. The child may first have to fly to a matching group.
winnable('zs3_lifeguards', { moves: [3, 20], says: [/^number_/, /^correct_/], sign: { on: 'NUMBER', tells: 'number' } });

/** Waits until the child can steer. */
const untilFree = ({ page }: App) =>
  page.evaluate(async () => {
    const game = window.game.sceneManager.active as Lifeguards;
    const { steering, figure } = game['helicopter'];
    // The plate's place is worked out below from `figure.x` and `figure.y` without any scaling, so
    // the zoom has to be back at 1 first. `persCount` is also read only after this wait, so it
    // belongs to the turn that the child can now play.
    await testClock.run(30_000, () => steering.enabled && !steering.state && figure.parent!.parent!.scale.x === 1);
    return { wanted: game['persCount'], plate: { x: figure.x + 36, y: figure.y + 55 } };
  });

/** Moves the world sideways until this group is near the helicopter, as steering would. */
const bring = ({ page }: App, index: number) =>
  page.evaluate((index) => {
    const game = window.game.sceneManager.active as Lifeguards;
    const world = game['world'];
    const group = game['castaways'].groups[index]!;
    // Signed distance, positive if the group is to the right. It is measured anew at each call,
    // because `world.move` shifts the group.
    const away = () => group.getGlobalPosition().x - game['helicopter'].figure.x;
    // A positive x moves the groups to the left. A group 1500 away comes to 500 in five steps of
    // 200. The limit of 200 steps ends the loop if a group never gets near.
    for (let step = 0; Math.abs(away()) > 600 && step < 200; step++) world.move({ x: Math.sign(away()) * 200, y: 0 });
    world.update(0);
  }, index);

test('a press on the plate says the number and steers; a wrong group is refused, and the hand helps again only in the next turn', async () => {
  const app = await openGame('zs3_lifeguards');
  const { wanted, plate } = await untilFree(app);
  expect(await heard(app, /^number_/)).toEqual([`number_${wanted}`]);
  // A function, because the place is compared before and after the drag. The land has to move left
  // when the helicopter is steered to the right.
  const placeOfLand = () => app.page.evaluate(() => window.game.stage.getChildByLabel('rightBG', true)!.x);
  const before = await placeOfLand();
  await forget(app);
  await app.hands.drag(plate, { x: plate.x + 400, y: plate.y });
  await app.run(1000);
  expect(await heard(app, /^number_/)).toEqual([`number_${wanted}`]);
  expect(await placeOfLand()).toBeLessThan(before - 100);

  // From here on, the records cover the wrong choice and the rest of its turn, so the check for
  // `helperHand.ready` below sees any hint given after the mistake.
  await forget(app);
  const wrong = await app.page.evaluate(() => {
    const game = window.game.sceneManager.active as Lifeguards;
    const castaways = game['castaways'];
    // Any group with another number will do. The event is emitted directly, so the group need not
    // be in view or within reach of a tap.
    const group = castaways.groups.find(({ count }) => count !== game['persCount'])!;
    castaways.emit('chosen', group);
    return group.count;
  });
  expect(wrong).not.toBe(wanted);
  await untilFree(app);
  expect(await heard(app, /^(wrong|correct)_/)).toEqual([expect.stringMatching(/^wrong_/)]);
  await app.run(15_000);
  expect(await published(app, 'helperHand.ready')).toEqual([]);
  // The robot plays on until the right group is found. The loop has no limit of its own.
  while (!(await heard(app, /^correct_/)).length) await makeMoves(app);
  await untilFree(app);
  // The records were still empty before the robot's moves, so a `helperHand.ready` found now came
  // later.
  await app.run(6000);
  expect(await published(app, 'helperHand.ready')).not.toEqual([]);
});

test('after a flight down to the sea the number is still visible, and following the hand leads to the right group', async () => {
  const app = await openGame('zs3_lifeguards', { width: 1440, seed: 3 });
  const { plate } = await untilFree(app);
  // The press is held until `lift` below, so the helicopter keeps steering down for the whole six
  // seconds.
  await app.hands.press({ x: plate.x, y: 1040 });
  await app.run(6000);
  const lowest = await app.page.evaluate(() => {
    const game = window.game.sceneManager.active as Lifeguards;
    return game['helicopter']['plate'].getBounds().bottom;
  });
  expect(lowest).toBeLessThan(1080);
  await app.hands.lift();
  await forget(app);
  const verdicts = () => heard(app, /^(correct|wrong)_/);
  // The pause after each move leaves time for the verdict to be heard. The loop stops at the first
  // verdict, so a wrong group on the way fails the test.
  for (let moves = 0; moves < 4 && !(await verdicts()).length; moves++) {
    await makeMoves(app);
    await app.run(4000);
  }
  expect(await verdicts()).toEqual([expect.stringMatching(/^correct_/)]);
});

test('the ladder reaches each of the nineteen groups while both are in view', async () => {
  const app = await openGame('zs3_lifeguards', { width: 1440 });
  await untilFree(app);
  for (let i = 0; i < 19; i++) {
    await bring(app, i);
    const { rope, helicopter, group } = await app.page.evaluate(async (i) => {
      const game = window.game.sceneManager.active as Lifeguards;
      const { figure, steering } = game['helicopter'];
      const castaways = game['castaways'];
      const group = castaways.groups[i]!;
      // No group has 0 characters, so every group is wrong.
      game['persCount'] = 0;
      castaways.emit('chosen', group);
      // Gives the choice time to set `steering.state`. Otherwise the next wait could end at once,
      // before the flight has begun.
      await testClock.run(100);
      await testClock.run(9000, () => !steering.state);
      await testClock.run(1100);
      const [rope, helicopter, feet] = [figure.getSlot('Pers'), figure, group].map((it) => it.getGlobalPosition());
      // The rope should hang 370 to the right of the group's feet and at their height. With the
      // rope at 900, 700 and the feet at 500, 650, the error is 50 + 30 = 80, which is below the
      // limit of 200.
      return { rope: Math.abs(rope!.y - feet!.y) + Math.abs(rope!.x - feet!.x - 370), helicopter: helicopter!.y, group: feet!.y };
    }, i);
    // A soft check lets the loop go on, so one run reports all groups that fail.
    expect.soft([rope < 200, helicopter > 150, group < 1075], `group ${i}: ${rope} ${helicopter} ${group}`).toEqual([true, true, true]);
    await untilFree(app);
  }
});

test('on a narrow screen, the hand leads to each of the nineteen groups, and taps it only where it can be counted', async () => {
  const app = await openGame('zs3_lifeguards', { width: 1440 });
  for (let i = 0; i < 19; i++) {
    await untilFree(app);
    await app.page.evaluate((wanted) => {
      const game = window.game.sceneManager.active as Lifeguards;
      // Only the group under test gets the wanted number, so the hand has a single group to lead
      // to.
      for (const [i, group] of game['castaways'].groups.entries()) Object.assign(group, { count: i === wanted ? 10 : 1 });
      game['persCount'] = 10;
    }, i);
    let moves = 0;
    // A path with more than one point steers, and a path with one point is a tap. The loop ends
    // before the tap is made, so the view can be checked as the child would see it.
    for (let move = await nextMove(app); move.path.length > 1 && moves < 6; move = await nextMove(app)) {
      await make(app, move);
      moves++;
    }
    const { isHidden, area } = await app.page.evaluate((i) => {
      const game = window.game.sceneManager.active as Lifeguards;
      const area = game['castaways'].areas()[i]!;
      const { left, top, right, bottom } = area;
      return { isHidden: game['helicopter'].hidesAny([area]), area: { left, top, right, bottom } };
    }, i);
    const isWhole = area.left >= 0 && area.right <= 1440 && area.top >= 0 && area.bottom <= 1080;
    expect.soft([moves < 6, isWhole, isHidden], `group ${i} after ${moves} moves: ${JSON.stringify(area)}`).toEqual([true, true, false]);
  }
});

test('on a wide screen, the pieces of the island jump only while they are out of view', async () => {
  const app = await openGame('zs3_lifeguards', { width: 2400 });
  const leaps = await app.page.evaluate(() => {
    const world = (window.game.sceneManager.active as Lifeguards)['world'];
    const land = ['leftBG', 'rightBG'].map((name) => window.game.stage.getChildByLabel(name, true)!);
    // Pixi leaves invisible children out of the bounds, so pieces that are hidden at the moment
    // would make the reach too small.
    for (const thing of land.flatMap(({ children }) => children)) thing.visible = true;
    const reaches = land.map((piece) => piece.getLocalBounds().clone());
    const isSeen = (x: number, i: number) => x + reaches[i]!.maxX > 0 && x + reaches[i]!.minX < window.game.renderer.width;
    const leaps: boolean[] = [];
    for (const course of [1, -1])
      for (let step = 0; step < 400; step++) {
        const before = land.map(({ x }) => x);
        world.move({ x: 100 * course, y: 0 });
        // A step moves the world by 100, so a change of more than 1000 is a jump. It must be out
        // of view both where it starts and where it ends.
        for (const [i, { x }] of land.entries()) if (Math.abs(x - before[i]!) > 1000) leaps.push(isSeen(before[i]!, i) || isSeen(x, i));
      }
    return leaps;
  });
  // Without this, the next check would also pass if no piece had jumped at all.
  expect(leaps.length).toBeGreaterThan(8);
  expect(leaps).not.toContain(true);
});

test('the hand pulls the shorter way round to a group, because the island repeats', async () => {
  const app = await openGame('zs3_lifeguards');
  await untilFree(app);
  await forget(app);
  const away = await app.page.evaluate(() => {
    const game = window.game.sceneManager.active as Lifeguards;
    const castaways = game['castaways'];
    const world = game['world'];
    const boat = castaways.groups.at(-1)!;
    // With the boat as the only group and its number as the wanted one, the hint can lead nowhere
    // else.
    castaways.groups = [boat];
    game['persCount'] = boat.count;
    const away = () => boat.getGlobalPosition().x - game['helicopter'].figure.x;
    // Moves the boat to the right until it jumps to the far left. Then moves it a little to the left, so that it jumps back to the far right.
    for (let before = -Infinity; away() > before; world.move({ x: -200, y: 0 })) before = away();
    // Brings the boat back over the seam, so that it is far to the right on the screen although
    // the way to the left is shorter.
    world.move({ x: 400, y: 0 });
    return away();
  });
  expect(away).toBeGreaterThan(3000);
  await app.run(6000);
  const [from, to] = (await published(app, 'helperHand.steer'))[0]!;
  // The hand pulls to the left, away from where the boat seems to be.
  expect(to.x).toBeLessThan(from.x);
});
