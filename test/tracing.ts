/** Traces outlines with a simulated finger. This needs no browser. */
import { Container } from 'pixi.js';
import { expect } from 'vitest';
import { type DrawerOptions, PathDrawer } from '../src/app/scenes/games/tracing/pathDrawer.ts';
import type { PathDrawerConfig } from '../src/app/scenes/games/tracing/stroke.ts';
import type { Point } from '../src/engine/utils/busEvents.ts';
import { fingerOn, openScene } from './characters.ts';

export function traceOn(
  config: PathDrawerConfig,
  { marks = new Container(), frameMs, ...options }: Partial<DrawerOptions> & { frameMs?: number } = {},
) {
  const background = new Container();
  const drawer = new PathDrawer(openScene().scope, config, { marks, background, ...options });
  const told: (number | 'complete')[] = [];
  drawer.on('waypoint', (index) => told.push(index)).on('complete', () => told.push('complete'));
  const touch = fingerOn(background, frameMs);
  return {
    drawer,
    marks,
    told,
    press: (at?: Point) => touch('down', at),
    slide: (path: readonly Point[], finger?: number) => path.forEach((point) => touch('move', point, finger)),
    lift: () => touch('up'),
  };
}

/** Expects that a finger completes the outline if it roughly follows the hint, but not if it jumps from the start of the outline to its end. */
export function expectTraceable(config: PathDrawerConfig, options: Partial<DrawerOptions> = {}): void {
  const { drawer, press, slide, told } = traceOn(config, options);
  const hint = drawer.hint(0);
  const steps = Math.ceil(hint.getTotalLength() / 20);
  const wobbly = Array.from({ length: steps + 1 }, (_, i) => {
    const { x, y } = hint.getPointAt(i / steps);
    return { x: x + 30 * Math.sin(i), y: y + 30 * Math.cos(1.3 * i) };
  });
  press();
  slide([wobbly[0]!, ...Array(steps).fill(wobbly.at(-1))]);
  expect(told).not.toContain('complete');
  slide(wobbly);
  expect(told.at(-1)).toBe('complete');
}
