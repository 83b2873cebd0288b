import type { Pers } from '#components/pers/pers';
import { ImageUtils } from '#engine/utils/imageUtils';

/** What is opaque in a row of a figure, in the units of its parent and seen from its eyes. */
export interface Span {
  middle: number;
  width: number;
}

/** Reads the pixels of a figure whose pivot is at its eyes; the answer tells its span at any height below them. */
export function measure(pers: Pers): (y: number) => Span {
  const skeleton = pers.getAnimation();
  const rows = ImageUtils.pixelWidthsArray(skeleton);
  const { minX, minY } = skeleton.getLocalBounds();
  const { pivot } = skeleton;
  const scale = pers.scale.clone();
  return (y) => {
    const { left, width } = rows[Math.round(pivot.y - minY + y / scale.y)] ?? { left: 0, width: 0 };
    return { middle: (minX + left + width / 2 - pivot.x) * scale.x, width: width * scale.x };
  };
}

/** Stretches and shifts the figure until its span lies on the wanted one. Where either row is empty it stays as it is. */
export function fitToSeam(pers: Pick<Pers, 'x' | 'scale'>, own: Span, wanted: Span): void {
  if (!own.width || !wanted.width) return;
  const stretch = wanted.width / own.width;
  pers.scale.x *= stretch;
  pers.x = wanted.middle - own.middle * stretch;
}
