/** The stand under the lower part of a figure, and the white edge of cut paper between its parts. */
import { darker, lighter } from '#workshop/drawing/paint';
import { box, ellipse } from '#workshop/drawing/path';
import type { Frame, Sheet } from '#workshop/drawing/sheet';
import { flat, ovalShadow } from '#workshop/scenery/plain';

/** A round stand. The game stretches the three rows of pixels between its rim and its foot. */
export const stand = (side: string, rim: string, top: string, lineColor = '#7a3f1d'): Frame => {
  const ink = { line: 6, lineColor, shade: 0 };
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

export const strips: Sheet = {
  /** A strip of white paper, which the game bends. */
  StripEdge: {
    size: [256, 20],
    scale: 2,
    stretched: true,
    shapes: [{ d: box(0, 0, 244, 9, 4.5), fill: '#fffdf4', line: 3.5, lineColor: '#5a3040', shade: 0 }],
  },
  StripStand: stand('#b596f2', '#ffc94d', '#f6efff'),
};
