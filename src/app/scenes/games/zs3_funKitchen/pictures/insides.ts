/**
 * The foods as they look after the first cut. What one does not eat is gone: shells, husks, stalks and leaves. The drawings are as large as the
 * food characters and stand on (0, 0) like them. The game turns tall foods, which then lie on their left side.
 */

import { foods } from '#components/pers/foods';
import { darker, extent, inkOf, type Shape } from '#workshop/drawing/paint';
import { ellipse, leaf, pointsOf, smooth, sym } from '#workshop/drawing/path';
import type { Scene } from '#workshop/drawing/scene';
import { around, bothSides } from '#workshop/figures/arranged';
import { placed } from '#workshop/figures/pose';
import { patch, stroke } from '#workshop/scenery/setting';
import { opened } from '../measures.ts';

/**
 * The name has to match a food exactly. The drawings below are built while the module loads, so an
 * unknown name throws at once and not when the food is cut.
 */
const bodyOf = (name: string): Shape[] => foods.find((food) => food.name === name)!.body;
/**
 * Relies on the order of the shapes: the first one of a body has to be the food's outline. The
 * others are ignored here, so they don't appear in the cut.
 */
const outlineOf = (name: string): string => bodyOf(name)[0]!.d;

/** A layer inside a food. It has the outline of the food, but is smaller by the factor `share`. */
type Layer = readonly [share: number, fill: string, blur?: number];

/**
 * Layers shrink around the middle of the outline's height, not around the food's foot at (0, 0),
 * so the rim is equally thick at the top and at the bottom. Sideways they shrink towards x = 0.
 */
function layerIn(d: string, [share, fill, blur = 0]: Layer): Shape {
  // With a line of 0, the bare outline is measured, without the thickness of a stroke.
  const { y, h } = extent([{ d, line: 0 }]);
  // Scaling around (0, 0) also moves the middle, and the shift in y undoes this. For an outline
  // from -500 to 0 and a share of 0.9, the middle goes from -250 to -225, and the shift of -250 *
  // 0.1 = -25 brings it back to -250.
  return { ...patch(placed([{ d }], { y: (y + h / 2) * (1 - share), scale: share })[0]!.d, fill), blur };
}

/** Draws half a food. `inside` contains its layers from the outside to the inside, and what else is visible in them. */
const half = (d: string, skin: string, ...inside: (Layer | Shape)[]): Shape[] => [
  {
    d,
    fill: skin,
    line: 13,
    lineColor: inkOf(skin),
    shade: 0.12,
    gloss: 0.3,
    inside: inside.map((it) => ('d' in it ? it : layerIn(d, it))),
  },
];

/** A seed that points up from (0, 0). */
const seed = (fill: string, length: number, fat: number): Shape => ({ d: leaf([0, 0], [0, -length], fat), fill, line: 0, shade: 0.5 });
/** Draws the shapes `count` times in a ring around (0, y). `far` is the distance of their origin from the centre. */
const ring = (count: number, y: number, far: number, shapes: Shape[], turn = 0): Shape[] =>
  placed(
    around(count, () => placed(shapes, { y: -far })),
    { y, turn },
  );
/**
 * `places` is a list of points such as '-34 -62, 0 -82'. The spots share one size and colour.
 */
const spots = (places: string, rx: number, ry: number, fill: string): Shape[] =>
  pointsOf(places).map(([x, y]) => patch(ellipse(x, y, rx, ry), fill));

/**
 * The two rings have the same centre, count and turn, so that a seed lies in each chamber of the
 * core. A chamber reaches from 16 to 16 + 122 = 138 away from the centre, and its seed from 44 to
 * 44 + 62 = 106. Change the count or the turn in both.
 */
const apple = (name: string, skin: string, flesh: string): Shape[] =>
  half(
    outlineOf(name),
    skin,
    [0.93, darker(flesh, 0.04)],
    [0.88, flesh, 8],
    ...ring(5, -250, 16, [patch(leaf([0, 0], [0, -122], 34), darker(flesh, 0.1))], 12),
    ...ring(5, -250, 44, [seed('#6b3f2c', 62, 17)], 12),
  );

/**
 * The two layers are blurred, so the flesh gets paler gradually towards the hollow. The hollow is
 * last and lies on top of them. It is strongly shaded and has no gloss, which makes it look deep.
 */
const plum = (name: string, skin: string): Shape[] =>
  half(outlineOf(name), skin, [0.92, '#ffbe52', 4], [0.74, '#ffdc84', 18], {
    // The hollow in which the stone was.
    d: sym('0 -376, 44 -350, 70 -256, 48 -166, 0 -140'),
    fill: '#c9783c',
    line: 9,
    lineColor: '#e9a04c',
    shade: 0.9,
    gloss: 0,
  });

