/**
 * All hats. They are drawn for a head that is 300 px wide at y = 0. From (0, 0), they reach at most 310 px up, 70 px down and 260 px to either side.
 */
import type { Shape } from '#workshop/drawing/paint';
import { box, ellipse, join, puffs, smooth, star, sym, thick } from '#workshop/drawing/path';
import { flower } from '#workshop/scenery/land';
import { patch, stroke } from '#workshop/scenery/setting';

/**
 * Factors for mirrored pairs: `s * 96` gives -96 and 96.
 */
const SIDES = [-1, 1];
const GOLD = '#ffcb3a';
const DARK = '#4c4466';

/**
 * A cubic curve reaches three quarters of the height of its control points, so the factor 1.33
 * makes the dome about `h` high. For `dome(170)`, the control points are at -226.1 and the top is
 * at -169.6. The default `half` makes the dome 316 px wide, a little wider than the head.
 */
const dome = (h: number, half = 158) => `M${-half} 0C${-half} ${-h * 1.33} ${half} ${-h * 1.33} ${half} 0Z`;
/**
 * `half` is half the width, so `brim(212, DARK)` is 424 px wide. The corner radius of `depth / 2`
 * rounds the ends completely.
 */
const brim = (half: number, fill: string, depth = 42): Shape => ({ d: box(0, 0, half * 2, depth, depth / 2), fill });
/**
 * The width of 520 covers the 260 px that a hat may take up on either side, so one width does for
 * every hat.
 */
const band = (y: number, h: number, fill: string): Shape => patch(box(0, y, 520, h, 0), fill);

const topHat: Shape[] = [
  { d: sym('0 -262!, 152 -256!, 126 0!, 0 0!'), fill: DARK, inside: [band(-50, 62, '#f0505a')], shine: 1 },
  brim(212, DARK),
];

/**
 * The red dome lies behind the golden points. The five pearls sit 4 px above the tips at 0, ±96
 * and ±190, so tips and pearls have to be moved together.
 */
const crown: Shape[] = [
  { d: dome(150, 140), fill: '#e2455f' },
  { d: sym('0 -216!, 44 -92!, 96 -182!, 118 -84!, 190 -168!, 154 0!, 0 0!'), fill: GOLD, shine: 1 },
  ...[ellipse(0, -220, 23), ...SIDES.flatMap((s) => [ellipse(s * 96, -186, 19), ellipse(s * 190, -172, 19)])].map((d) => ({
    d,
    fill: '#fff3c4',
    line: 8,
  })),
  brim(164, '#f5ad2a', 48),
  ...['#4fc3f0', '#f0506e', '#5fd08a'].map((fill, i) => ({ d: ellipse(i * 88 - 88, -54, 20, 23), fill, line: 6 })),
];

const cowboy: Shape[] = [
  { d: sym('0 -192, 56 -222, 112 -190, 142 0!, 0 0!'), fill: '#c98745', inside: [band(-40, 44, '#7a4630')] },
  { d: star(0, -108, 42), fill: GOLD, line: 6 },
  { d: sym('0 -14, 150 -26, 222 -92!, 250 -50, 190 18, 0 30'), fill: '#d99a55' },
];

/**
 * The button comes first, so the dome hides its lower half. The white panel has the height of the
 * dome but less than half its width, so both meet at the top. The peak points to one side, which
 * is why it is not drawn with `sym`.
 */
const cap: Shape[] = [
  { d: ellipse(0, -172, 22, 16), fill: '#ffffff', line: 8 },
  { d: dome(170), fill: '#f0505a', inside: [patch(dome(170, 74), '#ffffff'), patch(star(0, -80, 44), '#3f8fe8')] },
  { d: smooth('-160 -12!, 20 -30, 190 -24, 250 14, 170 28, 0 16, -160 16!'), fill: '#3f8fe8' },
];

/**
 * The bobbles along the edge are 44 px apart with a radius of 27, so they overlap and `join` can
 * make one outline of them. `4 - i * i` lifts the outer ones: the middle one is at y = 4, the last
 * ones at y = -5.
 */
const partyCone: Shape[] = [
  {
    d: sym('0 -256!, 146 0!, 0 10'),
    fill: '#4fcbe0',
    inside: [-20, -100, -180].map((y, i) => stroke(`M-160 ${y + 30}L160 ${y - 50}`, 34, i % 2 ? '#ff7eb3' : '#ffe14f')),
  },
  { d: puffs(0, -262, 1, [-18, 4, 22], [18, 4, 22], [0, -16, 22]), fill: '#ff7eb3', line: 8 },
  { d: join(...[-3, -2, -1, 0, 1, 2, 3].map((i) => ellipse(i * 44, 4 - i * i, 27))), fill: '#ffffff', line: 8 },
];

/**
 * The order matters: the jaw covers the point where the bones cross, at y = -71, and the eyes lie
 * on the skull in the colour of the hat.
 */
const pirate: Shape[] = [
  { d: sym('0 -222, 96 -192, 150 -98, 246 -50!, 190 14, 0 20'), fill: DARK, inside: [stroke('M-240 -40Q-190 6 0 2T240 -40', 16, GOLD)] },
  stroke('M-62 -44L62 -98M62 -44L-62 -98', 17, '#ffffff'),
  patch(join(ellipse(0, -128, 48, 44), box(0, -88, 50, 40, 10)), '#ffffff'),
  ...SIDES.map((s) => patch(ellipse(s * 19, -126, 11, 13), DARK)),
];

