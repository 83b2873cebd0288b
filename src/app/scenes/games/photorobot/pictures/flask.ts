/** A tall glass flask full of water between two brass caps, the pipe from which it hangs, and its lamps. */
import type { Shape } from '#workshop/drawing/paint';
import { box, ellipse, smooth } from '#workshop/drawing/path';
import type { Sheet } from '#workshop/drawing/sheet';
import { flat } from '#workshop/scenery/plain';

const INK = { line: 8, lineColor: '#4a3566' };
const metal = (d: string, fill = '#9d8be8'): Shape => ({ d, fill, ...INK, shade: 0.7 });
const brass = (d: string) => metal(d, '#ffc94d');
const rivets = (y: number, ...xs: number[]): Shape[] => xs.map((x) => ({ d: ellipse(x, y, 7), fill: '#c9861f', line: 0 }));

export const flask: Sheet = {
  PHOTOROBOT_KOLBA_BODY: {
    size: [484, 780],
    scale: 0.9,
    shapes: [
      {
        d: box(0, -25, 464, 716, 50),
        fade: ['#e9fffb', '#c6f4f1', '#a6e6ee'],
        line: 8,
        lineColor: '#2f7c8a',
        shade: 0.2,
        inside: [
          // The surface of the water, the light of the lamps in it, and the marks of a measuring glass.
          {
            d: smooth('-240 -400!, 240 -400!, 240 -300!, 160 -288, 80 -304, 0 -290, -80 -304, -160 -288, -240 -302!'),
            fill: '#f6fffd',
            line: 0,
          },
          { d: ellipse(0, 340, 210, 110), fill: '#fff6b8', line: 0, alpha: 0.7, blur: 36 },
          ...Array.from({ length: 11 }, (_, i) => flat(i % 2 ? -206 : -200, -220 + i * 48, i % 2 ? 30 : 46, 7, '#62b9c9', 3)),
          flat(216, -25, 24, 716, '#6cc7d540'),
        ],
      },
    ],
  },
  PHOTOROBOT_KOLBA_TOP: {
    size: [490, 130],
    scale: 0.9,
    shapes: [
      metal(smooth('-200 10!, -150 -34, 0 -54, 150 -34, 200 10!')),
      brass(box(0, 20, 478, 42, 20)),
      ...rivets(20, -200, -100, 0, 100, 200),
    ],
  },
  PHOTOROBOT_KOLBA_BOTTOM: {
    size: [490, 130],
    scale: 0.9,
    shapes: [
      metal(smooth('-206 -20!, 206 -20!, 160 30, 0 54, -160 30')),
      brass(box(0, -24, 478, 42, 20)),
      ...rivets(-24, -200, -150, 150, 200),
    ],
  },
  PHOTOROBOT_KOLBA_UP: {
    size: [220, 420],
    scale: 0.9,
    shapes: [
      metal(box(-5, 85, 150, 16, 6), '#cfd6ee'),
      ...[-78, 68].map((x): Shape => ({ ...metal(ellipse(x, 85, 22), '#ff8fa3'), line: 7, shine: 1 })),
      metal(box(-5, -10, 64, 430, 0), '#cfd6ee'),
      brass(box(-5, 85, 84, 40, 12)),
      brass(box(-5, 188, 104, 32, 12)),
    ],
  },
  PHOTOROBOT_BLICK: {
    size: [260, 460],
    scale: 0.5,
    shapes: [
      { d: 'M70 -206q40 6 44 56', line: 16, lineColor: '#ffffff', alpha: 0.8 },
      { d: 'M116 40V170', line: 12, lineColor: '#ffffff', alpha: 0.45 },
    ],
  },
  PHOTOROBOT_LIGHT: {
    size: [150, 190],
    shapes: [{ d: ellipse(-3, -56, 20), fill: '#fff6a8', ...INK, line: 6, shade: 0.2 }],
  },
};
