import { Container } from 'pixi.js';
import { spriteOf } from '#kit/nodes';
import { PLATE_IN_GUEST } from './seats.ts';
import type { Variant } from './variant.ts';

/** Returns a guest who holds an empty plate. The origin is the centre of the plate. `index` counts the guests, whose pictures are used in turn. */
export function guestWithPlate({ guests, pictures }: Variant, index: number): Container {
  const guest = guests[index % guests.length]!;
  const body = (key: string, label: string, visible: boolean) => spriteOf(key, { label, visible, anchor: PLATE_IN_GUEST });
  return new Container({
    children: [
      body(guest, 'calm', true),
      body(`${guest}_glad`, 'glad', false),
      spriteOf(pictures.plate, { label: 'plate' }),
      spriteOf(`${guest}_hands`, { label: 'hands' }),
    ],
  });
}

/** Lets a guest with a plate laugh, with both arms up. */
export function cheer(guest: Container): void {
  for (const part of guest.children) if (part.label === 'calm' || part.label === 'hands') part.visible = false;
  guest.getChildByLabel('glad')!.visible = true;
}
