/** The faces of the food characters. */
import { darker, penOn, type Shape } from '../drawing/paint.ts';
import { type Point, pointsOf, smooth } from '../drawing/path.ts';
import { drawEye, type Eye, oval } from './eye.ts';
import { placed } from './pose.ts';

/** How a face differs from the others. The points of the mouth are relative to the point between the eyes. */
interface Face extends Eye {
  /** Half the distance between the eyes. */
  apart: number;
  /** Outline of the mouth at rest. */
  smile: string;
  /** Outlines of the teeth. They hang from above the upper lip, which hides their upper ends. */
  teeth?: readonly string[];
  /** Points on the right cheek, relative to its centre. */
  freckles?: readonly Point[];
}

export const FACES = {
  sunny: {
    apart: 74,
    white: [64, 76],
    iris: [44, 53],
    color: '#a04c96',
    brow: '-36 -104, 0 -122, 36 -104',
    smile: '-56 100!, 0 114, 56 100!, 40 148, 0 164, -40 148',
  },
  dreamy: {
    apart: 78,
    white: [62, 76],
    iris: [43, 54],
    color: '#12a58c',
    brow: '-26 -116, 0 -125, 26 -116',
    lashes: ['-48 -47, -20 -71, 18 -72, 47 -48, 58 -24', '38 -60, 52 -70, 58 -86', '52 -42, 68 -48, 78 -62', '60 -20, 76 -22, 88 -34'],
    smile: '-44 102!, 0 114, 44 102!, 32 138, 0 151, -32 138',
  },
  cheeky: {
    apart: 66,
    white: [60, 67],
    iris: [41, 46],
    color: '#d97a1e',
    brow: '-34 -90, -4 -110, 35 -106',
    smile: '-66 94!, -6 110, 66 86!, 52 140, 6 162, -44 138',
    teeth: ['-24 80!, 1 80!, 1 130, -24 128', '4 80!, 29 80!, 29 126, 4 130'],
    freckles: [
      [-20, -6],
      [4, -18],
      [10, 8],
    ],
  },
  curious: {
    apart: 84,
    white: [66, 72],
    iris: [45, 49],
    color: '#2a86e6',
    brow: '-34 -108, 0 -126, 34 -108',
    smile: '-38 102!, 0 110, 38 102!, 28 143, 0 158, -28 143',
  },
  shy: {
    apart: 86,
    white: [64, 80],
    isWhiteHidden: true,
    iris: [43, 56],
    color: '#8a62b8',
    brow: '-21 -97, 0 -107, 21 -97',
    smile: '-42 98!, -22 115, 0 121, 22 115, 42 98!, 22 117, 0 123, -22 117',
  },
  clever: {
    apart: 74,
    white: [60, 64],
    iris: [38, 43],
    color: '#5f9a22',
    brow: '-34 -110, 0 -124, 34 -114',
    smile: '-46 106!, 4 114, 54 94!, 44 138, 8 150, -30 138',
    glasses: '#45bbff',
  },
  merry: {
    apart: 70,
    white: [62, 68],
    iris: [42, 46],
    color: '#1c9cb8',
    brow: '-40 -96, -2 -116, 38 -96',
    smile: '-70 90!, 0 108, 70 90!, 54 150, 0 174, -54 150',
    teeth: ['-90 60!, 90 60!, 76 114, 0 129, -76 114'],
  },
  gentle: {
    apart: 80,
    white: [60, 72],
    iris: [41, 50],
    color: '#8f5a2c',
    brow: '-22 -106, 0 -114, 22 -106',
    smile: '-50 102!, -28 122, 0 129, 28 122, 50 102!, 28 124, 0 131, -28 124',
  },
} satisfies Record<string, Face>;
export type FaceName = keyof typeof FACES;

export const CHEEK_X = 142;
export const CHEEK_Y = 88;

/**
 * Returns the pictures of a face. `spot` is the point between the eyes, `skin` the colour of the body, and `cheeks` the x of each cheek. On a slim
 * body, the cheeks are closer together.
 */
export function foodFace(name: FaceName, spot: { x: number; y: number; scale: number }, skin: string, cheeks = [-CHEEK_X, CHEEK_X]) {
  const { apart, smile, teeth = [], freckles = [], ...look }: Face = FACES[name];
  const pen = penOn(skin);
  const put = (...shapes: Shape[]) => placed(shapes, spot);
  const mouth = (outline: string) => {
    const heights = pointsOf(outline).map(([, y]) => y);
    const bottom = Math.max(...heights);
    return put({
      d: smooth(outline),
      fill: '#8e1c3e',
      line: 9,
      shade: 0,
      inside: [
        oval(0, bottom - 6, 46, (bottom - Math.min(...heights)) * 0.44, { fill: '#ff8394' }),
        ...teeth.map((d) => ({ d: smooth(d), fill: '#ffffff', line: 5, lineColor: '#8e1c3e', shade: 0 })),
      ],
    });
  };
  const eye = (side: 1 | -1) => {
    const { white, iris, closed, heart, brow } = drawEye(look, side, pen);
    const x = spot.x + side * apart * spot.scale;
    const at = (shapes: Shape[]) => placed(shapes, { ...spot, x });
    return {
      x,
      white: at(white),
      iris: at(iris),
      closed: at(closed),
      brow: at(brow),
      heart: at(heart),
    };
  };
  return {
    left: eye(-1),
    right: eye(1),
    cheeks: cheeks.map((x) =>
      put(
        oval(x, CHEEK_Y, 42, 27, { fill: '#ff7d8c', blur: 6, alpha: 0.7 }),
        ...freckles.map(([dx, dy]) => oval(x + Math.sign(x) * dx, CHEEK_Y + dy, 6, 6, { fill: darker(skin, 0.4), alpha: 0.85 })),
      ),
    ),
    smile: mouth(smile),
    open: mouth('-44 104, 0 96, 44 104, 46 140, 0 172, -46 140'),
    laugh: mouth('-74 92!, 0 104, 74 92!, 56 160, 0 190, -56 160'),
    round: mouth('0 98, 27 112, 30 136, 0 162, -30 136, -27 112'),
    sad: put({ d: smooth('-44 146, 0 116, 44 146', false), line: 13, lineColor: pen }),
  };
}
