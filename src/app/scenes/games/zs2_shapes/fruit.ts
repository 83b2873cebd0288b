/*
 * Turns the head skeleton of a row into a character that looks at fingers, giggles and rejoices.
 * `PersShape` seats it on the plant's body.
 */
import { Character } from '#components/pers/character';
import { Eyes } from '#components/pers/eyes';
import { randomOf } from '#engine/utils/random';
import { act } from '#kit/motion/act';
import { plants, type ShapeRow } from './config.ts';

const EYES = ['L', 'R'].map((side) => ({ orbit: `ORBIT_${side}`, pupil: `PUPIL_${side}_CONTROL` }));

/** A fruit that the child picks from a plant. Its eyes follow fingers and the helper hand. */
export class Fruit extends Character {
  /**
   * The eyes get the point in the skeleton's own coordinates, because the fruit moves and grows
   * while it is carried.
   */
  constructor(readonly row: ShapeRow) {
    // The key must match the `_HEAD` skeleton in `resources`.
    super(`${row.name}_HEAD`, false);
    const eyes = new Eyes(this.animation, this.scope);
    this.glanceAtFingers(plants.eyesResetMs, (point) => {
      for (const { orbit, pupil } of EYES) {
        if (point) eyes.lookAt(orbit, pupil, this.animation.spine.toLocal(point));
        else eyes.rest(pupil);
      }
    });
  }

  laugh(): void {
    this.scope.restart(randomOf(plants.laughs)!, 0.4);
  }

  rejoice(): Promise<void> {
    return act(this.scope, this.animation, plants.clips.joy);
  }
}
