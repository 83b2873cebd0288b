import type { PersType } from '#components/pers/baseConfig';
import type { Spine } from '#engine/animations/spine';
import { type GameMascot, inviteMascot } from '#kit/cast/mascot';
import type { Roller } from '../sortingBase/roller.ts';
import { SortingBase } from '../sortingBase/sortingBase.ts';
import { Truck } from '../sortingBase/truck.ts';
import { END_MS, MASCOT, PICTURE_SIZE, variant } from './config.ts';
import { draft, type Nodes } from './draft.ts';
import { metadata, typeName } from './game.ts';
import { motorOf } from './motor.ts';
import { WindowRoller } from './windowRoller.ts';

/**
 * Characters roll through a canyon in a tube. The child takes them out through a window and sorts them on to three trucks. If the mascot is
 * available, it watches.
 */
export default class Pickups extends SortingBase<Nodes> {
  static override readonly typeName = typeName;
  static override readonly metadata = metadata;

  protected readonly variant = variant;
  protected readonly draft = draft;
  private mascot?: GameMascot;

  override async create(): Promise<void> {
    await super.create();
    this.mascot = await inviteMascot(this, 'pickups', this.content.mascotContainer);
    this.mascot?.scale.set(-MASCOT.scale, MASCOT.scale);
    this.mascot?.appear(MASCOT.floats);
  }

  protected makeTruck(figure: Spine, kind: PersType): Truck {
    return new Truck(this.scope, figure, kind, PICTURE_SIZE, motorOf(this.scope, figure));
  }

  protected makeRoller(truck: Truck): Roller {
    const { inputContainer, dropContainer } = this.content;
    const roller = new WindowRoller(truck, { tube: inputContainer, hand: dropContainer, fall: inputContainer });
    // Once a character has been taken, the others in the window cannot be taken until they roll through the tube again.
    return roller.on('drag.down', () => this.lost.changeDrag(false));
  }

  protected end(): void {
    if (this.mascot) void this.scope.move(this.mascot, { alpha: 0 }, MASCOT.fadeMs);
    this.scope.after(END_MS, () => this.finish());
  }
}
