/*
 * Plays the game in a page and checks how the characters hide, how the trolleys fill and how the
 * pantry answers taps. Each test opens its own game, acts through the robot or the hands, lets
 * time pass, and then mostly compares the sounds that were heard. What sounds cannot tell is read
 * from the active scene inside the page. Functions that run there get their values as arguments,
 * as they cannot reach variables of the test.
 */
import type { Container } from 'pixi.js';
import { expect, test } from 'vitest';
import type { Spine } from '#engine/animations/spine';
import { line } from '#test/hands';
import { type App, openGame } from '#test/openApp';
import { make, makeMoves, nextMove, play } from '#test/robot';
import { winnable } from '#test/winnable';
import { forget, heard } from '#test/witness';
import { placeholder, type Spot, spawnPointParam } from './config.ts';
import type ZS2HideAndSeek from './entry.ts';

// The `-tap` sounds belong to the things of the pantry, which have a test of their own below.
winnable('zs2_hideAndSeek', {
  moves: [7, 9],
  says: [/^pers_name_/, /^correct_/, 'number_1', 'number_4'],
  unheard: [/-tap$/],
  sign: { on: 'targetFood', tells: 'picture' },
});

/**
 * Runs in the page. Returns the indices of the spots at which the feet of a character that peeks out are visible. The tip of a shoe does not count.
 */
function findBareFeet(spots: readonly Spot[]): number[] {
  const game = window.game.sceneManager.active as ZS2HideAndSeek;
  const { extract } = window.game.renderer.renderer;
  // Keeps one character of each kind, since a map holds only the last value for a key.
  const kinds = new Map(game['company']['hiders'].map((hider) => [hider.getType(), hider]));
  const isBare = (foot: Container): boolean => {
    const frame = foot.getBounds().rectangle;
    // Takes the same picture with the foot and without it. A covered foot makes no difference. The
    // first pass has to set `renderable` back to true, as an earlier call left it false.
    const [seen, without] = [true, false].map((renderable) => {
      foot.renderable = renderable;
      return extract.pixels({ target: game.root, frame }).pixels;
    });
    // Counts colour values that differ by more than 8, and calls the foot bare above a tenth of
    // them. A frame of 600 pixels has 2400 values, so more than 240 must change.
    return seen!.filter((value, i) => Math.abs(value - without![i]!) > 8).length > 0.1 * seen!.length;
  };
  return [...spots.keys()].filter((i) =>
    [...kinds.values()].some((hider) => {
      // The character becomes a child of the spot's own node, so that it is drawn at the same
      // depth as in play, behind the things that should cover it.
      game.content[`persSpawn${i}`]!.addChild(hider);
      Object.assign(hider, { visible: true, scale: 0.3, angle: spots[i]!.angle, position: spots[i]!.out });
      const feet = ['HAIR3_DOP', 'HAIR4_DOP'].map((name) => hider.getAnimation().getSlot(name));
      const isSeen = feet.some(isBare);
      // Hides the character again, or it could cover the feet of the next one.
      hider.visible = false;
      return isSeen;
    }),
  );
}

/**
 * Waits until a character peeks out, and returns its position. If `isWanted`, the trolley with the index `level` has to ask for this character.
 * Otherwise, it must not ask for it.
 */
const somebodyOut = ({ page }: App, who: { level: number; isWanted: boolean }) =>
  page.evaluate(async ({ level, isWanted }) => {
    const game = window.game.sceneManager.active as ZS2HideAndSeek;
    const { kind } = game['orders'][level]!;
    // Only a character that is out has the event mode `static`. One that is being dragged is left
    // out, since another finger already holds it.
    const find = () =>
      game['company']['hiders'].find((it) => it.eventMode === 'static' && !it.dragInProgress && (it.getType() === kind) === isWanted);
    await testClock.run(30_000, () => !!find());
    const { x, y } = find()!.getGlobalPosition();
    return { x, y };
  }, who);
const unwanted = (app: App) => somebodyOut(app, { level: 0, isWanted: false });

