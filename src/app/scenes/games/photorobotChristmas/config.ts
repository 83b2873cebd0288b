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

/** Seen from the middle of the screen. */
export const reservoirsPos = [
  [-500, -130],
  [15, -130],
  [500, -130],
] as const;

/** The helper hand only begins to wait after so long. */
export const HELPER_DELAY_MS = 3000;