/** Half a radish without its thin root. */
const radish = (skin: string): Shape[] =>
  half(
    sym('0 -512, 150 -466, 234 -310, 180 -140, 80 -70, 0 -54'),
    skin,
    [0.91, '#ffffff', 3],
    [0.56, '#fbeaf1', 12],
    [0.44, '#ffffff', 12],
    stroke('M0 -150V-80', 7, '#f3d3e0'),
  );

/**
 * The chamber has its tip at (0, 0) and points up, as `ring` expects. The tomato places five of
 * them 64 from its centre, so they reach 64 + 132 = 196 outwards.
 */
const tomatoChamber: Shape[] = [
  { d: smooth('0 0!, -58 -44, -76 -108, 0 -132, 76 -108, 58 -44'), fill: '#ff9c5e', line: 7, lineColor: '#f0553c', shade: 0.3 },
  ...spots('-34 -62, 0 -82, 34 -62', 9, 14, '#ffe9a0'),
];

/**
 * The onion uses this outline for its skin and for its six inner rings, which `layerIn` shrinks.
 * Only the points of the right half are given, and `sym` adds the left one.
 */
const bulb = sym('0 -470, 80 -440, 196 -380, 258 -250, 216 -76, 90 -4, 0 0');

/** A clove of garlic, cut lengthwise. */
const clove = (outline: string): Shape => ({ d: smooth(outline), fill: '#fffbea', line: 10, lineColor: '#d8bd8a', shade: 0.4, gloss: 0.8 });

/**
 * A mushroom is cut through two separate parts, stalk and cap. `half` takes a single outline, so
 * the surfaces are drawn here instead.
 */
function mushroom(): Shape[] {
  // Takes the first and the third shape of the body and skips the second. This depends on the
  // order in which the character is drawn.
  const [stalk, , cap] = bodyOf('mushroom_white');
  // These are the gills to the right of the stalk. They are mirrored below, so their x has to stay
  // positive.
  const gills = [
    patch(smooth('300 -310!, 240 -372, 120 -392, 70 -330!'), '#c79f7c'),
    ...[220, 190, 160, 130, 102].map((x) => stroke(`M${x} -330l8 -46`, 6, '#a57c5c')),
  ];
  // Only the outline of the part is kept. Its colours and the details inside it belong to the
  // uncut mushroom and are replaced.
  const cut = (part: Shape, inside: Shape[]): Shape => ({
    d: part.d,
    fill: '#fff8ea',
    line: 12,
    lineColor: '#9a7f6c',
    shade: 0.15,
    gloss: 0.3,
    inside,
  });
  // The cap comes second and covers the upper end of the stalk.
  return [cut(stalk!, [stroke('M-40 -300Q-30 -160 -50 -20M40 -300Q30 -160 50 -20', 8, '#ecdcc0')]), cut(cap!, bothSides(gills))];
}

/**
 * The seeds follow the curve of the pale core that the banana draws below them, so the two have to
 * be changed together.
 */
const bananaSeeds = Array.from({ length: 18 }, (_, i) => {
  // Runs from -570 for the first seed to -570 + 17 * 27 = -111 for the last.
  const y = -570 + i * 27;
  // A parabola that bulges to the right, furthest at y = -320, where x is 22. The core's curve
  // also has x = 22 about halfway. At the first seed, (-250 / 32) ** 2 is about 61, so x is 22 -
  // 61 - 10 = -49. The 10 to the left or right in turn makes two rows.
  return patch(ellipse(22 - ((y + 320) / 32) ** 2 + (i % 2 ? 10 : -10), y, 5, 9), '#5f4030');
});
/**
 * The cut corn keeps the fill and the inner drawing of the character's first shape, so that shape
 * needs both. Its other shapes are left out.
 */
const corn = bodyOf('corn_yellow')[0]!;
/**
 * A seed for the right side, 14 or more away from the middle line. The cucumber mirrors it and
 * repeats the pair at nine heights, so y = 0 is the height of a pair.
 */
const cucumberSeed: Shape = { d: leaf([14, 16], [66, -14], 13), fill: '#fbfde6', line: 4, lineColor: '#a6d17e', shade: 0 };

