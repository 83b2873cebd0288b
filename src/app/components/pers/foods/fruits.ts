/*
 * Builds the drawings of the fruit characters as plain data, computed once when the module loads.
 * Each entry goes through `kinds`, which calls the drawing function once for every name in its
 * table and adds name, colour and face to the result, so colour variants share one geometry and
 * test `name` only where they differ. In the coordinates, y points down and the ground is y = 0,
 * so something higher up has a more negative y. Some shared helpers return one shape and others a
 * list, which is why some results are spread and others are not.
 */
import { darker, lighter } from '#workshop/drawing/paint';
import { ellipse, smooth, sym } from '#workshop/drawing/path';
import { bent, berries, calyx, DARK, freckles, GREEN, kinds, leaves, mark, ribs, stem } from './parts.ts';

/**
 * Green for the stalks of several fruits, such as the raspberry and the lemon. It is passed as the
 * last argument of `stem` and replaces the brown used there by default, so a stem without it, such
 * as that of the apples, comes out brown. The orange has no stem and uses this green for the small
 * ellipse at (0, -512), where its two leaves begin. Leaves and calyxes are coloured separately,
 * with `GREEN`, so a change here does not affect them.
 */
const TWIG = '#4c9a3c';

/**
 * Some arguments depend on each other. `bent` reads one half-width for each point of its centre
 * line, so the banana needs nine numbers for its nine points; a missing one would put NaN into the
 * outline. A row for `berries` is count, y and width: `[4, -380, 420]` in the grapes puts balls at
 * x = -210, -70, 70 and 210, and a row of one ball sits at 0 whatever its width. `freckles`
 * mirrors text, so its places must be separated by a comma and a space. The green apple's leaf
 * comes from the fallback after `??`.
 */
