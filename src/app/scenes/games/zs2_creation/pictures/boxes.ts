/** The two wardrobes with their shelves. They are boxes, and a sign on each shows what is inside. */
import { darker, lighter, type Shape } from '#workshop/drawing/paint';
import { box, star } from '#workshop/drawing/path';
import type { Sheet } from '#workshop/drawing/sheet';
import { clip, event, hop, move, show } from '#workshop/figures/motion';
import { placed, shadowOf } from '#workshop/figures/pose';
import type { Prop } from '#workshop/figures/prop';
import { area, flat, groundShadow } from '#workshop/scenery/plain';
import { patch } from '#workshop/scenery/setting';
import { shelves, wardrobes } from '../config.ts';
import { footwear, glasses } from './clothing.ts';
import { hats } from './hats.ts';

/** The y of the opening from which the shelves rise, and of the ground, in the units of the box. */
const [MOUTH, GROUND] = [-120, 112];

/**
 * Height of one shelf picture, in the units of the drawing.
 */
const SHELF_HEIGHT = 236;

/**
 * Draws one wardrobe twice: as a skeleton that jumps, opens and leaves, and as separate pictures
 * of front, roof and shelf. Both use the same front shapes, so they look alike. `side` is -1 for
 * the left wardrobe and 1 for the right one.
 */
function wardrobe(size: keyof typeof wardrobes, w: number, color: string, sign: Shape[], side: number) {
  // The config gives the front in scaled pixels, so it is divided by the scale. For the large
  // wardrobe, 37 / 0.7 is about 53, which puts the top at -173 and makes the front about 285 high.
  const top = MOUTH - wardrobes[size].front / shelves.scale;
  const h = GROUND - top;
  const front: Shape[] = [
    {
      d: box(0, 0, w, h - 8, 26),
      fill: color,
      line: 8,
      shade: 0.6,
      inside: [-1, 1].flatMap((s) => [
        flat(s * (w / 2 - 44), 0, 34, h, '#ffd968'),
        patch(star(s * (w / 2 - 96), h / 2 - 50, 18), '#ffffff', 0.7),
      ]),
    },
    { d: box(0, 22 - h / 2, w + 16, 36, 14), fill: lighter(color, 0.3), line: 8, shade: 0.4 },
    ...sign,
  ];
  const lid: Shape[] = [
    { d: box(0, top - 62, 110, 40, 18), fill: '#ffd968', line: 8 },
    { d: box(0, top - 18, w + 40, 70, 26), fill: lighter(color, 0.15), line: 8, shade: 0.6 },
  ];
  // The box comes from its own side of the screen and leaves to the same side, so the two never
  // cross.
  const away = side * 1100;
  // `way` carries the shadow and moves only sideways, while `body` hops on it, so the shadow stays
  // on the ground. In `Box_In`, the event `shelf_out` fires at 0.4, when the body has regained its
  // height and the lid is already rising. In `Box_Out`, the lid has landed at 0.3, before the box
  // sets off at 0.42.
  const skeleton: Prop = {
    name: 'box',
    scale: 0.9,
    parts: [
      { name: 'way', at: [0, GROUND], shapes: [groundShadow(0, GROUND - 8, w * 1.15)] },
      { name: 'body', at: [0, GROUND], on: 'way', shapes: placed(front, { y: top + h / 2 }) },
      { name: 'lid', at: [0, top], on: 'body', shapes: lid },
      { name: 'SHELFS', at: [0, MOUTH] },
    ],
    clips: {
      Box_Jump: clip(1, move({ 'way.x': `0 ${away} line, 0.87 0` }), hop('body', 'body', 0, 0.5, 130), hop('body', 'body', 0.5, 1, 190)),
      Box_In: clip(
        0.8,
        move({ 'body.high': '0 1, 0.15 0.86, 0.28 1.08, 0.4 1', 'lid.y': '0.2 0 rise, 0.8 -1400', 'lid.turn': `0.2 0, 0.8 ${side * 100}` }),
        { show: { lid: [[0.78, null]] } },
        event(0.4, 'shelf_out'),
      ),
      Box_Out: clip(
        1,
        show('lid', 0, 1, 'lid', 'lid'),
        move({ 'lid.y': '0 -1400 fall, 0.3 0', 'lid.turn': '0 0, 1 0', 'way.x': `0.42 0 line, 1 ${away}` }),
        hop('body', 'body', 0.28, 1, 200),
      ),
    },
  };
  // The origin is the centre of the picture. For the large wardrobe, the shelf reaches 204 to each
  // side, which leaves 4 units free at each edge of the 416 wide picture.
  const [half, low] = [w / 2 - 26, SHELF_HEIGHT / 2];
  const shelf: Shape[] = [
    area(-half, 34 - low, half, low, darker(lighter(color, 0.72), 0.1), lighter(color, 0.85), lighter(color, 0.85)),
    area(-half, low - 26, half, low + 2, lighter(color, 0.2), color),
    ...[-1, 1].map((s) => flat(s * (half - 9), 18, 22, SHELF_HEIGHT - 32, darker(color, 0.08))),
  ];
  const roof: Shape[] = [
    { d: box(0, -6, w - 30, 44, 18), fill: color, line: 8, shade: 0.4 },
    { d: box(0, 16, w + 16, 32, 14), fill: lighter(color, 0.3), line: 8, shade: 0.4 },
  ];
  // The prefix comes from the config, so the pictures get names such as `big_front`.
  const { frames } = wardrobes[size];
  const sheet: Sheet = {
    [`${frames}_front`]: { size: [w + 28, h], shapes: front },
    [`${frames}_roof`]: { size: [w + 28, 74], shapes: roof },
    [`${frames}_shelf`]: { size: [w - 44, SHELF_HEIGHT], shapes: shelf },
  };
  return { skeleton, sheet };
}

/** Returns a sign in a lighter shade of the box's colour. It looks printed, so that a child does not try to take it. */
const printed = (shapes: Shape[], color: string, y: number, scale: number) => placed(shadowOf(shapes, lighter(color, 0.3)), { y, scale });

/**
 * Drops the filled lenses and keeps the strokes, so that the sign shows only the frame.
 */
const frameOnly = glasses[3]!.filter(({ fill }) => !fill);

/**
 * The scales bring both drawings to a similar size, and the x values put them side by side.
 */
const hatAndBoot = [...placed(hats[0]!, { x: -72, scale: 0.36 }), ...placed(footwear[2]!, { x: 82, y: -34, scale: 0.6 })];

const [PINK, BLUE] = ['#f57fa6', '#4fb9e3'];
/**
 * Each sign matches the config: hats and shoes have the size L, glasses the size S.
 */
export const big = wardrobe('L', 460, PINK, printed(hatAndBoot, PINK, 60, 1), -1);
export const small = wardrobe('S', 430, BLUE, printed(frameOnly, BLUE, 10, 0.66), 1);
