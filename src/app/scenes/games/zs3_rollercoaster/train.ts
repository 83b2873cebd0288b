import type { Pers } from '#components/pers/pers';
import { PersAnimation } from '#components/pers/zs3PersConfig';
import { Spine } from '#engine/animations/spine';
import { Game } from '#engine/game';
import type { Scope } from '#engine/scene';
import type { Ticker } from '#engine/ticker';
import { ScreenUtils } from '#engine/utils/screenUtils';
import { clamp } from '#kit/geometry';
import { act } from '#kit/motion/act';
import type { CameraController } from '#kit/motion/camera';
import { swell } from '#kit/sound/effects';
import { Loop } from '#kit/sound/loop';
import { Car } from './car.ts';
import { ride } from './config.ts';
import type { Nodes } from './draft.ts';
import { CAR_PLACES, carsOf, trainPlace } from './layout.ts';

/** The train. It comes into the station, opens its cars one after the other, and rides. It emits "full" when the last car has closed. */
export class Train extends Spine {
  protected static override readonly ownEvents = ['full'];
  readonly cars: readonly Car[];

  constructor(
    private readonly scope: Scope,
    private readonly nodes: Nodes,
    count: number,
  ) {
    super(Game.cache.getSpine('train')!, false);
    this.position.copyFrom(trainPlace);
    this.scale.set(trainPlace.scale);
    const used = carsOf(count);
    this.cars = used.map(({ place, skin }, i) => new Car(scope, i + 1, skin, this.getSlot(`Cube${place}`)));
    const isUsed = (at: number) => used.some(({ place }) => place === at);
    for (let at = 1; at <= CAR_PLACES; at++) {
      this.getSlot(`WHEEL_${at}`).renderable = isUsed(at);
      this.getSlot(`COUPLING_${at}`).renderable = isUsed(at) && isUsed(at + 1);
    }
  }

  async show(): Promise<void> {
    swell(this.scope, 'train_in', 500);
    await act(this.scope, this, 'Train_In');
    this.cars[0]!.open(this.nodes.dragContainer);
  }

  nextCar(): void {
    const open = this.cars.findIndex(({ isOpen }) => isOpen);
    const next = this.cars[open + 1];
    this.cars[open]!.close();
    if (next) next.open(this.nodes.dragContainer);
    else this.emit('full');
  }

  /**
   * Lets the train ride two laps. The camera follows it in the first one, and shows the second one from a distance. Resolves when the train is back
   * and has stood in the station for a moment.
   */
  async ride(camera: CameraController): Promise<void> {
    const { scope } = this;
    const { pause, volume, start, afar, returnMs } = ride();
    await scope.wait(pause);
    const rumble = new Loop(scope, 'train_move', volume).start(0);
    this.cheer(true);
    camera.zoom(start.zoom, start.zoomMs);
    const following = this.startFollowCamera(camera);
    this.setSpeed(start.speed);
    await act(scope, this, 'Train1');

    following.stop();
    camera.move(ScreenUtils.centerX, ScreenUtils.centerY - afar.zoom * afar.y, afar.ms);
    camera.zoom(afar.zoom, afar.zoomMs);
    this.once('Zoom_In', () => {
      camera.defaultPos(returnMs);
      rumble.stop(returnMs);
    });
    this.setSpeed(afar.speed);
    await act(scope, this, 'Train2');
    this.cheer(false);
    await scope.wait(pause);
  }

  /** Lets the passengers throw their arms up again and again, or stops them. */
  private cheer(isRiding: boolean): void {
    for (const { seat } of this.cars)
      for (const pers of seat.children as Pers[]) {
        if (isRiding) pers.getAnimation().play(PersAnimation.Hooray, true);
        else pers.getAnimation().stop();
      }
  }

  private startFollowCamera(camera: CameraController): Ticker {
    const { start, follow } = ride();
    const { centerX, centerY } = ScreenUtils;
    const { seat } = this.cars[Math.min(follow.car, this.cars.length - 1)]!;
    return this.scope.every(follow.ms, () => {
      const { x, y } = this.nodes.rollercoasterContainer.toLocal(seat.getGlobalPosition());
      camera.move(centerX - start.zoom * clamp(x, -follow.reach, follow.reach), centerY - start.zoom * y, follow.ms);
    });
  }
}
