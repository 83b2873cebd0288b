import { box, smooth, thick } from '#workshop/drawing/path';
import { placed } from '#workshop/figures/pose';
import type { Prop } from '#workshop/figures/prop';
import { groundShadow } from '#workshop/scenery/plain';
import { rattle, roll, wheel } from '#workshop/scenery/vehicle';
import { fish } from '#workshop/scenery/water';
import { bag } from '../../aquariumBase/pictures/bag.ts';
import { cartClips } from '../../aquariumBase/pictures/cartClips.ts';
import { bagLook } from './crab.ts';

const PAINT = '#ffc93d';
const TRIM = '#ff7a5c';

/** A handcart whose wheels touch the ground 390 pixels below its origin. Its handle is where the mascot's hands are. */
export const cart: Prop = {
  name: 'aquarium_wheelbarrow',
  ink: '#5a2440',
  scale: 0.9,
  parts: [
    { name: 'shadow', at: [280, 384], shapes: [110, 470].map((x) => groundShadow(x, 384, 160)) },
    { name: 'body', at: [290, 310] },
    {
      name: 'handle',
      at: [0, 240],
      on: 'body',
      shapes: [
        { d: thick('M10 250L-30 150Q-40 127 -62 127', 20), fill: '#dfe6f2', line: 8, shade: 0.5 },
        { d: box(-62, 127, 58, 32, 16), fill: TRIM, line: 8 },
      ],
    },
    ...bag('wheelbarrow', 370, 190, 'body', bagLook),
    {
      name: 'side',
      at: [290, 260],
      on: 'body',
      shapes: [
        {
          d: smooth('-24 200!, 600 200!, 584 280, 550 314, 500 316!, 76 316!, 26 314, -8 280'),
          fill: PAINT,
          shine: 1,
          inside: [236, 346].flatMap((x) => placed(fish('#fff6dc', TRIM), { x, y: 266, scale: 0.85, mirrored: true })),
        },
        { d: box(288, 200, 660, 32, 16), fill: TRIM, line: 9, shine: 1 },
      ],
    },
    wheel('wheel_back', [110, 322], 62, '#fff0c2', TRIM),
    wheel('wheel_front', [470, 322], 62, '#fff0c2', TRIM),
  ],
  clips: cartClips([roll(0, 0.8, 1, 'wheel_back', 'wheel_front'), rattle('body', 0, 0.8, 3)]),
};
