import { DB, type DraftNode } from '../../engine/draftBuilder/draftBuilder';
import { ScreenUtils } from '../../engine/utils/screenUtils';

/** Dims the whole surface behind a box in its middle; a tap beside the box closes it. */
export const backdrop = (close: () => void): DraftNode => {
  const w = ScreenUtils.toX();
  const h = ScreenUtils.toY();
  return {
    type: DB.RECT,
    rect: { x: -w / 2, y: -h / 2, w, h },
    beginFill: { color: 0x000000, alpha: 0.75 },
    interactive: true,
    events: { click: close },
  };
};
