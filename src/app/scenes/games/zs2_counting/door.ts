import type { Spine } from '#engine/animations/spine';
import type { Scope } from '#engine/scene';

const TRACK = 1;

/** The fridge's door. */
export class Door {
  constructor(
    private readonly scope: Scope,
    private readonly figure: Spine,
  ) {}

  /** Completes when one can reach inside. */
  async open(): Promise<void> {
    await this.turn('door_open', 'open', 'door_open');
  }

  /** Completes when it falls shut. */
  async close(): Promise<void> {
    await this.turn('door_close', 'close', 'door_mech');
    this.scope.play('door_open');
  }

  /** Once it begins to move it makes a sound. */
  private async turn(animation: string, end: string, sound: string): Promise<void> {
    const ended = this.scope.next(this.figure, end);
    this.figure.once('mech', () => this.scope.play(sound));
    this.figure.playTrack(TRACK, animation);
    await ended;
  }
}
