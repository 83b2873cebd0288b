import type { Shape } from '#workshop/drawing/paint';
import { box, ellipse, smooth } from '#workshop/drawing/path';
import { placed } from '#workshop/figures/pose';
import type { Prop } from '#workshop/figures/prop';
import { duckling } from '#workshop/scenery/duckling';
import { rattle, roll, wheel } from '#workshop/scenery/vehicle';
import { bag } from '../../aquariumBase/pictures/bag.ts';
import { cartClips } from '../../aquariumBase/pictures/cartClips.ts';
import { bagLook } from './robot.ts';

const PAINT = '#ff8a5c';
/** Colours of the wheels' hubs and of their bolts. */
const BRASS = ['#ffd34d', '#a8701a'] as const;

const rolling = [roll(0, 0.8, 1, 'wheel_back', 'wheel_front'), rattle('body', 0, 0.8)];

/**
 * A small lorry with a duckling at the wheel. It stops where the robot can put the bag on it. At first it waits 800 px to the left of the screen,
 * where no part of it may be visible.
 */
export const cart: Prop = {
  name: 'aquarium_wheelbarrow',
  ink: '#4b2a3f',
  scale: 0.9,
  parts: [
    { name: 'body', at: [360, 250] },
    { name: 'bed', at: [360, 200], on: 'body', shapes: [{ d: box(240, 150, 600, 90, 24), fill: '#8a5a5e', gloss: 0 }] },
    ...bag('wheelbarrow', 370, 143, 'body', bagLook),
    {
      name: 'side',
      at: [360, 200],
      on: 'body',
      shapes: [
        { d: smooth('556 246!, 550 20, 572 -44, 626 -60, 682 -44, 706 20, 716 86, 750 106, 758 150, 754 246!'), fill: PAINT, shine: 1 },
        {
          d: smooth('580 84!, 576 0, 598 -28, 660 -28, 684 2, 696 84!'),
          fill: '#c9f1ff',
          inside: placed(duckling('#45a5ee'), { x: 636, y: 88, scale: 0.84, mirrored: true }),
        },
        { d: ellipse(738, 156, 14, 22), fill: '#fff3a8', line: 8 },
        { d: box(240, 188, 650, 122, 30), fill: PAINT, shine: 1, inside: [{ d: box(240, 190, 700, 26, 0), fill: '#fff1dc', line: 0 }] },
        ...[
          [196, 196, 26],
          [252, 180, 34],
          [304, 202, 20],
        ].map(([x, y, r]): Shape => ({ d: ellipse(x!, y!, r!), fill: '#9fe0fb', line: 7, shine: 1 })),
        { d: box(748, 228, 44, 38, 16), fill: '#d8dde8' },
      ],
    },
    wheel('wheel_back', [70, 262], 70, ...BRASS),
    wheel('wheel_front', [626, 262], 70, ...BRASS),
  ],
  clips: cartClips(rolling),
};
