import { Container, type Sprite } from 'pixi.js';
import type { Pers } from '#components/pers/pers';
import { Spine } from '#engine/animations/spine';
import { Game } from '#engine/game';
import type { Scope } from '#engine/scene';
import type { Point } from '#engine/utils/busEvents';
import { act } from '#kit/motion/act';
import { glide } from '#kit/motion/glide';
import { Loop } from '#kit/sound/loop';
import { call, poses } from './config.ts';
import { W } from './measures.ts';
import { empty, picture, stand } from './parts.ts';

/** The phone's screen during a call: the ringing, the character that answers, and the red receiver at the end. */
export class CallScreen extends Container {
  private room?: Sprite;

  constructor(private readonly scope: Scope) {
    super({ eventMode: 'none' });
  }

  /** Moves the picture of a receiver from this point to the centre, where it rings. */
  async ring(from: Point): Promise<void> {
    const { scope } = this;
    const ring = this.addChild(new Spine(Game.cache.getSpine('ring')!));
    ring.position.copyFrom(from);
    ring.scale.set(0.5);
    await glide(scope, ring, { x: 0, y: 0, scale: 1 }, call.flyMs);
    for (let i = 0; i < call.rings; i++) {
      scope.restart('start_call');
      await act(scope, ring, 'ring');
    }
    empty(this);
  }

  /** Unfolds the picture of the character's room from the right, and shows the character in it. */
  async showCallPers(pers: Pers): Promise<void> {
    this.room = this.addChild(picture('Fon', { anchor: { x: 1, y: 0.5 }, x: W / 2, scale: { x: 0, y: 1 } }));
    this.scope.play('system_open');
    await this.scope.move(this.room.scale, { x: 1 }, call.openMs);
    stand(pers, this, poses.call);
  }

  /** Folds up the picture of the character's room, and plays the beeps that follow a call. The character must have left the room before. */
  async hangUp(): Promise<void> {
    const { scope } = this;
    await scope.move(this.room!.scale, { x: 0 }, call.closeMs);
    this.addChild(picture('BR', { scale: 2 }), picture('PHONE', { scale: 2, angle: 135 }));
    const beeping = new Loop(scope, 'end_call').start(0);
    await scope.wait(call.endedMs);
    beeping.stop(0);
  }
}
