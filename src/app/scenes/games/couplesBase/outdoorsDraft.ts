/*
 * Builds a game's draft in two steps: the first call takes the look of the game, and the second
 * takes the click handler that Couples passes in create(). Screen measurements are read only in
 * the second step.
 */
import { DB } from '#engine/draftBuilder/draftBuilder';
import { Game } from '#engine/game';
import { ScreenUtils } from '#engine/utils/screenUtils';
import { coversDraft } from './coversDraft.ts';
import type { CouplesDraft } from './variant.ts';

interface Outdoors {
  background: { key: string; scale: number; ultraWide: { scale: number; down: number } };
  cover: string;
  skins: readonly string[];
  rows: readonly [number, number];
  /**
   * Without it, coversDraft falls back to a scale of 1.
   */
  scale?(): number;
}

/** Returns the draft of a game with two rows of covers in front of a single background picture. */
export const outdoorsDraft =
  ({ background, cover, skins, rows, scale: coverScale }: Outdoors): CouplesDraft =>
  (onClick) => {
    // Only the picture moves by `down`; the covers stay centred on the screen.
    const { scale, down } = Game.config.viewport.ultraWide ? background.ultraWide : { scale: background.scale, down: 0 };
    const [x, y] = [ScreenUtils.centerX, ScreenUtils.centerY];
    return {
      name: 'couplesContainer',
      children: [
        { type: DB.SPRITE, key: background.key, pos: [x, y + down], scale, anchor: 0.5 },
        {
          type: DB.CONTAINER,
          pos: [x, y],
          children: coversDraft({ key: cover, rows, scale: coverScale?.(), skins, isStrewn: true, onClick }),
        },
      ],
    };
  };
