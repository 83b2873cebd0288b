import { expect, test } from 'vitest';
import type { Point } from '../src/engine/utils/busEvents.ts';
import { findMisleadingSign, openEyes, type Sign } from './eyes.ts';
import { type App, enterGame, leaveGame, lockPhone, openGame, replayGame } from './openApp.ts';
import { type Answer, type Hint, type Move, make, play, waitForMove } from './robot.ts';
import { humming } from './witness.ts';

/** Key of a sound, or a pattern for several keys. */
type Key = string | RegExp;

export interface Expected {
  /** Number of moves needed to win the game without a mistake. If the number is random, its minimum and maximum. */
  moves: number | readonly [least: number, most: number];
  /** Words that are always spoken before the game is won. */
  says: readonly Key[];
  /**
   * Sounds in the game's manifest that the test does not have to hear, for example answers to taps on the scenery, or sounds that are chosen at
   * random.
   */
  unheard?: readonly Key[];
  /**
   * Sounds in the manifest that the game plays after a mistake. The test fails if it hears one of them after a correct move. The sounds in `REFUSALS`
   * need not be listed here.
   */
  refuses?: readonly Key[];
  /** Whether the game has music. The default is true. */
  music?: boolean;
  /** Sounds that may loop during the game, for example a motor. */
  loops?: readonly Key[];
  /** Sounds that may loop during the game and may continue during the celebration. */
  ambience?: readonly Key[];
  /**
   * The sign with which the game shows what the child should take. Before each move, the test checks that the helper hand takes an object that
   * matches the sign.
   */
  sign?: Sign;
}

/** Sounds that follow a mistake in any game: an unhappy cry, "not this one", or "try again". */
const REFUSALS = [/nedovolen/i, /^mascot_(cross|baby_no)$/, /^wrong_\d$/];

/**
 * Widths of the screen on real devices. A game is played on one device of each kind. Its name decides on which one, so that all games together are
 * played on all devices, and a play can be repeated. `frameTimes` are the durations of the frames: 60 a second, 30 unevenly, and 20.
 */
const DEVICES = {
  /** 4:3, and the shapes of today's large and small iPads. */
  tablets: { widths: [1440, 1546, 1645], frameTimes: [1000 / 60] },
  /** 20:9, 19.5:9 and 19:9. */
  phones: { widths: [2400, 2340, 2280], frameTimes: [...Array<number>(4).fill(1000 / 30), 50] },
  /** 16:9, 16:10 and 18:9. */
  others: { widths: [1920, 1728, 2160], frameTimes: [50] },
};

/** Time for which the finger holds still, in milliseconds. It is long enough for the helper hand to give a hint. */
const HOLD_MS = 5500;

/**
 * Defines the tests that every game has to pass. It must be possible to win the game by touch on screens of several widths, in spite of mistakes and
 * interruptions. Afterwards, the game must leave nothing in memory.
 */
export function winnable(id: string, expected: Expected): void {
  const [least, most] = typeof expected.moves === 'number' ? [expected.moves, expected.moves] : expected.moves;
  const turn = [...id].reduce((sum, letter) => sum + letter.charCodeAt(0), 0) % 3;
  // The seed does not depend on the device, so that a game makes the same random choices on all of them.
  const choose = ({ widths, frameTimes }: (typeof DEVICES)['tablets']) => ({ width: widths[turn]!, seed: widths[0]!, frameTimes });
  const [tablet, phone, other] = [choose(DEVICES.tablets), choose(DEVICES.phones), choose(DEVICES.others)];
  /**
   * Makes the first move that the helper hand shows, but only if the game needs more than two moves. The tests start another move afterwards, which
   * must not win the game.
   */
  const makeFirstMove = async (app: App) => {
    const move = await waitForMove(app);
    if (move && least > 2) await make(app, move);
  };
  const judge = (answer: Answer) => refusalIn(answer, expected);
  const winCarefully = async (app: App) => {
    const { loops = [], ambience = [], sign } = expected;
    const straysBeside = async (allowed: readonly Key[]) => (await humming(app)).filter((sound) => !isAmong(sound, allowed));
    const inspect = async (move: Move | Hint) => {
      const strays = await straysBeside([...loops, ...ambience]);
      if (strays.length) return `plays loops that it should not, or music that is louder than words: ${strays.join(' ')}`;
      // Steering moves do not take an object, so there is nothing to compare with the sign.
      if (!sign || ('kind' in move && move.kind === 'steer')) return undefined;
      return app.page.evaluate(findMisleadingSign, { ...sign, way: move.path });
    };
    await app.page.evaluate(openEyes);
    expect.soft(await play(app, { most, inspect, judge }), 'moves that won the game').toBeGreaterThanOrEqual(least);
    expect.soft(await straysBeside(ambience), 'sounds that still loop after the end').toEqual([]);
    if (sign)
      expect.soft(await app.page.evaluate(() => globalThis.memory?.taken), 'objects that were taken as the sign shows').toBeGreaterThan(0);
    await expectSounds(app, expected);
  };

  test(`${id} is won with the expected moves, music and words, on a screen of ${tablet.width}`, async () => {
    await winCarefully(await openGame(id, tablet));
  });

  test(`${id} is won after a replay with a finger down, on a screen of ${phone.width}`, async () => {
    const app = await openGame(id, phone);
    await makeFirstMove(app);
    await whileHolding(app, () => replayGame(app));
    await winCarefully(app);
  });

  test(`${id} is won in spite of mistakes and a locked phone, can be played again and leaves nothing behind, on a screen of ${other.width}`, async () => {
    const app = await openGame(id, other);
    await whileHolding(app, () => leaveGame(app));
    const once = await burdenOfMap(app);

    await enterGame(app, id);
    await lockPhone(app);
    await makeFirstMove(app);
    await lockPhone(app);
    await play(app, { clumsy: true, most: 2 * most + 10 });

    await replayGame(app);
    await makeFirstMove(app);
    for (const ms of [300, 2000]) {
      await replayGame(app);
      await app.run(ms);
    }
    await whileHolding(app, () => leaveGame(app));
    expect(await burdenOfMap(app)).toEqual({ ...once, textures: expect.toSatisfy((count) => count <= once.textures) });
  });
}

