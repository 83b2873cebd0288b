/** Pictures and an emitter configuration for the class `Snowfall`, which games use to show falling snow. */
import { ellipse } from '../drawing/path.ts';
import type { Sheet } from '../drawing/sheet.ts';
import { snowflake } from './snow.ts';

export const snowflakes = {
  Snowflake_1: { size: [72, 72], shapes: snowflake(0, 0, 28) },
  Snowflake_2: { size: [36, 36], shapes: [{ d: ellipse(0, 0, 13), fill: '#ffffff', line: 0 }] },
} satisfies Sheet;

/** Emitter configuration. The snow falls from above the screen to below it. `Snowfall` adjusts the width to the screen. */
export const snowConfig = {
  alpha: { start: 0.95, end: 0.7 },
  scale: { start: 0.7, end: 0.7, minimumScaleMultiplier: 0.4 },
  speed: { start: 170, end: 170, minimumSpeedMultiplier: 0.6 },
  startRotation: { min: 78, max: 98 },
  rotationSpeed: { min: -40, max: 40 },
  lifetime: { min: 12, max: 12 },
  frequency: 0.12,
  emitterLifetime: -1,
  maxParticles: 110,
  pos: { x: 0, y: 0 },
  spawnType: 'rect',
  spawnRect: { x: -250, y: -60, w: 2420, h: 20 },
};
