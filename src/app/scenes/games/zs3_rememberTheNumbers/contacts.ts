import { Container, Graphics } from 'pixi.js';
import type { PersType } from '#components/pers/baseConfig';
import { Pers } from '#components/pers/pers';
import { Easing } from '#engine/easing';
import type { Scope } from '#engine/scene';
import { randomOf } from '#engine/utils/random';
import { nowAndThen } from '#kit/cast/pastimes';
import { PERS_IDLE_TRACKS } from '#kit/counting/numberGame';
import { act } from '#kit/motion/act';
import { popIn, throb } from '#kit/motion/glide';
import { CARDS, persHidePlaces, persPlaces, poses } from './config.ts';
import { stand } from './parts.ts';

/** Six characters, each on a card with its own colour. The child picks the one to call. */
export class Contacts extends Container {
  private readonly cards = persPlaces.map((_, i) => this.addChild(new Container({ label: `contact_${i}`, scale: 0 })));
  private perses: Pers[] = [];
  /** Character that the hand points at, until the child has picked one. */
  suggestion?: Pers;

  constructor(private readonly scope: Scope) {
    super();
    for (const [i, card] of this.cards.entries()) {
      card.addChild(new Graphics().roundRect(-202, -290, 404, 346, 64).fill(CARDS[i]).stroke({ width: 10, color: 0xffffff }));
    }
  }

  /** Shows these characters. Resolves to the tapped one after its animation. If the child taps others during the animation, the last one counts. */
  async pick(kinds: readonly PersType[]): Promise<Pers> {
    const { scope, cards } = this;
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
    for (const card of cards) card.off('pointerdown').eventMode = 'none';
    await Promise.all(cards.map((card, i) => scope.move(card, persHidePlaces[i]!, 300)));
    return picked;
  }

  /** Puts the character back into its card. */
  takeBack(pers: Pers): void {
    stand(pers, this.cards[pers.getIndex()]!, poses.contact);
  }

  private show(i: number): Container {
    const card = this.cards[i]!;
    this.takeBack(this.perses[i]!);
    card.position.copyFrom(persPlaces[i]!);
    card.eventMode = 'static';
    void popIn(this.scope, card, 700, Easing.outElastic);
    return card;
  }

  private answer(i: number): Promise<void> {
    const { scope } = this;
    const pers = this.perses[i]!;
    this.suggestion = undefined;
    pers.sayName();
    scope.restart('system_single_click2');
    void throb(scope, this.cards[i]!, [1.1, 1], 100);
    return act(scope, pers, randomOf(PERS_IDLE_TRACKS)!);
  }

  private amuse(): void {
    const pers = randomOf(this.perses)!;
    if (!pers.getAnimation().isPlaying()) pers.playAnimation(randomOf(PERS_IDLE_TRACKS)!);
  }
}
