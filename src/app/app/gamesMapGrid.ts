import { DB, type DraftNode, type DraftRoot } from '../../engine/draftBuilder/draftBuilder';
import { Game } from '../../engine/game';
import type { RegistryEntry } from '../../engine/game/gamesRegistry';
import { CommonStyles } from '../../engine/utils/commonStyles';
import { ScreenUtils } from '../../engine/utils/screenUtils';

const ROWS = 3;
/** The columns do not stand quite evenly on the land. */
const COLUMN_SHIFT = [0, 0, -10, -22, -17];

/** Up the first column, down the second: the games lie along one winding path. */
function placeOf(index: number): [x: number, y: number] {
  const column = Math.floor(index / ROWS);
  const row = index % ROWS;
  return [292 * column - 568 + (COLUMN_SHIFT[column] ?? 0), column % 2 ? 268 * row - 176 : 396 - 265 * row];
}

/** All plates lie below all icons, and these below all names. */
export function gridDraft(games: readonly [id: string, entry: RegistryEntry][]): DraftRoot {
  const places = games.map(([id, { metadata }], i) => ({ id, metadata, i, pos: placeOf(i) }));
  return {
    pos: [ScreenUtils.centerX, ScreenUtils.centerY],
    children: [
      {
        type: DB.CONTAINER,
        name: 'gamesContainer',
        children: [...places.map(plate), ...places.filter(({ metadata }) => metadata.icon?.spine).map(icon), ...places.map(name)],
      },
    ],
  };
}

type Place = { id: string; metadata: RegistryEntry['metadata']; i: number; pos: [number, number] };

const plate = ({ id, i, pos }: Place): DraftNode => ({
  type: DB.CLICKABLE_SPRITE,
  name: `game${i}Button`,
  key: 'zestrel_map_cross',
  anchor: 0.5,
  scale: 1.02,
  pos,
  events: { click: () => Game.broadcast.publish('gamesMap.gameClick', id) },
});

const icon = ({ id, metadata, i, pos }: Place): DraftNode => {
  const isCatalog = 'type' in metadata;
  const picture: DraftNode = {
    type: DB.SPINE,
    name: `game${id}ButtonAnimation`,
    key: `icon_${id}`,
    scale: 0.75,
    pos: [0, -20],
    ...(!isCatalog && { mask: `game${i}ButtonMask` }),
  };
  const mask: DraftNode = { type: DB.SPRITE, name: `game${i}ButtonMask`, key: 'zestrel_map_cross', anchor: 0.5 };
  return { type: DB.CONTAINER, name: `animationContainer${i}`, pos, children: isCatalog ? [picture] : [mask, picture] };
};

const name = ({ id, pos: [x, y] }: Place): DraftNode => ({
  type: DB.SPRITE,
  key: 'zestrel_map_label_1',
  anchor: 0.5,
  pos: [x, y + 92],
  children: [
    {
      type: DB.RICH_TEXT,
      locKey: `minigame_${id}`,
      anchor: 0.5,
      style: CommonStyles.Style({ weight: true, align: 'center', fill: 0x611d79, fontSize: 25, maxWidth: 250, lineHeight: 25 }),
    },
  ],
});
