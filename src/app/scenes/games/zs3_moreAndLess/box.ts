import { Container } from 'pixi.js';
import { Crowd } from '#components/pers/crowd';
import type { Pers } from '#components/pers/pers';
import { Easing } from '#engine/easing';
import type { Scope } from '#engine/scene';
import { fitted } from '#kit/cast/figures';
import { paintShadows } from '#kit/cast/shadow';
import { showCount } from '#kit/counting/countNumber';
import { sayNumber } from '#kit/counting/numbers';
import { fly } from '#kit/motion/fly';
import { popIn } from '#kit/motion/glide';
import { spriteOf } from '#kit/nodes';
import { boxPlaces, COUNT_MS, GAP, glowOrder, PERS_BOX } from './config.ts';
import { BOX } from './measures.ts';
import type { Turn } from './turns.ts';

const HOP = { height: 70, ms: 420 };

/** The inside of the box. Each place has a character or, where one is missing, its silhouette. */
export class Box extends Container {
  readonly crowd = new Crowd();
  readonly emptyPlaces: Container[] = [];
  private readonly places: Container[] = [];
  /** Places of the characters that are lit up because the box has too many. */
  private surplus: Container[] = [];

  constructor(
    private readonly scope: Scope,
    private readonly turn: Turn,
  ) {
    super();
  }

  /** Shows and counts the characters one after the other, and then shows the silhouettes. */
  async fill(): Promise<void> {
    const { scope } = this;
    const { kind, given, wanted } = this.turn;
    for (const [i, position] of boxPlaces(Math.max(given, wanted)).entries()) {
      const light = spriteOf('Glow', { y: 6 - BOX.row / 2, visible: false });
      const place = this.addChild(new Container({ position, children: [light] }));
      this.places.push(place);
      if (i < given) {
        this.crowd.add(fitted(kind, PERS_BOX, { parent: place }));
        void popIn(scope, place, 350, Easing.outBack);
        await Promise.all([this.count(i + 1, place), scope.wait(COUNT_MS)]);
      } else this.emptyPlaces.push(place);
    }
    for (const [i, shadow] of paintShadows({ kind, box: PERS_BOX }, this.emptyPlaces.length).entries()) {
      shadow.tint = GAP;
      this.emptyPlaces[i]!.addChild(shadow);
    }
    this.showSurplus();
  }

  /**
   * If there are too many characters and `isShown` is true, lights up as many of them as have to leave. The child may take out other ones instead.
   */
  showSurplus(isShown = true): void {
    const { places } = this;
    const tooMany = isShown ? Math.max(0, places.length - this.turn.wanted) : 0;
    this.surplus = glowOrder[places.length]!.slice(0, tooMany).map((i) => places[i]!);
    for (const place of places) place.children[0]!.visible = this.surplus.includes(place);
  }

  /** Makes the surplus characters jump for joy. */
  hop(): void {
    for (const pers of this.ready) {
      const figure = pers.getAnimation();
      void fly(this.scope, figure, { x: figure.x, y: figure.y }, { height: HOP.height / pers.scale.x, ms: HOP.ms });
    }
  }

  /** Surplus characters, which are lit up. */
  get ready(): Pers[] {
    return this.crowd.perses.filter((pers) => this.surplus.includes(pers.parent!));
  }

  /** Removes the place of a character that has left the box. The other characters close the gap. */
  giveUp(place: Container): void {
    const { scope, places } = this;
    places.splice(places.indexOf(place), 1);
    place.removeFromParent();
    scope.own(() => place.destroy());
    for (const [i, to] of boxPlaces(places.length).entries()) {
      const moved = places[i]!;
      scope.after(100, () => fly(scope, moved, to, { height: 60, over: 0, ms: 500, easing: Easing.inOutQuad }));
    }
    this.showSurplus();
  }

  /** Shows and says the number. Resolves when it has been said. */
  private count(number: number, { x, y }: Container): Promise<void> {
    const timing = { stayMs: 250, fadeMs: 2000, drift: { y: -100, ms: 2000, delay: 250 } };
    const at = this.parent!.toLocal({ x, y: y - 165 }, this);
    void showCount(this.scope, this.parent!, number, { at, size: 90, ...timing });
    return sayNumber(this.scope, number);
  }
}
