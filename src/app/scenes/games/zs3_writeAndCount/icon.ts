/*
 * Draws the animated icon from the game's own row for the number 2, so a change to that stroke
 * also changes the groove and the drop's path here. The stroke is sampled, scaled into the icon
 * and turned into keys for the drop.
 */
import { foodPortrait } from '#components/pers/portrait';
import { ellipse } from '#workshop/drawing/path';
import { clip } from '#workshop/figures/motion';
import { placed } from '#workshop/figures/pose';
import { travel } from '#workshop/figures/tracks';
import { actor, cheer, icon } from '#workshop/scenery/icon';
import { flat } from '#workshop/scenery/plain';
import { pipe } from '#workshop/scenery/plumbing';
import { Stroke } from '../tracing/stroke.ts';
import { numberRows } from './numbers.ts';
import { COPPER, digitGroove } from './pictures/plumbing.ts';

const { strokes } = numberRows[2]!;
const SPOT = { x: 64, y: 12, scale: 0.37 };
const way = Array.from({ length: 17 }, (_, i) => new Stroke(strokes[0]!).at(i / 16));
/**
 * Start of the stroke in the icon: (-450.5, -123.9) becomes about (-102.7, -33.8). The supply pipe
 * ends at this x and y.
 */
const [x, y] = [way[0]!.x * SPOT.scale + SPOT.x, way[0]!.y * SPOT.scale + SPOT.y];
/**
 * Offsets from the start, because the drop is already drawn there. The last of the 17 keys is at
 * 16 * 0.07 = 1.12.
 */
const running = way.map((at, i) => [i * 0.07, [(at.x - way[0]!.x) * SPOT.scale, (at.y - way[0]!.y) * SPOT.scale]] as const);

/** A drop of water runs along the digit 2, and two apples cheer. */
export const gardenIcon = icon({
  sky: ['#86d3f2', '#fff7dc'],
  ground: [flat(0, 110, 300, 180, '#93d692'), ...pipe(`M-150 ${y}H${x}M-10 76H150`, COPPER, 16)],
  parts: [
    { name: 'two', at: [0, 0], shapes: placed(digitGroove(strokes, 2), SPOT) },
    { name: 'drop', at: [x, y], shapes: [{ d: ellipse(x, y, 14), fill: '#35b4f5', line: 3, shine: 1 }] },
    ...actor('far', { x: 72, y: 14, scale: 0.14 }, foodPortrait('apple_red')),
    ...actor('near', { x: 70, y: 108, scale: 0.14 }, foodPortrait('apple_red')),
  ],
  play: clip(
    2.1,
    travel('drop', [...running, [1.9, running.at(-1)![1]], [1.901, [0, 0]]]),
    cheer('far', 1.1, 1.9, 20),
    cheer('near', 1.3, 2.1, 20),
  ),
});
