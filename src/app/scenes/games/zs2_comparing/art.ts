import type { Art } from '../../../../../tools/assets/art.ts';
import type { Voice } from '../../../../../tools/assets/synth.ts';
import { spoken, writtenTexts } from '../../../../../tools/assets/words.ts';
import { comparingIcon } from './icon.ts';

const texts = writtenTexts(`
  minigame_zs2_comparing | The scales | Весы | 天平 | Die Waage | तराज़ू | Penimbang | 天平 | Терези | てんびん | La balanza | La balance | A balança | Terazi | La bilancia | 저울 | Timbangan
`);

/** The beam goes up and down. */
const iconSound: Voice[] = [
  { wave: 'soft', glide: [260, 520], length: 0.45, attack: 0.05, fall: 1 },
  { wave: 'soft', glide: [520, 260], length: 0.45, at: 0.5, attack: 0.05, fall: 1 },
];

export default {
  skeletons: { 'img/zs2/minigame_icons/comparing/zs2_icon_comparing': comparingIcon },
  effects: { 'audio/zs2/games/comparing/compare_icon': iconSound },
  texts,
  words: { 'audio/zs2/games/comparing/<lang>/comparing': spoken(texts.minigame_zs2_comparing!, { uk: 'терезˈи' }) },
} satisfies Art;
