/*
 * Checks the hand-written rows in numbers.ts, where a mistyped coordinate would otherwise show
 * only in play.
 */
import { Container } from 'pixi.js';
import { expect, test } from 'vitest';
import { vec2 } from '#engine/utils/vec2';
import { expectTraceable } from '#test/tracing';
import { Stroke } from '../tracing/stroke.ts';
import { writing, zoom } from './config.ts';
import { numberRows, plantsOf, spoutsOf } from './numbers.ts';

test.each(Object.keys(numberRows).map(Number))('the %i can be traced between its pipes, and each of its plants has a can', (number) => {
  const { strokes, pipes } = numberRows[number]!;
  expect(pipes).toHaveLength(strokes.length + 1);
  for (const [i, config] of strokes.entries()) {
    // The child writes while the camera is zoomed in, so the marks get that scale.
    expectTraceable(config, { marks: new Container({ scale: zoom.scale }), radius: writing.radius });
    const stroke = new Stroke(config);
    // For the 2, the pipe ends at (-502, -124), about 52 from the stroke's start.
    expect(vec2.distance(pipes[i]!.at(-1)!, stroke.at(0))).toBeLessThan(60);
    expect(vec2.distance(pipes[i + 1]![0]!, stroke.at(1))).toBeLessThan(80);
  }
  expect([plantsOf(number).length, spoutsOf(number).length]).toEqual([number, number]);
});
