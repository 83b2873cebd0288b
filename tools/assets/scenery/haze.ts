/** Makes the background paler, so that the figures in front of it stand out. */
import { formatHex, interpolate } from 'culori';
import { inkOf, type Shape } from '../drawing/paint.ts';
import type { Prop } from '../figures/prop.ts';

/**
 * Mixes the colours of a drawing with the colour `air`. `share` is the proportion of `air`, from 0 to 1. The outlines of filled shapes get more of
 * `air` than the rest, so that they are less visible.
 */
export function hazy(shapes: readonly Shape[], air: string, share: number): Shape[] {
  const pale = (color: string, more = 1) => formatHex(interpolate([color, air], 'oklab')(Math.min(1, share * more)));
  return shapes.map(({ fill, lineColor, inside, ...rest }) => ({
    ...rest,
    ...(fill && { fill: pale(fill) }),
    ...(rest.line !== 0 && { lineColor: pale(lineColor ?? inkOf(fill ?? '#4b2a3f'), fill ? 1.3 : 1) }),
    ...(inside && { inside: hazy(inside, air, share) }),
  }));
}

export const hazyProp = (prop: Prop, air: string, share: number): Prop => ({
  ...prop,
  parts: prop.parts.map((part) => ({
    ...part,
    shapes: part.shapes && hazy(part.shapes, air, share),
    more: part.more && Object.fromEntries(Object.entries(part.more).map(([name, shapes]) => [name, hazy(shapes, air, share)])),
  })),
});
