import { friends } from '#components/friend/friends';
import { inkOf, type Shape } from '#workshop/drawing/paint';
import { box, ellipse, smooth, thick } from '#workshop/drawing/path';
import { clip, move, swing } from '#workshop/figures/motion';
import { type Part, type Prop, pop, reveal } from '#workshop/figures/prop';
import { groundShadow } from '#workshop/scenery/plain';
import { roll, wheel } from '#workshop/scenery/vehicle';

const { fur: FUR, pale: CREAM } = friends.find(({ name }) => name === 'cat')!;
const PAINT = '#f5628c';
const STEEL = '#dfe4ee';
const WICKER = '#4fc4c0';
/**
 * The cat sits behind the basket. It lays its paws on the rim as soon as the scooter has stopped. Its forelegs have no outline at the top, where they grow
 * out of the chest.
 */
const paws = [92, 278].map((x, i): Part => {
  const edge = { line: 8, lineColor: inkOf(FUR) };
  return {
    name: `paw_${i}`,
    at: [x, -480],
    hidden: true,
    shapes: [
      { d: `M${x - 39} -390V-490Q${x} -560 ${x + 39} -490V-390Z`, fill: FUR, line: 0 },
      { d: `M${x - 39} -390V-480M${x + 39} -390V-480`, ...edge },
      { d: ellipse(x, -376, 54, 42), fill: CREAM, ...edge },
      { d: `M${x - 16} -366v24M${x + 16} -366v24`, ...edge },
    ],
  };
});

const WHEELS = ['wheel_back', 'wheel_front'];

const weave: Shape[] = [-360, -300, -240, -180, -120].flatMap((y, row) =>
  Array.from({ length: 10 }, (_, i): Shape => ({ d: box(-360 + i * 90 + (row % 2) * 45, y, 76, 44, 20), fill: '#c3ece8', line: 0 })),
);

/** A scooter with a painted wicker basket that is open at the front. The rim follows the invisible walls that keep the characters in the basket. */
export const scooter: Prop = {
  name: 'shop_scooter_anim',
  ink: '#4b2a3f',
  scale: 0.9,
  parts: [
    { name: 'shadow', at: [80, 0], scale: 4, shapes: [{ ...groundShadow(76, 2, 200), d: ellipse(80, 2, 100, 5), blur: 1.5 }] },
    {
      name: 'handlebar',
      at: [420, -40],
      shapes: [
        { d: thick('M424 -40L430 -470', 20), fill: STEEL, line: 7 },
        { d: thick('M434 -472L370 -486', 28), fill: PAINT, line: 7, shine: 0.8 },
        { d: ellipse(440, -400, 18, 26), fill: '#fff3a8', line: 7 },
      ],
    },
    {
      name: 'basket',
      at: [60, -100],
      shapes: [
        { d: smooth('-352 -400!, 394 -400!, 376 -100!, -334 -100!'), fill: '#a9e0dc', line: 6, shade: 0.3, gloss: 0, inside: weave },
        { d: thick('M-352 -400H394', 18), fill: WICKER, line: 6 },
        { d: thick('M-354 -404L-340 -150Q-338 -94 -296 -94H338Q380 -94 382 -150L396 -404', 26), fill: WICKER, line: 7 },
      ],
    },
    ...paws,
    { name: 'board', at: [60, -60], shapes: [{ d: box(46, -62, 800, 40, 20), fill: PAINT, line: 7, shine: 1 }] },
    wheel('wheel_back', [-250, -40], 50, '#fff3da', PAINT),
    wheel('wheel_front', [420, -40], 50, '#fff3da', PAINT),
  ],
  clips: {
    idle: clip(0.5, roll(0, 0.5, 1, ...WHEELS), swing('basket.y', 0, 0.5, 2, -3, 0), swing('handlebar.turn', 0, 0.5, 1, 0.8)),
    stop: clip(
      0.6,
      reveal(paws),
      ...paws.map(({ name }) => pop(name, 0.2, 0.5)),
      swing('handlebar.turn', 0, 0.6, 1, 3, -1.5),
      ...WHEELS.map((it) => move({ [`${it}.turn`]: '0 0, 0.16 24, 0.48 -22' })),
    ),
  },
};
