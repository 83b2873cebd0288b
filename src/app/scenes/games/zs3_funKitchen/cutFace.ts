/**
 * Draws the surfaces at which a piece was cut. On a slice of tall food, they are rounded. On a wedge of round food, they are strips of flesh along
 * the cuts.
 */
import type { Container, SpriteOptions } from 'pixi.js';
import type { Point } from '#engine/utils/busEvents';
import { vec2 } from '#engine/utils/vec2';
import { spriteOf } from '#kit/nodes';
import { type Cut, edgesOf, rightOf } from './cuts.ts';
import type { Food } from './food.ts';
import { cutFace } from './measures.ts';

const STEP = 2;
const SHORTEST = 14;
const ARC_STEPS = 12;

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

/** Returns a picture that is stretched to the length of the chord, and turned so that its lower side points into the piece of food. */
function laid(key: string, { from, to }: Cut, depth: number, options?: SpriteOptions): Container {
  const scale = { x: vec2.distance(from, to) / cutFace.length, y: depth / cutFace.depth };
  return spriteOf(key, { position: along({ from, to }, 0.5), rotation: Math.atan2(to.y - from.y, to.x - from.x), scale, ...options });
}

/** Returns the outline of half an oval that bulges out of the piece along the chord. */
const bulgeOf = (chord: Cut, depth: number): Point[] =>
  Array.from({ length: ARC_STEPS + 1 }, (_, i) => {
    const angle = (Math.PI * i) / ARC_STEPS;
    return vec2.add(along(chord, (1 - Math.cos(angle)) / 2), vec2.multiply(rightOf(chord), 1 - depth * Math.sin(angle)));
  });

/** Returns the cut surfaces of the piece inside `region`, which is relative to the food's centre. */
export function cutFaces(food: Food, region: readonly Point[]): Container[] {
  const { shape, flesh, seeds } = food.kind;
  const chords = edgesOf(region).flatMap((edge) => chordsOf(food, edge));
  const depthOf = ({ from, to }: Cut) => Math.min(cutFace.deepest[shape], vec2.distance(from, to) * cutFace.slope[shape]);
  const seedsOn = (chord: Cut, key: string) => (seeds === undefined ? [] : [laid(key, chord, depthOf(chord), { tint: seeds })]);
  if (shape === 'round')
    return [
      ...chords.flatMap((chord) => [laid('Cut_Flesh', chord, depthOf(chord), { tint: flesh }), ...seedsOn(chord, 'Cut_Pips')]),
      ...chords.map((chord) => laid('Cut_Edge', chord, cutFace.depth)),
    ];
  // Slices are seen a little from the right, so the flesh is visible at their right edge. In the outline, this is the edge that runs downwards.
  return chords.flatMap((chord) =>
    chord.to.y > chord.from.y
      ? [laid('Cut_Oval', chord, depthOf(chord), { tint: flesh }), ...seedsOn(chord, 'Cut_Seeds')]
      : [food.section(bulgeOf(chord, depthOf(chord))), laid('Cut_Arc', chord, depthOf(chord))],
  );
}
