import type { Point } from '#engine/utils/busEvents';

export const clamp = (value: number, least: number, most: number): number => Math.min(Math.max(value, least), most);

/** Returns the point at this distance from (0, 0). The direction is in degrees clockwise from straight up. */
export function towards(degrees: number, distance = 1): Point {
  const angle = (degrees * Math.PI) / 180;
  return { x: Math.sin(angle) * distance, y: -Math.cos(angle) * distance };
}
