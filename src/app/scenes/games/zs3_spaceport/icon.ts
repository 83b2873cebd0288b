/*
 * Composes the animated icon of the game from the plane of the game's own pictures, made smaller,
 * with a porthole and a laughing tomato for each seat. The guests are attached to the part
 * `plane`, so they rise and tilt with it during the clip of 1.8 seconds.
 */
import { foodPortrait } from '#components/pers/portrait';
import { clip, move } from '#workshop/figures/motion';
import { placed } from '#workshop/figures/pose';
import { actor, icon, laugh, miniature, partsOf } from '#workshop/scenery/icon';
import { flat } from '#workshop/scenery/plain';
import { porthole } from '#workshop/scenery/porthole';
import { cloud } from '#workshop/scenery/sky';
import { plane } from './pictures/vehicles.ts';

/**
 * Portholes, guests and laughs all use this list, so a new x adds a complete seat.
 */
const SEATS = [-54, -3, 48];
/**
 * Takes neither the shadow nor the cabin, because the icon places its own portholes.
 */
const hull = miniature(partsOf(plane, ['far', 'wheel_0', 'wheel_1', 'propeller', 'body']), { x: -5, y: 94, scale: 0.175 });

/** A plane lifts its nose from the runway, with a face in every window. */
export const spaceportIcon = icon({
  sky: ['#6fc6f8', '#d8f5ff'],
  ground: [
    cloud(16, -66, 0.24),
    flat(0, 62, 280, 20, '#9fd873'),
    flat(0, 120, 280, 100, '#8f90ac'),
    ...[-105, -35, 35, 105].map((x) => flat(x, 106, 40, 6, '#ffffff', 3)),
  ],
  parts: [
    { name: 'plane', at: [0, 30], shapes: [...hull, ...SEATS.flatMap((x) => placed(porthole, { x, y: 28, scale: 0.25 }))] },
    ...SEATS.flatMap((x, i) => actor(`guest_${i}`, { x, y: 47, scale: 0.07 }, foodPortrait('tomato'), 'plane')),
  ],
  play: clip(
    1.8,
    move({ 'plane.y': '0 0, 0.2 0, 1 -18, 1.8 0', 'plane.turn': '0 0, 0.6 7, 1.3 2, 1.8 0' }),
    ...SEATS.map((_, i) => laugh(`guest_${i}`, 0.3, 1.6)),
  ),
});
