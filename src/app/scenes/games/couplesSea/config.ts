import { PersColor } from '#components/pers/baseConfig';
import { PersHelper } from '#components/pers/persHelper';
import { PersTypes } from '#components/pers/zs2PersConfig';
import { filesIn } from '#kit/files';
import { crumbixAudio, vesselTracks } from '../couplesBase/crumbixConfig.ts';
import type { Variant } from '../couplesBase/variant.ts';

const { picture, skeleton } = filesIn('static/img/crumbix/games/couples/sea/');

export const variant: Variant = {
  // Yellow and orange characters would be hard to see on the sand, and chocolate would melt.
  kinds: PersHelper.get(Object.values(PersTypes), {
    except: { color: [PersColor.YELLOW, PersColor.ORANGE], type: [PersTypes.Chocolate] },
  }),
  coverItemTracks: vesselTracks,
  resources: { sprites: [picture('couples_sea_bg', 'couples_sea_bg.jpg')], spine: [skeleton('couples_seashell')], ...crumbixAudio() },
};
