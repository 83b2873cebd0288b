/*
 * Checks the outline of each row in `shapeRows` for tracing.
 */
import { Container } from 'pixi.js';
import { test } from 'vitest';
import { expectTraceable } from '#test/tracing';
import { shapeRows } from './config.ts';
import { ShapesPaths } from './outlines.ts';

test.each(shapeRows)('a wobbling finger can trace the $soundShape, and a jumping one cannot', ({ shape }) => {
  // The scale equals that of `mainCranContainer`, which holds the shape in the game.
  expectTraceable(ShapesPaths[shape], { marks: new Container({ scale: 0.85 }) });
});
