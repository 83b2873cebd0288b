/** Movements of a balance and its weights. Its parts are "beam", "left", "right", "right_pan", and "star", which appears when it is level. */
import type { Shape } from '#workshop/drawing/paint';
import { type Clip, clip, event, type Key, keys, type Moves, move } from '#workshop/figures/motion';
import { type Prop, pop } from '#workshop/figures/prop';

/** Half the length of the beam. */
export const ARM = 340;
/** Angle of the beam when only the weights are on the balance, in degrees. */
const LEFT = -9;
/** Scale of the balance in the games. Its slots compensate for this scale, so that characters keep their size on the pans. */
export const SHOWN = 0.6;

/** Returns a movement of the beam. `way` lists times and angles, in degrees clockwise. The pans stay upright. */
const tilt = (way: string): Moves => {
  const turns = keys(way);
  const sink = (side: 1 | -1): Key[] => turns.map(([time, turn, ease]) => [time, side * ARM * Math.sin((turn * Math.PI) / 180), ease]);
  return { move: { 'beam.turn': turns, 'left.y': sink(-1), 'right.y': sink(1) } };
};

/** Returns a clip that emits "fly_0" to "fly_3" in quick succession from `time` on. The game then throws the characters off the right pan. */
const lose = (length: number, time: number, ...moves: Moves[]): Clip =>
  clip(length, ...moves, ...[0, 1, 2, 3].map((i) => event(time + i / 30, `fly_${i}`)));

export const balanceClips: Record<string, Clip> = {
  VESI_GIRYA: clip(0.9, tilt(`0 0, 0.16 ${LEFT - 4}, 0.4 ${LEFT + 2.5}, 0.62 ${LEFT - 1}, 0.85 ${LEFT}`)),
  VESI_RAVNO_RAVNO: clip(
    1.9,
    tilt(`0 ${LEFT}, 0.35 6, 0.65 -3.5, 0.95 2, 1.2 -0.8, 1.4 0`),
    { show: { star: [[0.95, 'star']] } },
    pop('star', 0.95, 1.3),
    move({ 'star.turn': '0.95 -40, 1.35 0' }),
  ),
  /** The characters are too light: the pan bobs up and down, and throws them up. */
  VESI_MALO_MALO_3: lose(
    1.9,
    1.0333,
    tilt(
      `0 ${LEFT}, 0.2 ${LEFT + 5}, 0.42 ${LEFT - 1}, 0.62 ${LEFT + 2}, 0.9 ${LEFT + 9} rise, 1.04 ${LEFT - 5}, 1.3 ${LEFT + 3}, 1.55 ${LEFT - 1}, 1.8 ${LEFT}`,
    ),
  ),
  /** The characters are too heavy: the pan sinks and tips over, and they fall. */
  VESI_MNOGO_MNOGO: lose(
    2.3,
    1.2333,
    tilt(`0 ${LEFT}, 0.35 13, 0.55 9, 0.75 12, 1.3 12, 1.75 ${LEFT - 3}, 2 ${LEFT + 1}, 2.2 ${LEFT}`),
    move({ 'right_pan.turn': '0 0, 0.95 0, 1.22 26, 1.35 26, 1.65 -4, 1.85 0' }),
  ),
};

/** Returns a weight that falls onto the balance. It stands on (0, 0), and is about 85 px wide and 90 px high. */
export const falling = (name: string, shapes: Shape[]): Prop => ({
  name,
  scale: 1,
  parts: [{ name: 'weight', at: [0, 0], shapes }],
  clips: {
    GIRYA: clip(
      0.55,
      move({
        'weight.y': '0 -660 fall, 0.38 0',
        'weight.high': '0 1.08, 0.36 1.08, 0.43 0.8, 0.5 1.04, 0.55 1',
        'weight.wide': '0 0.96, 0.36 0.96, 0.43 1.12, 0.5 0.98, 0.55 1',
      }),
      event(0.38, 'sound'),
    ),
  },
});
