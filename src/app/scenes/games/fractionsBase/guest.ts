import { Container } from 'pixi.js';
import { ScreenUtils } from '#engine/utils/screenUtils';
import { spriteOf } from '#kit/nodes';
import type { Kitchen } from './draft.ts';
import { PLATE_IN_GUEST, type Seat, seatsFor } from './seats.ts';
import type { Variant } from './variant.ts';

export interface Plate extends Seat {
  /** The guest with its plate. */
  view: Container;
}

/** Creates as many guests with empty plates as there are slices. Each waits out of sight, next to its place. */
export function inviteGuests({ nodes, variant }: Kitchen, count: number): Plate[] {
  return seatsFor(count, ScreenUtils.toX()).map((seat, i) => {
    const view = nodes.platesParentContainer.addChild(Object.assign(guestWithPlate(variant, i), { position: seat.start }));
    return { ...seat, view };
  });
}

/**
 * Returns a guest who holds an empty plate. The origin is the centre of the plate. `index` counts the guests, whose pictures are used in turn. From the
 * second turn on, they wear hats.
 */
function guestWithPlate({ guests, pictures, hatY }: Variant, index: number): Container {
  const guest = guests[index % guests.length]!;
  return new Container({
    children: [
      spriteOf(guest, { anchor: PLATE_IN_GUEST }),
      ...(index < guests.length ? [] : [spriteOf(pictures.hat, { y: hatY })]),
      spriteOf(pictures.plate),
      spriteOf(`${guest}_hands`, { label: 'hands' }),
    ],
  });
}
