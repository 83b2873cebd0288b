/** Interpolates between several values. A progress of 0 stands for the first value and 1 for the last. Some easing functions go beyond 0 and 1. */
export type InterpolationFunction = (values: readonly number[], progress: number) => number;

/**
 * Entry n holds n!, filled on demand and kept for later calls. The seed 0! = 1 is what the loop
 * multiplies from.
 */
const factorials = [1];

const Utils = {
  Linear: (from: number, to: number, t: number): number => (to - from) * t + from,
  Factorial(n: number): number {
    for (let i = factorials.length; i <= n; i++) factorials[i] = factorials[i - 1]! * i;
    return factorials[n]!;
  },
  // Gives only the binomial coefficient, because `Bezier` multiplies by the powers itself. For n =
  // 3 and i = 1: 6 / (1 * 2) = 3.
  Bernstein: (n: number, i: number): number => Utils.Factorial(n) / (Utils.Factorial(i) * Utils.Factorial(n - i)),
  // Runs from p1 at t = 0 to p2 at t = 1. The outer points p0 and p3 only affect the slopes a and
  // b at these ends.
  CatmullRom(p0: number, p1: number, p2: number, p3: number, t: number): number {
    const a = (p2 - p0) / 2;
    const b = (p3 - p1) / 2;
    return (2 * p1 - 2 * p2 + a + b) * t ** 3 + (-3 * p1 + 3 * p2 - 2 * a - b) * t ** 2 + a * t + p1;
  },
};

export const Interpolation = {
  Linear(values: readonly number[], k: number): number {
    const n = values.length - 1;
    const at = (i: number) => values[i]!;
    const f = n * k;
    const i = Math.floor(f);
    if (k < 0) return Utils.Linear(at(0), at(1), f);
    // Extends the last segment beyond its end: for [0, 10] and k = 1.2, n - f is -0.2, which gives
    // 12.
    if (k > 1) return Utils.Linear(at(n), at(n - 1), n - f);
    // At k = 1, i is already n, so the next index must be capped.
    return Utils.Linear(at(i), at(Math.min(i + 1, n)), f - i);
  },
  Bezier(values: readonly number[], k: number): number {
    const n = values.length - 1;
    return values.reduce((sum, value, j) => sum + (1 - k) ** (n - j) * k ** j * value * Utils.Bernstein(n, j), 0);
  },
  CatmullRom(values: readonly number[], k: number): number {
    const n = values.length - 1;
    const at = (i: number) => values[i]!;
    const segment = Utils.CatmullRom;
    let f = n * k;
    // Equal first and last values make a closed curve. Neighbours then wrap around modulo n, which
    // skips the duplicate end.
    if (at(0) === at(n)) {
      if (k < 0) f = n * (1 + k);
      const i = Math.floor(f);
      return segment(at((i - 1 + n) % n), at(i), at((i + 1) % n), at((i + 2) % n), f - i);
    }
    if (k < 0) return at(0) - (segment(at(0), at(0), at(1), at(1), -f) - at(0));
    if (k > 1) return at(n) - (segment(at(n), at(n), at(n - 1), at(n - 1), f - n) - at(n));
    const i = Math.floor(f);
    return segment(at(Math.max(i - 1, 0)), at(i), at(Math.min(i + 1, n)), at(Math.min(i + 2, n)), f - i);
  },
  Utils,
} satisfies Record<string, unknown>;
