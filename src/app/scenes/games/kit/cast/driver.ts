import { Sprite } from 'pixi.js';
import { FriendBodySlots, type FriendType } from '#components/friend/friendTable';
import type { Spine } from '#engine/animations/spine';
import { Game } from '#engine/game';
import type { Ticker } from '#engine/ticker';
import { randomOf } from '#engine/utils/random';
import { Companion, USUAL_PASTIMES } from './companion.ts';
import { nowAndThen } from './pastimes.ts';
import { seat } from './slots.ts';

/** An animal friend who drives a vehicle. Its head is in the vehicle's slot "HEAD", and pictures of its clothes are in other slots. */
export class Driver extends Companion {
  private pastime?: Ticker;

  /** `clothes` maps slots of the vehicle to the parts of the friend that are shown there. */
  constructor(
    type: FriendType,
    private readonly vehicle: Spine,
    clothes: Readonly<Record<string, string>>,
    onClick?: () => void,
  ) {
    super(type, vehicle, USUAL_PASTIMES, { onClick });
    this.changePartsVisibility(FriendBodySlots, false);
    seat(this, vehicle.getSlot('HEAD'));
    for (const [slot, part] of Object.entries(clothes)) this.wear(slot, part);
  }

  /**
   * Shows a part of the friend's clothes in a slot of the vehicle. The part is doubled in size, because its picture is half as large as needed, and
   * flipped, because y points up in a slot.
   */
  wear(slot: string, part: string): void {
    const place = this.vehicle.getSlot(slot);
    for (const placeholder of place.children) placeholder.visible = false;
    const texture = this.getAttachmentTexture(part);
    if (texture) place.addChild(new Sprite({ texture, anchor: 0.5, scale: { x: 2, y: -2 } }));
  }

  /** Shows the friend's paw in the vehicle's slot "HAND2". The picture of the paw is in the sheet "animal_parts". */
  holdWheel(scale: number): void {
    const texture = Game.cache.getTexture(`${this.getType().name}_hand`);
    this.vehicle.getSlot('HAND2').addChild(new Sprite({ texture, anchor: 0.5, scale: { x: scale, y: -scale } }));
  }

  /** Plays a pastime every few seconds. `also` is called each time, so that the vehicle can do something too. */
  startIdle(also?: () => void): void {
    const amuse = () => {
      this.play(randomOf(this.pastimes)!);
      also?.();
    };
    this.pastime = nowAndThen(this.scope, amuse, { minMs: 4000, maxMs: 8000, anew: true });
  }
  stopIdle(): void {
    this.pastime?.stop();
  }
}
