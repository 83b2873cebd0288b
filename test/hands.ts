import type { CDPSession, Page } from 'playwright-core';
import type { Point } from '../src/engine/utils/busEvents';

const FINGER = 0;

/** Real fingers on the page's screen. Places are in units of the surface; one frame passes with each thing that a finger does. */
export class Hands {
  private readonly down = new Map<number, { x: number; y: number; id: number }>();

  constructor(
    private readonly page: Page,
    private readonly devtools: CDPSession,
  ) {}

  async press(at: Point, finger = FINGER): Promise<void> {
    await this.put(at, finger);
    await this.touch('touchStart');
  }

  async move(to: Point, finger = FINGER): Promise<void> {
    await this.put(to, finger);
    await this.touch('touchMove');
  }

  async lift(finger = FINGER): Promise<void> {
    this.down.delete(finger);
    await this.touch(this.down.size ? 'touchMove' : 'touchEnd');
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
    const [start, ...rest] = path;
    await this.press(start!, finger);
    for (const point of rest) await this.move(point, finger);
    await this.lift(finger);
  }

  async drag(from: Point, to: Point, finger = FINGER): Promise<void> {
    await this.trace(line(from, to), finger);
  }

  /** Finds the place on the page of a point of the surface. */
  private async put({ x, y }: Point, id: number): Promise<void> {
    const at = await this.page.evaluate(
      ([x, y]) => {
        const { canvas } = window.game.renderer;
        const { left, top, width, height } = canvas.getBoundingClientRect();
        return { x: left + (x * width) / canvas.width, y: top + (y * height) / canvas.height };
      },
      [x, y] as const,
    );
    this.down.set(id, { ...at, id });
  }

  private async touch(type: 'touchStart' | 'touchMove' | 'touchEnd' | 'touchCancel'): Promise<void> {
    await this.devtools.send('Input.dispatchTouchEvent', { type, touchPoints: [...this.down.values()] });
    await this.page.evaluate(() => testClock.run(1));
  }
}

const STEPS = 8;

export const line = (from: Point, to: Point): Point[] =>
  Array.from({ length: STEPS + 1 }, (_, i) => ({
    x: from.x + ((to.x - from.x) * i) / STEPS,
    y: from.y + ((to.y - from.y) * i) / STEPS,
  }));
