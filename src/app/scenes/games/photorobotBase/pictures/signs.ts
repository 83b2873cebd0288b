/** The signs at each figure: the card behind the picture of the target, the arrows next to the strips, and the signs of a complete figure. */
import type { Shape } from '#workshop/drawing/paint';
import { box, ellipse } from '#workshop/drawing/path';
import type { Sheet } from '#workshop/drawing/sheet';
import { shinyStar } from '#workshop/scenery/emblems';
import { flat } from '#workshop/scenery/plain';

const INK = { line: 6, lineColor: '#7a3f1d' };

/** Returns an empty photograph with a white border. */
const card = (field: string): Shape[] => [
  { d: box(0, 0, 180, 184, 20), fill: '#ffffff', ...INK, shade: 0.2 },
  flat(0, 0, 156, 160, field, 11),
];

export const signs: Sheet = {
  StripArrow: {
    size: [84, 84],
    shapes: [
      { d: ellipse(0, 0, 36), fill: '#ff9a2e', ...INK, shade: 0.5 },
      { d: 'M-9 -17L9 0L-9 17', line: 13, lineColor: '#ffffff' },
    ],
  },
  StripWish: { size: [192, 196], shapes: card('#c9ecff') },
  StripDone: { size: [192, 196], shapes: [...card('#fff0a8'), ...shinyStar(0, 4, 68, { ...INK })] },
  StripGlow: {
    size: [480, 660],
    scale: 0.25,
    shapes: [{ d: ellipse(0, 0, 160, 250), fill: '#ffeca6', line: 0, shade: 0, gloss: 0, blur: 40 }],
  },
};
