/*
 * Assembles the game's icon and its animation of 1.8 seconds. The dog is used in two halves: its
 * body goes into the ground list just ahead of the bib, and its face goes into the parts, where it
 * can move. The two strawberries of the lower shelf cheer in turn, from 0 and 0.45 s, and at 0.9 s
 * the number swells while the dog laughs.
 */
import { friendPortrait } from '#components/friend/portrait';
import { foodPortrait } from '#components/pers/portrait';
import { box, polygon } from '#workshop/drawing/path';
import { clip } from '#workshop/figures/motion';
import { placed } from '#workshop/figures/pose';
import { pulse } from '#workshop/figures/tracks';
import { numeral } from '#workshop/scenery/digits';
import { actor, bust, cheer, icon, laugh } from '#workshop/scenery/icon';
import { flat } from '#workshop/scenery/plain';
import { ENAMEL, SEAL, SIDE } from './pictures/fridge.ts';

/**
 * Entries spread this in, so a value of their own has to come after the spread, as `line: 2.5`
 * does on the handle.
 */
const EDGE = { line: 4, lineColor: '#23666e', shade: 0 };
const dog = bust('dog', { x: 76, y: 56, scale: 0.2 }, friendPortrait('dog'));
const berry = (name: string, x: number, y: number) => actor(name, { x, y, scale: 0.1 }, foodPortrait('strawberry'));

/** The game's icon: a dog waits in front of an open fridge. The number on its bib is 2, and one of the shelves holds two strawberries. */
export const countingIcon = icon({
  sky: ['#ffdcd6', '#ffdcd6'],
  ground: [
    { d: box(-30, 26, 132, 216, 18), fill: ENAMEL, ...EDGE },
    flat(-30, 24, 112, 186, SEAL, 8),
    ...[8, 98].map((y) => flat(-30, y, 112, 9, '#a9d6ea')),
    { d: polygon([-94, -72], [-134, -50], [-134, 150], [-94, 130]), fill: SIDE, ...EDGE },
    { d: box(-121, 22, 9, 52, 4), fill: SEAL, ...EDGE, line: 2.5 },
    ...dog.body,
    { d: box(76, 92, 62, 60, 20), fill: '#fffdf6', line: 5, lineColor: '#ee4a48', shade: 0 },
  ],
  parts: [
    ...berry('one', -30, 4),
    ...berry('first', -58, 94),
    ...berry('second', -4, 94),
    ...dog.face,
    { name: 'number', at: [76, 90], shapes: placed(numeral(2, 46, { fill: '#f0302e', line: 2 }), { x: 76, y: 90 }) },
  ],
  play: clip(1.8, cheer('first', 0, 0.7, 16), cheer('second', 0.45, 1.15, 16), pulse('number', 0.9, 1.6, 1, 1.4), laugh('dog', 0.9, 1.7)),
});
