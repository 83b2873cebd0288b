import type { Art } from '../../../../../tools/assets/art.ts';
import { ding, later, pick } from '../../../../../tools/assets/sounds.ts';
import { spoken, writtenTexts } from '../../../../../tools/assets/words.ts';
import { silhouettesIcon } from './icon.ts';

const texts = writtenTexts(`
  minigame_zs2_silhouettes | Shadows | Чья тень? | 找影子 | Schatten | परछाई | Bayang-bayang | 找影子 | Чия тінь? | かげは どれ | Sombras | Les ombres | Sombras | Gölgeler | Le ombre | 그림자 | Bayangan
`);

export default {
  skeletons: { 'img/zs2/minigame_icons/silhouettes/zs2_icon_silhouettes': silhouettesIcon },
  effects: { 'audio/zs2/games/silhouettes/icon_sound': [...pick(), ...later(0.3, ding())] },
  texts,
  words: { 'audio/zs2/games/silhouettes/<lang>/silhouettes': spoken(texts.minigame_zs2_silhouettes!, { uk: 'чиˈя тінь' }) },
} satisfies Art;
