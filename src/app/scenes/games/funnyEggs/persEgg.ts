import type { Container } from 'pixi.js';
import { Character } from '#components/pers/character';
import { Eyes } from '#components/pers/eyes';
import { Easing } from '#engine/easing';
import { Carry, type CarryOptions } from '#engine/touch/carry';
import type { Point } from '#engine/utils/busEvents';
import { randomOf } from '#engine/utils/random';
import { Utils } from '#engine/utils/utils';
import { glide } from '#kit/motion/glide';
import { egg } from './config.ts';

const SIDES = ['L', 'R'];

/** A small egg with a face, in one of ten patterns. Its position is its centre. */
export class PersEgg extends Character {
  private readonly eyes = new Eyes(this.animation, this.scope);
  private carry?: Carry;

  constructor(
    readonly kind: number,
    parent: Container,
  ) {
    super('egg_pers', false);
    this.animation.setSkin(`Egg${kind + 1}`);
    Utils.resize(parent.addChild(this), egg.size, egg.size);
  }

  get isAtRest(): boolean {
    return !this.animation.isPlaying() && !!this.carry?.isHome;
  }

  /** Makes the egg look at fingers, and lets the child carry it. */
  comeAlive(rules: CarryOptions): void {
    this.glanceAtFingers(egg.eyesResetTime, (point) => this.look(point));
    const size = this.scale.x + egg.scaleOnSelect;
    this.carry = new Carry(this.scope, this, {
      ...rules,
      grip: { x: 0, y: 0 },
      back: { ms: (distance) => Math.max(egg.back.leastMs, distance), height: egg.back.height, easing: Easing.inQuad },
      onTake: (held) => {
        this.animation.play('mouth-e', true);
        this.scope.restart(randomOf(egg.pickUpSounds)!);
        void glide(held, this, { scale: size }, egg.scaleMs);
        rules.onTake?.(held);
      },
      onDrop: () => {
        this.animation.stop(0, true);
        for (const key of ['move-incorrect', 'egg-wrong']) this.scope.play(key);
      },
      onHome: () => {
        this.playAnimation('mouth-oe');
        this.look();
        rules.onHome?.();
      },
    });
  }

  playAnimation(name: string): void {
    this.animation.stop(0, true);
    this.animation.play(name);
    this.whenComplete(false);
  }

  /** Plays a random movement. Jumps also have a sound, whose key is the name of the animation. */
  fidget(): void {
    const name = randomOf(egg.idle)!;
    if (name.startsWith('jump')) this.scope.restart(name);
    this.playAnimation(name);
  }

  protected override rest(): void {
    // If the child has picked up the egg in the meantime, another animation is playing, which must go on.
    if (!this.carry?.isCarried) super.rest();
  }

  /** Looks at a point on the screen, or straight ahead. */
  private look(point?: Point): void {
    for (const side of SIDES) {
      if (point) this.eyes.lookAt(`E_Orbit_${side}`, `E_Pupil_${side}`, this.animation.spine.toLocal(point));
      else this.eyes.rest(`E_Pupil_${side}`);
    }
  }
}
