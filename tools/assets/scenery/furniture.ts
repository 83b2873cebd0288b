/** Furniture and containers. */
import { darker, inkOf, lighter, type Shape } from '../drawing/paint.ts';
import { box, ellipse, smooth, thick } from '../drawing/path.ts';
import type { Scene } from '../drawing/scene.ts';
import { placed } from '../figures/pose.ts';
import { area, flat, soft, strewn } from './plain.ts';
import { chequered, tiles } from './room.ts';

/** A shelf on a wall, centred on (0, 0) and seen slightly from above. Things on it stand at y = -30. */
export const wallShelf = (w: number, { top = '#ffe6c0', wood = '#f6bd78', grain = '#e3a25c', shadow = '#7a5aa0' } = {}): Shape[] => {
  const half = w / 2;
  return [
    { d: ellipse(10, 44, half - 12, 14), fill: shadow, line: 0, alpha: 0.25, blur: 6 },
    { d: smooth(`${20 - half} -52!, ${half - 20} -52!, ${half} -10!, ${-half} -10!`), fill: top, line: 0, shade: 0.2 },
    { d: box(0, 8, w, 42, 12), fill: wood, line: 0, shade: 0.5, gloss: 0.8 },
    { d: `M${22 - half} 14H${half - 22}`, line: 5, lineColor: grain, alpha: 0.6 },
  ];
};

/** Low cupboards under a worktop, 330 high and with the top left corner at (0, 0). Each door is 240 wide. */
export const kitchenUnits = (
  w: number,
  { body = '#ecccaa', door = '#fdebd6', panel = '#f8dfc2', knob = '#e2a985', top = ['#f3c99a', '#e4b07e'], edge = '#ffe2bd' } = {},
): Shape[] => [
  area(0, 30, w, 330, body),
  ...Array.from({ length: Math.ceil(w / 240) }, (_, i) => {
    const x = 120 + i * 240;
    return [
      soft(box(x, 190, 222, 290, 20), door, 0.2),
      soft(box(x, 190, 166, 234, 14), panel, 0.15),
      soft(ellipse(x + (i % 2 ? -92 : 92), 110, 9), knob),
    ];
  }).flat(),
  area(0, 34, w, 56, '#b98a6a55', '#b98a6a00'),
  area(0, 0, w, 36, ...top),
  area(0, 0, w, 7, edge),
];

/** The front of a counter, with the top left corner at (0, 0). Each panel is 200 wide. */
export const shopCounter = (
  w: number,
  { h = 380, paint = '#8fd0c3', panel = '#a5ddd0', trim = '#6fb5a8', top = '#ffe9c2', edge = '#fff7e4' } = {},
): Shape[] => [
  flat(w / 2, h / 2, w + 4, h + 4, paint),
  ...Array.from(
    { length: Math.ceil(w / 200) },
    (_, i): Shape => ({ d: box(100 + i * 200, h / 2 + 20, 164, h - 110, 22), fill: panel, line: 0, shade: 0.25 }),
  ),
  flat(w / 2, h - 20, w + 4, 40, trim),
  flat(w / 2, 44, w + 4, 12, trim),
  flat(w / 2, 20, w + 4, 40, top),
  flat(w / 2, 5, w + 4, 10, edge),
];

/** A background with a wooden table, seen from above. It has horizontal planks and can be repeated horizontally. */
export function tableTop({ w = 2400, h = 1080, wood = '#efc690', plank = 216 } = {}): Scene {
  const grain = { line: 4, lineColor: darker(wood, 0.1), alpha: 0.45 };
  const planks = Array.from({ length: Math.ceil(h / plank) }, (_, i): Shape[] => {
    const [top, fill] = [i * plank, i % 2 ? lighter(wood, 0.12) : wood];
    return [
      area(0, top, w, top + plank, lighter(fill, 0.08), fill),
      area(0, top, w, top + 5, darker(wood, 0.16)),
      area(0, top + 5, w, top + 10, lighter(wood, 0.35)),
    ];
  });
  const marks = strewn(Math.round((w * h) / 50_000), w, h).flatMap(({ x, y: anywhere, size }): Shape[] => {
    const y = Math.floor(anywhere / plank) * plank + plank * 0.18 + (anywhere % plank) * 0.68;
    const long = 90 + size * 150;
    const mark = (at: number): Shape[] =>
      size > 0.9
        ? [1, 2.2].map((k) => ({ d: ellipse(at, y, 22 * k, 7 * k), ...grain }))
        : [{ d: `M${at - long} ${y}q${long / 2} ${size * 30 - 15} ${long} 0t${long} 0`, ...grain }];
    return [x - w, x, x + w].filter((at) => at > -long && at < w + long).flatMap(mark);
  });
  return { w, h, shapes: [...planks.flat(), ...marks] };
}

