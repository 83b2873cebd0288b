/**
 * The tube of the game. It is clear glass between the points `WINDOW.from` and `WINDOW.to`. Elsewhere it is frosted, because no characters can be
 * taken out there.
 */
import { pointsOf, polygon } from '#workshop/drawing/path';
import { patch, stroke } from '#workshop/scenery/setting';
import { shownAt, stretchOf, tubeFront } from '../../sortingBase/pictures/glassTube.ts';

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

const frosted = [stretchOf(tube, 0, WINDOW.from), stretchOf(tube, WINDOW.to)];

/** Stripes across the tube, one between each two points of its edges. */
const stripes = tube.roof.slice(1).map((to, i) => {
  const corners = [tube.roof[i]!, to, tube.floor[i + 1]!, tube.floor[i]!];
  return patch(polygon(...corners), i % 2 ? '#e4dafc' : '#d8cbfa');
});
const SHOWN = { x: -80, y: 540, scale: 1.5 };

export const tubePictures = {
  tube_back: shownAt(SHOWN, [
    {
      d: stretchOf(tube, WINDOW.from, WINDOW.to),
      fade: ['#bfe7f7', '#e9faff', '#d8f3fc', '#b4dff2'],
      line: 0,
      alpha: 0.72,
      inside: [-180, 120, 420].flatMap((x) => [
        stroke(`M${x} 1060L${x + 150} 800`, 46, '#eefaff'),
        stroke(`M${x + 62} 1060L${x + 212} 800`, 16, '#eefaff'),
      ]),
    },
    ...frosted.map((d) => ({ ...patch(d, '#d8cbfa', 0.72), inside: stripes })),
  ]),
  tube_forward: shownAt(SHOWN, [...frosted.map((d) => patch(d, '#ffffff', 0.25)), ...tubeFront(tube)]),
};
