import type { Spine } from '#engine/animations/spine';
import type { Scope } from '#engine/scene';
import { actUntil } from '#kit/motion/act';
import type { Variant } from './variant.ts';

const TRACK = 1;

/** The door in front of the plates. */
export class Door {
  constructor(
    private readonly scope: Scope,
    private readonly figure: Spine,
    private readonly moves: Variant['door'],
  ) {}

  /** Resolves when the door is open far enough for the child to reach the plates. */
  open(): Promise<void> {
    return this.turn('open');
  }

  /** Resolves as soon as the door is shut. */
  close(): Promise<void> {
    return this.turn('close');
  }

  private async turn(move: 'open' | 'close'): Promise<void> {
    const { animation, sounds } = this.moves[move];
    if (sounds.start) this.scope.play(sounds.start);
    this.figure.once('mech', () => this.scope.play(sounds.mech));
    await actUntil(this.scope, this.figure, animation, move, TRACK);
    if (sounds.end) this.scope.play(sounds.end);
  }
}