/** A flat crate, centred on (0, 0) and 130 high. Things on it stand at y = -30. */
export function flatCrate({ w = 504, top = '#f3cf96', side = '#e5b06c', ink = '#6b4232' } = {}): Shape[] {
  const half = w / 2;
  return [
    { d: smooth(`${32 - half} -58!, ${half - 32} -58!, ${half} -2!, ${-half} -2!`), fill: top, line: 7, lineColor: ink, shade: 0.4 },
    ...[-0.218, 0, 0.218].map(
      (share): Shape => ({ d: `M${share * w * 0.88} -54L${share * w} -6`, line: 4, lineColor: darker(side, 0.04) }),
    ),
    { d: box(0, 30, w, 62, 12), fill: side, line: 7, lineColor: ink, shade: 0.6 },
    { d: `M${10 - half} 30H${half - 10}`, line: 5, lineColor: darker(side, 0.18) },
    ...[38 - half, 0, half - 38].map((x): Shape => ({ d: box(x, 30, 30, 62, 6), fill: top, line: 5, lineColor: ink, shade: 0.4 })),
  ];
}

/** A wicker basket that stands on (0, 0). Draw its contents after `back` and before `front`. */
export function basket({ w = 360, h = 170, wicker = '#eab66e', handle = true } = {}): { back: Shape[]; front: Shape[] } {
  const [half, lineColor] = [w / 2, inkOf(wicker)];
  const edge = { line: 7, lineColor };
  const weave = tiles(Math.ceil(w / 48), Math.ceil(h / 28) + 1, {
    w: 48,
    h: 28,
    joint: 4,
    round: 11,
    color: chequered(lighter(wicker, 0.25), wicker),
  });
  const bow = {
    d: thick(`M${24 - half} ${-h}C${24 - half} ${-h - w * 0.7} ${half - 24} ${-h - w * 0.7} ${half - 24} ${-h}`, 22),
    fill: wicker,
    shade: 0.4,
    ...edge,
  };
  return {
    back: [...(handle ? [bow] : []), { d: ellipse(0, -h, half, w * 0.08), fill: darker(wicker, 0.25), gloss: 0, ...edge }],
    front: [
      {
        d: `M${8 - half} ${-h}Q0 ${w * 0.14 - h} ${half - 8} ${-h}L${half * 0.8} -30Q${half * 0.76} 0 ${half * 0.6} 0H${-half * 0.6}Q${-half * 0.76} 0 ${-half * 0.8} -30Z`,
        fill: darker(wicker, 0.14),
        shade: 0.6,
        inside: placed(weave, { x: -half, y: -h }),
        ...edge,
      },
      { d: thick(`M${-half} ${-h}Q0 ${w * 0.14 - h} ${half} ${-h}`, 26), fill: lighter(wicker, 0.15), shade: 0.5, ...edge },
    ],
  };
}

/** One square of a checked cloth, with the top left corner at (0, 0). It can be repeated in both directions. */
export const gingham = (size: number, ground: string, band: string): Shape[] => [
  flat(size / 2, size / 2, size + 4, size + 4, ground),
  { ...flat(size / 2, size / 2, size / 2, size + 4, band), alpha: 0.46 },
  { ...flat(size / 2, size / 2, size + 4, size / 2, band), alpha: 0.46 },
];
