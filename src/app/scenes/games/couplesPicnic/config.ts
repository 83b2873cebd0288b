import { PersTypes } from '#components/pers/zs2PersConfig';
import { filesIn } from '#kit/files';
import { crumbixAudio, vesselTracks } from '../couplesBase/crumbixConfig.ts';
import type { Variant } from '../couplesBase/variant.ts';

const { picture, skeleton } = filesIn('static/img/crumbix/games/couples/picnic/');

export const variant: Variant = {
  kinds: Object.values(PersTypes),
  coverItemTracks: vesselTracks,
  resources: { sprites: [picture('couples_picnic_bg', 'couples_picnic_bg.jpg')], spine: [skeleton('couples_basket')], ...crumbixAudio() },
};
