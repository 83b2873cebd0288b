/** A tall glass flask full of water between two brass caps, the pipe from which it hangs, and its lamps. */
import type { Shape } from '#workshop/drawing/paint';
import { box, ellipse, smooth } from '#workshop/drawing/path';
import type { Sheet } from '#workshop/drawing/sheet';
import { area, flat } from '#workshop/scenery/plain';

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
        fade: ['#f4ffff', '#e2fbff', '#d0f2fb'],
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
          ...Array.from({ length: 11 }, (_, i) => flat(i % 2 ? -206 : -200, -220 + i * 48, i % 2 ? 30 : 46, 7, '#62b9c9', 3)),
          flat(216, -25, 24, 716, '#6cc7d540'),
        ],
      },
    ],
  },
  /** Light that rises from the bottom of a flask. The game tints it. */
  PHOTOROBOT_KOLBA_GLOW: {
    size: [448, 700],
    scale: 0.15,
    shapes: [area(-224, -350, 224, 350, '#ffffff00', '#ffffff70', '#ffffffd0', '#ffffff')],
  },
  /** The bright core of the light. */
  PHOTOROBOT_KOLBA_CORE: {
    size: [448, 400],
    scale: 0.4,
    shapes: [{ d: ellipse(0, 150, 150, 90), fill: '#fffbe0', line: 0, alpha: 0.95, blur: 40 }],
  },
  /** The foot on which a flask stands. */
  PHOTOROBOT_KOLBA_FOOT: {
    size: [490, 150],
    scale: 0.9,
    shapes: [
      ...[-170, 170].map((x) => metal(box(x, 52, 96, 28, 12), '#7a66c9')),
      metal(smooth('-168 -70!, 168 -70!, 206 46!, -206 46!')),
      ...[-1, 1].flatMap((side) => [{ d: ellipse(side * 152, -4, 17), fill: side < 0 ? '#ff6f9c' : '#5fe08a', ...INK, line: 6, shine: 1 }]),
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
      ...rivets(-24, -200, -100, 0, 100, 200),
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
};
