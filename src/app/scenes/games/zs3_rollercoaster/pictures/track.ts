/** The track from the side. It runs alternately to the left and to the right. Between these runs are tight bends, in which a car turns round. */
import type { Shape } from '#workshop/drawing/paint';
import { type Point, pointsOf } from '#workshop/drawing/path';

export const STATION_Y = -40;

/**
 * The first run goes to the left, through the station. All runs begin and end horizontally. They are so far apart that no car hides the run below it.
 */
const RUNS = [
  '1110 -400, 990 -330, 850 -130, 620 -40, -720 -40, -880 -110, -970 -250, -1070 -300',
  '-1070 -510, -980 -580, -900 -710, -720 -790, -510 -710, -250 -540, 60 -450, 400 -510, 690 -660, 880 -920, 1050 -1035',
  '1050 -1240, 840 -1300, 500 -1460, 100 -1260, -300 -1360, -650 -1340, -990 -1430',
  `-990 -1225, -790 -1130, -500 -900, -130 -730, 150 -700, 320 -790, 370 -950, 300 -1100, 150 -1160, 0 -1100, -70 -950, -10 -790,
   190 -700, 480 -740, 760 -770, 960 -660, 1110 -610`,
].map(pointsOf);
const BEND = 95;
const FINE = 24;

export interface Stand {
  x: number;
  y: number;
  /**
   * `turn` is the angle of a car at this point, in degrees. `wide` is the horizontal scale of the car. Cars are drawn facing left, so `wide` is 1 on
   * the way to the left and -1 on the way to the right.
   */
  turn: number;
  wide: number;
  /** Distance from the start of the first run, measured along the track. */
  way: number;
}

function run(points: readonly Point[], wide: number): Omit<Stand, 'way'>[] {
  const heading = (i: number): Point => {
    const [before, [, y], after] = [points[i - 1], points[i]!, points[i + 1]];
    if (!before || !after || before[1] === y || after[1] === y) return [-wide, 0];
    const length = Math.hypot(after[0] - before[0], after[1] - before[1]);
    return [(after[0] - before[0]) / length, (after[1] - before[1]) / length];
  };
  return points.slice(1).flatMap((to, i) => {
    const from = points[i]!;
    const pull = Math.hypot(to[0] - from[0], to[1] - from[1]) * 0.35;
    const at = (t: number, k: 0 | 1) =>
      (1 - t) ** 2 * (from[k] * (1 + 2 * t) + 3 * t * pull * heading(i)[k]) +
      t ** 2 * (to[k] * (3 - 2 * t) - 3 * (1 - t) * pull * heading(i + 1)[k]);
    return Array.from({ length: FINE }, (_, step) => {
      const t = step / FINE;
      const [dx, dy] = [at(t + 0.001, 0) - at(t, 0), at(t + 0.001, 1) - at(t, 1)];
      return { x: at(t, 0), y: at(t, 1), turn: (Math.atan2(-wide * dy, -wide * dx) * 180) / Math.PI, wide };
    });
  });
}

/** Least width of a car while it turns round, so that it never looks as thin as a line. */
const LEAST_WIDE = 0.8;

const hairpin = ([x, y]: Point, [, toY]: Point, wide: number): Omit<Stand, 'way'>[] =>
  Array.from({ length: FINE }, (_, step) => {
    const angle = (Math.PI * step) / FINE;
    const ahead = Math.cos(angle);
    return {
      x: x - wide * BEND * Math.sin(angle),
      y: y + ((toY - y) * (1 - ahead)) / 2,
      turn: 0,
      wide: wide * Math.sign(ahead) * Math.max(LEAST_WIDE, Math.abs(ahead)),
    };
  });

const circuit: Stand[] = [];
const pieces = RUNS.flatMap((points, i) => {
  const wide = i % 2 ? -1 : 1;
  return [...run(points, wide), ...hairpin(points.at(-1)!, RUNS[(i + 1) % RUNS.length]![0]!, wide)];
});
for (const stand of [...pieces, pieces[0]!]) {
  const last = circuit.at(-1) ?? { ...stand, way: 0 };
  // In a bend, the track is longer than it looks, because it also leads towards the viewer or away.
  const step = Math.hypot(stand.x - last.x, stand.y - last.y);
  const way = last.way + (Math.abs(last.wide) < 1 ? (Math.PI * BEND) / FINE : step);
  circuit.push({ ...stand, way, turn: stand.turn - 360 * Math.round((stand.turn - last.turn) / 360) });
}

export const LAP = circuit.at(-1)!.way;

/**
 * Returns the position and angle of a car after this distance, which may be longer than a lap. Because of the loop, each lap adds a full turn to the
 * angle.
 */
export function standAt(way: number): Stand {
  const laps = Math.floor(way / LAP);
  const rest = way - laps * LAP;
  const i = circuit.findIndex((stand) => stand.way > rest);
  const [from, to] = [circuit[i - 1]!, circuit[i]!];
  const mix = (key: keyof Stand) => from[key] + ((to[key] - from[key]) * (rest - from.way)) / (to.way - from.way);
  return { x: mix('x'), y: mix('y'), turn: mix('turn') + laps * circuit.at(-1)!.turn, wide: from.wide, way };
}

/** Returns the distance along the track to this x in the station. */
export function wayInStation(x: number): number {
  const level = circuit.find((stand) => Math.abs(stand.y - STATION_Y) < 0.01)!;
  return level.way + level.x - x;
}

/** Returns the point at this distance along the track that is `depth` pixels below the rail, at right angles to it. */
function below(way: number, depth: number): string {
  const { x, y, turn } = standAt(way);
  const angle = (turn * Math.PI) / 180;
  return `${(x - depth * Math.sin(angle)).toFixed(1)} ${(y + depth * Math.cos(angle)).toFixed(1)}`;
}

/** A rail on a girder. It is drawn in short pieces, so that the track passes over itself where it crosses. */
export const track: Shape[] = Array.from({ length: 12 }, (_, piece) => {
  const ways = Array.from({ length: 91 }, (_, i) => (LAP * (piece * 90 + i)) / (12 * 90));
  const along = (depth: number) => `M${ways.map((way) => below(way, depth)).join('L')}`;
  const struts = ways.filter((_, i) => i % 3 === 0).map((way, i) => below(way, i % 2 ? 38 : 8));
  return [
    { d: `M${struts.join('L')}`, line: 6, lineColor: '#ffd9a0' },
    { d: along(38), line: 10, lineColor: '#f7a08c' },
    { d: along(7), line: 15, lineColor: '#f26d6d' },
  ];
}).flat();
