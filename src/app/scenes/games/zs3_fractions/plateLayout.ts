import type { Point } from '#engine/utils/busEvents';
import { vec2 } from '#engine/utils/vec2';
import { ASIDE, CUT, PIZZA_RADIUS, PLATE_RADIUS, type PlateWay, type Serving } from '../fractionsBase/config';
import { platePosition } from './platePosition';

/** Up to so many plates come from the right, and the pizza moves aside; more come from all sides, and everything shrinks. */
const FEW = 5;
/** From the pizza's middle to that of a plate beside it. */
const CLEAR = PIZZA_RADIUS + CUT.out + PLATE_RADIUS - 10;

export const tableFor = (count: number): { pizzaX: number; scale: number } =>
  count <= FEW ? { pizzaX: -ASIDE, scale: 1 } : { pizzaX: 0, scale: 0.9 };

/** Where the plates come from, rest and go on a screen of that size. */
export function layPlates(count: number, width: number, height: number): PlateWay[] {
  const { pizzaX, scale } = tableFor(count);
  const pizza = { x: pizzaX, y: 0 };
  const highest = height / 2 / scale - PLATE_RADIUS - 8;
  return platePosition[count]!.map(({ view, from, to, handAngle, piece }) => {
    const edge = { x: (view.x - 0.5) * width, y: (view.y - 0.5) * height };
    const start = vec2.add(edge, from);
    const rest = vec2.add(pizza, clearOfPizza(vec2.subtract(vec2.add(edge, to), pizza), highest));
    const fromCorner = { x: rest.x * scale - width / 2, y: rest.y * scale + height / 2 };
    return {
      handAngle: clearOfButtons(handAngle, fromCorner),
      piece,
      start,
      rest,
      exit: vec2.subtract(start, vec2.multiply(to, 1 - scale)),
    };
  });
}

/** On a narrow screen a plate would hide slices: it keeps its distance, as far up or down as the screen allows. */
function clearOfPizza(plate: Point, highest: number): Point {
  const distance = vec2.magnitude(plate);
  if (distance >= CLEAR) return plate;
  const y = Math.sign(plate.y) * Math.min((Math.abs(plate.y) * CLEAR) / distance, highest);
  return { x: Math.sign(plate.x) * Math.sqrt(CLEAR ** 2 - y ** 2), y };
}

/** The buttons at the upper right, and half an arm. */
const BUTTONS = { left: -285, right: -30, bottom: 66 };
const ARM = 80;

/** An arm that would lie under the buttons turns until it passes at their left or below them. The plate is seen from their corner. */
function clearOfButtons(angle: number, plate: Point): number {
  const towards = (x: number, y: number) => (Math.atan2(y - plate.y, x - plate.x) * 180) / Math.PI;
  const [beside, below] = [towards(BUTTONS.left - ARM, BUTTONS.bottom), towards(BUTTONS.right, BUTTONS.bottom + ARM)];
  if (angle <= beside || angle >= below) return angle;
  return angle - beside < below - angle ? beside : below;
}

export const serving: Serving = { hands: ['pizza_hand'], anchor: { x: 0.1, y: 0.55 }, tableFor, layPlates };
