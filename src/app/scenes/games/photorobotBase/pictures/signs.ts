/** The stand and the signs of each figure: the card behind the picture of the target, the arrows next to the strips, and the signs of success. */
import { darker, lighter, type Shape } from '#workshop/drawing/paint';
import { box, ellipse } from '#workshop/drawing/path';
import type { Frame, Sheet } from '#workshop/drawing/sheet';
import { cushion } from '#workshop/scenery/button';
import { shinyStar } from '#workshop/scenery/emblems';
import { flat, ovalShadow } from '#workshop/scenery/plain';

const INK = { line: 6, lineColor: '#7a3f1d' };

/** Returns an empty photograph with a white border. */
const card = (field: string): Shape[] => [
  { d: box(0, 0, 206, 208, 24), fill: '#ffffff', ...INK, shade: 0.2 },
  flat(0, 0, 180, 182, field, 14),
];

/** A round stand. The game stretches the three rows of pixels between its rim and its foot. */
export const stand = (side: string, rim: string, top: string, lineColor = INK.lineColor): Frame => {
  const ink = { line: INK.line, lineColor, shade: 0 };
  return {
    size: [288, 108],
    stretched: true,
    shapes: [
      {
        d: 'M-138 -23V23A138 24 0 0 0 138 23V-23Z',
        fill: side,
        ...ink,
        inside: [flat(-92, 0, 44, 108, lighter(side, 0.35)), flat(122, 0, 44, 108, darker(side, 0.13))],
      },
      { d: 'M-138 -23V-9A138 24 0 0 0 138 -9V-23Z', fill: rim, ...ink },
      { d: ellipse(0, -23, 138, 24), fill: top, ...ink, inside: [ovalShadow(0, -17, 104, 13)] },
    ],
  };
};

export const signs: Sheet = {
  StripArrow: {
    size: [92, 92],
    shapes: [
      flat(0, 0, 90, 90, '#ffffff', 38),
      ...cushion(78, 78, '#ff9a2e'),
      { d: 'M-8 -20L11 -3L-8 14', line: 13, lineColor: '#ffffff' },
    ],
  },
  StripWish: { size: [218, 220], shapes: card('#c9ecff') },
  StripDone: { size: [218, 220], shapes: [...card('#fff0a8'), ...shinyStar(0, 4, 78, { ...INK })] },
  /** A strip of white paper, which the game bends. */
  StripEdge: {
    size: [256, 20],
    scale: 2,
    stretched: true,
    shapes: [{ d: box(0, 0, 244, 9, 4.5), fill: '#fffdf4', line: 3.5, lineColor: '#5a3040', shade: 0 }],
  },
  StripStand: stand('#b596f2', '#ffc94d', '#f6efff'),
  StripShadow: { size: [380, 90], scale: 0.5, shapes: [ovalShadow(0, 0, 165, 26)] },
  StripGlow: {
    size: [480, 660],
    scale: 0.25,
    shapes: [{ d: ellipse(0, 0, 160, 250), fill: '#ffeca6', line: 0, shade: 0, gloss: 0, blur: 40 }],
  },
};
