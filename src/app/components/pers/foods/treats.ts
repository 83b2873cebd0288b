/*
 * Builds the drawings of the sweets and other treats as plain data, computed once when the module
 * loads. Small local functions turn a few numbers into repeated shapes, such as sprinkles,
 * marshmallows and the grooves of a jelly, and the drawing functions given to `kinds` combine
 * these with fixed outlines. `kinds` runs such a function once for each name in its table, so
 * variants of a treat differ only in what depends on `color` or `name`. As y points down and the
 * figures stand on y = 0, heights appear as negative numbers.
 */
import { darker, lighter, type Shape } from '#workshop/drawing/paint';
import { box, ellipse, join, polygon, smooth, sym, thick } from '#workshop/drawing/path';
import { placed } from '#workshop/figures/pose';
import { freckles, kinds, mark, spots } from './parts.ts';

/**
 * Shared by the cherries on the ice creams, jellies and muffin and by the large spots in the
 * yogurt, so a change recolours all of them.
 */
const CHERRY = '#ef3e4a';
/** The voices call these characters "blue". In many languages, light blue has a name of its own, so this blue must not be too light. */
const BLUE = '#2f78f0';
/**
 * The index in `sprinkles` is taken modulo a literal 4, which has to match the length of this
 * list. A fifth colour would not be used, and with only three, every fourth sprinkle would have no
 * colour.
 */
const SPRINKLES = ['#ff5f8f', '#ffd34d', '#55b8f2', '#7fce4f'];

/**
 * `x` and `y` are the middle of a sprinkle and `turn` is its angle in radians. As y points down, a
 * positive angle turns it clockwise. Colours follow the order of the places, so inserting a place
 * shifts the colours of those after it. The eight places on an ice cream use each colour twice.
 */
const sprinkles = (places: [x: number, y: number, turn: number][]) =>
  places.map(([x, y, turn], i) => {
    // Half of the sprinkle as a vector. The line runs from the middle minus this vector to the
    // middle plus it, so it is 24 units long at any angle.
    const [dx, dy] = [Math.cos(turn) * 12, Math.sin(turn) * 12];
    // For the place `[-60, -560, 0.6]`, the vector is about (9.9, 6.8), and the path becomes
    // `M-69.9 -566.8L-50.1 -553.2`.
    return mark(`M${(x - dx).toFixed(1)} ${(y - dy).toFixed(1)}L${(x + dx).toFixed(1)} ${(y + dy).toFixed(1)}`, SPRINKLES[i % 4]!, 13);
  });

/** A soft cylinder with bulging sides. It stands on y = 0 and reaches `r` to either side. */
const marshmallow = (r: number, height: number, fill: string): Shape => {
  // Negative, so that the factors below are fractions of the height measured from the ground: `top
  // * 0.1` is near the foot and `top * 0.87` near the upper edge.
  const top = -height;
  // Front edge of the upper face. Its ends are at 0.84 of the radius, as wide as the pale ellipse
  // below, so change both together. The curve only goes halfway to its control point: with a
  // height of 440, the ends are at y = -387.2, the control point is at -325.6 and the middle of
  // the line is at -356.4.
  const rim = `M${-r * 0.84} ${top * 0.88}Q0 ${top * 0.74} ${r * 0.84} ${top * 0.88}`;
  // Only the right half is listed, from the top down to the foot. The full radius is reached
  // between 0.62 and 0.36 of the height, and the last point is 6 below the ground, which rounds
  // the bottom a little.
  return {
    d: sym(
      [0, top],
      [r * 0.6, top * 0.99],
      [r * 0.9, top * 0.87],
      [r, top * 0.62],
      [r, top * 0.36],
      [r * 0.9, top * 0.1],
      [r * 0.6, 0],
      [0, 6],
    ),
    fill,
    shade: 0.7,
    inside: [
      { d: ellipse(0, top * 0.9, r * 0.84, height * 0.09), fill: lighter(fill, 0.7), line: 0, blur: 5 },
      mark(rim, darker(fill, 0.12), 7),
    ],
  };
};

