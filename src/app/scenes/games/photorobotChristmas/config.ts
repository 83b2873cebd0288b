import { filesIn } from '#kit/files';
import { crumbixVariant } from '../photorobotBase/crumbix.ts';

const FOLDER = 'static/img/crumbix/games/photorobot/christmas/';
const { picture } = filesIn(FOLDER);

export const variant = crumbixVariant(
  {
    sprites: [picture('garland'), picture('bg_christmas_pr'), picture('glare', 'Glare'), picture('snow')],
    json: [{ key: 'particleShow', path: `${FOLDER}photoRCParticle.json` }],
  },
  'photorobot_christmas_music',
);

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
