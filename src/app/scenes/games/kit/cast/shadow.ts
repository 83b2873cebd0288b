import { Container, type Sprite } from 'pixi.js';
import type { PersType } from '#components/pers/baseConfig';
import { Pers } from '#components/pers/pers';
import { ColorFilter } from '#engine/filters/colorFilter';
import { ImageUtils } from '#engine/utils/imageUtils';
import { Utils } from '#engine/utils/utils';

const white = new ColorFilter(0xffffff);

/** The shape of a character of that size, standing on its position. It is painted once, in white, so that its tint is its colour. */
export function paintShadow({ kind, box }: { kind: PersType; box: { w: number; h: number } }): Sprite {
  const figure = new Pers(kind, 0, undefined, { autoUpdate: false });
  Utils.resize(figure, box.w, box.h);
  figure.filters = [white];
  const frame = new Container({ children: [figure] });
  const shadow = ImageUtils.bakeTextureToSprite(frame);
  const { minX, minY } = frame.getLocalBounds();
  shadow.pivot.set(-minX, -minY);
  figure.destroy();
  frame.destroy();
  return shadow;
}
