/** The food characters of all three editions. Outlines stand on y = 0; most are about 600 units high. */

import type { Food } from '../../../../tools/assets/food.ts';
import { darker, lighter, type Shape } from '../../../../tools/assets/paint.ts';
import { box, ellipse, join, leaf, type Point, polygon, smooth, sym } from '../../../../tools/assets/path.ts';

const LEAF = '#58b947',
  STEM = '#8d5b35',
  DARK = '#4d4560';

type Variant = [name: string, color: string];
const each = (make: (name: string, color: string) => Omit<Food, 'name' | 'color'>, ...variants: Variant[]): Food[] =>
  variants.map(([name, color]) => ({ name, color, ...make(name, color) }));

const mark = (d: string, lineColor: string, line = 9): Shape => ({ d, line, lineColor });
const spots = (color: string, rx: number, ry: number, points: Point[]): Shape[] =>
  points.map(([x, y]) => ({ d: ellipse(x, y, rx, ry), fill: color, line: 0 }));
const both = (points: Point[]): Point[] =>
  points.flatMap(([x, y]): Point[] =>
    x
      ? [
          [x, y],
          [-x, y],
        ]
      : [[x, y]],
  );
const leaves = (x: number, y: number, fill: string, ...ends: [x: number, y: number, fat?: number][]): Shape[] =>
  ends.map(([dx, dy, fat = 34]) => ({
    d: leaf([x, y], [x + dx, y + dy], fat),
    fill,
    inside: [mark(`M${x} ${y}L${x + dx * 0.8} ${y + dy * 0.8}`, darker(fill, 0.2), 6)],
  }));
const stem = (x: number, y: number, dx: number, dy: number, color = STEM): Shape => ({
  d: smooth([
    [x - 17, y],
    [x - 17, y],
    [x + dx * 0.4 - 13, y + dy * 0.6],
    [x + dx - 16, y + dy],
    [x + dx - 16, y + dy],
    [x + dx + 20, y + dy - 4],
    [x + dx + 20, y + dy - 4],
    [x + dx * 0.4 + 16, y + dy * 0.55],
    [x + 17, y],
    [x + 17, y],
  ]),
  fill: color,
});
/** A green star of sepals around (0, y). */
const sepals = (y: number, r: number, h: number, count: number, fill = LEAF): Shape => ({
  d: smooth(
    Array.from({ length: count * 2 }, (_, i): Point => {
      const a = ((i + 1) * Math.PI) / count,
        k = i % 2 ? 0.5 : 1;
      return [Math.sin(a) * r * k, y - Math.cos(a) * h * k];
    }),
  ),
  fill,
});
/** A cluster of balls that reads as one body. */
const berries = (color: string, r: number, rows: [count: number, y: number, width: number][]): Shape[] => {
  const balls = rows.flatMap(([count, y, width]) =>
    Array.from({ length: count }, (_, i): Point => [count < 2 ? 0 : (i / (count - 1) - 0.5) * width, y]),
  );
  return [
    {
      d: join(...balls.map(([x, y]) => ellipse(x, y, r))),
      fill: color,
      inside: balls.map(([x, y]) => ({
        d: ellipse(x, y, r),
        fill: color,
        line: 6,
        lineColor: darker(color, 0.28),
        shade: 0.7,
        gloss: 0.8,
      })),
    },
  ];
};
const ribs = (height: number, width: number, color: string, count = 2, line = 9): Shape[] =>
  Array.from({ length: count * 2 + 1 }, (_, i) => (i - count) / count).map((k) =>
    mark(`M${k * width * 0.2} ${-height}Q${k * width * 1.25} ${-height / 2} ${k * width * 0.25} 0`, color, line),
  );

