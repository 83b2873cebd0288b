import type { Container } from 'pixi.js';
import { Pers } from '#components/pers/pers';
import { PersIdleAnimations, PersTypes } from '#components/pers/zs2PersConfig';
import type { Spine } from '#engine/animations/spine';
import type { Point } from '#engine/utils/busEvents';
import { randomOf } from '#engine/utils/random';
import { Utils } from '#engine/utils/utils';
import { seat } from '#kit/cast/slots';
import { upright } from '#kit/motion/leap';
import { bones, clothing, dance, type Fit, type Kind, type Model, models, type SlotName } from './config.ts';

type Place = Fit & { holder: Container };

interface Worn {
  readonly kind: Kind;
  takeOff(): void;
}

/** Height by which shoes raise the character. */
const SHOE_HEIGHT = 60;

/** The character, and the invisible skeleton that carries its clothes and moves them with it. */
export class Mannequin {
  private readonly pers: Pers;
  private readonly places = {} as Record<SlotName, Place>;
  private readonly clothesInSlot = new Map<Kind, Worn>();

  constructor(
    model: Model,
    private readonly figure: Spine,
    private readonly onWear: () => void,
  ) {
    this.pers = new Pers(PersTypes[model], 0, undefined, { lookAtCursor: true });
    seat(this.pers, figure.getSlot('PERS_STATIC'));
    for (const [slot, fit] of Object.entries(models[model]) as [SlotName, Fit][]) {
      const bone = figure.getBone(bones[slot]);
      bone.x = bone.data.x + fit.x;
      bone.y = bone.data.y - fit.y;
      this.places[slot] = { ...fit, holder: upright(figure.getSlot(slot)) };
    }
    figure.eventMode = 'none';
    figure.update();
  }

  goalOf(kind: Kind): Point {
    return Utils.getWorldPosition(this.places[clothing[kind].slots[0]].holder);
  }

  /**
   * Puts the item on the character, and takes off the previous item of the same kind. Returns the places on the character where the item is shown.
   */
  wear(item: Worn): Place[] {
    const { slots, covers } = clothing[item.kind];
    this.clothesInSlot.get(item.kind)?.takeOff();
    this.clothesInSlot.set(item.kind, item);
    for (const slot of covers) this.pers.getAnimation().getSlot(slot).renderable = false;
    if (item.kind === 'Footwear') this.rise();
    this.onWear();
    return slots.map((slot) => this.places[slot]);
  }

  /** Lifts the body and what it wears, so that the shoes fit under it. In a slot, y points up. */
  private rise(): void {
    this.pers.pivot.y = SHOE_HEIGHT;
    for (const slot of ['HAT', 'EYEBROWS', 'GLASSES', 'MUSTASHE'] as const) this.places[slot].holder.y = SHOE_HEIGHT;
  }

  fidget(): void {
    const animation = randomOf(PersIdleAnimations)!;
    this.figure.play(animation);
    this.pers.playAnimation(animation);
  }

  dance(): void {
    seat(this.pers, this.figure.getSlot('PERS_ROOT'));
    this.figure.play('TANEC_0');
    for (const number of randomOf(dance.animations)!) this.figure.addTrack(0, `TANEC_${number}`);
  }
}
