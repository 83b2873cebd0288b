export type EasingFunction = (t: number) => number;

const { PI, sin, cos, sqrt } = Math;
const C4 = (2 * PI) / 3;
const C5 = (2 * PI) / 4.5;

const inPower = (n: number) => (t: number) => t ** n;
const outPower = (n: number) => (t: number) => 1 - (1 - t) ** n;
const inOutPower = (n: number) => (t: number) => (t < 0.5 ? 2 ** (n - 1) * t ** n : 1 - (-2 * t + 2) ** n / 2);
/** Makes an easing function return exactly 0 at its start and 1 at its end. Without this, the result would only be close to these values. */
const pinned = (curve: EasingFunction) => (t: number) => (t === 0 || t === 1 ? t : curve(t));

const outBounce = (t: number): number => {
  const n = 7.5625;
  const d = 2.75;
  if (t < 1 / d) return n * t * t;
  if (t < 2 / d) return n * (t - 1.5 / d) ** 2 + 0.75;
  if (t < 2.5 / d) return n * (t - 2.25 / d) ** 2 + 0.9375;
  return n * (t - 2.625 / d) ** 2 + 0.984375;
};

/** Easing functions. They convert linear progress from 0 to 1 into eased progress. */
export const Easing = {
  linear: (t: number) => t,
  inSine: (t: number) => 1 - cos((t * PI) / 2),
  outSine: (t: number) => sin((t * PI) / 2),
  inOutSine: (t: number) => -(cos(PI * t) - 1) / 2,
  inQuad: inPower(2),
  outQuad: outPower(2),
  inOutQuad: inOutPower(2),
  inCubic: inPower(3),
  outCubic: outPower(3),
  inOutCubic: inOutPower(3),
  inQuart: inPower(4),
  outQuart: outPower(4),
  inOutQuart: inOutPower(4),
  inQuint: inPower(5),
  outQuint: outPower(5),
  inOutQuint: inOutPower(5),
  inExpo: (t: number) => (t === 0 ? 0 : 2 ** (10 * t - 10)),
  outExpo: (t: number) => (t === 1 ? 1 : 1 - 2 ** (-10 * t)),
  inOutExpo: pinned((t) => (t < 0.5 ? 2 ** (20 * t - 10) / 2 : (2 - 2 ** (-20 * t + 10)) / 2)),
  inCirc: (t: number) => 1 - sqrt(1 - t * t),
  outCirc: (t: number) => sqrt(1 - (t - 1) ** 2),
  inOutCirc: (t: number) => (t < 0.5 ? (1 - sqrt(1 - (2 * t) ** 2)) / 2 : (sqrt(1 - (-2 * t + 2) ** 2) + 1) / 2),
  inElastic: pinned((t) => -(2 ** (10 * t - 10)) * sin((10 * t - 10.75) * C4)),
  outElastic: pinned((t) => 2 ** (-10 * t) * sin((10 * t - 0.75) * C4) + 1),
  inOutElastic: pinned((t) =>
    t < 0.5 ? -(2 ** (20 * t - 10) * sin((20 * t - 11.125) * C5)) / 2 : (2 ** (-20 * t + 10) * sin((20 * t - 11.125) * C5)) / 2 + 1,
  ),
  inBack: (t: number) => 2.70158 * t ** 3 - 1.70158 * t ** 2,
  outBack: (t: number) => 1 + 2.70158 * (t - 1) ** 3 + 1.70158 * (t - 1) ** 2,
  easeInOutBack: (t: number) =>
    t < 0.5 ? ((2 * t) ** 2 * (7.189819 * t - 2.5949095)) / 2 : ((2 * t - 2) ** 2 * (3.5949095 * (2 * t - 2) + 2.5949095) + 2) / 2,
  inBounce: (t: number) => 1 - outBounce(1 - t),
  outBounce,
  inOutBounce: (t: number) => (t < 0.5 ? (1 - outBounce(1 - 2 * t)) / 2 : (1 + outBounce(2 * t - 1)) / 2),
} satisfies Record<string, EasingFunction>;
