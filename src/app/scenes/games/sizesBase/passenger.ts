import { type PersType, Unhappy } from '#components/pers/baseConfig';
import { Pers, type PersOptions } from '#components/pers/pers';
import type { Point } from '#engine/utils/busEvents';
import { Utils } from '#engine/utils/utils';
import type { Heli } from './heli.ts';

/** A character that stands in its box until a finger carries it to the helicopter of its size. It then emits "there". */
export abstract class Passenger extends Pers {
  constructor(
    kind: PersType,
    readonly heli: Heli,
    input?: PersOptions['input'],
  ) {
    super(kind, heli.index, undefined, { autoUpdate: false, lookAtCursor: true, input });
    const { character } = heli.size;
    Utils.resize(this, character, character);
  }

  /** Puts the character into its place in the box. It returns there if it is released too far from its helicopter. */
  abstract settle(place: Point): void;

  /** Point to which the helper hand carries the character. */
  abstract get goal(): Point;

  /** Position of the seat to which an arrow points while the child holds the character. */
  get seat(): Point {
    return this.heli.seats.middle;
  }

  protected onLift(): void {
    this.scope.restart('scaleIn');
    this.scope.after(100, () => this.saySizeName(2 - this.getIndex()));
  }

  protected grumble(): void {
    this.playAnimation(Unhappy);
    this.scope.restart('scaleOut');
  }
}
