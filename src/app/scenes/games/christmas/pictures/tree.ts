/*
 * Draws the tree, its lights and its baubles, and assembles the tree prop with its two clips. The
 * drawings are in screen pixels around their own centres, which lets the icon reuse the tree and
 * the star; the helpers near the end convert them to the prop's larger units. Slots for the
 * characters are parts without a picture, and the game fills them while it runs. It finds slots,
 * clips and bauble pictures by name, so these names must match the config and the gift boxes.
 */
import { darker, lighter, type Shape } from '#workshop/drawing/paint';
import { box, ellipse, type Point, smooth, sym } from '#workshop/drawing/path';
import type { Frame, Sheet } from '#workshop/drawing/sheet';
import { clip, type Moves, show, swing } from '#workshop/figures/motion';
import { placed } from '#workshop/figures/pose';
import type { Part, Prop } from '#workshop/figures/prop';
import { pulse } from '#workshop/figures/tracks';
import { shinyStar } from '#workshop/scenery/emblems';
import { ovalShadow, strewn } from '#workshop/scenery/plain';
import { twinkle } from '#workshop/scenery/sky';
import { SCALE, SLOT } from '../scales.ts';
import { WRAPPINGS } from './giftBox.ts';

const GOLD = '#ffd23f';
const COLORS = ['#ff6b7a', '#ffc53d', '#5fb8f0', '#c08cf5'];

/**
 * Gives the points of one half, from the tip down the side and back along the wavy lower edge to
 * the middle; `sym` completes the outline. For the lowest tier, the side ends at x = 470, y = 224.
 */
const tierOutline = (top: number, bottom: number, w: number): string =>
  sym(
    `0 ${top}!, ${w * 0.42} ${top + (bottom - top) * 0.4}, ${w * 0.78} ${bottom - 90}, ${w} ${bottom - 26}!, ${w * 0.84} ${bottom - 2}, ${w * 0.66} ${bottom - 16}!, ${w * 0.44} ${bottom + 12}, ${w * 0.22} ${bottom - 8}!, 0 ${bottom + 16}`,
  );

/** Snow on the lower edge of a tier. */
function snowyEdge([, bottom, w]: Tier): Shape[] {
  // Shares of the half width, with heights relative to `bottom`. From 0.84 inwards they repeat the
  // waves of `tierOutline`, 8 pixels higher: at 0.44 the branches reach 12 and the snow 4. A
  // change to one curve needs the same change in the other.
  const half = [
    [0.97, -30],
    [0.84, -10],
    [0.66, -24],
    [0.44, 4],
    [0.22, -16],
  ] as const;
  // Runs from right to left in one line of 11 points. The mirrored half has to be reversed, or the
  // line would jump from the middle to the far left and come back.
  const points = [...half, [0, 8] as const, ...half.map(([share, y]) => [-share, y] as const).toReversed()];
  const edge = (down: number) =>
    smooth(
      points.map(([share, y]): Point => [share * w, bottom + y + down]),
      false,
    );
  // The blue line reaches 17 pixels below the curve (2 + 15) and the white one 8 (-3 + 11), so a
  // blue rim of 9 pixels remains under the snow. At the top, the white line covers the blue one.
  return [
    { d: edge(2), line: 30, lineColor: '#a9c8ee' },
    { d: edge(-3), line: 22, lineColor: '#ffffff' },
  ];
}

/** Short strokes that follow the hanging branches. */
const needles = (top: number, bottom: number, w: number, color: string): Shape[] =>
  strewn(Math.round(w / 5), 2 * w, bottom - top).map(({ x, y, size }) => ({
    d: `M${x - w} ${top + y}l${Math.round(((x - w) / w) * 22)} ${16 + Math.round(size * 12)}`,
    line: 5,
    lineColor: color,
    alpha: 0.7,
  }));

