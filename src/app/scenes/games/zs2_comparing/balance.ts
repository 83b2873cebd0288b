import { type Clip, clip, event, type Moves } from '../../../../../tools/assets/motion.ts';
import { box, ellipse, smooth, sym } from '../../../../../tools/assets/path.ts';
import type { Part, Prop } from '../../../../../tools/assets/prop.ts';

/** Half the length of the beam, and how far it leans when the weights win. */
const ARM = 360;
const LEFT = -9;

/** The beam at these angles (clockwise) and times; the pans stay level. */
const tilt = (...angles: [time: number, angle: number][]): Moves => {
  const drop = (side: number) => angles.map(([time, angle]): [number, number] => [time, side * ARM * Math.sin((angle * Math.PI) / 180)]);
  return { move: { 'beam.turn': angles, 'left.y': drop(-1), 'right.y': drop(1) } };
};

/** The lighter side is thrown up at `time`, and its guests fly off one after the other. */
const throwOff = (time: number, ...angles: [time: number, angle: number][]): Clip =>
  clip(
    time + 0.9,
    tilt([0, LEFT], ...angles, [time, 11], [time + 0.12, LEFT - 4], [time + 0.4, LEFT + 2], [time + 0.7, LEFT]),
    ...[0, 1, 2, 3].map((i) => event(time + 0.08 + i / 30, `fly_${i}`)),
  );

const pan = (name: string, x: number, color: string): Part => ({
  name,
  at: [x, 40],
  shapes: [
    { d: box(x, 110, 34, 130, 12), fill: '#ffd34d' },
    { d: smooth(`${x - 230} 30!, ${x + 230} 30!, ${x + 190} 72, ${x} 86, ${x - 190} 72`), fill: color, shine: 1 },
  ],
});

/** Weights lie on the left pan, the child puts characters on the right one. */
export const balance: Prop = {
  name: 'zs2_comparing_libra',
  ink: '#5b3a52',
  parts: [
    { name: 'stand', at: [0, 430], shapes: [{ d: sym('0 170, 44 176, 60 330, 190 390, 210 430, 0 436'), fill: '#5fb4ee', shine: 1 }] },
    pan('left', -ARM, '#ff7d8c'),
    pan('right', ARM, '#8ed04f'),
    {
      name: 'beam',
      at: [0, 180],
      shapes: [
        { d: box(0, 180, 2 * ARM + 70, 50, 25), fill: '#ffd34d', shine: 1 },
        { d: ellipse(0, 180, 46), fill: '#ff9a3d', shine: 1 },
      ],
    },
    { name: 'weight_position', at: [-ARM, 36], on: 'left' },
    { name: 'pers_position', at: [ARM, 36], on: 'right' },
  ],
  clips: {
    VESI_GIRYA: clip(0.8, tilt([0, 0], [0.15, LEFT - 3], [0.4, LEFT + 2], [0.7, LEFT])),
    VESI_RAVNO_RAVNO: clip(1.3, tilt([0, LEFT], [0.3, 5], [0.6, -3], [0.9, 1.5], [1.2, 0])),
    VESI_MALO_MALO_3: throwOff(1, [0.25, LEFT + 6], [0.5, LEFT + 1], [0.8, LEFT + 3]),
    VESI_MNOGO_MNOGO: throwOff(1.2, [0.3, 12], [0.6, 8], [0.9, 11]),
  },
};
