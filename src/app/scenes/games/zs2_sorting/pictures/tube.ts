import { pointsOf } from '#workshop/drawing/path';
import { shownAt, tubeBack, tubeFront } from '../../sortingBase/pictures/glassTube.ts';
import { TUBE_PICTURES } from '../tubePictures.ts';

const tube = {
  roof: pointsOf(`
    -1290 140, -1160 138, -1040 148, -900 196, -750 272, -650 392, -572 512, -530 640, -462 738, -370 800, -250 824, -100 828,
    200 828, 480 828, 620 820, 760 780, 900 744, 1040 706, 1180 656, 1290 610`),
  floor: pointsOf(`
    -1290 360, -1160 360, -1060 376, -970 438, -900 534, -836 678, -750 814, -660 922, -560 988, -440 1026, -300 1036, -100 1036,
    200 1036, 500 1036, 700 1038, 800 1024, 920 980, 1040 932, 1170 890, 1290 856`),
  paint: '#58aee6',
  rings: [2, 4, 7, 15, 17],
};

export const tubePictures = {
  tube_back: shownAt(TUBE_PICTURES.tube_back, tubeBack(tube)),
  tube_front: shownAt(TUBE_PICTURES.tube_forward, tubeFront(tube)),
};
