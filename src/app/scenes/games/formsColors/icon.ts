import { clip, hop, move } from '#workshop/figures/motion';
import { placed } from '#workshop/figures/pose';
import { cutter, doughSheet, outlined, SHAPE_FORMS } from '#workshop/scenery/cookies';
import { icon } from '#workshop/scenery/icon';
import { glazed } from '../cookieBase/pictures.ts';
import { COCOA, PLASTIC } from './pictures.ts';

const { star, heart, circle } = SHAPE_FORMS;
const spot = { x: -44, y: 2, scale: 0.62 };

/** A cutter comes down on a star in the dough, and two finished cookies hop. */
export const cutterIcon = icon({
  sky: ['#8fd4f8', '#d8f5ff'],
  ground: [...placed(doughSheet(300, 300, 3), { ...spot, scale: 0.56 }), ...placed(outlined(star), spot)],
  parts: [
    { name: 'cutter', at: [spot.x, spot.y], shapes: placed(cutter(star, PLASTIC), spot) },
    { name: 'heart', at: [76, 0], shapes: placed(glazed(heart, COCOA, '#ff4f4a'), { x: 76, y: -38, scale: 0.48, turn: 12 }) },
    { name: 'circle', at: [76, 96], shapes: placed(glazed(circle, COCOA, '#62d83c'), { x: 76, y: 56, scale: 0.5 }) },
  ],
  play: clip(
    1.8,
    move({
      'cutter.y': '0 0, 0.4 -30, 0.7 0',
      'cutter.wide': '0 1, 0.4 1.25, 0.7 0.92, 0.9 1',
      'cutter.high': '0 1, 0.4 1.25, 0.7 0.92, 0.9 1',
    }),
    hop('heart', 'heart', 0.7, 1.4, 18),
    hop('circle', 'circle', 1, 1.7, 18),
  ),
});
