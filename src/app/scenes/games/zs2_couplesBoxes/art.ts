import type { Art } from '../../../../../tools/assets/art.ts';
import type { Voice } from '../../../../../tools/assets/synth.ts';
import { spoken, writtenTexts } from '../../../../../tools/assets/words.ts';
import { couplesIcon } from './icon.ts';

const texts = writtenTexts(`
  minigame_zs2_couplesBoxes | Find the pairs | Найди пару | 找一对 | Finde die Paare | जोड़ी ढूँढो | Cari pasangan | 找一對 | Знайди пару | おなじの どれ | Busca los pares | Trouve les paires | Ache os pares | Eşini bul | Trova le coppie | 짝 찾기 | Cari pasangan
`);

/** Two at once jump out of their boxes. */
const iconSound: Voice[] = [0, 0.07].map((at, i) => ({
  wave: 'soft',
  glide: [220 + i * 110, 640 + i * 320, 520 + i * 260],
  length: 0.35,
  at,
  fall: 2,
}));

export default {
  skeletons: { 'img/zs2/minigame_icons/matching/zs2_icon_matching': couplesIcon },
  effects: { 'audio/zs2/games/couples/couples_icon': iconSound },
  texts,
  words: { 'audio/zs2/games/couples/<lang>/couples': spoken(texts.minigame_zs2_couplesBoxes!, { uk: 'знайдˈи пˈару' }) },
} satisfies Art;
