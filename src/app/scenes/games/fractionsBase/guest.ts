import { Container } from 'pixi.js';
import { spriteOf } from '#kit/nodes';
import { PLATE_IN_GUEST } from './seats.ts';
import type { Variant } from './variant.ts';

/** Returns a guest who holds an empty plate. The origin is the centre of the plate. `index` counts the guests, whose pictures are used in turn. */
export function guestWithPlate({ guests, pictures }: Variant, index: number): Container {
  const guest = guests[index % guests.length]!;
  return new Container({
    children: [spriteOf(guest, { anchor: PLATE_IN_GUEST }), spriteOf(pictures.plate, { label: 'plate' }), spriteOf(`${guest}_hands`)],
  });
}
