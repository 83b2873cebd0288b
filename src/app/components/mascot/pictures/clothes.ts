/** Clothes of the mascot, in the order of the catalogue. Shoes stand on (0, 0). All others are drawn where the mascot wears them. */

import { darker, extent, lighter, type Shape } from '#workshop/drawing/paint';
import { box, ellipse, join, leaf, type Point, puffs, smooth, softStar, sym, thick } from '#workshop/drawing/path';
import type { Frame, Sheet } from '#workshop/drawing/sheet';
import { bothSides } from '#workshop/figures/arranged';
import { placed } from '#workshop/figures/pose';
import { stroke } from '#workshop/scenery/setting';
import { BLUE, GREEN, ORANGE, PINK, RED, VIOLET, YELLOW } from '../../fanfares/items/common.ts';
import { type CatalogueItem, type ClothesType, ItemCatalogue } from '../crumbix/catalogue.ts';
import { ANKLE, INK, WORN_AT } from './figure.ts';

const WHITE = '#fffdf6';
const NIGHT = '#4a4468';
const BROWN = '#b5713c';

/**
 * Base style for clothes: an ink outline and shading. `inside` takes details such as stripes and
 * seams that belong to this shape.
 */
const cloth = (d: string, fill: string, ...inside: Shape[]): Shape => ({ d, fill, line: 8, lineColor: INK, shade: 0.6, inside });
const shiny = (d: string, fill: string): Shape => ({ ...cloth(d, fill), line: 6, shine: 1 });
const dot = (x: number, y: number, r: number, fill = WHITE): Shape => ({ d: ellipse(x, y, r), fill, line: 0 });
/**
 * Returns a list, as `placed` does, so callers have to spread it. The inner radius is 0.52 of the
 * outer one: 28 gives about 14.6.
 */
const starAt = (x: number, y: number, r: number, fill = YELLOW) => placed([shiny(softStar(5, r, r * 0.52), fill)], { x, y });
/**
 * Callers draw one side only. The mirror axis is x = 0, the middle of the face.
 */
const pair = (...shapes: Shape[]): Shape[] => bothSides(shapes);
const blossom = (x: number, y: number, fill: string) =>
  placed([shiny(softStar(6, 44, 27), fill), shiny(ellipse(0, 0, 14), YELLOW)], { x, y });

/** Returns the outline of a hat. Hats are drawn above (0, 0), which is the centre of the forehead. */
const dome = (high: number, wide = 146) =>
  sym(`0 ${-high}, ${wide * 0.62} ${-high * 0.84}, ${wide * 0.94} ${-high * 0.36}, ${wide} 10!, 0 -4`);
const band = (fill: string, width = 36) => cloth(thick('M-138 0Q0 -26 138 0', width), fill);
const brim = (wide: number, fill: string) => cloth(ellipse(0, -10, wide, 30), fill);

/**
 * The entries are matched with the catalogue by position alone, so a new hat must be inserted at
 * the same place in both. The shift at the end moves the origin to the forehead: a point at y = -8
 * lands at -514.
 */
