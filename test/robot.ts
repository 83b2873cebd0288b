/** A robot that plays as a child does who copies the helper hand. So each game shows that it can be won, and that its hints are right. */
import type { Container, Sprite } from 'pixi.js';
import type { HelperHand } from '../src/app/components/helperHand/helperHand.ts';
import type { GameBase } from '../src/engine/gameBase/index.ts';
import type { Point } from '../src/engine/utils/busEvents.ts';
import { line } from './hands.ts';
import type { App } from './openApp.ts';

/** What one finger does between coming down and leaving. */
export interface Move {
  /** One point for each frame; a tap has one. */
  path: readonly Point[];
  /** So long the finger rests at the end before it leaves. */
  holdMs?: number;
}

export interface Hint extends Move {
  kind: 'tap' | 'follow' | 'drag' | 'steer' | 'swipe' | 'draw';
  /** The hand should carry a copy of something, but nothing of it is seen. */
  isEmptyHanded?: boolean;
}

/**
 * The default export of a game's `play.moves.ts`, where the hand cannot show everything: how long to hold a thing, or the strokes that
 * the game's own hand shows. It is asked at each hint, and without one twice a second; with no answer the robot does what the hand shows.
 */
export type OwnMoves = (app: App, hint?: Hint) => Promise<Move | undefined>;

/** What has come of a move. */
export interface Answer {
  move: Move;
  /** What was heard from then on. */
  sounds: readonly string[];
  /** Whether a thing that was carried as the hand had shown flew home at once. */
  flewHome: boolean;
}

interface PlayOptions {
  /** Makes every kind of mistake at first, and one more now and then. */
  clumsy?: boolean;
  /** So long the robot watches the hand before it moves. */
  watchMs?: number;
  /** A game that is not won by so many moves is stuck. */
  most?: number;
  /** Asked before each move, while the game waits for it. The play ends there when it finds a fault with what is seen or heard. */
  inspect?(move: Move): Promise<string | undefined>;
  /** Told what has come of each move. The play ends there when it finds a fault with that. */
  judge?(answer: Answer): string | undefined;
}

const PATIENCE_MS = 60_000;
const ASK_EVERY_MS = 500;
const MISTAKE_EVERY = 4;

const ownMoves = import.meta.glob<OwnMoves>('../src/app/scenes/games/*/play.moves.ts', { import: 'default' });

/** Plays the game on the screen until the celebration begins, and tells how many moves that took, mistakes aside. */
export async function play(app: App, { clumsy = false, watchMs = 0, most = 150, inspect, judge }: PlayOptions = {}): Promise<number> {
  let moves = 0;
  let mistakes = 0;
  let last: Move | undefined;
  for (let turn = 1; ; turn++) {
    const move = await waitForMove(app, watchMs);
    const answer = await app.page.evaluate(takeStock);
    const fault = (last && judge?.({ move: last, ...answer })) ?? (move && (await inspect?.(move)));
    if (fault) throw await stuck(app, fault);
    if (!move) return moves;
    if (moves === most) throw await stuck(app, `is not won after ${most} moves`);
    last = move;
    if (clumsy && (mistakes < MISTAKES.length || turn % MISTAKE_EVERY === 0)) {
      await MISTAKES[mistakes++ % MISTAKES.length]!(app, move.path);
    } else {
      await make(app, move);
      moves++;
    }
  }
}

/** Makes the next right moves, and returns as soon as the finger has left after the last. */
export async function makeMoves(app: App, count = 1): Promise<void> {
  for (let made = 0; made < count; made++) {
    const move = await waitForMove(app);
    if (!move) throw new Error(`The game is won after ${made} of ${count} moves.`);
    await make(app, move);
  }
}

/** Waits for the next right move and tells it without making it. */
export async function nextMove(app: App): Promise<Move> {
  const move = await waitForMove(app);
  if (!move) throw new Error('The game is won already.');
  return move;
}

export async function make(app: App, { path, holdMs }: Move): Promise<void> {
  await app.hands.press(path[0]!);
  await app.hands.slide(path.slice(1));
  if (holdMs) await app.run(holdMs);
  await app.hands.lift();
}

