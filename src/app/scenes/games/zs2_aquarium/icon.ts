import { foodPortrait } from '#components/pers/portrait';
import { ellipse, smooth } from '#workshop/drawing/path';
import { clip, swing } from '#workshop/figures/motion';
import type { Part } from '#workshop/figures/prop';
import { actor, cheer, icon } from '#workshop/scenery/icon';

const bubble = (name: string, x: number, y: number, r: number): Part => ({
  name,
  at: [x, y],
  shapes: [
    { d: ellipse(x, y, r), fill: '#d5f6ff', line: 3, lineColor: '#ffffff', shade: 0, alpha: 0.75 },
    { d: ellipse(x - r * 0.35, y - r * 0.35, r * 0.25), fill: '#ffffff', line: 0 },
  ],
});
const weed = (x: number, height: number, lineColor: string) => ({
  d: `M${x} 120q-16 -${height * 0.4} 0 -${height * 0.6}t0 -${height * 0.5}`,
  line: 13,
  lineColor,
});

export const aquariumIcon = icon({
  sky: ['#a8ecfd', '#45bdec', '#2a94d6'],
  ground: [
    { d: 'M-150 -78q25 -14 50 0t50 0t50 0t50 0t50 0t50 0', line: 7, lineColor: '#ffffff', alpha: 0.8 },
    weed(-118, 90, '#3fbf7a'),
    weed(-98, 60, '#7fdc8c'),
    weed(112, 100, '#3fbf7a'),
    weed(126, 60, '#7fdc8c'),
    { d: smooth('-150 180!, -150 96, -70 84, 10 98, 90 84, 150 94, 150 180!'), fill: '#f6dfa2', line: 0, shade: 0.4 },
  ],
  parts: [
    bubble('far', 4, -52, 10),
    ...actor('carrot', { x: -58, y: 90, scale: 0.235, turn: -8 }, foodPortrait('carrot')),
    ...actor('tomato', { x: 48, y: 74, scale: 0.25, turn: 6 }, foodPortrait('tomato')),
    bubble('near', 108, -34, 14),
  ],
  play: clip(
    2.4,
    cheer('carrot', 0.1, 1.2, 24),
    cheer('tomato', 0.9, 2.1, 24),
    swing('far.y', 0, 2.4, 1, -24, 8),
    swing('near.y', 0, 2.4, 1, -28, 10),
  ),
});
