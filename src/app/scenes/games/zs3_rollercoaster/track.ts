/**
 * The track from the side. It runs alternately to the left and to the right. Between these runs are tunnels, in which the cars turn round. The game and
 * its pictures share it. All positions are relative to the centre of the park.
 */

type Point = readonly [x: number, y: number];

export interface Stand {
  x: number;
  y: number;
  /**
   * `turn` is the angle of a car at this point, in degrees. `wide` is the horizontal scale of the car. Cars are drawn facing left, so `wide` is 1 on
   * the way to the left and -1 on the way to the right. In a tunnel it passes through 0.
   */
  turn: number;
  wide: number;
  /** Distance from the start of the first run, measured along the track. */
  way: number;
}

export const STATION_Y = -40;

/** Distance between the two runs that lead into the same tunnel, and height of its two mouths. The passengers are almost as high. */
export const STOREY = 235;
/** Distance from the rail down to the lower edge of a mouth. */
const SILL = 25;

const pointsOf = (text: string): Point[] => text.split(',').map((pair) => pair.trim().split(' ').map(Number) as [number, number]);

/** The first run goes to the left, through the station. The last stretch at each end of a run is level, and inside a tunnel. */
const RUNS = [
  '1065 -315, 980 -315, 880 -265, 760 -110, 620 -40, -690 -40, -800 -75, -900 -185, -1000 -250, -1085 -250',
  '-1085 -485, -1000 -485, -880 -590, -710 -750, -510 -710, -250 -540, 60 -450, 400 -510, 640 -630, 790 -820, 890 -930, 980 -960, 1065 -960',
  '1065 -1195, 980 -1195, 840 -1260, 500 -1440, 100 -1260, -300 -1360, -650 -1340, -860 -1385, -1000 -1400, -1085 -1400',
  `-1085 -1165, -1000 -1165, -820 -1090, -500 -900, -130 -730, 150 -700, 320 -790, 370 -950, 300 -1100, 150 -1160, 0 -1100, -70 -950, -10 -790,
   190 -700, 440 -740, 680 -735, 850 -620, 980 -550, 1065 -550`,
].map(pointsOf);

/** The tunnels at the ends of the track. (`x`, `y`) is the point between the two mouths, and `side` is -1 on the left and 1 on the right. */
export const tunnels = RUNS.map((points, i) => {
  const [x, y] = points.at(-2)!;
  const [, nextY] = RUNS[(i + 1) % RUNS.length]![0]!;
  return { x, y: (y + nextY - STOREY) / 2 + SILL, side: Math.sign(x) };
});

/** Length of the track between two runs. */
const TURN = 200;
const FINE = 12;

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

/** The way from one run to the next, inside a tunnel. */
const turnRound = ([x, y]: Point, [, toY]: Point, wide: number): Omit<Stand, 'way'>[] =>
  Array.from({ length: FINE }, (_, step) => {
    const ahead = Math.cos((Math.PI * step) / FINE);
    return { x, y: y + ((toY - y) * (1 - ahead)) / 2, turn: 0, wide: wide * ahead };
  });

const runs = RUNS.map((points, i) => run(points, i % 2 ? -1 : 1));
const pieces = runs.flatMap((stands, i) => [...stands, ...turnRound(RUNS[i]!.at(-1)!, RUNS[(i + 1) % RUNS.length]![0]!, stands[0]!.wide)]);
const circuit: Stand[] = [];
for (const stand of [...pieces, pieces[0]!]) {
  const last = circuit.at(-1) ?? { ...stand, way: 0 };
  const step = Math.abs(last.wide) < 1 || Math.abs(stand.wide) < 1 ? TURN / FINE : Math.hypot(stand.x - last.x, stand.y - last.y);
  circuit.push({ ...stand, way: last.way + step, turn: stand.turn - 360 * Math.round((stand.turn - last.turn) / 360) });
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
  return { x: mix('x'), y: mix('y'), turn: mix('turn') + laps * circuit.at(-1)!.turn, wide: mix('wide'), way };
}

/** Returns the distance along the track to this x in the station. */
export function wayInStation(x: number): number {
  const level = circuit.find((stand) => Math.abs(stand.y - STATION_Y) < 0.01)!;
  return level.way + level.x - x;
}

/** Length of the rails inside the mouth of a tunnel. */
const INDOORS = 24;

/**
 * Returns a line for each run, from its left to its right end, as far as it can be seen. It is `depth` pixels below the rail, at right angles to it.
 */
export const linesBelow = (depth: number): { x: number; y: number }[][] =>
  runs.map((stands, i) => {
    const [left, right] = [RUNS[i]!.at(1)![0], RUNS[i]!.at(-2)![0]].sort((a, b) => a - b) as [number, number];
    const seen = stands.filter(({ x }) => x > left - INDOORS && x < right + INDOORS);
    const line = seen.map(({ x, y, turn }) => {
      const angle = (turn * Math.PI) / 180;
      return { x: x - depth * Math.sin(angle), y: y + depth * Math.cos(angle) };
    });
    return stands[0]!.wide > 0 ? line.reverse() : line;
  });
