/*
 * Tells the workshop which pictures, skeletons, sounds and spoken words belong to the helicopter
 * game, keyed by the path of each resource. Drawings come from the neighbouring picture modules,
 * and most sounds are shared with the other games built on `sizesBase`. The config and the
 * metadata of the game refer to the same paths, so a key changed here must change there too.
 */
import type { Art } from '#workshop/art';
import { driftingClouds } from '#workshop/scenery/sky';
import { chime, later, softer } from '#workshop/sound/effects';
import { repeated } from '#workshop/sound/rhythm';
import { songs } from '#workshop/sound/songs';
import { inFolder, spoken, writtenTexts } from '#workshop/speech/words';
import { effects, forkliftMotor, rotors } from '../sizesBase/sounds.ts';
import { helicopterIcon } from './icon.ts';
import { harbour, sky, things } from './pictures/harbour.ts';
import { heli, tractor } from './pictures/vehicles.ts';

/**
 * The first row names the languages and each further row starts with a key. A cell belongs to the
 * language in the same column, so the order of the columns matters.
 */
const texts = writtenTexts(`
  | en-us | ru-ru | zh-cn | de | hi | ms | zh-TW | uk | ja | es-MX | fr | pt-BR | tr | it | ko | id
  minigame_helicopter | Helicopters | Вертолёты | 直升机 | Hubschrauber | हेलीकॉप्टर | Helikopter | 直升機 | Гелікоптери | ヘリコプター | Helicópteros | Les hélicoptères | Helicópteros | Helikopterler | Elicotteri | 헬리콥터 | Helikopter
`);

const IMAGES = 'img/crumbix/games/helicopters/';
const AUDIO = 'audio/crumbix/games/helicopters/';

export default {
  skeletons: {
    'img/minigame_icons/HELICOPTER/icon_helicopter': helicopterIcon,
    ...inFolder(IMAGES, { heli, tractor, clouds: driftingClouds({ apart: 640 }) }),
  },
  sheets: { [`${IMAGES}box`]: things },
  pictures: inFolder(IMAGES, { bg: harbour, sky }),
  music: { [`${AUDIO}zs_mini_game_music_3`]: songs.balloons },
  effects: inFolder(AUDIO, {
    ...effects,
    helicopter_icon: [...repeated(3, 0.4, () => softer(3, rotors)), ...later(0.8, chime('G5 C6'))],
  }),
  loops: inFolder(AUDIO, { forklift_loop: forkliftMotor, helicopter_loop: rotors }),
  packs: { [`${IMAGES}helicopters`]: [`${IMAGES}*`, `${AUDIO}system_*`, `${AUDIO}forklift_*`, `${AUDIO}helicopter_loop.mp3`] },
  texts,
  words: { [`${AUDIO}<lang>/helicopters`]: spoken(texts.minigame_helicopter!) },
} satisfies Art;
