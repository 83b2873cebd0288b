/*
 * Names the picnic background and basket for loading and adds the shared kinds, tracks and audio.
 * draft.ts refers to both pictures by these same keys.
 */
import { filesIn } from '#kit/files';
import { crumbixAudio, vesselKinds, vesselTracks } from '../couplesBase/crumbixConfig.ts';
import type { Variant } from '../couplesBase/variant.ts';

const { picture, skeleton } = filesIn('static/img/crumbix/games/couples/picnic/');

export const variant: Variant = {
  kinds: vesselKinds,
  coverItemTracks: vesselTracks,
  resources: { sprites: [picture('couples_picnic_bg', 'couples_picnic_bg.jpg')], spine: [skeleton('couples_basket')], ...crumbixAudio() },
};
