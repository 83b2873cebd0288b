/** Food for a picnic. Each thing stands on (0, 0). */
import { darker, lighter, type Shape } from '#workshop/drawing/paint';
import { box, ellipse, polygon, smooth, star } from '#workshop/drawing/path';
import { placed } from '#workshop/figures/pose';
import { patch, stroke, thing } from '#workshop/scenery/setting';

/**
 * `half` is half the shadow's width. The ellipse is centred at x 4, so `shadow(56)` under the jug
 * reaches from -52 to 60. It has to be the first shape of a thing, or it would darken what stands
 * on it.
 */
const shadow = (half: number): Shape => ({ ...patch(ellipse(4, 2, half, 12), '#8a3a4a', 0.3), blur: 4 });
/**
 * Returns a plate in drawing order: shadow, rim, then the lighter middle. All sizes follow from
 * `half`: with 92, the cake's plate is 184 wide, its shadow has a half width of 98, and its middle
 * has one of about 72. The plate's lower edge lies near y 17, a little below the origin, so that
 * food ending above y 0 seems to stand on it. Food must come after these shapes.
 */
const dish = (half: number, fill: string): Shape[] => [
  shadow(half + 6),
  thing(ellipse(0, -9, half, half * 0.28), fill, { lineColor: darker(fill, 0.45) }),
  patch(ellipse(0, -12, half * 0.78, half * 0.2), lighter(fill, 0.6)),
];

/**
 * Draws the strawberry around its own origin and then moves fruit and leaves together to (x, y).
 * The fruit reaches 22 below that point: at y -100 its tip is at -78, below the top of the icing
 * at -98, so the berry looks pressed in. The cake lists x 0 last, which puts the middle berry in
 * front of its neighbours.
 */
const berry = (x: number, y: number): Shape[] =>
  placed(
    [
      thing(smooth('0 -18, 18 -12, 12 12, 0 22, -12 12, -18 -12'), '#f0404f', { line: 4, lineColor: '#8e1c3e', shine: 0.8 }),
      patch(star(0, -15, 13, 5, 0.4), '#55b04e'),
    ],
    { x, y },
  );

/** A cake with pink icing and three strawberries, 170 wide. */
export const cake: Shape[] = [
  ...dish(92, '#8fd0f2'),
  thing(smooth('-68 -78!, 68 -78!, 68 -16!, 40 -8, -40 -8, -68 -16!'), '#ffe2a8', {
    lineColor: '#9a5a3a',
    inside: [patch(box(0, -42, 150, 12, 0), '#ff9fb5')],
  }),
  thing(
    smooth(
      '-70 -82, -40 -98, 40 -98, 70 -82, 70 -56, 56 -50, 46 -66, 26 -64, 18 -44, 4 -46, -6 -64, -26 -64, -36 -48, -50 -50, -58 -60, -70 -58',
    ),
    '#ff9fc0',
    { lineColor: '#a8406a', shine: 0.6 },
  ),
  ...[-36, 36, 0].flatMap((x) => berry(x, x ? -100 : -106)),
];

/** A jug of lemonade with a slice of lemon, 110 wide. */
export const lemonade: Shape[] = [
  shadow(56),
  stroke('M40 -104Q86 -104 72 -60Q62 -34 40 -36', 12, '#5aa5c8'),
  thing(smooth('-44 -138!, 44 -138!, 40 -110, 50 -50, 42 -2!, 0 6, -42 -2!, -50 -50, -40 -110'), '#e6f7fd', {
    lineColor: '#3f86a8',
    shine: 0.7,
    inside: [patch(box(0, -40, 120, 130, 0), '#ffd83d'), ...[-20, 12, 26].map((x, i) => patch(ellipse(x, -30 - 20 * i, 6), '#fff6c0'))],
  }),
  thing(ellipse(-40, -134, 26), '#ffd23d', { lineColor: '#b07a10' }),
  patch(ellipse(-40, -134, 18), '#ffe45c'),
];

/** A large piece of cheese on a plate, 190 wide. */
export const cheese: Shape[] = [
  ...dish(94, '#7fd0c8'),
  thing(polygon([-72, -52], [68, -70], [68, -18], [-72, -14]), '#ffd23d', {
    lineColor: '#a8700c',
    inside: [
      [-44, -30, 13],
      [-6, -50, 10],
      [16, -22, 15],
      [50, -48, 12],
    ].map(([x, y, r]) => patch(ellipse(x!, y!, r!), '#f0b01e')),
  }),
  thing(polygon([-72, -52], [22, -104], [68, -70]), '#ffe05c', {
    lineColor: '#a8700c',
    inside: [patch(ellipse(22, -80, 13, 7), '#f6c02e')],
  }),
];

/** A cup of juice with a straw, 60 wide. */
export const cup = (fill: string): Shape[] => [
  shadow(32),
  stroke('M8 -70L24 -116', 8, '#ff7a8a'),
  thing(smooth('-32 -78!, 32 -78!, 24 0!, 0 5, -24 0!'), fill, {
    lineColor: darker(fill, 0.5),
    shine: 0.6,
    inside: [patch(box(0, -40, 70, 16, 0), '#ffffff', 0.85)],
  }),
];
