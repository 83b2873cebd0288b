/*
 * Paints the beach from back to front: sky, sea with glints and a boat, sand, and then the things
 * that stand on it. Later shapes cover earlier ones, so the order of the list matters.
 */
import type { Shape } from '#workshop/drawing/paint';
import { box, ellipse } from '#workshop/drawing/path';
import type { Scene } from '#workshop/drawing/scene';
import { placed } from '#workshop/figures/pose';
import { inked } from '#workshop/scenery/inked';
import { castle } from '#workshop/scenery/land';
import { area, groundShadow, strewn } from '#workshop/scenery/plain';
import { palm, sailingBoat, starfish } from '#workshop/scenery/seaside';
import { cloud, sun } from '#workshop/scenery/sky';
import { seaBed } from '#workshop/scenery/water';

const [W, H] = [2160, 1080];
/**
 * The sea's upper edge. The glints and the boat are placed relative to it.
 */
const HORIZON = 170;
/**
 * Where the main sand begins. The white bed starts 18 higher, so a strip of it shows as foam, and
 * the sea runs on 30 lower so that no gap opens along the shore.
 */
const SHORE = 330;

/** A sandy beach by the sea. There is enough sand for both rows of shells, even on very wide screens. */
export const beach: Scene = {
  w: W,
  h: H,
  sky: ['#8fd4f8', '#f4fcff', '#f4fcff', '#f4fcff', '#f4fcff'],
  shapes: [
    ...sun(1560, 96, 42),
    cloud(640, 96, 0.5),
    cloud(1240, 80, 0.4),
    cloud(1960, 100, 0.5),
    area(0, HORIZON, W, SHORE + 30, '#58bfe8', '#93e6e4'),
    ...strewn(34, W, 100).map(
      ({ x, y }): Shape => ({ d: box(x, HORIZON + 20 + y, 40 + y * 0.5, 5, 2.5), fill: '#ffffff', line: 0, alpha: 0.5 }),
    ),
    ...placed(inked(sailingBoat('#f0625f', '#ffcb3d'), 5), { x: 1080, y: HORIZON + 14, scale: 0.52 }),
    seaBed(-70, SHORE - 18, W + 140, H, '#ffffff'),
    seaBed(0, SHORE, W, H, '#f3d79c'),
    seaBed(-40, SHORE + 34, W + 80, H, '#fde9b8'),
    ...Array.from({ length: 12 }, (_, i): Shape => {
      // The remainder scatters the ripples without random numbers: i = 0, 1, 2 give x 360, 973,
      // 1586 at y 500, 548, 596. x stays below 1800, so a ripple, 150 long on either side, never
      // leaves the picture.
      const [x, y] = [360 + ((i * 613) % 1440), 500 + i * 48];
      return { d: `M${x - 150} ${y}q75 -20 150 0t150 0`, line: 8, lineColor: '#fff6d8', alpha: 0.9 };
    }),
    ...strewn(220, W, H - 400).map(
      ({ x, y, size }): Shape => ({ d: ellipse(x, y + 400, 2 + size * 4, 1.5 + size * 2), fill: '#ecca8c', line: 0 }),
    ),
    groundShadow(290, 560, 190, '#b07a3c'),
    ...placed(palm({ reach: 170, bark: '#d9a570', nuts: true }), { x: 290, y: 560 }),
    groundShadow(1826, 728, 190, '#b07a3c'),
    ...inked(castle(1826, 728, 0.54, '#f0b45c', '#f8cc7c'), 5),
    ...inked(starfish(300, 800, 56, '#ff7f6b', 14)),
    ...inked(starfish(1842, 890, 48, '#ffa045', -20)),
    ...inked(starfish(1080, 1030, 30, '#ff8fb5', 30)),
  ],
};
