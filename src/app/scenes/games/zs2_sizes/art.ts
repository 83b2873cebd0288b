import type { Art } from '#workshop/art';
import { boing, engine, knock, later, slide, softer, thud } from '#workshop/sound/effects';
import type { Voice } from '#workshop/sound/synth';
import { systemSounds } from '#workshop/sound/systemSounds';
import { inFolder, spoken, writtenTexts } from '#workshop/speech/words';
import { sizesIcon } from './icon.ts';
import { clouds, crate, landscape, road, sky } from './pictures/airfield.ts';
import { forklift } from './pictures/forklift.ts';
import { heli } from './pictures/heli.ts';

const texts = writtenTexts(`
  minigame_zs2_sizes | Big and small | Большой и маленький | 大大小小 | Groß und klein | बड़ा और छोटा | Besar dan kecil | 大大小小 | Великий і малий | おおきい ちいさい | Grande y pequeño | Grand et petit | Grande e pequeno | Büyük ve küçük | Grande e piccolo | 크다 작다 | Besar dan kecil
`);

const { system_slide, system_single_click, system_correct_short, system_correct_long } = systemSounds;

/** A little motor winds the fork up or down. */
const winch = (from: number, to: number): Voice[] => [
  { wave: 'soft', glide: [from, to], length: 0.45, attack: 0.05, fall: 0.3, vibrato: 0.06, gain: 0.5 },
  ...softer(0.3, slide(to / 300)),
];

const sounds: Record<string, Voice[]> = {
  icon_sound: [...boing(0.6), ...later(0.6, boing()), ...later(1.2, boing(1.7))],
  system_slide,
  system_single_click,
  system_correct_short,
  system_correct_long,
  forklift_down: winch(330, 190),
  forklift_up: winch(190, 330),
  /** The crate lands on the ground. */
  forklift_kick: [...thud(1.2), ...later(0.05, softer(0.7, knock(0.7)))],
  /** It backs away: mind your toes. */
  forklift_buzzer: [0, 0.26].map((at) => ({ wave: 'soft', glide: [880], length: 0.14, at, attack: 0.01, fall: 0.3, gain: 0.35 })),
};

/** Blades beat the air, far enough away not to drown any word. */
const rotors: Voice[] = [0, 0.11, 0.22, 0.33].map((at) => ({
  wave: 'noise',
  glide: [210, 130],
  length: 0.11,
  at,
  attack: 0.03,
  fall: 1.5,
  gain: 0.16,
}));

export default {
  skeletons: {
    'img/zs2/minigame_icons/sizes/zs2_icon_sizes': sizesIcon,
    ...inFolder('img/zs2/games/sizes/', { heli, tractor: forklift, clouds }),
  },
  sheets: { 'img/zs2/games/sizes/sizes': landscape },
  pictures: inFolder('img/zs2/games/sizes/', { box: crate, roadtile: road, skytile: sky }),
  effects: inFolder('audio/zs2/games/sizes/', sounds),
  loops: inFolder('audio/zs2/games/sizes/', { forklift_loop: engine(1.2, 1.2, 1.2), system_whoosh: rotors }),
  packs: {
    'audio/zs2/map/<lang>': ['audio/zs2/games/sizes/<lang>/sizes.mp3', 'audio/zs2/games/sizes/icon_sound.mp3'],
    'img/zs2/games/sizes/sizes': ['img/zs2/games/sizes/*', 'audio/zs2/games/sizes/system_*', 'audio/zs2/games/sizes/forklift_*'],
  },
  texts,
  words: { 'audio/zs2/games/sizes/<lang>/sizes': spoken(texts.minigame_zs2_sizes!, { uk: 'велˈикий і малˈий' }) },
} satisfies Art;
