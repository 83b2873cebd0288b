import type { Art } from '#workshop/art';
import { writtenTexts } from '#workshop/speech/words';
import { photorobotIcon } from './icon.ts';
import { flask } from './pictures/flask.ts';
import { bubbles, happenings, room } from './pictures/laboratory.ts';

const LAB = 'img/crumbix/games/photorobot/lab/';

export default {
  skeletons: { 'img/minigame_icons/PHOTOROBOT/icon_photorobot': photorobotIcon },
  pictures: { [`${LAB}photorobot_lab_bg`]: room },
  sheets: { [`${LAB}game_photorobot_lab`]: flask },
  atlases: { [`${LAB}photorobot_animations`]: { photorobot_bubbles: bubbles, photorobot_animations_bg: happenings } },
  texts: writtenTexts(`
    minigame_photorobot | Mix and match | Собери друга | 拼朋友 | Was passt? | दोस्त बनाओ | Cantum kawan | 拼朋友 | Збери друга | えあわせ | Arma un amigo | Méli-mélo | Monte o amigo | Parçaları eşle | Componi l'amico | 친구 맞추기 | Susun teman
  `),
  packs: { [`${LAB}lab`]: [`${LAB}*`] },
} satisfies Art;
