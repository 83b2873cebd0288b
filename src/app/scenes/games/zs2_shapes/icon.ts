/*
 * Draws the icon as a meadow with a grooved triangle, a drop and a strawberry, and animates it in
 * a clip of two seconds. The drop's offsets count from its starting place at the triangle's top,
 * to which it returns at 1.2.
 */
import { foodPortrait } from '#components/pers/portrait';
import { ellipse, smooth } from '#workshop/drawing/path';
import { clip } from '#workshop/figures/motion';
import { placed } from '#workshop/figures/pose';
import { travel } from '#workshop/figures/tracks';
import { actor, cheer, icon } from '#workshop/scenery/icon';
import { groove } from '../tracing/pictures/groove.ts';
import { outline } from '../tracing/stroke.ts';

/**
 * The drop's track depends on these corners. At the scale of 0.4, the way from (0, -200) to (-200,
 * 150) becomes (-80, 140), which is the second offset of the track.
 */
const triangle = groove([outline('M0 -200L-200 150H200Z', [0, 0], 46)], { width: 104, rim: '#ff8f3d', bed: '#fffaf0' });

/** The game's icon: a drop runs around a triangle, and a strawberry is happy. */
export const shapesIcon = icon({
  sky: ['#7fd2fa', '#d8f5ff'],
  ground: [{ d: smooth('-150 200!, -150 60, -60 48, 60 60, 150 48, 150 200!'), fill: '#8fd35e', line: 0, shade: 0.4 }],
  parts: [
    { name: 'triangle', at: [0, 0], shapes: placed(triangle, { x: -24, y: 8, scale: 0.4 }) },
    { name: 'drop', at: [-24, -72], shapes: [{ d: ellipse(-24, -72, 17), fill: '#35b4f5', line: 3, shine: 1 }] },
    ...actor('strawberry', { x: 74, y: 108, scale: 0.17 }, foodPortrait('strawberry')),
  ],
  play: clip(
    2,
    travel('drop', [
      [0, [0, 0]],
      [0.4, [-80, 140]],
      [0.8, [80, 140]],
      [1.2, [0, 0]],
    ]),
    cheer('strawberry', 1.1, 2, 34),
  ),
});
