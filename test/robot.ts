import type { Point } from '../src/engine/utils/busEvents';
import { type Hands, line } from './hands.ts';
import type { App } from './openApp.ts';

/** The way of the helper hand's fingertip; a tap has one point. */
type Hint = Point[];

const PATIENCE_MS = 60_000;
const MOST_HINTS = 400;

/**
 * Wins the game on the screen as a child does who copies the helper hand: it waits for a hint and does the same by touch, until the
 * celebration begins. So each game shows that it can be won, and that its hints are right. A clumsy child makes a mistake first, and
 * then looks at the hand again. A slow one watches the hand for so many milliseconds.
 */
export async function play(app: App, { clumsy = false, watchMs = 0 } = {}): Promise<void> {
  await app.page.evaluate(watchHints);
  for (let count = 0; count < MOST_HINTS; count++) {
    const hint = await waitForHint(app, watchMs);
    if (!hint) return;
    const mistake = clumsy && count % 2 === 0 && MISTAKES[(count / 2) % MISTAKES.length];
    await (mistake ? mistake(app.hands, hint) : app.hands.trace(hint));
  }
  throw new Error(`The game is not won after ${MOST_HINTS} hints.`);
}

/** Gives nothing when the game is won. */
async function waitForHint({ page }: App, watchMs: number): Promise<Hint | undefined> {
  const { won, hint } = await page.evaluate(
    async ({ patience, watchMs }) => {
      robot.hints = [];
      await testClock.run(patience, () => robot.won || robot.hints.length > 0);
      await testClock.run(watchMs, () => robot.won);
      return { won: robot.won, hint: robot.hints[0]?.() };
    },
    { patience: PATIENCE_MS, watchMs },
  );
  if (won) return undefined;
  if (!hint) throw new Error('The game is not won, and the helper hand has shown nothing for a minute.');
  return hint.length === 2 ? line(hint[0]!, hint[1]!) : hint;
}

declare global {
  /** What the hand has shown since the robot began to wait. */
  var robot: { hints: (() => Hint)[]; won: boolean };
}

/** In the page: remembers what the hand shows, and whether the celebration has begun. */
function watchHints(): void {
  const { broadcast } = window.game;
  if (!globalThis.robot) {
    const show = (hint: () => Hint) => robot.hints.push(hint);
    broadcast.subscribe('helperHand.tap', (at) => show(() => [at]));
    broadcast.subscribe('helperHand.follow', (thing) => show(() => [{ x: thing.x, y: thing.y }]));
    broadcast.subscribe('helperHand.drag', (from, to) => show(() => [from, to]));
    broadcast.subscribe('helperHand.swipe', (from, to) => show(() => [from, to]));
    broadcast.subscribe('helperHand.draw', (path) =>
      show(() => {
        const origin = path._waypointsContainer?.getGlobalPosition() ?? { x: 0, y: 0 };
        const start = path.currentProgress;
        const steps = Math.ceil((path.getTotalLength() * (1 - start)) / 30);
        return Array.from({ length: steps + 1 }, (_, i) => {
          const { x, y } = path.getPointAt(start + ((1 - start) * i) / steps);
          return { x: origin.x + x, y: origin.y + y };
        });
      }),
    );
    broadcast.subscribe('fanfares.show', () => (robot.won = true));
  }
  globalThis.robot = { hints: [], won: false };
}

const beside = ({ x, y }: Point, dx: number, dy: number): Point => ({ x: x + dx, y: Math.max(200, y + dy) });

/** What small hands do before they do the right thing. */
const MISTAKES: ((hands: Hands, hint: Hint) => Promise<void>)[] = [
  async function letsGoHalfWay(hands, hint) {
    await hands.trace(hint.slice(0, Math.ceil(hint.length / 2)));
  },
  async function tapsTwice(hands, [at]) {
    await hands.tap(at!);
    await hands.tap(at!);
  },
  async function usesTheWholeHand(hands, [at]) {
    for (const finger of [0, 1, 2, 3]) await hands.press(beside(at!, 60 * finger - 90, 40 * finger - 60), finger);
    for (const finger of [2, 0, 3, 1]) await hands.move(beside(at!, 80 * finger, 60), finger);
    for (const finger of [1, 3, 0, 2]) await hands.lift(finger);
  },
  async function isInterrupted(hands, hint) {
    await hands.press(hint[0]!);
    await hands.move(hint[Math.floor(hint.length / 2)]!);
    await hands.cancel();
  },
];
