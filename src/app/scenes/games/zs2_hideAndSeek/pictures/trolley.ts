/** A long trolley with a pale back, against which silhouettes stand out, and a large sign at its front. */
import { box, smooth, thick } from '#workshop/drawing/path';
import { clip, move } from '#workshop/figures/motion';
import type { Part } from '#workshop/figures/prop';
import { flat } from '#workshop/scenery/plain';
import { setProp, thing } from '#workshop/scenery/setting';
import { rattle, roll, wheel } from '#workshop/scenery/vehicle';
import { figures, seat } from '../config.ts';

const PAINT = '#3fb7c9';
/**
 * Distance from the resting place to the start on the left and to the end on the right.
 */
const FAR = 1900;
const EYES = -176;

/**
 * Makes a separate row of places for each number of passengers from 1 to 5, named like
 * `3_persIndex_0`.
 */
const seats = [1, 2, 3, 4, 5].flatMap((count) =>
  Array.from({ length: count }, (_, i): Part => {
    // Centres the row on the trolley: with four places, the factors are -1.5, -0.5, 0.5 and 1.5.
    const x = (i - (count - 1) / 2) * seat.width(count) * figures.trolleySpine.scale;
    return { name: `${count}_persIndex_${i}`, at: [x, EYES], on: 'body' };
  }),
);

/**
 * Arrival and departure differ only in the path of the cart. The wheels stop at 0.95, just before
 * the cart does at 1.
 */
const rolling = (way: string) => clip(1, move({ 'cart.x': way }), roll(0, 0.95, 3, 'rear', 'fore'), rattle('body', 0, 1, 3));

/**
 * The order of the parts is the order of drawing: the seats come between the pale back and the
 * front, so passengers are covered from below. `numTable` is on the plate, so the number stretches
 * with it in `Tablichka`.
 */
export const trolley = setProp(figures.trolleySpine, [-30, 536], {
  name: 'trolley',
  parts: [
    { name: 'cart', at: [0, 0], shapes: [{ d: box(70, -4, 900, 16, 8), fill: '#4b3a5a', line: 0, alpha: 0.3, blur: 5 }] },
    {
      name: 'body',
      at: [0, -60],
      on: 'cart',
      shapes: [
        thing(thick('M-384 -90l-50 -110h-34', 18), '#ee5a52', { line: 6 }),
        thing(box(0, -172, 790, 172, 34), PAINT, { line: 6, shade: 0.3, inside: [flat(0, -166, 762, 158, '#cdebf0', 24)] }),
      ],
    },
    ...seats,
    {
      name: 'front',
      at: [0, -60],
      on: 'body',
      shapes: [
        thing(smooth('-400 -104!, 600 -104!, 584 -30!, -380 -30!'), PAINT, { line: 6 }),
        thing(box(0, -106, 820, 20, 10), '#ffcf4d', { line: 6 }),
        thing(box(506, -150, 212, 208, 40), '#ffcf4d', { line: 6 }),
        thing(box(506, -150, 182, 178, 28), '#ffffff', { line: 4, lineColor: '#c98f2a', shade: 0.1 }),
      ],
    },
    { name: 'targetFood', at: [506, -150], on: 'body', scale: 1.9 },
    { name: 'plate', at: [0, -56], on: 'body', shapes: [thing(box(0, -62, 128, 112, 30), '#fff8e6', { line: 6, shade: 0.2 })] },
    { name: 'numTable', at: [0, -62], on: 'plate' },
    { ...wheel('rear', [-270, -40], 38), on: 'cart' },
    { ...wheel('fore', [320, -40], 38), on: 'cart' },
  ],
  clips: {
    Telezhka_IN: rolling(`0 ${-FAR} rise, 1 0`),
    Telezhka_OUT: rolling(`0 0 fall, 1 ${FAR}`),
    Tablichka: clip(0.25, move({ 'plate.high': '0 0.1, 0.16 1.2, 0.25 1' })),
  },
});
