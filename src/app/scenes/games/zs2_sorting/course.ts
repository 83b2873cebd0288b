/** The path of the tube. The invisible walls and the pictures are computed from it. Positions are relative to the top centre of the screen. */
import type { Bar } from '../sortingBase/config.ts';

type Spot = readonly [x: number, y: number];

/** Corners of the tube's path. The tube comes from the upper left, goes down, is horizontal in front of the trucks, and rises a little at the end. */
const CORNERS: readonly Spot[] = [
  [-1800, 330],
  [-1300, 330],
  [-860, 330],
  [-680, 908],
  [-200, 908],
  [600, 908],
  [880, 908],
  [1500, 740],
];
export const BORE = 256;

/** Range of x in which characters can be taken out of the tube. */
export const OPEN = { from: -540, to: 750 };

const between = ([x1, y1]: Spot, [x2, y2]: Spot, share: number): Spot => [x1 + (x2 - x1) * share, y1 + (y2 - y1) * share];
const stretches = (line: readonly Spot[]) => line.slice(1).map((to, i) => [line[i]!, to] as const);

/** Returns the line with every corner cut off. */
const rounded = (line: readonly Spot[]): Spot[] => [
  line[0]!,
  ...stretches(line)
    .flatMap(([from, to]) => [between(from, to, 0.25), between(from, to, 0.75)])
    .slice(1, -1),
  line.at(-1)!,
];
const middle = rounded(rounded(CORNERS));

/** Returns a line along the tube that is `below` pixels below its centre. */
export const along = (below: number): Spot[] =>
  middle.map(([x, y], i) => {
    const [[x1, y1], [x2, y2]] = [middle[i - 1] ?? [x, y], middle[i + 1] ?? [x, y]];
    const share = below / Math.hypot(x2 - x1, y2 - y1);
    return [x - (y2 - y1) * share, y + (x2 - x1) * share];
  });

/**
 * Returns the invisible walls along the roof of the tube if `side` is -1, or along its floor if `side` is 1. The walls are 100 px thick. Their
 * positions are relative to their parent node, which is at (-300, 500).
 */
const wall = (side: number): Bar[] =>
  stretches(along((side * BORE) / 2)).map(([from, to]) => {
    const [[x, y], dx, dy] = [between(from, to, 0.5), to[0] - from[0], to[1] - from[1]];
    const length = Math.hypot(dx, dy);
    const out = (side * 50) / length;
    return [x - dy * out + 300, y + dx * out - 500, length, (Math.atan2(dy, dx) * 180) / Math.PI];
  });

export const bars: readonly Bar[] = [...wall(-1), ...wall(1)];
