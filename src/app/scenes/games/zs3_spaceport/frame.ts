import { Container, Graphics, NineSliceSprite } from 'pixi.js';
import { pictureOf } from '#engine/utils/pictureOf';
import { FRAME } from './measures.ts';

/** Distance between the frame and the characters in it. */
const GAP = 6;

/**
 * Returns a frame around one or two rows of characters, which shows that they belong together. The middle of its lower edge is at (0, 0). The frame
 * is drawn behind the characters.
 */
export function frameOf(width: number, rowHeight: number, rows: number): Container {
  const { bar, edge, ink, color, corner, rim, slice } = FRAME;
  const [w, h] = [width + 2 * GAP, rows * rowHeight];
  const pane = new Graphics().roundRect(-w / 2, -h, w, h, corner).fill({ color: 0xffffff, alpha: 0.3 });
  // The outline is a picture, because round corners of graphics are jagged.
  const outline = new NineSliceSprite({
    texture: pictureOf('Frame'),
    ...{ leftWidth: slice, rightWidth: slice, topHeight: slice, bottomHeight: slice },
    ...{ x: -w / 2 - rim, y: -h - rim, width: w + 2 * rim, height: h + 2 * rim },
  });
  const frame = new Container({ label: 'frame', zIndex: -1, children: [pane, outline] });
  if (rows > 1) {
    const top = -rowHeight - bar / 2;
    const shelf = new Graphics().rect((bar - w) / 2, top - edge, w - bar, bar + 2 * edge).fill(ink);
    frame.addChild(shelf.rect(-w / 2, top, w, bar).fill(color));
  }
  return frame;
}
