/*
 * Composes an animated icon from a friend's portrait, a simple tomato, and the blender and hat
 * drawn for the game itself, so changes to those drawings also show here. The clip addresses the
 * parts by name, as in `blender.turn`, so a part and its motions have to be renamed together.
 */
import { friendPortrait } from '#components/friend/portrait';
import { ellipse, leaf } from '#workshop/drawing/path';
import { clip, hop, swing } from '#workshop/figures/motion';
import { placed } from '#workshop/figures/pose';
import { actor, icon, laugh } from '#workshop/scenery/icon';
import { flat } from '#workshop/scenery/plain';
import { blenderParts } from './pictures/dishes.ts';
import { chefsHat, INK } from './pictures/room.ts';

/**
 * The order of the spreads matters: `INK` is a default that a shape's own line colour replaces,
 * while the orange comes last and replaces the mixture's own fill.
 */
const machine = blenderParts.flatMap(({ name, shapes = [] }) =>
  shapes.map((shape) => ({ lineColor: INK, ...shape, ...(name === 'MIXTURE_CTRL_colored' && { fill: '#ffa500' }) })),
);

/** The game's icon: a cook laughs while the blender runs and a tomato hops. */
export const funKitchenIcon = icon({
  sky: ['#a9e6d6', '#e4faf2'],
  ground: [flat(0, 130, 300, 84, '#f0c68a')],
  parts: [
    ...actor('cook', { x: 52, y: 36, scale: 0.16 }, friendPortrait('panda')),
    { name: 'hat', at: [52, -30], on: 'cook', shapes: placed(chefsHat, { x: 52, y: -56, scale: 0.18 }) },
    { name: 'blender', at: [-62, 106], shapes: placed(machine, { x: -62, y: 28, scale: 0.18 }) },
    {
      name: 'tomato',
      at: [8, 110],
      shapes: [
        { d: ellipse(8, 92, 23, 19), fill: '#f5483f', line: 3, shine: 1 },
        ...[-6, 22].map((x) => ({ d: leaf([8, 76], [x, 72], 5), fill: '#62c96b', line: 2 })),
      ],
    },
  ],
  play: clip(
    1.6,
    swing('blender.turn', 0, 1.3, 9, 3),
    laugh('cook', 0.2, 1.5),
    swing('cook.turn', 0.2, 1.5, 2, 5),
    hop('tomato', 'tomato', 0.5, 1.4, 34),
  ),
});