const isAmong = (sound: string, keys: readonly Key[]) => keys.some((key) => (typeof key === 'string' ? sound === key : key.test(sound)));

/** Returns a description of how the game refused a correct move, or undefined if the game accepted it. */
function refusalIn({ move, sounds, flewHome }: Answer, { refuses = [] }: Expected): string | undefined {
  const refusals = sounds.filter((sound) => isAmong(sound, [...refuses, ...REFUSALS]));
  // Some objects return to their place even after a correct move, for example if they have to be held under water for a while.
  if (flewHome && !move.holdMs) refusals.push('what was carried flying home');
  if (!refusals.length) return undefined;
  const [from, to] = [move.path[0]!, move.path.at(-1)!].map(({ x, y }) => `(${Math.round(x)}, ${Math.round(y)})`);
  const shown = move.path.length > 1 ? `the way from ${from} to ${to}` : `the tap at ${from}`;
  return `refuses ${shown}, which the hand has shown: ${[...new Set(refusals)].join(' ')}`;
}

async function expectSounds({ page }: App, { says, unheard = [], refuses = [], music = true }: Expected): Promise<void> {
  const { sounds, manifest } = await page.evaluate(() => ({ sounds: witness.sounds, manifest: witness.manifest }));
  const isHeard = (key: Key) => sounds.some((sound) => isAmong(sound, [key]));
  const unsaid = says.filter((key) => !isHeard(key));
  const unplayed = manifest.sound.filter((sound) => !isHeard(sound) && !isAmong(sound, [...unheard, ...refuses]));
  expect.soft(manifest.music.some(isHeard), 'music was played').toBe(music);
  expect.soft(unsaid, `words that were not said (heard: ${[...new Set(sounds)].join(' ')})`).toEqual([]);
  expect.soft(unplayed, 'sounds of the manifest that were neither played nor named as `unheard`').toEqual([]);
}

/**
 * Starts the next move, and then holds the finger still until the helper hand has given a hint. Then calls `interrupt`, and finally lifts the finger.
 */
async function whileHolding(app: App, interrupt: () => Promise<void>): Promise<void> {
  const { hands } = app;
  const move = await waitForMove(app);
  if (typeof move !== 'object') return interrupt();
  const begun = move.path.slice(0, Math.ceil(move.path.length / 4));
  const { x, y } = begun.at(-1)!;
  await hands.press(begun[0]!);
  await hands.slide(begun.slice(1));
  await app.page.evaluate((ms) => testClock.run(ms, () => robot.won === window.game.sceneManager.active!.scope), HOLD_MS);
  const goal = move.path.at(-1)!;
  await expectArrowToPoint(app, { x: goal.x - x, y: goal.y - y });
  await interrupt();
  await hands.move({ x: x + 5, y });
  await hands.lift();
}

/**
 * Some games show an arrow when the child holds an object for a while. Expects that this arrow points to the place to which the helper hand has
 * dragged the object. `way` is the vector from the finger to the end of the hand's path.
 */
async function expectArrowToPoint({ page }: App, way: Point): Promise<void> {
  const distance = await page.evaluate((way) => {
    const arrow = witness.events.filter(({ name }) => name === 'helperHand.arrow').at(-1)?.args[0] as Point | undefined;
    if (!arrow || !robot.thing) return 0;
    const { x, y } = robot.thing.getGlobalPosition();
    return Math.hypot(x + way.x - arrow.x, y + way.y - arrow.y);
  }, way);
  expect.soft(distance, 'distance from the arrow to the place that the hand has shown').toBeLessThan(150);
}

/** Counts the objects in memory by kind, while the map is shown. First waits until the map's music has started and its icons stand still. */
async function burdenOfMap(app: App) {
  await app.run(5000);
  return app.page.evaluate(() => window.game.count());
}
