import { foodPortrait } from '#components/pers/portrait';
import { box, smooth } from '#workshop/drawing/path';
import { clip } from '#workshop/figures/motion';
import type { Part } from '#workshop/figures/prop';
import { actor, cheer, icon } from '#workshop/scenery/icon';

const CARTON = { fill: '#e9ad62', line: 4.5, lineColor: '#7a431f' };
const carton = (name: string, x: number): Part => ({
  name,
  at: [x, 110],
  shapes: [
    { d: smooth(`${x - 48} 52!, ${x - 66} 72!, ${x - 46} 74!`), ...CARTON },
    { d: smooth(`${x + 48} 52!, ${x + 66} 72!, ${x + 46} 74!`), ...CARTON },
    { d: box(x, 92, 102, 80, 6), ...CARTON, inside: [{ d: box(x, 92, 18, 90, 0), fill: '#fbe0ae', line: 0 }] },
  ],
});
const twin = (name: string, x: number) => actor(name, { x, y: 98, scale: 0.27 }, foodPortrait('strawberry'));

export const couplesIcon = icon({
  sky: ['#fff0d0', '#ffc4dc', '#ff9fc6'],
  parts: [...twin('left', -64), ...twin('right', 64), carton('box_left', -64), carton('box_right', 64)],
  play: clip(1.9, cheer('left', 0, 1.1, 34), cheer('right', 0, 1.1, 34)),
});