export const foods: Food[] = [
  ...each(
    (_, color) => ({
      face: [0, -262],
      body: [
        {
          d: sym([0, -478], [110, -506], [232, -440], [298, -270], [232, -70], [110, 4], [0, -8]),
          fill: color,
          inside: [{ d: ellipse(0, -492, 120, 34), fill: darker(color, 0.3), line: 0, blur: 12, alpha: 0.8 }],
        },
      ],
      top: [stem(0, -462, -18, -136), ...leaves(4, -530, LEAF, [170, -74])],
      topAt: [0, -480],
    }),
    ['apple_green', '#8fd43c'],
    ['apple_yellow', '#ffd83d'],
    ['apple_red', '#e8413c'],
  ),
  ...each(
    (_, color) => ({
      face: [-8, -330, 0.82],
      arms: -230,
      feet: 50,
      body: [
        {
          d: smooth([
            [60, -690],
            [112, -690],
            [128, -640],
            [150, -520],
            [158, -350],
            [128, -160],
            [40, -30],
            [-60, 4],
            [-110, -20],
            [-84, -70],
            [-96, -120],
            [-136, -260],
            [-132, -430],
            [-60, -570],
            [40, -644],
          ]),
          fill: color,
          inside: [mark('M100 -660Q70 -420 -60 -40', darker(color, 0.14), 10)],
        },
      ],
      top: [
        {
          d: smooth([
            [54, -676],
            [54, -676],
            [50, -740],
            [104, -744],
            [104, -744],
            [122, -676],
            [122, -676],
          ]),
          fill: '#8a6a3a',
        },
      ],
      topAt: [86, -680],
    }),
    ['banana', '#ffdb3a'],
  ),
  ...each(
    (_, color) => ({
      face: [0, -290, 0.96],
      feet: 88,
      body: [
        {
          d: sym([0, -468], [90, -500], [220, -470], [262, -330], [226, -120], [150, -6], [70, -4], [0, -26]),
          fill: color,
          inside: [mark('M-70 -500Q-130 -260 -76 -10M70 -500Q130 -260 76 -10', darker(color, 0.18), 12)],
        },
      ],
      top: [stem(0, -462, 30, -110, '#4c9a3c'), { d: ellipse(0, -478, 70, 22), fill: '#5db24a' }],
      topAt: [0, -470],
    }),
    ['bellpepper', '#ff9630'],
  ),
  ...each(
    (_, color) => ({
      face: [0, -270, 0.92],
      feet: 66,
      topOver: true,
      body: berries(color, 74, [
        [2, -440, 150],
        [3, -350, 290],
        [4, -250, 360],
        [3, -150, 290],
        [2, -70, 150],
      ]),
      top: [sepals(-490, 170, 74, 6)],
      topAt: [0, -490],
    }),
    ['blackberry_black', DARK],
    ['blackberry_purple', '#9a55cf'],
  ),
  ...each(
    (_, color) => ({
      face: [0, -262, 0.92],
      feet: 66,
      topOver: true,
      body: berries(color, 62, [
        [1, -476, 0],
        [3, -410, 220],
        [4, -310, 320],
        [4, -210, 310],
        [3, -120, 220],
        [1, -62, 0],
      ]),
      top: [stem(0, -500, 14, -80, '#4c9a3c'), sepals(-500, 130, 60, 5)],
      topAt: [0, -500],
    }),
    ['raspberry', '#ff6f9f'],
    ['mulberry', '#453a58'],
  ),
  ...each(
    (_, color) => ({
      face: [0, -240, 0.95],
      feet: 76,
      topOver: true,
      body: [
        {
          d: ellipse(0, -232, 240, 232),
          fill: color,
          inside: [{ d: ellipse(-70, -330, 130, 90), fill: lighter(color, 0.4), line: 0, blur: 40, alpha: 0.5 }],
        },
      ],
      top: [
        {
          d: smooth(
            Array.from(
              { length: 12 },
              (_, i): Point => [Math.sin((i * Math.PI) / 6) * (i % 2 ? 50 : 92), -446 - Math.cos((i * Math.PI) / 6) * (i % 2 ? 20 : 42)],
            ),
          ),
          fill: darker(color, 0.22),
        },
      ],
      topAt: [0, -450],
    }),
    ['blueberry', '#4f7fe8'],
  ),
  ...each(
    (name, color) => ({
      face: [0, -170, 0.86],
      arms: -130,
      feet: 60,
      limbs: '#a7d96b',
      body: [
        { d: sym([0, -330], [130, -330], [140, -150], [150, -30], [0, 2]), fill: '#b4e077' },
        {
          d: join(
            ...both([
              [0, -500],
              [110, -520],
              [200, -430],
              [100, -400],
              [0, -400],
            ]).map(([x, y]) => ellipse(x, y, 96)),
          ),
          fill: color,
          inside: both([
            [90, -520],
            [0, -470],
            [190, -430],
            [70, -400],
          ]).map(([x, y]) => mark(`M${x - 42} ${y}a42 38 0 0 1 84 0`, darker(color, 0.22))),
        },
        ...(name === 'cauliflower'
          ? [-1, 1].map((s) => ({
              d: smooth([
                [s * 60, 0],
                [s * 60, 0],
                [s * 200, -60],
                [s * 280, -280],
                [s * 280, -280],
                [s * 170, -250],
                [s * 110, -120],
              ]),
              fill: '#86cf5a',
            }))
          : []),
      ],
    }),
    ['broccoli', '#47b04d'],
    ['cauliflower', '#fff6e0'],
  ),
  ...each(
    (_, color) => ({
      face: [0, -250],
      feet: 96,
      body: [
        {
          d: sym([0, -560], [150, -540], [280, -420], [306, -250], [230, -60], [90, 4], [0, 2]),
          fill: color,
          inside: [
            {
              d: smooth([
                [-320, -480],
                [-150, -560],
                [-40, -470],
                [-110, -250],
                [-230, -40],
                [-360, -100],
              ]),
              fill: lighter(color, 0.2),
              line: 8,
              lineColor: darker(color, 0.2),
            },
            {
              d: smooth([
                [320, -480],
                [150, -560],
                [40, -470],
                [110, -250],
                [230, -40],
                [360, -100],
              ]),
              fill: lighter(color, 0.2),
              line: 8,
              lineColor: darker(color, 0.2),
            },
            mark(
              'M-60 -440Q-170 -330 -250 -120M-120 -380Q-200 -380 -250 -340M60 -440Q170 -330 250 -120M120 -380Q200 -380 250 -340',
              lighter(color, 0.6),
              8,
            ),
          ],
        },
      ],
    }),
    ['cabbage_green', '#98d860'],
    ['cabbage_purple', '#a862c8'],
  ),
  ...each(
    (_, color) => ({
      face: [0, -400, 0.92],
      arms: -270,
      feet: 42,
      body: [
        {
          d: ellipse(0, -390, 226),
          fill: color,
          inside: Array.from({ length: 6 }, (_, i) => {
            const p = (r: number, t: number) => {
              const a = (i * Math.PI) / 3 + t;
              return `${(Math.cos(a) * r).toFixed(1)} ${(-390 + Math.sin(a) * r).toFixed(1)}`;
            };
            return {
              d: `M0 -390Q${p(130, -0.1)} ${p(250, 0.55)}L${p(250, 1.05)}Q${p(130, 0.42)} 0 -390Z`,
              fill: lighter(color, 0.72),
              line: 0,
            };
          }),
        },
      ],
      top: [{ d: box(0, -90, 40, 190, 16), fill: '#ffffff' }],
      topAt: [0, -180],
    }),
    ['lollipop', '#3fa9f0'],
    ['lollipop_blue', '#3fa9f0'],
    ['lollipop_pink', '#ff7fb2'],
  ),
  ...each(
    (_, color) => ({
      face: [0, -400, 0.9],
      arms: -280,
      feet: 44,
      body: [
        {
          d: sym([0, -590], [110, -584], [178, -500], [166, -340], [104, -130], [44, -14], [0, 0]),
          fill: color,
          inside: [
            mark(
              'M-180 -500Q-130 -484 -90 -500M60 -250Q100 -234 150 -250M-130 -200Q-90 -184 -50 -200M96 -540Q130 -524 180 -540M-40 -90Q-10 -74 20 -90',
              darker(color, 0.16),
            ),
          ],
        },
      ],
      top: leaves(0, -560, '#54b848', [-110, -200], [112, -192], [4, -240, 38]),
      topAt: [0, -570],
    }),
    ['carrot', '#f7872d'],
  ),
  ...each(
    (_, color) => ({
      face: [0, -330, 0.95],
      arms: -230,
      feet: 60,
      body: [
        {
          d: sym([0, -560], [150, -552], [226, -430], [210, -260], [120, -70], [34, -2], [0, 0]),
          fill: color,
          inside: [mark('M-210 -470Q-160 -456 -110 -470M120 -300Q160 -286 210 -300M-160 -180Q-120 -166 -80 -180', darker(color, 0.14))],
        },
      ],
      top: leaves(0, -540, '#6cc24a', [-150, -150, 40], [150, -150, 40], [0, -190, 44]),
      topAt: [0, -550],
    }),
    ['daikon', '#fff8ee'],
  ),
  ...each(
    (_, color) => ({
      face: [0, -232, 0.95],
      feet: 110,
      limbs: '#ffe07a',
      body: [
        {
          d: smooth([
            [-290, -16],
            [-290, -16],
            [-290, -300],
            [-290, -300],
            [-60, -420],
            [170, -500],
            [290, -340],
            [290, -340],
            [290, -16],
            [290, -16],
          ]),
          fill: color,
          inside: (
            [
              [-220, -60, 40],
              [210, -70, 46],
              [-190, -330, 30],
              [40, -430, 38],
              [215, -330, 28],
            ] as const
          ).map(([x, y, r]) => ({ d: ellipse(x, y, r), fill: darker(color, 0.1), line: 6, shade: 0.8, gloss: 0 })),
        },
      ],
    }),
    ['cheese', '#fff3cf'],
  ),
  ...each(
    (_, color) => ({
      face: [-6, -400, 0.8],
      arms: -280,
      feet: 44,
      body: [
        {
          d: smooth([
            [0, -600],
            [110, -600],
            [166, -500],
            [150, -340],
            [90, -170],
            [20, -30],
            [-40, 10],
            [-70, -10],
            [-60, -80],
            [-90, -200],
            [-150, -360],
            [-160, -500],
            [-106, -600],
          ]),
          fill: color,
        },
      ],
      top: [stem(0, -590, 50, -110, '#4c9a3c'), { d: sym([0, -640], [90, -616], [116, -556], [60, -572], [0, -552]), fill: '#5db24a' }],
      topAt: [0, -590],
      topOver: true,
    }),
    ['chilipepper', '#ee3d38'],
  ),
  ...each(
    (_, color) => ({
      face: [0, -290, 0.95],
      feet: 84,
      body: [
        {
          d: box(0, -262, 420, 520, 30),
          fill: color,
          inside: [-1, 0, 1].flatMap((x) =>
            [-2, -1, 0, 1].map((y) => ({
              d: box(x * 132, -200 + y * 124, 112, 104, 14),
              fill: lighter(color, 0.08),
              line: 6,
              lineColor: darker(color, 0.25),
            })),
          ),
        },
        {
          d: polygon(
            [-214, -150],
            [-150, -176],
            [-90, -146],
            [-30, -178],
            [30, -146],
            [90, -178],
            [150, -146],
            [214, -176],
            [206, -2],
            [-206, -2],
          ),
          fill: '#f2506b',
          inside: [mark('M-220 -60H220', '#ffd34d', 22)],
        },
      ],
    }),
    ['chocolate', '#8a5434'],
  ),
  ...each(
    (_, color) => ({
      face: [0, -262],
      feet: 90,
      body: [
        {
          d: ellipse(0, -262, 264),
          fill: color,
          inside: [
            mark(
              'M-230 -390Q-180 -420 -160 -470M200 -420Q230 -380 240 -330M-240 -180Q-210 -110 -160 -70M150 -60Q200 -100 230 -160M-70 -500Q0 -520 70 -500M-60 -40Q0 -24 60 -40',
              lighter(color, 0.3),
              10,
            ),
          ],
        },
      ],
      top: (
        [
          [-64, -470],
          [0, -486],
          [64, -470],
        ] as const
      ).map(([x, y]) => ({ d: ellipse(x, y, 18, 15), fill: '#4a2c1c', line: 0 })),
      topAt: [0, -480],
      topOver: true,
    }),
    ['coconut', '#9c6a44'],
  ),
  ...each(
    (_, color) => ({
      face: [0, -440, 0.86],
      arms: -250,
      limbs: '#76bf45',
      feet: 58,
      body: [
        {
          d: sym([0, -700], [96, -668], [158, -520], [176, -330], [150, -120], [70, -10], [0, 0]),
          fill: color,
          inside: Array.from({ length: 13 }, (_, row) =>
            Array.from({ length: 6 }, (_, col) => ({
              d: box((col - 2.5) * 58 + (row % 2 ? 29 : 0), -690 + row * 50, 54, 46, 18),
              fill: lighter(color, 0.18),
              line: 5,
              lineColor: darker(color, 0.2),
              gloss: 0.5,
              shade: 0.4,
            })),
          ).flat(),
        },
        ...[-1, 1].map((s) => ({
          d: smooth([
            [s * 20, 2],
            [s * 20, 2],
            [s * 130, -20],
            [s * 206, -170],
            [s * 214, -350],
            [s * 214, -350],
            [s * 120, -250],
            [s * 40, -120],
          ]),
          fill: '#76bf45',
          inside: [mark(`M${s * 206} -330Q${s * 170} -140 ${s * 40} -20`, '#4f9636', 7)],
        })),
      ],
      top: [-56, -28, 0, 28, 56].map((a) => mark(`M${a / 3} -680Q${a} -740 ${a * 1.7} -${770 - Math.abs(a)}`, '#b9772e', 13)),
      topAt: [0, -690],
    }),
    ['corn_yellow', '#ffcf2e'],
    ['corn_black', '#54496a'],
  ),
  ...each(
    (_, color) => ({
      face: [0, -420, 0.86],
      arms: -290,
      feet: 56,
      body: [
        {
          d: sym([0, -680], [100, -650], [158, -520], [170, -330], [150, -130], [74, -10], [0, 0]),
          fill: color,
          inside: [
            ...spots(
              lighter(color, 0.35),
              10,
              15,
              both([
                [120, -580],
                [60, -630],
                [128, -250],
                [70, -190],
                [120, -120],
                [40, -80],
                [0, -250],
              ]),
            ),
            mark('M-110 -640Q-160 -380 -110 -40M110 -640Q160 -380 110 -40', darker(color, 0.14), 8),
          ],
        },
      ],
      top: [
        {
          d: smooth(
            [
              [0, -660],
              [40, -720],
              [20, -760],
            ],
            false,
          ),
          line: 16,
          lineColor: '#4c9a3c',
        },
        { d: ellipse(26, -770, 30, 24), fill: '#ffd93b' },
      ],
      topAt: [0, -670],
    }),
    ['cucumber', '#62b94a'],
  ),
  ...each(
    () => ({
      face: [0, -250, 0.95],
      feet: 60,
      limbs: '#ffe3c0',
      body: [{ d: sym([0, -540], [130, -480], [214, -300], [212, -150], [120, -22], [0, 0]), fill: '#fff6e8' }],
    }),
    ['egg', '#fff1dc'],
  ),
  ...each(
    (_, color) => ({
      face: [0, -270, 0.95],
      arms: -200,
      feet: 76,
      topOver: true,
      body: [
        {
          d: sym([0, -640], [80, -610], [120, -490], [190, -350], [222, -200], [150, -40], [0, 0]),
          fill: color,
          inside: [{ d: ellipse(-70, -470, 26, 90), fill: '#ffffff', line: 0, alpha: 0.35, blur: 8 }],
        },
      ],
      top: [stem(0, -640, 26, -90, '#4c9a3c'), sepals(-618, 120, 62, 6, '#5db24a')],
      topAt: [0, -640],
    }),
    ['eggplant_purple', '#8a4fc0'],
    ['eggplant_white', '#fbf3ff'],
  ),
  ...each(
    (_, color) => ({
      face: [0, -230, 0.95],
      arms: -170,
      feet: 70,
      body: [
        {
          d: sym([0, -540], [40, -510], [80, -420], [200, -320], [236, -190], [150, -30], [0, 0]),
          fill: color,
          inside: ribs(530, 190, lighter(color, 0.25), 2, 8),
        },
      ],
      top: [stem(0, -520, 20, -80, '#6a9a3c')],
      topAt: [0, -520],
    }),
    ['fig', '#8b56b5'],
  ),
  ...each(
    (_, color) => ({
      face: [0, -200, 0.95],
      arms: -150,
      feet: 80,
      limbs: '#fff0f4',
      body: [
        {
          d: sym([0, -600], [30, -590], [44, -450], [150, -360], [246, -230], [210, -60], [90, 0], [0, -10]),
          fill: color,
          inside: ribs(470, 210, '#dcb4d4', 2, 9),
        },
      ],
    }),
    ['garlic', '#fff9fb'],
  ),
  ...each(
    (name, color) => ({
      face: [0, -330],
      arms: -250,
      feet: 52,
      body: berries(color, 82, [
        [3, -480, 290],
        [4, -380, 420],
        [3, -280, 320],
        [2, -180, 190],
        [1, -90, 0],
      ]),
      top:
        name === 'grapes_purple'
          ? [stem(0, -530, -30, -90), mark('M20 -590Q100 -640 90 -570T150 -560', '#6aa83e', 10)]
          : [stem(0, -530, 10, -90), ...leaves(4, -570, LEAF, [150, -50, 52], [-140, -40, 48])],
      topAt: [0, -540],
    }),
    ['grapes_blue', '#5a86ee'],
    ['grapes_pink', '#ff86b0'],
    ['grapes_purple', '#9b5bd0'],
  ),
  ...each(
    (_, color) => ({
      face: [0, -395, 0.92],
      limbs: '#e9a45b',
      arms: -262,
      feet: 46,
      body: [
        {
          d: sym([0, -262], [168, -262], [168, -262], [66, -6], [0, 2]),
          fill: '#eba95c',
          inside: [-3, -2, -1, 0, 1, 2, 3].map((i) =>
            mark(`M${i * 62 - 150} -300L${i * 62 + 60} 30M${i * 62 + 150} -300L${i * 62 - 60} 30`, '#c47c35', 7),
          ),
        },
        {
          d: smooth([
            [0, -660],
            [78, -640],
            [130, -572],
            [196, -500],
            [222, -390],
            [206, -290],
            [160, -232],
            [112, -258],
            [70, -216],
            [20, -250],
            [-34, -212],
            [-84, -254],
            [-136, -226],
            [-200, -280],
            [-222, -390],
            [-196, -500],
            [-130, -572],
            [-78, -640],
          ]),
          fill: color,
          inside: [
            mark(
              smooth(
                [
                  [-210, -470],
                  [-60, -520],
                  [90, -505],
                  [214, -455],
                ],
                false,
              ),
              darker(color, 0.12),
              10,
            ),
            mark(
              smooth(
                [
                  [-130, -575],
                  [0, -604],
                  [134, -570],
                ],
                false,
              ),
              darker(color, 0.12),
              10,
            ),
          ],
        },
      ],
      top: [{ d: ellipse(0, -690, 46, 44), fill: '#ef3e4a' }, mark('M6 -730Q20 -780 62 -790', '#4b7d2c', 10)],
      topAt: [0, -650],
    }),
    ['icecream_pink', '#ff9dbb'],
    ['icecream_brown', '#a0653f'],
    ['icecream_white', '#fff8ea'],
  ),
  ...each(
    (_, color) => ({
      face: [0, -250, 0.95],
      feet: 96,
      body: [
        {
          d: smooth([
            [-170, -480],
            [-110, -506],
            [0, -494],
            [110, -506],
            [170, -480],
            [210, -250],
            [266, -60],
            [250, -10],
            [150, 0],
            [0, -8],
            [-150, 0],
            [-250, -10],
            [-266, -60],
            [-210, -250],
          ]),
          fill: color,
          inside: [
            mark('M-90 -500Q-110 -250 -150 0M90 -500Q110 -250 150 0', lighter(color, 0.35), 14),
            { d: ellipse(-110, -440, 60, 20), fill: '#ffffff', line: 0, alpha: 0.5, blur: 6 },
          ],
        },
      ],
      top: [
        {
          d: smooth([
            [-120, -492],
            [-60, -560],
            [0, -600],
            [60, -560],
            [120, -492],
            [0, -476],
          ]),
          fill: '#fffaf2',
        },
        { d: ellipse(0, -612, 32), fill: '#ef3e4a' },
      ],
      topAt: [0, -490],
      topOver: true,
    }),
    ['jelly_blue', '#58b4f4'],
    ['jelly_pink', '#ff86b4'],
  ),
  ...each(
    (_, color) => ({
      face: [0, -250, 0.95],
      feet: 84,
      body: [
        {
          d: sym([0, -560], [46, -540], [80, -490], [210, -400], [262, -250], [190, -80], [70, -8], [0, 4]),
          fill: color,
          inside: spots(
            darker(color, 0.1),
            7,
            7,
            both([
              [180, -380],
              [220, -280],
              [120, -440],
              [200, -160],
              [140, -90],
              [0, -480],
              [60, -60],
            ]),
          ),
        },
      ],
      top: leaves(0, -540, LEAF, [140, -60]),
      topAt: [0, -545],
    }),
    ['lemon', '#ffe23d'],
  ),
  ...each(
    (_, color) => ({
      face: [0, -340, 0.9],
      arms: -190,
      feet: 80,
      limbs: '#c98a55',
      body: [
        {
          d: smooth([
            [-190, -210],
            [-190, -210],
            [190, -210],
            [190, -210],
            [148, -6],
            [148, -6],
            [-148, -6],
            [-148, -6],
          ]),
          fill: '#ff7fa5',
          inside: [-3, -2, -1, 0, 1, 2, 3].map((i) => mark(`M${i * 54} -220L${i * 42} 0`, '#d94f7c', 8)),
        },
        {
          d: smooth([
            [0, -560],
            [130, -530],
            [230, -430],
            [262, -300],
            [220, -190],
            [110, -170],
            [0, -182],
            [-110, -170],
            [-220, -190],
            [-262, -300],
            [-230, -430],
            [-130, -530],
          ]),
          fill: color,
          inside: spots('#5f3219', 18, 15, [
            [-150, -450],
            [60, -510],
            [180, -420],
            [-60, -500],
            [-210, -300],
            [212, -280],
          ]),
        },
      ],
      top: [{ d: ellipse(0, -590, 44), fill: '#ef3e4a' }],
      topAt: [0, -550],
    }),
    ['mafin', '#b9773f'],
  ),
  ...each(
    (_, color) => ({
      face: [0, -256, 0.95],
      arms: -200,
      feet: 84,
      limbs: '#ffe6ee',
      body: [
        { d: sym([0, -240], [200, -250], [262, -170], [230, -40], [0, 2]), fill: '#ffe1ea', inside: ribs(260, 260, '#f5bccd', 3, 9) },
        {
          d: sym([0, -560], [60, -540], [90, -470], [190, -430], [250, -320], [226, -210], [120, -170], [0, -180]),
          fill: color,
          inside: [mark('M-190 -400Q-40 -330 200 -420M-110 -500Q0 -450 110 -500', '#f0d6dc', 10)],
        },
      ],
    }),
    ['zephyr', '#fffaf6'],
  ),
  ...each(
    (_, color) => ({
      face: [0, -280],
      feet: 96,
      body: [
        {
          d: sym([0, -580], [170, -540], [290, -380], [300, -220], [200, -40], [0, 2]),
          fill: color,
          inside: [...ribs(580, 270, darker(color, 0.12), 3, 8), mark('M-300 -420H300M-320 -140H320', lighter(color, 0.4), 6)],
        },
      ],
      top: [stem(0, -566, 34, -76, '#7a9a3c')],
      topAt: [0, -560],
    }),
    ['melon', '#ffcc45'],
  ),
  ...each(
    (name, color) => ({
      face: [0, -190, 0.9],
      arms: -140,
      feet: 66,
      limbs: '#ffe9cf',
      body: [
        { d: sym([0, -340], [120, -330], [130, -180], [160, -50], [90, 0], [0, 2]), fill: '#fff1dc' },
        {
          d: sym([0, -590], [160, -560], [280, -430], [290, -340], [190, -300], [0, -296]),
          fill: color,
          inside:
            name === 'mushroom_brown'
              ? spots(lighter(color, 0.6), 34, 26, [
                  [-150, -430],
                  [20, -510],
                  [180, -420],
                  [-30, -380],
                ])
              : [mark('M-250 -350Q0 -320 250 -350', '#e5cdb8', 9)],
        },
      ],
    }),
    ['mushroom_brown', '#a56a42'],
    ['mushroom_white', '#fffaf2'],
  ),
  ...each(
    (_, color) => ({
      face: [0, -232, 0.98],
      arms: -170,
      feet: 84,
      body: [
        {
          d: sym([0, -560], [30, -540], [50, -450], [160, -390], [262, -260], [220, -70], [90, 0], [0, 4]),
          fill: color,
          inside: ribs(480, 240, darker(color, 0.15), 3, 8),
        },
      ],
      top: leaves(0, -540, '#7cc24a', [-60, -130, 22], [10, -160, 22], [70, -120, 22]),
      topAt: [0, -545],
    }),
    ['onion', '#f59a3c'],
  ),
  ...each(
    (_, color) => ({
      face: [0, -262],
      feet: 90,
      body: [
        {
          d: ellipse(0, -258, 262),
          fill: color,
          inside: spots(
            darker(color, 0.1),
            7,
            7,
            both([
              [200, -380],
              [230, -280],
              [130, -460],
              [210, -160],
              [140, -70],
              [0, -490],
              [60, -30],
            ]),
          ),
        },
      ],
      top: [{ d: ellipse(0, -508, 32, 16), fill: '#4c9a3c' }, ...leaves(4, -512, LEAF, [160, -60])],
      topAt: [0, -510],
    }),
    ['orange', '#ff9a2a'],
  ),
  ...each(
    (_, color) => ({
      face: [0, -240],
      arms: -180,
      feet: 80,
      body: [
        {
          d: sym([0, -610], [90, -580], [118, -470], [180, -350], [246, -210], [200, -50], [80, 2], [0, -4]),
          fill: color,
          inside: spots(
            darker(color, 0.12),
            6,
            6,
            both([
              [60, -520],
              [100, -400],
              [190, -260],
              [200, -150],
              [120, -50],
              [0, -560],
            ]),
          ),
        },
      ],
      top: [stem(0, -596, 20, -90), ...leaves(10, -640, LEAF, [130, -40])],
      topAt: [0, -600],
    }),
    ['pear', '#e6dd3f'],
  ),
  ...each(
    (_, color) => ({
      face: [0, -300, 0.8],
      arms: -220,
      feet: 54,
      body: [
        {
          d: sym([0, -640], [90, -590], [160, -420], [170, -250], [110, -70], [0, 0]),
          fill: darker(color, 0.06),
          inside: [
            { d: sym([0, -590], [60, -540], [112, -400], [116, -250], [70, -90], [0, -46]), fill: lighter(color, 0.5), line: 6 },
            ...([-510, -130] as const).map((y) => ({ d: ellipse(0, y, 56), fill: lighter(color, 0.1), line: 6 })),
            { d: ellipse(0, -300, 150, 150), fill: lighter(color, 0.16), line: 6 },
          ],
        },
      ],
      top: [stem(0, -620, 24, -80, '#4c9a3c'), mark('M14 -660Q80 -720 70 -650T130 -650', '#4c9a3c', 9)],
      topAt: [0, -630],
    }),
    ['peas', '#79c94a'],
  ),
  ...each(
    (name, color) => ({
      face: [0, -240, 0.95],
      feet: 72,
      body: [
        {
          d: sym([0, -476], [120, -484], [224, -370], [234, -210], [150, -36], [0, 2]),
          fill: color,
          inside: [
            mark('M0 -480Q60 -300 10 0', darker(color, 0.18), 10),
            { d: ellipse(-110, -360, 44, 74), fill: '#ffffff', line: 0, alpha: 0.3, blur: 14 },
          ],
        },
      ],
      top: [
        stem(0, -470, 14, -90),
        ...(name === 'plum_pink' ? leaves(6, -530, LEAF, [-140, -50]) : leaves(6, -530, LEAF, [140, -50], [-90, -70, 26])),
      ],
      topAt: [0, -474],
    }),
    ['plum_blue', '#5b74dc'],
    ['plum_pink', '#ff7ba6'],
  ),
  ...each(
    (_, color) => ({
      face: [0, -250],
      feet: 90,
      body: [
        {
          d: sym([0, -500], [150, -490], [266, -360], [272, -190], [170, -20], [0, 2]),
          fill: color,
          inside: ribs(510, 260, darker(color, 0.1), 2, 7),
        },
      ],
      top: [
        {
          d: smooth([
            [-70, -480],
            [-70, -480],
            [-90, -590],
            [-90, -590],
            [-34, -540],
            [0, -604],
            [0, -604],
            [34, -540],
            [90, -590],
            [90, -590],
            [70, -480],
            [70, -480],
          ]),
          fill: lighter(color, 0.1),
        },
      ],
      topAt: [0, -490],
    }),
    ['pomegranate', '#e2394f'],
  ),
  ...each(
    (_, color) => ({
      face: [-6, -270, 0.98],
      feet: 80,
      body: [
        {
          d: smooth([
            [-60, -560],
            [80, -570],
            [190, -480],
            [228, -330],
            [250, -190],
            [190, -50],
            [40, 2],
            [-120, -4],
            [-226, -90],
            [-250, -250],
            [-220, -400],
            [-160, -510],
          ]),
          fill: color,
          inside: spots(darker(color, 0.2), 13, 8, [
            [-150, -470],
            [120, -490],
            [190, -350],
            [-200, -180],
            [190, -140],
            [-110, -60],
            [90, -60],
            [10, -520],
          ]),
        },
      ],
    }),
    ['potato', '#cf9a5e'],
  ),
  ...each(
    (_, color) => ({
      face: [0, -240, 1.05],
      feet: 110,
      body: [
        {
          d: sym([0, -450], [110, -490], [250, -440], [330, -280], [290, -80], [160, 2], [60, -10], [0, 0]),
          fill: color,
          inside: [
            mark(
              'M-90 -490Q-190 -250 -90 0M90 -490Q190 -250 90 0M-220 -450Q-320 -230 -210 -20M220 -450Q320 -230 210 -20',
              darker(color, 0.18),
              13,
            ),
          ],
        },
      ],
      top: [stem(0, -446, -34, -110, '#5f9a3c'), mark('M20 -500Q110 -580 100 -500T180 -500', '#5f9a3c', 11)],
      topAt: [0, -450],
    }),
    ['pumpkin', '#ff8f2b'],
  ),
  ...each(
    (name, color) => ({
      face: [0, -290, 0.95],
      arms: -220,
      feet: 52,
      body: [
        {
          d: sym([0, -520], [130, -516], [226, -400], [220, -250], [120, -110], [40, -40], [0, 6]),
          fill: color,
          inside:
            name === 'radish_red'
              ? [{ d: ellipse(0, -10, 120, 110), fill: '#fff4f2', line: 0, blur: 10 }]
              : [mark('M-200 -420Q-150 -406 -110 -420M120 -250Q160 -236 200 -250M-110 -130Q-70 -116 -40 -130', lighter(color, 0.25), 8)],
        },
      ],
      top:
        name === 'radish_pink'
          ? leaves(0, -510, '#7cc24a', [-60, -180, 44], [80, -170, 44])
          : leaves(0, -510, '#5db24a', [-130, -130, 40], [130, -130, 40], [0, -180, 44]),
      topAt: [0, -510],
    }),
    ['radish_black', DARK],
    ['radish_pink', '#ff79ac'],
    ['radish_red', '#ea3f4d'],
  ),
  ...each(
    (_, color) => ({
      face: [0, -290, 0.95],
      arms: -220,
      feet: 60,
      topOver: true,
      body: [
        {
          d: sym([0, -486], [130, -500], [246, -420], [256, -290], [180, -110], [74, -10], [0, 2]),
          fill: color,
          inside: spots(
            '#ffd873',
            9,
            14,
            both([
              [190, -390],
              [0, -440],
              [202, -255],
              [130, -120],
              [50, -56],
              [110, -455],
              [0, -60],
            ]),
          ),
        },
      ],
      top: [stem(0, -500, 24, -80, '#4c9a3c'), sepals(-492, 210, 76, 7)],
      topAt: [0, -490],
    }),
    ['strawberry', '#ee3b4b'],
  ),
  ...each(
    (_, color) => ({
      face: [0, -240],
      feet: 90,
      topOver: true,
      body: [{ d: sym([0, -456], [130, -480], [262, -390], [292, -230], [210, -50], [80, 2], [0, -6]), fill: color }],
      top: [stem(0, -470, 16, -70, '#4c9a3c'), sepals(-468, 170, 70, 5)],
      topAt: [0, -466],
    }),
    ['tomato', '#f0483a'],
  ),
  ...each(
    (_, color) => ({
      face: [0, -250],
      feet: 84,
      body: [
        {
          d: sym([0, -530], [60, -500], [190, -450], [264, -280], [220, -90], [100, -4], [0, 2]),
          fill: color,
          inside: [
            mark('M0 -530V0', darker(color, 0.25), 12),
            mark(
              'M-60 -470Q-130 -430 -110 -370M-200 -350Q-150 -340 -160 -420M-190 -130Q-130 -130 -130 -70M60 -470Q130 -430 110 -370M200 -350Q150 -340 160 -420M190 -130Q130 -130 130 -70',
              darker(color, 0.2),
              9,
            ),
          ],
        },
      ],
    }),
    ['walnut', '#c08a55'],
  ),
  ...each(
    (_, color) => ({
      face: [0, -270, 1.05],
      feet: 96,
      body: [
        {
          d: sym([0, -560], [190, -520], [316, -360], [322, -210], [210, -40], [0, 2]),
          fill: color,
          inside: [-2, -1, 0, 1, 2].map((i) =>
            mark(`M${i * 60} -580Q${i * 210 + 18} -420 ${i * 170} -280T${i * 60} 20`, darker(color, 0.28), 46),
          ),
        },
      ],
      top: [
        mark(
          smooth(
            [
              [0, -540],
              [-10, -590],
              [30, -620],
              [60, -596],
            ],
            false,
          ),
          '#3e7a2c',
          16,
        ),
      ],
      topAt: [0, -550],
    }),
    ['watermelon', '#5cc653'],
  ),
  ...each(
    (_, color) => ({
      face: [0, -270, 0.92],
      feet: 74,
      limbs: '#ffd9e4',
      body: [
        {
          d: smooth([
            [-206, -480],
            [-206, -480],
            [206, -480],
            [206, -480],
            [156, -4],
            [156, -4],
            [-156, -4],
            [-156, -4],
          ]),
          fill: color,
          inside: [
            { d: `M-260 -130Q0 -90 260 -130V20H-260Z`, fill: '#ff8fb0', line: 0 },
            ...spots('#ee3b4b', 26, 28, [
              [-100, -50],
              [104, -56],
            ]),
          ],
        },
        { d: box(0, -490, 452, 50, 24), fill: '#ff8fb0' },
      ],
      top: [
        {
          d: smooth([
            [150, -500],
            [150, -500],
            [210, -640],
            [240, -640],
            [180, -500],
            [180, -500],
          ]),
          fill: '#ffd34d',
        },
      ],
      topAt: [160, -500],
    }),
    ['yogurt', '#ffffff'],
  ),
];
