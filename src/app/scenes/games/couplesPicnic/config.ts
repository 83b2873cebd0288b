import { PersTypes } from '#components/pers/zs2PersConfig';
import { filesIn } from '#kit/files';
import { crumbixAudio, vesselTracks } from '../couplesBase/crumbixConfig';
import type { CouplesSceneData } from '../couplesBase/sceneData';

const { picture, skeleton } = filesIn('static/img/crumbix/games/couples/picnic/');

export const picnic: CouplesSceneData = {
  kinds: Object.values(PersTypes),
  coverItemTracks: vesselTracks,
  resources: { sprites: [picture('couples_picnic_bg', 'couples_picnic_bg.jpg')], spine: [skeleton('couples_basket')], ...crumbixAudio() },
};
