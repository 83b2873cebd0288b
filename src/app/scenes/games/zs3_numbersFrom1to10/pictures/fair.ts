/*
 * Draws what lies beyond the terrace: the sky, the still pictures of the fair, and a roller
 * coaster with three moving cars. The track and the cars' movement are computed from the same rail
 * function at the same x positions, so a change to the rail's shape moves both. The keys of the
 * sheet, the prop's name and its clip name are the strings that draft.ts uses, so rename them in
 * both places.
 */
import type { Shape } from '#workshop/drawing/paint';
import { box, ellipse, smooth } from '#workshop/drawing/path';
import type { Scene } from '#workshop/drawing/scene';
import type { Sheet } from '#workshop/drawing/sheet';
import { clip, type Key } from '#workshop/figures/motion';
import type { Part, Prop } from '#workshop/figures/prop';
import { ferrisWheel } from '#workshop/scenery/fair';
import { farHill, house, tree } from '#workshop/scenery/land';
import { soft } from '#workshop/scenery/plain';
import { cloudFrame } from '#workshop/scenery/sky';

const STEEL = '#c9c4ee';
const PASTELS = ['#ffb9c6', '#ffe29a', '#a9e4c4', '#a9d3fb'];
const bar = (d: string, line: number, lineColor = STEEL): Shape => ({ d, line, lineColor });

export const sky: Scene = { w: 32, h: 660, sky: ['#8fd8f8', '#c8eefd', '#f2fbfe'], shapes: [] };

export const fair: Sheet = {
  TUCHA1: cloudFrame(360, 210, 1),
  Hill: {
    size: [2000, 260],
    scale: 0.3,
    shapes: [farHill(2000, 260)],
  },
  House: { size: [260, 250], shapes: house(0, 120, 0.96, '#f7c6b8', '#fffcf5') },
  Tree: { size: [240, 290], shapes: tree(0, 136, 0.58, '#a9dd93') },
  wheel: {
    size: [370, 370],
    shapes: ferrisWheel(150, 8, STEEL, PASTELS),
  },
  OSNOVA: { size: [220, 270], shapes: [bar('M-92 126L0 -105L92 126', 14, '#b4aee4'), soft(ellipse(0, -105, 22), '#ffe29a')] },
};

/** Returns the y of the roller coaster's rail. The ground is at 0, and both ends of the rail are on the ground. */
const rail = (x: number) => -Math.round((1 - (x / 760) ** 2) * (290 + 80 * Math.cos(x / 78)));
/**
 * The 39 x positions at which the rail is sampled, 40 apart: the first is -760 and the last is 40
 * * 38 - 760 = 760.
 */
const along = Array.from({ length: 39 }, (_, i) => 40 * i - 760);
const RIDE_SECONDS = 7;

const cars = [0, 1, 2].map(
  (i): Part => ({ name: `car_${i}`, at: [0, 0], shapes: [soft(box(0, -22, 52, 34, 12), ['#ff9db0', '#ffd670', '#8fc7fa'][i]!)] }),
);
/**
 * Makes the keys of one car. It crosses in RIDE_SECONDS - 1 = 6 seconds, and each car starts 0.19
 * seconds after the one before, about 48 units behind it. The third car arrives at 6.38, within
 * the clip's 7 seconds.
 */
const ride = ({ name }: Part, i: number) => {
  const keys = (value: (x: number) => number) =>
    along.map((x, step): Key => [(step / 38) * (RIDE_SECONDS - 1) + i * 0.19, value(x), 'line']);
  // Angle of the rail in degrees, from the heights 10 units before and after x. As y grows
  // downwards, a climb is negative: 10 units up over these 20 gives about -27.
  const slope = (x: number) => (Math.atan2(rail(x + 10) - rail(x - 10), 20) * 180) / Math.PI;
  return { move: { [`${name}.x`]: keys((x) => x), [`${name}.y`]: keys(rail), [`${name}.turn`]: keys(slope) } };
};

export const rollerCoaster: Prop = {
  name: 'rollerCoaster',
  parts: [
    {
      name: 'track',
      at: [0, 0],
      shapes: [
        ...along.filter((_, i) => i % 2).map((x) => bar(`M${x} 0V${rail(x)}`, 6, '#dcd9f5')),
        bar(
          smooth(
            along.map((x) => [x, rail(x)]),
            false,
          ),
          12,
        ),
      ],
    },
    ...cars,
  ],
  clips: {
    Gorka: clip(
      RIDE_SECONDS,
      ...cars.map((car, i) => {
        // For the second car the first key is at 0.19, so a key at 0 with the same value is put
        // before it. The first car already starts at 0 and needs none.
        const { move } = ride(car, i);
        // The cars behind the first one start later. Until then, they wait at the start of the rail.
        return {
          move: Object.fromEntries(Object.entries(move).map(([channel, keys]) => [channel, i ? [[0, keys[0]![1]] as Key, ...keys] : keys])),
        };
      }),
    ),
  },
};
