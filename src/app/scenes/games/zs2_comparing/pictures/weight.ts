import { box, smooth, softStar } from '#workshop/drawing/path';
import { clip, event, move } from '#workshop/figures/motion';
import { placed } from '#workshop/figures/pose';
import type { Prop } from '#workshop/figures/prop';

/** One weight stands for one character. Its handle is flat, so that others can stand on it. */
export const weight: Prop = {
  name: 'zs2_comparing_weight',
  scale: 1,
  parts: [
    {
      name: 'weight',
      at: [0, 0],
      shapes: [
        { d: smooth('-27 -88!, 27 -88!, 30 -78, 41 -12, 37 0!, -37 0!, -41 -12, -30 -78'), fill: '#6d7be0', line: 6, shine: 1 },
        { d: box(0, -68, 26, 12, 6), fill: '#3c3f8c', line: 0 },
        ...placed([{ d: softStar(5, 17, 9), fill: '#ffe27a', line: 0 }], { y: -30 }),
      ],
    },
  ],
  clips: {
    GIRYA: clip(
      0.55,
      move({
        'weight.y': '0 -660 fall, 0.38 0',
        'weight.high': '0 1.08, 0.36 1.08, 0.43 0.8, 0.5 1.04, 0.55 1',
        'weight.wide': '0 0.96, 0.36 0.96, 0.43 1.12, 0.5 0.98, 0.55 1',
      }),
      event(0.38, 'sound'),
    ),
  },
};
