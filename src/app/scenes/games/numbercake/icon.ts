/*
 * Draws and animates the icon of the cake game. The colours come from the `look` that the caller
 * passes in, so the icon matches the cake in the game. Candles and flames are separate parts in
 * front of the cake, and the motions refer to them by name.
 */
import type { Shape } from '#workshop/drawing/paint';
import { box, ellipse, smooth } from '#workshop/drawing/path';
import { clip, hop, swing } from '#workshop/figures/motion';
import { placed } from '#workshop/figures/pose';
import type { Part, Prop } from '#workshop/figures/prop';
import { numeral } from '#workshop/scenery/digits';
import { icon } from '#workshop/scenery/icon';
import { flat } from '#workshop/scenery/plain';
import { type CakeLook, candle } from '../cakeBase/pictures/baking.ts';

/** Returns an icon with a cake seen from the side. The cake has the number 2 on it, and two candles that hop one after the other. */
export function cakeIcon(look: CakeLook): Prop {
  const cake: Shape[] = [
    { d: ellipse(0, 98, 112, 14), fill: '#ffffff', line: 4 },
    { d: box(0, 44, 184, 106, 16), fill: look.sponge, line: 5 },
    { d: smooth('-96 22, -94 -8, 0 -16, 94 -8, 96 22, 76 34, 58 18, 30 14, -30 14, -58 18, -76 36'), fill: look.icing, line: 5, shine: 1 },
    ...placed(numeral(2, 84, { fill: '#ffffff', lineColor: '#6b3a4a', line: 4 }), { y: 50 }),
  ];
  const xs = [-25, 25];
  // Each flame is attached to its candle with `on`, so it goes along when the candle hops. The
  // index in the names links the parts to the motions below.
  const candles = xs.flatMap((x, i): Part[] => [
    { name: `candle_${i}`, at: [x, -6], shapes: placed(candle(look.candle, 19, 54), { x, y: -6 }) },
    {
      name: `flame_${i}`,
      at: [x, -58],
      on: `candle_${i}`,
      shapes: placed([{ d: smooth('0 -32!, 10 -10, 0 0, -10 -10'), fill: '#ffc22e', line: 3, lineColor: '#ff7a2e' }], { x, y: -58 }),
    },
  ]);
  // The second hop starts before the first has ended: the candles hop from 0 to 0.5 and from 0.3
  // to 0.8. The flames swing for the whole 1.8 of the clip.
  const play = xs.flatMap((_, i) => [
    hop(`candle_${i}`, `candle_${i}`, 0.3 * i, 0.3 * i + 0.5, 14),
    swing(`flame_${i}.turn`, 0, 1.8, 4, 14),
  ]);
  return icon({
    sky: ['#ffc2dc', '#fff0f6'],
    ground: [flat(0, 130, 300, 120, '#8fe0cf')],
    parts: [{ name: 'cake', at: [0, 100], shapes: cake }, ...candles],
    play: clip(1.8, ...play),
  });
}