test('a trolley takes only its own kind, and each counts from one', async () => {
  const app = await openGame('zs2_hideAndSeek');
  // The path of a right move ends at the trolley, so its last point serves as the goal for the
  // wrong character too.
  const goal = (await nextMove(app)).path.at(-1)!;
  await make(app, { path: line(await unwanted(app), goal) });
  await app.run(1500);
  expect(await heard(app, /^(pers_name|wrong|correct|number)_/)).toEqual([
    expect.stringMatching(/^pers_name/),
    expect.stringMatching(/^wrong/),
  ]);

  await makeMoves(app, 1);
  await play(app);
  // The digits are the counts of three trolleys in a row: 1, then 1 2 with perhaps a 3, then 1 2 3
  // 4 with perhaps a 5. This makes 7 to 9 characters in all.
  expect((await heard(app, /^number_/)).join('').replaceAll('number_', '')).toMatch(/^1123?12345?$/);
});

test('a character stays out until the helper hand has shown the way to the trolley', async () => {
  const app = await openGame('zs2_hideAndSeek');
  expect(await play(app, { watchMs: 3500 })).toBeLessThanOrEqual(9);
});

test('characters peek out for about a second, and at least every fourth one is wanted', async () => {
  // The helper hand is off because it keeps a character out for longer, which would spoil the
  // measured times.
  const app = await openGame('zs2_hideAndSeek', { prefs: { 'helperHand.enabled': 'false' } });
  const peeks = await app.page.evaluate(async () => {
    const game = window.game.sceneManager.active as ZS2HideAndSeek;
    const peeks: { isWanted: boolean; ms: number }[] = [];
    const hiders = game['company']['hiders'].map((hider) => ({ hider, since: 0 }));
    // The callback returns false each time, so the clock runs for the whole minute. `since` holds
    // the moment a character came out, and 0 means that it is hidden. A peek is recorded only when
    // it ends.
    await testClock.run(60_000, () => {
      for (const it of hiders) {
        const isOut = it.hider.eventMode === 'static';
        if (isOut) it.since ||= testClock.now;
        else if (it.since) {
          peeks.push({ isWanted: it.hider.getType() === game['orders'][0]!.kind, ms: testClock.now - it.since });
          it.since = 0;
        }
      }
      return false;
    });
    return peeks;
  });
  expect(peeks.length).toBeGreaterThan(15);
  for (const { ms } of peeks) expect(ms).toSatisfy((ms: number) => ms > 970 && ms < 1350);
  // Turns the peeks into a string such as `W..W...W`, in which four dots in a row would mean four
  // unwanted characters one after another.
  expect(peeks.map(({ isWanted }) => (isWanted ? 'W' : '.')).join('')).not.toContain('....');
});

test('the feet of characters that peek out are covered', async () => {
  const app = await openGame('zs2_hideAndSeek');
  expect(await app.page.evaluate(findBareFeet, spawnPointParam)).toEqual([]);
});

test('characters that peek out from behind the cheese are also behind its shelf', async () => {
  const app = await openGame('zs2_hideAndSeek');
  const [shelf, shelfWithCharacters] = await app.page.evaluate(({ angle, out }) => {
    const game = window.game.sceneManager.active as ZS2HideAndSeek;
    const place = game.content.persSpawn6!;
    for (const hider of game['company']['hiders'])
      Object.assign(place.addChild(hider), { visible: true, scale: 0.3, angle, position: out });
    // A small fixed piece of the screen at the shelf under the cheese. It is rendered without the
    // characters and then with them, and has to stay the same in every value.
    const frame = Object.assign(game.root.getBounds().rectangle, { x: 950, y: 160, width: 110, height: 55 });
    return [false, true].map((visible) => {
      place.visible = visible;
      return window.game.renderer.renderer.extract.pixels({ target: game.root, frame }).pixels.join();
    });
  }, spawnPointParam[6]!);
  expect(shelfWithCharacters === shelf).toBe(true);
});