export const fruits = [
  ...kinds(
    { apple_green: ['#8fd43c', 'merry'], apple_yellow: ['#ffd83d', 'dreamy'], apple_red: ['#e8413c', 'curious'] },
    (color, name) => ({
      faceAt: [0, -262],
      body: [
        {
          d: sym('0 -478, 110 -506, 232 -440, 298 -270, 232 -70, 110 4, 0 -8'),
          fill: color,
          inside: [{ d: ellipse(0, -492, 120, 34), fill: darker(color, 0.3), line: 0, blur: 12, alpha: 0.8 }],
        },
      ],
      top: [
        stem(0, -462, -18, -136),
        ...leaves(
          4,
          -530,
          GREEN,
          ...(({
            apple_yellow: [[-170, -60]],
            apple_red: [
              [170, -74],
              [-120, -40, 28],
            ],
          }[name] ?? [[170, -74]]) as [number, number][]),
        ),
      ],
      topAt: [0, -480],
    }),
  ),
  ...kinds({ banana: ['#ffdb3a', 'cheeky'] }, (color) => ({
    faceAt: [14, -352, 0.82],
    arms: -236,
    feet: 50,
    body: [
      {
        d: bent(
          '-150 -700, -112 -640, -44 -540, 8 -430, 22 -330, 6 -210, -28 -100, -60 -20, -70 6',
          [24, 40, 88, 124, 134, 126, 92, 44, 22],
        ),
        fill: color,
        inside: [
          mark('M-120 -660Q110 -420 96 -300T-40 -10', darker(color, 0.13), 10),
          { d: ellipse(-70, 0, 60, 34), fill: '#9a7434', line: 0, blur: 8, alpha: 0.7 },
        ],
      },
    ],
    top: [{ d: smooth('-176 -690!, -194 -764, -150 -776!, -124 -706!'), fill: '#a8843c' }],
    topAt: [-150, -696],
  })),
  ...kinds({ blackberry_black: [DARK, 'sunny'], blackberry_purple: ['#9a55cf', 'gentle'] }, (color) => ({
    faceAt: [0, -270, 0.92],
    feet: 66,
    topOver: true,
    body: [berries(color, 74, [2, -440, 150], [3, -350, 290], [4, -250, 360], [3, -150, 290], [2, -70, 150])],
    top: [stem(0, -500, 18, -70, TWIG), calyx(-500, '-170 12, -116 62, 0 76, 116 62, 170 12, -80 -40, 80 -40', 30)],
    topAt: [0, -490],
  })),
  ...kinds({ raspberry: ['#ff6f9f', 'shy'] }, (color) => ({
    faceAt: [0, -318, 0.9],
    arms: -240,
    feet: 58,
    topOver: true,
    body: [berries(color, 62, [3, -490, 210], [4, -410, 330], [5, -320, 400], [4, -230, 310], [3, -145, 210], [2, -70, 90])],
    top: [calyx(-540, '-150 30, -86 70, 0 84, 86 70, 150 30', 26), stem(0, -540, -16, -80, TWIG)],
    topAt: [0, -540],
  })),
  ...kinds({ mulberry: ['#453a58', 'merry'] }, (color) => ({
    faceAt: [0, -350, 0.84],
    arms: -230,
    feet: 56,
    topOver: true,
    body: [
      berries(
        color,
        58,
        [2, -600, 90],
        [3, -530, 190],
        [4, -450, 270],
        [4, -360, 290],
        [4, -270, 280],
        [3, -185, 200],
        [3, -110, 170],
        [2, -56, 90],
      ),
    ],
    top: [stem(0, -640, 40, -110, TWIG), ...leaves(30, -710, GREEN, [-130, -30, 34])],
    topAt: [0, -640],
  })),
  ...kinds({ blueberry: ['#4f7fe8', 'cheeky'] }, (color) => ({
    faceAt: [0, -240, 0.95],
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
        d: smooth('-62 -440!, -96 -506!, -44 -486, -20 -524!, 0 -484, 34 -526!, 48 -486, 98 -502!, 62 -440!, 0 -420'),
        fill: darker(color, 0.16),
      },
      { d: ellipse(0, -446, 40, 14), fill: darker(color, 0.45), line: 0 },
    ],
    topAt: [0, -450],
  })),
  ...kinds({ coconut: ['#9c6a44', 'clever'] }, (color) => ({
    faceAt: [0, -250],
    feet: 90,
    topOver: true,
    body: [
      {
        d: sym(
          '0 -470, 186 -470!, 214 -414!, 238 -420, 250 -340!, 276 -330, 262 -246!, 276 -214, 236 -150!, 238 -118, 186 -76!, 168 -44, 110 -20!, 70 4, 0 -6',
        ),
        fill: color,
        inside: [
          mark(
            'M-230 -330Q-200 -260 -214 -200M-180 -130Q-150 -90 -110 -64M230 -300Q204 -250 216 -190M176 -120Q150 -80 100 -60M-60 -40Q0 -26 60 -40M-190 -420Q-196 -390 -190 -370M196 -400Q200 -376 192 -356',
            darker(color, 0.2),
          ),
        ],
      },
    ],
    top: [
      { d: smooth('70 -480!, 128 -700!, 150 -694!, 96 -476!'), fill: '#ff8fb0' },
      { d: ellipse(0, -470, 188, 50), fill: '#fffaf0' },
      { d: ellipse(0, -466, 140, 30), fill: '#d9f3fb', line: 7, shade: 0.5 },
      { d: smooth('-70 -470!, -106 -640!, -94 -640!, -56 -470!'), fill: '#e9bd7a', line: 7 },
      {
        d: smooth('-230 -600!, -196 -660, -112 -696!, -20 -672, 22 -618!, -16 -622, -58 -606!, -100 -622, -148 -600!, -190 -614'),
        fill: '#ffcf3d',
        inside: [mark('M-110 -694L-148 -600M-110 -694L-58 -606', '#e0901f', 8)],
      },
    ],
    topAt: [0, -470],
  })),
  ...kinds({ fig: ['#8b56b5', 'dreamy'] }, (color) => ({
    faceAt: [0, -230, 0.95],
    arms: -170,
    feet: 70,
    body: [
      {
        d: sym('0 -556, 34 -530, 64 -440, 190 -330, 240 -190, 160 -30, 0 0'),
        fill: color,
        inside: [
          { d: ellipse(0, -540, 90, 80), fill: '#a9c765', line: 0, blur: 24, alpha: 0.9 },
          ...ribs(530, 200, lighter(color, 0.22), 2, 8),
        ],
      },
    ],
    top: [stem(0, -540, -24, -76, '#6a9a3c')],
    topAt: [0, -540],
  })),
  ...kinds(
    { grapes_blue: ['#5a86ee', 'merry'], grapes_pink: ['#ff86b0', 'sunny'], grapes_purple: ['#9b5bd0', 'curious'] },
    (color, name) => ({
      faceAt: [0, -330],
      arms: -250,
      feet: 52,
      body: [berries(color, 82, [3, -480, 290], [4, -380, 420], [3, -280, 320], [2, -180, 190], [1, -90, 0])],
      top: [
        stem(0, -530, name === 'grapes_purple' ? -30 : 10, -96),
        ...(name === 'grapes_purple' ? [mark('M-20 -590Q90 -660 90 -590T160 -580', '#6aa83e', 11)] : []),
        {
          d: smooth('0 -560!, -70 -520, -96 -566!, -160 -560, -150 -606!, -186 -650, -120 -660!, -90 -700, -50 -660!, -16 -640'),
          fill: GREEN,
          inside: [mark('M0 -560L-140 -630M-60 -590L-90 -540M-70 -594L-80 -660', darker(GREEN, 0.2), 6)],
        },
      ],
      topAt: [0, -540],
    }),
  ),
  ...kinds({ lemon: ['#ffe23d', 'cheeky'] }, (color) => ({
    faceAt: [0, -250],
    arms: -130,
    feet: 90,
    body: [
      {
        d: sym('0 -478, 140 -452, 240 -356, 292 -306, 350 -290, 366 -250, 350 -210, 292 -194, 236 -110, 140 -20, 0 4'),
        fill: color,
        inside: freckles(darker(color, 0.1), 7, 7, '190 -380, 240 -280, 120 -440, 220 -170, 140 -80, 50 -460, 60 -40'),
      },
    ],
    top: [stem(0, -464, 16, -56, TWIG), ...leaves(6, -496, GREEN, [170, -56, 38])],
    topAt: [0, -470],
  })),
  ...kinds({ melon: ['#ffcc45', 'shy'] }, (color) => ({
    faceAt: [0, -290],
    feet: 92,
    body: [
      {
        d: sym('0 -610, 130 -590, 244 -460, 274 -300, 234 -120, 110 0, 0 4'),
        fill: color,
        inside: ribs(610, 236, lighter(color, 0.5), 3, 15),
      },
    ],
    top: [{ d: smooth('-16 -600!, -12 -650, -64 -668!, -60 -692!, 66 -692!, 70 -668!, 16 -650, 20 -600!'), fill: '#8fae4a' }],
    topAt: [0, -606],
  })),
  ...kinds({ orange: ['#ff9a2a', 'curious'] }, (color) => ({
    faceAt: [0, -262],
    feet: 90,
    body: [
      {
        d: ellipse(0, -258, 262),
        fill: color,
        inside: freckles(darker(color, 0.12), 7, 7, '200 -380, 230 -280, 130 -460, 210 -160, 140 -70, 46 -490, 60 -30'),
      },
    ],
    top: [...leaves(4, -512, GREEN, [160, -60], [-130, -70]), { d: ellipse(0, -512, 36, 18), fill: TWIG }],
    topAt: [0, -510],
  })),
  ...kinds({ pear: ['#e3dc3c', 'sunny'] }, (color) => ({
    faceAt: [0, -240],
    arms: -180,
    feet: 80,
    body: [
      {
        d: sym('0 -610, 90 -580, 114 -470, 180 -350, 250 -210, 204 -50, 84 2, 0 -4'),
        fill: color,
        inside: [
          { d: ellipse(170, -190, 110, 150), fill: '#f2a24a', line: 0, blur: 40, alpha: 0.5 },
          ...freckles(darker(color, 0.14), 6, 6, '60 -520, 84 -420, 190 -260, 200 -150, 120 -50, 20 -560'),
        ],
      },
    ],
    top: [stem(0, -596, 20, -90), ...leaves(10, -640, GREEN, [140, -40])],
    topAt: [0, -600],
  })),
  ...kinds({ plum_blue: ['#5b74dc', 'gentle'], plum_pink: ['#ff7ba6', 'shy'] }, (color, name) => ({
    faceAt: [0, -250, 0.95],
    feet: 68,
    body: [
      {
        d: sym('0 -516, 96 -510, 190 -400, 214 -240, 150 -50, 60 4, 0 4'),
        fill: color,
        inside: [
          mark('M0 -520Q70 -300 10 0', darker(color, 0.18), 10),
          { d: ellipse(-110, -380, 50, 90), fill: '#ffffff', line: 0, alpha: 0.3, blur: 14 },
        ],
      },
    ],
    top: [
      stem(0, -508, 14, -90),
      ...leaves(
        6,
        -570,
        GREEN,
        ...((name === 'plum_pink'
          ? [[-140, -50]]
          : [
              [140, -50],
              [-90, -70, 26],
            ]) as [number, number][]),
      ),
    ],
    topAt: [0, -512],
  })),
  ...kinds({ pomegranate: ['#e2394f', 'cheeky'] }, (color) => ({
    faceAt: [0, -250],
    feet: 90,
    body: [
      {
        d: sym('0 -500, 150 -490, 266 -360, 272 -190, 170 -20, 0 2'),
        fill: color,
        inside: ribs(510, 260, darker(color, 0.1), 2, 7),
      },
    ],
    top: [
      {
        d: smooth('-74 -480!, -60 -530, -104 -610!, -40 -566, 0 -620!, 40 -566, 104 -610!, 60 -530, 74 -480!'),
        fill: lighter(color, 0.12),
      },
      { d: ellipse(0, -560, 30, 12), fill: '#ffd873', line: 0 },
    ],
    topAt: [0, -490],
  })),
  ...kinds({ strawberry: ['#ee3b4b', 'dreamy'] }, (color) => ({
    faceAt: [0, -276, 0.95],
    arms: -220,
    feet: 60,
    topOver: true,
    body: [
      {
        d: sym('0 -486, 130 -500, 246 -420, 256 -290, 180 -110, 74 -10, 0 2'),
        fill: color,
        inside: freckles('#ffd873', 9, 14, '196 -370, 202 -255, 130 -120, 50 -56, 170 -190, 226 -310'),
      },
    ],
    top: [stem(0, -500, 24, -80, TWIG), calyx(-504, '-210 26, -136 54, -48 60, 52 60, 138 54, 210 26', 32)],
    topAt: [0, -490],
  })),
  ...kinds({ walnut: ['#c08a55', 'clever'] }, (color) => ({
    faceAt: [0, -250],
    feet: 84,
    body: [
      {
        d: sym('0 -552, 50 -500, 190 -450, 264 -280, 220 -90, 100 -4, 0 2'),
        fill: color,
        inside: [
          mark('M0 -560V10', darker(color, 0.3), 14),
          mark(
            'M-60 -470Q-130 -430 -110 -370M-200 -350Q-150 -340 -160 -420M-190 -130Q-130 -130 -130 -70M-240 -250Q-200 -250 -206 -200M60 -470Q130 -430 110 -370M200 -350Q150 -340 160 -420M190 -130Q130 -130 130 -70M240 -250Q200 -250 206 -200',
            darker(color, 0.22),
            11,
          ),
        ],
      },
    ],
  })),
  ...kinds({ watermelon: ['#5cc653', 'merry'] }, (color) => ({
    faceAt: [0, -256, 1.05],
    feet: 100,
    body: [
      {
        d: ellipse(0, -242, 344, 244),
        fill: color,
        inside: [-2, -1, 0, 1, 2].map((i) =>
          mark(`M${i * 70} -500Q${i * 230 + 18} -380 ${i * 186} -250T${i * 70} 20`, darker(color, 0.3), i ? 48 : 40),
        ),
      },
    ],
    top: [mark(smooth('0 -470, -14 -524, 30 -560, 76 -530, 60 -500', false), '#3e7a2c', 17)],
    topAt: [0, -484],
  })),
  ...kinds({ tomato: ['#f0483a', 'sunny'] }, (color) => ({
    faceAt: [0, -240],
    feet: 90,
    topOver: true,
    body: [{ d: sym('0 -456, 130 -480, 262 -390, 292 -230, 210 -50, 80 2, 0 -6'), fill: color }],
    top: [stem(0, -470, 16, -76, TWIG), calyx(-468, '-190 6, -110 66, 6 84, 116 66, 190 6, -70 -44, 76 -44', 18)],
    topAt: [0, -466],
  })),
];