const hats: Shape[][] = [
  /* cap */ [
    cloth(dome(124), RED, stroke('M0 -124Q-60 -80 -60 0M0 -124Q70 -80 76 0', 5, darker(RED))),
    shiny(ellipse(0, -126, 17, 12), YELLOW),
    cloth(smooth('40 -12!, -90 -42, -200 -16, -214 14, -110 14'), YELLOW),
    ...starAt(8, -70, 28, WHITE),
  ],
  /* crown */ [
    cloth(
      smooth('-112 -8!, -140 -136!, -68 -82!, 0 -160!, 68 -82!, 140 -136!, 112 -8!, 0 -18'),
      YELLOW,
      stroke('M-130 -22Q0 -44 130 -22', 14, ORANGE),
    ),
    ...(
      [
        [-140, -140],
        [0, -164],
        [140, -140],
      ] as const
    ).map(([x, y]) => shiny(ellipse(x, y, 17), PINK)),
    shiny(ellipse(0, -72, 19, 23), RED),
  ],
  /* pirate */ [
    cloth(sym('0 -166, 84 -140, 140 -74, 214 -56, 190 6, 0 -10'), NIGHT, stroke('M-220 -6Q0 -40 220 -6', 14, YELLOW)),
    ...starAt(0, -92, 42, WHITE),
  ],
  /* party */ [
    cloth(smooth('0 -216!, 88 -14!, 0 -8, -88 -14!'), BLUE, stroke('M-90 -30L90 -80M-90 -86L90 -136M-90 -142L90 -192', 22, YELLOW)),
    shiny(puffs(0, -220, 1, [-14, 0, 19], [14, 0, 19], [0, -16, 19], [0, 12, 17]), PINK),
  ],
  /* top hat */ [
    brim(170, NIGHT),
    cloth(smooth('-104 -186!, 0 -196, 104 -186!, 92 -20!, 0 -8, -92 -20!'), NIGHT, stroke('M-110 -48Q0 -28 110 -48', 40, RED)),
  ],
  /* Christmas */ [
    cloth(smooth('-132 0!, -90 -116, 10 -176, 130 -150, 196 -70!, 112 -88!, 132 0!'), RED),
    band(WHITE, 48),
    cloth(ellipse(198, -58, 32), WHITE),
  ],
  /* cook */ [
    cloth(puffs(0, -132, 1, [-98, 10, 62], [-36, -30, 64], [42, -30, 64], [100, 10, 62], [0, 20, 60]), WHITE),
    cloth(smooth('-112 -80!, 0 -90, 112 -80!, 118 4!, 0 -8, -118 4!'), WHITE, stroke('M-130 -22Q0 -44 130 -22', 12, RED)),
  ],
  /* cowboy */ [
    cloth(sym('0 -138, 54 -160, 96 -120, 112 -20!, 0 -10'), BROWN, stroke('M-120 -46Q0 -26 120 -46', 26, RED)),
    cloth(sym('0 -24, 130 -34, 222 -78, 216 -18, 130 14, 0 14'), lighter(BROWN, 0.2)),
    ...starAt(0, -88, 28),
  ],
  /* wizard */ [
    brim(190, VIOLET),
    cloth(smooth('-108 -20!, -56 -140, 10 -224, 92 -226!, 52 -170, 108 -20!, 0 -6'), VIOLET),
    ...starAt(-26, -66, 28),
    ...starAt(14, -146, 20),
    ...starAt(54, -60, 15),
  ],
  /* wreath */ [
    cloth(thick('M-150 6Q0 -66 150 6', 22), '#3fae5a'),
    ...blossom(-136, -12, WHITE),
    ...blossom(136, -12, WHITE),
    ...blossom(-72, -40, BLUE),
    ...blossom(72, -40, ORANGE),
    ...blossom(0, -52, PINK),
  ],
  /* fire helmet */ [
    cloth(box(0, -134, 44, 50, 18), YELLOW),
    cloth(dome(132), RED),
    cloth(thick('M-182 10Q0 -36 182 10', 26), darker(RED, 0.12)),
    shiny(sym('0 -116, 38 -102!, 34 -58, 0 -36!'), YELLOW),
  ],
  /* woolly */ [
    cloth(puffs(0, -160, 1, [-18, 0, 26], [18, 0, 26], [0, -20, 26]), WHITE),
    cloth(dome(140, 140), BLUE, stroke('M-150 -60l30 -24l30 20l30 -26l30 22l30 -24l30 24l30 -22l30 26l30 -20l30 24', 12, WHITE)),
    band(ORANGE, 44),
  ],
  /* propeller */ [
    stroke('M0 -110V-166', 10, INK),
    ...pair(shiny(leaf([0, -166], [110, -170], 20), RED)),
    shiny(ellipse(0, -166, 13), YELLOW),
    cloth(dome(116), YELLOW, { d: 'M0 -130Q-70 -80 -54 20H54Q70 -80 0 -130Z', fill: BLUE, line: 0 }),
    band(RED, 20),
  ],
  /* rabbit */ [
    ...pair(
      cloth(smooth('34 -30, 26 -150, 72 -236, 118 -164, 92 -24'), WHITE, {
        d: smooth('58 -56, 54 -146, 74 -194, 92 -150, 76 -56'),
        fill: PINK,
        line: 0,
      }),
    ),
    cloth(thick('M-140 8Q0 -76 140 8', 26), PINK),
  ],
  /* sun hat */ [
    cloth(ellipse(0, -14, 226, 40), '#ffdf8a'),
    cloth(sym('0 -130, 80 -112, 116 -26!, 0 -8'), '#ffdf8a', stroke('M-130 -48Q0 -16 130 -48', 30, PINK)),
    ...blossom(84, -54, WHITE),
  ],
].map((shapes) => placed(shapes, { y: -506 }));

