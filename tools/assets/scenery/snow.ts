/** Winter scenery. Things stand on (x, y) and are scaled by `k`. */
import type { Shape } from '../drawing/paint.ts';
import { box, ellipse, join, smooth, sym } from '../drawing/path.ts';
import type { Scene } from '../drawing/scene.ts';
import { placed } from '../figures/pose.ts';
import { hills } from './land.ts';
import { groundShadow, soft } from './plain.ts';

/**
 * Builds pieces of a winter landscape as lists of shapes, drawn in local units with the ground at
 * y = 0 and then moved and scaled by `placed`. `snowyLand` puts them together from back to front,
 * because later shapes cover earlier ones: hills, firs and drifts alternate, and the nearer layers
 * come last.
 */
const SNOW = '#f8fcff';

export const snowdrift = (x: number, y: number, k: number): Shape[] =>
  placed([{ d: smooth('-170 0!, -110 -36, -40 -62, 30 -44, 90 -46, 170 0!, 0 12'), fade: ['#ffffff', '#dcebfa'], line: 0 }], {
    x,
    y,
    scale: k,
  });

export function snowyFir(x: number, y: number, k: number, fill = '#5fae9a'): Shape[] {
  // `top` and `bottom` are heights above the ground, so both are negative, and `w` is half the
  // width.
  const skirt = (top: number, bottom: number, w: number): Shape => {
    // Lower limit of the snow box. For the lowest skirt it is -58, so the box spans -178 to -58,
    // and five overlapping ellipses of radius 14.4 give it a wavy edge. Green remains only below
    // that.
    const edge = bottom - 22;
    return {
      ...soft(
        sym(`0 ${top}!, ${w * 0.5} ${(top + bottom) / 2 + 8}, ${w} ${bottom}, ${w * 0.5} ${bottom + 12}, 0 ${bottom + 8}`),
        fill,
        0.3,
      ),
      inside: [
        {
          d: join(box(0, edge - 60, 2 * w, 120, 0), ...[-2, -1, 0, 1, 2].map((i) => ellipse(i * w * 0.36, edge, w * 0.2))),
          fill: SNOW,
          line: 0,
        },
      ],
    };
  };
  // The order matters: each higher skirt must cover the tip of the one below it, and the lowest
  // covers the top of the trunk.
  const tree = [
    groundShadow(0, 2, 130, '#6f8fc4'),
    soft(box(0, -18, 22, 44, 6), '#a8764e'),
    skirt(-130, -36, 72),
    skirt(-176, -88, 60),
    skirt(-216, -140, 46),
  ];
  return placed(tree, { x, y, scale: k });
}

/** A snowflake, centred on (x, y) with the radius `r`. */
export const snowflake = (x: number, y: number, r: number, lineColor = '#ffffff'): Shape[] =>
  [0, 60, 120].flatMap((turn) =>
    placed([{ d: 'M0 -46V46M-13 -39L0 -27L13 -39M-13 39L0 27L13 39', line: 8, lineColor }], { x, y, scale: r / 50, turn }),
  );

/** A background with snowy hills and firs. Its middle is free for figures. `above` is drawn in the sky, behind the hills. */
export const snowyLand = ({
  w = 2400,
  h = 1080,
  horizon = 670,
  sky = ['#8cc4f2', '#cfe8fb', '#f3f0fb'],
  above = [] as Shape[],
} = {}): Scene => ({
  w,
  h,
  sky,
  shapes: [
    ...above,
    hills(w, h, horizon, 150, 4, '#c9def6'),
    ...[0.05, 0.21, 0.27, 0.42, 0.63, 0.76, 0.95].flatMap((share, i) =>
      snowyFir(w * share, horizon + 30, 0.55 + (i % 3) * 0.12, '#9cc7cf'),
    ),
    hills(w, h, horizon + 90, 70, 3, '#e0edfb'),
    ...snowyFir(w * 0.13, horizon + 130, 1.5),
    ...snowyFir(w * 0.87, horizon + 120, 1.3),
    hills(w, h, horizon + 220, 60, 2, '#f1f7fe'),
    ...snowdrift(w * 0.24, horizon + 300, 1),
    ...snowdrift(w * 0.78, horizon + 330, 1.2),
  ],
});