/** The foods by their names. */
const insides: Record<string, Shape[]> = {
  apple_green: apple('apple_green', '#7cc42e', '#fdffe6'),
  apple_yellow: apple('apple_yellow', '#f5c62e', '#fffbe2'),
  banana: half(
    outlineOf('banana'),
    '#fffbea',
    { ...stroke('M-62 -600Q95 -330 -40 -50', 66, '#ffecb0'), blur: 5 },
    ...bananaSeeds,
    stroke(outlineOf('banana'), 64, '#ffcc1f'),
  ),
  bellpepper: half(
    outlineOf('bellpepper'),
    '#ff5a1f',
    [0.95, '#ff8a24'],
    { ...layerIn(outlineOf('bellpepper'), [0.76, '#ff7418']), line: 12, lineColor: '#ffb45a', shade: 0.1, gloss: 0 },
    ...bothSides([stroke('M40 -400Q120 -250 82 -40', 26, '#ffc67a')]),
    { d: smooth('-96 -476, 96 -476, 84 -370, 0 -270, -84 -370'), fill: '#f4ffd6', line: 8, lineColor: '#a9cf62', shade: 0.1 },
    ...spots('-50 -420, 0 -430, 50 -420, -60 -370, -22 -372, 24 -372, 60 -372, -34 -326, 8 -318, 40 -330', 17, 14, '#fff8e2').map(
      (shape) => ({ ...shape, line: 5, lineColor: '#dfb56a' }),
    ),
  ),
  blueberry: half(
    outlineOf('blueberry'),
    '#4468cf',
    [0.93, '#9f8cf0', 5],
    [0.78, '#eceafc', 20],
    ...ring(5, -232, 14, [{ ...patch(leaf([0, 0], [0, -106], 38), '#d3dcb4'), blur: 4 }]),
    ...ring(10, -232, 84, [seed('#9a7a4c', 26, 8)], 10),
  ),
  carrot: half(
    outlineOf('carrot'),
    '#ee7620',
    [0.9, '#ff9a40', 5],
    { d: sym('0 -600, 66 -560, 62 -400, 26 -120, 0 -40'), fill: '#ffc37c', line: 8, lineColor: '#ffad58', shade: 0 },
    ...bothSides([-520, -430, -340, -250].map((y) => stroke(`M76 ${y}l${40 - y * 0.1} -20`, 7, '#ffb265'))),
  ),
  corn_yellow: half(corn.d, corn.fill!, ...corn.inside!),
  cucumber: half(
    outlineOf('cucumber'),
    '#479c39',
    [0.91, '#dcf6b8', 4],
    [0.62, '#bfe597', 9],
    ...[-580, -520, -460, -400, -340, -280, -220, -160, -104].flatMap((y) => placed(bothSides([cucumberSeed]), { y })),
  ),
  daikon: half(
    outlineOf('daikon'),
    '#e3efc4',
    [0.94, '#ffffff', 3],
    [0.66, '#f3f8e6', 10],
    ...bothSides([-520, -420, -320, -220].map((y) => stroke(`M30 ${y}l${40 - y * 0.08} -20`, 7, '#e2ecca'))),
  ),
  egg: [
    {
      ...layerIn(outlineOf('egg'), [0.97, '#ffffff']),
      line: 12,
      lineColor: '#8d7f9c',
      shade: 0.16,
      gloss: 0.2,
      inside: [
        { ...patch(ellipse(0, -232, 134), '#e9e2d6'), blur: 8 },
        { d: ellipse(0, -236, 126), fill: '#ffc62e', line: 0, shade: 0.5 },
        { ...patch(ellipse(0, -236, 78), '#ffd95e'), blur: 20 },
      ],
    },
  ],
  eggplant_white: half(
    outlineOf('eggplant_white'),
    '#efe4f6',
    [0.93, '#fbf7da', 3],
    ...bothSides([
      ...spots('20 -440, 37 -390, 54 -340, 71 -290, 88 -240, 105 -190, 110 -140, 110 -96', 8, 13, '#cfb078'),
      ...spots('18 -354, 35 -272, 52 -254, 69 -172, 74 -154, 74 -78', 7, 11, '#dcc392'),
    ]),
  ),
  fig: half(
    outlineOf('fig'),
    '#8048aa',
    [0.93, '#fff4dc'],
    { ...patch(ellipse(0, -210, 172, 166), '#ff8a94'), blur: 7 },
    { ...patch(ellipse(0, -200, 96), '#e0586c'), blur: 14 },
    ...ring(16, -210, 116, [seed('#ffe6a0', 20, 8)], 4),
    ...ring(10, -210, 64, [seed('#ffe6a0', 20, 8)], 14),
  ),
  garlic: half(
    sym('0 -470!, 34 -410, 140 -350, 246 -240, 240 -100, 150 -12, 0 0'),
    '#f0e6d2',
    [0.93, '#fdf8ec'],
    ...bothSides([
      clove('24 -376!, 92 -296, 112 -180, 74 -56, 32 -50, 22 -190'),
      clove('76 -340!, 174 -276, 212 -180, 190 -88, 112 -40, 142 -170, 122 -270'),
    ]),
    { d: ellipse(0, -10, 46, 26), fill: '#d9b98c', line: 8, lineColor: '#9a7a5c', shade: 0.3 },
  ),
  melon: half(
    outlineOf('melon'),
    '#ffdc7d',
    [0.92, '#fff0b4', 7],
    { d: ellipse(0, -300, 92, 150), fill: '#ffcf7a', line: 7, lineColor: '#f2b45a', shade: 0.4 },
    ...[-390, -340, -290, -240, -196].flatMap((y, i) =>
      bothSides(placed([seed('#fff7dc', 38, 12)], { x: 34 + (i % 2) * 12, y, turn: 60 })),
    ),
  ),
  mushroom_white: mushroom(),
  onion: half(
    bulb,
    '#f3efc0',
    ...[0.93, 0.78, 0.63, 0.48, 0.33, 0.19].map((share, i) => ({
      ...layerIn(bulb, [share, i % 2 ? '#f4f3cc' : '#fffef2']),
      line: 8,
      lineColor: '#c9cf8e',
      shade: 0,
    })),
  ),
  pear: half(
    outlineOf('pear'),
    '#d3cc36',
    [0.92, '#fffde4', 4],
    stroke('M0 -560Q-8 -420 0 -300', 12, '#efe8b8'),
    { d: smooth('0 -320, 62 -270, 70 -190, 0 -110, -70 -190, -62 -270'), fill: '#f6f0c8', line: 8, lineColor: '#e2daa0', shade: 0 },
    ...bothSides(placed([seed('#6b3f2c', 66, 19)], { x: 26, y: -178, turn: 10 })),
  ),
  // The pod is open. It has so many peas that each slice shows some that are nearly whole.
  peas: half(
    outlineOf('peas'),
    '#6fc445',
    [0.92, '#a6e071', 5],
    { ...layerIn(outlineOf('peas'), [0.84, '#4a9c3a']), shade: 0.4 },
    ...pointsOf('0 -568, -72 -425, 72 -425, -72 -262, 72 -262, 0 -118').map(
      ([x, y]): Shape => ({ d: ellipse(x, y, 70), fill: '#c4ee58', line: 9, lineColor: '#2f7a34', shine: 1 }),
    ),
  ),
  plum_blue: plum('plum_blue', '#5068cc'),
  plum_pink: plum('plum_pink', '#f0648f'),
  potato: half(
    outlineOf('potato'),
    '#d9a55c',
    [0.94, '#fff0b4', 3],
    [0.72, '#ffe794', 22],
    ...spots('-90 -440, 110 -340, -30 -230, 90 -110, -130 -160', 13, 8, '#f0cd74'),
  ),
  radish_pink: radish('#ff79ac'),
  radish_red: radish('#dc2f62'),
  strawberry: half(
    outlineOf('strawberry'),
    '#e5303f',
    [0.9, '#ff6f74', 8],
    [0.62, '#ffb9b4', 22],
    ...ring(14, -270, 84, [stroke('M0 0V-106', 8, '#ffe0da')]),
    { ...patch(sym('0 -396, 44 -380, 62 -290, 34 -190, 0 -160'), '#fff2ec'), blur: 6 },
  ),
  tomato: half(outlineOf('tomato'), '#e8392e', [0.93, '#ff7a5c', 4], ...ring(5, -236, 64, tomatoChamber, 30), {
    ...patch(ellipse(0, -236, 46), '#ffc0a0'),
    blur: 10,
  }),
  watermelon: half(
    outlineOf('watermelon'),
    '#ff8f92',
    [0.95, '#ff5a66', 5],
    [0.5, '#ff7a7c', 36],
    ...ring(9, -242, 74, [seed('#3a2430', 40, 13)], 8),
    ...bothSides([
      ...placed([seed('#3a2430', 40, 13)], { x: 190, y: -266, turn: 90 }),
      ...placed([seed('#3a2430', 40, 13)], { x: 240, y: -206, turn: 90 }),
    ]),
  ),
};

/**
 * The game shares these measures. Taking them from `opened` keeps the pictures and the pieces cut
 * from them in the same place.
 */
const { scale, width, height, above } = opened;
/**
 * The size in pixels: 720 * 0.75 = 540 wide and 760 * 0.75 = 570 high.
 */
const [w, h] = [width * scale, height * scale];
/**
 * The foot of a food, its (0, 0), goes to the middle of the width and 20 units above the lower
 * edge: x = 270 and y = 570 - 20 * 0.75 = 555. A point 600 units above the foot is then at 555 -
 * 450 = 105. A drawing has room for 740 units above its foot and 360 to either side. The keys stay
 * the names of the foods.
 */
export const insidePictures: Record<string, Scene> = Object.fromEntries(
  Object.entries(insides).map(([name, shapes]) => [name, { w, h, shapes: placed(shapes, { x: w / 2, y: h - above * scale, scale }) }]),
);
