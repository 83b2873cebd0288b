/** Pizza toppings, centred on (0, 0) and up to 160 in size. All except the salami are asymmetric, so that children can see how they are turned. */
import { darker, lighter, type Shape } from '../drawing/paint.ts';
import { ellipse, join, leaf, type Point, smooth, sym, thick } from '../drawing/path.ts';
import type { Sheet } from '../drawing/sheet.ts';
import { placed, shadowOf } from '../figures/pose.ts';

/**
 * Draws pizza toppings and badges for sauce tubes, and turns chosen toppings into frames for a
 * sheet. Most drawings are outlined bodies, whose defaults `more` can override, with flat patches
 * and bare lines inside or on top. The table `toppings` is the centre: its keys form the type
 * `Topping`, and `toppingFrames` looks drawings up there, puts a shadow beneath them and scales
 * them from units of 160 to the wanted size. The basil and cheese drawings also serve as badges,
 * so a change to them shows in both places.
 */
const body = (d: string, fill: string, more: Partial<Shape> = {}): Shape => ({ d, fill, line: 6, shade: 0.6, shine: 0.8, ...more });
const patch = (d: string, fill: string, alpha = 1): Shape => ({ d, fill, line: 0, alpha });
/**
 * The colour comes before the width here. The function of the same name in `setting.ts` takes the
 * width first, so calls can't be copied between the files unchanged.
 */
const stroke = (d: string, lineColor: string, line = 5): Shape => ({ d, line, lineColor });
/**
 * Puts all circles into one path, so that a single patch can paint them. Results can be appended
 * to each other: the salami adds three circles of radius 8 and four of radius 5 to get seven spots
 * in one shape.
 */
const dots = (radius: number, ...at: Point[]) => at.map(([x, y]) => ellipse(x, y, radius)).join('');

/**
 * The stalk starts at y = -40, slightly below the fruit's top at -46, and is listed first, so the
 * fruit covers its end and no gap shows. The leaf on the right breaks the symmetry.
 */
const olive = (fill: string, heart: string): Shape[] => [
  stroke('M0 -40Q0 -60 10 -70', '#5d4426', 8),
  body(leaf([6, -56], [66, -50], 15), '#6fae58'),
  body(sym('0 -46, 30 -34, 44 8, 32 54, 0 70'), fill, {
    shine: 1,
    lineColor: darker(fill, 0.55),
    inside: [patch(ellipse(0, 42, 17, 14), heart)],
  }),
];

/** A ring of pepper with three lobes. One of them is larger, so that children can see how the ring is turned. */
const pepper = (fill: string): Shape[] => {
  // The points are 15 degrees apart. The last one is at 345 degrees, so the first isn't repeated.
  const lobes = Array.from({ length: 24 }, (_, i): Point => {
    const angle = (2 * Math.PI * i) / 24;
    // The term with `3 * angle` makes three lobes, and the other one pushes the outline to the
    // right. The distance is 63 at 0 degrees, 54 at 120 and 240 degrees, and 37 at 180 degrees,
    // opposite the large lobe.
    const out = 50 + 7 * Math.cos(3 * angle) + 6 * Math.cos(angle);
    return [Math.cos(angle) * out, Math.sin(angle) * out];
  });
  // The centre line of the ring. The body and the light line inside it both use it, so they keep
  // the same curve.
  const ring = smooth(lobes);
  return [
    body(thick(ring, 25), fill, { shine: 0.9, lineColor: darker(fill, 0.5), inside: [stroke(ring, lighter(fill, 0.55), 7)] }),
    ...placed([{ d: ellipse(0, 0, 10, 6) + ellipse(9, 13, 7, 5), fill: '#fff3c4', line: 4, lineColor: darker(fill, 0.4) }], {
      x: 34,
      y: -4,
    }),
  ];
};

/**
 * The blade and its veins are mirrored, so the stalk, which bends to x = -8, is what makes the
 * outline asymmetric. This must be defined before `toppings`, which reads it while the module
 * loads.
 */
const basil: Shape[] = [
  stroke('M0 40Q2 60 -8 74', '#27602c', 9),
  body(sym('0 -76!, 34 -42, 50 4, 32 42, 0 54'), '#45b04a', {
    shine: 0.6,
    inside: [stroke('M0 54V-50M0 30L28 6M0 30L-28 6M0 0L24 -22M0 0L-24 -22', '#a9e58c', 4)],
  }),
];

