import type { Container } from 'pixi.js';
import type { PersType } from '#components/pers/baseConfig';
import { Pers } from '#components/pers/pers';
import { PersAnimation } from '#components/pers/zs2PersConfig';
import type { Point } from '#engine/utils/busEvents';
import { Utils } from '#engine/utils/utils';
import { stopNear } from '#kit/arrival';
import { sizes } from './config';
import type { Heli } from './heli';

/** How near to its goal the helicopter takes it over. */
const REACH = 100;

/** Stands on its box until a finger carries it to the helicopter of its size, which it tells by "there". */
export class Passenger extends Pers {
  private readonly wayBack = this.scope.tween<Point>(this);

  constructor(
    kind: PersType,
    size: number,
    private readonly place: Point,
    readonly heli: Heli,
    stage: Container,
  ) {
    super(kind, size, undefined, { autoUpdate: false, lookAtCursor: true, input: { drag: { container: stage, scale: 1.25 } } });
    const { character } = sizes[size]!;
    Utils.resize(this, character, character);
    this.position.copyFrom(place);
    this.on('drag.down', () => this.onLift());
    this.on('drag.up', () => this.goBack());
    stopNear(this, REACH, () => this.goal);
  }

  /** Where a finger has to carry it: its eyes are then in the middle of the helicopter. */
  get goal(): Point {
    return Utils.vec2.subtract(this.heli.seats.middle, this.getEyesPosition());
  }

  private onLift(): void {
    this.wayBack.stop();
    this.scope.restart('scaleIn');
    this.scope.after(100, () => this.saySizeName(2 - this.getIndex()));
  }

  private goBack(): void {
    this.playAnimation(PersAnimation.Unhappy);
    this.scope.restart('scaleOut');
    this.wayBack.to({ x: this.place.x, y: this.place.y }, Utils.vec2.distance(this, this.place)).start();
  }
}