/** Pairs of eyebrows. Each entry contains only the right eyebrow, and `pair` adds its mirror image. */
const eyebrows: Shape[][] = [
  [cloth(thick('M36 -500Q72 -530 112 -498', 18), BROWN)],
  [cloth(puffs(74, -506, 1, [-34, 4, 16], [-10, -4, 19], [16, -4, 19], [40, 6, 15]), WHITE)],
  [cloth(smooth('28 -492!, 92 -524!, 128 -494!, 88 -502!'), NIGHT)],
  [cloth(smooth('30 -494!, 44 -528!, 60 -512!, 78 -536!, 92 -514!, 120 -524!, 116 -490!, 72 -498'), ORANGE)],
  [cloth(thick('M36 -496Q72 -534 112 -494', 22), PINK, stroke('M36 -496Q72 -534 112 -494', 8, YELLOW))],
].map((shapes) => pair(...shapes));

/** Returns a pair of glasses. `lens` is the outline of one lens, which is tinted and transparent. */
const rims = (lens: string, fill: string, tint = '#ffffff', alpha = 0.15): Shape[] => [
  ...pair(cloth(thick('M134 -436L188 -446', 11), fill)),
  cloth(thick('M-14 -436Q0 -446 14 -436', 11), fill),
  ...pair(
    ...placed(
      [
        { d: lens, fill: tint, line: 0, alpha },
        { ...cloth(thick(lens, 18), fill), line: 5 },
      ],
      { x: 76, y: -426 },
    ),
  ),
];
/**
 * Each lens is drawn around its own centre, which `rims` puts 76 to either side. A round lens with
 * radius 62 therefore starts 14 from the middle, just where the bridge ends. The fourth pair has
 * dark lenses because its tint has an alpha of 0.72 instead of 0.15 or 0.25.
 */
const glasses: Shape[][] = [
  rims(ellipse(0, 0, 62), RED),
  rims(softStar(5, 84, 58), YELLOW, ORANGE, 0.25),
  rims(sym('0 -42!, 32 -66, 66 -40, 58 16, 0 70!'), PINK, PINK, 0.25),
  rims(smooth('-62 -54!, 64 -54!, 60 26, 26 60, -34 58, -60 20'), NIGHT, '#3b3560', 0.72),
  rims(box(0, 0, 124, 112, 26), BLUE),
];

/** Returns a moustache. `half` is the outline of its right half. */
const whiskers = (half: string, fill: string) => [{ ...cloth(join(...pair({ d: half }).map(({ d }) => d)), fill), line: 6 }];
/**
 * The halves begin slightly beyond the middle, at x = -2 in most outlines, so that they overlap
 * when mirrored. `whiskers` then joins them into a single path, which gets one fill and one
 * outline.
 */
const mustaches: Shape[][] = [
  whiskers(smooth('-2 -370!, 30 -382, 72 -362, 104 -384!, 98 -350, 56 -338, -2 -350!'), NIGHT),
  whiskers(smooth('-2 -374!, 50 -378, 90 -350, 96 -312!, 64 -340, -2 -346!'), BROWN),
  whiskers(puffs(0, -358, 1, [12, -2, 20], [42, 0, 22], [72, 8, 18], [94, 4, 12]), WHITE),
  whiskers(thick('M4 -360C40 -376 60 -336 96 -350S110 -388 92 -376', 15), ORANGE),
  whiskers(smooth('-2 -378!, 44 -374, 66 -344!, 46 -348!, 36 -338!, 22 -348!, 10 -338!, -2 -346!'), YELLOW),
  whiskers(smooth('-2 -368!, 34 -376, 134 -380!, 44 -346, -2 -352!'), VIOLET),
  whiskers(smooth('-2 -366!, 30 -382, 72 -376, 86 -352, 56 -338, -2 -352!'), PINK),
];

/** Returns the outline of a shoe whose toes point to the left. */
const shoe = (high: number) => smooth(`-24 ${-high}!, 24 ${-high}!, 27 -24, 20 0!, -36 0, -46 -20, -25 -40`);
const sole = (fill: string) => stroke('M-60 -4H40', 16, fill);
/**
 * `y` should be close to the top of the shoe, as in `shoe(76)` with a cuff at -74, so that the
 * cuff covers the edge.
 */
const cuff = (y: number, fill: string) => ({ ...cloth(box(0, y, 60, 20, 10), fill), line: 6 });
/**
 * Each entry is a single shoe. The skates are raised by 14, because their wheels reach down to 18.
 * This leaves them at 4, which is also the lower edge of the soles.
 */