/** Grooves of a jelly, numbered from left to right with 0 in the middle. They spread towards the foot of the jelly. */
const FLUTES = [-2, -1, 0, 1, 2];
/**
 * By default, grooves start lower the further out they are, which rounds the top of the jelly: y =
 * -452 for 0, -444 for 1 and -420 for 2. `i` may be a fraction, as for the dark lines between the
 * grooves and the highlights slightly left of them. Don't hand this function directly to `map`,
 * because the array index would then be taken as `top`.
 */
const flute = (i: number, top = -452 + 8 * i * i, foot = -72): string => {
  // The distance between neighbouring grooves grows evenly with y, from 58 at y = -452 to 98 at y
  // = -72; 380 is the difference between these heights. Heights outside this range continue the
  // same slope, which the dark lines from -500 to 0 rely on.
  const x = (y: number) => i * (58 + ((y + 452) / 380) * 40);
  // Since x changes linearly with y, a straight line is exact, and lines with the same `i` lie on
  // one another whatever their ends. For `i` = 2, the result is `M123 -420L196 -72`.
  return `M${x(top).toFixed(0)} ${top}L${x(foot).toFixed(0)} ${foot}`;
};

/**
 * The first two lollipops are drawn identically; only the name of the pink one is tested, for the
 * colour of its bow. The egg's drawing function ignores the colour from its table, so its shell
 * has to be changed in `fill`. The ice creams, chocolate and muffin list the lower and upper parts
 * of the body as separate shapes.
 */
