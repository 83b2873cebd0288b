import type { Point } from '#engine/utils/busEvents';

export const clamp = (value: number, least: number, most: number): number => Math.min(Math.max(value, least), most);

/** Returns the point that is `distance` away from (0, 0). `degrees` is its direction, clockwise from straight up. */
export function towards(degrees: number, distance = 1): Point {
  const angle = (degrees * Math.PI) / 180;
  return { x: Math.sin(angle) * distance, y: -Math.cos(angle) * distance };
}
