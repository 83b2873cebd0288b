import type { Point } from '#engine/utils/busEvents';
import { vec2 } from '#engine/utils/vec2';
import { ASIDE, CUT, PIZZA_RADIUS, PLATE_RADIUS, type PlateWay, type Serving } from '../fractionsBase/config.ts';
import { platePosition } from './platePosition.ts';

/**
 * Up to this number of plates, all plates come from the right, and the pizza is moved to the left. More plates come from both sides, and everything
 * is scaled down.
 */
const FEW = 5;
/** Minimum distance between the centre of the pizza and the centre of a plate. */
const CLEAR = PIZZA_RADIUS + CUT.out + PLATE_RADIUS - 10;
/** Distance at which a plate lies beside the pizza box, and the space that the plates farther to the right need. */
const BESIDE = { box: 472 + PLATE_RADIUS + 8, others: 490 };

export const tableFor = (count: number): { pizzaX: number; scale: number } =>
  count <= FEW ? { pizzaX: -ASIDE, scale: 1 } : { pizzaX: 0, scale: 0.9 };

/** Returns the positions at which each plate starts, rests and leaves, on a screen of this size. */
export function layPlates(count: number, width: number, height: number): PlateWay[] {
  const { pizzaX, scale } = tableFor(count);
  const pizza = { x: pizzaX, y: 0 };
  const highest = height / 2 / scale - PLATE_RADIUS - 8;
  return platePosition[count]!.map(({ view, from, to, handAngle, piece }) => {
    const edge = { x: (view.x - 0.5) * width, y: (view.y - 0.5) * height };
    const start = vec2.add(edge, from);
    const wanted = vec2.add(edge, to);
    if (count <= FEW) wanted.x = Math.max(wanted.x, Math.min(pizzaX + BESIDE.box, width / 2 - BESIDE.others));
    const rest = vec2.add(pizza, clearOfPizza(vec2.subtract(wanted, pizza), highest));
    return {
      handAngle: clearOfButtons(rest, handAngle, width / 2, height / 2, scale),
      piece,
      start,
      rest,
      exit: vec2.subtract(start, vec2.multiply(to, 1 - scale)),
    };
  });
}

/**
 * Returns the position of a plate, moved away from the pizza if the plate would cover slices. This can happen on a narrow screen. `plate` is relative
 * to the pizza's centre. `highest` is the largest distance that the plate may be above or below this centre.
 */
function clearOfPizza(plate: Point, highest: number): Point {
  const distance = vec2.magnitude(plate);
  if (distance >= CLEAR) return plate;
  const y = Math.sign(plate.y) * Math.min((Math.abs(plate.y) * CLEAR) / distance, highest);
  return { x: Math.sign(plate.x) * Math.sqrt(CLEAR ** 2 - y ** 2), y };
}

/** Half the thickness of an arm with its sleeve. */
const ARM = 88;
/**
 * Edges of the buttons that are shown over the game, one at the upper left and two at the upper right. The numbers are distances from the sides and
 * the top of the screen.
 */
const BUTTONS = { left: [50, 140], right: [40, 285], bottom: 74 } as const;

/** Returns the angle of the arm that holds the plate. It is as close as possible to `angle`, but the arm covers no button. */
function clearOfButtons(plate: Point, angle: number, halfWidth: number, halfHeight: number, scale: number): number {
  const groups = [BUTTONS.left.map((x) => x - halfWidth), BUTTONS.right.map((x) => halfWidth - x)];
  const corners = groups.map((xs) =>
    xs.flatMap((x) => [0, BUTTONS.bottom].map((y) => ({ x: x / scale - plate.x, y: (y - halfHeight) / scale - plate.y }))),
  );
  const isClear = (degrees: number): boolean => {
    const [cos, sin] = [Math.cos((degrees * Math.PI) / 180), Math.sin((degrees * Math.PI) / 180)];
    return corners.every((group) => {
      const aside = group.map(({ x, y }) => cos * y - sin * x);
      return group.every(({ x, y }) => cos * x + sin * y < 0) || Math.min(...aside) > ARM || Math.max(...aside) < -ARM;
    });
  };
  const turns = Array.from({ length: 19 }, (_, i) => 5 * i).flatMap((turn) => [turn, -turn]);
  return angle + (turns.find((turn) => isClear(angle + turn)) ?? 0);
}

export const serving: Serving = { hands: ['pizza_hand'], anchor: { x: 0.1, y: 0.55 }, tableFor, layPlates };
