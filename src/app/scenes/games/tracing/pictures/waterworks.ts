/** Pictures of the water that marks a traced outline, and of watering cans. */

import { lighter, type Shape } from '#workshop/drawing/paint';
import { ellipse, smooth } from '#workshop/drawing/path';
import type { Sheet } from '#workshop/drawing/sheet';
import { clip, move, show, together } from '#workshop/figures/motion';
import { placed } from '#workshop/figures/pose';
import type { Part, Prop } from '#workshop/figures/prop';
import { pipe } from '#workshop/scenery/plumbing';
import { waterDrop } from '#workshop/scenery/water';

/** Discs that are put side by side along an outline, and sixteen ripples that drift on them to the right. */
export const water: Sheet = {
  water_edge: { size: [82, 82], scale: 1.5, stretched: true, shapes: [{ d: ellipse(0, 0, 38.5), fill: '#1e93e0', line: 0, blur: 1 }] },
  water_surface: { size: [82, 82], scale: 1.5, stretched: true, shapes: [{ d: ellipse(2, 4, 34.5), fill: '#35b4f5', line: 0, blur: 1.5 }] },
  water_shine: {
    size: [82, 82],
    scale: 1,
    stretched: true,
    shapes: [{ d: ellipse(0, 2, 15), fill: '#b5ecff', line: 0, alpha: 0.2, blur: 6 }],
  },
  ...Object.fromEntries(
    Array.from({ length: 16 }, (_, i) => {
      // The widths run through 16, 21, 26 and 31, and the bend changes sides from one picture to
      // the next, so neighbouring ripples differ.
      const [length, rise] = [16 + ((i * 5) % 4) * 5, i % 2 ? 5 : -5];
      const wave: Shape = { d: `M${-length / 2} 0Q0 ${rise} ${length / 2} 0`, line: 5, lineColor: '#ffffff', alpha: 0.75 };
      const bubble: Shape = { d: ellipse(0, 0, 4 + (i % 3)), fill: '#ffffff', line: 0, alpha: 0.8 };
      // The numbers run from 01 to 16 with two digits, because `waterPictures` in stream.ts asks
      // for the same names. Indices 1, 4, 7, 10 and 13 become bubbles and the other eleven become
      // waves. Waves are drawn level, since the stream turns them to the direction of the outline.
      return [`anim_water_${String(i + 1).padStart(2, '0')}`, { size: [48, 24], scale: 1.5, shapes: [i % 3 === 1 ? bubble : wave] }];
    }),
  ),
};

interface Can {
  color: string;
  /** Distance that the water falls. */
  fall: number;
  /** Names of the can's animations. */
  pour: string;
  /**
   * If this is left out, the can gets no resting clip, just the pouring one.
   */
  rest?: string;
}

/** A watering can that hangs at (0, 0) by its handle. It tips and waters what is below. */
export function wateringCan({ color, fall, pour, rest }: Can): Prop {
  // Starting point of the drops. It lies just below the rose of the tipped can: a turn of -50
  // degrees about the handle takes the rose from (-90, 58) to about (-13, 106).
  const [x, y] = [-18, 128];
  // Drops start from 0.25, when the can is nearly tipped, to 1.25, just before it swings back at
  // 1.3. Multiplying by 3 modulo 7 scatters neighbours over seven landing places. The added 18
  // cancels the start at x = -18, so these places spread evenly from -66 to 66 below the handle.
  const drops = Array.from({ length: 21 }, (_, i) => ({ name: `drop_${i}`, from: 0.25 + i * 0.05, aside: (((i * 3) % 7) - 3) * 22 + 18 }));
  const drop: Shape = { d: waterDrop(20), fill: '#5cc8ff', line: 3, lineColor: '#ffffff', shade: 0.4 };
  // The body follows the handle, spout and rose, so it hides the ends of both pipes.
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
  // A drop is visible just while it falls, for 0.55. With a new one each 0.05, about eleven are in
  // the air at once, and the last lands at 1.8, inside the clip's 1.9.
  const shower = drops.map(({ name, from, aside }) =>
    together(
      show(name, from, from + 0.55, name, null),
      move({ [`${name}.x`]: `${from} 0 rise, ${from + 0.55} ${aside}`, [`${name}.y`]: `${from} 0 fall, ${from + 0.55} ${fall}` }),
    ),
  );
  // Drops are parts of their own, not shapes of the can, so they fall straight while the can
  // turns. The part names must match those in the `show` and `move` tracks. Pouring begins and
  // ends at a turn of 0, the angle that the resting clip holds, so the two join without a jump.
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
