/** Light and furniture for a dance floor. The game tints the lights and shows them with the blend mode "add". */
import { darker, lighter, type Shape } from '../drawing/paint.ts';
import { box, ellipse, polygon } from '../drawing/path.ts';
import type { Frame } from '../drawing/sheet.ts';
import { placed } from '../figures/pose.ts';
import { groundShadow } from './plain.ts';
import { patch } from './setting.ts';

/** A ray of light that falls from the middle of the frame's upper edge. It widens and fades. `scale` can be low, because the ray is blurred. */
export const lightBeam = (w: number, h: number, scale = 0.5): Frame => {
  const ray = (half: number, alpha: string): Shape => ({
    d: polygon([-4, -h / 2], [4, -h / 2], [half, h / 2], [-half, h / 2]),
    fade: [`#ffffff${alpha}`, '#ffffff00'],
    line: 0,
    blur: 10,
  });
  return { size: [w, h], scale, shapes: [ray(w * 0.36, '88'), ray(w * 0.18, '66')] };
};

/** A spot of light without an edge. */
export const softLight = (size: number, scale = 0.5): Frame => ({
  size: [size, size],
  scale,
  shapes: [
    { d: ellipse(0, 0, size * 0.3), fill: '#ffffff', line: 0, alpha: 0.7, blur: size * 0.07 },
    { d: ellipse(0, 0, size * 0.16), fill: '#ffffff', line: 0, alpha: 0.5, blur: size * 0.05 },
  ],
});

/** The membrane of a loudspeaker, centred on (0, 0). It can move to the music. */
export const membrane = (r: number, color: string): Shape[] => [
  { d: ellipse(0, 0, r * 0.94), fill: darker(color, 0.12), line: r * 0.08, lineColor: lighter(color, 0.18), shade: 0.6 },
  { d: ellipse(0, 0, r * 0.36), fill: lighter(color, 0.14), line: 0, shade: 0.5 },
];

/** A loudspeaker that stands on (0, 0), 220 wide and 420 high. Put a `membrane` with a radius of 84 at y = -140. */
export const loudspeaker = (color: string): Shape[] => [
  groundShadow(0, 0, 270, '#120c33'),
  { d: box(0, -210, 220, 420, 26), fill: color, line: 0, shade: 0.5 },
  ...[ellipse(0, -140, 92), ellipse(0, -322, 62)].map((d) => patch(d, darker(color, 0.35))),
  ...placed(membrane(56, color), { y: -322 }),
];
