/*
 * Builds the vegetable characters as plain data: from a name and a base colour come the shapes of
 * the body, for many a top as well, and the places of face, feet and arms. All shapes of a
 * character share one frame, with x 0 in the middle and the ground near y 0, so that -600 is
 * higher than -100. Details are tinted from the base colour with `lighter` and `darker`, which
 * lets kinds such as the two cabbages share one drawing. Leaves that hug the body are written once
 * for the right side and mirrored by negating x, so `120 -6` becomes `-120 -6`.
 */
import { darker, lighter } from '#workshop/drawing/paint';
import { box, ellipse, join, puffs, smooth, sym, thick } from '#workshop/drawing/path';
import { around } from '#workshop/figures/arranged';
import { placed } from '#workshop/figures/pose';
import { berries, DARK, freckles, GREEN, kinds, leaves, lobes, mark, ribs, spots, stem } from './parts.ts';

/**
 * Shared by the stems of bell pepper, chili pepper, cucumber, eggplant and peas, and by the
 * curling tendril of the peas, so a change here recolours all of them. The pumpkin keeps its own
 * green, which its stem and vine have in common; the caps around the pepper and eggplant stems
 * have a separate, lighter green.
 */
const TWIG = '#4c9a3c';
/**
 * The flower on top of the cucumber: five copies of one ellipse, joined into a single path so that
 * one fill covers them. The ellipse has its centre at y -32 and a radius of 30 in height, so it
 * spans -62 to -2 and almost touches the origin, where the cucumber adds a dot at `0 0`. Petals
 * and dot are built around that origin first and moved together to x 26, y -742 afterwards;
 * changing the centre of only one of them would pull the flower apart.
 */
const PETALS = join(...around(5, () => [{ d: ellipse(0, -32, 25, 30) }]).map(({ d }) => d));

/** A leaf with a wavy edge that wraps around the body from the right or, if `s` is -1, from the left. */
const wrap = (s: 1 | -1, outline: string, veins: string, fill: string) => ({
  d: smooth(outline.replace(/(^|, )(-?\d+)/g, (_, comma, x) => comma + s * Number(x))),
  fill,
  inside: [mark(s > 0 ? veins : veins.replace(/(-?\d+) (-?\d+)/g, (_, x, y) => `${-Number(x)} ${y}`), lighter(fill, 0.55), 9)],
});

/**
 * Outlines given to `sym` hold just the right half, from the top down, and start and end at x 0 so
 * that the halves meet. Where there is a `top`, `topAt` marks its place of attachment and has to
 * move with the body's upper edge. The callback's `name` serves kinds that differ in more than
 * colour, such as mushrooms and radishes. Repeated details are computed: corn has 13 rows of 6
 * kernels, 58 apart, with odd rows shifted by 29, so row 0 runs from x -145 to 145 and row 1 from
 * -116 to 174.
 */
