/** Yellow helicopters with faces, and a green forklift on which the mascot can sit. */
import { ellipse, smooth } from '#workshop/drawing/path';
import { clip, move, show } from '#workshop/figures/motion';
import type { Part } from '#workshop/figures/prop';
import { eye, patch, setProp, stroke } from '#workshop/scenery/setting';
import { forklift } from '../../sizesBase/pictures/forklift.ts';
import { HULL, helicopter } from '../../sizesBase/pictures/helicopter.ts';

const INK = '#4b2a3f';
const GREEN = '#4fc9a4';
const [YELLOW, CORAL, MINT] = ['#ffcf3d', '#ff8d7a', '#5fd3ae'];
const TRIM = '#8f74e0';
export const PAINTS = { paint: YELLOW, trim: TRIM };

const lookout = (name: string, x: number): Part => ({
  name,
  at: [x, -40],
  on: 'hull',
  shapes: eye(x, -44, 38, -0.3),
  more: { shut: [stroke(`M${x - 32} -40q32 30 64 0`, 10, INK)] },
});

/** Returns the cabin of a helicopter, with a face whose eyes look out of the windscreen. */
export const face = (paint: string): Part[] => [
  {
    name: 'cabin',
    at: [0, 0],
    on: 'hull',
    shapes: [
      {
        d: HULL,
        fill: paint,
        shine: 1,
        inside: [
          { d: smooth('-400 -170!, -120 -170!, -92 -60, -112 10, -220 22, -400 10!'), fill: '#d9f4ff', line: 9, shade: 0.3 },
          patch(ellipse(-60, 190, 260, 84), '#fff1d6'),
        ],
      },
      { d: ellipse(-8, -30, 38), fill: '#d9f4ff', line: 9, shine: 0.6 },
      patch(ellipse(-134, 54, 28, 18), '#ff8f7a', 0.8),
      {
        d: smooth('-292 48!, -236 54, -180 46!, -200 86, -238 98, -274 84'),
        fill: '#8a2f45',
        line: 8,
        inside: [patch(ellipse(-234, 98, 32, 20), '#ff8f9c')],
      },
    ],
  },
  lookout('eye_front', -258),
  lookout('eye_back', -166),
];

export const shut = (from: number, to: number, eyes = ['eye_front', 'eye_back']) => eyes.map((name) => show(name, from, to, 'shut', name));

export const heli = setProp(
  { pos: [0, 0], scale: 1.25 },
  [0, -76],
  helicopter({
    trim: TRIM,
    colors: [
      [YELLOW, '#f7a93b'],
      [CORAL, '#f0685c'],
      [MINT, '#35b592'],
    ],
    cushions: '#fff1d6',
    seats: ['food1', 'food2', 'food3'],
    cabin: face('@paint'),
    clips: {
      eyeClose: clip(0.3, ...shut(0.05, 0.22)),
      eyeClose2: clip(0.7, ...shut(0.05, 0.2), ...shut(0.4, 0.58)),
      eyeClose3: clip(0.9, ...shut(0.1, 0.7, ['eye_back']), move({ 'eye_front.high': '0 1, 0.2 1.12, 0.6 1.12, 0.9 1' })),
    },
  }),
);

/** The forklift's face. The eyes look over the fork. */
const hood: Part = {
  name: 'hood',
  at: [50, 100],
  on: 'body',
  shapes: [
    { d: smooth('-16 130!, -18 -20, 4 -62, 60 -70, 112 -48, 130 10, 134 130!'), fill: GREEN, shine: 0.9 },
    ...[22, 78].flatMap((x) => eye(x, -18, 26, -0.3)),
    stroke('M18 32q26 26 56 2', 9, INK),
    patch(ellipse(104, 26, 16, 11), '#ff8f9c', 0.8),
  ],
};

/** The forklift. It is drawn to the left of its origin, so that it is fully visible where it stops on the narrowest screen. */
export const tractor = setProp({ pos: [0, 0] }, [-110, -10], {
  ...forklift({ paint: GREEN, stripe: '#fff1d6', crew: [{ name: 'mascot', at: [110, 66], on: 'body', scale: 2 }], hood: [hood] }),
  scale: 1,
});
