/** Pictures and emitter configurations of the particles that fly out when an item bursts. */
import type { Shape } from '#workshop/drawing/paint';
import { box, ellipse, type Point, smooth, star } from '#workshop/drawing/path';
import type { Scene } from '#workshop/drawing/scene';

/**
 * Each picture is a 64 by 64 square. The circles, the smoke and the flame use literal coordinates
 * for that size, so changing `SIZE` would move only the shapes placed with `MIDDLE`.
 */
const SIZE = 64,
  MIDDLE = SIZE / 2;

/**
 * The pictures are white because the emitter's colours multiply the texture: white takes on a
 * colour unchanged. `line: 0` is only a default, and the `star` picture overrides it by setting
 * `line` after the spread.
 */
const white = (d: string): Shape => ({ d, fill: '#ffffff', line: 0 });
const fiveRays = star(MIDDLE, MIDDLE + 2, 27, 5, 0.52);

const pictures: Record<string, Shape[]> = {
  star: [{ ...white(fiveRays), line: 5, lineColor: '#ffffff', shade: 0 }],
  star_outline: [{ d: fiveRays, line: 7, lineColor: '#ffffff' }],
  shiny_star: [{ ...white(ellipse(MIDDLE, MIDDLE, 13)), alpha: 0.5, blur: 5 }, white(star(MIDDLE, MIDDLE, 31, 4, 0.16))],
  circles: [{ d: ellipse(26, 36, 17), line: 7, lineColor: '#ffffff' }, white(ellipse(49, 14, 9))],
  glow: [
    { ...white(ellipse(MIDDLE, MIDDLE, 15)), blur: 7 },
    { ...white(ellipse(MIDDLE, MIDDLE, 8)), blur: 3 },
  ],
  smoke: [
    {
      ...white('M12 40a11 11 0 0 1 5 -20a15 15 0 0 1 28 -1a12 12 0 0 1 6 22a10 10 0 0 1 -15 7a12 12 0 0 1 -19 0a9 9 0 0 1 -5 -8Z'),
      blur: 2,
    },
  ],
  wood: [white(box(MIDDLE, MIDDLE, 44, 20, 5))],
  flame: [white(smooth('32 4!, 50 30, 46 52, 32 60, 18 52, 14 30'))],
};

/**
 * The key becomes the end of the picture's name, so `star` is registered as
 * `fanfares_particles_star`. Renaming a key renames the picture.
 */
export const particlePictures: Record<string, Scene> = Object.fromEntries(
  Object.entries(pictures).map(([name, shapes]) => [`fanfares_particles_${name}`, { w: SIZE, h: SIZE, shapes }]),
);

/**
 * What distinguishes one burst from another. `burst` supplies defaults for the optional fields and
 * derives the lower limits of speed and lifetime from the values given here.
 */
interface Burst {
  /** Number of particles. */
  count: number;
  /** Colours of a particle, from its start to its end. The emitter does not work if two of them are equal. */
  colors: [string, string, ...string[]];
  /** Initial speed, in pixels per second. */
  speed: number;
  /** Scale at the start and at the end. */
  size: [from: number, to: number];
  /** Downward acceleration, in pixels per second squared. Negative values accelerate upwards. */
  fall?: number;
  /** Maximum lifetime of a particle, in seconds. */
  life?: number;
  /**
   * Fastest rotation, in degrees per second. Each particle turns at a random speed between `-spin`
   * and `spin`, so some turn each way.
   */
  spin?: number;
  /**
   * Offset of the burst from the emitter's origin. Positive y is down.
   */
  middle?: Point;
}

/**
 * Waves start 0.08 s apart, and the extra half interval keeps the end of emission (0.28 s) from
 * coinciding with a wave. The count is rounded up per wave: 10 particles give 4 per wave, and
 * `maxParticles` cuts the total of 12 back to 10.
 */
const WAVES = 3;

/** Returns the configuration for a short burst in all directions. */
function burst({ count, colors, speed, size, fall = 500, life = 0.9, spin = 260, middle = [0, 0] }: Burst): object {
  // Spreads values evenly over a particle's life, from time 0 to 1. `over(1, 1, 0)` gets the times
  // 0, 0.5 and 1, so a particle stays opaque for the first half and then fades. `Math.max`
  // prevents 0 / 0 for a single value.
  const over = <T>(...values: T[]) => ({ list: values.map((value, i) => ({ value, time: i / Math.max(1, values.length - 1) })) });
  return {
    lifetime: { min: life * 0.6, max: life },
    frequency: 0.08,
    emitterLifetime: 0.08 * (WAVES + 0.5),
    particlesPerWave: Math.ceil(count / WAVES),
    maxParticles: count,
    pos: { x: middle[0], y: middle[1] },
    behaviors: [
      { type: 'spawnShape', config: { type: 'torus', data: { x: 0, y: 0, radius: 30, innerRadius: 4, affectRotation: true } } },
      { type: 'alpha', config: { alpha: over(1, 1, 0) } },
      { type: 'color', config: { color: over(...colors) } },
      { type: 'scale', config: { scale: over(...size), minMult: 0.5 } },
      { type: 'moveAcceleration', config: { accel: { x: 0, y: fall }, minStart: speed * 0.4, maxStart: speed, rotate: false } },
      { type: 'rotation', config: { minStart: 0, maxStart: 360, minSpeed: -spin, maxSpeed: spin, accel: 0 } },
    ],
  };
}

/**
 * Colours are written without "#". The three wood bursts differ only in colour.
 */
export const emitters = {
  stars: burst({ count: 12, colors: ['ffffff', 'ffe14a', 'ffa132'], speed: 560, size: [1.1, 0.5] }),
  circles: burst({ count: 10, colors: ['ffffff', '7fe0ff', '9a7bea'], speed: 480, size: [0.9, 0.4] }),
  sparks: burst({ count: 12, colors: ['ffffff', 'fff3a0'], speed: 640, size: [1.3, 0.2], fall: 200, life: 0.7 }),
  smoke: burst({ count: 9, colors: ['ffffff', 'fff0f6'], speed: 260, size: [0.9, 2], fall: -60, life: 0.6, spin: 60 }),
  glow_red_yellow: burst({ count: 6, colors: ['fff09a', 'ff7a4a'], speed: 320, size: [1.9, 0.5], middle: [0, 50] }),
  glow_red: burst({ count: 6, colors: ['ffb0a0', 'ff4a5a'], speed: 380, size: [1.5, 0.6] }),
  glow_blue_green: burst({ count: 6, colors: ['c8fbff', '4ad9a0'], speed: 320, size: [1.9, 0.5], middle: [0, 110] }),
  glow_red_purple: burst({ count: 6, colors: ['ffc8ea', 'b06bff'], speed: 320, size: [1.9, 0.5], middle: [0, 110] }),
  flame: burst({ count: 6, colors: ['fff09a', 'ffa132', 'ff5d5d'], speed: 520, size: [0.9, 0.3] }),
  wood: burst({ count: 7, colors: ['8be86a', '3fae5a'], speed: 700, size: [0.9, 0.8], fall: 900, life: 1.2, spin: 700 }),
  wood_red: burst({ count: 7, colors: ['ff8a7a', 'e83c54'], speed: 700, size: [0.9, 0.8], fall: 900, life: 1.2, spin: 700 }),
  wood_yellow: burst({ count: 7, colors: ['fff07a', 'ffb42e'], speed: 700, size: [0.9, 0.8], fall: 900, life: 1.2, spin: 700 }),
};
