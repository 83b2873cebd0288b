import { type Container, Graphics, GraphicsContext } from 'pixi.js';
import { DB, type DraftNode, type DraftRoot } from '#engine/draftBuilder/draftBuilder';
import type { RegistryEntry } from '#engine/game/gamesRegistry';
import { CommonStyles } from '#engine/utils/commonStyles';
import { ScreenUtils } from '#engine/utils/screenUtils';

export const ROWS = 3;
export const ON_ONE_SCREEN = 15;
/** The columns do not stand quite evenly on the land. */
const COLUMN_SHIFT = [0, 0, -10, -22, -17];

/** Up the first column, down the second: the games lie along one winding path. */
export function placeOf(index: number): [x: number, y: number] {
  const column = Math.floor(index / ROWS);
  const row = index % ROWS;
  return [292 * column - 568 + (COLUMN_SHIFT[column] ?? 0), column % 2 ? 268 * row - 176 : 396 - 265 * row];
}

export const gridDraft = (): DraftRoot => ({
  pos: [ScreenUtils.centerX, ScreenUtils.centerY],
  children: [{ type: DB.CONTAINER, name: 'gamesContainer' }],
});

/** A game's plate with its icon and its name: under a finger they give way together. */
export const plate = (id: string, metadata: RegistryEntry['metadata'], i: number, click: () => void): DraftNode => ({
  type: DB.BUTTON,
  name: `game${i}Button`,
  frames: { out: 'zestrel_map_cross' },
  anchor: 0.5,
  scale: 1.02,
  pos: placeOf(i),
  events: {
    click,
    create: (button) => (button.interactiveChildren = false),
  },
  children: [...(metadata.icon?.spine ? [icon(id, i, 'type' in metadata)] : []), name(id)],
});

const icon = (id: string, i: number, isCatalog: boolean): DraftNode => ({
  type: DB.CONTAINER,
  name: `animationContainer${i}`,
  children: [
    {
      type: DB.SPINE,
      name: `game${id}ButtonAnimation`,
      key: `icon_${id}`,
      scale: 0.75,
      pos: [0, -20],
      events: isCatalog ? {} : { create: clip },
    },
  ],
});

/** The plate's outline. A drawn shape costs far less as a mask than a picture. */
const OUTLINE = new GraphicsContext().roundRect(-114, -111, 228, 222, 97).fill(0xffffff);

function clip(icon: Container): void {
  icon.mask = icon.parent!.addChild(new Graphics(OUTLINE));
}

const name = (id: string): DraftNode => ({
  type: DB.SPRITE,
  key: 'zestrel_map_label_1',
  anchor: 0.5,
  pos: [0, 92],
  children: [
    {
      type: DB.RICH_TEXT,
      locKey: `minigame_${id}`,
      anchor: 0.5,
      style: CommonStyles.Style({ weight: true, align: 'center', fill: 0x611d79, fontSize: 25, maxWidth: 250, lineHeight: 25 }),
    },
  ],
});
