import { preloadMascot } from '#kit/cast/mascot';
import { ROUNDS } from '../countingBase/config.ts';
import { CountingBase } from '../countingBase/countingBase.ts';
import { Alien } from './alien.ts';
import { variant } from './config.ts';
import { draft, type Nodes } from './draft.ts';
import { metadata, typeName } from './game.ts';

/** In a spaceship, three babies come to the cupboard one after the other, and the child feeds them. */
export default class CountToFive extends CountingBase<Alien, Nodes> {
  static override readonly typeName = typeName;
  static override readonly metadata = metadata;

  protected readonly variant = variant;
  protected readonly draft = draft;
  private aliens!: readonly Alien[];

  override preload(): void {
    super.preload();
    preloadMascot(this.loader);
  }

  /** The call for the first round creates the babies of all rounds. */
  protected guestOf(round: number): Alien {
    if (round === 0) this.aliens = Array.from({ length: ROUNDS }, () => new Alien(this.scope, this.content.alienContainer));
    return this.aliens[round]!;
  }

  /** When the last baby has eaten, the number that it asked for no longer reacts to taps. */
  protected onFed(): void {
    if (this.guest === this.aliens.at(-1)) this.content.pieceText.eventMode = 'none';
  }

  protected onArrived(): void {
    this.content.pieceText.eventMode = 'static';
  }
}