test.each([1440, 2340])('each thing of the pantry answers a tap where it is seen, once at a time, on a surface of %i', async (width) => {
  const app = await openGame('zs2_hideAndSeek', { width });
  // Maps each sound to the figure and the part to tap. The order counts, as the sounds are
  // expected in the order of the keys. The cat is called by tapping a sausage.
  const things = {
    'tomatos-tap': ['tomatosSpine', 'jar'],
    'bidon-tap': ['bidonSpine', 'can'],
    'barrel-tap': ['bochkaSpine', 'body'],
    'bottle-tap': ['bottleSpine', 'body'],
    'bochka-water-tap': ['kranSpine', 'pipe'],
    'spider-tap': ['spiderSpine', 'body'],
    'cat-tap': ['sausageSpine', 'link2'],
  };
  const places = await app.page.evaluate((things) => {
    const game = window.game.sceneManager.active as ZS2HideAndSeek;
    // Removes all characters, so that none of them covers the things.
    game['company']['hiders'] = [];
    return things.map(([node, slot]) => {
      const { x, y, width, height } = game.content.get<Spine>(node!)!.getSlot(slot!).getBounds();
      return { x: x + width / 2, y: y + height / 2 };
    });
  }, Object.values(things));
  const tapAllTwice = async () => {
    await forget(app);
    // Taps each place twice in a row. The second tap comes while the thing is still moving and
    // must not make another sound.
    for (const place of places.flatMap((place) => [place, place])) await app.hands.tap(place);
    return heard(app, /-tap$/);
  };
  expect(await tapAllTwice()).toEqual(Object.keys(things));
  // Longer than the longest clip, the cat's 4.8 seconds, so everything is at rest again. Only the
  // spider has gone for good.
  await app.run(5500);
  expect(await tapAllTwice()).toEqual(Object.keys(things).filter((sound) => sound !== 'spider-tap'));
});

test('a character that is held when a trolley gets full slips away, and can still be brought to its own trolley', async () => {
  const app = await openGame('zs2_hideAndSeek');
  const { hands } = app;
  const { path } = await nextMove(app);
  await hands.press(path[0]!);
  // The second character is looked up while the first is held, so that both fingers are busy when
  // the trolley gets full.
  const other = await unwanted(app);
  await hands.move(path.at(-1)!);
  await hands.press(other, 1);
  await app.run(500);
  await hands.move(path.at(-1)!, 1);
  await app.run(4500);
  expect(await heard(app, /^(pers_name|correct|number)_/), 'who is caught meanwhile waits with its name').toEqual(
    ['pers_name', 'correct', 'number', 'pers_name'].map((word) => expect.stringContaining(word)),
  );
  for (const finger of [0, 1]) await hands.move({ ...path.at(-1)!, x: 860 }, finger);
  for (const finger of [0, 1]) await hands.lift(finger);
  await app.run(2000);
  expect(await heard(app, /^number_/)).toEqual(['number_1']);
  // At least 7 characters are needed in a game and one is already in, which leaves 6 or more.
  expect(await play(app)).toBeGreaterThanOrEqual(6);
});

test('a character that is caught while another one gets in lights up the next silhouette', async () => {
  const app = await openGame('zs2_hideAndSeek');
  const { hands, page } = app;
  // Fills the first trolley, which has a single seat. The second one has at least two, so another
  // character of the same kind can be caught while the first gets in.
  await makeMoves(app, 1);
  const { path } = await nextMove(app);
  await hands.press(path[0]!);
  const second = await somebodyOut(app, { level: 1, isWanted: true });
  await hands.move(path.at(-1)!);
  await hands.press(second, 1);
  await app.run(1500);
  const tints = await page.evaluate(() =>
    (window.game.sceneManager.active as ZS2HideAndSeek)['trolley']['seats'].map(({ shadow }) => shadow.tint),
  );
  // The first silhouette has its normal colour again, and the second is lit for the character
  // still in the hand.
  expect(tints.slice(0, 2)).toEqual([placeholder.color, placeholder.colorOnSelect]);
});
