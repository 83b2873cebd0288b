/*
 * Builds the animated icon, in which a pear pops up over its own silhouette and the monkey laughs.
 * The silhouettes are made from the same pear drawing, so the outlines match. The still scenery
 * goes into the ground, and only the face and the pear are moving parts.
 */
import { cap } from '#components/friend/clothes';
import { friendPortrait } from '#components/friend/portrait';
import { foodPortrait } from '#components/pers/portrait';
import { box } from '#workshop/drawing/path';
import { clip, show } from '#workshop/figures/motion';
import { placed, shadowOf } from '#workshop/figures/pose';
import { sized } from '#workshop/figures/tracks';
import { bust, icon, laugh } from '#workshop/scenery/icon';

const pear = foodPortrait('pear');
/**
 * The bust is used in two halves: the body is drawn early in the ground, where the shop front
 * covers its lower part, and the face becomes a part that can laugh.
 */
const monkey = bust('monkey', { x: -50, y: 26, scale: 0.19 }, friendPortrait('monkey'));
/**
 * Shared by the largest silhouette and the coloured pear, so that the pear covers its shadow
 * exactly at full size.
 */
const BIG = { x: 72, y: 108, scale: 0.17 };
/**
 * The common y of 108 is the upper edge of the board, which is 12 high and centred on 114.
 */
const SHADOWS = [{ x: -94, y: 108, scale: 0.065 }, { x: -30, y: 108, scale: 0.102 }, BIG];

/** The game's icon: a monkey with a cap, and a shelf with three silhouettes from small to large. A pear fills the largest one. */
export const silhouettesIcon = icon({
  sky: ['#8fdccf', '#8fdccf'],
  ground: [
    ...monkey.body,
    ...placed(cap, { x: -50, y: -64, scale: 0.42 }),
    { d: 'M-150 30H18V-14Q18 -32 36 -32H150V170H-150Z', fill: '#fff6e4', line: 8, lineColor: '#f0645a', shade: 0 },
    ...SHADOWS.flatMap((spot) => placed(shadowOf(pear.body, '#4d4660'), spot)),
    { d: box(0, 114, 300, 12, 0), fill: '#e5b06c', line: 0 },
  ],
  parts: [...monkey.face, { name: 'pear', at: [BIG.x, BIG.y], shapes: placed([...pear.body, ...pear.joy], BIG), hidden: true }],
  play: clip(2.2, show('pear', 0.2, 2.1, 'pear', null), sized('pear', '0.2 0, 0.5 1.12, 0.65 1, 1.85 1, 2.1 0'), laugh('monkey', 0.6, 1.8)),
  sound: 0.2,
});
