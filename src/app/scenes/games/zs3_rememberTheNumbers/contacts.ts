import { Container } from 'pixi.js';
import { Happy, type PersType } from '#components/pers/baseConfig';
import { Pers } from '#components/pers/pers';
import { Easing } from '#engine/easing';
import type { Scope } from '#engine/scene';
import { randomOf } from '#engine/utils/random';
import { nowAndThen } from '#kit/cast/pastimes';
import { PERS_IDLE_TRACKS } from '#kit/counting/numberGame';
import { act } from '#kit/motion/act';
import { popIn, throb } from '#kit/motion/glide';
import { persHidePlaces, persPlaces, poses } from './config.ts';
import { disc, stand } from './parts.ts';

/** Six characters in circles. The child picks the one to call. */
export class Contacts extends Container {
  private readonly circles = persPlaces.map((_, i) => this.addChild(new Container({ label: `contact_${i}`, scale: 0 })));
  private perses: Pers[] = [];
  /** Character that the hand points at, until the child has picked one. */
  suggestion?: Pers;

  constructor(private readonly scope: Scope) {
    super();
    for (const circle of this.circles) circle.addChild(disc(-80, 165));
  }

  /** Shows these characters. Resolves to the tapped one after its animation. If the child taps others during the animation, the last one counts. */
  async pick(kinds: readonly PersType[]): Promise<Pers> {
    const { scope, circles } = this;
    for (const pers of this.perses) pers.destroy();
    const perses = (this.perses = kinds.map((kind, i) => new Pers(kind, i, undefined, { lookAtCursor: true })));
    this.suggestion = randomOf(perses);
    const idling = nowAndThen(scope, () => this.amuse());

    let picked!: Pers;
    await new Promise<void>((answered) => {
      for (const [i, pers] of perses.entries()) {
        this.show(i).once('pointerdown', () => {
          picked = pers;
          void this.answer(i).then(answered);
        });
      }
    });

    idling.stop();
    for (const circle of circles) circle.off('pointerdown').eventMode = 'none';
    await Promise.all(circles.map((circle, i) => scope.move(circle, persHidePlaces[i]!, 300)));
    return picked;
  }

  /** Puts the character back into its circle. */
  takeBack(pers: Pers): void {
    stand(pers, this.circles[pers.getIndex()]!, poses.contact);
  }

  /** Brings the characters back for the end of the game. They rejoice without a sound. */
  celebrate(): void {
    for (const [i, pers] of this.perses.entries()) {
      this.show(i).eventMode = 'none';
      pers.playAnimation(Happy, true, undefined, false);
    }
  }

  private show(i: number): Container {
    const circle = this.circles[i]!;
    this.takeBack(this.perses[i]!);
    circle.position.copyFrom(persPlaces[i]!);
    circle.eventMode = 'static';
    void popIn(this.scope, circle, 700, Easing.outElastic);
    return circle;
  }

  private answer(i: number): Promise<void> {
    const { scope } = this;
    const pers = this.perses[i]!;
    this.suggestion = undefined;
    pers.sayName();
    scope.restart('system_single_click2');
    void throb(scope, this.circles[i]!, [1.1, 1], 100);
    return act(scope, pers, randomOf(PERS_IDLE_TRACKS)!);
  }

  private amuse(): void {
    const pers = randomOf(this.perses)!;
    if (!pers.getAnimation().isPlaying()) pers.playAnimation(randomOf(PERS_IDLE_TRACKS)!);
  }
}
