import { Container } from 'pixi.js';
import { OutlineFilter } from 'pixi-filters/outline';
import { Crowd } from '#components/pers/crowd';
import type { Pers } from '#components/pers/pers';
import { Easing } from '#engine/easing';
import type { Scope } from '#engine/scene';
import { fitted } from '#kit/cast/figures';
import { paintShadows } from '#kit/cast/shadow';
import { countAloud } from '#kit/counting/countNumber';
import { COUNT_COLORS, digitStyle } from '#kit/counting/digits';
import { fly } from '#kit/motion/fly';
import { popIn } from '#kit/motion/glide';
import { spriteOf } from '#kit/nodes';
import { boxPlaces, COUNT_MS, glowOrder, PERS_BOX } from './config.ts';
import { BOX } from './measures.ts';
import type { Turn } from './turns.ts';

const outline = new OutlineFilter({ thickness: 5, color: 0x1f9cf0, quality: 0.3 });
outline.resolution = 'inherit';

const RING = 'ring';

/** What is in the box: places, each with a character or with the shadow of one that is lacking. */
export class Box extends Container {
  readonly crowd = new Crowd();
  readonly emptyPlaces: Container[] = [];
  private readonly places: Container[] = [];
  /** The places of those who may leave are in here, so that one pass of the filter does. */
  private readonly surplus = this.addChild(new Container({ filters: [outline] }));

  constructor(
    private readonly scope: Scope,
    private readonly turn: Turn,
  ) {
    super();
  }

  /** One character after the other pops up and is counted; then the shadows show. */
  async fill(): Promise<void> {
    const { scope } = this;
    const { kind, given, wanted } = this.turn;
    for (const [i, position] of boxPlaces(Math.max(given, wanted)).entries()) {
      const place = this.addChild(new Container({ position }));
      this.places.push(place);
      if (i < given) {
        const ring = ['Ring_Back', 'Ring_Front'].map((half) => spriteOf(half, { label: RING, visible: false, y: -9, scale: 0.94 }));
        place.addChild(ring[0]!);
        this.crowd.add(fitted(kind, PERS_BOX, { parent: place }));
        place.addChild(ring[1]!);
        void popIn(scope, place, 350, Easing.outBack);
        this.count(i + 1, place);
        await scope.wait(COUNT_MS);
      } else this.emptyPlaces.push(place);
    }
    for (const [i, shadow] of paintShadows({ kind, box: PERS_BOX }, this.emptyPlaces.length).entries()) {
      const place = this.emptyPlaces[i]!;
      const gap = spriteOf('Gap', { y: 6 - BOX.row / 2 });
      place.addChild(Object.assign(shadow, { tint: 0x5a3550, alpha: 0.7 }));
      place.addChildAt(gap, 0);
    }
  }

  /** As many as there are too many get a ring to swim with. Any of the others may go as well. */
  showSurplus(isShown = true): void {
    const { places } = this;
    const marked = isShown ? glowOrder[places.length]!.slice(0, Math.max(0, places.length - this.turn.wanted)) : [];
    for (const [i, place] of places.entries()) {
      const isMarked = marked.includes(i);
      (isMarked ? this.surplus : this).addChild(place);
      for (const ring of place.children) if (ring.label === RING) ring.visible = isMarked;
    }
    this.surplus.visible = marked.length > 0;
  }

  /** Who may leave, and shows it. */
  get ready(): Pers[] {
    return this.crowd.perses.filter((pers) => pers.parent?.parent === this.surplus);
  }

  /** The place goes, and the others close ranks. */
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

  private count(number: number, { x, y }: Container): void {
    const style = digitStyle(90, COUNT_COLORS[number - 1]!);
    const timing = { stayMs: 250, fadeMs: 2000, drift: { y: -100, ms: 2000, delay: 250 } };
    const at = this.parent!.toLocal({ x, y: y - 165 }, this);
    void countAloud(this.scope, this.parent!, number, { at, style, ...timing });
  }
}
