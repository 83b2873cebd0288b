import { filesIn } from '#kit/files';
import { crumbixVariant } from '../photorobotBase/crumbix.ts';
import type { Variant } from '../photorobotBase/variant.ts';

const FOLDER = 'static/img/crumbix/games/photorobot/christmas/';
const { picture, sheet } = filesIn(FOLDER);

export const variant: Variant = {
  ...crumbixVariant(
    {
      sprites: [picture('garland'), picture('bg_christmas_pr'), picture('glare', 'Glare'), picture('snow')],
      atlases: [sheet('ice')],
      json: [{ key: 'particleShow', path: `${FOLDER}photoRCParticle.json` }],
    },
    'photorobot_christmas_music',
  ),
  stand: 'IceStand',
};

/** Positions of the wreaths, relative to the centre of the screen. */
export const reservoirsPos = [
  [-510, -105],
  [0, -105],
  [510, -105],
] as const;

/** Width of the row of wreaths. On a narrower screen, the row is scaled down. */
export const ROW_WIDTH = 1530;

/** Time from the start of the game until it begins to offer hints. */
export const HELPER_DELAY_MS = 3000;