/** A tier of branches. The tier above it, `over`, casts a shadow on it. */
const tier = ([top, bottom, w]: Tier, fill: string, over?: Tier): Shape => ({
  d: tierOutline(top, bottom, w),
  fill,
  line: 7,
  shade: 0.6,
  inside: [
    ...needles(top, bottom, w, lighter(fill, 0.28)),
    ...(over ? placed([{ d: tierOutline(...over), fill: '#0c4a3a', line: 0, alpha: 0.5, blur: 8 }], { y: 34 }) : []),
  ],
});

/**
 * The y values grow downwards, so `top` is the smaller number.
 */
type Tier = [top: number, bottom: number, halfWidth: number];
/**
 * From the lowest tier to the highest. They are drawn in this order, so each tier covers the top
 * of the one below: the lowest begins at -230, while the next one reaches down to 66.
 */
const TIERS: [Tier, Tier, Tier] = [
  [-230, 250, 470],
  [-370, 66, 380],
  [-450, -124, 280],
];

/** The tree without its decorations, in screen pixels, with its centre at (0, 0). */
export const fir: Shape[] = [
  { d: ellipse(0, 300, 620, 74), fill: '#ffe9b8', line: 0, alpha: 0.6, blur: 34 },
  ovalShadow(0, 306, 250, 22, '#6f8fc4'),
  { d: box(0, 270, 110, 90, 14), fill: '#a8764e', line: 7 },
  tier(TIERS[0], '#1f8a58', TIERS[1]),
  ...snowyEdge(TIERS[0]),
  tier(TIERS[1], '#2a9b62', TIERS[2]),
  ...snowyEdge(TIERS[1]),
  tier(TIERS[2], '#38ad6e'),
  ...snowyEdge(TIERS[2]),
];
export const topStar: Shape[] = [
  { d: ellipse(0, 0, 96), fill: '#ffe98a', line: 0, alpha: 0.6, blur: 24 },
  ...shinyStar(0, 0, 62, { line: 6 }),
];

/** Centres of the baubles. One character hangs in each. */
const BAUBLES: Point[] = [
  ...[-90, 90].map((x): Point => [x, -216]),
  ...[-180, 0, 180].map((x): Point => [x, -32]),
  ...[-270, -90, 90, 270].map((x): Point => [x, 152]),
];
/**
 * Baubles in a row are 180 apart, so two of them leave a gap of 16. The frames of the bauble
 * pictures must have room for the diameter of 164 plus line and glow.
 */
const RADIUS = 82;

/** The golden cap and ring of a bauble. */
const hook: Shape[] = [
  { d: ellipse(0, -RADIUS - 12, 8), line: 4, lineColor: GOLD },
  { d: box(0, -RADIUS - 1, 28, 14, 4), fill: GOLD, line: 4 },
];

/** Pale glass, which waits for its character. All empty baubles look the same, so that only the silhouette tells who belongs there. */
const emptyBauble: Frame = {
  size: [176, 176],
  shapes: [{ d: ellipse(0, 0, RADIUS), fill: '#f4f1fb', line: 7, lineColor: '#b3b6d6', shade: 0.25 }],
};

/** Shining glass, with a bright middle in which any character stands out. */
const shiningBauble = (color: string): Frame => ({
  size: [230, 230],
  shapes: [
    { d: ellipse(0, 0, RADIUS + 8), fill: lighter(color, 0.3), line: 0, alpha: 0.7, blur: 10 },
    {
      d: ellipse(0, 0, RADIUS),
      fill: color,
      line: 7,
      lineColor: darker(color, 0.45),
      shade: 0.6,
      inside: [{ d: ellipse(0, 6, 50), fill: '#fff6cf', line: 0, alpha: 0.85, blur: 16 }],
    },
    { d: `M${-RADIUS * 0.72} -18A60 60 0 0 1 -22 ${-RADIUS * 0.76}`, line: 11, lineColor: '#ffffff', alpha: 0.9 },
  ],
});
/**
 * The number in the name is that of the gift box, so a full bauble takes the colour of the box its
 * character came from.
 */
export const baubles: Sheet = {
  Bauble: emptyBauble,
  ...Object.fromEntries(WRAPPINGS.map(({ paper }, i) => [`Bauble_${i + 1}`, shiningBauble(darker(paper, 0.06))])),
};

