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
    for (let at = 1; at <= CAR_PLACES; at++) this.getSlot(`WHEEL_${at}`).renderable = used.some(({ place }) => place === at);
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
    let following: Ticker | undefined;
    camera.move(camera.currentX + start.x, camera.currentY + start.y, start.ms);
    camera.zoom(camera.currentScale - start.zoomOut, start.zoomMs);
    camera.once('move.complete', () => (following = this.startFollowCamera(camera)));
    this.setSpeed(start.speed);
    await act(scope, this, 'Train1');

    camera.off('move.complete');
    following?.stop();
    camera.move(ScreenUtils.centerX, camera.currentY + afar.y, afar.ms);
    camera.zoom(afar.zoom, afar.zoomMs);
    this.once('Zoom_In', () => {
      camera.defaultPos(returnMs);
      rumble.stop(returnMs);
    });
    this.setSpeed(afar.speed);
    await act(scope, this, 'Train2');
    await scope.wait(pause);
  }

  private startFollowCamera(camera: CameraController): Ticker {
    const { ms, reach, maxY } = ride().follow;
    const { centerX } = ScreenUtils;
    const { currentX, currentY } = camera;
    const firstSeat = () => this.nodes.rollercoasterContainer.toLocal(this.cars[0]!.seat.getGlobalPosition());
    const from = firstSeat();
    return this.scope.every(ms, () => {
      const now = firstSeat();
      const x = clamp(currentX - now.x + from.x, centerX - reach, centerX + reach);
      const y = currentY - now.y + from.y;
      camera.move(x, Game.config.viewport.ultraWide ? y : Math.min(y, maxY), ms);
    });
  }
}
