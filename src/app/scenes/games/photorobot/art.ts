import type { Art } from '#workshop/art';
import { sharedFiles } from '../photorobotBase/packed.ts';
import { texts } from '../photorobotBase/texts.ts';
import { photorobotIcon } from './icon.ts';
import { flask } from './pictures/flask.ts';
import { bubbles, happenings, room } from './pictures/laboratory.ts';

const LAB = 'img/crumbix/games/photorobot/lab/';

export default {
  skeletons: { 'img/minigame_icons/PHOTOROBOT/icon_photorobot': photorobotIcon },
  pictures: { [`${LAB}photorobot_lab_bg`]: room },
  sheets: { [`${LAB}game_photorobot_lab`]: flask },
  atlases: { [`${LAB}photorobot_animations`]: { photorobot_bubbles: bubbles, photorobot_animations_bg: happenings } },
  texts,
  packs: { [`${LAB}lab`]: [`${LAB}*`, 'img/levelProgress/stars*', ...sharedFiles] },
} satisfies Art;
