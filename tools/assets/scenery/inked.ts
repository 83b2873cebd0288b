import { darker, type Shape } from '../drawing/paint.ts';

/**
 * Gives drawings without outlines a thin one in a darker tone of their own colours. Use it for things near the characters, which would look too pale.
 */
export const inked = (shapes: readonly Shape[], line = 4): Shape[] =>
  shapes.map((shape) =>
    shape.fill && shape.line === 0 && !shape.blur && !shape.alpha ? { ...shape, line, lineColor: darker(shape.fill, 0.4) } : shape,
  );
