/*
 * Draws a rocking unicorn in the given colours of mane and saddle, as plain shapes that the park
 * scales, mirrors and moves as a whole. The shapes run from back to front, so tail and mane lie
 * behind the body and the rocker covers the feet. The rocker's curve is lowest at y -12, and half
 * its thickness of 22 brings its edge to -1, just on the ground.
 */
import type { Shape } from '#workshop/drawing/paint';
import { box, ellipse, join, puffs, smooth, star, thick } from '#workshop/drawing/path';

const COAT = '#fffaf6';
const INK = '#7a5a9c';
/**
 * Gives the large shapes the same outline and shading, so that they look like one toy.
 */
const outlined = (d: string, fill: string): Shape => ({ d, fill, line: 6, lineColor: INK, shade: 0.5 });

/** Returns a unicorn that stands on (0, 0) and looks to the right, 280 wide and 400 high. */
export const rockingUnicorn = (mane: string, saddle: string): Shape[] => [
  outlined(smooth('-80 -196!, -122 -206, -142 -150, -128 -96!, -104 -140'), mane),
  outlined(puffs(0, 0, 1, [44, -326, 30], [14, -300, 30], [2, -262, 28], [-4, -226, 24]), mane),
  outlined(smooth('66 -326!, 104 -400!, 96 -316!'), '#ffd84d'),
  outlined(smooth('34 -316!, 36 -366!, 64 -326!'), COAT),
  outlined(
    join(
      ellipse(-12, -166, 88, 54),
      thick('M36 -180L56 -280', 66),
      ellipse(66, -292, 46, 42),
      ellipse(104, -270, 36, 30),
      thick('M-62 -150L-80 -44M40 -150L72 -42', 36),
    ),
    COAT,
  ),
  { ...outlined(box(-24, -192, 68, 60, 24), saddle), inside: [{ d: star(-24, -190, 17), fill: '#ffffff', line: 0 }] },
  { d: ellipse(76, -296, 8, 10), fill: '#43324f', line: 0 },
  { d: ellipse(66, -272, 12, 8), fill: '#ffb9c9', line: 0 },
  { d: ellipse(124, -276, 4), fill: INK, line: 0 },
  { d: 'M98 -258q12 10 24 2', line: 4, lineColor: INK },
  outlined(thick('M-128 -56Q0 32 128 -56', 22), saddle),
];
