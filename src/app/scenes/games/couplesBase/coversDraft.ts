import type { Spine } from '#engine/animations/spine';
import { DB, type DraftNode } from '#engine/draftBuilder/draftBuilder';
import { ScreenUtils } from '#engine/utils/screenUtils';
import { clamp } from '#kit/geometry';

const COLUMNS = [-480, -160, 160, 480];
/** Distances of the covers from their even rows if they lie about, for example on a meadow. */
const STREWN: readonly (readonly [x: number, y: number])[] = [
  [-14, 12],
  [-4, -16],
  [6, 14],
  [14, -8],
  [16, -12],
  [4, 16],
  [-6, -14],
  [-16, 10],
];
/** Distance from the centre to the outer edge of the covers, with some room beside them. */
const REACH = 768;
const LARGEST = 1.15;

/** Scale of the covers in a game that has room for larger ones on a wide screen. */
export const roomyScale = (): number => clamp(ScreenUtils.centerX / REACH, 1, LARGEST);

export interface CoversLayout {
  /** Key of the covers' skeleton. */
  key: string;
  /** The y of the upper and the lower row. */
  rows: readonly [number, number];
  /** One skin for each cover, with the upper row first. */
  skins: readonly string[];
  scale?: number;
  /** Whether the covers lie about instead of standing in two straight rows. */
  isStrewn?: boolean;
  /** Whether a character that has been found stands in front of the open cover. By default, it stands behind it. */
  carries?: boolean;
  onClick(i: number): void;
}

/** Returns two rows of four covers, centred on x = 0. */
export const coversDraft = ({ key, rows, skins, scale = 1, isStrewn, carries, onClick }: CoversLayout): DraftNode[] =>
  skins.map((skin, i) => {
    const opened: DraftNode = { type: DB.CONTAINER, name: `openedPers${i}` };
    const [dx, dy] = isStrewn ? STREWN[i]! : [0, 0];
    const cover: DraftNode = { type: DB.SPINE, name: `coverAnim${i}`, key, events: { create: (cover: Spine) => cover.setSkin(skin) } };
    return {
      type: DB.CONTAINER,
      name: `coverAnim${i}Container`,
      pos: [scale * COLUMNS[i % 4]! + dx, rows[i < 4 ? 0 : 1] + dy],
      scale,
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
