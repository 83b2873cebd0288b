import type { Art } from '../../../../../tools/assets/art.ts';
import type { Voice } from '../../../../../tools/assets/synth.ts';
import { spoken, writtenTexts } from '../../../../../tools/assets/words.ts';
import { aquariumIcon } from './icon.ts';

const texts = writtenTexts(`
  minigame_zs2_aquarium | Aquarium | Аквариум | 水族馆 | Aquarium | मछलीघर | Akuarium | 水族館 | Акваріум | すいぞくかん | Acuario | Aquarium | Aquário | Akvaryum | Acquario | 수족관 | Akuarium
`);

/** Bubbles rise. */
const iconSound: Voice[] = [0, 0.16, 0.34].map((at, i) => ({ glide: [420 + i * 160, 980 + i * 220], length: 0.12, at, fall: 2 }));

export default {
  skeletons: { 'img/zs2/minigame_icons/aquarium/zs2_icon_aquarium': aquariumIcon },
  effects: { 'audio/zs2/games/aquarium/zs2_aquarium_icon': iconSound },
  texts,
  words: { 'audio/zs2/games/aquarium/<lang>/aquarium': spoken(texts.minigame_zs2_aquarium!, { uk: 'аквˈаріум' }) },
} satisfies Art;