/**
 * Each list is painted from back to front. Shapes under `inside` may be larger than the body: the
 * onion's rings are centred on its flat edge at y = -30, so their upper halves lie above it. Those
 * rings must go from large to small, or the larger ones would hide the others. The keys also
 * become parts of frame names, so renaming one renames its frames.
 */
export const toppings = {
  egg: [
    body(smooth('0 -74, 34 -54, 44 -20, 66 14, 50 56, 4 70, -44 58, -66 18, -46 -22, -32 -56'), '#fffdf7', {
      shade: 0.3,
      lineColor: '#9a7a62',
    }),
    body(ellipse(0, 18, 31), '#ffbe1f', { shine: 1, line: 4, lineColor: '#dd8410' }),
  ],
  shrimp: [
    stroke('M-48 -40Q-70 -56 -50 -72M-52 -34Q-80 -30 -74 -4', '#a8402f', 4),
    body(join(leaf([-6, 50], [-56, 26], 14), leaf([-6, 50], [-52, 72], 14)), '#f4694e'),
    body(smooth('-58 -32!, -22 -62, 28 -58, 64 -18, 60 30, 26 62, -14 58!, -12 42!, 16 30, 22 2, 4 -14, -28 -14'), '#ffa486', {
      shine: 0.8,
      inside: [stroke('M8 -66Q18 -40 2 -12M52 -44Q44 -16 18 -4M68 8Q44 18 20 12M46 54Q26 46 16 28', '#f0664a', 6)],
    }),
    patch(ellipse(-26, -40, 5.5), '#4b2a3f'),
  ],
  fish: [
    body('M34 0L74 -34Q62 0 74 34Z', '#5a9bd8'),
    body('M-22 -28Q0 -60 22 -22Z', '#5a9bd8'),
    body(smooth('-76 2, -46 -30, 4 -32, 50 0!, 4 34, -46 30'), '#9fd0f2', {
      shine: 0.7,
      inside: [
        patch(ellipse(-10, 34, 60, 20), '#eef8ff'),
        stroke('M-30 -24Q-18 0 -30 24M-4 -14q8 7 0 14q8 7 0 14M14 -8q8 8 0 16', '#5a9bd8', 4),
      ],
    }),
    patch(ellipse(-50, -6, 6), '#2f3550'),
  ],
  sausage: [
    body('M-56 26L-76 44L-54 52ZM56 26L76 44L54 52Z', '#b8503f', { line: 5 }),
    body(thick('M-46 12Q0 -52 46 12', 52), '#cf5f48', {
      shine: 1,
      inside: [stroke('M-34 -22l12 16M-4 -34l6 20M30 -26l-2 20', '#8a3528', 6)],
    }),
  ],
  salami: [
    body(ellipse(0, 0, 66), '#c2343f', {
      shine: 0.6,
      inside: [
        patch(ellipse(0, 0, 55), '#e0575c'),
        patch(dots(8, [-24, -24], [26, -10], [-6, 32]) + dots(5, [8, -36], [-38, 10], [30, 28], [-4, 0]), '#ffd9cc'),
      ],
    }),
  ],
  pineapple: [
    body('M-72 -22Q0 -84 72 -22L26 54Q0 34 -26 54Z', '#ffd83b', {
      shine: 0.7,
      lineColor: '#94651a',
      inside: [stroke('M-72 -22Q0 -84 72 -22', '#dc9a25', 26), stroke('M-36 -24L-16 26M0 -30V22M36 -24L16 26', '#fff3ad')],
    }),
  ],
  tomato: [
    body('M-74 -28L74 -28A74 80 0 0 1 -74 -28Z', '#ee3b2f', {
      shade: 0.4,
      inside: [
        patch('M-58 -16L58 -16A58 56 0 0 1 -58 -16Z', '#ff8465'),
        patch('M-50 -10H-16L-34 18Q-48 6 -50 -10ZM50 -10H16L34 18Q48 6 50 -10ZM0 -6L22 26Q0 38 -22 26Z', '#d92a27'),
        patch(dots(4, [-38, -2], [-30, -3], [38, -2], [30, -3], [-7, 20], [7, 20], [0, 10]), '#ffe487'),
      ],
    }),
  ],
  onion: [
    body('M-74 -30H74A74 76 0 0 1 -74 -30Z', '#b357b8', {
      shade: 0.3,
      inside: [0.86, 0.7, 0.54, 0.38, 0.22].map((size, i) => patch(ellipse(0, -30, 74 * size, 76 * size), i % 2 ? '#d9a0dc' : '#fdf3fd')),
    }),
  ],
  leaf: basil,
  cheese: [
    body('M-70 10L48 -54Q70 -40 70 -14V50H-70Z', '#ffc634', {
      lineColor: '#94601a',
      inside: [
        patch('M-70 10L48 -54Q70 -40 70 -14Z', '#ffe680'),
        patch(dots(12, [36, 18], [-14, 46]) + dots(8, [-4, 18], [-44, 28], [62, 42]) + ellipse(34, -26, 12, 6), '#e59a1c'),
      ],
    }),
  ],
  mushroom: [
    body(sym('0 -6, 20 -4, 22 30, 27 60, 0 68'), '#fdf1dc', { lineColor: '#6b4232', shade: 0.4 }),
    body(sym('0 -64, 46 -50, 72 -8, 58 18, 28 12, 0 6'), '#b57a4c', {
      shine: 0.8,
      lineColor: '#5c3626',
      inside: [patch(ellipse(0, 22, 60, 22), '#f0d9b8'), patch(dots(7, [-28, -30], [12, -42], [38, -20]), '#e4bd92')],
    }),
  ],
  black_olive: olive('#54405f', '#241a2c'),
  green_olive: olive('#a3b838', '#e8452f'),
  pepper: pepper('#ffc928'),
  red_pepper: pepper('#f03c32'),
  green_pepper: pepper('#58bd45'),
  yellow_pepper: pepper('#ffd22e'),
  bacon: [
    body(smooth('-74 -2!, -44 -36, -8 -30, 26 -48, 72 -26!, 62 30!, 28 8, -4 24, -36 16, -52 34!'), '#d9534a', {
      inside: [stroke('M-68 10Q-44 -26 -16 -16T26 -32T70 -10', '#ffe0d0', 11), stroke('M-58 24Q-40 -2 -16 6T26 -8T66 14', '#f7a593', 7)],
    }),
  ],
} satisfies Record<string, Shape[]>;

