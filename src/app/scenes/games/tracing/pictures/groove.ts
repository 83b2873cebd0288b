/** Picture of an outline: a groove, a dot at the start of each stroke, and arrows that show the direction. */
import type { Point } from '#engine/utils/busEvents';
import { darker, lighter, type Shape } from '#workshop/drawing/paint';
import { ellipse } from '#workshop/drawing/path';
import { placed } from '#workshop/figures/pose';
import { closed, type PathDrawerConfig, Stroke } from '../stroke.ts';

export interface GrooveLook {
  width: number;
  rim: string;
  bed: string;
  arrows?: string;
}

const ARROW_GAP = 115;

const strokesOf = (outlines: readonly PathDrawerConfig[]): Stroke[] =>
  outlines.flatMap((config) => config.path.split(/(?=M)/).map((path) => new Stroke({ ...config, path })));

/** `taken` contains the points from which arrows keep their distance. The function adds its own arrows to them. */
function arrowsAlong(stroke: Stroke, taken: Point[], lineColor: string): Shape[] {
  const count = Math.round((stroke.length * stroke.config.scale) / ARROW_GAP);
  return Array.from({ length: count }, (_, i) => (i + 0.85) / count).flatMap((share) => {
    const [from, at, to] = [-22, 0, 22].map((way) => stroke.at(share + way / stroke.length));
    const isAtCorner = Math.hypot(to!.x - from!.x, to!.y - from!.y) < 40 * stroke.config.scale;
    if (isAtCorner || taken.some(({ x, y }) => Math.hypot(x - at!.x, y - at!.y) < 52)) return [];
    taken.push(at!);
    const turn = (Math.atan2(to!.y - from!.y, to!.x - from!.x) * 180) / Math.PI;
    return placed([{ d: 'M-8 -14L8 0L-8 14', line: 9, lineColor }], { ...at, turn });
  });
}

export function groove(outlines: readonly PathDrawerConfig[], { width, rim, bed, arrows = rim }: GrooveLook): Shape[] {
  const strokes = strokesOf(outlines);
  const d = outlines
    .map(closed)
    .map(({ path, offset, scale }) => placed([{ d: path }], { ...offset, scale })[0]!.d)
    .join('');
  const starts = strokes.map((stroke) => stroke.at(0));
  const taken = [...starts];
  return [
    { d, line: width, lineColor: darker(rim, 0.4) },
    { d, line: width - 8, lineColor: rim },
    { d, line: width - 19, lineColor: lighter(rim, 0.55) },
    { d, line: width - 27, lineColor: bed },
    // Where two strokes meet, the arrow of the later one is shown.
    ...strokes.toReversed().flatMap((stroke) => arrowsAlong(stroke, taken, arrows)),
    ...starts.map(({ x, y }, i): Shape => ({ d: ellipse(x, y, i ? 13 : 20), fill: i ? arrows : '#56c94a', line: 4, shine: 1 })).reverse(),
  ];
}
