import type { Shape } from '#workshop/drawing/paint';
import { ellipse, smooth, star, thick } from '#workshop/drawing/path';
import { clip, show, swing } from '#workshop/figures/motion';
import type { Prop } from '#workshop/figures/prop';
import { ovalShadow } from '#workshop/scenery/plain';
import { bag } from '../../aquariumBase/pictures/bag.ts';
import { cartClips } from '../../aquariumBase/pictures/cartClips.ts';
import { bagLook } from './reindeer.ts';

const GOLD = { fill: '#ffcf4a', line: 8, shade: 0.5 };
const LAMPS = ['#fff3a8', '#8ff0ff', '#b9ff9a'];

/** Every other lamp of the garland is lit. */
const garland = (lit: number): Shape[] =>
  Array.from({ length: 9 }, (_, i): Shape[] => {
    const [x, y, fill] = [i * 66 - 10, 232 + (i % 2) * 10, LAMPS[i % 3]];
    const lamp = { d: ellipse(x, y, 11, 13), line: 4, shade: 0 };
    return i % 2 === lit
      ? [
          { d: ellipse(x, y, 22), fill, line: 0, blur: 6 },
          { ...lamp, fill },
        ]
      : [{ ...lamp, fill: '#d8a8a0' }];
  }).flat();

/** It glides to the left, 380 below its origin. */
export const sleigh: Prop = {
  name: 'aquarium_wheelbarrow',
  ink: '#4b2a3f',
  scale: 0.9,
  parts: [
    { name: 'shadow', at: [240, 380], shapes: [ovalShadow(250, 380, 430, 16, '#4f6fb4')] },
    {
      name: 'runner',
      at: [240, 370],
      shapes: [
        ...[30, 250, 470].map((x) => ({ d: thick(`M${x} 300L${x + 14} 362`, 22), ...GOLD })),
        { d: thick('M660 356Q640 368 600 368H-110C-220 368 -240 262 -176 258Q-142 262 -160 294', 22), ...GOLD },
      ],
    },
    { name: 'body', at: [250, 320] },
    ...bag('wheelbarrow', 370, 190, 'body', bagLook),
    {
      name: 'side',
      at: [250, 260],
      on: 'body',
      shapes: [
        {
          d: smooth(
            '-160 96!, -110 104, -80 170, -30 198, 60 200, 480 200, 556 186, 590 90, 630 40, 684 36!, 660 110, 640 240, 580 312, 480 322, 20 322, -80 300, -128 220',
          ),
          fill: '#e8404f',
          shine: 0.6,
          inside: [100, 250, 400].map((x) => ({ d: star(x, 286, 21), fill: '#ffe3b0', line: 0 })),
        },
        { d: thick('M-160 96Q-104 92 -86 152Q-70 200 20 200H490Q570 200 584 110Q598 36 684 36', 24), ...GOLD },
      ],
    },
    { name: 'lights', at: [250, 236], on: 'body', shapes: garland(0), more: { others: garland(1) } },
  ],
  clips: {
    ...cartClips([swing('body.y', 0, 0.8, 1, -5, 2)], -1),
    wheelbarrow_lighting: clip(0.6, show('lights', 0, 0.3, 'others', 'lights')),
  },
};
