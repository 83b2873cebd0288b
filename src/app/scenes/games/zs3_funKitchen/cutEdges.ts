import type { Container } from 'pixi.js';
import type { Point } from '#engine/utils/busEvents';
import { vec2 } from '#engine/utils/vec2';
import { spriteOf } from '#kit/nodes';
import { type Cut, edgesOf } from './cuts.ts';
import type { Food } from './food.ts';
import { CUT_EDGE } from './measures.ts';

const STEP = 2;
const SHORTEST = 14;

const along = ({ from, to }: Cut, share: number): Point => vec2.add(from, vec2.multiply(vec2.subtract(to, from), share));

/** Returns the parts of a piece's edge that lie inside the food. The edge can also run through the transparent area around the food. */
function chordsOf(food: Food, edge: Cut): Cut[] {
  const steps = Math.ceil(vec2.distance(edge.from, edge.to) / STEP) || 1;
  const chords: Cut[] = [];
  let wasInside = false;
  for (let i = 0; i <= steps; i++) {
    const at = along(edge, i / steps);
    const isInside = food.covers(at);
    if (isInside && wasInside) chords.at(-1)!.to = at;
    else if (isInside) chords.push({ from: at, to: at });
    wasInside = isInside;
  }
  return chords.filter(({ from, to }) => vec2.distance(from, to) > SHORTEST);
}

/** Returns lines along the edges at which the piece inside `region` was cut. `region` is relative to the food's centre. */
export const cutEdges = (food: Food, region: readonly Point[]): Container[] =>
  edgesOf(region)
    .flatMap((edge) => chordsOf(food, edge))
    .map(({ from, to }) =>
      spriteOf('Cut_Edge', {
        position: along({ from, to }, 0.5),
        rotation: Math.atan2(to.y - from.y, to.x - from.x),
        scale: { x: vec2.distance(from, to) / CUT_EDGE, y: 1 },
      }),
    );
