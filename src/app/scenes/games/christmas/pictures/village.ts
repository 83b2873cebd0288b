import type { Shape } from '#workshop/drawing/paint';
import { box, polygon, thick } from '#workshop/drawing/path';
import type { Scene } from '#workshop/drawing/scene';
import { placed } from '#workshop/figures/pose';
import { flat, groundShadow, soft } from '#workshop/scenery/plain';
import { moon, stars } from '#workshop/scenery/sky';
import { snowdrift, snowyLand } from '#workshop/scenery/snow';

/** A cottage with snow on its roof and light in its windows. It stands on (x, y). */
const cottage = (x: number, y: number, scale: number, wall: string): Shape[] =>
  placed(
    [
      groundShadow(0, 0, 260, '#6f8fc4'),
      soft(box(62, -210, 32, 70, 4), '#c98f9c'),
      soft(polygon([-100, 0], [-100, -130], [0, -224], [100, -130], [100, 0]), wall, 0.3),
      soft(thick('M-118 -120L0 -230L118 -120', 34), '#ffffff', 0.3),
      flat(-42, -70, 52, 52, '#ffe9a0', 8),
      flat(0, -150, 34, 34, '#ffe9a0', 17),
      flat(44, -46, 50, 92, '#b98390', 10),
      ...snowdrift(-50, 10, 0.5),
    ],
    { x, y, scale },
  );

const land = snowyLand({
  horizon: 600,
  sky: ['#8a78d2', '#dba3d6', '#ffd9cf', '#ffe9d6'],
  above: [...stars(2400, 340, 40), ...moon(1730, 190, 62)],
});

/** The edge of a village on a rosy winter evening. */
export const village: Scene = {
  ...land,
  shapes: [
    ...land.shapes,
    ...cottage(1790, 720, 0.95, '#f6c1c4'),
    ...cottage(2270, 770, 1.1, '#c5cdf4'),
    ...cottage(130, 780, 1.05, '#fad9ae'),
  ],
};
