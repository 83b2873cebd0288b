import { Container, type Graphics, type Sprite } from 'pixi.js';
import { ImageUtils } from '#engine/utils/imageUtils';

/**
 * Returns a picture of the drawing, with the same origin. Shown smaller than it is, it has smooth edges, while those of shapes and meshes are jagged.
 */
export function smoothed(drawing: Container): Sprite {
  const frame = drawing.getLocalBounds().rectangle.clone().pad(2).ceil();
  const picture = ImageUtils.bakeTextureToSprite(drawing, frame, { shrinks: true });
  picture.pivot.set(-frame.x, -frame.y);
  return picture;
}

/** Returns a picture of the drawing at twice its size, and destroys the drawing. */
export function enlarged(drawing: Graphics): Sprite {
  drawing.scale = 2;
  const paper = new Container({ children: [drawing] });
  const picture = smoothed(paper);
  paper.destroy({ children: true });
  return picture;
}
