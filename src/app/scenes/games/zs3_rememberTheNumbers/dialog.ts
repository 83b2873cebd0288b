import type { Container } from 'pixi.js';
import type { Friend } from '#components/friend/friend';
import { FriendAnimation } from '#components/friend/zs3/config';
import type { Pers } from '#components/pers/pers';
import { PersAnimation } from '#components/pers/zs3PersConfig';
import type { EmitterContainer } from '#engine/draftBuilder/emitter';
import { Game } from '#engine/game';
import type { Scope } from '#engine/scene';
import { addEmitter, emitFor } from '#kit/motion/particles';
import { call, heartParticles } from './config.ts';
import { type DialogCue, dialogsTiming } from './scripts.ts';

/** Points from which hearts rise: one at the animal, and one at the character on the phone. They are relative to the phone. */
const HEARTS = [
  { x: -600, y: -250 },
  { x: 0, y: -200 },
];

/** Makes an animal and a food character act out a conversation while its sound track plays. */
export class DialogController {
  private readonly hearts: EmitterContainer[];

  constructor(
    private readonly scope: Scope,
    phonePlace: Container,
  ) {
    this.hearts = HEARTS.map((at) => Object.assign(addEmitter(phonePlace, heartParticles, at), { scale: 2 }));
  }

  /** Plays a conversation. Resolves at the last cue. At most one cue is started in a frame. */
  play(track: string, friend: Friend, pers: Pers): Promise<void> {
    const cues = [...dialogsTiming[track]!];
    let time = 0;
    this.scope.restart(track);
    return new Promise((done) => {
      const stop = this.scope.listen(Game.time, 'update', (dt: number) => {
        time += dt;
        if (time > cues[0]!.time) this.fire(cues.shift()!, friend, pers);
        if (cues.length) return;
        stop();
        done();
      });
    });
  }

  private fire(cue: DialogCue, friend: Friend, pers: Pers): void {
    if (cue.friend) {
      friend.getAnimation().setSpeed(cue.friendTimeScale);
      // `NotHappy` is silent, because a displeased cry would sound as if the child had made a mistake.
      friend.play(FriendAnimation[cue.friend], false, undefined, cue.friend !== 'NotHappy');
    }
    if (cue.pers) {
      pers.getAnimation().setSpeed(cue.persTimeScale);
      pers.playAnimation(PersAnimation[cue.pers]);
    }
    if (cue.love) emitFor(this.scope, this.hearts, call.heartsMs);
  }
}
