import type { Container } from 'pixi.js';
import { Easing } from '#engine/easing';
import type { Scope } from '#engine/scene';
import { randomOf } from '#engine/utils/random';
import type { Tween } from '#engine/utils/tween';

/** Delays in milliseconds before each of the three tubes slides in. Each row is one variant, and one is chosen at random. */
const tubesDelay = [
  [0, 500, 1000],
  [0, 500, 500],
  [0, 600, 300],
  [0, 0, 0],
] as const;

const SLIDE_MS = 500;
const SHOWN_X = -300;

export interface TubesOptions {
  /** Key of the sound that is played whenever a tube starts to slide in. */
  sound?: string;
  /** Delay before the first tube. */
  delayMs?: number;
  /** The x at which the tubes wait out of sight, relative to their rack. */
  hiddenX?: number;
}

/** Three tubes that slide in from the right edge. Each can be touched once it has arrived. */
export class Tubes {
  /** Whether the last tube in `all` has arrived and the child has not chosen a tube yet. */
  areReady = false;
  private readonly slides = new Map<Container, Tween>();

  constructor(
    private readonly scope: Scope,
    readonly all: readonly Container[],
    private readonly options: TubesOptions = {},
  ) {}

  slideIn(): void {
    const { scope, all } = this;
    const { sound, delayMs = 0, hiddenX = 300 } = this.options;
    const delays = randomOf(tubesDelay)!;
    for (const [i, tube] of all.entries()) {
      Object.assign(tube, { visible: true, x: hiddenX, eventMode: 'none' });
      const slide = scope.tween(tube).to({ x: SHOWN_X }, SLIDE_MS).easing(Easing.outBack);
      slide.once('start', () => sound && scope.play(sound));
      slide.once('complete', () => {
        tube.eventMode = 'static';
        if (i === all.length - 1) this.areReady = true;
      });
      this.slides.set(tube, slide.delay(delayMs + delays[i]!).start());
    }
  }

  /** Sends all other tubes away, including those that are still on their way in. */
  keepOnly(chosen: Container): void {
    this.areReady = false;
    for (const tube of this.all) if (tube !== chosen) void this.slideOut(tube);
  }

  async slideOut(tube: Container): Promise<void> {
    const { hiddenX = 300 } = this.options;
    this.slides.get(tube)?.stop();
    tube.eventMode = 'none';
    await this.scope.move(tube, { x: hiddenX + 50 }, SLIDE_MS, Easing.easeInOutBack);
    tube.visible = false;
  }
}
