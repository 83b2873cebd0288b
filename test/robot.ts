/** A robot that plays games by making each move that the helper hand shows. This proves that a game can be won and that its hints are right. */
import type { Container, Sprite } from 'pixi.js';
import type { HelperHand } from '../src/app/components/helperHand/helperHand.ts';
import type { GameBase } from '../src/engine/gameBase/index.ts';
import type { Point } from '../src/engine/utils/busEvents.ts';
import { line } from './hands.ts';
import type { App } from './openApp.ts';

/** The movement of a finger from the press to the release. */
export interface Move {
  /** Positions of the finger, one for each sixtieth of a second. A tap has only one position. */
  path: readonly Point[];
  /** How long the finger stays at the end of the path before it is lifted, in milliseconds. */
  holdMs?: number;
}

export interface Hint extends Move {
  kind: 'tap' | 'follow' | 'drag' | 'steer' | 'swipe' | 'draw';
  /** Whether the helper hand drags an object without showing a picture of it. This is a fault of the game. */
  isEmptyHanded?: boolean;
}

/**
 * The default export of a game's `play.moves.ts`. It returns moves that the robot cannot copy from the helper hand, for example because an object has
 * to be held for a while. The robot calls it for each hint, and every half second while there is no hint. If it returns undefined, the robot copies
 * the hint.
 */
export type OwnMoves = (app: App, hint?: Hint) => Promise<Move | undefined>;

/** The result of a move. */
export interface Answer {
  move: Move;
  /** Sounds that have been played since the start of the move. */
  sounds: readonly string[];
  /** Whether the dragged object returned to its start as soon as it was released. */
  flewHome: boolean;
}

interface PlayOptions {
  /** Whether the robot also makes mistakes. It starts with one mistake of each kind. After that, every fourth move is a mistake. */
  clumsy?: boolean;
  /** Time for which the robot watches the helper hand before it copies the move, in milliseconds. */
  watchMs?: number;
  /** Maximum number of correct moves. If the game is still not won after them, `play` throws an error. */
  most?: number;
  /** Called before each move. If it returns a description of a fault, `play` throws an error. */
  inspect?(move: Move): Promise<string | undefined>;
  /** Called with the result of each move. If it returns a description of a fault, `play` throws an error. */
  judge?(answer: Answer): string | undefined;
}

const PATIENCE_MS = 60_000;
const ASK_EVERY_MS = 500;
const MISTAKE_EVERY = 4;

const ownMoves = import.meta.glob<OwnMoves>('../src/app/scenes/games/*/play.moves.ts', { import: 'default' });

/** Plays the running game until the celebration starts. Returns the number of moves, without the robot's deliberate mistakes. */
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

/** Makes the next `count` correct moves. Returns as soon as the finger has been lifted after the last one. */
export async function makeMoves(app: App, count = 1): Promise<void> {
  for (let made = 0; made < count; made++) {
    const move = await waitForMove(app);
    if (!move) throw new Error(`The game is won after ${made} of ${count} moves.`);
    await make(app, move);
  }
}

/** Waits for the next correct move, and returns it without making it. */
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

/** Returns the next correct move, or undefined if the game is won. */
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

/** Saves a screenshot, and returns an error that describes the state of the game. */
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
    /** Returns the first hint that the hand has shown since the robot started to wait. */
    hint?: () => Hint;
    /** Object that the helper hand dragged in `hint`. */
    thing?: Container;
    /** The `scope` of the scene when it was won. A replay gives the scene a new `scope`, so that it no longer counts as won. */
    won?: object;
    /** State before the last move: the number of sounds played until then, and the object that the robot was about to drag. */
    stock: { sounds: number; carried?: Carried };
  };
}

/** An object that the robot drags, and whether it has left its place and returned there. */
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
      const isEmptyHanded = !!thing && isEmpty((helperHand as HelperHand)['pocket'].children[0] as Sprite);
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

    // Time from the release of an object until the robot checks whether it is back at its start, in milliseconds. Refused objects are back by then.
    // Tools that were used successfully also return, but later.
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

/** Runs in the page. Waits for a hint or for the celebration. Ignores hints after the game has called `finish`, because no more moves are needed. */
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

/** Runs in the page before each move. Returns the result of the previous move, and records the state before the next one. */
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

/** Returns the point moved by (dx, dy), but never so high that it touches the buttons at the top of the screen. */
const beside = ({ x, y }: Point, dx: number, dy: number): Point => ({ x: x + dx, y: Math.max(200, y + dy) });

/** Typical mistakes of small children, in the order in which the robot makes them. The later ones are more likely to be correct moves by accident. */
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
