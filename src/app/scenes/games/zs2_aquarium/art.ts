/*
 * Gathers the drawings, synthesized sounds and titles of the aquarium game in one object, keyed by
 * the paths of the files they stand for. The title table serves twice, as written text and as the
 * words to be spoken.
 */
import type { Art } from '#workshop/art';
import { engine, horn } from '#workshop/sound/effects';
import type { Voice } from '#workshop/sound/synth';
import { inFolder, spoken, writtenTexts } from '#workshop/speech/words';
import { robotSounds } from '../aquariumBase/sounds.ts';
import { aquariumIcon } from './icon.ts';
import { cart } from './pictures/cart.ts';
import { robot } from './pictures/robot.ts';
import { bubbles, tank } from './pictures/tank.ts';

/**
 * Cells belong to the language code in the same column, so a new language needs a cell in both
 * rows.
 */
const texts = writtenTexts(`
  | en-us | ru-ru | zh-cn | de | hi | ms | zh-TW | uk | ja | es-MX | fr | pt-BR | tr | it | ko | id
  minigame_zs2_aquarium | Aquarium | Аквариум | 水族馆 | Aquarium | मछलीघर | Akuarium | 水族館 | Акваріум | すいぞくかん | Acuario | Aquarium | Aquário | Akvaryum | Acquario | 수족관 | Akuarium
`);

/** The sound of rising bubbles. */
const iconSound: Voice[] = [0, 0.16, 0.34].map((at, i) => ({ glide: [420 + i * 160, 980 + i * 220], length: 0.12, at, fall: 2 }));

/**
 * Each key completes a file name: `icon` becomes `zs2_aquarium_icon`. Where keys coincide, the
 * later entry wins.
 */
const sounds: Record<string, Voice[]> = {
  icon: iconSound,
  ...robotSounds(),
  food_cart_action: horn(),
};

/**
 * The packs refer to these paths by full name or wildcard, so a renamed file must still match its
 * entry there.
 */
export default {
  skeletons: {
    'img/zs2/minigame_icons/aquarium/zs2_icon_aquarium': aquariumIcon,
    'img/zs2/games/aquarium/air_bubbles': bubbles,
    'img/zs2/games/aquarium/aquarium_robot': robot,
    'img/zs2/games/aquarium/aquarium_wheelbarrow': cart,
  },
  sheets: { 'img/zs2/games/aquarium/find_and_tap': tank },
  effects: inFolder('audio/zs2/games/aquarium/zs2_aquarium_', sounds),
  loops: { 'audio/zs2/games/aquarium/zs2_aquarium_food_cart_wheels_loop': engine(1.2) },
  packs: {
    'audio/zs2/map/<lang>': ['audio/zs2/games/aquarium/<lang>/aquarium.mp3', 'audio/zs2/games/aquarium/zs2_aquarium_icon.mp3'],
    'img/zs2/games/aquarium/aquarium': ['img/zs2/games/aquarium/*', 'audio/zs2/games/aquarium/zs2_aquarium_*'],
  },
  texts,
  words: { 'audio/zs2/games/aquarium/<lang>/aquarium': spoken(texts.minigame_zs2_aquarium!) },
} satisfies Art;
