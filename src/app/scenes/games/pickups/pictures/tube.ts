/** The tube is frosted where nobody can be taken out of it; between two golden rings it is a clear window. */
import { pointsOf } from '#workshop/drawing/path';
import { patch } from '#workshop/scenery/setting';
import { shownAt, stretchOf, tubeBack, tubeFront } from '../../sortingBase/pictures/glassTube.ts';

const WINDOW = { from: 9, to: 13 };

const tube = {
  roof: pointsOf(`
    -1300 344, -1050 344, -850 346, -720 374, -600 420, -494 496, -424 600, -384 720, -356 786, -316 822, -200 824,
    100 824, 400 824, 580 822, 730 796, 900 740, 1050 702, 1300 690`),
  floor: pointsOf(`
    -1300 558, -1050 558, -870 558, -790 570, -730 600, -670 660, -610 780, -545 910, -450 998, -345 1030, -200 1034,
    100 1034, 400 1034, 590 1036, 760 1030, 940 968, 1080 928, 1300 908`),
  paint: '#ffc14d',
  rings: [1, 5, WINDOW.from, WINDOW.to, 16],
};

const frosted = [stretchOf(tube, 0, WINDOW.from), stretchOf(tube, WINDOW.to)];
const SHOWN = { x: -80, y: 540, scale: 1.5 };

export const tubePictures = {
  tube_back: shownAt(SHOWN, [...tubeBack({ ...tube, paint: '#ffffff' }), ...frosted.map((d) => patch(d, '#9d7fe8', 0.5))]),
  tube_forward: shownAt(SHOWN, [...frosted.map((d) => patch(d, '#c9b5fa', 0.5)), ...tubeFront(tube)]),
};
