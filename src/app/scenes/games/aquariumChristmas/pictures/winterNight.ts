import type { Scene } from '#workshop/drawing/scene';
import { hills, house } from '#workshop/scenery/land';
import { moon, stars } from '#workshop/scenery/sky';
import { snowdrift, snowyFir } from '#workshop/scenery/snow';

const [W, H] = [2400, 1080];

/** A village at nightfall, and before it a wide field of snow for the baubles. */
export const winterNight: Scene = {
  w: W,
  h: H,
  sky: ['#3a4aa0', '#8fa8e8', '#e6d8f5', '#e6d8f5', '#e6d8f5'],
  shapes: [
    ...stars(W, 260, 60),
    ...moon(2020, 170, 50),
    hills(W, H, 370, 100, 4, '#b4c6f0'),
    ...[90, 520, 640, 1000, 1420, 1530, 1950, 2300].flatMap((x, i) => snowyFir(x, 390, 0.6 + (i % 3) * 0.12, '#7fb0c0')),
    ...house(420, 392, 0.7, '#f8fcff', '#f3d6c4'),
    ...house(2120, 392, 0.65, '#f8fcff', '#f3d6c4'),
    hills(W, H, 410, 30, 3, '#dbe8fb'),
    ...snowyFir(290, 450, 1.4),
    ...snowyFir(2240, 450, 1.25),
    hills(W, H, 660, 50, 2, '#e6f0fd'),
    hills(W, H, 900, 50, 3, '#f1f7fe'),
    ...snowdrift(640, 1040, 1),
    ...snowdrift(1760, 1056, 1.2),
  ],
};
