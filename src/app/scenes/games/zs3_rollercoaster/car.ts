import type { Container } from 'pixi.js';
import { Spine } from '#engine/animations/spine';
import { Game } from '#engine/game';
import type { Scope } from '#engine/scene';
import { Utils } from '#engine/utils/utils';
import { digitStyle, digits, PURPLE } from '#kit/counting/digits';
import { upright } from '#kit/motion/leap';
import { carNumber, carScale } from './config.ts';

/** A numbered car with one seat and a safety bar. */
export class Car extends Spine {
  readonly seat = upright(this.getSlot('Pers'));
  isOpen = false;
  private readonly number: Container;
  private readonly home: Container;
  private pulseMs = 0;

  /** `place` is the slot of the train that carries the car. */
  constructor(
    private readonly scope: Scope,
    number: number,
    skin: number,
    private readonly place: Container,
  ) {
    super(Game.cache.getSpine('train_car')!, false);
    this.label = `car_${number}`;
    this.setSkin(`Train_car_${skin}`);
    this.reset();
    this.refresh();
    this.scale.set(carScale);
    this.home = upright(place);
    this.home.addChild(this);
    this.number = upright(this.getSlot('Number')).addChild(digits(number, digitStyle(carNumber.size, PURPLE)));
    scope.listen(Game.time, 'update', (dt: number) => this.showNumber(dt));
  }

  /** Opens the car. Until it closes, it is in `layer`, in front of the other cars. */
  open(layer: Container): void {
    this.isOpen = true;
    this.scope.play('open_scobe');
    this.play('Wagon_Start');
    Utils.changeParent(this, layer);
    layer.setChildIndex(this, 0);
  }

  close(): void {
    this.isOpen = false;
    this.scope.play('close_scobe');
    this.play('Wagon_Stop');
    Utils.changeParent(this, this.home);
  }

  /**
   * Makes the number pulse while the car waits for its passenger. If the car is mirrored, the number is mirrored back, so that it stays readable.
   */
  private showNumber(dt: number): void {
    const { scale, ms } = carNumber.pulse;
    this.pulseMs = this.isOpen ? (this.pulseMs + dt) % (2 * ms) : 0;
    const size = scale - (scale - 1) * Math.abs(this.pulseMs / ms - 1);
    this.number.scale.set(this.place.scale.y > 0 ? -size : size, size);
  }
}
