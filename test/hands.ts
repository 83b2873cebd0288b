import type { CDPSession, Page } from 'playwright-core';
import type { Point } from '../src/engine/utils/busEvents.ts';

const FINGER = 0;
/** Time between two points of a path. On a slow screen, the page is not told about each of them. */
const STEP_MS = 1000 / 60;

/** Position of a finger on the page. */
type Fingertip = Point & { id: number };

/** Touches the page with real touch events. Positions are in units of the canvas. Each event arrives when a frame begins, which is then drawn. */
export class Hands {
  /** Whether every touch has a new ID, as on an iPhone. */
  hasNewIds = false;
  private lastId = 1000;
  private readonly down = new Map<number, Fingertip>();
  /** Position and scale of the canvas on the page. Updated when the first finger is pressed. */
  private surface!: { left: number; top: number; scaleX: number; scaleY: number };

  constructor(
    private readonly page: Page,
    private readonly devtools: CDPSession,
  ) {}

  async press(at: Point, finger = FINGER): Promise<void> {
    if (!this.down.size) this.surface = await this.page.evaluate(findSurface);
    this.down.set(finger, this.onPage(at, this.hasNewIds ? ++this.lastId : finger));
    await this.touch('touchStart');
  }

  async move(to: Point, finger = FINGER): Promise<void> {
    this.down.set(finger, this.onPage(to, this.down.get(finger)?.id ?? finger));
    await this.touch('touchMove');
  }

  /** Moves a finger along a path, one point in each sixtieth of a second. Much faster than a `move` for each point. */
  async slide(path: readonly Point[], finger = FINGER): Promise<void> {
    if (!path.length) return;
    const tip = this.down.get(finger)!;
    const way = [tip, ...path.map((point) => this.onPage(point, tip.id))];
    const resting = [...this.down.values()].filter((other) => other !== tip);
    await this.page.evaluate(slideInPage, { way, resting, stepMs: STEP_MS });
    // The last event goes through the browser, so that it knows where the finger is lifted.
    await this.move(path.at(-1)!, finger);
  }

  /** Lifts one finger. The others stay down. */
  async lift(finger = FINGER): Promise<void> {
    const lifted = this.down.get(finger);
    if (!lifted) throw new Error(`Finger ${finger} is not down.`);
    this.down.delete(finger);
    await this.touch('touchEnd', this.down.size ? [lifted] : []);
  }

  /** Lifts all fingers at once. */
  async liftAll(): Promise<void> {
    this.down.clear();
    await this.touch('touchEnd');
  }

  /** Cancels all touches, as the system does for an incoming call. */
  async cancel(): Promise<void> {
    this.down.clear();
    await this.touch('touchCancel');
  }

  async tap(at: Point, finger = FINGER): Promise<void> {
    await this.press(at, finger);
    await this.lift(finger);
  }

  /** Presses a finger at the start of the path, moves it along, and lifts it at the end. */
  async trace(path: readonly Point[], finger = FINGER): Promise<void> {
    await this.press(path[0]!, finger);
    await this.slide(path.slice(1), finger);
    await this.lift(finger);
  }

  async drag(from: Point, to: Point, finger = FINGER): Promise<void> {
    await this.trace(line(from, to), finger);
  }

  private onPage({ x, y }: Point, id: number): Fingertip {
    const { left, top, scaleX, scaleY } = this.surface;
    return { x: left + x * scaleX, y: top + y * scaleY, id };
  }

  private async touch(type: 'touchStart' | 'touchMove' | 'touchEnd' | 'touchCancel', touchPoints = [...this.down.values()]): Promise<void> {
    await this.devtools.send('Input.dispatchTouchEvent', { type, touchPoints });
    await this.devtools.send('Runtime.evaluate', { expression: 'testClock.run(1)', awaitPromise: true });
  }
}

/** Runs in the page. */
function findSurface() {
  const { canvas } = window.game.renderer;
  const { left, top, width, height } = canvas.getBoundingClientRect();
  return { left, top, scaleX: width / canvas.width, scaleY: height / canvas.height };
}

/**
 * Runs in the page. Reports in each frame where the finger is, until the frame in which it is at the end of its way. Dispatches the same events as
 * the browser, but without the delay that the browser adds before each of them.
 */
async function slideInPage({ way, resting, stepMs }: { way: Fingertip[]; resting: Fingertip[]; stepMs: number }): Promise<void> {
  const target = window.game.renderer.canvas;
  const touchAt = ({ x, y, id }: Fingertip) => new Touch({ identifier: id, target, clientX: x, clientY: y, pageX: x, pageY: y });
  const start = testClock.now;
  for (;;) {
    testClock.beginFrame();
    // Rounded, because sums of durations are not exact.
    const steps = Math.round((100 * (testClock.now - start)) / stepMs) / 100;
    const [from, to] = [way[Math.floor(steps)]!, way[Math.floor(steps) + 1]];
    if (!to) return;
    const share = steps % 1;
    const changedTouches = [touchAt({ x: from.x + (to.x - from.x) * share, y: from.y + (to.y - from.y) * share, id: from.id })];
    const touches = [...resting.map(touchAt), ...changedTouches];
    target.dispatchEvent(new TouchEvent('touchmove', { touches, targetTouches: touches, changedTouches, bubbles: true, cancelable: true }));
    await testClock.run(1);
  }
}

/** Returns points on a straight line, including both ends. */
export const line = (from: Point, to: Point, steps = 8): Point[] =>
  Array.from({ length: steps + 1 }, (_, i) => ({
    x: from.x + ((to.x - from.x) * i) / steps,
    y: from.y + ((to.y - from.y) * i) / steps,
  }));

/** Returns points on the lines from corner to corner, at most `step` units apart. */
export const through = (corners: readonly Point[], step = 30): Point[] =>
  corners.flatMap((to, i) => {
    const from = corners[i - 1];
    return from ? line(from, to, Math.ceil(Math.hypot(to.x - from.x, to.y - from.y) / step) || 1).slice(1) : [to];
  });

/** Returns the path of a finger that rubs an area back and forth, in rows at most `gap` apart. */
export function zigzag({ x, y, width, height }: Point & { width: number; height: number }, gap = 60, step = 60): Point[] {
  const rows = line({ x, y }, { x, y: y + height }, Math.ceil(height / gap) || 1);
  const corners = rows.flatMap((left, i) => {
    const right = { x: x + width, y: left.y };
    return i % 2 ? [right, left] : [left, right];
  });
  return through(corners, step);
}