/** Gives nothing when the game is won. */
export async function waitForMove(app: App, watchMs = 0): Promise<Move | undefined> {
  const id = await app.page.evaluate(watchHints);
  const own = await ownMoves[`../src/app/scenes/games/${id}/play.moves.ts`]?.();
  const ms = own ? ASK_EVERY_MS : PATIENCE_MS;
  for (let waited = 0; waited < PATIENCE_MS; waited += ms) {
    const { isWon, isFinished, shown } = await app.page.evaluate(waitForHint, { ms, watchMs });
    if (isWon) return undefined;
    if (isFinished) continue;
    if (shown?.isEmptyHanded) throw await stuck(app, 'has the hand drag an empty picture');
    const hint = shown?.path.length === 2 ? { ...shown, path: line(shown.path[0]!, shown.path[1]!) } : shown;
    const move = (await own?.(app, hint)) ?? hint;
    if (move) return move;
  }
  throw await stuck(
    app,
    `is not won, and for a minute ${own ? 'neither the hand nor play.moves.ts has had a move' : 'the hand has shown nothing'}`,
  );
}

/** Tells where the game stands, and saves a picture of it. */
async function stuck(app: App, how: string): Promise<Error> {
  const { name, width, sounds, events } = await app.page.evaluate(() => {
    const { sceneManager, renderer } = window.game;
    return { name: sceneManager.active!.name, width: renderer.width, ...witness };
  });
  const picture = `.cache/stuck/${name.replace('game_', '')}-${width}.png`;
  await app.screenshot(picture);
  const placesOf = (event: string) =>
    events.filter(({ name }) => name === event).map(({ args: [at] }) => `(${Math.round((at as Point).x)}, ${Math.round((at as Point).y)})`);
  const presses = placesOf('input.clickStart');
  const last = (all: string[]) => [...new Set(all.slice(-200).reverse())].slice(0, 8).reverse().join(' ');
  return new Error(
    [
      `${name} ${how}. See ${picture}`,
      `${presses.length} touches, the last from ${presses.slice(-4).join(' ')} to ${placesOf('input.click').slice(-4).join(' ')}`,
      `last sounds: ${last(sounds)}`,
      `last events: ${last(events.map(({ name }) => name).filter((name) => !name.startsWith('input.')))}`,
      ...app.complaints.slice(0, 1),
    ].join('\n'),
  );
}

declare global {
  var robot: {
    /** What the hand has shown since the robot began to wait, and the thing that it carried. */
    hint?: () => Hint;
    thing?: Container;
    /** The play whose celebration has begun. */
    won?: object;
    /** Since the last move. */
    stock: { sounds: number; carried?: Carried };
  };
}

/** A thing that the robot carries as the hand has shown it. */
interface Carried {
  isHome(): boolean;
  hasLeft: boolean;
  flewHome: boolean;
}

