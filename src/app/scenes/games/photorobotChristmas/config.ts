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
  [-500, -130],
  [15, -130],
  [500, -130],
] as const;

/** Time from the start of the game until it begins to offer hints. */
export const HELPER_DELAY_MS = 3000;