/**
 * `satisfies` checks the table without widening its keys to `string`, so this is a union of the
 * exact names, and a new entry joins it automatically.
 */
export type Topping = keyof typeof toppings;

/**
 * Drawn upright with the tip at y = 84, then turned as a whole. The root comes after the leaves to
 * cover their lower ends.
 */
const carrot: Shape[] = placed(
  [
    body(join(leaf([0, -34], [-26, -82], 11), leaf([0, -34], [2, -90], 11), leaf([0, -34], [28, -80], 11)), '#55b548'),
    body(sym('0 -44, 28 -34, 22 20, 0 84!'), '#ff8c28', { shine: 0.7, inside: [stroke('M-30 -10h26M30 12h-22M-20 36h16', '#d9640f')] }),
  ],
  { turn: 50 },
);

/**
 * A whole tomato for the badge, unlike the cut piece in `toppings`. The green star rises to y =
 * -68, above the fruit's top at -52, and must come second to lie on it.
 */
const tomato: Shape[] = [
  body(ellipse(0, 8, 68, 60), '#ee3b2f', { shine: 1 }),
  body('M0 -68L10 -54L40 -56L20 -38L28 -18L0 -32L-28 -18L-20 -38L-40 -56L-10 -54Z', '#55b548', { line: 5 }),
];

/** Badges for tubes of sauce. Each shows the main ingredient. */
export const sauceBadges = { carrot, tomato, basil: placed(basil, { turn: 50 }), cheese: toppings.cheese };

/** A soft shadow around a topping. It is the same on all sides, because games turn the toppings. */
const lyingShadow = (shapes: readonly Shape[]): Shape[] =>
  shadowOf(shapes, '#7a2f1c').map((it) => ({ ...it, line: (it.line ?? 0) + 8, alpha: 0.35, blur: 4 }));

/** Frames for toppings, which the game shows at this scale. Their names start with `prefix`. */
export const toppingFrames = (prefix: string, names: readonly Topping[], size: number, scale: number): Sheet =>
  Object.fromEntries(
    names.map((name) => {
      // The shadow comes first to lie beneath the topping, and both are scaled together. With
      // `size` 80 the factor is 0.5, so a drawing 160 wide becomes 80 wide.
      const shapes = placed([...lyingShadow(toppings[name]), ...toppings[name]], { scale: size / 160 });
      // The extra 12 leave 6 on each side for outlines and the shadow, which reach beyond the
      // drawing: `size` 80 gives a frame of 92.
      return [prefix + name, { size: [size + 12, size + 12], scale, shapes }];
    }),
  );
