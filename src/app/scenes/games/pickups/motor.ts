import type { Spine } from '#engine/animations/spine';
import type { Scope } from '#engine/scene';
import { Loop } from '#kit/sound/loop';
import type { Motor } from '../sortingBase/truck.ts';

/** Returns the motor of a truck. It is silent while the truck stands still. While it brakes, the animation "wheels2" turns the wheels backwards. */
export function motorOf(scope: Scope, figure: Spine): Motor {
  const hum = new Loop(scope, 'forklift_loop');
  return {
    come() {
      hum.start();
      figure.play('wheels', true);
      figure.playTrack(1, 'cabine', true);
    },
    brake() {
      hum.stop(750);
      figure.play('wheels2', true);
    },
    wait: () => figure.stop(0),
    start() {
      hum.start(0).stop(2000);
      figure.play('wheels2', true);
    },
    leave: () => figure.play('wheels', true),
  };
}
