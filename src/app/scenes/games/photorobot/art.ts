import type { Art } from '#workshop/art';
import { spoken, writtenTexts } from '#workshop/speech/words';
import { sharedFiles } from '../photorobotBase/packed.ts';
import { photorobotIcon } from './icon.ts';
import { flask } from './pictures/flask.ts';
import { bubbles, happenings, room } from './pictures/laboratory.ts';

const LAB = 'img/crumbix/games/photorobot/lab/';

const texts = writtenTexts(`
  | en-us | ru-ru | zh-cn | de | hi | ms | zh-TW | uk | ja | es-MX | fr | pt-BR | tr | it | ko | id
  minigame_photorobot | Mix and match | Собери друга | 拼出小伙伴 | Was passt? | दोस्त बनाओ | Cantumkan kawan | 拼出小夥伴 | Збери друга | えあわせ | Arma un amigo | Méli-mélo | Monte o amigo | Parçaları eşle | Componi l'amico | 친구 맞추기 | Susun teman
`);

export default {
  skeletons: { 'img/minigame_icons/PHOTOROBOT/icon_photorobot': photorobotIcon },
  pictures: { [`${LAB}photorobot_lab_bg`]: room },
  sheets: { [`${LAB}game_photorobot_lab`]: flask },
  atlases: { [`${LAB}photorobot_animations`]: { photorobot_bubbles: bubbles, photorobot_animations_bg: happenings } },
  texts,
  words: {
    'audio/crumbix/games/photorobot/<lang>/photorobot': spoken(texts.minigame_photorobot!),
  },
  packs: { [`${LAB}lab`]: [`${LAB}*`, 'img/levelProgress/stars*', ...sharedFiles] },
} satisfies Art;