const chef: Shape[] = [
  { d: puffs(0, -180, 1, [-118, 14, 74], [-50, -40, 78], [50, -40, 78], [118, 14, 74], [0, 40, 90]), fill: '#ffffff', shade: 0.5 },
  { d: box(0, -46, 300, 124, 18), fill: '#ffffff', shade: 0.5, inside: [stroke('M-80 -106v80M0 -106v80M80 -106v80', 7, '#d9d6ea')] },
];

const wizard: Shape[] = [
  {
    d: smooth('-140 0!, -76 -150, 0 -276, 84 -296, 140 -236!, 72 -222, 92 -120, 140 0!'),
    fill: '#6a5ce0',
    inside: [star(-34, -84, 38), star(62, -56, 24), star(22, -180, 28)].map((d) => patch(d, '#ffe14f')),
  },
  brim(232, '#7d70ee'),
];

/**
 * The zigzag takes nine steps of 40 px, from -180 to 180. It thus passes both edges of the dome,
 * which end at ±158, and no loose end shows.
 */
const bobble: Shape[] = [
  { d: puffs(0, -234, 1, [-26, 6, 34], [26, 6, 34], [0, -22, 36], [0, 22, 30]), fill: '#ffffff', shade: 0.5 },
  {
    d: dome(204),
    fill: '#3fbf8f',
    inside: [stroke('M-180 -90l40 -36l40 36l40 -36l40 36l40 -36l40 36l40 -36l40 36l40 -36', 17, '#ffffff')],
  },
  {
    d: box(0, -14, 340, 72, 28),
    fill: '#ff8a5c',
    inside: [-3, -2, -1, 0, 1, 2, 3].map((i) => stroke(`M${i * 44} -50v72`, 7, '#e26a44')),
  },
];

/**
 * The horns come before the dome, which covers their roots.
 */
const viking: Shape[] = [
  ...SIDES.map((s) => ({
    d: smooth(`${s * 120} -40!, ${s * 226} -96, ${s * 214} -250!, ${s * 176} -146, ${s * 96} -116!`),
    fill: '#fff3d6',
  })),
  { d: dome(182), fill: '#aebbd6', shine: 1, inside: [patch(box(0, -100, 46, 200, 0), '#d9964a')] },
  brim(168, '#d9964a', 50),
  ...[-2, -1, 0, 1, 2].map((i) => patch(ellipse(i * 62, 0, 10), '#fff0c2')),
];

/**
 * `slice(0, -1)` removes the closing `Z` of the dome, so that the path can go on with a base that
 * sags to y = 8. The -146 at its end has to match the half width given to `dome`.
 */
const straw: Shape[] = [
  { d: ellipse(0, -14, 250, 46), fill: '#f7d980' },
  { d: `${dome(150, 146).slice(0, -1)}Q0 16 -146 0Z`, fill: '#fbe398', inside: [stroke('M-160 -34Q0 -12 160 -34', 46, '#ff7eb3')] },
  ...flower(98, -62, 52, '#ffffff', '#ff9d3a'),
];

/**
 * The comb comes before the dome, so only the part above the top of the dome can be seen.
 */
const firefighter: Shape[] = [
  { d: box(0, -170, 60, 76, 24), fill: '#d63a3a' },
  { d: dome(176), fill: '#f04a42', shine: 1 },
  { d: sym('0 -24, 160 -24, 218 26!, 150 26, 0 18'), fill: '#d63a3a' },
  { d: sym('0 -154!, 58 -134!, 50 -68, 0 -34!'), fill: GOLD, line: 8 },
  patch(smooth('0 -132!, 26 -88, 0 -62, -26 -86, -14 -104!, -6 -98!'), '#f04a42'),
];

const bunny: Shape[] = [
  ...SIDES.flatMap((s): Shape[] => [
    { d: smooth(`${s * 44} -70!, ${s * 36} -200, ${s * 104} -300, ${s * 152} -200, ${s * 112} -60!`), fill: '#ffffff', shade: 0.5 },
    patch(smooth(`${s * 78} -90!, ${s * 68} -196, ${s * 102} -260, ${s * 122} -196`), '#ffb0c8'),
  ]),
  { d: dome(116), fill: '#ffffff', shade: 0.5 },
  brim(164, '#ff9dc0', 36),
];

/**
 * The blue band begins above y = -50 and so hides the lower edge of the white top.
 */
const captain: Shape[] = [
  { d: sym('0 -196, 130 -174, 206 -116, 150 -50!, 0 -50!'), fill: '#ffffff', shade: 0.5 },
  { d: box(0, -34, 312, 62, 14), fill: '#2f56a8' },
  { d: sym('0 -10, 156 -10!, 110 24, 0 36'), fill: DARK, shine: 1 },
  { d: join(thick('M0 -160V-82M-22 -140h44M-40 -106q40 50 80 0', 14), ellipse(0, -164, 14)), fill: GOLD, line: 5 },
];

/**
 * A hat can be told only by its position here, so a new one in the middle shifts the numbers of
 * all that follow.
 */
export const hats = [topHat, crown, cowboy, cap, partyCone, pirate, chef, wizard, bobble, viking, straw, firefighter, bunny, captain];
