/*
 * Drives the colour of a line in a repeating round: rest, blend to yellow, then swing between
 * yellow and blue. One endless ticker picks the colour from the elapsed time, and a second, short
 * one fades back to the resting colour, both at the start of a round and after `stop`.
 */
import type { Scope } from '#engine/scene';
import { Ticker } from '#engine/ticker';
import { Utils } from '#engine/utils/utils';

const YELLOW = 0xffff00;
const BLUE = 0x00d0ff;
const WAIT_MS = 2000;
const BLEND_MS = 200;
const SWING_MS = 1000;
const ROUND_MS = WAIT_MS + BLEND_MS + 4 * SWING_MS;

/** Makes a cutting line flash in yellow and blue every few seconds, to call back a finger that has left it. */
export class LinePulse {
  private timer?: Ticker;
  private fade?: Ticker;
  private readonly usual: number;

  constructor(
    private readonly scope: Scope,
    private readonly line: { color: number },
  ) {
    // The resting colour is read just once, so the line must already have it here.
    this.usual = line.color;
  }

  /** Does nothing if the pulse has already started. */
  start(): void {
    this.timer ??= this.scope
      .ticker()
      .on('update', ({ ct }) => this.swing(ct % ROUND_MS))
      .start(Ticker.ENDLESS);
  }

  stop(): void {
    this.timer?.stop();
    this.timer = undefined;
    this.calmDown();
  }

  private swing(ms: number): void {
    const blending = ms - WAIT_MS;
    // With `blending` at 700, `swing` is 0.5 and the mix is 0, which is blue; at 200 or 1200 it is
    // yellow again, so the blend joins without a jump.
    const swing = ((blending - BLEND_MS) % SWING_MS) / SWING_MS;
    if (blending < 0) this.calmDown();
    else if (blending < BLEND_MS) this.line.color = Utils.lerpColor0x(this.usual, YELLOW, blending / BLEND_MS);
    else this.line.color = Utils.lerpColor0x(BLUE, YELLOW, Math.abs(1 - 2 * swing));
  }

  private calmDown(): void {
    const { line, usual } = this;
    const { color } = line;
    // This runs on every update of the wait, so a running fade must not be restarted from its
    // half-faded colour.
    if (color === usual || this.fade?.isStarted) return;
    this.fade = this.scope.ticker().on('update', ({ perc }) => (line.color = Utils.lerpColor0x(color, usual, perc)));
    this.fade.start(BLEND_MS);
  }
}
