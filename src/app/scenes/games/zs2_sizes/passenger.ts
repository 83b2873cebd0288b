import type { Container } from 'pixi.js';
import { SoundState } from '../../../../engine/audioManager';
import type { Point } from '../../../../engine/utils/busEvents';
import { Utils } from '../../../../engine/utils/utils';
import type { PersType } from '../../../components/pers/baseConfig';
import { Pers } from '../../../components/pers/pers';
import { PersAnimation } from '../../../components/pers/zs2PersConfig';
import { sizes } from './config';
import type { Heli } from './heli';

/** How near its eyes have to come to the middle of its helicopter. */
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
    this.on('drag.move', () => this.isThere && this.onArrival());
    this.on('drag.up', () => this.goBack());
  }

  private get isThere(): boolean {
    return Utils.vec2.distance(Utils.vec2.add(this, this.getEyesPosition()), this.heli.seats.middle) < REACH;
  }

  /** Where a finger has to carry it. */
  get goal(): Point {
    return Utils.vec2.subtract(this.heli.seats.middle, this.getEyesPosition());
  }

  private onLift(): void {
    this.wayBack.stop();
    this.playSound('scaleIn');
    this.scope.after(100, () => this.saySizeName(2 - this.getIndex()));
  }

  private onArrival(): void {
    this.resetDrag();
    this.eventMode = 'none';
    this.emit('there');
  }

  private goBack(): void {
    this.playAnimation(PersAnimation.Unhappy);
    this.playSound('scaleOut');
    this.wayBack.to({ x: this.place.x, y: this.place.y }, Utils.vec2.distance(this, this.place)).start();
  }

  private playSound(key: string): void {
    this.scope.play(key, false, { soundState: SoundState.ForceRestart });
  }
}
