/**
 * The tube of the game. It is bright between the points `WINDOW.from` and `WINDOW.to`. Elsewhere it is violet, because no characters can be
 * taken out there.
 */
import { pointsOf, polygon } from '#workshop/drawing/path';
import { patch, stroke } from '#workshop/scenery/setting';
import { shownAt, stretchOf, tubeFront } from '../../sortingBase/pictures/glassTube.ts';
import { TUBE } from '../places.ts';

const WINDOW = { from: 9, to: 13 };

const tube = {
  roof: pointsOf(`
    -1300 344, -1050 344, -850 346, -720 374, -600 420, -494 496, -424 600, -384 720, -356 786, -316 822, -200 824,
    100 824, 400 824, 580 822, 730 796, 900 740, 1050 702, 1300 690`),
  floor: pointsOf(`
    -1300 572, -1050 572, -874 572, -794 584, -734 614, -674 674, -614 794, -549 924, -454 1012, -349 1044, -200 1048,
    100 1048, 400 1048, 590 1050, 760 1044, 940 982, 1080 942, 1300 922`),
  paint: '#8d6ae8',
  collar: '#ffc94d',
  rings: [1, 5, WINDOW.from, WINDOW.to, 16],
};

const violet = [stretchOf(tube, 0, WINDOW.from), stretchOf(tube, WINDOW.to)];

/** Stripes across the tube, one between each two points of its edges. */
const stripes = tube.roof.slice(1).map((to, i) => {
  const corners = [tube.roof[i]!, to, tube.floor[i + 1]!, tube.floor[i]!];
  return patch(polygon(...corners), i % 2 ? '#a98ff0' : '#9b7fe8');
});

export const tubePictures = {
  tube_back: shownAt(TUBE, [
    {
      d: stretchOf(tube, WINDOW.from, WINDOW.to),
      fade: ['#8fdcfa', '#d2f4ff', '#f1fcff'],
      line: 0,
      inside: [
        ...[-180, 120, 420].flatMap((x) => [
          { ...stroke(`M${x} 1060L${x + 150} 800`, 46, '#ffffff'), alpha: 0.5 },
          { ...stroke(`M${x + 62} 1060L${x + 212} 800`, 16, '#ffffff'), alpha: 0.5 },
        ]),
        stroke('M-420 1042H820', 52, '#ffc65c'),
        stroke('M-420 1018H820', 6, '#fff0c2'),
      ],
    },
    ...violet.map((d) => ({ ...patch(d, '#9b7fe8'), inside: stripes })),
  ]),
  tube_forward: shownAt(TUBE, tubeFront(tube)),
};
