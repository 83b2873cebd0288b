import { filesIn } from '#kit/files';
import { crumbixVariant } from '../photorobotBase/crumbix.ts';

const { picture } = filesIn('static/img/crumbix/games/photorobot/circus/');

export const variant = crumbixVariant({ sprites: [picture('booth'), picture('photorobot_circus_bg')] });

/** Positions of the booths, relative to the centre of the screen. */
export const reservoirsPos = [
  [-475, -20],
  [15, -20],
  [510, -20],
] as const;

/** At this scale, there is room for the buttons above the roofs. */
export const BOOTH_SCALE = 0.9;

/** Width of the row of booths. On a narrower screen, the row is scaled down. */
export const ROW_WIDTH = 1500;
