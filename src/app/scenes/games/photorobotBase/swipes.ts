/*
 * Turns presses on a strip's zone into steps of that strip. A press starts a drag that pulls the
 * visible item along. Past the shift limit, the drag gives way to a step, and a finger that leaves
 * earlier lets the item slide back. A short click steps to the right. The watched strips share one
 * state, so a press is ignored while another drag or step is under way.
 */
import type { FederatedPointerEvent } from 'pixi.js';
import { Game } from '#engine/game';
import type { Scope } from '#engine/scene';
import { followFinger } from '#engine/touch/finger';
import { PERS_MAX_SHIFT_POSITION, TAP_MS } from './config.ts';
import type { Direction, Strip } from './strip.ts';

/** Lets the child move strips by swipes and taps, one strip at a time. */
export class Swipes {
  private state: 'idle' | 'dragging' | 'stepping' = 'idle';
  private pressed?: { strip: Strip; time: number };

  constructor(
    private readonly scope: Scope,
    private readonly sound: string,
  ) {}

  /** Lets the child move the strip. `stepped` is called each time the strip has stopped at another character. */
  watch(strip: Strip, stepped: () => void): void {
    const step = (direction: Direction) => void this.step(strip, direction, stepped);
    strip.zone.on('pointerdown', (press) => this.drag(strip, press, step));
    strip.zone.on('click', () => this.isTap(strip) && step(1));
  }

  private drag(strip: Strip, press: FederatedPointerEvent, step: (direction: Direction) => void): void {
    if (this.state !== 'idle') return;
    this.state = 'dragging';
    this.pressed = { strip, time: Game.time.lastTime };
    const startX = press.global.x;
    const letGo = followFinger(this.scope, press, {
      move: ({ x }) => {
        strip.pullTo(x - startX);
        if (Math.abs(strip.offset) <= PERS_MAX_SHIFT_POSITION) return;
        letGo();
        step(strip.offset > 0 ? 1 : -1);
      },
      leave: () => {
        this.state = 'idle';
        strip.slideBack();
        this.scope.restart(this.sound);
      },
    });
  }

  private isTap(strip: Strip): boolean {
    return this.state === 'idle' && this.pressed?.strip === strip && Game.time.lastTime - this.pressed.time <= TAP_MS;
  }

  private async step(strip: Strip, direction: Direction, stepped: () => void): Promise<void> {
    this.state = 'stepping';
    // Forgets the press, so that a click ending the same touch isn't taken for a tap once the
    // state is idle again.
    this.pressed = undefined;
    this.scope.restart(this.sound);
    await strip.step(direction);
    this.state = 'idle';
    stepped();
  }
}
