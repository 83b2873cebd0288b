import { type PersType, Unhappy } from '#components/pers/baseConfig';
import { Pers, type PersOptions } from '#components/pers/pers';
import type { Point } from '#engine/utils/busEvents';
import { Utils } from '#engine/utils/utils';
import type { Heli } from './heli.ts';

/** Stands in its box until a finger carries it to the helicopter of its size, which it tells by "there". */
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

  /** Takes its place in the box, to which it returns when it is let go too early. */
  abstract settle(place: Point): void;

  /** Where the helper hand carries it. */
  abstract get goal(): Point;

  protected onLift(): void {
    this.scope.restart('scaleIn');
    this.scope.after(100, () => this.saySizeName(2 - this.getIndex()));
  }

  protected grumble(): void {
    this.playAnimation(Unhappy);
    this.scope.restart('scaleOut');
  }
}
