/** A robot that plays games by copying the helper hand. This proves that a game can be won and that its hints are right. */
import type { Container, Sprite } from 'pixi.js';
import type { HelperHand } from '../src/app/components/helperHand/helperHand.ts';
import type { GameBase } from '../src/engine/gameBase/index.ts';
import type { Point } from '../src/engine/utils/busEvents.ts';
import { line } from './hands.ts';
import type { App } from './openApp.ts';

/** The movement of a finger from the press to the release. */
export interface Move {
  /** One point per frame. A tap has a single one. */
  path: readonly Point[];
  /** How long the finger stays at the end of the path before it is lifted, in milliseconds. */
  holdMs?: number;
}

export interface Hint extends Move {
  kind: 'tap' | 'follow' | 'drag' | 'steer' | 'swipe' | 'draw';
  /** Whether the hand drags a copy of an object, but nothing of it is visible. */
  isEmptyHanded?: boolean;
}

/**
 * The default export of a game's `play.moves.ts`, for moves that the hand cannot show: how long to hold an object, or strokes that the
 * game's own hand shows. It is called for each hint, and twice a second while there is none. If it returns undefined, the robot does what
 * the hand shows.
 */
export type OwnMoves = (app: App, hint?: Hint) => Promise<Move | undefined>;

/** The result of a move. */
export interface Answer {
  move: Move;
  /** Sounds that have been played since the move. */
  sounds: readonly string[];
  /** Whether a dragged object returned to its start immediately. */
  flewHome: boolean;
}

interface PlayOptions {
  /** Whether to make every kind of mistake at the start, and another one from time to time. */
  clumsy?: boolean;
  /** How long the robot watches the hand before it moves, in milliseconds. */
  watchMs?: number;
  /** Maximum number of moves. If the game is not won by then, the play fails. */
  most?: number;
  /** Called before each move, while the game waits for it. If it returns a fault, the play fails. */
  inspect?(move: Move): Promise<string | undefined>;
  /** Called with the result of each move. If it returns a fault, the play fails. */
  judge?(answer: Answer): string | undefined;
}

const PATIENCE_MS = 60_000;
const ASK_EVERY_MS = 500;
const MISTAKE_EVERY = 4;

const ownMoves = import.meta.glob<OwnMoves>('../src/app/scenes/games/*/play.moves.ts', { import: 'default' });

/** Plays the running game until the celebration starts, and returns the number of moves without mistakes. */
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

/** Makes the next right moves, and returns as soon as the finger has been lifted after the last. */
export async function makeMoves(app: App, count = 1): Promise<void> {
  for (let made = 0; made < count; made++) {
    const move = await waitForMove(app);
    if (!move) throw new Error(`The game is won after ${made} of ${count} moves.`);
    await make(app, move);
  }
}

/** Waits for the next right move and returns it without making it. */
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

/** Returns the next right move, or undefined if the game is won. */
export async function waitForMove(app: App, watchMs = 0): Promise<Move | undefined> {
  const id = await app.page.evaluate(watchHints);
  const own = await ownMoves[`../src/app/scenes/games/${id}/play.moves.ts`]?.();
  const ms = own ? ASK_EVERY_MS : PATIENCE_MS;
  for (let waited = 0; waited < PATIENCE_MS; waited += ms) {
    const { isWon, isFinished, shown } = await app.page.evaluate(waitForHint, { ms, watchMs });
    if (isWon) return undefined;
    if (isFinished) continue;
    if (shown?.isEmptyHanded) throw await stuck(app, 'shows a helper hand that drags an empty picture');
    const hint = shown?.path.length === 2 ? { ...shown, path: line(shown.path[0]!, shown.path[1]!) } : shown;
    const move = (await own?.(app, hint)) ?? hint;
    if (move) return move;
  }
  throw await stuck(
    app,
    `is not won, and for a minute ${own ? 'neither the hand nor play.moves.ts has given a move' : 'the hand has shown nothing'}`,
  );
}

/** Returns an error that describes the state of the game, and saves a picture of it. */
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
    /** The hint that the hand has shown since the robot started to wait, and the object that the hand dragged. */
    hint?: () => Hint;
    thing?: Container;
    /** Scope of the play whose celebration has started. */
    won?: object;
    /** The number of sounds played before the last move, and the object that it dragged. */
    stock: { sounds: number; carried?: Carried };
  };
}

/** An object that the robot drags as the hand has shown. */
interface Carried {
  isHome(): boolean;
  hasLeft: boolean;
  flewHome: boolean;
}

/** Runs in the page. Records what the hand shows and whether the celebration has started. Returns the game's ID. */
export function watchHints(): string {
  const { broadcast, sceneManager, helperHand, renderer } = window.game;
  if (!globalThis.robot) {
    globalThis.robot = { stock: { sounds: 0 } };
    const isEmpty = ({ texture }: Sprite) =>
      !renderer.renderer.extract.pixels(texture).pixels.some((value, i) => i % 4 === 3 && value > 127);
    const show = (kind: Hint['kind'], way: () => Point[], { thing, holdMs }: { thing?: Container; holdMs?: number } = {}) => {
      if (robot.hint || !(helperHand as HelperHand).visible) return;
      // Only the first test of a file draws the object in the hand.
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

    // An object that the game refuses is back at its start within this time. A tool that has been used returns later.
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

/** Runs in the page. Between `finish` and the celebration, there are no more moves. */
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

/** Runs in the page when the next move is known. Returns the result of the last one. */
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

/** Returns a point next to another one, but below the buttons at the top. */
const beside = ({ x, y }: Point, dx: number, dy: number): Point => ({ x: x + dx, y: Math.max(200, y + dy) });

/** Typical mistakes of small children. Those that are least likely to advance a game come first. */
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
