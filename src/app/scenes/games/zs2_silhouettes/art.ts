import type { Art } from '../../../../../tools/assets/art.ts';
import type { Voice } from '../../../../../tools/assets/synth.ts';
import { spoken, writtenTexts } from '../../../../../tools/assets/words.ts';
import { silhouettesIcon } from './icon.ts';

const texts = writtenTexts(`
  minigame_zs2_silhouettes | Shadows | Чья тень? | 找影子 | Schatten | परछाई | Bayang-bayang | 找影子 | Чия тінь? | かげは どれ | Sombras | Les ombres | Sombras | Gölgeler | Le ombre | 그림자 | Bayangan
`);

/** A jump, and it fits. */
const iconSound: Voice[] = [
  { wave: 'soft', glide: [300, 620], length: 0.2, fall: 2 },
  { glide: [784], length: 0.6, at: 0.25, fall: 5 },
  { glide: [1047], length: 0.7, at: 0.37, fall: 5 },
];

export default {
  skeletons: { 'img/zs2/minigame_icons/silhouettes/zs2_icon_silhouettes': silhouettesIcon },
  effects: { 'audio/zs2/games/silhouettes/icon_sound': iconSound },
  texts,
  words: { 'audio/zs2/games/silhouettes/<lang>/silhouettes': spoken(texts.minigame_zs2_silhouettes!, { uk: 'чиˈя тінь' }) },
} satisfies Art;
