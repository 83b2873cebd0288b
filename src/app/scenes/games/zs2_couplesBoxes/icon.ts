import { foodPortrait } from '#components/pers/portrait';
import type { Shape } from '#workshop/drawing/paint';
import { clip, swing } from '#workshop/figures/motion';
import type { Part } from '#workshop/figures/prop';
import { actor, cheer, icon, miniature, partsOf } from '#workshop/scenery/icon';
import { flat } from '#workshop/scenery/plain';
import { box } from './pictures/box.ts';

const [UPPER, LOWER] = [0, 102];
const SHUT = ['lid_left', 'lid_right', 'front', 'hole', 'eyes', 'pupils'];

/** Leaves out what belongs to other kinds of boxes. */
const worn = (shapes: Shape[]) => shapes.filter(({ fill }) => fill !== '');

const carton = (name: string, x: number, y: number, parts: string[], skin: string): Part => ({
  name,
  at: [x, y],
  shapes: miniature(worn(partsOf(box, parts, skin)), { x, y, scale: 0.32 }),
});
const found = (name: string, x: number, y: number): Part[] => [
  carton(`${name}_box`, x, y - 4, ['mat', 'wing_left', 'wing_right'], 'box_orange'),
  ...actor(name, { x, y, scale: 0.15 }, foodPortrait('tomato')),
];

/** The game's icon: two boxes in a cupboard are open and show a pair. Characters peek out of the other two. */
export const couplesIcon = icon({
  sky: ['#c9ece2', '#c9ece2'],
  ground: [UPPER, LOWER].map((y) => flat(0, y + 7, 280, 12, '#eebf7c')),
  parts: [
    carton('blue', -52, UPPER, SHUT, 'box_blue'),
    carton('violet', 56, LOWER, SHUT, 'box_violet'),
    ...found('upper', 52, UPPER),
    ...found('lower', -56, LOWER),
  ],
  play: clip(
    1.9,
    ...['upper', 'lower'].map((name) => cheer(name, 0, 1.1, 16)),
    ...['blue', 'violet'].map((name) => swing(`${name}.turn`, 1, 1.9, 3, 5)),
  ),
});
