import type { CDPSession, Page } from 'playwright-core';
import type { Point } from '../src/engine/utils/busEvents.ts';

const FINGER = 0;

/** A finger's place on the page. */
type Fingertip = Point & { id: number };

/** Real fingers on the page's screen. Places are in units of the surface; one frame passes with each thing that a finger does. */
export class Hands {
  /** As on an iPhone: every touch has an id that was never there before, whichever finger it is. */
  hasNewIds = false;
  private lastId = 1000;
  private readonly down = new Map<number, Fingertip>();
  /** Where the surface lies on the page; asked for when the first finger comes down. */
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
    this.down.set(finger, this.onPage(to, this.idOf(finger)));
    await this.touch('touchMove');
  }

  /** Moves a finger that is down from point to point, one in each frame. Far cheaper than a `move` for each. */
  async slide(path: readonly Point[], finger = FINGER): Promise<void> {
    const touchId = this.idOf(finger);
    const way = path.slice(0, -1).map((point) => this.onPage(point, touchId));
    const resting = [...this.down.values()].filter(({ id }) => id !== touchId);
    if (way.length) await this.page.evaluate(slideInPage, { way, resting });
    // The last step is the browser's, so that it knows where the finger leaves.
    if (path.length) await this.move(path.at(-1)!, finger);
  }

  /** The other fingers stay down. */
  async lift(finger = FINGER): Promise<void> {
    const lifted = this.down.get(finger);
    if (!lifted) throw new Error(`Finger ${finger} is not down.`);
    this.down.delete(finger);
    await this.touch('touchEnd', this.down.size ? [lifted] : []);
  }

  /** All fingers leave at once. */
  async liftAll(): Promise<void> {
    this.down.clear();
    await this.touch('touchEnd');
  }

  /** The system takes all touches away, as when a call comes in. */
  async cancel(): Promise<void> {
    this.down.clear();
    await this.touch('touchCancel');
  }

  async tap(at: Point, finger = FINGER): Promise<void> {
    await this.press(at, finger);
    await this.lift(finger);
  }

  /** Follows the path with one finger, in steps as a finger on a phone makes them. */
  async trace(path: readonly Point[], finger = FINGER): Promise<void> {
    await this.press(path[0]!, finger);
    await this.slide(path.slice(1), finger);
    await this.lift(finger);
  }

  async drag(from: Point, to: Point, finger = FINGER): Promise<void> {
    await this.trace(line(from, to), finger);
  }

  private idOf(finger: number): number {
    return this.down.get(finger)?.id ?? finger;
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

/** In the page. */
function findSurface() {
  const { canvas } = window.game.renderer;
  const { left, top, width, height } = canvas.getBoundingClientRect();
  return { left, top, scaleX: width / canvas.width, scaleY: height / canvas.height };
}

/** In the page: the events that the browser would send, without its wait for the display before each. */
async function slideInPage({ way, resting }: { way: Fingertip[]; resting: Fingertip[] }): Promise<void> {
  const target = window.game.renderer.canvas;
  const touchAt = ({ x, y, id }: Fingertip) => new Touch({ identifier: id, target, clientX: x, clientY: y, pageX: x, pageY: y });
  for (const tip of way) {
    const changedTouches = [touchAt(tip)];
    const touches = [...resting.map(touchAt), ...changedTouches];
    target.dispatchEvent(new TouchEvent('touchmove', { touches, targetTouches: touches, changedTouches, bubbles: true, cancelable: true }));
    await testClock.run(1);
  }
}

/** The straight way, both ends included. */
export const line = (from: Point, to: Point, steps = 8): Point[] =>
  Array.from({ length: steps + 1 }, (_, i) => ({
    x: from.x + ((to.x - from.x) * i) / steps,
    y: from.y + ((to.y - from.y) * i) / steps,
  }));

/** The way from corner to corner, in steps of at most so many units. */
export const through = (corners: readonly Point[], step = 30): Point[] =>
  corners.flatMap((to, i) => {
    const from = corners[i - 1];
    return from ? line(from, to, Math.ceil(Math.hypot(to.x - from.x, to.y - from.y) / step) || 1).slice(1) : [to];
  });

/** The way of a finger that rubs an area to and fro, in rows at most `gap` apart. */
export function zigzag({ x, y, width, height }: Point & { width: number; height: number }, gap = 60, step = 60): Point[] {
  const rows = line({ x, y }, { x, y: y + height }, Math.ceil(height / gap) || 1);
  const corners = rows.flatMap((left, i) => {
    const right = { x: x + width, y: left.y };
    return i % 2 ? [right, left] : [left, right];
  });
  return through(corners, step);
}
