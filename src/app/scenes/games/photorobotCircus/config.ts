import { filesIn } from '#kit/files';
import { crumbixVariant } from '../photorobotBase/crumbix.ts';

const { picture } = filesIn('static/img/crumbix/games/photorobot/circus/');

export const variant = crumbixVariant({ sprites: [picture('booth'), picture('photorobot_circus_bg')] });

/** Seen from the middle of the screen. */
export const reservoirsPos = [
  [-475, -20],
  [15, -20],
  [510, -20],
] as const;

/** What the booths need with the widest figures in them; on a narrower screen they are smaller. */
export const ROW_WIDTH = 1560;
