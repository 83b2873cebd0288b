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
 * A small lorry with a duckling at the wheel. Its wheels touch the ground at y = 0. At first it waits 800 px to the left of the screen, where no
 * part of it may be visible.
 */
export const cart: Prop = {
  name: 'aquarium_wheelbarrow',
  ink: '#4b2a3f',
  scale: 0.9,
  parts: [
    { name: 'body', at: [360, -50] },
    { name: 'bed', at: [360, -60], on: 'body', shapes: [{ d: box(240, -82, 600, 60, 20), fill: '#8a5a5e', gloss: 0 }] },
    ...bag('wheelbarrow', 370, -94, 'body', bagLook),
    {
      name: 'side',
      at: [360, -60],
      on: 'body',
      shapes: [
        {
          d: smooth('556 -30!, 550 -256, 572 -320, 626 -336, 682 -320, 706 -256, 716 -190, 750 -170, 758 -126, 754 -30!'),
          fill: PAINT,
          shine: 1,
        },
        {
          d: smooth('580 -192!, 576 -276, 598 -304, 660 -304, 684 -274, 696 -192!'),
          fill: '#c9f1ff',
          inside: placed(duckling('#45a5ee'), { x: 636, y: -188, scale: 0.84, mirrored: true }),
        },
        { d: ellipse(738, -120, 14, 22), fill: '#fff3a8', line: 8 },
        { d: box(240, -64, 650, 76, 24), fill: PAINT, shine: 1, inside: [{ d: box(240, -62, 700, 18, 0), fill: '#fff1dc', line: 0 }] },
        ...[
          [300, -60, 18],
          [340, -70, 24],
          [376, -56, 14],
        ].map(([x, y, r]): Shape => ({ d: ellipse(x!, y!, r!), fill: '#9fe0fb', line: 7, shine: 1 })),
        { d: box(748, -48, 44, 34, 14), fill: '#d8dde8' },
      ],
    },
    wheel('wheel_back', [70, -46], 46, ...BRASS),
    wheel('wheel_front', [640, -46], 46, ...BRASS),
  ],
  clips: cartClips(rolling),
};
