import { filesIn } from '#kit/files';
import { centred } from '#kit/nodes';
import { crumbixVariant } from '../photorobotBase/crumbix.ts';
import type { Variant } from '../photorobotBase/variant.ts';

const FOLDER = 'static/img/crumbix/games/photorobot/christmas/';
const { picture, sheet } = filesIn(FOLDER);

/** Position and scale of a figure in its wreath. */
export const FIGURE = { y: 110, scale: 0.9 };

export const variant: Variant = {
  ...crumbixVariant(
    {
      sprites: [picture('garland'), picture('bg_christmas_pr'), picture('glare', 'Glare'), picture('snow')],
      atlases: [sheet('in_wreath')],
      json: [{ key: 'particleShow', path: `${FOLDER}photoRCParticle.json` }],
    },
    'photorobot_christmas_music',
  ),
  window: { reach: 262, corner: 262 },
  stand: 'IceStand',
  frame: centred('garland', 0, -FIGURE.y / FIGURE.scale, 1 / FIGURE.scale),
};

/** Positions of the wreaths, relative to the centre of the screen. */
export const reservoirsPos = [
  [-510, -105],
  [0, -105],
  [510, -105],
] as const;

/** Width of the row of wreaths with the arrows next to them. On a narrower screen, the row is scaled down. */
export const ROW_WIDTH = 1530;

/** Time from the start of the game until it begins to offer hints. */
export const HELPER_DELAY_MS = 3000;
