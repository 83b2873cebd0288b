import type { Spine } from '#engine/animations/spine';
import type { Scope } from '#engine/scene';
import type { Driver } from '#kit/cast/driver';
import { Loop } from '#kit/sound/loop';
import type { Motor } from '../sortingBase/truck.ts';

/** Returns the sounds and animations of a truck's motor. The brakes squeal, and the motor can be heard even while the truck waits. */
export function motorOf(scope: Scope, figure: Spine, driver: Driver): Motor {
  const driving = new Loop(scope, 'Car_move');
  const idling = new Loop(scope, 'Car_wait');
  return {
    come() {
      driving.start();
      driver.startIdle();
      figure.play('PICAP_EDET', true);
    },
    brake() {
      driving.stop(250);
      scope.after(250, () => scope.play('Car_stop'));
      figure.play('PICAP_STOP', true);
    },
    wait() {
      idling.start();
      figure.play('PICAP_STOIT', true);
    },
    start() {
      idling.stop(750);
      driving.start(0).stop(2000);
      figure.play('PICAP_START', true);
    },
    leave() {
      // The driver will soon be out of sight, and should not be heard laughing.
      driver.stopIdle();
      figure.play('PICAP_EDET', true);
    },
  };
}