/**
 * The index sets both the colour and the rhythm. Left and right partners follow each other in the
 * list, so they differ in colour and flash in turn.
 */
const BULBS: Point[] = [
  [0, -392],
  [-56, -346],
  [56, -346],
  [0, -310],
  [-208, -170],
  [208, -170],
  [-124, -116],
  [124, -116],
  [0, -142],
  [-306, 22],
  [306, 22],
  [-90, 36],
  [90, 36],
  [-396, 204],
  [396, 204],
  [-180, 226],
  [180, 226],
  [0, 226],
];
const bulb = (color: string): Shape[] => [{ d: ellipse(0, 0, 11), fill: color, line: 3, shade: 0.6 }];
const litBulb = (color: string): Shape[] => [
  { d: ellipse(0, 0, 26), fill: lighter(color, 0.6), line: 0, alpha: 0.85, blur: 8 },
  { d: ellipse(0, 0, 13), fill: '#fffdf0', line: 4, lineColor: color, shade: 0 },
];
/**
 * These points lie beside the branches, and stay hidden until the dance.
 */
const SPARKS: Point[] = [
  [-190, -400],
  [210, -380],
  [-340, -220],
  [350, -200],
  [-450, -10],
  [460, 10],
];

/**
 * Cancels the reduction by the tree's scale, so that positions and shapes can be given in screen
 * pixels.
 */
const K = 1 / SCALE.tree;
const at = (shapes: Shape[], [x, y]: Point) => placed(shapes, { x: x * K, y: y * K, scale: K });
/**
 * Without `shapes`, the part is an empty slot at the given point.
 */
const part = (name: string, point: Point, shapes?: Shape[]): Part => ({
  name,
  at: [point[0] * K, point[1] * K],
  shapes: shapes && at(shapes, point),
});
/**
 * Starts over after the last colour: bulb 5 gets colour 1. As there are four colours, an even
 * number, all bulbs of one colour flash together.
 */
const colorOf = (i: number) => COLORS[i % COLORS.length]!;

/** Lets one light flash. Lights with even and with odd indexes `i` flash alternately. */
const flash = (name: string, i: number, lit: string, dark: string | null): Moves =>
  i % 2 ? show(name, 0, 0.55, lit, dark) : show(name, 0, 0.55, dark, lit);

/**
 * A character's slot lies `SLOT` pixels below the centre of its bauble, and the game raises the
 * bauble by the same amount. In the dance, lights change at 0.55, half of the clip. For the
 * sparks, `i + (i >> 1)` gives 0, 1, 3, 4, 6, 7, so they alternate from left to right and also
 * down each side.
 */
export const christmasTree: Prop = {
  name: 'christmas_tree',
  scale: SCALE.tree,
  parts: [
    part('fir', [0, 0], fir),
    part('star', [0, -456], topStar),
    ...BAUBLES.map((point, i) => part(`hook_${i}`, point, hook)),
    ...BULBS.map((point, i) => ({ ...part(`bulb_${i}`, point, bulb(colorOf(i))), more: { lit: at(litBulb(colorOf(i)), point) } })),
    ...SPARKS.map((point, i) => ({ ...part(`spark_${i}`, point, twinkle(0, 0, 26)), hidden: true })),
    ...BAUBLES.map(([x, y], i) => part(`pers${i + 1}`, [x, y + SLOT])),
  ],
  clips: {
    christmas_tree_lights_off: clip(0.1),
    christmas_tree_dance_vfx: clip(
      1.1,
      swing('star.turn', 0, 1.1, 1, 14),
      pulse('star', 0, 1.1, 2, 1.2),
      ...BULBS.map((_, i) => flash(`bulb_${i}`, i, 'lit', `bulb_${i}`)),
      ...SPARKS.flatMap((_, i) => [flash(`spark_${i}`, i + (i >> 1), `spark_${i}`, null), swing(`spark_${i}.turn`, 0, 1.1, 1, 30)]),
    ),
  },
};
