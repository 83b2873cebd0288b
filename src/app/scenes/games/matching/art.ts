import type { Art } from '#workshop/art';
import { chime, knock, later, pop, slide, softer, thud, whistle } from '#workshop/sound/effects';
import { songs } from '#workshop/sound/songs';
import { systemSounds } from '#workshop/sound/systemSounds';
import { inFolder, spoken, writtenTexts } from '#workshop/speech/words';
import { matchingIcon } from './icon.ts';
import { fridge } from './pictures/fridge.ts';
import { kitchen } from './pictures/kitchen.ts';

const texts = writtenTexts(`
  | en-us | ru-ru | zh-cn | de | hi | ms | zh-TW | uk | ja | es-MX | fr | pt-BR | tr | it | ko | id
  minigame_matching | Who is in the dark? | Кто в темноте? | 黑黑的是谁？ | Wer ist im Dunkeln? | अँधेरे में कौन? | Siapa dalam gelap? | 黑黑的是誰？ | Хто в темряві? | くらやみに いるのは だれ？ | ¿Quién se esconde? | Qui est dans le noir ? | Quem está no escuro? | Karanlıkta kim var? | Chi c'è al buio? | 어둠 속에 누가 있을까? | Siapa di tempat gelap?
`);

/** Stars that drift away from the uncovered character. */
const stars = {
  alpha: { start: 1, end: 0 },
  scale: { start: 0.6, end: 1, minimumScaleMultiplier: 0.6 },
  speed: { start: 70, end: 30 },
  startRotation: { min: 0, max: 360 },
  rotationSpeed: { min: -90, max: 90 },
  lifetime: { min: 0.9, max: 1.3 },
  frequency: 0.1,
  emitterLifetime: -1,
  maxParticles: 14,
  pos: { x: 0, y: 0 },
  spawnType: 'ring',
  spawnCircle: { x: 0, y: 0, r: 140, minR: 120 },
};

const { system_cling_single, system_correct_short } = systemSounds;

const IMAGES = 'img/crumbix/games/matching/';
const AUDIO = 'audio/crumbix/games/matching/';

export default {
  skeletons: { 'img/minigame_icons/MATCHING/icon_matching': matchingIcon },
  sheets: { [`${IMAGES}game_matching`]: { matching_left_bg: kitchen, ...fridge } },
  json: { [`${IMAGES}matchingparticles`]: { stars } },
  music: { [`${AUDIO}matching_mini_game_music_2`]: songs.workshop },
  effects: inFolder(AUDIO, {
    matching_icon: [...knock(2), ...later(0.4, chime('E5 A5 C#6'))],
    light_off: [...knock(2.2), ...later(0.06, softer(0.4, whistle(700, 240)))],
    fridge_open: [...pop(0.5), ...slide(1.2)],
    door_close: [...softer(0.6, slide()), ...later(0.28, thud())],
    system_cling_single,
    system_correct_short,
  }),
  packs: {
    [`${IMAGES}matching`]: [
      `${IMAGES}*`,
      `${AUDIO}system_*`,
      ...['light_off', 'fridge_open', 'door_close'].map((name) => `${AUDIO}${name}.mp3`),
    ],
  },
  texts,
  words: {
    [`${AUDIO}<lang>/matching`]: spoken(texts.minigame_matching!),
  },
} satisfies Art;
