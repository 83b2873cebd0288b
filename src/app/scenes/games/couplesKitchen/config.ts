/*
 * Sets up the kitchen game with the characters, tracks and sounds shared by games with vessels.
 */
import { filesIn } from '#kit/files';
import { crumbixAudio, vesselKinds, vesselTracks } from '../couplesBase/crumbixConfig.ts';
import type { Variant } from '../couplesBase/variant.ts';

const { picture, sheet, skeleton } = filesIn('static/img/crumbix/games/couples/kitchen/');

/**
 * `In` and `Out` have to follow the spread, since they replace its entries; the other tracks stay
 * as they are there.
 */
export const variant: Variant = {
  kinds: vesselKinds,
  coverItemTracks: {
    ...vesselTracks,
    In: { left: 'cover_close_left', right: 'cover_close_right' },
    Out: { left: 'cover_open_left', right: 'cover_open_right' },
  },
  resources: {
    sprites: [picture('tiles'), picture('cupboards')],
    atlases: [sheet('couples_kitchen')],
    spine: [skeleton('couples_saucepan')],
    ...crumbixAudio(),
  },
};