const footwear: Shape[][] = [
  /* trainers */ [cloth(shoe(54), BLUE, sole(WHITE), stroke('M-26 -44l16 6M-32 -32l16 6', 5, WHITE))],
  /* rubber boots */ [cloth(shoe(76), YELLOW, sole(ORANGE)), cuff(-74, ORANGE)],
  /* winter boots */ [cloth(shoe(66), RED, sole(NIGHT)), cuff(-68, WHITE)],
  /* roller skates */ placed([cloth(shoe(60), PINK, sole(WHITE)), ...[-26, 14].map((x) => shiny(ellipse(x, 6, 12), BLUE))], { y: -14 }),
  /* flippers */ [
    cloth(smooth('-22 -52!, 22 -52!, 24 0!, -72 2!, -62 -12!, -70 -26!, -24 -32'), ORANGE, stroke('M-60 -12H-14', 4, darker(ORANGE))),
  ],
  /* cowboy boots */ [
    cloth(smooth('-28 -82!, 0 -72!, 28 -82!, 25 0!, 6 0!, 2 -8!, -16 0, -54 -4!, -24 -34'), BROWN),
    ...starAt(0, -46, 13),
  ],
  /* slippers */ [
    shiny(leaf([-26, -34], [-34, -74], 10), WHITE),
    shiny(leaf([-14, -34], [-6, -74], 10), WHITE),
    cloth(ellipse(-10, -20, 39, 22), WHITE, dot(-46, -18, 8, PINK), dot(-28, -26, 4, INK), sole(GREEN)),
  ],
];

/**
 * Returns the smallest frame that contains the item and has its anchor at the point where the mascot wears the item. The catalogue defines the
 * anchor. The picture is mirrored, because the mascot's slot is mirrored, too.
 */
function frameOf(shapes: Shape[], [socketX, socketY]: Point, { name, anchor, scale = 1 }: CatalogueItem): Frame {
  // The frame is displayed at this scale, so the drawing is enlarged by its reciprocal beforehand:
  // at 0.5 it is drawn twice as large and ends up at its normal size. Without a scale in the
  // catalogue, 1 is used.
  const k = scale as number;
  // The socket moves to (0, 0) first. Scaling before that would also move the point where the item
  // is worn.
  const drawing = placed(placed(shapes, { x: -socketX, y: -socketY }), { scale: 1 / k });
  const { x, y, w, h } = extent(drawing);
  // Finds the shortest whole length that has the anchor at `share` of it and still covers `from`
  // to `to`. For -30 to 50 and a share of 0.25, the part before the anchor needs 30 / 0.25 = 120
  // and the part after it 50 / 0.75 = 67, so the length is 120.
  const span = (from: number, to: number, share: number) => {
    const length = Math.ceil(Math.max(share > 0 ? -from / share : 0, share < 1 ? to / (1 - share) : 0));
    // With a share of 0 or 1, one side has no room at any length. The division for that side is
    // skipped above, and an item that protrudes there is rejected here.
    if (from < -share * length || to > (1 - share) * length) throw new Error(`${name} does not fit around its anchor`);
    return length;
  };
  // The horizontal share is reversed because the picture is mirrored: an anchor at 0.3 has to lie
  // at 0.7 of the drawing. Clothes need an anchor in the catalogue, as the `!` takes it for
  // granted.
  const [left, top] = [1 - anchor!.x, anchor!.y];
  const size: Frame['size'] = [span(x, x + w, left), span(y, y + h, top)];
  // Frame coordinates start at the centre, so the socket is moved from there to the anchor: a
  // share of 0.7 and a width of 100 give 20 to the right.
  return { size, scale: k, mirrored: true, shapes: placed(drawing, { x: (left - 0.5) * size[0], y: (top - 0.5) * size[1] }) };
}

const wardrobe: Record<ClothesType, Shape[][]> = { hat: hats, eyebrows, glasses, mustache: mustaches, footwear };
/**
 * Shoes are drawn on the ground and not where they are worn, so their socket is given here, at the
 * height of the ankle.
 */
const sockets: Record<ClothesType, Point> = { ...WORN_AT, footwear: [0, ANKLE] };

/**
 * Drawings are looked up by their index within the type. A catalogue item without a drawing would
 * pass undefined to `frameOf`, which the `!` hides from the compiler, while a surplus drawing is
 * ignored.
 */
export const clothes: Sheet = Object.fromEntries(
  (Object.keys(wardrobe) as ClothesType[]).flatMap((type) =>
    [...ItemCatalogue[type].values()].map((item, i) => [item.name, frameOf(wardrobe[type][i]!, sockets[type], item)]),
  ),
);
