/** The eleven fruits, their plants, and their silhouettes. */
import { foods } from '#components/pers/foods';
import { berries, leaves as foliage, GREEN, stem } from '#components/pers/foods/parts';
import { extent, inkOf, type Shape } from '#workshop/drawing/paint';
import { box, ellipse, join, type Point, polygon, thick } from '#workshop/drawing/path';
import type { Frame } from '#workshop/drawing/sheet';
import { foodFace } from '#workshop/figures/foodFace';
import { breathe, clip, hop, type Moves, show, swing, together } from '#workshop/figures/motion';
import { placed, shadowOf } from '#workshop/figures/pose';
import { type Part, type Prop, pop } from '#workshop/figures/prop';
import { type Leaves, leaves, nest } from '../../tracing/pictures/leaves.ts';
import { carrying, plants, type ShapeRow, tractor } from '../config.ts';

/**
 * Fuses the core with its own outline of width 2 * radius, half of which lies outside, so the form
 * grows by `radius` on every side. The pear's core ends at y = -60 with a radius of 60, so the
 * rounded form stands at 0.
 */
const rounded = (radius: number, core: string): string => join(core, thick(core, 2 * radius));
/**
 * Looked up before `KINDS`, because the berries of VINOGRAD need this food's colour while that
 * table is being built.
 */
const grapes = foods.find(({ name }) => name === 'grapes_purple')!;

/**
 * Food, leaves and body of each fruit, and its top, if it is not that of the food. The body has the form of the shape that the child traces, because
 * the shape's name is spoken when the fruit is picked.
 */
const KINDS: Record<string, [food: string, green: Leaves, form: Partial<Shape>, top?: Shape[]]> = {
  ARBUZ: ['watermelon', 'vine', { d: box(0, -243, 500, 486, 70) }],
  BANAN: ['banana', 'blades', { d: rounded(24, 'M-136 -676A331 331 0 0 1 -136 -14Z') }],
  GRUSHA: ['pear', 'bush', { d: rounded(60, polygon([0, -545], [250, -60], [-250, -60])) }],
  KAPUSTA: [
    'cabbage_green',
    'bush',
    { d: rounded(40, polygon([0, -545], [250, -415], [250, -165], [0, -35], [-250, -165], [-250, -415])) },
  ],
  KLUBNIKA: [
    'strawberry',
    'bush',
    { d: 'M0 0C-90 -80 -290 -210 -290 -360C-290 -540 -70 -550 0 -420C70 -550 290 -540 290 -360C290 -210 90 -80 0 0Z' },
  ],
  // Elsewhere, the coconut is a drink with a straw, which does not grow on a plant.
  KOKOS: [
    'coconut',
    'blades',
    { d: box(0, -235, 400, 470, 40) },
    [stem(0, -455, -18, -110), ...foliage(4, -500, GREEN, [170, -74], [-120, -40, 28])],
  ],
  KUKURUZA: ['corn_yellow', 'blades', { d: rounded(30, polygon([0, -660], [215, -350], [0, -40], [-215, -350])) }],
  OGUREC: ['cucumber', 'vine', { d: ellipse(0, -335, 225, 335) }],
  SLIVA: ['plum_blue', 'bush', { d: ellipse(0, -255, 255) }],
  TIKVA: ['pumpkin', 'vine', { d: rounded(50, polygon([-160, -436], [160, -436], [290, -50], [-290, -50])) }],
  VINOGRAD: [
    'grapes_purple',
    'vine',
    berries(grapes.color, 82, [1, -500, 0], [3, -400, 290], [4, -300, 440], [3, -200, 340], [3, -100, 260]),
  ],
};

/** Maximum size of a fruit, and its height above the ground. */
const ROOM = { w: 310, h: 365, above: 22 };
/**
 * These names become the keys of the clips below, so they have to come from the config. The leaves
 * get no `joy` clip; only the fruit hops.
 */
const { grow, idle, joy } = plants.clips;

/**
 * Builds the plant, its fruit and the silhouette from one set of shapes, so that all three agree.
 * The first body shape of the food supplies the paint, its other body shapes move inside it, and
 * `form` is spread last so that it replaces the outline. `k` is the smaller of the two ratios,
 * which keeps both limits of `ROOM`: a whole fruit of 500 by 486 gets min(0.62, 0.75) = 0.62. A
 * name without an entry in `KINDS` throws here.
 */
