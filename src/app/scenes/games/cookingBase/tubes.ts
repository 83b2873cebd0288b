import type { Container } from 'pixi.js';
import { Easing } from '#engine/easing';
import type { Scope } from '#engine/scene';
import { randomOf } from '#engine/utils/random';
import type { Tween } from '#engine/utils/tween';

/** When each of three tubes sets off; one row is drawn. */
const tubesDelay = [
  [0, 500, 1000],
  [0, 500, 500],
  [0, 600, 300],
  [0, 0, 0],
] as const;

const SLIDE_MS = 500;
const SHOWN_X = -300;

export interface TubesOptions {
  /** Heard as each sets off. */
  sound?: string;
  /** Before the first sets off. */
  delayMs?: number;
  /** Where they wait out of sight. */
  hiddenX?: number;
}

/** Three tubes that slide in from the right edge, and take touches from their arrival on. */
export class Tubes {
  /** The last of the row has arrived, and none has been chosen. */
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

  /** All but this one leave, also those that have not arrived yet. */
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
