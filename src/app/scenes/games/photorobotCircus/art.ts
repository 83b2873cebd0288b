/*
 * Collects the drawings and words of the circus game, keyed by the paths of the files they stand
 * for. The picture names must agree with those that `config.ts` loads. The pack joins the picture
 * folder with the files that the strip puzzles share.
 */
import type { Art } from '#workshop/art';
import { inFolder, spoken, writtenTexts } from '#workshop/speech/words';
import { sharedFiles } from '../photorobotBase/packed.ts';
import { circusIcon } from './icon.ts';
import { bigTop, booth } from './pictures/circus.ts';

const PICTURES = 'img/crumbix/games/photorobot/circus/';

const texts = writtenTexts(`
  | en-us | ru-ru | zh-cn | de | hi | ms | zh-TW | uk | ja | es-MX | fr | pt-BR | tr | it | ko | id
  minigame_photorobotCircus | Circus friends | Друзья в цирке | 马戏团小伙伴 | Zirkusfreunde | सर्कस के दोस्त | Kawan sarkas | 馬戲團小夥伴 | Друзі в цирку | サーカス えあわせ | Amigos del circo | Les amis du cirque | Amigos do circo | Sirk dostları | Amici del circo | 서커스 친구 | Teman sirkus
`);

/**
 * There is no song or effect here: the sound named in `game.ts` lies in the `photorobot` folder,
 * not in this game's own.
 */
export default {
  skeletons: { 'img/minigame_icons/PHOTOROBOT_CIRCUS/icon_photorobot_circus': circusIcon },
  pictures: inFolder(PICTURES, { booth, photorobot_circus_bg: bigTop }),
  texts,
  words: {
    'audio/crumbix/games/photorobot_circus/<lang>/photorobot_circus': spoken(texts.minigame_photorobotCircus!),
  },
  packs: { [`${PICTURES}circus`]: [`${PICTURES}*`, ...sharedFiles] },
} satisfies Art;
