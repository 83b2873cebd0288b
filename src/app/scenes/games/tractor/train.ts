/*
 * Puts the flames, the star and the mascot on the train and plays the train's movements. The
 * constructor does all the seating, and the protected methods supply the stages of the ride:
 * driving in, braking, standing and driving out. The moving stages go through `fly`, which
 * switches the flames first and then returns the promise of the train's own animation.
 */
import type { Spine } from '#engine/animations/spine';
import type { Scope } from '#engine/scene';
import type { GameMascot } from '#kit/cast/mascot';
import { seat } from '#kit/cast/slots';
import { act } from '#kit/motion/act';
import { Vehicle } from '../patternsBase/vehicle.ts';
import { TrainAnimation, trainSkins } from './config.ts';
import type { Nodes } from './draft.ts';

/** A train that hovers on four flames, with a big star on its engine. The mascot rides along if there is one. */
export class Train extends Vehicle {
  private readonly flames: readonly Spine[];

  constructor(scope: Scope, { train, unknownPers, fireContainerMain, starSpine }: Nodes, mascot?: GameMascot) {
    super(scope, train, unknownPers, trainSkins);
    seat(starSpine, train.getSlot('BigStarSlot'));
    starSpine.play(TrainAnimation.StarIdle, true);
    // Copied into an array of its own, so that the list stays whole even if seating takes a flame
    // out of its container. The order decides the nozzle: child 0 goes to LightSlot0.
    this.flames = [...fireContainerMain.children] as Spine[];
    for (const [i, flame] of this.flames.entries()) seat(flame, train.getSlot(`LightSlot${i}`));
    mascot?.sitAt({ x: -50, y: -100, scale: 0.7 });
    mascot?.appear(TrainAnimation.Mascot);
  }

  protected driveIn(): Promise<void> {
    return this.fly(TrainAnimation.MoveToCenter, TrainAnimation.FireMoving);
  }

  protected brake(): Promise<void> {
    return this.fly(TrainAnimation.Stop, TrainAnimation.FireFly);
  }

  protected stand(): void {
    this.burn(TrainAnimation.FireIdle);
    this.figure.playTrack(1, TrainAnimation.Idle, true);
  }

  protected async driveOut(): Promise<void> {
    await this.fly(TrainAnimation.StartMoving, TrainAnimation.FireMoving);
    await this.fly(TrainAnimation.MoveOut, TrainAnimation.FireFly);
  }

  private fly(animation: string, fire: string): Promise<void> {
    this.burn(fire);
    return act(this.scope, this.figure, animation);
  }

  private burn(animation: string): void {
    for (const flame of this.flames) flame.play(animation, true);
  }
}