/** In the page: remembers what the hand shows, and whether the celebration has begun. Gives the game's id. */
export function watchHints(): string {
  const { broadcast, sceneManager, helperHand, renderer } = window.game;
  if (!globalThis.robot) {
    globalThis.robot = { stock: { sounds: 0 } };
    const isEmpty = ({ texture }: Sprite) =>
      !renderer.renderer.extract.pixels(texture).pixels.some((value, i) => i % 4 === 3 && value > 127);
    const show = (kind: Hint['kind'], way: () => Point[], { thing, holdMs }: { thing?: Container; holdMs?: number } = {}) => {
      if (robot.hint || !(helperHand as HelperHand).visible) return;
      // Only a file's first test paints what the hand carries.
      const isEmptyHanded = !!thing && !globalThis.unsentPictures && isEmpty((helperHand as HelperHand)['pocket'].children[0] as Sprite);
      robot.hint = () => ({ kind, path: way().map(({ x, y }) => ({ x, y })), holdMs, isEmptyHanded });
      robot.thing = thing;
    };
    broadcast.subscribe('helperHand.tap', (at) => show('tap', () => [at]));
    broadcast.subscribe('helperHand.follow', (thing) => show('follow', () => [thing]));
    broadcast.subscribe('helperHand.drag', (from, to, _ms, thing) => show('drag', () => [from, to], { thing }));
    broadcast.subscribe('helperHand.steer', (from, to, holdMs) => show('steer', () => [from, to], { holdMs }));
    broadcast.subscribe('helperHand.swipe', (from, to, _ms, thing) => show('swipe', () => [from, to], { thing }));
    broadcast.subscribe('helperHand.draw', (path) =>
      show('draw', () => {
        const origin = path._waypointsContainer?.getGlobalPosition() ?? { x: 0, y: 0 };
        const start = path.currentProgress;
        const steps = Math.ceil((path.getTotalLength() * (1 - start)) / 30) || 1;
        return Array.from({ length: steps + 1 }, (_, i) => {
          const { x, y } = path.getPointAt(start + ((1 - start) * i) / steps);
          return { x: origin.x + x, y: origin.y + y };
        });
      }),
    );
    broadcast.subscribe('fanfares.show', () => (robot.won = sceneManager.active!.scope));

    // What a game does not take is home again within this time; a tool that has done its work stays longer.
    const HOMING_MS = 800;
    broadcast.subscribe('input.hold', () => {
      const { carried } = robot.stock;
      if (carried) carried.hasLeft ||= !carried.isHome();
    });
    broadcast.subscribe('input.click', () => {
      const { carried } = robot.stock;
      if (carried) setTimeout(() => (carried.flewHome = carried.isHome()), HOMING_MS);
    });
  }
  robot.hint = robot.thing = undefined;
  return sceneManager.active!.name.replace('game_', '');
}

/** In the page. Between `finish` and the celebration nothing is left to do. */
async function waitForHint({ ms, watchMs }: { ms: number; watchMs: number }) {
  const scene = window.game.sceneManager.active as GameBase;
  const isWon = () => robot.won === scene.scope;
  const isFinished = () => scene.stage !== 'started';
  await testClock.run(ms, () => isWon() || (!!robot.hint && !isFinished()));
  if (robot.hint) await testClock.run(watchMs, isWon);
  const shown = isFinished() ? undefined : robot.hint?.();
  robot.hint = undefined;
  return { isWon: isWon(), isFinished: isFinished(), shown };
}

/** In the page: what has come of the last move, now that the next is known. */
function takeStock(): Omit<Answer, 'move'> {
  const { stock, thing } = robot;
  const { carried } = stock;
  const sounds = witness.sounds.slice(stock.sounds);
  robot.stock = { sounds: witness.sounds.length };
  if (thing && !thing.destroyed) {
    const { parent, x, y } = thing;
    const isHome = () => !thing.destroyed && thing.parent === parent && Math.hypot(thing.x - x, thing.y - y) < 20;
    robot.stock.carried = { isHome, hasLeft: false, flewHome: false };
  }
  return { sounds, flewHome: !!carried?.hasLeft && carried.flewHome };
}

/** Clear of the buttons at the top. */
const beside = ({ x, y }: Point, dx: number, dy: number): Point => ({ x: x + dx, y: Math.max(200, y + dy) });

/** What small hands do before they do the right thing. Those that are least likely to get a game further come first. */
const MISTAKES: ((app: App, path: readonly Point[]) => Promise<void>)[] = [
  async function isInterrupted({ hands }, path) {
    await hands.press(path[0]!);
    await hands.move(path[Math.floor(path.length / 2)]!);
    await hands.cancel();
  },
  async function usesTheWholeHand({ hands }, [at]) {
    for (const finger of [0, 1, 2, 3]) await hands.press(beside(at!, 60 * finger - 90, 40 * finger - 60), finger);
    for (const finger of [2, 0, 3, 1]) await hands.move(beside(at!, 80 * finger, 60), finger);
    for (const finger of [1, 3, 0, 2]) await hands.lift(finger);
  },
  async function tapsTwice({ hands }, [at]) {
    await hands.tap(at!);
    await hands.tap(at!);
  },
  async function letsGoHalfWay({ hands }, path) {
    await hands.trace(path.slice(0, Math.ceil(path.length / 2)));
  },
];
