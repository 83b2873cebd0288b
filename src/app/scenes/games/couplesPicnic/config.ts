import { filesIn } from '#kit/files';
import { crumbixAudio, fourPairs, vesselTracks } from '../couplesBase/crumbixConfig';
import type { CouplesSceneData } from '../couplesBase/sceneData';

const { picture, skeleton } = filesIn('static/img/crumbix/games/couples/picnic/');

export const picnic: CouplesSceneData = {
  filter: fourPairs,
  coverItemTracks: vesselTracks,
  resources: { sprites: [picture('couples_picnic_bg', 'couples_picnic_bg.jpg')], spine: [skeleton('couples_basket')], ...crumbixAudio() },
};
