import type { Animal } from '../../../../tools/assets/friend.ts';
import type { Shape } from '../../../../tools/assets/paint.ts';
import { ellipse, type Point, smooth, sym } from '../../../../tools/assets/path.ts';

const pointed: Point[] = [
  [60, -410],
  [60, -410],
  [150, -520],
  [214, -540],
  [214, -540],
  [236, -440],
  [222, -330],
  [222, -330],
];
const round: Point[] = [
  [110, -400],
  [140, -486],
  [212, -500],
  [258, -440],
  [240, -356],
  [200, -320],
];
const stripe = (color: string, ...points: Point[]): Shape => ({ d: smooth(points), fill: color, line: 0 });
const tail: Point[] = [
  [60, 250],
  [170, 290],
  [230, 210],
  [216, 120],
];

const tigerStripes = [-1, 1].flatMap((s) => [
  stripe('#4a2a1e', [s * 250, -300], [s * 170, -286], [s * 250, -262]),
  stripe('#4a2a1e', [s * 250, -222], [s * 176, -216], [s * 250, -186]),
]);

export const friends: Animal[] = [
  {
    name: 'cat',
    fur: '#f5a04a',
    pale: '#fff0d8',
    shirt: '#4aa8e8',
    trousers: '#3b5fb5',
    ear: pointed,
    tail,
    whiskers: true,
    marks: [
      [0, 30],
      [-46, 18],
      [46, 18],
    ].map(([x, len]) => stripe('#d97a28', [x! - 13, -440], [x! + 13, -440], [x!, -440 + len! * 2.6])),
  },
  {
    name: 'lion',
    fur: '#f9b53d',
    pale: '#ffeec4',
    shirt: '#e8534f',
    trousers: '#8a4fc0',
    ear: round,
    tail,
    behind: [
      {
        d: smooth(
          Array.from({ length: 26 }, (_, i): Point => {
            const a = (i / 26) * Math.PI * 2,
              r = i % 2 ? 292 : 334;
            return [Math.sin(a) * r, -256 - Math.cos(a) * r * 0.92];
          }),
        ),
        fill: '#b4612a',
      },
    ],
  },
  {
    name: 'panda',
    fur: '#fbfbff',
    pale: '#ffffff',
    shirt: '#f2a33c',
    trousers: '#3fae6a',
    nose: '#40344a',
    ear: round,
    earColor: '#4b4258',
    lids: '#ffffff',
    marks: [-1, 1].map((s) => ({ d: ellipse(s * 92, -250, 84, 96), fill: '#4b4258', line: 0 })),
  },
  {
    name: 'dog',
    fur: '#d99a5b',
    pale: '#fff1da',
    shirt: '#e9564f',
    trousers: '#4a78c8',
    nose: '#4a3440',
    tail,
    ear: [
      [120, -420],
      [190, -430],
      [270, -360],
      [286, -220],
      [240, -170],
      [196, -230],
      [180, -330],
    ],
    earColor: '#8f5a35',
    marks: [{ d: ellipse(100, -270, 96, 110), fill: '#fff1da', line: 0 }],
  },
  {
    name: 'monkey',
    fur: '#9a6238',
    pale: '#ffdfb4',
    shirt: '#ffc93a',
    trousers: '#48a860',
    nose: '#7a4a34',
    tail,
    ear: [
      [210, -330],
      [280, -340],
      [316, -260],
      [280, -186],
      [214, -196],
    ],
    marks: [{ d: sym('0 -320, 90 -372, 176 -320, 190 -210, 120 -90, 0 -60'), fill: '#ffdfb4', line: 0 }],
  },
  {
    name: 'raccoon',
    fur: '#a3a9ba',
    pale: '#f7f8ff',
    shirt: '#7cc64f',
    trousers: '#d8693c',
    nose: '#40344a',
    ear: pointed,
    tail,
    whiskers: true,
    lids: '#ffffff',
    marks: [-1, 1].flatMap((s) => [
      { d: ellipse(s * 110, -300, 120, 84), fill: '#f7f8ff', line: 0 },
      {
        d: smooth([
          [s * 20, -262],
          [s * 80, -330],
          [s * 190, -290],
          [s * 262, -190],
          [s * 150, -180],
          [s * 40, -200],
        ]),
        fill: '#565a70',
        line: 0,
      },
    ]),
  },
  {
    name: 'tiger',
    fur: '#ff9838',
    pale: '#fff3e0',
    shirt: '#43b9a4',
    trousers: '#5560c8',
    ear: round,
    tail,
    whiskers: true,
    marks: [
      ...tigerStripes,
      stripe('#4a2a1e', [-16, -440], [16, -440], [0, -350]),
      stripe('#4a2a1e', [-76, -440], [-46, -440], [-56, -370]),
      stripe('#4a2a1e', [76, -440], [46, -440], [56, -370]),
    ],
  },
];
