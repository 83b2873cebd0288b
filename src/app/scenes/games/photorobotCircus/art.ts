import type { Art } from '#workshop/art';
import { inFolder, writtenTexts } from '#workshop/speech/words';
import { sharedFiles } from '../photorobotBase/packed.ts';
import { circusIcon } from './icon.ts';
import { bigTop, booth } from './pictures/circus.ts';

const PICTURES = 'img/crumbix/games/photorobot/circus/';

export default {
  skeletons: { 'img/minigame_icons/PHOTOROBOT_CIRCUS/icon_photorobot_circus': circusIcon },
  pictures: inFolder(PICTURES, { booth, photorobot_circus_bg: bigTop }),
  texts: writtenTexts(`
    minigame_photorobotCircus | Circus mix | Друзья в цирке | 拼马戏团朋友 | Zirkusfreunde | सर्कस के दोस्त | Kawan sarkas | 拼馬戲團朋友 | Друзі в цирку | サーカス えあわせ | Amigos del circo | Les amis du cirque | Amigos do circo | Sirk dostları | Amici del circo | 서커스 친구 | Teman sirkus
  `),
  packs: { [`${PICTURES}circus`]: [`${PICTURES}*`, ...sharedFiles] },
} satisfies Art;