export const treats = [
  ...kinds({ lollipop: [BLUE, 'curious'], lollipop_blue: [BLUE, 'curious'], lollipop_pink: ['#ff7fb2', 'merry'] }, (color, name) => ({
    faceAt: [0, -400, 0.92],
    arms: -270,
    feet: 42,
    body: [
      {
        d: ellipse(0, -390, 226),
        fill: color,
        inside: Array.from({ length: 6 }, (_, i) => {
          // Returns a point of stripe `i` as path text, at distance `r` from the middle of the
          // candy and `t` radians after the angle at which the stripe begins.
          const p = (r: number, t: number) => {
            // The six stripes are a sixth of a turn apart, which is about 1.05 radians.
            const a = (i * Math.PI) / 3 + t;
            // -390 is the middle of the candy. It also appears in the ellipse above and in the
            // path below, and all of them must move together. For `i` = 0, `p(250, 0.55)` gives
            // `213.1 -259.3`.
            return `${(Math.cos(a) * r).toFixed(1)} ${(-390 + Math.sin(a) * r).toFixed(1)}`;
          };
          // The sides bend because their control points lie at smaller angles than their outer
          // ends, which gives the swirl. At the outside, a stripe spans 0.5 radians, almost half
          // of its sixth, so pale and full colour are about equally wide. The outer edge is a
          // straight line, but even its middle is about 242 from the centre and so beyond the
          // candy's radius of 226. With a radius closer to 226, the flat edge would show inside
          // the round one.
          return {
            d: `M0 -390Q${p(130, -0.1)} ${p(250, 0.55)}L${p(250, 1.05)}Q${p(130, 0.42)} 0 -390Z`,
            fill: lighter(color, 0.72),
            line: 0,
          };
        }),
      },
      ...[-1, 1].map((s) => ({
        d: smooth(`0 -142!, ${s * 50} -186, ${s * 92} -180, ${s * 96} -130, ${s * 88} -98, ${s * 44} -108`),
        fill: name === 'lollipop_pink' ? '#ffd34d' : '#ff7fa5',
      })),
      { d: ellipse(0, -142, 20, 24), fill: name === 'lollipop_pink' ? '#ffd34d' : '#ff7fa5' },
    ],
    top: [{ d: box(0, -90, 40, 190, 16), fill: '#ffffff' }],
    topAt: [0, -180],
  })),
  ...kinds({ cheese: ['#fff0c4', 'cheeky'] }, (color) => ({
    faceAt: [0, -224, 0.92],
    arms: -150,
    feet: 110,
    limbs: '#ffe07a',
    body: [
      {
        d: smooth('-300 -10!, -304 -336!, 60 -530, 190 -536, 300 -340!, 300 -10!'),
        fill: color,
        inside: [
          { d: polygon([-320, -332], [100, -590], [320, -560], [320, -300]), fill: lighter(color, 0.6), line: 9 },
          { d: ellipse(70, -430, 62, 30), fill: darker(color, 0.1), line: 7, shade: 0.8, gloss: 0 },
          ...[
            [-236, -80, 46],
            [236, -60, 50],
            [-200, -270, 26],
            [226, -250, 32],
            [-120, -16, 24],
          ].map(([x, y, r]) => ({
            d: ellipse(x!, y!, r!),
            fill: darker(color, 0.1),
            line: 7,
            shade: 0.8,
            gloss: 0,
          })),
        ],
      },
    ],
  })),
  ...kinds({ chocolate: ['#8a5434', 'sunny'] }, (color) => ({
    faceAt: [0, -310, 0.95],
    arms: -220,
    feet: 84,
    body: [
      {
        d: box(0, -282, 420, 560, 30),
        fill: color,
        inside: [-1, 0, 1].flatMap((x) =>
          [-1, 0, 1].map((y) => ({
            d: box(x * 132, -310 + y * 150, 114, 132, 14),
            fill: lighter(color, 0.16),
            // The lines are pale and between the eyes and the brows, so that closed eyes stand out.
            line: 4,
            lineColor: darker(color, 0.06),
          })),
        ),
      },
      {
        d: polygon(
          [-222, -160],
          [-150, -196],
          [-90, -160],
          [-30, -200],
          [30, -160],
          [90, -200],
          [150, -160],
          [222, -196],
          [216, -20],
          [-216, -20],
        ),
        fill: '#dfe6f2',
        line: 9,
      },
      { d: smooth('-222 -130!, 222 -130!, 214 -2!, -214 -2!'), fill: '#f2506b', inside: [mark('M-230 -66H230', '#ffd34d', 24)] },
    ],
  })),
  ...kinds({ egg: ['#fff1dc', 'shy'] }, () => ({
    faceAt: [0, -250, 0.95],
    feet: 60,
    limbs: '#ffe3c0',
    body: [
      {
        d: sym('0 -540, 130 -480, 214 -300, 212 -150, 120 -22, 0 0'),
        fill: '#fff6e8',
        inside: freckles('#ecc9a0', 9, 7, '60 -470, 120 -410, 166 -300, 170 -90, 120 -50, 20 -500'),
      },
    ],
  })),
  ...kinds(
    { icecream_pink: ['#ff9dbb', 'dreamy'], icecream_brown: ['#a0653f', 'cheeky'], icecream_white: ['#fff8ea', 'gentle'] },
    (color) => ({
      faceAt: [0, -395, 0.92],
      limbs: '#e9a45b',
      arms: -262,
      feet: 46,
      body: [
        {
          d: sym('0 -262, 168 -262!, 66 -6, 0 2'),
          fill: '#eba95c',
          inside: [
            ...[-3, -2, -1, 0, 1, 2, 3].map((i) =>
              mark(`M${i * 62 - 150} -300L${i * 62 + 60} 30M${i * 62 + 150} -300L${i * 62 - 60} 30`, '#c47c35', 7),
            ),
            { d: ellipse(0, -240, 200, 46), fill: '#9a5a24', line: 0, blur: 14, alpha: 0.6 },
          ],
        },
        {
          d: smooth(
            '0 -660, 78 -640, 130 -572, 196 -500, 222 -390, 206 -290, 160 -232, 112 -258, 70 -216, 20 -250, -34 -212, -84 -254, -136 -226, -200 -280, -222 -390, -196 -500, -130 -572, -78 -640',
          ),
          fill: color,
          shine: 1,
          inside: [
            mark(smooth('-210 -470, -60 -520, 90 -505, 214 -455', false), darker(color, 0.12), 10),
            mark(smooth('-130 -575, 0 -604, 134 -570', false), darker(color, 0.12), 10),
            ...sprinkles([
              [-60, -560, 0.6],
              [40, -630, 2.2],
              [86, -548, 1.2],
              [-160, -420, 1.9],
              [168, -470, 0.4],
              [176, -330, 2],
              [-6, -556, 2.8],
              [-176, -310, 0.7],
            ]),
          ],
        },
      ],
      top: [{ d: ellipse(0, -690, 46, 44), fill: CHERRY, shine: 1 }, mark('M6 -730Q20 -780 62 -790', '#4b7d2c', 10)],
      topAt: [0, -650],
    }),
  ),
  ...kinds({ jelly_blue: [BLUE, 'dreamy'], jelly_pink: ['#ff86b4', 'sunny'] }, (color) => ({
    faceAt: [0, -250, 0.95],
    feet: 96,
    body: [
      {
        d: join(...FLUTES.map((i) => thick(flute(i), 150))),
        fill: color,
        inside: [
          { d: ellipse(0, -30, 290, 130), fill: lighter(color, 0.5), line: 0, blur: 40, alpha: 0.9 },
          ...[-1.5, -0.5, 0.5, 1.5].map((i) => mark(flute(i, -500, 0), darker(color, 0.2), 12)),
          ...[-2, -1, 1, 2].map((i) => mark(flute(i - 0.14, -440, -330), lighter(color, 0.75), 18)),
          ...[-2, 2].map((i) => mark(flute(i - 0.14, -180, -70), lighter(color, 0.75), 18)),
        ],
      },
    ],
    top: [
      {
        d: smooth('-150 -504, -132 -562, -76 -568, -46 -616, 0 -642, 46 -616, 76 -568, 132 -562, 150 -504, 76 -482, 0 -496, -76 -482'),
        fill: '#fffaf2',
      },
      { d: ellipse(0, -648, 40), fill: CHERRY, shine: 1 },
    ],
    topAt: [0, -500],
    topOver: true,
  })),
  ...kinds({ mafin: ['#b9773f', 'curious'] }, (color) => ({
    faceAt: [0, -340, 0.9],
    arms: -190,
    feet: 80,
    limbs: '#c98a55',
    body: [
      {
        d: smooth('-196 -220!, 196 -220!, 148 -6!, -148 -6!'),
        fill: '#ff7fa5',
        inside: [
          ...[-3, -2, -1, 0, 1, 2, 3].map((i) => mark(`M${i * 54} -220L${i * 42} 0`, '#d94f7c', 8)),
          { d: ellipse(0, -196, 230, 40), fill: '#a8325c', line: 0, blur: 14, alpha: 0.6 },
        ],
      },
      {
        d: smooth(
          '0 -560, 110 -540, 200 -476, 256 -390, 268 -280, 226 -196, 150 -186, 76 -166, 0 -182, -76 -166, -150 -186, -226 -196, -268 -280, -256 -390, -200 -476, -110 -540',
        ),
        fill: color,
        shine: 1,
        inside: spots('#5f3219', 20, 16, '-150 -450, 70 -510, 180 -420, -60 -500, -216 -300, 216 -290'),
      },
    ],
    top: [{ d: ellipse(0, -590, 46), fill: CHERRY, shine: 1 }, mark('M6 -630Q10 -680 -36 -696', '#4b7d2c', 10)],
    topAt: [0, -550],
  })),
  // A large white marshmallow carries two small ones on its head.
  ...kinds({ zephyr: ['#fffaf6', 'shy'] }, (color) => ({
    faceAt: [0, -204, 0.95],
    arms: -130,
    feet: 88,
    limbs: '#ffe0ea',
    body: [marshmallow(252, 440, color)],
    top: [
      ...placed([marshmallow(94, 132, '#fff0b8')], { x: 84, y: -392, turn: 9 }),
      ...placed([marshmallow(106, 150, '#ffa9c8')], { x: -66, y: -376, turn: -7 }),
    ],
    topAt: [0, -380],
    topOver: true,
  })),
  ...kinds({ yogurt: ['#ffffff', 'merry'] }, (color) => ({
    faceAt: [0, -270, 0.92],
    feet: 74,
    limbs: '#ffd9e4',
    body: [
      {
        d: smooth('-206 -480!, 206 -480!, 156 -4!, -156 -4!'),
        fill: color,
        inside: [
          { d: 'M-260 -150Q-130 -90 0 -136T260 -150V20H-260Z', fill: '#ff8fb0', line: 0 },
          ...spots(CHERRY, 28, 30, '-120 -84, 118 -70'),
          ...spots('#ffd873', 4, 6, '-128 -92, -112 -78, 110 -78, 126 -62'),
        ],
      },
      { d: box(0, -490, 452, 50, 24), fill: '#ff8fb0' },
    ],
    top: [{ d: smooth('150 -500!, 210 -640, 240 -640, 180 -500!'), fill: '#ffd34d' }],
    topAt: [160, -500],
  })),
];
