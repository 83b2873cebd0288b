/*
 * Draws the game's icon and animates it. The cake, with its finished 1, belongs to the still
 * ground, and the tube is the only part that moves, so the writing is suggested by motion alone.
 */
import { ellipse } from '#workshop/drawing/path';
import { around } from '#workshop/figures/arranged';
import { clip } from '#workshop/figures/motion';
import { placed } from '#workshop/figures/pose';
import type { Prop } from '#workshop/figures/prop';
import { travel } from '#workshop/figures/tracks';
import { tube } from '#workshop/scenery/baking';
import { numeral } from '#workshop/scenery/digits';
import { checkedCloth, icon, miniature } from '#workshop/scenery/icon';
import type { CakeLook } from '../cakeBase/pictures/baking.ts';
import { strawberry } from '../cakeBase/pictures/toppings.ts';

const CAKE = { x: -24, y: 10 };

/** Returns an icon of a pink cake, seen from above. A tube writes a 1 in cream on it. */
export function pipingIcon(look: CakeLook): Prop {
  // Later shapes cover earlier ones. The icing's radius of 88 on a sponge of 98 leaves a rim, and
  // 22 dots of radius 10, set 85 from the centre, are about 24 apart and do not touch.
  const cake = [
    { d: ellipse(0, 0, 98), fill: look.sponge, line: 4, shade: 0.4 },
    { d: ellipse(0, -1, 88), fill: '#ffb3cc', line: 0, shade: 0.2 },
    ...around(22, () => [{ d: ellipse(0, -85, 10), fill: look.piping, line: 2, lineColor: '#d98aa0', shade: 0 }]),
    ...numeral(1, 116, { fill: '#35cfc0', line: 4 }),
    ...[
      [-50, 22],
      [48, 36],
    ].flatMap(([x, y]) => miniature(strawberry, { x, y, scale: 0.22 })),
  ];
  // From 0.6 to 1.4 seconds the tube goes straight down by 90, along the stem of the 1. It ends
  // where it began, so a repeat does not jump.
  return icon({
    sky: ['#f4fae2', '#f4fae2'],
    ground: [...checkedCloth('#9fd45a66'), ...placed(cake, CAKE)],
    parts: [{ name: 'tube', at: [0, 0], shapes: miniature(tube(look.tube).shapes, { x: 52, y: -28, scale: 0.2, turn: -24 }) }],
    play: clip(
      1.8,
      travel('tube', [
        [0, [0, 0]],
        [0.3, [-34, -18]],
        [0.6, [-12, -34]],
        [1.4, [-12, 56]],
        [1.8, [0, 0]],
      ]),
    ),
  });
}
