import type { Spine } from '#engine/animations/spine';
import { DB, type DraftNode } from '#engine/draftBuilder/draftBuilder';

const COLUMNS = [-480, -160, 160, 480];

export interface CoversLayout {
  /** Key of the covers' skeleton. */
  key: string;
  /** The y of the upper and the lower row. */
  rows: readonly [number, number];
  /** One skin for each cover, with the upper row first. */
  skins: readonly string[];
  /** Whether a character that has been found stands in front of the open cover. By default, it stands behind it. */
  carries?: boolean;
  onClick(i: number): void;
}

/** Returns two rows of four covers, centred on x = 0. */
export const coversDraft = ({ key, rows, skins, carries, onClick }: CoversLayout): DraftNode[] =>
  skins.map((skin, i) => {
    const opened: DraftNode = { type: DB.CONTAINER, name: `openedPers${i}` };
    const cover: DraftNode = { type: DB.SPINE, name: `coverAnim${i}`, key, events: { create: (cover: Spine) => cover.setSkin(skin) } };
    return {
      type: DB.CONTAINER,
      name: `coverAnim${i}Container`,
      pos: [COLUMNS[i % 4]!, rows[i < 4 ? 0 : 1]],
      children: [
        ...(carries ? [cover, opened] : [opened, cover]),
        {
          type: DB.RECT,
          name: `coverAnim${i}Input`,
          rect: { x: -150, y: -280, w: 300, h: 300 },
          beginFill: { color: 0xff0000, alpha: 0.001 },
          interactive: true,
          events: { click: () => onClick(i) },
        },
      ],
    };
  });