export function plantOf({ name, bottomPoint }: ShapeRow): { body: Prop; head: Prop; mask: Frame } {
  const [kind, green, form, ownTop] = KINDS[name]!;
  const food = foods.find((it) => it.name === kind)!;
  const top = ownTop ?? food.top ?? [];
  const [flesh, ...husk] = food.body;
  const fruit: Shape = { shine: 1, ...flesh!, inside: [...(flesh!.inside ?? []), ...husk], ...form };
  const whole = food.topOver ? [fruit, ...top] : [...top, fruit];
  const size = extent(whole);
  const k = Math.min(ROOM.w / size.w, ROOM.h / size.h);

  // The origin of the head lies at `bottomPoint` as seen from the fruit's foot, so the foot is at
  // the negative. With a `bottomPoint` of (10, -40), the foot is at (-10, 40).
  const foot: Point = [-bottomPoint.x, -bottomPoint.y];
  const put = (shapes: Shape[]) => placed(shapes, { x: foot[0], y: foot[1], scale: k });
  const [x, y, scale = 1] = food.faceAt;
  const face = foodFace(food.face, { x, y, scale }, food.color);
  const eye = (side: 'L' | 'R', { x, white, iris, closed }: typeof face.left): Part[] => {
    const at: Point = [foot[0] + x * k, foot[1] + y * k];
    return [
      { name: `ORBIT_${side}`, at, on: 'fruit', shapes: put(white), more: { closed: put(closed) } },
      { name: `PUPIL_${side}_CONTROL`, at, on: `ORBIT_${side}`, shapes: put(iris) },
    ];
  };
  // Cheeks and brows are merged into the fruit because they never change. Eyes and mouth are
  // separate parts on it: they follow its hops and swings, but can switch to their `closed` and
  // `laugh` pictures.
  const head: Prop = {
    name,
    ink: inkOf(food.color),
    scale: 0.65,
    parts: [
      { name: 'fruit', at: foot, shapes: put([...whole, ...face.cheeks.flat(), ...face.left.brow, ...face.right.brow]) },
      ...eye('L', face.left),
      ...eye('R', face.right),
      { name: 'mouth', at: foot, on: 'fruit', shapes: put(face.smile), more: { laugh: put(face.laugh) } },
    ],
    clips: {
      [grow]: clip(1, pop('fruit', 0, 0.9), laughing(0, 0.9)),
      [idle]: clip(1.1, swing('fruit.turn', 0, 1.1, 2, 7), breathe('fruit', 0, 1.1, 3), laughing(0.1, 0.9)),
      [joy]: clip(1.2, hop('fruit', 'fruit', 0, 0.6, 110), hop('fruit', 'fruit', 0.6, 1.2, 150), laughing(0.1, 1.1)),
    },
  };

  // `Head` is an empty place for the fruit. Adding `bottomPoint` there cancels the negative foot
  // in the head, so the fruit stands at x = 0, `ROOM.above` over the ground. The nest hangs on the
  // leaves and swings with them, while `Head` does not.
  const body: Prop = {
    name,
    scale: 0.55,
    parts: [
      { name: 'leaves', at: [0, 0], shapes: leaves[green] },
      { name: 'Head', at: [bottomPoint.x, bottomPoint.y - ROOM.above] },
      { name: 'nest', at: [0, 0], on: 'leaves', shapes: nest },
    ],
    clips: { [grow]: clip(1, pop('leaves', 0, 0.5)), [idle]: clip(1.1, swing('leaves.turn', 0, 1.1, 2, -4)) },
  };

  // Calculates the scale at which the silhouette is as large as the fruit on the tractor.
  const plant = extent([...leaves[green], ...nest, ...placed(whole, { y: -ROOM.above, scale: k })]);
  // The first factor fits the longer side of the whole plant into `plants.size`: a plant of 600 by
  // 800 and a size of 400 would give 0.5. The others follow the fruit as it is carried and then
  // shrunk on the tractor.
  const shown = (plants.size / Math.max(plant.w, plant.h)) * carrying.grow * carrying.shrink;
  // The mask is drawn inside the tractor and scaled by `maskScale` there, so both scales are
  // divided out in advance. Otherwise the silhouette would not match the fruit that covers it.
  const m = (k * shown) / tractor.scale / tractor.maskScale;
  // The width is twice the farther side, which keeps x = 0 in the middle: a reach from -100 to 140
  // needs 280, not 240. The height counts only what is above the foot line.
  const [w, h] = [Math.ceil(2 * m * Math.max(-size.x, size.x + size.w)), Math.ceil(m * -size.y)];
  // The darker outline separates the silhouettes, which stand close together.
  const outlined = shadowOf(whole, '#ffffff').map((shape): Shape => ({ ...shape, lineColor: '#969696' }));
  // Moving the shapes down by h / 2 puts the foot line on the lower edge of the frame, where the
  // tractor anchors the sprite (0.5, 1).
  return { body, head, mask: { size: [w, h], shapes: placed(outlined, { y: h / 2, scale: m }) } };
}

/**
 * Switches mouth and eyes to their laughing pictures at `from` and back at `to`. The pupils are
 * parts of their own and would stay visible on closed eyes, so they are hidden meanwhile. The
 * names have to match the parts of the head.
 */
const laughing = (from: number, to: number): Moves =>
  together(
    show('mouth', from, to, 'laugh', 'mouth'),
    ...['L', 'R'].flatMap((side) => [
      show(`ORBIT_${side}`, from, to, 'closed', `ORBIT_${side}`),
      show(`PUPIL_${side}_CONTROL`, from, to, null, `PUPIL_${side}_CONTROL`),
    ]),
  );