export const vegetables = [
  ...kinds({ bellpepper: ['#ff9630', 'gentle'] }, (color) => ({
    faceAt: [0, -290, 0.96],
    feet: 88,
    body: [
      {
        d: sym('0 -470, 70 -506, 160 -508, 250 -450, 272 -320, 240 -140, 196 -22, 130 4, 66 -18, 0 0'),
        fill: color,
        inside: lobes(color, -250, 290, [190, 110], [0, 122]),
      },
    ],
    top: [
      stem(0, -476, 34, -100, TWIG),
      { d: smooth('-92 -474, -50 -506, 0 -500, 50 -506, 92 -474, 40 -456, 0 -464, -40 -456'), fill: '#5db24a' },
    ],
    topAt: [0, -476],
    topOver: true,
  })),
  ...kinds({ broccoli: ['#47b04d', 'clever'] }, (color) => ({
    faceAt: [0, -176, 0.88],
    arms: -130,
    feet: 60,
    limbs: '#a7d96b',
    body: [
      { d: sym('0 -350, 136 -340, 140 -150, 150 -30, 0 2'), fill: '#b4e077' },
      berries(color, 92, [2, -540, 150], [4, -455, 400], [3, -400, 300]),
    ],
  })),
  ...kinds({ cauliflower: ['#fff6e0', 'gentle'] }, (color) => ({
    faceAt: [0, -300, 0.98],
    arms: -150,
    feet: 86,
    limbs: '#a7d96b',
    body: [
      berries(color, 94, [2, -490, 170], [3, -420, 330], [4, -310, 420], [3, -200, 330], [2, -100, 160]),
      ...([-1, 1] as const).map((s) =>
        wrap(
          s,
          '0 4!, 120 -6, 250 -60, 320 -190, 310 -330!, 280 -300, 262 -340!, 232 -290, 206 -300!, 170 -180, 90 -110, 0 -80!',
          'M30 -20Q230 -80 280 -280M150 -60L190 -190',
          '#86cf5a',
        ),
      ),
    ],
  })),
  ...kinds({ cabbage_green: ['#98d860', 'dreamy'], cabbage_purple: ['#a862c8', 'curious'] }, (color) => ({
    faceAt: [0, -300],
    arms: -140,
    feet: 96,
    body: [
      {
        d: sym('0 -580, 120 -566, 232 -476, 278 -330, 250 -130, 130 0, 0 4'),
        fill: lighter(color, 0.16),
        inside: [
          {
            d: smooth('-300 -420, -190 -560, -60 -600, 60 -590, 10 -540, -70 -440, -90 -330, -230 -200, -330 -240'),
            fill: lighter(color, 0.28),
            line: 9,
          },
          mark(
            'M-40 -570Q-190 -480 -250 -300M-120 -510L-130 -430M-176 -450L-250 -450M210 -470Q150 -400 236 -250M186 -410L130 -430M190 -350L260 -380',
            lighter(color, 0.7),
            10,
          ),
        ],
      },
      ...([-1, 1] as const).map((s) =>
        wrap(
          s,
          '0 6!, 140 0, 262 -50, 338 -140, 318 -196!, 346 -250, 304 -290!, 296 -340, 244 -330!, 210 -310, 196 -206, 110 -110, 0 -84!',
          'M20 -26Q210 -60 258 -300M150 -64L250 -100M212 -130L306 -170M176 -96L170 -170M244 -220L300 -250',
          color,
        ),
      ),
    ],
  })),
  ...kinds({ carrot: ['#f7872d', 'merry'] }, (color) => ({
    faceAt: [0, -400, 0.9],
    arms: -280,
    feet: 44,
    body: [
      {
        d: sym('0 -590, 110 -584, 178 -500, 166 -340, 104 -130, 44 -14, 0 0'),
        fill: color,
        inside: [
          mark(
            'M-180 -500Q-130 -484 -90 -500M60 -250Q100 -234 150 -250M-130 -200Q-90 -184 -50 -200M96 -540Q130 -524 180 -540M-40 -90Q-10 -74 20 -90',
            darker(color, 0.16),
          ),
        ],
      },
    ],
    top: leaves(0, -560, '#54b848', [-170, -120, 26], [172, -112, 26], [-100, -210, 30], [104, -204, 30], [4, -250, 34]),
    topAt: [0, -570],
  })),
  ...kinds({ chilipepper: ['#ee3d38', 'cheeky'] }, (color) => ({
    faceAt: [-6, -400, 0.8],
    arms: -280,
    feet: 44,
    body: [
      {
        d: smooth(
          '0 -600, 110 -600, 166 -500, 150 -340, 90 -170, 20 -30, -40 10, -70 -10, -60 -80, -90 -200, -150 -360, -160 -500, -106 -600',
        ),
        fill: color,
      },
    ],
    top: [
      stem(0, -590, 60, -116, TWIG),
      { d: smooth('-118 -566!, -80 -624, 0 -644, 80 -624, 122 -566!, 66 -578, 34 -540!, 0 -566, -40 -540!, -70 -576'), fill: '#5db24a' },
    ],
    topAt: [0, -590],
    topOver: true,
  })),
  ...kinds({ corn_yellow: ['#ffcf2e', 'curious'], corn_black: ['#54496a', 'clever'] }, (color) => ({
    faceAt: [0, -440, 0.86],
    arms: -250,
    limbs: '#76bf45',
    feet: 58,
    body: [
      {
        d: sym('0 -700, 96 -668, 158 -520, 176 -330, 150 -120, 70 -10, 0 0'),
        fill: color,
        inside: Array.from({ length: 13 }, (_, row) =>
          Array.from({ length: 6 }, (_, column) => ({
            d: box((column - 2.5) * 58 + (row % 2 ? 29 : 0), -690 + row * 50, 54, 46, 18),
            fill: lighter(color, 0.18),
            line: 5,
            lineColor: darker(color, 0.2),
            gloss: 0.5,
            shade: 0.4,
          })),
        ).flat(),
      },
      ...([-1, 1] as const).map((s) =>
        wrap(s, '20 2!, 130 -20, 206 -170, 222 -360!, 120 -250, 40 -120', 'M206 -330Q170 -140 40 -20M150 -250Q130 -130 60 -60', '#76bf45'),
      ),
    ],
    top: [-56, -28, 0, 28, 56].map((a) => mark(`M${a / 3} -680Q${a} -740 ${a * 1.7} -${770 - Math.abs(a)}`, '#b9772e', 13)),
    topAt: [0, -690],
  })),
  ...kinds({ cucumber: ['#62b94a', 'sunny'] }, (color) => ({
    faceAt: [0, -420, 0.86],
    arms: -290,
    feet: 56,
    body: [
      {
        d: sym('0 -680, 100 -650, 158 -520, 170 -330, 150 -130, 74 -10, 0 0'),
        fill: color,
        inside: [
          mark(
            'M-110 -640Q-160 -380 -110 -40M110 -640Q160 -380 110 -40M-44 -250Q-50 -120 -30 0M44 -250Q50 -120 30 0',
            darker(color, 0.14),
            8,
          ),
          ...freckles(lighter(color, 0.4), 10, 15, '122 -580, 60 -630, 132 -250, 76 -190, 124 -120, 14 -80, 14 -230'),
        ],
      },
    ],
    top: [
      stem(0, -660, 24, -60, TWIG),
      ...placed([{ d: PETALS, fill: '#ffd93b' }, ...spots('#f59a2c', 15, 15, '0 0')], { x: 26, y: -742 }),
    ],
    topAt: [0, -670],
  })),
  ...kinds({ daikon: ['#fff8ee', 'shy'] }, (color) => ({
    faceAt: [0, -370, 0.92],
    arms: -250,
    feet: 54,
    body: [
      {
        d: sym('0 -630, 130 -622, 190 -520, 196 -350, 150 -160, 64 -20, 0 4'),
        fill: color,
        inside: [
          { d: ellipse(0, -650, 240, 110), fill: '#cde7a2', line: 0, blur: 30 },
          mark('M-210 -490Q-160 -476 -120 -490M110 -240Q140 -226 180 -240M-160 -180Q-120 -166 -80 -180', darker(color, 0.14)),
        ],
      },
    ],
    top: leaves(0, -610, '#6cc24a', [-170, -100, 34], [170, -100, 34], [-90, -190, 38], [90, -190, 38]),
    topAt: [0, -620],
  })),
  ...kinds({ eggplant_purple: ['#8a4fc0', 'merry'], eggplant_white: ['#fbf3ff', 'dreamy'] }, (color) => ({
    faceAt: [0, -270, 0.95],
    arms: -200,
    feet: 76,
    topOver: true,
    body: [{ d: sym('0 -640, 80 -610, 120 -490, 190 -350, 222 -200, 150 -40, 0 0'), fill: color }],
    top: [
      stem(0, -640, 40, -96, TWIG),
      {
        d: smooth('-130 -520!, -112 -610, -50 -668, 50 -668, 112 -610, 130 -520!, 84 -560, 46 -496!, 0 -556, -46 -496!, -84 -560'),
        fill: '#5db24a',
      },
    ],
    topAt: [0, -640],
  })),
  ...kinds({ garlic: ['#fff9fb', 'curious'] }, (color) => ({
    faceAt: [0, -216, 0.95],
    arms: -150,
    feet: 84,
    limbs: '#fff0f4',
    body: [
      {
        d: sym('0 -610, 30 -600, 42 -470, 130 -390, 240 -260, 250 -120, 180 -14, 116 -6, 80 -20, 30 2, 0 -4'),
        fill: color,
        inside: [
          mark(
            'M0 -600Q-16 -500 -30 -420Q-150 -320 -130 -10M0 -600Q16 -500 30 -420Q150 -320 130 -10M-40 -430Q-230 -330 -226 -110M40 -430Q230 -330 226 -110',
            '#dcb4d4',
          ),
        ],
      },
    ],
  })),
  ...kinds({ mushroom_brown: ['#a56a42', 'cheeky'], mushroom_white: ['#fffaf2', 'shy'] }, (color, name) => ({
    faceAt: [0, -182, 0.88],
    arms: -130,
    feet: 66,
    limbs: '#ffe9cf',
    body: [
      {
        d: sym('0 -340, 124 -330, 130 -180, 164 -50, 90 0, 0 2'),
        fill: '#fff1dc',
        inside: [{ d: ellipse(0, -320, 190, 46), fill: '#c79a72', line: 0, blur: 14, alpha: 0.7 }],
      },
      {
        d: sym('0 -356, 200 -360, 262 -330, 180 -296, 0 -286'),
        fill: '#e9cba6',
        inside: Array.from({ length: 13 }, (_, i) => mark(`M${(i - 6) * 22} -356L${(i - 6) * 46} -280`, '#c79a72', 6)),
      },
      name === 'mushroom_brown'
        ? {
            d: sym('0 -650, 110 -616, 210 -500, 290 -372, 262 -326, 130 -340, 0 -344'),
            fill: color,
            shine: 1,
            inside: spots(lighter(color, 0.6), 36, 28, '-140 -450, 10 -560, 170 -430, 10 -410'),
          }
        : {
            d: sym('0 -600, 170 -570, 286 -450, 288 -350, 236 -322, 120 -338, 0 -342'),
            fill: color,
            shine: 1,
            inside: [mark('M-190 -470Q-170 -520 -110 -546', '#eadccb', 12)],
          },
    ],
  })),
  ...kinds({ onion: ['#f59a3c', 'clever'] }, (color) => ({
    faceAt: [0, -232, 0.98],
    arms: -170,
    feet: 84,
    body: [
      {
        d: sym('0 -560, 30 -540, 50 -450, 160 -390, 262 -260, 220 -70, 90 0, 0 4'),
        fill: color,
        inside: ribs(480, 240, darker(color, 0.15), 3, 8),
      },
    ],
    top: leaves(0, -540, '#7cc24a', [-90, -150, 24], [10, -190, 24], [104, -140, 24]),
    topAt: [0, -545],
  })),
  ...kinds({ peas: ['#79c94a', 'gentle'] }, (color) => ({
    faceAt: [0, -310, 0.84],
    arms: -210,
    feet: 54,
    body: [
      {
        d: sym('0 -680, 60 -640, 150 -470, 186 -300, 150 -130, 60 -10, 0 4'),
        fill: darker(color, 0.1),
        inside: [
          { d: sym('0 -630, 40 -590, 118 -440, 150 -300, 118 -150, 46 -46, 0 -30'), fill: darker(color, 0.34), line: 7, shade: 0.4 },
          ...[-520, -104].map((y) => ({ d: ellipse(0, y, 74), fill: lighter(color, 0.12), line: 7, shine: 0.8 })),
          { d: ellipse(0, -310, 150, 150), fill: lighter(color, 0.16), line: 7, shine: 1 },
        ],
      },
    ],
    top: [stem(0, -660, 24, -80, TWIG), mark('M14 -700Q80 -760 70 -690T130 -690', TWIG, 10)],
    topAt: [0, -670],
  })),
  ...kinds({ potato: ['#c98f52', 'dreamy'] }, (color) => ({
    faceAt: [-6, -270, 0.98],
    feet: 80,
    body: [
      {
        d: smooth('-60 -560, 80 -570, 190 -480, 228 -330, 250 -190, 190 -50, 40 2, -120 -4, -226 -90, -250 -250, -220 -400, -160 -510'),
        fill: color,
        inside: spots(darker(color, 0.2), 13, 8, '-150 -470, 120 -490, 190 -350, -200 -180, 190 -140, -110 -60, 90 -60, 10 -520'),
      },
    ],
    top: [
      { d: smooth('30 -560!, 20 -620, 44 -650!, 60 -612, 60 -560!'), fill: '#9ccc5a' },
      ...leaves(40, -600, GREEN, [70, -50, 22], [-60, -60, 20]),
    ],
    topAt: [40, -560],
  })),
  ...kinds({ pumpkin: ['#ff8f2b', 'merry'] }, (color) => ({
    faceAt: [0, -240, 1.05],
    feet: 110,
    body: [
      {
        d: join(
          ellipse(0, -240, 150, 250),
          ellipse(-120, -236, 140, 242),
          ellipse(120, -236, 140, 242),
          ellipse(-216, -232, 116, 214),
          ellipse(216, -232, 116, 214),
        ),
        fill: color,
        inside: lobes(color, -238, 246, [224, 112], [126, 122], [0, 118]),
      },
    ],
    top: [mark('M-14 -510Q80 -600 84 -530T166 -560', '#5f9a3c', 13), stem(0, -470, -40, -100, '#5f9a3c')],
    topAt: [0, -470],
  })),
  // The thin root and the tall leaves distinguish a radish from a strawberry.
  ...kinds({ radish_black: [DARK, 'curious'], radish_pink: ['#ff79ac', 'gentle'], radish_red: ['#dc2f62', 'shy'] }, (color, name) => ({
    faceAt: [0, -300, 0.95],
    arms: -250,
    feet: 76,
    body: [
      {
        d: sym('0 -512, 150 -466, 234 -310, 180 -140, 60 -66, 20 -30, 0 14!'),
        fill: color,
        inside:
          name === 'radish_black'
            ? [mark('M-200 -420Q-150 -406 -110 -420M120 -190Q160 -176 200 -190M-110 -130Q-70 -116 -40 -130', lighter(color, 0.25), 8)]
            : [{ d: ellipse(0, -30, 290, 150), fill: '#fff8f4', line: 0, blur: 10 }],
      },
    ],
    top: [-34, 34, 0].flatMap((turn) =>
      placed(
        [
          { d: thick('M0 0V-110', 24), fill: '#a9d866', line: 9 },
          {
            d: puffs(0, -150, 1, [0, -42, 50], [-28, 6, 44], [28, 6, 44], [0, 40, 38]),
            fill: name === 'radish_pink' ? '#7cc24a' : '#5db24a',
            inside: [mark('M0 -70V-200', '#a9d866', 9)],
          },
        ],
        { y: -496, turn: turn * 1.2 },
      ),
    ),
    topAt: [0, -500],
  })),
];
