/** Pictures of the water that marks a traced outline, and of watering cans. */

import { lighter, type Shape } from '#workshop/drawing/paint';
import { ellipse, type Point, smooth } from '#workshop/drawing/path';
import type { Sheet } from '#workshop/drawing/sheet';
import { clip, move, show, together } from '#workshop/figures/motion';
import { placed } from '#workshop/figures/pose';
import type { Part, Prop } from '#workshop/figures/prop';
import { pipe } from '#workshop/scenery/plumbing';
import { waterDrop } from '#workshop/scenery/water';

export const WATER = '#35b4f5';

/** A wobbling drop in sixteen frames. Drops at intervals of 50 px look like one stream. */
export const waterMarks: Sheet = Object.fromEntries(
  Array.from({ length: 16 }, (_, frame) => {
    const phase = (frame / 16) * 2 * Math.PI;
    const rim = Array.from({ length: 12 }, (_, i): Point => {
      const angle = (i / 12) * 2 * Math.PI;
      const r = 34.5 + 1.5 * Math.sin(3 * angle + phase);
      return [r * Math.cos(angle), r * Math.sin(angle)];
    });
    const shapes: Shape[] = [
      { d: smooth(rim), fill: WATER, line: 0 },
      { d: ellipse(0, 0, 15), fill: '#7fd8ff', line: 0, blur: 6 },
      { d: ellipse(9 * Math.cos(phase), 7 * Math.sin(phase), 5.5 + Math.sin(phase)), fill: '#ffffff', line: 0, alpha: 0.85 },
      { d: ellipse(-13 * Math.cos(phase), -10 * Math.sin(phase), 3), fill: '#ffffff', line: 0, alpha: 0.7 },
    ];
    return [`anim_water_${String(frame + 1).padStart(2, '0')}`, { size: [80, 80], scale: 1.5, shapes }];
  }),
);

interface Can {
  color: string;
  /** Distance that the water falls. */
  fall: number;
  /** Names of the can's animations. */
  pour: string;
  rest?: string;
}

/** A watering can that hangs at (0, 0) by its handle. It tips and waters what is below. */
export function wateringCan({ color, fall, pour, rest }: Can): Prop {
  const [x, y] = [-18, 128];
  const drops = Array.from({ length: 21 }, (_, i) => ({ name: `drop_${i}`, from: 0.25 + i * 0.05, aside: (((i * 3) % 7) - 3) * 22 + 18 }));
  const drop: Shape = { d: waterDrop(20), fill: '#5cc8ff', line: 3, lineColor: '#ffffff', shade: 0.4 };
  const can: Shape[] = [
    ...pipe('M-20 52C-24 -14 52 -14 50 52', color, 18),
    ...pipe('M-24 112L-88 60', color, 26),
    ...placed([{ d: smooth('-9 10!, -25 -14!, 0 -21, 25 -14!, 9 10!'), fill: '#ffd24a', line: 6 }], { x: -90, y: 58, turn: -51 }),
    {
      d: smooth('-30 44!, 60 44!, 70 124, 62 134, 15 137, -32 134, -40 124'),
      fill: color,
      line: 7,
      shine: 1,
      inside: [{ d: 'M-50 60H80', line: 9, lineColor: lighter(color, 0.6) }],
    },
    ...placed([{ ...drop, fill: '#ffffff', line: 0, shade: 0 }], { x: 15, y: 102, scale: 1.2 }),
  ];
  const shower = drops.map(({ name, from, aside }) =>
    together(
      show(name, from, from + 0.55, name, null),
      move({ [`${name}.x`]: `${from} 0 rise, ${from + 0.55} ${aside}`, [`${name}.y`]: `${from} 0 fall, ${from + 0.55} ${fall}` }),
    ),
  );
  return {
    name: 'can',
    scale: 0.9,
    parts: [
      ...drops.map(({ name }): Part => ({ name, at: [x, y], hidden: true, shapes: placed([drop], { x, y }) })),
      { name: 'can', at: [0, 0], shapes: can },
    ],
    clips: {
      [pour]: clip(1.9, move({ 'can.turn': '0 0, 0.3 -50, 1.3 -54, 1.65 8, 1.9 0' }), ...shower),
      ...(rest && { [rest]: clip(0.1, move({ 'can.turn': '0 0' })) }),
    },
  };
}
