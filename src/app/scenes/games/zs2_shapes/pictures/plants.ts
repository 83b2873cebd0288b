/** The eleven fruits, their plants, and their silhouettes. */
import { foods } from '#components/pers/foods';
import { extent, inkOf, type Shape } from '#workshop/drawing/paint';
import type { Point } from '#workshop/drawing/path';
import type { Frame } from '#workshop/drawing/sheet';
import { foodFace } from '#workshop/figures/foodFace';
import { breathe, clip, hop, type Moves, show, swing, together } from '#workshop/figures/motion';
import { placed, shadowOf } from '#workshop/figures/pose';
import { type Part, type Prop, pop } from '#workshop/figures/prop';
import { type Leaves, leaves, nest } from '../../tracing/pictures/leaves.ts';
import { carrying, plants, type ShapeRow, tractor } from '../config.ts';

const KINDS: Record<string, [food: string, green: Leaves]> = {
  ARBUZ: ['watermelon', 'vine'],
  BANAN: ['banana', 'blades'],
  GRUSHA: ['pear', 'bush'],
  KAPUSTA: ['cabbage_green', 'bush'],
  KLUBNIKA: ['strawberry', 'bush'],
  KOKOS: ['coconut', 'blades'],
  KUKURUZA: ['corn_yellow', 'blades'],
  OGUREC: ['cucumber', 'vine'],
  SLIVA: ['plum_blue', 'bush'],
  TIKVA: ['pumpkin', 'vine'],
  VINOGRAD: ['grapes_purple', 'vine'],
};

/** Maximum size of a fruit, and its height above the ground. */
const ROOM = { w: 310, h: 365, above: 22 };
const { grow, idle, joy } = plants.clips;

export function plantOf({ name, bottomPoint }: ShapeRow): { body: Prop; head: Prop; mask: Frame } {
  const [kind, green] = KINDS[name]!;
  const food = foods.find((it) => it.name === kind)!;
  const flesh = [{ shine: 1, ...food.body[0]! }, ...food.body.slice(1)];
  const whole = food.topOver ? [...flesh, ...(food.top ?? [])] : [...(food.top ?? []), ...flesh];
  const size = extent(whole);
  const k = Math.min(ROOM.w / size.w, ROOM.h / size.h);

  const foot: Point = [-bottomPoint.x, -bottomPoint.y];
  const put = (shapes: Shape[]) => placed(shapes, { x: foot[0], y: foot[1], scale: k });
  const [x, y, scale = 1] = food.face;
  const face = foodFace({ x, y, scale }, food.color);
  const eye = (side: 'L' | 'R', { white, pupil, closed }: typeof face.left): Part[] => {
    const at: Point = [foot[0] + (x + (side === 'L' ? -74 : 74) * scale) * k, foot[1] + y * k];
    return [
      { name: `ORBIT_${side}`, at, on: 'fruit', shapes: put(white), more: { closed: put(closed) } },
      { name: `PUPIL_${side}_CONTROL`, at, on: `ORBIT_${side}`, shapes: put(pupil) },
    ];
  };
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

  // The silhouette is as large as the fruit will be on the tractor.
  const plant = extent([...leaves[green], ...nest, ...placed(whole, { y: -ROOM.above, scale: k })]);
  const shown = (plants.size / Math.max(plant.w, plant.h)) * carrying.grow * carrying.shrink;
  const m = (k * shown) / tractor.scale / tractor.maskScale;
  const [w, h] = [Math.ceil(2 * m * Math.max(-size.x, size.x + size.w)), Math.ceil(m * -size.y)];
  return { body, head, mask: { size: [w, h], shapes: placed(shadowOf(whole, '#ffffff'), { y: h / 2, scale: m }) } };
}

const laughing = (from: number, to: number): Moves =>
  together(
    show('mouth', from, to, 'laugh', 'mouth'),
    ...['L', 'R'].flatMap((side) => [
      show(`ORBIT_${side}`, from, to, 'closed', `ORBIT_${side}`),
      show(`PUPIL_${side}_CONTROL`, from, to, null, `PUPIL_${side}_CONTROL`),
    ]),
  );
